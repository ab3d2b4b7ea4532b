/*
 * Checks the lists of entries on the wide and the phone layout: which request a search sends,
 * which rows come to stand, and what becomes of them when the account, the search or the screen
 * changes. Tests open the screen with `openStatement`, fill the form, and read visible rows with
 * `shown` and sent requests with `wire`. Opening the screen already asks the bank for entries
 * once, which the checks on requests allow for. Several tests replace or hold the bank's next
 * answer, and do so before the step that asks for it.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, holdAnswer, isFree, pressBack, read, sandbox, sent, speakInOtherWords } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { seeOrder } from '../orders'
import { pick, press } from '../steps'
import { current, joint, lastYear, openStatement, own, shown, wire } from './statements'

// Awaited at the top level, so it is done before the first test is registered.
await speakInOtherWords()

const statement = 'getDigiAccountStatement'
const today = new Date()
/**
 * The suffix chooses the form: 'two' for the period, 'three' for the advanced search and none for
 * the phone. In 2025, 'two' gives `startdatetwo` as 01-Jan-2024 and `enddatetwo` as the current
 * day.
 */
const sinceLastYear = (suffix: string): Record<string, string> => ({
  [`startdate${suffix}`]: `01-Jan-${lastYear}`,
  [`enddate${suffix}`]: format(today, 'dd-MMM-yyyy'),
})

test('a period lists what the bank booked; an empty one and a failure are told apart', async () => {
  const page = await openStatement()
  const { number, accounts } = await atBank('joint')
  await page.click('#accidtwo_opener')
  assert.deepEqual(await page.locator('[id^="AccntDatatwo__acctId_"]').allTextContents(), [own, current, joint])
  await page.keyboard.press('Escape')
  await enter(page, sinceLastYear('two'))
  await press(page, 'View statement')
  await page.locator('#account__description_0').waitFor()
  const msgBdy = { acctId: own, custId: number, frDt: `${lastYear}-01-01`, toDt: format(today, 'yyyy-MM-dd') }
  // The last request is taken because opening the screen has sent one already. The fields hold
  // dates like 01-Jan-2024, but the bank gets 2024-01-01.
  assert.equal(
    (await wire(statement)).at(-1),
    JSON.stringify({ getDigiAccountStatementRequest: { msgBdy, msgHdr: '…' } }),
  )
  await press(page, 'Show more')
  const booked = accounts[0]!.entries.slice(0, 40)
  assert.deepEqual(
    await shown(page, 'account__instrumentNumber'),
    booked.map(({ reference }) => reference),
  )
  const cells = await page.locator('#fgp_periodList_row_0 td').allInnerTexts()
  assert.deepEqual(cells.slice(3, 6), ['₹1,250.00', '', '₹10,000.00'], 'withdrawal, deposit, balance')
  await assertAccessible(page)
  // The right edge of the amount must lie within the 390 pixels of the window. The width is set
  // back afterwards, so that the remaining steps run on the wide layout again.
  await page.setViewportSize({ width: 390, height: 800 })
  const { x, width } = (await page.locator('#account__withdrawal_0').boundingBox())!
  assert.ok(x + width < 390, 'a narrow window hides no amount')
  await assertAccessible(page)
  await page.setViewportSize({ width: 1280, height: 800 })

  await sandbox('next', { interface: statement, errors: [{ errorCode: 'ESB-1', errorMessage: 'The ledger is busy.' }] })
  await press(page, 'View statement')
  await read(page, /ledger is busy/)
  // The rows of the search before must be gone, or they would pass for the result of the one that
  // failed.
  assert.deepEqual(await shown(page, 'account__description'), [])
  await press(page, 'Try again')
  await page.locator('#account__description_0').waitFor()

  await pick(page, 'accidtwo_opener', current)
  assert.equal(await page.isVisible('#BankStmntRowtwo_main_div'), false, "no account's entries stand under another")
  await enter(page, { enddatetwo: `31-Jan-${lastYear}` })
  await press(page, 'View statement')
  await page.locator('.empty:visible', { hasText: 'no entries in this period' }).waitFor()
})

test('who came from an order goes back home from its entries, past a search that they have never opened', async () => {
  const page = await openStatement({ layout: 'phone' })
  await seeOrder(page, 'UIUX_BankStatement', own)
  await page.locator('#bnkStmntRow2_main_div:visible').waitFor()
  // One step back has to leave the statement altogether. Stopping at the search form would show a
  // step that this customer never took.
  await pressBack(page)
  await page.locator('#scr_UIUX_BankStatement_main').waitFor({ state: 'detached' })
})

test('who reads far misses no entry, keeps their place, and shares the line that they see', async () => {
  const page = await openStatement({ layout: 'phone' })
  const names = Array.from({ length: 250 }, (_entry, at) => `SHOP ${at}`)
  const account = names.map((description) => ({
    description,
    transactionAmount: '30000000',
    creditDebitIndicator: 'DR',
  }))
  const body = { getDigiAccountStatementResponse: { msgHdr: { rslt: 'OK' }, msgBdy: { account } } }
  await sandbox('next', { interface: statement, body })
  await press(page, 'View or download statement')
  await press(page, 'Last 1 month')
  await press(page, 'View statement')
  const more = page.getByRole('button', { name: 'Show more' })
  await more.waitFor()
  const placeOf = async (name: string): Promise<number> =>
    (await page.getByText(name, { exact: true }).boundingBox())!.y
  // A set drops repeats and keeps the order of first sight. Neighbouring views may therefore
  // overlap, yet the comparison below fails if a name is skipped or turns up out of order.
  const seen = new Set<string>()
  while (await more.isVisible()) {
    await more.scrollIntoViewIfNeeded()
    const last = (await shown(page, 'accountCA__description')).at(-1)!
    const place = await placeOf(last)
    // An ordinary click may scroll the page first and so spoil the measured place. The event sent
    // directly moves nothing, and any shift above 2 pixels comes from the list itself.
    await more.dispatchEvent('click')
    assert.ok(Math.abs((await placeOf(last)) - place) < 2, `${last} stays where it was`)
    for (const name of await shown(page, 'accountCA__description')) seen.add(name)
  }
  assert.deepEqual([...seen], names)
  // After 250 entries the document holds 120 of these elements, so a long list does not keep
  // growing.
  assert.equal(await page.locator('[id^="accountCA__description_"]').count(), 120)

  await press(page, 'Show previous')
  assert.deepEqual(await shown(page, 'accountCA__description'), names.slice(180, 220))
  // With entries 180 to 219 on show, SHOP 199 is the twentieth visible line. Its place on the page
  // and its place in the whole list differ, and the shared text must be that of the line tapped.
  await page.locator('li', { hasText: 'SHOP 199' }).getByRole('button', { name: 'Share' }).click()
  assert.equal(await page.evaluate(() => morvane.app.retrieveContent('ShareTRanstype')), 'SHOP 199')
})

test('dates and amounts that cannot be are refused before anything is sent', async () => {
  const page = await openStatement()
  await page.getByRole('tab', { name: 'Advanced search' }).click()
  // The last key of a row names the field whose fault is read. That is why the third row puts the
  // end date first: its fault belongs to the start, one day before the earliest one taken.
  const cases: [Record<string, string>, RegExp][] = [
    [{ startdatethree: `31-Feb-${lastYear}` }, /the date like/],
    [{ startdatethree: `01-Jan-${lastYear + 2}` }, /or earlier/],
    [{ enddatethree: `01-Jan-${lastYear}`, startdatethree: `31-Dec-${lastYear - 1}` }, /or later/],
    [{ startdatethree: `10-Mar-${lastYear}`, enddatethree: `09-Mar-${lastYear}` }, /cannot end before/],
    [{ maxAmntthree: '20000000' }, /below ₹2,00,00,000/],
    [{ maxAmntthree: '1'.repeat(17) }, /too large/],
  ]
  for (const [fields, words] of cases) {
    await enter(page, { startdatethree: '', enddatethree: '' })
    await enter(page, fields)
    assert.match(await faultOf(page, Object.keys(fields).at(-1)!), words)
    // Amounts may be shown with grouping, so commas and a final .00 are removed first:
    // 2,00,00,000.00 still counts as the 20000000 that was typed.
    for (const [id, typed] of Object.entries(fields))
      assert.equal((await page.inputValue(`#${id}`)).replace(/,|\.00$/g, ''), typed, 'it stays, to be corrected')
  }
  await press(page, 'Search')
  await isRefused(page, /Choose a date/)
  assert.equal(await page.locator('#periodthree .input-error').count(), 2)
  assert.equal((await sent(statement)).length, 1, 'for the home alone')
})

test('a search shows its own rows under its own heading, and one of them is shared by mail', async () => {
  const page = await openStatement()
  await page.getByRole('tab', { name: 'Advanced search' }).click()
  await enter(page, { ...sinceLastYear('three'), id_narrativethree: 'atm' })
  // This line would also suit the second search: it is a debit of 2000, between 1000 and 5000, and
  // has NEFT in its text. What keeps it off the page can only be that its answer belongs to the
  // earlier search.
  const line = { description: 'ATM/NEFT OF THE EARLIER SEARCH', transactionAmount: '2000', creditDebitIndicator: 'DR' }
  const body = { getDigiAccountStatementResponse: { msgHdr: { rslt: 'OK' }, msgBdy: { account: line } } }
  const release = await holdAnswer(statement, { body })
  // Waiting for the request makes sure that the first search is on its way before the second
  // begins. The wait is set up ahead of the press, so a quick request is not missed.
  await Promise.all([page.waitForRequest('**/bank'), press(page, 'Search')])
  // The first answer is still held, so the loader is ended by hand to let the form be used again.
  await page.evaluate(() => morvane.app.stopLoader())
  await pick(page, 'id_transType_opener', 'Debits only')
  await enter(page, { miniAmntthree: '1000', maxAmntthree: '5000', id_narrativethree: 'neft' })
  await press(page, 'Search')
  await page.locator('#accountCA__description_0').waitFor()
  await release()
  await allAnswered(page)
  assert.deepEqual(new Set(await shown(page, 'accountCA__description')), new Set(['NEFT/SCHOOL FEES']))
  assert.match(await page.innerText('.statement-heading:visible'), /Debits only.*1,000\.00.*5,000\.00.*neft/s)

  const [reference, day] = [
    (await shown(page, 'accountCA__instrumentNumber'))[1],
    (await shown(page, 'accountCA__bookingDateTime'))[1],
  ]
  const device = await page.context().newCDPSession(page)
  await device.send('Page.enable')
  // A mail link opens no page that could be inspected, so its address is caught from the browser's
  // own navigation event. The listener has to stand before the button is pressed.
  const opened = new Promise<string>((resolve) => device.on('Page.frameRequestedNavigation', ({ url }) => resolve(url)))
  await page.locator('#fgp_searchList_row_1').getByRole('button', { name: 'Share' }).click()
  assert.deepEqual(new URL(await opened).searchParams.get('body')!.split('\n').slice(6, 11), [
    `Reference number : ${reference}`,
    'Account:XXXXXXXXXX4401',
    'Amount debited:₹ 4500.00',
    `Date:${day}`,
    'Details:NEFT/SCHOOL FEES',
  ])
})

test('the phone searches the account on show, shares the tapped line, and goes back step by step', async () => {
  const page = await openStatement({ layout: 'phone' })
  // Another account is left in the store on purpose: the request must still name `own`, the one on
  // show. In the pattern below the brace directly after `custId` also proves that recent
  // transactions are asked for without dates.
  await page.evaluate((other) => morvane.app.storeContent('SA_ACCOUNTNO', other), current)
  await press(page, 'Recent transactions')
  await page.getByText('UPI/GREEN LEAF GROCERS').first().waitFor()
  assert.match((await wire(statement)).join(), new RegExp(`^[^,]+"acctId":"${own}","custId":"\\d+"}`))
  await assertAccessible(page)

  await press(page, 'View or download statement')
  await enter(page, { ...sinceLastYear(''), id_maxAmount: '3000', id_minAmount: '20000' })
  await press(page, 'View statement')
  await isRefused(page, /lowest amount cannot be above/)
  assert.equal(await page.inputValue('#id_minAmount'), '20000', 'nothing typed is changed')
  await enter(page, { id_minAmount: '500' })
  await page.getByRole('slider').first().fill('1250')
  await assertAccessible(page)
  await press(page, 'View statement')
  await page.locator('#accountCA__description_0').waitFor()
  // Both 1,250.00 and 3,000.00 are listed, so the bounds are inclusive. The lower one comes from
  // the slider, which replaced the 500 typed before.
  assert.deepEqual((await shown(page, 'accountCA__transactionAmount')).slice(0, 4), [
    '1,250.00',
    '2,340.50',
    '3,000.00',
    '1,250.00',
  ])

  await page.locator('#fgp_recentRowtransactionListconstainer_row_2').getByRole('button', { name: 'Share' }).click()
  // Not awaited here, because the promise settles when the message is sent, and that takes the
  // press below. Awaiting it at once would wait for ever.
  const text = page.evaluate(
    () => new Promise((resolve) => (morvane.plugin.smsSend = ({ message }) => resolve(message))),
  )
  await press(page, 'By SMS')
  assert.equal(await text, 'Account number:XXXXXXXXXX4401\nDetails:ATM/INDIRANAGAR\nAmount:3,000.00')

  await pressBack(page)
  await page.locator('#id_narrative').waitFor()
  // The handle marks the form as it is before going back. Once that element has left the page and
  // the animation is over, the 'Back' pressed next belongs to the screen that followed.
  const before = await page.$('#id_accNum')
  await pressBack(page)
  await page.waitForFunction((old) => !old?.isConnected && !morvane.animation.isanimating, before)
  await isFree(page)
  await press(page, 'Back')
  await page.locator('#scr_UIUX_DashboardHome_main').waitFor()
})
