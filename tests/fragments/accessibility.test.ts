/*
 * Puts each English page of the built site into the running app, for both layouts, and collects
 * what `barriers` reports, so that one failed assertion can name the trouble of several pages. The
 * tests for high contrast go by pixels instead: a state counts as shown only if a screenshot of
 * its control changes with it.
 */
import assert from 'node:assert/strict'
import { basename } from 'node:path'
import { test } from 'node:test'
import type { Locator } from 'playwright-core'
import { filesBelow } from '../../build/files'
import { barriers } from '../accessibility'
import { openApp } from '../app'

const pages = filesBelow(process.env.HALVERN_SITE!, '.', /_en\.html$/).map((file) => basename(file))

for (const [layout, code] of [
  ['web', 'IB'],
  ['phone', 'MB'],
] as const) {
  test(`no ${layout} page, in any state, keeps out a customer with a screen reader or a keyboard`, async () => {
    const page = await openApp({ layout, path: layout === 'web' ? '/fragments/' : '/fragments/phone.html' })
    const found: string[] = (await barriers(page)).map((barrier) => `the running page: ${barrier}`)
    // The running page has been checked as it is before this style opens modal screens, tabs and
    // boxes together. From here on one pass covers content that otherwise shows only in turn.
    await page.addStyleTag({
      content:
        '.modalscreen { display: block !important; position: static !important } ' +
        '.tabcontent, .cbox-body { display: block !important }',
    })
    for (const file of pages.filter((file) => file.includes(`_${code}_`))) {
      await page.evaluate(async (file) => {
        const markup = new DOMParser().parseFromString(await (await fetch(file)).text(), 'text/html')
        for (const hidden of markup.querySelectorAll('.dispnone, .viewhidden'))
          hidden.classList.remove('dispnone', 'viewhidden')
        // No data is bound to these pages, so labels and empty amounts get a filler text to be
        // measured by.
        for (const place of markup.querySelectorAll('[data-text], .amount > span:empty'))
          place.textContent = 'A text of the bank'
        document.getElementById(loader.currdiv)!.replaceChildren(markup.querySelector('.rolepage')!)
      }, file)
      found.push(...(await barriers(page)).map((barrier) => `${file}: ${barrier}`))
    }
    assert.deepEqual(found, [])
  })
}

/** The look of a control, or of the line below it. */
async function lookOf(control: Locator, line = 0): Promise<string> {
  // Both the box and the clip count from the corner of the window, so the control has to be in
  // view before it is measured.
  await control.scrollIntoViewIfNeeded()
  const { x, y, width, height } = (await control.boundingBox())!
  // With a line of 3, a tab at x 100, y 50 and 40 high gives a strip from x 104, y 87. The words
  // of the tab, which differ anyway, stay out of the picture.
  const clip = line ? { x: x + 4, y: y + height - line, width: 20, height: line } : { x, y, width, height }
  return (await control.page().screenshot({ clip })).toString('base64')
}

for (const colorScheme of ['light', 'dark'] as const)
  test(`in a ${colorScheme} system of high contrast a switch, a radio button, a box and a tab show what is chosen, and an MPIN how far it is typed`, async () => {
    const page = await openApp({ path: '/fragments/' })
    await page.emulateMedia({ forcedColors: 'active', colorScheme, reducedMotion: 'reduce' })
    for (const kind of ['.switch-control', '.choice input[type=radio]', '.choice input[type=checkbox]']) {
      const control = page.locator(kind).first()
      const input = control.locator('xpath=descendant-or-self::input').first()
      const looks = new Set<string>()
      for (const isOn of [true, false]) {
        await input.evaluate((field: HTMLInputElement, isOn) => void (field.checked = isOn), isOn)
        looks.add(await lookOf(control))
      }
      // Two equal pictures fall together in the set, which then has a size of 1.
      assert.equal(looks.size, 2, kind)
    }
    const typed = page.locator('.mpin-marks').first()
    const before = await lookOf(typed)
    await typed.evaluate((marks) => marks.classList.add('progress_2'))
    assert.notEqual(await lookOf(typed), before, 'the digits of an MPIN')
    const tabs = page.locator('.tabs > li')
    assert.notEqual(await lookOf(tabs.first(), 3), await lookOf(tabs.nth(1), 3), 'a tab')
  })
