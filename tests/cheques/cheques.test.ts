/*
 * Orders cheque books, stops cheques and asks for a cheque's status, comparing the screens with
 * the bank's cases and with the exact bodies it received. On the web an order goes out after a
 * question is answered; on the phone a stop is signed by OTP or MPIN. Expected bodies are built
 * from the bank's own record of the customer, read once when the module loads. The enquiry at the
 * end of the web journey depends on the stop made earlier in it.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import type { Locator, Page } from 'playwright-core'
import { allAnswered, atBank, message, read, sandbox } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { neverTwice } from '../orders'
import { accounts, arrive, hasLeft, launch, openRequest, signByMpin, user } from '../requests/requests'
import { fillWrongOtp, pick, press, signedInByFace, wire } from '../steps'
import { bodies, chooseAccount } from './steps'

/**
 * Read before any test is registered, as the helpers and expected bodies below use these values.
 */
const { number: UCIC, name, accounts: held } = await atBank(user)
const withoutSignature = '10200100025505'

/**
 * Builds the expected body for the open account. With one argument it describes a single lost
 * cheque, the last number being equal to the first: stop('000123') runs from 000123 to 000123. The
 * reason and the status code go together: Lost Cheque with L, Paid By Cash with S.
 */
const stop = (chqstrtNb: string, chqEndNb = chqstrtNb, stpChqRsn = 'Lost Cheque', chqSts = 'L'): string => {
  const msgBdy = {
    acctNb: accounts.open,
    chqstrtNb,
    chqEndNb,
    stpChqRsn,
    chqSts,
    cstId: UCIC,
    ntfctnChnl: 'Email',
    ucic: UCIC,
  }
  return wire({ createDigiStopChequeRequest: { msgHdr: {}, msgBdy } })
}

test('a cheque book has the leaves of its own account, and a refusal leaves the form usable', async () => {
  const page = await openRequest('UIUX_ChequeBookRequest')
  const leaves = (): Promise<string> => page.inputValue('#CBR_noOfChequeLeaves')
  const send = (): Promise<void> => press(page, 'Send the request')
  await chooseAccount(page, 'CBR_AccountNo', accounts.open)
  assert.equal(await leaves(), '25')
  assert.match(await page.innerText('#CBR_Address'), /560038/, 'the customer sees where the books will go')
  await enter(page, { CBR_noOfChequeBook: '0' })
  await send()
  await isRefused(page, /at least one/)

  // The leaves of the first account, 25, must not stay in the field when the look-up for the
  // second one fails.
  await sandbox('next', { interface: 'DynamicChequeLeaves', errors: [{ errorCode: 'X', errorMessage: 'No table.' }] })
  await pick(page, 'CBR_AccountNo_opener', accounts.current)
  await read(page, /No table/)
  assert.equal(await leaves(), '')

  // Changes the product of the open account in the page's own data. The form is then left and
  // opened again so that it starts from the changed account.
  await page.evaluate(
    (id) =>
      Object.assign(
        gCustomerContext.SavingsAccount.find(({ acctId }) => acctId === id)!,
        { prdNm: '1060-YOUNG' },
      ),
    accounts.open,
  )
  await press(page, 'Cancel')
  await hasLeft(page, 'UIUX_ChequeBookRequest')
  await launch(page, 'UIUX_ChequeBookRequest')
  await chooseAccount(page, 'CBR_AccountNo', accounts.open)
  await enter(page, { CBR_noOfChequeBook: '2' })
  await send()
  await read(page, /has no cheque book/)
  assert.equal(await page.isDisabled('#element_button_3'), true)

  // Choosing another account has to make the disabled button usable again, or this order could not
  // be sent.
  await chooseAccount(page, 'CBR_AccountNo', withoutSignature)
  await send()
  // The question comes first and the bank's refusal after it, so two messages are read in this
  // order.
  await read(page, new RegExp(`order 2 cheque books.*${withoutSignature}`))
  await read(page, /no signature on record/)

  await chooseAccount(page, 'CBR_AccountNo', accounts.current)
  await send()
  await read(page, /order 2 cheque books/)
  // The reference on the screen must be that of the first case in the bank's list.
  assert.equal(await page.innerText('#CBR_ReferenceNumber:visible'), (await atBank(user)).cases[0]!.id)
  // The branch is that of the chosen account, the date is today by the test's own clock, and the
  // 50 leaves belong to this account, where the open one has 25.
  const cstmFld = [
    ['Customer ID', UCIC],
    ['UCIC', UCIC],
    ['Account Number', accounts.current],
    ['Channel', 'Self Service'],
    ['Customer Band', 'Silver'],
    ['Service Type', 'Request'],
    ['Complainant Name', name],
    ['Logging Branch Name', held.find(({ id }) => id === accounts.current)!.branch.id],
    ['Reported On ', format(new Date(), 'yyyy-MM-dd')],
    ['Dispatch Flag Cs', 'C'],
    ['No of Cheque book Cs', '2'],
    ['No of Chequ Leave Cs', '50'],
    ['Additional Information', ''],
  ].map(([nm, vlu]) => ({ nm, vlu }))
  const book = {
    ctgry: '72',
    sbCtgry: '73',
    sbSbCtgry: '74',
    prrty: 'High',
    sbjct: 'Cheque Book Request',
    cstmFlds: { cstmFld },
  }
  // The last body is compared, because the order for the account without a signature was confirmed
  // before this one.
  assert.equal(
    (await bodies('createDigiCase')).at(-1),
    wire({ createDigiCaseRequest: { msgHdr: {}, msgBdy: { createcaseReq: [book] } } }),
  )
})

test('the web stops cheques once it has said which, also while the profile cannot be had, and they then read as stopped', async () => {
  const page = await arrive()
  // The flag is cleared and the next profile call made to fail, so the form opens without a
  // profile. Stopping a cheque must not depend on it.
  await page.evaluate(() => void (gInterfaceCovidGetOrvixDetails = false))
  await sandbox('next', { interface: 'CovidGetOrvixDetails', errors: [{ errorCode: 'CRM-DOWN' }] })
  await launch(page, 'UIUX_StopChequePay')
  await allAnswered(page)
  await enter(page, { SCP_StartChequeNo: '000100', SCP_StopChequeNo: '000105' })
  await pick(page, 'SCP_Reason_opener', 'Paid By Cash')
  // 000010 is below the first number, 000100. The missing account is reported now, and the wrong
  // order of the numbers once an account is chosen.
  await enter(page, { SCP_StopChequeNo: '000010' })
  await press(page, 'Stop the payment')
  assert.match(await faultOf(page, 'SCP_Account_opener'), /Choose the account/, 'of several none is chosen beforehand')
  await chooseAccount(page, 'SCP_Account', accounts.open)
  await press(page, 'Stop the payment')
  await isRefused(page, /lower than the first/)
  // Digits that were left out would make it a hundred thousand cheques.
  await enter(page, { SCP_StopChequeNo: '100105', SCP_StartChequeNo: '00100' })
  // Five digits are marked before the button is pressed. Read as a number, 00100 is 100, and up to
  // 100105 that makes 100105 − 100 + 1 = 100,006 cheques.
  assert.match(await faultOf(page, 'SCP_StartChequeNo'), /six digits/)
  await press(page, 'Stop the payment')
  await isRefused(page, /six digits/)
  await enter(page, { SCP_StartChequeNo: '000100', SCP_StopChequeNo: '000105' })
  await press(page, 'Stop the payment')
  // Both ends count: 105 − 100 + 1 = 6. Cancelling this question must send nothing, which the
  // empty list below confirms.
  assert.match(await message(page), new RegExp(`stop 6 cheques, from 000100 to 000105.*${accounts.open}`))
  await page.click('#popup_cancel')
  assert.deepEqual(await bodies('CreateDigiStopCheque'), [])
  // Asked again and accepted, the order is now refused by the bank, and the form keeps its
  // numbers.
  await press(page, 'Stop the payment')
  await read(page, /stop 6 cheques/)
  await read(page, /cannot be stopped/)
  assert.equal(await page.inputValue('#SCP_StopChequeNo'), '000105')
  await enter(page, { SCP_StartChequeNo: '000123', SCP_StopChequeNo: '000123' })
  // The restricted account goes first, so the reference checked after the loop comes from the
  // successful stop on the open account.
  for (const account of [accounts.blocked, accounts.open]) {
    await chooseAccount(page, 'SCP_Account', account)
    await press(page, 'Stop the payment')
    await read(page, /stop cheque 000123/)
    if (account === accounts.blocked) await read(page, /restricted/)
  }
  assert.equal(await page.innerText('#SCP_RefNum:visible'), (await atBank(user)).cases[0]!.id)
  // Refused orders are in the list as well, since the refusal came from the bank. The cancelled
  // one is absent. For the second body the account is swapped inside the finished text.
  assert.deepEqual(await bodies('CreateDigiStopCheque'), [
    stop('000100', '000105', 'Paid By Cash', 'S'),
    stop('000123', '000123', 'Paid By Cash', 'S').replace(accounts.open, accounts.blocked),
    stop('000123', '000123', 'Paid By Cash', 'S'),
  ])

  await launch(page, 'UIUX_ChequeEnquiry')
  await enter(page, { CE_ChequeNo: '999999' })
  await press(page, 'Show the status')
  await read(page, /No cheque with this number/)
  await enter(page, { CE_ChequeNo: '000123' })
  await chooseAccount(page, 'CE_AccountNo', accounts.blocked)
  await press(page, 'Show the status')
  await read(page, /restricted/)
  // The same number that is restricted on the other account reads as stopped here, because the
  // loop above stopped it on this one.
  await chooseAccount(page, 'CE_AccountNo', accounts.open)
  await press(page, 'Show the status')
  assert.equal(await page.innerText('#ReqNumStatus:visible'), 'Stopped')
})

// Registers one test for each way of signing.
for (const factor of ['OTP', 'MPIN']) {
  test(`after an ${factor} the phone stops the cheque that was typed last, once`, async () => {
    const page = await openRequest('UIUX_StopChequePay', { layout: 'phone' })
    await chooseAccount(page, 'SCP_Account', accounts.open)
    // A range that is prepared and then given up: 1554 − 555 + 1 = 1,000 cheques. An OTP is even
    // asked for it, so anything left over from this try would show in the order that follows.
    await enter(page, { SCP_StartChequeNo: '000555', SCP_StopChequeNo: '001554' })
    await press(page, 'Continue')
    assert.equal(await page.innerText('[data-fact="count"]:visible'), '1,000')
    await page.click('#sendotprow_navbar_ul button')
    await page.click('#SCP_OtpRow_main_div .modaltoggle')
    await press(page, 'Back')

    if (factor === 'MPIN') await signedInByFace(page)
    // The last number is emptied on purpose; the order must then cover the single cheque 000123
    // and nothing of the earlier range.
    await enter(page, { SCP_StartChequeNo: '000123', SCP_StopChequeNo: '' })
    await press(page, 'Continue')
    if (factor === 'MPIN') await (await signByMpin(page)).click()
    else {
      await page.click('#sendotprow_navbar_ul button')
      // A wrong code must not stop the cheque. The list of bodies below holds exactly one entry,
      // so nothing went out on this try.
      await fillWrongOtp(page, '654321')
      await press(page, 'Stop the payment')
      await read(page, /not correct/)
      await page.fill('#otpbox', '123456')
      await press(page, 'Stop the payment')
    }
    await page.locator('#SCP_RefNum:visible').waitFor()
    assert.deepEqual(await bodies('CreateDigiStopCheque'), [stop('000123')])
    await press(page, 'Done')
    await page.locator('#scr_UIUX_ChequeServicesMenu_main').waitFor()
  })
}

/**
 * Fills in a valid order and returns the send button unpressed, so that one caller can press it
 * itself and the other can hand it to neverTwice.
 */
async function askForBook(page: Page): Promise<Locator> {
  await launch(page, 'UIUX_ChequeBookRequest')
  await allAnswered(page)
  await chooseAccount(page, 'CBR_AccountNo', accounts.open)
  await enter(page, { CBR_noOfChequeBook: '1' })
  return page.locator('#element_button_3')
}
neverTwice({
  order: 'an order for a cheque book',
  reach: async () => askForBook(await arrive()),
  // Goes through the form again and presses the button, up to where the page reacts to a repeated
  // order.
  asksBefore: async (page) => (await askForBook(page)).click(),
  found: { by: 'Status of my requests', as: 'Open' },
  carriedBy: 'createDigiCase',
  timesDone: async () => (await atBank(user)).cases.length,
})

neverTwice({
  order: 'the stop of a cheque',
  found: { by: 'Status of my requests', as: 'Closed' },
  // Returns the button of the question and not that of the form: a stop goes out when the question
  // is accepted, as the cancelled one in the web journey shows.
  reach: async () => {
    const page = await openRequest('UIUX_StopChequePay')
    await chooseAccount(page, 'SCP_Account', accounts.open)
    await enter(page, { SCP_StartChequeNo: '000123' })
    await press(page, 'Stop the payment')
    return page.locator('#popup_ok')
  },
  carriedBy: 'CreateDigiStopCheque',
  // Counts the cheques that the bank holds as stopped; the order covers one, so a single stop adds
  // one.
  timesDone: async () => (await atBank(user)).stoppedCheques.length,
})
