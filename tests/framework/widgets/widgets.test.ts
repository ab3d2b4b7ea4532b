/*
 * Tries out the widgets of one demonstration screen in a real browser: calendar, filtered list,
 * swiped rows, grid, range slider, carousel, accordion, tabs and panels. Most tests open the
 * screen afresh in the web or phone layout, act by pointer or key, and compare what is visible
 * with the data behind it. Where timing matters they wait for a state, or drive the page's own
 * clock. A few call guiutils or uibase directly to repeat a set-up that normally runs when a
 * screen is launched.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../../accessibility'
import { expectError, openApp } from '../../app'
import { swipe } from '../../steps'
import { openWidgets } from './open'

test('a date is typed, or chosen by keyboard within its limits; a range fills both its fields', async () => {
  const page = await openWidgets('phone')
  // Waits for the dialog's open attribute, so that the keys pressed next reach the calendar and
  // not the page.
  const open = async (id: string): Promise<void> => {
    await page.click(`#${id}_ctrl_grp_div .icon-button`)
    await page.waitForSelector('.calendar[open]')
  }
  await page.fill('#birthday', '31-Jan-2024')
  await open('birthday')
  // One month after 31 January 2024 there is no 31st, so the day is cut back to the last one of
  // that leap year's February.
  await page.keyboard.press('PageDown')
  await page.keyboard.press('Enter')
  assert.equal(await page.inputValue('#birthday'), '29-Feb-2024')

  await page.fill('#birthday', '')
  await open('birthday')
  // With an empty field the calendar starts from today. The next month is out of bounds for a
  // birthday, so the day that can take the focus is still today's.
  await page.keyboard.press('PageDown')
  const today = await page.evaluate(() => new Date().getDate())
  assert.equal(await page.innerText('.calendar button[tabindex="0"]'), String(today), 'a birthday lies in the future')
  await page.keyboard.press('Escape')
  assert.equal(await page.inputValue('#birthday'), '')

  await page.fill('#from', '10-Mar-2025')
  await page.fill('#until', '12-Mar-2025')
  await open('until')
  // The calendar was opened from the second field and still marks both ends of the range.
  assert.deepEqual(await page.locator('.calendar [aria-selected=true]').allInnerTexts(), ['10', '12'])
  // The later day is clicked first, and the two must still be put in order. The quotes ask for the
  // whole text, so "5" does not also find 15 or 25.
  await page.click('.calendar td >> text="20"')
  await page.click('.calendar td >> text="5"')
  await page.click('.calendar .window-foot .button:not(.secondary)')
  assert.deepEqual([await page.inputValue('#from'), await page.inputValue('#until')], ['05-Mar-2025', '20-Mar-2025'])

  // The ranges are kept in a global list that outlives the screen, so leaving the screen has to
  // empty it.
  await page.evaluate(() => morvane.util.launchScreen('UIUX_Fragments'))
  await page.waitForSelector('#scr_UIUX_Fragments_main:visible')
  assert.deepEqual(await page.evaluate(() => guiutils.ranges), [], 'another page may use the id of this range')
})

test('a long list is filtered by what its options say, and tells the page what was chosen', async () => {
  const page = await openWidgets('web')
  // The title records the value at the change event. Reading the select alone would not show that
  // the page was told.
  await page.evaluate(() =>
    document
      .getElementById('bank')!
      .addEventListener('change', (event) => (document.title = (event.target as HTMLSelectElement).value)),
  )
  await page.focus('#bank')
  await page.keyboard.press('Enter')
  // NA is found in any case and anywhere in a name. The open bracket has to be taken literally, as
  // it would be an invalid regular expression.
  const found: Record<string, string[]> = {
    NA: ['Canara Nagar Bank', 'Nashik Bank'],
    '(ru': ['Bank of Mandya (Rural)'],
    option: [],
    '': [],
  }
  // These keys keep the order in which they are written, so 'option' comes last and leaves the
  // empty list that the next check reads.
  for (const [typed, names] of Object.entries(found).slice(0, 3)) {
    await page.fill('#bank_filter', typed)
    assert.deepEqual(await page.locator('.selectoption').allInnerTexts(), names, typed)
  }
  assert.equal(await page.innerText('.selectoptions [role=status]'), 'No results')
  await page.fill('#bank_filter', 'na')
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  assert.deepEqual([await page.inputValue('#bank'), await page.title()], ['B4', 'B4'])
})

test('a row that is swiped away leaves the data once the customer agrees, and the same works by keyboard', async () => {
  const page = await openWidgets('phone')
  // Reads the records and not the table, so a row that is merely hidden would still show up here.
  const names = (): Promise<unknown> =>
    page.evaluate(() => (morvane.data.scrdata.Payee as { name: string }[]).map(({ name }) => name))
  // Drags by mouse from 10 pixels inside the row's right edge to the left, over the given share of
  // its width. The steps between give the page several move events, and the 4 pixels downwards
  // keep the line from being perfectly level. Inside this test the name hides the imported swipe.
  const swipe = async (share: number): Promise<void> => {
    const row = page.locator('#fgp_payees_row_1')
    await row.scrollIntoViewIfNeeded()
    const box = (await row.boundingBox())!
    await page.mouse.move(box.x + box.width - 10, box.y + 20)
    await page.mouse.down()
    await page.mouse.move(box.x + box.width - 10 - box.width * share, box.y + 24, { steps: 5 })
    await page.mouse.up()
  }
  await page.waitForSelector('.swipelist')
  // A share of 0.3 must not even ask, while 0.6 does. Cancelling then has to leave all three
  // records.
  await swipe(0.3)
  assert.equal(await page.locator('#popup_container').count(), 0, 'too short a swipe')
  await swipe(0.6)
  await page.click('#popup_cancel')
  assert.deepEqual(await names(), ['Asha', 'Bala', 'Chitra'])
  await swipe(0.6)
  await page.click('#popup_ok')
  assert.deepEqual(await names(), ['Asha', 'Chitra'])
  await page.focus('#fgp_payees_row_0 .row-actions button')
  await page.keyboard.press('Enter')
  await page.click('#popup_ok')
  assert.deepEqual(await names(), ['Chitra'])
  // Two deletions later Chitra has moved from row 2 to row 0, so the ids were numbered again.
  assert.equal(await page.innerText('#Payee__name_0'), 'Chitra')
})

test('a grid brings rows and columns into view and keeps its headings, though its rows came late', async () => {
  const page = await openWidgets('phone')
  const arrow = (name: string): ReturnType<typeof page.getByRole> => page.getByRole('button', { name, exact: true })
  // The grid starts at its first row and column, so the arrows leading back have nothing to show
  // and are hidden.
  assert.deepEqual(
    [await arrow('Rows above').isVisible(), await arrow('Columns to the left').isVisible()],
    [false, false],
  )
  // The clock has to be installed before the arrow is held, since it controls only timers that are
  // started under it.
  await page.clock.install()
  /** For three steps by the page's own clock: one at the press, then one every quarter of a second. */
  const hold = async (name: string): Promise<void> => {
    await arrow(name).hover()
    // Time stands still while the button goes down, so a slow machine cannot add steps. Running
    // 500 milliseconds then gives exactly two repeats after the first step.
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000)
    await page.mouse.down()
    await page.clock.runFor(2 * 250)
    await page.mouse.up()
    await page.clock.resume()
  }
  // Three steps hide rows 0 to 2 and leave row 3 on top. One press on the way back then shows row
  // 2 again.
  await hold('Rows below')
  assert.deepEqual(
    [
      await page.isVisible('#Rate__term_0'),
      await page.isVisible('#Rate__term_2'),
      await page.isVisible('#Rate__term_3'),
    ],
    [false, false, true],
  )
  await arrow('Rows above').press('Enter')
  assert.deepEqual([await page.isVisible('#Rate__term_1'), await page.isVisible('#Rate__term_2')], [false, true])
  await arrow('Columns to the right').press('Enter')
  assert.equal(await page.isVisible('#Rate__y1_5'), false)
  // Two rows are hidden at this point, so the third step has nothing left to bring back and must
  // do no harm.
  await hold('Rows above')
  assert.deepEqual([await page.isVisible('#Rate__term_0'), await page.isVisible('#fgp_rates_table th')], [true, true])
  assert.equal(await arrow('Rows above').isVisible(), false)
})

test('a finger moves the rows and columns of a grid, and scrolls the page where there are no more', async () => {
  const page = await openWidgets('phone')
  // Counts the hidden cells of the first row, then the hidden rows: [2, 0] means two columns and
  // no rows are out of view.
  const hidden = (): Promise<number[]> =>
    page
      .locator('#fgp_rates_table')
      .evaluate((table: HTMLTableElement) =>
        [table.rows[0]!.cells, table.rows].map(
          (parts) => [...parts].filter((part) => part.classList.contains('dispnone')).length,
        ),
      )
  // Centres the grid before each swipe, so that the starting point, 130 by 230 pixels into it,
  // lies on the screen.
  const move = async (x: number, y: number): Promise<number[]> => {
    await page.locator('.gridarea').evaluate((grid) => grid.scrollIntoView({ block: 'center' }))
    const box = (await page.locator('.gridarea').boundingBox())!
    await swipe(page, { x: box.x + 130, y: box.y + 230 }, { x, y })
    return hidden()
  }
  assert.deepEqual(
    [await move(-110, 0), await move(0, -100)],
    [
      [2, 0],
      [2, 2],
    ],
  )
  // A drag of 200 is more than the two hidden rows need, and the count still ends at 0.
  assert.deepEqual(
    [await move(110, 0), await move(0, 200)],
    [
      [0, 2],
      [0, 0],
    ],
  )
  // With no rows left above, the same downward drag must go to the page, whose scroll position
  // then becomes smaller.
  const place = await page.evaluate(() => window.scrollY)
  await move(0, 200)
  assert.ok((await page.evaluate(() => window.scrollY)) < place, 'the page did not scroll')
})

test('the handles of a range move by pointer and by key, and never pass each other', async () => {
  const page = await openWidgets('phone')
  const handle = (name: string): ReturnType<typeof page.getByRole> => page.getByRole('slider', { name, exact: true })
  const line = (await page.locator('.range-slider').boundingBox())!
  // Takes hold 14 pixels inside the right end of the line, where the upper handle sits, and drags
  // it to the middle.
  await page.mouse.move(line.x + line.width - 14, line.y + line.height / 2)
  await page.mouse.down()
  await page.mouse.move(line.x + line.width / 2, line.y + line.height / 2, { steps: 4 })
  await page.mouse.up()
  const high = Number(await handle('To').inputValue())
  // A pointer position cannot hit a round amount exactly, so anything within 300,000 of the middle
  // is accepted.
  assert.ok(Math.abs(high - 5_000_000) < 300_000, `${high} is not in the middle`)
  // End would send a slider to its maximum. Here it has to stop at the upper handle, so both ends
  // show the same amount.
  await handle('From').press('End')
  assert.equal(await page.innerText('#amountsChosen'), `${high} to ${high}`)
})

test('a carousel keeps its slide when the page is fitted again, and its bullets follow', async () => {
  const page = await openWidgets('web')
  await page.evaluate(() => (globalThis as unknown as { offers: { next: () => void } }).offers.next())
  await page.waitForSelector('.swipepos .on:nth-child(2)')
  // A new width moves the place where the second slide begins, so the old scroll position no
  // longer fits.
  await page.setViewportSize({ width: 1100, height: 700 })
  await page.evaluate(() => guiutils.initCarousels())
  await page.waitForTimeout(200)
  assert.equal(
    await page.locator('.swipepos .on').evaluate((bullet) => [...bullet.parentElement!.children].indexOf(bullet)),
    1,
  )
  // The second slide is in place when the carousel has scrolled by exactly one of its own widths.
  // Two pixels allow for rounding.
  assert.ok(
    await page.locator('#offers').evaluate((carousel) => Math.abs(carousel.scrollLeft - carousel.clientWidth) < 2),
  )
})

test('one step of the set-up that fails leaves the others working, and a second run changes nothing', async () => {
  const page = await openWidgets('web')
  expectError(page, /broken on purpose/)
  await page.evaluate(() => {
    // Replaces one step of the set-up by one that throws, then launches the screen again so that
    // the steps run with it.
    guiutils.initCarousels = () => {
      throw new Error('broken on purpose')
    }
    // The class is overwritten so that the wait below can only succeed once the new launch has set
    // rolepage again.
    document.getElementById('scr_UIUX_Widgets_main')!.className = 'old'
    morvane.util.launchScreen('UIUX_Widgets')
  })
  await page.waitForSelector('#scr_UIUX_Widgets_main.rolepage:visible')
  await page.click('.accordion .tools a >> nth=0')
  // Running the set-up again must neither fold the opened part nor attach handlers twice, as a
  // doubled toggle would undo itself on the next click.
  await page.evaluate(() => uibase.init())
  assert.equal(await page.isVisible('text="Charges apply"'), true, 'what was opened was closed')
  await page.click('text="Deposits"')
  assert.deepEqual(
    [await page.isVisible('text="Savings pane"'), await page.isVisible('text="Deposits pane"')],
    [false, true],
  )
  await page.click('#more')
  await page.click('text="Rename"')
  assert.equal(await page.isVisible('text="Rename"'), false)
  // The calendar still opens, although the carousel step threw during the same set-up.
  await page.click('#birthday_ctrl_grp_div .icon-button')
  await page.waitForSelector('.calendar')
})

test('the widgets can be used with a screen reader', async () => {
  for (const layout of ['web', 'phone'] as const) {
    const page = await openWidgets(layout)
    await assertAccessible(page)
    for (const open of [
      "guiutils.showCalendar('visit')",
      "document.getElementById('bank').dispatchEvent(new MouseEvent('mousedown'))",
    ]) {
      // The string is evaluated in the page as it stands. The list opens on mousedown, so that
      // event is sent directly.
      await page.evaluate(open)
      await page.waitForSelector('dialog[open]')
      await assertAccessible(page, 'dialog[open]')
      // The dialog has to be closed first, or the next wait would be satisfied by the old one.
      await page.keyboard.press('Escape')
    }
  }
})

test('panels side by side are equally high', async () => {
  const page = await openWidgets('web')
  const heights = (...widths: string[]): Promise<number[]> =>
    page.evaluate((widths) => {
      const row = Object.assign(document.createElement('div'), { className: 'lrow equalize' })
      // Aligning at the start stops the flex row from stretching the panels itself, so equal
      // heights can only come from equalizeColumns.
      row.style.cssText = 'display: flex; flex-wrap: wrap; align-items: start; width: 400px'
      row.append(
        ...widths.map((width, at) => {
          const panel = Object.assign(document.createElement('div'), { className: 'cbox-body' })
          // Padding alone gives the heights 10, 20 and 30, in the order of the widths.
          panel.style.cssText = `box-sizing: border-box; padding: ${10 * (at + 1)}px 0 0; width: ${width}`
          return panel
        }),
      )
      document.getElementById('page-body')!.append(row)
      guiutils.equalizeColumns()
      const found = [...row.children].map((panel) => (panel as HTMLElement).offsetHeight)
      // The row is removed after measuring, so the next call does not find the earlier panels.
      row.remove()
      return found
    }, widths)
  assert.deepEqual(await heights('50%', '50%'), [20, 20])
  // The full-width panel wraps onto a line of its own, and in that case no panel changes its
  // height.
  assert.deepEqual(await heights('50%', '50%', '100%'), [10, 20, 30], 'the last one takes the whole row')
})

test('a page beside its menu fits the window again after a larger one', async () => {
  const page = await openApp({ layout: 'web', path: '/fragments/' })
  await page.waitForSelector('#sidebar:visible')
  // Reads the inline style, which is what the page sets when it fits itself to the window.
  const room = (): Promise<string> => page.evaluate(() => document.getElementById('page-body')!.style.minHeight)
  const small = await room()
  const { width, height } = page.viewportSize()!
  await page.setViewportSize({ width, height: height + 300 })
  await page.waitForFunction((small) => document.getElementById('page-body')!.style.minHeight !== small, small)
  // Going back must give exactly the first value. A page that only ever grows would pass the wait
  // above and fail the one below.
  await page.setViewportSize({ width, height })
  await page.waitForFunction((small) => document.getElementById('page-body')!.style.minHeight === small, small)
})

const focused = (page: Page): Promise<string> =>
  page.evaluate(() => document.activeElement!.id || document.activeElement!.className)

test('a panel takes the focus, keeps the page behind it out of reach and gives the focus back', async () => {
  const page = await openWidgets('web')
  // Setting the display style directly goes past the panel's own closing code, and the focus must
  // return even then.
  const leave: Record<string, () => Promise<unknown>> = {
    'a screen that hides it by itself': () =>
      page.evaluate(() => (document.getElementById('terms_main_div')!.style.display = 'none')),
    'its close link': () => page.click('#terms_main_div .modaltoggle'),
    Escape: () => page.keyboard.press('Escape'),
    'the keyboard on its close link': async () => {
      await page.focus('#terms_main_div .modaltoggle')
      await page.keyboard.press('Enter')
    },
    toggleModal: () => page.evaluate(() => toggleModal('terms_main_div')),
  }
  for (const [way, close] of Object.entries(leave)) {
    await page.focus('#openTerms')
    await page.keyboard.press('Enter')
    // The way is given as the message, so a failure in the loop tells which round it came from.
    assert.equal(await page.isVisible('#agree'), true, way)
    assert.equal(await focused(page), 'terms_window', way)
    await page.evaluate(() => document.getElementById('openTerms')!.focus())
    assert.equal(await focused(page), 'terms_window', `${way}: the page behind took the focus`)
    await close()
    // The focus may return a little after the panel closes, so this waits up to two seconds before
    // the panel is checked.
    await page.waitForFunction(() => document.activeElement?.id === 'openTerms', undefined, { timeout: 2000 })
    assert.equal(await page.isVisible('#agree'), false, way)
  }
})
