import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { openApp } from '../../app'

async function openMoving(): Promise<Page> {
  const page = await openApp({ layout: 'phone' })
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  return page
}
const marks = '.pt-page, .pt-sec, .pt-leaves, .pt-arrives, .pt-perspective'
const rest = (page: Page): Promise<unknown> =>
  page.waitForFunction((moving) => !morvane.animation.isanimating && !document.querySelector(moving), marks)

test('two quick taps on an entry end on one complete page', async () => {
  const page = await openMoving()
  const shown = await page.evaluate(async () => {
    const told: string[] = []
    await new Promise<void>((resolve) => {
      const shown = (): unknown => told.push('shown') && setTimeout(resolve, 600)
      Object.assign(morvane.app, {
        preLoad_UIUX_Widgets: () => Object.assign(morvane.app, { UIUX_Widgets_Shown: shown }),
      })
      morvane.util.launchScreen('UIUX_Widgets', 1)
      morvane.util.launchScreen('UIUX_Widgets', 1)
    })
    return told
  })
  assert.deepEqual(shown, ['shown'])
  assert.deepEqual(await page.locator('.rolepage').evaluateAll((roots) => roots.map(({ id }) => id)), [
    'scr_UIUX_Widgets_main',
  ])
  assert.equal(await page.locator('#birthday').isVisible(), true)
  assert.equal(await page.locator(`[id$=_Dummy], [style*=overflow], ${marks}`).count(), 0)
})

test('a transition ends when both pages have come to rest, whatever else moves or does not', async () => {
  const page = await openMoving()
  await page.addStyleTag({
    content:
      '@keyframes blink { to { opacity: 0.9; } } .rolepage * { animation: blink 20ms 3 } ' +
      '.stuck { animation-play-state: paused !important }',
  })
  const cases = [
    { code: 1, atLeast: 240 },
    { code: 31, atLeast: 400 },
    { code: 99, atLeast: 0 },
    { code: 16, stuck: true, atLeast: 240 },
  ]
  for (const [at, { code, stuck, atLeast }] of cases.entries()) {
    const time = await page.evaluate(
      ([screen, code, stuck]) =>
        new Promise<number>((resolve) => {
          const { animation, util } = morvane
          const { animateTwoPages, endOfPageAnimation } = animation
          let start = 0
          animation.animateTwoPages = (...pages) => {
            start = performance.now()
            animateTwoPages(...pages)
            for (const slot of document.querySelectorAll('.pt-page')) slot.classList.toggle('stuck', stuck)
          }
          animation.endOfPageAnimation = (...pages) => {
            resolve(performance.now() - start)
            Object.assign(animation, { animateTwoPages, endOfPageAnimation })
            for (const slot of document.querySelectorAll('.stuck')) slot.classList.remove('stuck')
            endOfPageAnimation(...pages)
          }
          util.launchScreen(screen, code)
        }),
      [at % 2 ? 'UIUX_PRELOGIN' : 'UIUX_Widgets', code, Boolean(stuck)] as const,
    )
    assert.ok(time >= atLeast - 5, `code ${code} took ${time} ms`)
    await rest(page)
  }
})

test('a sub-screen moves in over the old one, and the next one back into the first place', async () => {
  const page = await openMoving()
  await page.evaluate(() =>
    document
      .getElementById('page-body')!
      .insertAdjacentHTML('afterbegin', '<p id="above">Above</p><div id="place"><p id="old">Old</p></div>'),
  )
  for (const [screen, half] of [
    ['UIUX_Widgets', 2],
    ['UIUX_Fragments', 1],
    ['UIUX_Widgets', 2],
  ] as const) {
    await page.evaluate((name) => morvane.util.launchSubScreen(name, 'place', '16'), screen)
    await page.locator(`#place_mrv_${half} #scr_${screen}_main`).waitFor()
    await rest(page)
    assert.equal(await page.locator('#place > *:visible').count(), 1)
    assert.equal(await page.locator('#place > *:empty').count(), 1)
  }
  assert.equal(await page.locator('#old, #place [style*=absolute]').count(), 0)
})
