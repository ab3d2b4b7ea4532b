/*
 * Operates each control of a sample page with keys, clicks and files, and reads back what the
 * customer sees, where the focus is and what a form would send. Two pages, one for each layout,
 * are opened once and shared by the tests. What one test leaves in a control is therefore the
 * start of the next, and the order of the tests matters. The buttons of the trial groups put a
 * control into a state or send its form.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { openApp, pressBack, told } from '../app'
import { dot } from '../steps'

const layouts = ['web', 'phone'] as const
const pages = {
  web: await openApp({ path: '/fragments/' }),
  phone: await openApp({ layout: 'phone', path: '/fragments/phone.html' }),
}
const trial = (page: Page, of: string, name: string): Promise<void> => page.click(`#${of}Trials :text-is("${name}")`)
const focused = (page: Page): Promise<string | undefined> => page.evaluate(() => document.activeElement?.id)
/**
 * Reading the texts of a list does not wait for anything. Whatever changes the page has to be over
 * before this is called.
 */
const seen = (page: Page, selector: string): Promise<string[]> =>
  page.locator(`${selector} >> visible=true`).allInnerTexts()
async function press(page: Page, ...keys: string[]): Promise<void> {
  for (const key of keys) await page.keyboard.press(key)
}
/**
 * Tab leaves the field, and only then is a date or an amount taken over. A test that wants the
 * moment before that calls `fill` itself.
 */
async function enter(page: Page, field: string, text: string): Promise<void> {
  await page.fill(field, text)
  await page.keyboard.press('Tab')
}

for (const layout of layouts) {
  const page = pages[layout]

  test(`${layout}: a bank and its branch are found by keyboard, and another bank takes the branch away`, async () => {
    await page.press('#bankName_opener', 'Enter')
    const filter = await page.locator('#bankName_filter').boundingBox()
    // The words come in another order than in the name, in mixed case and with a bracket, and
    // still single out one bank.
    await page.keyboard.type('(urban KAV')
    assert.deepEqual(await seen(page, '#fgp_banks_ul [data-text]'), [
      'Kaveri District Central Co-operative Bank (Urban & Rural) Ltd.',
    ])
    assert.deepEqual(await page.locator('#bankName_filter').boundingBox(), filter, 'the field stays under the finger')
    await assertAccessible(page, '#pickers')
    // Enter takes the bank, Tab leads to the branch, Enter opens its list, PageDown moves on, and
    // Enter takes the row there. The last Enter opens the list again, so that its selected row can
    // be read.
    await press(page, 'Enter', 'Tab', 'Enter', 'PageDown', 'Enter', 'Enter')
    assert.deepEqual(
      await seen(page, '#fgp_branches_ul [aria-selected=true] .row-note'),
      ['KAVE0000103'],
      'the second of two namesakes',
    )
    await press(page, 'Escape')
    assert.equal(await focused(page), 'branchName_opener')
    await trial(page, 'bank', 'Send')
    assert.equal(await told(page), 'KAVE0000103')

    // Enter takes nothing when no bank matches: the window stays open, and the filter can be
    // emptied in it. The other bank then clears the branch, which makes the form refuse at that
    // field.
    await page.click('#bankName_opener')
    await page.keyboard.type('no such')
    await press(page, 'Enter')
    assert.match(await page.innerText('#bankName_window'), /Nothing matches/)
    await page.fill('#bankName_filter', '')
    await page.click('#Bank__name_4')
    assert.deepEqual([await page.innerText('#bankName'), await page.innerText('#branchName')], ['Deccan Bank', ''])
    await trial(page, 'bank', 'Send')
    assert.deepEqual(
      [await focused(page), await seen(page, '#pickers .field-error')],
      ['branchName_opener', ['Choose the branch.']],
    )
    await assertAccessible(page, '#pickers')

    // The first arrow opens the list, the second moves on, and Space takes the entry and closes
    // the window.
    await page.press('#operatorName_opener', 'ArrowDown')
    await press(page, 'ArrowDown', 'Space')
    assert.equal(await page.innerText('#operatorName'), 'Meghdoot')
    assert.equal(await page.isVisible('#operatorName_window'), false)
    // Typing on the closed field looks for a name. "aakash mobile" has an entry of its own, while
    // "meghdoot mobile" goes past the name and stays with Meghdoot.
    for (const [typed, found] of [
      ['t', 'Tarang'],
      ['me', 'Meghdoot'],
      ['aakash', 'Aakash'],
      ['aakash mobile', 'Aakash Mobile'],
      ['meghdoot mobile', 'Meghdoot'],
    ] as const) {
      await page.focus('#operatorName_opener')
      // "aakash mobile" is typed as "aakash", a wrong x that is taken back, and " mobile". The
      // space has to count as part of the name here, although Space took an entry above. Names of
      // up to six letters are typed without a slip.
      await page.keyboard.type(typed.slice(0, 6))
      // A slip is taken back.
      if (typed.length > 6) await press(page, 'x', 'Backspace')
      await page.keyboard.type(typed.slice(6))
      await press(page, 'Enter')
      assert.equal(await page.innerText('#operatorName'), found, 'its name leads to an entry, as in any list')
    }
  })

  test(`${layout}: a long list fills while it is read, and its last row is found at once`, async () => {
    await page.press('#bankName_opener', 'Enter')
    await page.keyboard.type('nilgiri bank')
    await press(page, 'Enter')
    await page.press('#branchName_opener', 'Enter')
    // Rows count from 0, so this is the 200th. It has to appear without any scrolling by the test.
    await page.locator('#fgp_branches_row_199').waitFor()
    await press(page, 'PageDown', 'Enter')
    assert.equal(await page.innerText('#branchName'), 'Ward 9')

    // The same bank is taken once more, and this time its branches are searched at once, without
    // waiting for the last row. The code is typed in small letters and still finds its branch.
    await page.press('#bankName_opener', 'Enter')
    await press(page, 'Enter')
    await page.press('#branchName_opener', 'Enter')
    await page.keyboard.type('nilg0000299')
    await press(page, 'Enter')
    assert.equal(await page.innerText('#branchName'), 'Ward 200')
    await page.press('#branchName_opener', 'Enter')
    assert.deepEqual(await seen(page, '#fgp_branches_ul .active [data-text]'), ['Ward 200'])
    await press(page, 'Escape')
  })

  test(`${layout}: a list that did not come is not told as an empty one, and can be asked for again`, async () => {
    for (const [state, words] of [
      ['Waiting', /Loading/],
      ['Empty', /nothing to choose/],
      ['Failed', /could not load/],
    ] as const) {
      await trial(page, 'booking', state)
      await assertAccessible(page, '#statement')
      await trial(page, 'bank', state)
      assert.match(await page.innerText('#bankName_choices'), words)
      // In none of the three states may a row be left over from an earlier list, as it could be
      // taken for an answer.
      assert.deepEqual(await seen(page, ':is(#pickers, #statement) [rowno]'), [])
      await assertAccessible(page, '#pickers')
      // The window of the failed list stays open, because its button is pressed next.
      if (state !== 'Failed') await press(page, 'Escape')
    }
    // The keys that follow go to whatever has the focus, so asking again has to lead back to the
    // filter.
    await page.press('#bankName_choices button', 'Enter')
    await page.keyboard.type('vind gram')
    await press(page, 'Enter')
    assert.equal(await page.innerText('#bankName'), 'Vindhya Gramin Bank')
  })

  test(`${layout}: a quick choice brings its entries page by page, each with its record, day and sign`, async () => {
    assert.deepEqual(await seen(page, '[data-period]'), ['Last 7 days', 'Last 1 month', 'Last 3 months'])
    await page.click('[data-period=week]')
    // Both ends count: from 24 February to 2 March 2026 are seven days.
    assert.deepEqual(
      [await page.inputValue('#periodFrom'), await page.inputValue('#periodTo')],
      ['24-Feb-2026', '02-Mar-2026'],
    )
    assert.equal((await seen(page, '.entry-title')).length, 6)
    // The tags are part of the text that is read, so the name was not taken as markup.
    assert.match(await page.innerText('#Booking__text_1'), /<b>Sri Lakshmi<\/b>/)
    await page.click('.entries-more')
    // Six entries came first, as rows 0 to 5. The focus goes to row 6, the first new one, since
    // the button that had it is gone.
    assert.equal(await focused(page), 'fgp_bookings_row_6')
    assert.equal(await page.isVisible('.entries-more'), false)
    assert.equal((await seen(page, '.entry-day')).length, layout === 'web' ? 8 : 4)
    // The word and the sign both tell the direction, so that it does not hang on colour.
    assert.match(await page.innerText('#fgp_bookings_row_6 .amount'), /^Debit\s+−\s+₹1,932.50$/)
    assert.match(await page.innerText('#fgp_bookings_row_7 .amount'), /^Credit\s+\+\s+₹1,18,450.00$/)
    await assertAccessible(page, '#statement')
    await page.click('#fgp_bookings_row_7 button')
    assert.equal(await told(page), 'HLV260302893')

    // The day comes first: this is 1 March, not 3 January. A date written by hand also releases
    // the quick choice that was pressed.
    await enter(page, '#periodFrom', '1/3/2026')
    await trial(page, 'booking', 'Search')
    assert.equal(await page.getAttribute('[data-period=week]', 'aria-pressed'), 'false')
    // A hidden row has no height and is not counted. Two entries remain between 1 and 2 March.
    assert.equal(
      await page
        .locator('#statement :is(li, tr)[rowno]')
        .evaluateAll((rows) => rows.filter((row) => row.clientHeight).length),
      2,
    )
  })

  test(`${layout}: a menu offers only groups with a screen, one open at a time`, async () => {
    assert.equal(await page.locator('#absentGroup').count(), 0)
    assert.equal(await page.isVisible('#chequeGroup_entries'), layout === 'web')
    await page.press('#chequeGroup', 'Enter')
    await page.press('#cardGroup', 'Enter')
    assert.deepEqual(await seen(page, '#services li'), ['Daily ATM limit'])
    await assertAccessible(page, '#services')
    await press(page, 'Enter')
    // Enter on the open group closes it on the phone and leaves it open on the web.
    assert.equal(await page.getAttribute('#cardGroup', 'aria-expanded'), String(layout === 'web'))
  })
}

test('a list in a panel closes by itself, and leaves the page in reach when its panel goes first', async () => {
  const page = pages.web
  await trial(page, 'bank', 'In a panel')
  await page.click('#soughtBank_opener')
  await page.click('#SoughtBank__name_4')
  // Enter opens the list again, and Escape closes the list alone: the panel around it stays, with
  // the focus back on the opener.
  await press(page, 'Enter', 'Escape')
  assert.deepEqual([await seen(page, '#soughtBank'), await focused(page)], [['Deccan Bank'], 'soughtBank_opener'])
  await press(page, 'Enter')
  // The panel goes while its list is still open. If anything of the list stayed above the page,
  // the click on the next opener would not get through and would time out.
  await page.evaluate(() => toggleModal('bankSearch_main_div'))
  await page.click('#operatorName_opener')
  await press(page, 'Escape')
})

test('the back key closes an open list and leaves the choice as it was', async () => {
  const page = pages.phone
  const before = await page.innerText('#bankName')
  await page.click('#bankName_opener')
  // The arrow only moves the mark. Without an Enter the choice has to stay what it was.
  await press(page, 'ArrowDown')
  await pressBack(page)
  // Going back does not finish with the key, so the state of the opener is awaited before anything
  // is read.
  await page.waitForSelector('#bankName_opener[aria-expanded=false]')
  assert.deepEqual([await page.innerText('#bankName'), await focused(page)], [before, 'bankName_opener'])
})

test('what is wrong with a period stands at the field that has to change', async () => {
  const page = pages.web
  // Dates are open from 01-Apr-2025 to 02-Mar-2026, and a period may span three months: one that
  // ends on 31 August can start on 31 May at the earliest. 30 February looks right but is no date.
  const cases = [
    ['', '02-Mar-2026', 'periodFrom', 'Choose a date.'],
    ['01-Feb-2026', '30-Feb-2026', 'periodTo', 'Write the date like 02-Mar-2026.'],
    ['31-Mar-2025', '02-Apr-2025', 'periodFrom', 'Choose 01-Apr-2025 or later.'],
    ['01-Mar-2026', '03-Mar-2026', 'periodTo', 'Choose 02-Mar-2026 or earlier.'],
    ['02-Feb-2026', '01-Feb-2026', 'periodTo', 'The period cannot end before 02-Feb-2026, its first day.'],
    ['30-May-2025', '31-Aug-2025', 'periodFrom', 'The period is too long. Start on 31-May-2025 or later.'],
  ] as const
  for (const [from, to, field, words] of cases) {
    await enter(page, '#periodFrom', from)
    await enter(page, '#periodTo', to)
    await trial(page, 'booking', 'Search')
    // Exactly one message is expected, so the one of the case before must have gone.
    assert.deepEqual([await focused(page), await seen(page, '#period .field-error')], [field, [words]])
  }
  await assertAccessible(page, '#period')
})

test('slider and field mean one amount, and one beside the scale is moved onto it in the open', async () => {
  const page = pages.phone
  // An amount within the scale is only grouped anew, as 12345 becomes 12,345. One beyond an end
  // goes to that end, 99,00,000 to 10,00,000 and 0.5 to 1, and a note beside the slider names the
  // new amount.
  const cases = [
    ['dayLimit', '12345', '12,345', false],
    ['dayLimit', '99,00,000', '10,00,000', true],
    ['dayLimit', '0.5', '1', true],
    ['atmLimit', '90000', '50,000', true],
  ] as const
  for (const [id, typed, shown, isMoved] of cases) {
    await enter(page, `#${id}Amount`, typed)
    assert.equal(await page.inputValue(`#${id}Amount`), shown)
    assert.equal(await page.getAttribute(`#${id}`, 'aria-valuetext'), `₹${shown}`)
    assert.equal((await page.innerText(`#${id}_ctrl_grp_div .slider-moved`)).includes(shown), isMoved)
  }
  await page.fill('#atmLimitAmount', '25000')
  assert.equal(await page.innerText('#atmLimit_ctrl_grp_div .slider-moved'), '', 'gone before the field is left')
  // What is no amount is not moved onto the scale but kept as typed, with an error. That holds for
  // -5 too, which does not become 1.
  for (const other of ['lots', '-5']) {
    await enter(page, '#atmLimitAmount', other)
    assert.equal(await page.inputValue('#atmLimitAmount'), other)
    assert.match(await page.innerText('#atmLimitAmount_error'), /in digits/)
  }
  await enter(page, '#atmLimitAmount', 'Rs 50,000')
  await assertAccessible(page, '#limits')
  // One step down from 50,000 gives 25,000. End and one step down give 9,90,000 out of 10,00,000.
  // The form sends both in paise, a hundred times as much.
  await page.press('#atmLimit', 'ArrowLeft')
  await page.press('#dayLimit', 'End')
  await press(page, 'ArrowLeft')
  await trial(page, 'limit', 'Amounts')
  assert.equal(await told(page), '99000000 and 2500000 paise')
})

/**
 * Without a content the name serves as one, so such a file is never empty by accident. The type is
 * the same for every file and gives the page no hint.
 */
const file = (name: string, content: string | Buffer = name): { name: string; mimeType: string; buffer: Buffer } => ({
  name,
  mimeType: 'application/octet-stream',
  buffer: Buffer.from(content),
})

test('a pick is taken whole or not at all, and what is removed or cleared is not sent', async () => {
  const page = pages.web
  await page.setInputFiles('#proof', file('front.JPG', dot))
  await page.waitForSelector('#Paper__DocName_0')
  // One file is attached already, and each of these picks must leave it alone. The large one has
  // 524,287 bytes. The last pick holds two files that are too many together, and neither of them
  // may stay: the list below shows only the first file and the one picked later.
  const refused = [
    [[file('pdf')], /^pdf is not a type/],
    [[file('large.pdf', 'x'.repeat(512 * 1024 - 1))], /^large.pdf is too large/],
    [[file('blank.pdf', '')], /^blank.pdf is empty/],
    [[file('a text.jpg')], /^a text.jpg is empty or cannot be read/],
    [[file('front.JPG', dot)], /attached already/],
    [[file('one.pdf'), file('two.pdf')], /too many/],
  ] as const
  for (const [files, words] of refused) {
    await page.setInputFiles('#proof', files)
    await page.locator('#proof_error', { hasText: words }).waitFor()
  }
  await page.setInputFiles('#proof', file('<i>pan.pdf', '%PDF-1'))
  await page.waitForSelector('#Paper__DocName_1')
  assert.deepEqual(await seen(page, '[id^=Paper__DocName]'), ['front.JPG', '<i>pan.pdf'])
  await assertAccessible(page, '#papers')
  await page.click('#fgp_papers_row_0 .attachment-view')
  // The picture is shown as a JPEG, although it was picked as a plain stream of bytes.
  assert.equal(
    await page.getAttribute('.attachment-large img', 'src'),
    `data:image/jpeg;base64,${dot.toString('base64')}`,
  )
  await press(page, 'Escape')
  await page.click('#fgp_papers_row_0 .icon-button')
  // The button that was pressed leaves with its row, so the focus has to go somewhere that
  // remains.
  assert.equal(await focused(page), 'proof')
  await page.check('#accepted')
  await trial(page, 'paper', 'Send')
  assert.equal(await told(page), `<i>pan.pdf: ${btoa('%PDF-1')}`)

  // The list is cleared while a file is being read; the one picked after it shows that reading is over.
  await page.evaluate(() => {
    // The listener works once: it clears the list for late.pdf and no longer for next.pdf.
    document.addEventListener(
      'change',
      () => document.querySelectorAll<HTMLElement>('#paperTrials button')[1]!.click(),
      { once: true },
    )
  })
  await page.setInputFiles('#proof', file('late.pdf'))
  await page.setInputFiles('#proof', file('next.pdf'))
  await page.waitForSelector('#fgp_papers_ul :text("next.pdf")')
  assert.deepEqual(await seen(page, '[id^=Paper__DocName]'), ['next.pdf'])
})

test('the phone attaches a photo, and nobody agrees to terms that did not come', async () => {
  const page = pages.phone
  await trial(page, 'paper', 'Send')
  assert.equal(await page.innerText('#proof_error'), 'Attach a document.')
  await page.click('#proof button')
  await page.getByRole('button', { name: 'Take the picture' }).click()
  await page.waitForSelector('#fgp_papers_row_0 img')
  await trial(page, 'paper', 'Send')
  // With the photo attached the form gets one step further and stops at the terms.
  assert.deepEqual(
    [await focused(page), await page.innerText('#accepted_error')],
    ['accepted', 'Accept the terms to continue.'],
  )
  await assertAccessible(page, '#papers')

  // Only the first request fails, so that "Try again" can succeed. Until the terms are there, the
  // window offers no button to agree.
  await page.route('**/rechargesTC.json', (route) => route.abort(), { times: 1 })
  await page.click('.terms-link')
  await page.waitForSelector('#accepted_awaited [data-when=failed]')
  assert.deepEqual(await seen(page, '#accepted_awaited button'), ['Try again'])
  await page.click('#accepted_awaited :text("Try again")')
  await page.waitForSelector('#acceptedText :text("A recharge is paid")')
  await assertAccessible(page, '#papers')
  await page.click('#accepted_awaited :text-is("I agree")')
  // Agreeing in the window ticks the box and takes its error away. Refusing there later takes the
  // tick back.
  assert.deepEqual([await page.isChecked('#accepted'), await page.innerText('#accepted_error')], [true, ''])
  await page.click('.terms-link')
  await page.click('#accepted_awaited :text("I do not agree")')
  assert.equal(await page.isChecked('#accepted'), false)
})

test('a screen reader hears of each step how it stands, once', async () => {
  const page = pages.web
  const cases = {
    Held: ['Done', 'On hold', 'Not started'],
    Refused: ['Done', 'Done', 'Not completed'],
    Done: ['Done', 'Done', 'Done'],
    Running: ['Done', 'In progress', 'Not started'],
  }
  for (const [state, words] of Object.entries(cases)) {
    await trial(page, 'delivery', state)
    const heard = await page.locator('#delivery').ariaSnapshot()
    // All matches are compared with the whole list, so a state that is read out twice, or a step
    // without one, fails here.
    assert.deepEqual(heard.match(/Done|In progress|On hold|Not \w+/g), words)
    await assertAccessible(page, '#delivery')
  }
})
