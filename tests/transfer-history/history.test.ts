/*
 * Plays customers in a browser page against a sandbox bank and checks what the lists of past and
 * scheduled transfers show, above all when the answer to a transfer got lost. The usual path is to
 * fill in a transfer, queue a fault with sandbox('next'), press the last button, and then read the
 * list together with the caution about transfers in doubt. The fault has to be queued before the
 * press that asks the question it is meant for. The rows are read at once, without waiting, so a
 * wait for the first row or for the notice of an empty list normally comes before.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import { addDays } from 'date-fns'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import {
  allAnswered,
  atBank,
  changeAtBank,
  holdAnswer,
  isFree,
  pressBack,
  read,
  sandbox,
  sent,
  type AppOptions,
} from '../app'
import { enter, isRefused } from '../fields'
import { readUnknown, seeOrder } from '../orders'
import { pick, press, typeOtp } from '../steps'
import {
  anita,
  ask,
  current,
  landlord,
  open,
  openFromHub,
  openLanding,
  openOwnTransfer,
  ravi,
  reachLastButton,
  savings,
  send,
  signInAgain,
} from '../transfers/transfers'

beforeEach(() => sandbox('reset'))

/**
 * Reads the visible rows as they are at this moment, and gives an empty array when there are none.
 * One selector covers list items and table rows, so both layouts can be compared as text. Line
 * breaks and runs of blanks become one blank, which lets the expected rows be written on one line.
 */
const rows = async (page: Page): Promise<string[]> =>
  (await page.locator('.dated-entries :is(li, tr)[rowno]:visible').allInnerTexts()).map((row) =>
    row.replace(/\s+/g, ' ').trim(),
  )
/** The press on a period is the whole question. */
const search = (page: Page, period = 'Last 3 months'): Promise<void> => press(page, period)
/**
 * Is content with any visible row and times out on an empty list, so a test that expects no
 * transfer has to wait for the empty notice instead.
 */
const found = (page: Page): Promise<void> => page.locator('.dated-entries :is(li, tr)[rowno]:visible').first().waitFor()
/**
 * Wraps rows in the envelope of a search that went well. The status has to be 'True' here, as a
 * further test below shows that a null status is told as a failure.
 */
const listing = (txnDtls: unknown): object => ({ transactionSearchRes: { msgBdy: { status: 'True', txnDtls } } })

test('a transfer whose answer got lost stands in the history once, which opens at the account that paid', async () => {
  const page = await openLanding()
  await openOwnTransfer(page)
  await ask(page, { to: savings, from: current, amount: '123456.5' })
  await page.click('#detailbtnow_btn_navbar_ul .button:not(.secondary)')
  await typeOtp(page)
  // Queued only now, after the OTP has been typed, so that it meets the answer to the final press.
  // The bank still books the transfer, which is why the history can list it.
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true })
  await press(page, 'Send the money')
  await readUnknown(page)
  await press(page, 'Transfer history')
  await found(page)
  // The account may have other rows, so they are narrowed to the kind of transfer made here. Two
  // rows would mean that the lost answer had led to a second booking.
  const own = (await rows(page)).filter((row) => row.includes('Own account'))
  assert.equal(own.length, 1)
  // The typed 123456.5 comes back with Indian grouping and two decimals, as ₹1,23,456.50.
  assert.match(own[0]!, new RegExp(`^\\d\\d-\\w{3}-\\d{4} Own account ${savings} HLV\\d+ ₹1,23,456.50$`))
})

test('an RTGS that waits for the clearing is found in the history and among the scheduled transfers', async () => {
  // Has to be closed before the transfer is sent: this is what turns the RTGS into a scheduled
  // one.
  await changeAtBank({ bank: { clearingOpen: false } })
  const page = await openLanding()
  await open(page, 'UIUX_TransferOther')
  await ask(page, { from: current, to: ravi, mode: 'RTGS', amount: '210000' })
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true })
  await (await reachLastButton(page)).click()
  await readUnknown(page)
  await page.locator('#unknownrow_main_div', { hasText: /Ravi Kumar\s*918273645501/ }).waitFor()
  await press(page, 'Transfer history')
  await found(page)
  assert.match((await rows(page))[0]!, /RTGS \(scheduled\) .* ₹2,10,000.00/)
  await open(page, 'UIUX_ScheduledTransHistory')
  await pick(page, 'selectacdrop', current)
  await search(page, 'Last 7 days')
  await found(page)
  // The rows are joined with a bar and the pattern allows no bar inside, so it matches one pending
  // row and nothing beside it.
  assert.match((await rows(page)).join('|'), /^[^|]*Pending [^|]* ₹2,10,000.00$/)
})

test('a transfer is in doubt until the bank lists it, whatever else it lists of that account', async () => {
  const caution = 'may still be working on your transfer'
  const page = await openLanding({ layout: 'phone' })
  // Stops short of sending, so that the caller can queue a fault between the OTP and the press.
  const toLastButton = async (): Promise<void> => {
    await openOwnTransfer(page)
    await ask(page, { to: current, amount: '2500' })
    await press(page, 'Confirm with OTP')
    await page.fill('#otpbox', '123456')
  }
  await toLastButton()
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div').waitFor()
  await press(page, 'Done')

  await toLastButton()
  // With 'on release' the bank does not book the transfer until the test releases it. Until then
  // no list of the bank can truly contain it, whatever similar rows appear.
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true, act: 'on release' })
  await press(page, 'Send the money')
  await readUnknown(page)
  const today = await page.evaluate(() => morvane.app.getCurrentDate())
  const row = { txnRefNo: 'HLV1', txnType: 'Own account', credit_account: current }
  // None of these may end the doubt: the first has the right amount on a wrong day, the second is
  // one rupee short on the right day, and the third fits in everything but belongs to the transfer
  // confirmed above.
  const listed = [
    { ...row, txAmt: '2500', txnDate: '2020-01-01' },
    { ...row, txAmt: '2499', txnDate: today },
    // The one that was confirmed.
    { ...row, txAmt: '2500', txnDate: today },
  ]
  await sandbox('next', { interface: 'ViewTransferHistory', body: listing(listed) })
  await press(page, 'Transfer history')
  await found(page)
  await page.getByText(caution).waitFor()
  await press(page, 'Search again')
  await page.getByText(caution).waitFor()
  assert.match(await page.innerText('#TH_AccNo'), new RegExp(savings))

  // The doubt has to outlive the session, so it is looked for again after a new sign-in and before
  // any search has been made.
  await signInAgain(page)
  await open(page, 'UIUX_TransferHistory')
  await page.getByText(caution).waitFor()
  await page.getByText(new RegExp(`^₹2,500.00 · .*${current}$`)).waitFor()
  // The phone still knows of the one that was confirmed.
  await press(page, 'Look again')
  await found(page)
  await page.getByText(caution).waitFor()
  // Now the bank books the second transfer, so its own list holds two equal rows: one for the
  // confirmed transfer and one that settles the doubt.
  await sandbox('release', { interface: 'ConsumerValNProcess' })
  await press(page, 'Look again')
  await found(page)
  // isVisible() answers at once, so the rows are awaited first; otherwise a caution not yet drawn
  // would pass for one that is gone.
  assert.equal(await page.getByText(caution).isVisible(), false)
})

/** The bank carries it out when it is released, and does not say so. */
async function loseTransfer(page: Page, screen: ScreenId, wish: Parameters<typeof ask>[1]): Promise<void> {
  // The form is filled in before the fault is queued, and the last button is pressed after it. It
  // returns once the page has told that the outcome is unknown; the booking waits until
  // sandbox('release') is called for this interface.
  await open(page, screen)
  await ask(page, wish)
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true, act: 'on release' })
  await (await reachLastButton(page)).click()
  await readUnknown(page)
}
/**
 * One line for each transfer in doubt, with the amount in front and the payee at the end.
 */
const inDoubt = (page: Page): Promise<string> => page.innerText('#inDoubt_orders')

test('the rent is in doubt until the history lists it, whoever else got the same amount that day', async () => {
  const page = await openLanding({ layout: 'phone' })
  await open(page, 'UIUX_TransferWithin')
  await ask(page, { to: anita, amount: '1000' })
  await send(page)
  await signInAgain(page)
  await loseTransfer(page, 'UIUX_TransferOther', { to: landlord, amount: '1000' })
  await press(page, 'Transfer history')
  await found(page)
  // The newest row has the same amount and day as the lost rent but another payee, so it must not
  // be taken for the rent.
  assert.match((await rows(page))[0]!, new RegExp(`₹1,000.00 To: ${anita}`))
  assert.match(await inDoubt(page), new RegExp(`^₹1,000.00 · .*${landlord}$`))

  // The statement warns of the doubt as well, and its 'See them' has to lead to the same entry in
  // the history.
  await open(page, 'UIUX_BankStatement')
  await press(page, 'Recent transactions')
  await page.locator('[rowno]:visible', { hasText: '1,000.00' }).first().waitFor()
  await press(page, 'See them')
  await found(page)
  assert.match(await inDoubt(page), new RegExp(landlord))
  await sandbox('release', { interface: 'ConsumerValNProcess' })
  // The list reaches back as far as the doubt does.
  await page.clock.setFixedTime(addDays(new Date(), 7))
  await signInAgain(page)
  await open(page, 'UIUX_TransferHistory')
  // The rent of 1,000.00 is booked by now, but a lowest amount of 2,000 keeps its row out of
  // sight. The doubt may not vanish without the customer seeing the row that settles it.
  await page.fill('#TH_minamt', '2000')
  await search(page)
  await found(page)
  assert.match(await inDoubt(page), new RegExp(landlord), 'the bank has listed it, but the customer does not see it')
  // Brings the rent into view in spite of the lowest amount typed above, and with that the caution
  // goes.
  await press(page, 'Look again')
  await found(page)
  assert.equal(await page.locator('#inDoubt_main_div').isVisible(), false)
})

test('a browser has forgotten the rent of this morning, and does not take it for that of the afternoon', async () => {
  const page = await openLanding()
  const rent = { to: landlord, from: savings, amount: '1000' }
  await open(page, 'UIUX_TransferOther')
  await ask(page, rent)
  await send(page)
  // The new sign-in comes between two equal payments, so the page no longer knows that the row of
  // the first one was already confirmed.
  await signInAgain(page)
  await loseTransfer(page, 'UIUX_TransferOther', rent)
  await press(page, 'Transfer history')
  await found(page)
  assert.match((await rows(page))[0]!, new RegExp(`${landlord} .*₹1,000.00`))
  assert.match(await inDoubt(page), new RegExp(landlord))
  // boundingBox() measures from the top of the viewport, so both edges of the caution have to lie
  // between 0 and the height of the window, without scrolling.
  const { y, height } = (await page.locator('#inDoubt_here').boundingBox())!
  assert.ok(y >= 0 && y + height <= page.viewportSize()!.height, 'the caution is in view beside the list')

  await open(page, 'UIUX_TransferOther')
  // The same rent addressed by mobile number and MMID has to raise the notice of a repeated
  // payment too, naming the landlord.
  await ask(page, { ...rent, phone: { mobile: '919845012345', mmid: '9229134' } })
  await page.locator('#repeated_main_div', { hasText: landlord }).waitFor()
})

test('what another device has paid today does not end the doubt of this one', async () => {
  const web = await openLanding()
  await open(web, 'UIUX_TransferWithin')
  await ask(web, { to: anita, from: savings, amount: '700' })
  await send(web)
  const page = await openLanding({ layout: 'phone' })
  // This one is never released, so the row of ₹700.00 found below can be none but that of the web
  // session, although payee, amount and day agree.
  await loseTransfer(page, 'UIUX_TransferWithin', { to: anita, amount: '700' })
  await signInAgain(page)
  await open(page, 'UIUX_TransferHistory')
  await press(page, 'Look again')
  await found(page)
  assert.match((await rows(page))[0]!, new RegExp(`₹700.00 To: ${anita}`))
  assert.match(await inDoubt(page), new RegExp(anita))
})

test('of several transfers in doubt all of the listed account are named, and one line leads to the others', async () => {
  const page = await openLanding()
  await loseTransfer(page, 'UIUX_TransferOther', { to: ravi, from: current, amount: '700' })
  await loseTransfer(page, 'UIUX_TransferOther', { to: landlord, from: savings, amount: '1000' })
  await loseTransfer(page, 'UIUX_TransferWithin', { to: anita, from: savings, amount: '500' })
  await press(page, 'Transfer history')
  await found(page)
  // The history opens at savings, which paid last, and names its two transfers in the order in
  // which they were sent. The dot does not match a line break, so each line has to end with its
  // own payee.
  assert.match(await inDoubt(page), new RegExp(`^₹1,000.00 · .*${landlord}\n₹500.00 · .*${anita}$`))
  await assertAccessible(page, '#inDoubt_main_div')

  // The transfer from the other account is not listed here but summed up in one line, whose button
  // switches the history to that account.
  await page.locator('#inDoubt_others', { hasText: '₹700.00' }).getByRole('button').click()
  await page.locator('#TH_AccNo', { hasText: current }).waitFor()
  await isFree(page)
  assert.match(await inDoubt(page), new RegExp(`^₹700.00 · .*${ravi}$`))
  const others = page.locator('#inDoubt_others', { hasText: '₹1,000.00, ₹500.00' })
  await others.waitFor()
  // Releases the transfers of both accounts, yet 'Look again' lists just the account shown. The
  // doubts about savings therefore have to stay until that account is listed itself.
  await sandbox('release', { interface: 'ConsumerValNProcess' })
  await press(page, 'Look again')
  await page.locator('#inDoubt_here').waitFor({ state: 'hidden' })
  await found(page)
  await others.waitFor()
})

test('a scheduled NEFT is never denied, and goes out once when the clearing opens', async () => {
  await changeAtBank({ bank: { clearingOpen: false } })
  const page = await openLanding()
  await open(page, 'UIUX_TransferOther')
  await ask(page, { from: current, to: ravi, mode: 'NEFT', amount: '777' })
  await sandbox('next', { interface: 'ConsumerValNProcess', drop: true })
  await (await reachLastButton(page)).click()
  await readUnknown(page)
  // The first search after the transfer fails as well. The page must say so, keep the account that
  // paid, and offer the search again.
  await sandbox('next', { interface: 'ViewTransferHistory', drop: true })
  await press(page, 'Transfer history')
  await read(page, /did not work/)
  await page.getByRole('button', { name: 'Show transfers' }).waitFor()
  assert.match(await page.innerText('#TH_AccNo'), new RegExp(current))

  await open(page, 'UIUX_ScheduledTransHistory')
  await pick(page, 'selectacdrop', current)
  await search(page, 'Last 7 days')
  // The notice speaks of RTGS alone, so it does not tell the customer that the scheduled NEFT does
  // not exist.
  await page.locator('.empty:visible', { hasText: 'no scheduled RTGS' }).waitFor()

  // Opening the clearing a second time must not send the transfer again.
  for (const _ of ['opened', 'still open']) await changeAtBank({ bank: { clearingOpen: true } })
  await open(page, 'UIUX_TransferHistory')
  await page.getByText('may still be working on your transfer').waitFor()
  await press(page, 'Show transfers')
  await found(page)
  assert.match((await rows(page))[0]!, new RegExp(`NEFT ${ravi} SCH\\d+ ₹777.00`))
  // Amounts at the bank are in paise: 5,00,000.00 less 777.00 leaves 4,99,223.00. A second payment
  // would leave 777.00 less.
  assert.equal((await atBank()).accounts.find(({ id }) => id === current)!.balance, 5_00_000_00 - 777_00)
})

test('the web asks by account, days and payee, and a list never stands below another question', async () => {
  const page = await openFromHub('Transfer history', 'UIUX_TransferHistory')
  // Without a period there is no question to ask, so the page has to refuse this instead of
  // searching.
  await press(page, 'Show transfers')
  await isRefused(page, /Choose a date\./)
  await pick(page, 'selectbenfdrop', 'RAVI-')
  await search(page)
  await found(page)
  assert.match((await rows(page)).join('|'), /^[\w-]+ IMPS 918273645501 HB\d+ ₹5,000.00$/)
  await assertAccessible(page, '#scr_UIUX_TransferHistory_main')
  const [request] = await sent('ViewTransferHistory')
  const { msgBdy } = request!.body.transactionSearchReq as { msgBdy: object }
  // Comparing the text checks the order of the fields too, and that no other is sent. The dates
  // depend on the day of the run, so each is replaced by a word; their form, year first, is still
  // checked by the pattern.
  assert.equal(
    JSON.stringify(msgBdy).replace(/\d{4}-\d\d-\d\d/g, 'DAY'),
    JSON.stringify({
      debit_ac_no: savings,
      credit_ac_no: '918273645501',
      fromDate: 'DAY',
      toDate: 'DAY',
      txnType: '',
      rltCustId: '',
      ucic: '70010000',
      type: 'transferTransactionHistory',
      filter: '',
    }),
  )
  // Another payee makes the old list an answer to a question no longer asked, so it has to go at
  // once, before any new search.
  await pick(page, 'selectbenfdrop', 'All payees')
  assert.deepEqual(await rows(page), [])

  await pick(page, 'selectbenfdrop', 'RAVI-')
  // Holds the answer to the search for three months while a second search, for the week, is
  // answered with nothing. When the first answer arrives late, its rows must not appear below the
  // newer question.
  const release = await holdAnswer('ViewTransferHistory')
  await search(page)
  // Clicks inside the page, because Playwright's own click would first wait until nothing covers
  // the button.
  await page.locator('[data-period="week"]').evaluate((button: HTMLElement) => button.click())
  await page.locator('.empty:visible', { hasText: /no transfer/ }).waitFor()
  await release()
  await allAnswered(page)
  await isFree(page)
  assert.deepEqual(await rows(page), [])
})

test('on the phone back leads from the transfers to the search, and to the menu for who came from a transfer', async () => {
  const page = await openLanding({ layout: 'phone' })
  await seeOrder(page, 'UIUX_TransferHistory', savings)
  // The first round arrives from a transfer, where back has to lead to the menu. It then opens the
  // history and searches, so that in the second round back has to lead to the search form.
  for (const before of ['UIUX_TransferMenu', 'UIUX_TransferHistory']) {
    await page.locator('#scr_UIUX_DepTransferStatement_main').waitFor()
    await pressBack(page)
    await page.locator(`#scr_${before}_main`).waitFor()
    if (before === 'UIUX_TransferHistory') break
    await open(page, 'UIUX_TransferHistory')
    await search(page)
  }
})

test('a search that failed is never told as "no transfer"', async () => {
  const page = await openFromHub('Transfer history', 'UIUX_TransferHistory', { layout: 'phone' })
  const refusal = { msgHdr: { rslt: 'ERROR', error: { rsn: 'Archive closed' } }, msgBdy: { status: 'False' } }
  // Four ways to fail: a refusal with a reason, which is shown; an answer without content; one
  // whose status is null; and no answer at all.
  for (const [answer, words] of [
    [{ body: { transactionSearchRes: refusal } }, /Archive closed/],
    [{ body: {} }, /did not work/],
    [{ body: { transactionSearchRes: { msgBdy: { status: null } } } }, /did not work/],
    [{ drop: true }, /did not work/],
  ] as const) {
    await sandbox('next', { interface: 'ViewTransferHistory', ...answer })
    await search(page)
    await read(page, words)
  }
})

test('a single account that is restricted leads back to the menu', async () => {
  const page = await openLanding({}, 'single')
  await changeAtBank({ user: 'single', accounts: { '10200100005501': { status: '3' } } })
  // With void the call returns nothing to wait for, so the test can go on to read the message
  // while the launch is still under way.
  await page.evaluate(() => void morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_TransferHistory'))
  await read(page, /restricted/)
  await page.locator('#scr_UIUX_TransferMenu_main').waitFor()
})

test('the phone lists by day and amount, also beyond the slider, and shares with the account masked', async () => {
  const page = await openFromHub('Transfer history', 'UIUX_TransferHistory', { layout: 'phone' })
  const transfer = (day: number, txAmt: string, txnRefNo: string): object => ({
    txnDate: `2026-03-0${day}`,
    txAmt,
    txnRefNo,
    txnType: '<b>NEFT</b>',
    credit_account: `7-${txnRefNo}`,
  })
  // Rows of two days, mixed on purpose. 'small' is a paisa below the lowest amount of 500 and has
  // to be left out. B lies above the highest amount of 10000000 and still has to appear, so that
  // value sets no upper bound.
  const transfers = [
    transfer(5, '500', 'A'),
    transfer(5, '25000000.5', 'B'),
    transfer(4, '700', 'C'),
    transfer(4, '499.99', 'small'),
    transfer(5, '900', 'D'),
  ]
  await sandbox('next', { interface: 'ViewTransferHistory', body: listing(transfers) })
  await assertAccessible(page, '#scr_UIUX_TransferHistory_main')
  await enter(page, { TH_minamt: '500', TH_maxamt: '400' })
  await search(page)
  await isRefused(page, /lowest amount cannot be above/)
  await enter(page, { TH_maxamt: '10000000' })
  await search(page)
  await found(page)
  // Grouped by day with the newest first, and the day is written in the first row of its group
  // alone. Within a day the order of the answer stays. The tags in txnType have to show as plain
  // text.
  assert.deepEqual(await rows(page), [
    '05-Mar-2026 <b>NEFT</b> ₹500.00 To: 7-A Ref.: A',
    '<b>NEFT</b> ₹2,50,00,000.50 To: 7-B Ref.: B',
    '<b>NEFT</b> ₹900.00 To: 7-D Ref.: D',
    '04-Mar-2026 <b>NEFT</b> ₹700.00 To: 7-C Ref.: C',
  ])
  await assertAccessible(page, '#scr_UIUX_DepTransferStatement_main')
  // The third button in the order shown belongs to D. In the order of the answer it would be C, so
  // a mix-up of the two would show in the text shared.
  await page.getByRole('button', { name: 'Share' }).nth(2).click()
  await press(page, 'By SMS')
  const draft = await page.locator('dialog[open]', { hasText: 'Text:' }).textContent()
  assert.match(
    draft!,
    /Regards,\nMeera Krishnan\nAccount number:X{9}0111\nReference number:D\nAmount debited:900.00\nTransfer date:05-Mar-2026/,
  )
})

for (const layout of ['web', 'phone'] as const) {
  test(`${layout}: scheduled transfers say what became of them, and a failed search is told as one`, async () => {
    const page = await openFromHub('Scheduled transfers', 'UIUX_ScheduledTransHistory', { layout })
    await pick(page, 'selectacdrop', current)
    for (const answer of [{ drop: true }, { body: {} }]) {
      await sandbox('next', { interface: 'SchedulerEnquiry', ...answer })
      await search(page)
      await read(page, /cannot be reached/)
    }
    await search(page)
    await found(page)
    const [failed = '', done = ''] = await rows(page)
    assert.match(failed, /Failed.*Insufficient funds/)
    assert.match(done, /Successful.*2,40,000.00/)
    // This interface takes its days as day-month-year, unlike the transfer history, which sends
    // the year first.
    assert.match(
      JSON.stringify((await sent('SchedulerEnquiry'))[1]!.body.txnEnqReq),
      /^{"FromAcc":"2020020000113","FromDate":"\d\d-\d\d-\d{4}","toDate":"\d\d-\d\d-\d{4}","txnType":"RTGS"}$/,
    )

    if (layout === 'phone') await press(page, 'Search again')
    // Leading zeros go from a number, so the first becomes 123456789012345678, but stay where
    // letters are part of it. The first has 18 digits left, more than a JavaScript number holds
    // exactly, so it has to be treated as text.
    const enquiryDtls = ['000123456789012345678', '00AB12'].map((toAcc) => ({
      toAcc,
      txnStatus: 'held',
      txnRsn: 'null',
    }))
    await sandbox('next', { interface: 'SchedulerEnquiry', body: { txnEnquiryResp: { enquiryDtls } } })
    await search(page)
    // 'held' is no status that the page has a result for, so it has to count as pending and not as
    // done or failed.
    await page.locator('[data-state="pending"]').first().waitFor()
    assert.deepEqual(await page.locator('[id^="enquiryDtls__toAcc"]:visible').allInnerTexts(), [
      '123456789012345678',
      '00AB12',
    ])
  })
}

/** In Honolulu it is yesterday for most of the bank's day. */
const abroad: AppOptions = { timeZone: 'Pacific/Honolulu' }

test('a customer west of India finds the transfer of a moment ago in the history and on the statement', async () => {
  const page = await openLanding(abroad)
  // The first minute of the day in India, whatever the hour at which this runs: a leap ahead would end the session.
  const today = new Date().toLocaleDateString('en-CA', { timeZone: 'Asia/Kolkata' })
  // In Honolulu this is 08:31 of the day before. A period reckoned from the day of the device
  // would end yesterday and miss the transfer.
  await page.clock.setFixedTime(new Date(`${today}T00:01:00+05:30`))
  await openOwnTransfer(page)
  await ask(page, { from: savings, to: current, amount: '2500' })
  await send(page)
  await open(page, 'UIUX_TransferHistory')
  await search(page, 'Last 7 days')
  const transfer = page.locator('[rowno]:visible', { hasText: '2,500.00' })
  await transfer.first().waitFor()

  await page.evaluate(() => morvane.app.customScreenLaunch('', 'Front', 'UIUX_BankStatement'))
  await page.locator('#scr_UIUX_BankStatement_main').waitFor()
  await press(page, 'Last 1 month')
  await press(page, 'View statement')
  await transfer.first().waitFor()
  // Counted at the end, so that neither screen has put up a message about its dates on the way.
  assert.equal(await page.locator('#popup_message').count(), 0)
})
