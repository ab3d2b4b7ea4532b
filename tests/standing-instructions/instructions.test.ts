/*
 * Checks the life of a standing instruction, from its set-up over the list to its change and
 * closing, for payees at the same bank and at others. The tests work through the pages, sign with
 * an OTP where one is asked for, and then compare the last request field by field, because the two
 * kinds of payee use different requests. Other tests cover refusals, failed lists and payees that
 * are not allowed. The last part hands three orders to shared checks that a lost answer or a
 * repeated order does not pass unnoticed.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, isFree, read, sandbox, sent, speakInOtherWords } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { answerLost, neverTwice } from '../orders'
import { backAndOn, pick, press, typeOtp } from '../steps'
import { anita, current, landlord, open, openLanding, savings } from '../transfers/transfers'

// Awaited at the top level, so it has finished before the first test of the module is registered.
await speakInOtherWords()

beforeEach(() => sandbox('reset', {}))

/**
 * Next year, so that the start and end dates lie in the future whenever the tests run.
 */
const year = new Date().getFullYear() + 1

/**
 * Fills in everything but the payee, the account and the kind of transfer. The amount 1000.75 is
 * deliberate: the tests expect 1000.00 to be sent.
 */
async function fillSchedule(page: Page): Promise<void> {
  await enter(page, { amount: '1000.75' })
  await pick(page, 'paymentmode_opener', 'Monthly')
  await page.fill('#payeestartdate', `05-Jan-${year}`)
  await page.fill('#payeeenddate', `05-Dec-${year}`)
  await page.fill('#priority', '1')
  await page.locator('#Checkboxterms_lbl').click()
  // The payees are there by now, the only one chosen.
  await allAnswered(page)
}
async function sign(page: Page): Promise<void> {
  // A viewport narrower than 600 stands for the phone. There the box is filled in one go, since
  // single keys could mix with a code that arrives by itself.
  await press(page, 'Confirm with OTP')
  // The phone's text message may fill the box between two keys.
  await (page.viewportSize()!.width < 600 ? page.fill('#otpbox', '123456') : typeOtp(page))
  await press(page, 'Confirm')
}
/**
 * A visible screen can still be busy loading, so isFree is awaited as well before a test touches
 * it.
 */
async function arrive(page: Page, screen: ScreenId): Promise<void> {
  await page.locator(`#scr_${screen}_main`).waitFor()
  await isFree(page)
}
const rows = (page: Page): ReturnType<Page['locator']> => page.locator('#siquery_row_main_div button:visible')

type Message = { msgHdr: { appId: string }; msgBdy: Record<string, object> }
/**
 * The body wraps the message in a member whose name differs from request to request, so it is
 * found by its msgBdy. If the request was never sent, this throws.
 */
const lastMessage = async (name: string): Promise<Message> =>
  Object.values((await sent(name)).at(-1)!.body as Record<string, Message>).find((member) => member.msgBdy)!
/** The record of the last request, with its fields in their order. */
const lastRecord = async (name: string): Promise<string> =>
  Object.entries(Object.values((await lastMessage(name)).msgBdy)[0]!)
    .map(([field, value]) => `${field}=${JSON.stringify(value).replaceAll('"', "'")}`)
    .join(' ')

test('an instruction within the bank is set up, listed, changed after a refusal, and closed', async () => {
  const page = await openLanding()
  await open(page, 'UIUX_TransferMenu')
  await page.click('#SI')
  await page.click('#CreateSi')
  await arrive(page, 'UIUX_CreateSI')
  await page.locator('#toaccountno', { hasText: 'Anita' }).waitFor()
  // A date that is no date and a priority in letters, with the rest left empty, so that one press
  // on Continue brings up all the faults together.
  await enter(page, { payeestartdate: '31-Feb', priority: 'first' })
  await press(page, 'Continue')
  await isRefused(page, /enter the amount/)
  assert.match(await faultOf(page, 'paymentmode_opener'), /hoose/, 'nobody pays the rent every day by an oversight')
  assert.match(await faultOf(page, 'payeestartdate'), /Write the date like/)
  assert.match(await faultOf(page, 'priority'), /cannot be used here: f i r s t/)
  assert.match(await faultOf(page, 'Checkboxterms'), /accept the terms/)
  // Each date is valid by itself, but the end lies a month short of the start: 05-Dec of this year
  // against 05-Jan of the next. Correcting the end must also clear the fault at the start,
  // although that field is not touched.
  await enter(page, { payeestartdate: `05-Jan-${year}`, payeeenddate: `05-Dec-${year - 1}` })
  assert.match(await faultOf(page, 'payeestartdate'), /cannot end before it begins/)
  await enter(page, { payeeenddate: `05-Dec-${year}` })
  assert.equal(await page.locator('#payeestartdate[aria-invalid]').count(), 0, 'the days are in order now')
  await fillSchedule(page)
  await assertAccessible(page, '#scr_UIUX_CreateSI_main')
  await press(page, 'Continue')
  await backAndOn(page, 'verify_confirm_main_div', 'amount')
  await sign(page)
  await page.locator('#si_success_main_div').waitFor()
  const sides = `accountId='${savings}' counterpartyIban='${anita}'`
  // Order and type both count in this text: the frequency goes out as the bare number 4 when an
  // instruction is set up and as the quoted '4' when it is changed.
  assert.equal(
    await lastRecord('StandingInstructions'),
    `${sides} instructedAmount='1000.00' frequency=4 startDate='${year}-01-05' instructedCurrency='INR' priority='1' endDate='${year}-12-05' id='1' action='a' cal='Y'`,
  )

  await press(page, 'My standing instructions')
  await arrive(page, 'UIUX_ViewSI')
  assert.match(await rows(page).innerText(), /Anita Rao[\s\S]*Next: 05-Jan-[\s\S]*₹1,000\.00\s+Monthly/)
  await assertAccessible(page, '#scr_UIUX_ViewSI_main')
  await rows(page).click()
  await arrive(page, 'UIUX_AmendCloseSI')
  await assertAccessible(page, '#scr_UIUX_AmendCloseSI_main')
  // The first amount reaches the bank and is refused there; shown is its Indian grouping,
  // 20,00,000.00. The second is then entered from the same summary and accepted, which shows that
  // a refusal does not block the next try.
  for (const [amount, shown, words] of [
    ['2000000', /20,00,000\.00/, /between ₹1 and/],
    ['1500', /1,500\.00/, /Updated Successfully/],
  ] as const) {
    // Only the second round starts at the summary, where the refusal has left it, and has to go
    // back to the form first.
    if (await page.isVisible('#confirm_row_main_div')) await press(page, 'Change details')
    await page.getByLabel('Amount of each transfer').focus()
    await page.getByLabel('Amount of each transfer').fill(amount)
    await press(page, 'Update')
    await page.locator('#confirm_row_main_div', { hasText: shown }).waitFor()
    await sign(page)
    await read(page, words)
  }
  const terms = `${sides} instructedAmount='1500.00' frequency='4' instructedCurrency='INR' priority='1'`
  // A change carries no start date, while the closing further down sends it together with cal.
  // Both name the instruction by its number 7002.
  assert.equal(await lastRecord('AmendSI'), `${terms} endDate='${year}-12-05' action='m' id='7002'`)

  await arrive(page, 'UIUX_ViewSI')
  // The row is picked by the new amount, so this also proves that the list shows the change.
  await rows(page).filter({ hasText: '1,500.00' }).click()
  await press(page, 'Close instruction')
  await press(page, 'Yes, close it')
  await read(page, /is closed/)
  assert.equal(
    await lastRecord('AmendSI'),
    `${terms} startDate='${year}-01-05' endDate='${year}-12-05' action='d' cal='Y' id='7002'`,
  )
  await page.locator('#no_si_row_main_div').waitFor()
  await isFree(page)
  // With no field in focus, the key must lead back from the list to the place it belongs to.
  await page.keyboard.press('Backspace')
  await page.locator('#ViewSi.active').waitFor()
})

test('an instruction that the bank has set up and refused in its own words brings a warning, until the list shows it', async () => {
  const page = await openLanding()
  // Goes from an empty form to the summary, where the warning would appear. It is used before the
  // doubtful order and again after the list has been seen.
  const toSummary = async (): Promise<void> => {
    await open(page, 'UIUX_CreateSI')
    await page.locator('#toaccountno', { hasText: 'Anita' }).waitFor()
    await fillSchedule(page)
    await press(page, 'Continue')
    await page.locator('#verify_confirm_main_div').waitFor()
  }
  const warning = page.locator('#repeated_main_div')
  await toSummary()
  assert.equal(await warning.isVisible(), false)
  const refusal = { msgHdr: { rslt: 'ERROR', error: [{ cd: 'ESB-504', rsn: 'No word from the core system' }] } }
  // With act set, the bank carries out the order although the answer reads as an error. That is
  // the case in which a customer would instruct twice.
  await sandbox('next', {
    interface: 'StandingInstructions',
    act: 'at once',
    body: { amendStandingInstructionIFTRes: refusal },
  })
  await sign(page)
  await read(page, /No word from the core system/)
  await page.getByRole('button', { name: 'Confirm with OTP' }).waitFor()
  // The warning names the amount of the doubtful order and leads to the list. Once the rows have
  // been shown there, the same order brings no warning any more, as the check at the end proves.
  await warning.filter({ hasText: '₹1,000.00' }).getByRole('button').click()
  await arrive(page, 'UIUX_ViewSI')
  await rows(page).first().waitFor()
  await toSummary()
  assert.equal(await warning.isVisible(), false)
})

test('on the phone an instruction to another bank pays the payee of its summary, and only after a right OTP', async () => {
  const page = await openLanding({ layout: 'phone' })
  await open(page, 'UIUX_SIMenu')
  await press(page, 'New standing instruction')
  await arrive(page, 'UIUX_CreateSI')
  await pick(page, 'transferType_opener', 'Inter Bank')
  await press(page, 'Continue')
  await isRefused(page, /Choose the payee/)
  // With several payees on offer the form must not choose one by itself, and the missing payee
  // must not hide the faults of the other fields.
  assert.match(
    await faultOf(page, 'amount'),
    /amount/,
    'the payee is missing beside the rest: none of several is chosen',
  )
  // Two payees have the same name.
  await page.click('#toaccountno_opener')
  // Typed in small letters to show that the search ignores case. Enter takes the highlighted
  // option, and the record below proves by its account number which of the namesakes was meant.
  await page.keyboard.type('landlord')
  await page.getByRole('option', { name: 'LANDLORD' }).waitFor()
  await page.keyboard.press('Enter')
  // The purpose Others makes a reason compulsory, so the first Continue is refused until Garage
  // has been written.
  await pick(page, 'purposeType_opener', 'Others')
  await fillSchedule(page)
  await press(page, 'Continue')
  await isRefused(page, /fill this in/)
  await page.fill('#otherreason', 'Garage')
  await press(page, 'Continue')

  // An answer that says neither yes nor no about the OTP must count as a failure: no order may
  // follow it. The signing then starts again from the closed panel.
  await sandbox('next', { interface: 'ConsumerValNProcess', body: { remark: { text: 'no verdict' } } })
  await sign(page)
  await read(page, /did not work/)
  assert.equal((await sent('CreateSIOtherBank')).length, 0)
  await page.click('#otpmain_window .modaltoggle')
  await sign(page)
  await page.locator('#si_success_main_div').waitFor()
  // A payee at another bank needs more fields than one at the same bank: ifscCode, name, kind of
  // account, mobile number and purpose follow the common ones. The reason typed by the customer
  // becomes paymentDescription.
  assert.equal(
    await lastRecord('CreateSIOtherBank'),
    `accountId='${savings}' counterpartyIban='${landlord}' instructedAmount='1000.00' frequency=4 startDate='${year}-01-05' instructedCurrency='INR' priority='1' endDate='${year}-12-05' id='1' action='a' cal='Y' ` +
      `ifscCode='NRVB0000451' counterpartyAcctTp='10' counterpartyName='Ravi Kumar' msgTyp='1' mblNb='${await page.evaluate(() => gCustomerContext.mobile)}' paymentDescription='Garage' purpose='Others'`,
  )
  await press(page, 'Done')
  await arrive(page, 'UIUX_SIMenu')
  await press(page, 'My standing instructions')
  await arrive(page, 'UIUX_ViewSI')
  await press(page, 'Show them')
  assert.match(await rows(page).innerText(), new RegExp(landlord), 'who pays only other banks is led there')
})

test('the rent is changed and closed under its own account; a list that failed does not read as an empty one', async () => {
  const page = await openLanding()
  // The list request fails. The page must say that the bank could not answer and must not show the
  // row for a customer without instructions, which would be a false statement.
  await sandbox('next', { interface: 'QueryStandingInstructions_Req', errors: [{ errorCode: 'DOWN' }] })
  await open(page, 'UIUX_ViewSI')
  await read(page, /could not answer/)
  assert.equal(await page.isVisible('#no_si_row_main_div'), false)
  // The rent is paid from the current account to another bank, so both choices are needed before
  // its row appears.
  await pick(page, 'fromaccno_opener', current)
  await pick(page, 'transferType_opener', 'Inter Bank')
  await rows(page).click()
  await arrive(page, 'UIUX_AmendCloseSI')
  await pick(page, 'AmendEditStandingInstructionDetails__pmtFreq_opener', 'Quarterly')
  // Who presses the old amount types over it.
  await page.getByLabel('Amount of each transfer').click()
  await page.keyboard.type('17500')
  await press(page, 'Update')
  await sign(page)
  await read(page, /Updated Successfully/)
  const sides = `accountId='${current}' counterpartyIban='${landlord}'`
  // Quarterly goes out as '6', where Monthly was 4. The end date was not touched in this test and
  // is therefore read from the bank's record, and the instruction is named by instructionNumber
  // instead of id.
  assert.equal(
    await lastRecord('CreateSIOtherBank'),
    `${sides} instructedAmount='17500.00' frequency='6' instructedCurrency='INR' priority='1' endDate='${(await atBank()).instructions[0]!.end}' action='m' SISOFlag='n' isCalendarBased='n' instructionNumber='7001'`,
  )
  await arrive(page, 'UIUX_ViewSI')
  await rows(page).click()
  await arrive(page, 'UIUX_AmendCloseSI')
  await press(page, 'Close instruction')
  // The confirmation has to name the payee and the account number, so the customer sees which
  // instruction is about to end.
  await page.locator('#confirm_row_main_div', { hasText: /Ravi Kumar.*564738291002/ }).waitFor()
  await press(page, 'Yes, close it')
  await read(page, /is closed/)
  // Closing at another bank needs no amount, frequency or dates; the accounts, the currency and
  // the number are enough.
  assert.equal(
    await lastRecord('CreateSIOtherBank'),
    `${sides} instructedCurrency='INR' action='d' instructionNumber='7001'`,
  )
  assert.equal((await lastMessage('CreateSIOtherBank')).msgHdr.appId, 'FOS')
})

test('a resident account pays no NRE payee, nor one whose kind of account the bank does not name', async () => {
  const page = await openLanding()
  await open(page, 'UIUX_CreateSI')
  await fillSchedule(page)
  // The first answer succeeds but leaves out the kind of account, and that must stop the order
  // just as the NRE in the second does. The first is told as a failed request, the second as a
  // fault in the form, hence the two ways of hearing it.
  const exServResp = { getCCAccountRelationshipRep: { msgHdr: { rslt: 'ok' } } }
  for (const [body, hear, words] of [
    [{ exServResp }, read, /did not work/],
    [{ exServResp, MADPAcValresp: { AccProdType: 'NRE' } }, isRefused, /NRE account only/],
  ] as const) {
    await sandbox('next', { interface: 'SameBnkAccValidation', body })
    await press(page, 'Continue')
    await hear(page, words)
  }
  // For another bank the kind of account already comes with the list of payees, so the fault shows
  // as soon as the payee is chosen, without pressing Continue.
  const BeneficiarydetailsResp = [{ BENEFICIARY_ACC_NO: landlord, BEN_ACCTYPE: 'NRE' }]
  await sandbox('next', { interface: 'choosebeneficiary', body: { BeneficiarydetailsResp } })
  await pick(page, 'transferType_opener', 'Inter Bank')
  await pick(page, 'toaccountno_opener', landlord)
  assert.match(await faultOf(page, 'toaccountno_opener'), /NRE account only/)
  await press(page, 'Continue')
  await isRefused(page, /NRE account only/)
  assert.equal(await page.isVisible('#verify_confirm_main_div'), false)
})

/**
 * Brings a fresh form to its summary. It serves both the first order and its repetition, which
 * therefore have the same content.
 */
async function instruct(page: Page): Promise<void> {
  await open(page, 'UIUX_CreateSI')
  await fillSchedule(page)
  await press(page, 'Continue')
  await page.locator('#verify_confirm_main_div').waitFor()
}
// The order is taken up to the filled-in OTP, and the button that sends it is returned unpressed.
// The instructions to this payee are then counted at the bank, not on the page, because the page
// cannot know after a lost answer.
neverTwice({
  order: 'a standing instruction',
  repeat: instruct,
  reach: async () => {
    const page = await openLanding()
    await instruct(page)
    await press(page, 'Confirm with OTP')
    await typeOtp(page)
    return page.locator('#otp_btn_row_navbar_ul button').first()
  },
  carriedBy: 'StandingInstructions',
  timesDone: async () => (await atBank()).instructions.filter(({ payee }) => payee === anita).length,
  shows: (page) => page.locator('#unknownrow_main_div', { hasText: 'Look at your standing instructions' }).waitFor(),
  found: { by: 'My standing instructions', as: anita },
})

/**
 * Opens the existing rent instruction for editing; both checks below start from here.
 */
async function toRent(): Promise<Page> {
  const page = await openLanding()
  await open(page, 'UIUX_ViewSI')
  await arrive(page, 'UIUX_ViewSI')
  // It opens with another account, and leads to the one that pays.
  await press(page, 'Show them')
  await rows(page).click()
  await arrive(page, 'UIUX_AmendCloseSI')
  return page
}

answerLost({
  order: 'the change of a standing instruction',
  reach: async () => {
    const page = await toRent()
    await page.getByLabel('Amount of each transfer').focus()
    await page.getByLabel('Amount of each transfer').fill('19000')
    await press(page, 'Update')
    await press(page, 'Confirm with OTP')
    await typeOtp(page)
    return page.getByRole('button', { name: 'Confirm', exact: true })
  },
  carriedBy: 'CreateSIOtherBank',
  // The bank keeps amounts in hundredths: the 19000 typed above is stored as 1900000, written here
  // as 19_000_00.
  timesDone: async () => (await atBank()).instructions.filter(({ amount }) => amount === 19_000_00).length,
  shows: (page) => page.locator('#unknownrow_main_div').waitFor(),
  found: { by: 'My standing instructions', as: '19,000' },
})

answerLost({
  order: 'the closing of a standing instruction',
  // Closing asks for no OTP, so the button of the confirmation sends the order itself.
  reach: async () => {
    const page = await toRent()
    await press(page, 'Close instruction')
    return page.getByRole('button', { name: 'Yes, close it' })
  },
  carriedBy: 'CreateSIOtherBank',
  // Closing marks an instruction at the bank, so the marked ones are counted here.
  timesDone: async () => (await atBank()).instructions.filter(({ closed }) => closed).length,
  shows: (page) => page.locator('#unknownrow_main_div').waitFor(),
})
