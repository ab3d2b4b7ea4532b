/*
 * Tests a paged table of payees, the form beside it and an order form, using the small page that
 * openPayees serves. Most tests start from the 25 records of openList, act through real clicks and
 * keys or through calls to morvane, and then compare the visible names and the paging fields. The
 * records live in morvane.data.scrdata while the table shows a page of them, so many checks are
 * about the two staying in step. The last test leaves the payees aside and writes to single
 * elements.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { expectError, openApp, sandbox, signIn } from '../../app'
import { openPayees } from './payees'

/** Opens the page with 25 payees, P01 to P25, the later ones with the higher limits. */
async function openList(user?: string): Promise<Page> {
  const page = await openApp()
  // Signing in has to come before the payee page is opened, since the rest of the set-up runs on
  // that page.
  if (user) await signIn(page, user)
  await openPayees(page)
  await page.evaluate(() => {
    // This helper is declared inside the callback because the callback runs in the browser and
    // cannot see the test's own variables.
    const number = (at: number): string => String(at + 1).padStart(2, '0')
    morvane.data.scrdata.Payee = Array.from({ length: 25 }, (_, at) => ({
      name: `P${number(at)}`,
      limit: (at + 1) * 50000 + 0.9,
      since: `2020-12-${number(at)}`,
      kind: at === 1 ? 'gone' : 'own',
      note: `note ${at + 1}`,
    }))
    morvane.data.loadData('TestPayees')
  })
  return page
}
/**
 * Only visible rows count, so the result is the current page from top to bottom and not the whole
 * list.
 */
const names = (page: Page): Promise<string[]> =>
  page
    .locator('[id^="Payee__name_"]:visible')
    .evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value))
/**
 * Gives the current page, the number of pages and the number of records shown, all as text. The
 * last page of 25 records reads '3', '3', '5'.
 */
const counters = (page: Page): Promise<string[]> =>
  page.evaluate(() => ['cp', 'tp', 'pr'].map((name) => morvane.data.getElemValue(`fgp_payees_${name}`)))
/**
 * Filling the field does not yet turn the page. Enter makes the browser fire the change event that
 * the field listens for.
 */
const toPage = async (page: Page, number: number): Promise<void> => {
  await page.fill('#fgp_payees_cp', String(number))
  await page.press('#fgp_payees_cp', 'Enter')
}

test('25 records page by button and by number, and the form beside them follows the chosen row', async () => {
  const page = await openList()
  assert.deepEqual([(await names(page)).length, ...(await counters(page))], [10, '1', '3', '10'])
  // Row 4 holds the fifth record: 5 * 50000 + 0.9 is 250000.9, shown with Indian grouping and two
  // decimals. The kind is a select, so the locator leaves it out.
  assert.deepEqual(
    await page
      .locator('#fgp_payees_row_4')
      .locator('input[type="text"], span')
      .evaluateAll((cells) => cells.map((cell) => morvane.data.getObjValue(cell))),
    ['P05', '2,50,000.90', '05-Dec-2020'],
  )
  await page.click('#next')
  assert.deepEqual([(await names(page))[0], ...(await counters(page))], ['P11', '2', '3', '10'])
  await toPage(page, 3)
  assert.deepEqual([await names(page), ...(await counters(page))], [['P21', 'P22', 'P23', 'P24', 'P25'], '3', '3', '5'])
  // Page 9 does not exist, so the list stays on the last page, 3.
  await toPage(page, 9)
  assert.deepEqual([(await names(page))[0], ...(await counters(page))], ['P21', '3', '3', '5'])
  // Row 2 of the third page is record 20 + 3, hence note 23.
  await page.click('#fgp_payees_row_2 span')
  assert.equal(await page.inputValue('#Payee__note'), 'note 23')
})

test('what was typed survives paging, sorting, searching, adding and deleting', async () => {
  const page = await openList()
  await page.fill('#Payee__name_3', 'Typed four')
  await page.fill('#Payee__name_6', 'Typed seven')
  // The note has no row number. It belongs to the row last worked in, here the seventh, and must
  // be kept when another row takes over.
  await page.fill('#Payee__note', 'typed note')
  await page.focus('#Payee__kind_8')
  await page.selectOption('#Payee__kind_8', 'other')
  await page.click('#next')
  await page.fill('#Payee__name_0', 'Typed eleven')
  // Reads the records through buildScreen, so edits made on other pages are included, and returns
  // them in the order of the list. A missing note joins as an empty text.
  const typed = (): Promise<unknown> =>
    page.evaluate(() => {
      const payees = morvane.data.buildScreen().Payee as Record<string, string>[]
      return payees
        .filter(({ name, kind }) => name?.startsWith('Typed') || kind === 'other')
        .map(({ name, kind, note }) => [name, kind, note].join())
    })
  const all = ['Typed four,own,note 4', 'Typed seven,own,typed note', 'P09,other,note 9', 'Typed eleven,own,note 11']
  assert.deepEqual(await typed(), all)

  // Limits rise with the payee number, so sorting them downwards turns the whole list round, and
  // the typed records with it.
  await page.evaluate(() => morvane.util.sortRecords('payees', 'limit', true))
  assert.deepEqual((await names(page)).slice(0, 2), ['P25', 'P24'])
  assert.deepEqual(await typed(), [...all].reverse())

  // The tick is on P24 in row 1. The new row takes that place and pushes P24 to row 2, so deletion
  // must follow the ticked record and not the row number.
  await page.check('#payees_selcb_1')
  await page.evaluate(() => morvane.data.createRow('payees'))
  assert.deepEqual((await names(page)).slice(0, 3), ['P25', '', 'P24'])
  await page.fill('#Payee__name_1', 'Typed new')
  await page.evaluate(() => morvane.data.removeRows('payees'))
  assert.deepEqual((await names(page)).slice(0, 3), ['P25', 'Typed new', 'P23'])
  // The new record has no note, and its kind is the value of the placeholder option.
  assert.deepEqual(await typed(), ['Typed new,select,', ...[...all].reverse()])

  // The search ignores case, and P09 drops out because only its kind was changed. An empty search
  // brings back a full page of ten.
  await page.evaluate(() => morvane.util.searchRecords('payees', 'typed'))
  assert.deepEqual(await names(page), ['Typed new', 'Typed eleven', 'Typed seven', 'Typed four'])
  await page.evaluate(() => morvane.util.searchRecords('payees', ''))
  assert.equal((await names(page)).length, 10)
})

test('deleting a whole last page shows the one before, and deleting everything leaves no row', async () => {
  const page = await openList()
  await toPage(page, 3)
  // The box in the heading ticks the rows of the page shown. Playwright's check does nothing to a
  // box that is already ticked, so each round relies on the heading box being clear again after
  // the deletion.
  const removeAll = async (): Promise<unknown> => {
    await page.check('#payees_0')
    await page.evaluate(() => morvane.data.removeRows('payees'))
    return [(await names(page))[0], ...(await counters(page))]
  }
  // The counts go 25, 20, 10, 0. Page 3 vanishes with its five records, so page 2 comes up,
  // starting at P11.
  assert.deepEqual(await removeAll(), ['P11', '2', '2', '10'])
  assert.deepEqual(await removeAll(), ['P01', '1', '1', '10'])
  assert.deepEqual(await removeAll(), [undefined, '0', '0', '0'])
})

test('a record whose value no option has does not take over the choice of the record before', async () => {
  const page = await openList()
  await page.evaluate(() => {
    const { containersmap } = morvane.data.scrmetadata
    // With one record a page, P01 and P02 use the same row element. P02 has the kind 'gone', which
    // no option offers, so the select must fall back to its placeholder and not keep 'own'.
    Object.assign(containersmap.payees!, { pagesize: 1 })
    morvane.data.loadData()
  })
  assert.equal(await page.inputValue('#Payee__kind_0'), 'own')
  await page.click('#next')
  assert.equal(await page.inputValue('#Payee__kind_0'), 'select')
})

test("an incomplete order is marked and stays; corrected, it leaves with the bank's numbers and dates", async () => {
  const page = await openList('resident')
  const wrong = (): Promise<string[]> =>
    page.locator('.input-error').evaluateAll((fields) => fields.map(({ id }) => id))
  // Sends the order only if validation passes. The callback marks the body, which gives the test
  // something to wait for when the answer is in.
  const submit = (): Promise<boolean> =>
    page.evaluate(() => {
      const isComplete = morvane.val.validateScreen()
      if (isComplete)
        morvane.server.callServer('TestOrder', 'TestOrder', 'Y', '', 'N', '', false, () =>
          document.body.classList.add('answered'),
        )
      return isComplete
    })
  // Each field breaks a different rule: the amount is mandatory and empty, the remarks have 19
  // characters where 10 are allowed, the date is not written like 25-Dec-2020, and the code is not
  // four capitals.
  await page.fill('#Order__remarks', 'far too long a text')
  await page.fill('#Order__on', '2020-12-25')
  await page.fill('#Order__code', 'a')
  assert.equal(await submit(), false)
  assert.deepEqual(await wrong(), ['Order__amount', 'Order__remarks', 'Order__on', 'Order__code'])

  // Here the values arrive as data, in the server's own form, and loadData turns them into what
  // the customer sees.
  await page.evaluate(() => {
    morvane.data.scrdata.Order = { amount: 250000.9, remarks: 'rent', on: '2020-12-25', code: 'RENT' }
    morvane.data.loadData('TestOrder')
  })
  assert.deepEqual(
    [await page.inputValue('#Order__amount'), await page.inputValue('#Order__on')],
    ['2,50,000.90', '25-Dec-2020'],
  )
  assert.equal(await submit(), true)
  assert.deepEqual(await wrong(), [])
  await page.waitForSelector('body.answered')
  // The sandbox lists other requests too. A single order must be left, which also shows that the
  // incomplete attempt sent nothing.
  const orders = (await sandbox<{ interface: string; body: { Order: Record<string, unknown> } }[]>('requests')).filter(
    (request) => request.interface === 'TestOrder',
  )
  assert.deepEqual(
    orders.map(({ body: { Order } }) => [Order.amount, Order.remarks, Order.on, Order.code]),
    [['250000.90', 'rent', '2020-12-25', 'RENT']],
  )
})

test('a list that grows adds the next page below, and numbered buttons keep the current page among them', async () => {
  const page = await openList()
  // Changes the container's settings at run time. They take effect only once loadData draws the
  // list again.
  const paging = (style: 'APPEND' | 'PAGE2', pagesize: number): Promise<void> =>
    page.evaluate(
      ([paginationstyle, pagesize]) => {
        Object.assign(morvane.data.scrmetadata.containersmap.payees!, { paginationstyle, pagesize })
        morvane.data.loadData()
      },
      [style, pagesize] as const,
    )
  await paging('APPEND', 10)
  await page.click('#next')
  // The second page joins the first, so 20 rows are visible while the current page is 2.
  assert.deepEqual([(await names(page)).length, ...(await counters(page))], [20, '2', '3', '20'])

  await page.evaluate(() =>
    document
      .getElementById('next')!
      .insertAdjacentHTML(
        'afterend',
        [1, 2, 3, 4, 5].map((at) => `<button id="fgp_payees_${at}_btn"></button>`).join(''),
      ),
  )
  // A button with a class is the current one and is put in brackets.
  const buttons = (): Promise<string> =>
    page
      .locator('[id^="fgp_payees_"][id$="_btn"]:visible')
      .evaluateAll((all) =>
        all.map((button) => (button.className ? `[${button.textContent}]` : button.textContent)).join(' '),
      )
  // Two records a page make 13 pages for five buttons, so the numbers have to move along.
  await paging('PAGE2', 2)
  assert.equal(await buttons(), '[1] 2 3 4 5')
  // Positions count from 0: position 14 is the first record of page 8, as 14 / 2 = 7 pages come
  // before it.
  await page.evaluate(() => morvane.data.goToRecord('payees', 14, 'P'))
  assert.equal(await buttons(), '4 5 6 7 [8]')
  // The second button reads 5 at this moment, so page 5 opens, with P09 and P10. The text on the
  // button decides, not the number in its id.
  await page.evaluate(() => morvane.data.changePage('payees', 'S', document.getElementById('fgp_payees_2_btn')!))
  assert.deepEqual([await buttons(), await names(page)], ['1 2 3 4 [5]', ['P09', 'P10']])
  // Only three pages are left at nine records each, so the two spare buttons must disappear.
  await paging('PAGE2', 9)
  assert.equal(await buttons(), '[1] 2 3')
})

test('an amount is grouped while it is typed and corrected, with the caret where the customer left it', async () => {
  const page = await openList()
  const amount = page.locator('#Order__amount')
  // Presses the keys one at a time, because the field is grouped again on each input event.
  const after = async (...keys: string[]): Promise<string> => {
    for (const key of keys) await amount.press(key)
    return amount.inputValue()
  }
  await amount.pressSequentially('1234567.56')
  assert.equal(await amount.inputValue(), '12,34,567.56')
  // A third decimal is refused. The three Backspaces after it take away 6, 5 and the point.
  assert.equal(await after('8'), '12,34,567.56')
  assert.equal(await after('Backspace', 'Backspace', 'Backspace'), '12,34,567')
  // The caret stands behind the 1. Typing 9 gives 1,92,34,567, where the commas move, and the 0
  // must still land right behind the 9.
  assert.equal(await after('Home', 'ArrowRight', '9', '0'), '19,02,34,567')
  assert.equal(await after('x'), '19,02,34,567')
})

/**
 * One id is used twice in the group, on the radio button and on the text beside it, so a lookup by
 * id alone meets the first of the two.
 */
const markup = `
  <input id="text" type="text"><input id="number" type="number"><textarea id="area"></textarea><span id="span"></span><input id="plain" type="hidden" value="x">
  <input id="shown" type="hidden" class="morvane_date"><span></span>
  <input id="box" type="CHECKBOX" checkedval="y" uncheckedval="n" indeterminateval="i">
  <li id="group" mrvtype="radiogroup"><input type="radio" name="g" id="group_option_own" value="own"><span id="group_option_own"></span><input type="radio" name="g" id="group_option_other" value="other"></li>
  <li id="switch" mrvtype="toggleswitch"><input type="radio" name="s" id="switch0" value="on"><input type="radio" name="s" id="switch1" value="off"></li>
  <select id="select"><option value="a">A</option><option value="b">B</option></select>
  <dl id="list"><dd value="1">One</dd><dd value="2" class="dispnone">Two</dd></dl><img id="image" alt="">`

test('every kind of element takes a value by its id and gives it back', async () => {
  const page = await openApp()
  expectError(page, /x\.png/)
  const results = await page.evaluate((markup) => {
    const place = document.createElement('div')
    place.innerHTML = markup
    document.body.append(place)
    const { getElemValue, setElemValue } = morvane.data
    // The comma expression writes first and then yields the value read, so one call can follow an
    // element through several states.
    const written = (id: string, ...values: unknown[]): string =>
      values.map((value) => (setElemValue(id, value), getElemValue(id))).join()
    return {
      text: written('text', 'a<b', null),
      number: written('number', '1,000.50'),
      area: written('area', 'two\nlines'),
      span: written('span', '<b>'),
      plain: getElemValue('plain'),
      shown: written('shown', '25-Dec-2020'),
      box: written('box', 'y', 'i', 'n', 'y', 'other'),
      group: written('group', 'other', 'own'),
      switch: written('switch', 'on', 'off', 'on'),
      select: written('select', 'b', 'none'),
      list: written('list', '2'),
      image: [
        written('image', 'R0lGOD'),
        written('image', 'data:image/jpeg;base64,abcd'),
        written('image', `styles/${morvane.user.theme}/img/x.png`),
      ],
      absent: written('absent', 'x'),
    }
  }, markup)
  // Writing 'i' after 'y' still reads 'y', the plain hidden field reads as empty although its
  // markup holds x, and an id that is not there gives an empty text without an error.
  assert.deepEqual(results, {
    text: 'a<b,',
    number: '1,000.50',
    area: 'two\nlines',
    span: '<b>',
    plain: '',
    shown: '25-Dec-2020',
    box: 'y,y,n,y,n',
    group: 'other,own',
    switch: 'on,off,on',
    select: 'b,b',
    list: '2',
    image: ['R0lGOD', 'abcd', `../styles/${await page.evaluate(() => morvane.user.theme)}/img/x.png`],
    absent: '',
  })
})
