/*
 * Drives the requests by which customers change what the bank holds about them: e-mail address,
 * postal address and nominee. A test opens a screen, fills it, proves the customer by card PIN,
 * Aadhaar, OTP or MPIN, and compares the message sent with the bank's record, read through atBank.
 * For lost answers and repeated orders, a reach function goes up to the button that sends the
 * order and returns it unpressed, while timesDone reads the outcome from the bank. The shared
 * steps for the e-mail address and Aadhaar expect their screen to be open already.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { allAnswered, atBank, changeAtBank, read, sandbox, sent, told } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { answerLost, neverTwice } from '../orders'
import {
  accounts,
  agree,
  byCodes,
  call,
  arrive,
  caseNumber,
  fileCases,
  filedAlone,
  hasLeft,
  launch,
  openRequest,
  signByMpin,
  signByOtp,
  user,
} from '../requests/requests'
import { pick, press, signedInByFace, typeOtp, wire } from '../steps'

/**
 * Goes from the empty form to the confirmed OTP. The card is not asked for here: both callers
 * choose it and type its PIN afterwards.
 */
async function confirmNewAddress(page: Page): Promise<void> {
  await page.fill('#nemail', 'new@example.in')
  await agree(page)
  await typeOtp(page)
  await page.locator('#confirm_button_navbar_ul button').first().click()
}

/**
 * The latest message to that interface. It assumes that one has been sent; with none, reading its
 * body throws.
 */
const last = async (name: string): Promise<Record<string, unknown>> => (await sent(name)).at(-1)!.body
test('a new e-mail address needs its OTP and the card’s PIN, and cannot be changed again at once', async () => {
  const screen = 'UIUX_UpdateEmailID'
  const page = await arrive()
  // The first lookup of this kind fails on purpose, and the request must still go through to its
  // end.
  await sandbox('next', { interface: 'LOVQueryDetail', errors: [{ errorCode: 'NO-CLOCK' }] })
  await launch(page, screen)
  await allAnswered(page)
  // Read before anything is changed, because the case filed later must name the old address, which
  // the bank no longer holds by then.
  const { email: before, number: UCIC } = await atBank(user)
  // The address on record, differing in nothing but capitals, still counts as the one the customer
  // has.
  await page.fill('#nemail', before.toUpperCase())
  await press(page, 'Continue')
  await isRefused(page, /have already/)
  await confirmNewAddress(page)

  await pick(page, 'AccountNo_opener', accounts.open)
  await pick(page, 'DebitcardNo_opener', 'XXXX')
  // Moving to an account without an active card has to clear the card chosen a moment ago, or it
  // would stay selected for the wrong account. The way back then needs a new choice.
  await pick(page, 'AccountNo_opener', accounts.current)
  await read(page, /no active debit card/)
  assert.equal(await page.textContent('#DebitcardNo'), '')
  await pick(page, 'AccountNo_opener', accounts.open)
  await pick(page, 'DebitcardNo_opener', 'XXXX')
  await enter(page, { expMonth: '09', expYear: '29', debitCardPIN: '4321' })
  await page.click('#proceedBtn')
  await isRefused(page, /PIN is not correct/)
  // With the PIN refused, no change may have reached the bank.
  assert.deepEqual(await sent('updateCustomerDetails'), [])

  const busy = { msgHdr: { rslt: 'ERROR', error: [{ rsn: 'The record is in use.' }] } }
  await sandbox('next', { interface: 'updateCustomerDetails', body: { updateDigiCustomerResponse: busy } })
  await page.fill('#debitCardPIN', '1234')
  // The PIN is typed once, before the loop. The first round meets the prepared error; the second
  // succeeds although the PIN field was emptied, so a confirmed card stays confirmed when only the
  // change itself fails.
  for (const words of [/in use/, /has been updated/]) {
    await page.click('#proceedBtn')
    await read(page, /card is confirmed/)
    assert.equal(await page.inputValue('#debitCardPIN'), '')
    await read(page, words)
  }
  await caseNumber(page)
  const msgBdy = {
    authenticationToken: 'sandbox-token',
    UCIC,
    individualCustomerDetails: { emailID: 'new@example.in', occuapation: 'SALARIED' },
  }
  assert.equal(wire(await last('updateCustomerDetails')), wire({ updateDigiCustomerRequest: { msgBdy, msgHdr: {} } }))
  // The old address has a field of its own, and the new one is told in the free text. Spacing such
  // as in 'E -mail' and before the colon belongs to the expected case.
  const fields = { UCIC, 'E -mail': before, 'Additional Information': 'New Email ID to update :new@example.in' }
  assert.deepEqual(await filedAlone(), [byCodes('2:304:902', 'Update EmailId', fields)])
  await allAnswered(page)
  // The page keeps its own copy of the address, which must follow the change without a new
  // sign-in.
  assert.equal(await page.evaluate(() => gCustomerContext.mail), 'new@example.in')

  await press(page, 'Done')
  await hasLeft(page, screen)
  await call(page, screen)
  await read(page, /5|five/)
})

test('whose cards belong to none of their own accounts learns it before they type a new e-mail address', async () => {
  const screen = 'UIUX_UpdateEmailID'
  const page = await arrive()
  // Nothing but its primary account is meant to rule this card out: it has no block date, but that
  // account is not one of the customer's.
  const card = { cardNb: '4000001234560001', prmryAcctNb: '10200100099999', actvInactvFlg: 'A', blckDt: null }
  const msgBdy = { getCardListResp: [card] }
  const body = { getCMSCardListResponse: { msgHdr: { rslt: 'OK' }, msgBdy } }
  await sandbox('next', { interface: 'CovidGetCardList', body })
  await call(page, screen)
  await read(page, /active debit card for one of your accounts/)
  await hasLeft(page, screen)
})

/**
 * Enter sends first the number and then the OTP. With wrongFirst, 654321 is tried before the right
 * digits, and the field must come back empty.
 */
async function proveByAadhaar(page: Page, wrongFirst = false): Promise<void> {
  await page.fill('#AadharID', '234567890124')
  await page.press('#AadharID', 'Enter')
  if (wrongFirst) {
    await page.fill('#AadharVirID', '654321')
    await page.press('#AadharVirID', 'Enter')
    await isRefused(page, /not the OTP/)
    assert.equal(await page.inputValue('#AadharVirID'), '', 'typed anew, as every OTP')
  }
  await page.fill('#AadharVirID', '123456')
  await page.press('#AadharVirID', 'Enter')
}

test('a typed address follows the proof by Aadhaar, with the city of the pincode that stands in the form', async () => {
  const page = await openRequest('UIUX_ChangeCommunicationAddr', { layout: 'phone' })
  // Differs from the number used in proveByAadhaar in its last digit, which in an Aadhaar number
  // is a check digit, so the page can refuse it without asking the bank.
  await page.fill('#AadharID', '234567890125')
  await page.click('#aadhaarSendRow button')
  await isRefused(page, /Aadhaar number is not valid/)
  await page.click('#radioGRP_option_Two')
  await read(page, /choose it under/)
  assert.equal(await page.inputValue('#AadharID'), '2345-6789-0125')
  await proveByAadhaar(page, true)
  await page.click('#addressSource_option_1')
  await read(page, /permanent address/)
  // Holds three characters that are refused, and the message must name them all: #, the apostrophe
  // and &.
  await enter(page, { usrEntAdLn1: "#5 D'Souza & Sons" })
  assert.match(await faultOf(page, 'usrEntAdLn1'), /cannot be used here: # ' &/)
  await press(page, 'Send the request')
  await isRefused(page, /cannot be used here/)
  assert.match(await faultOf(page, 'agreesstoermsno'), /accept the terms/)
  // Switches to the Aadhaar address and back, to see that the typed line is still there.
  await page.click('#addressSource_option_0')
  await read(page, /address of your Aadhaar/)
  await page.click('#addressSource_option_1')
  await read(page, /permanent address/)
  assert.equal(await page.inputValue('#usrEntAdLn1'), "#5 D'Souza & Sons")
  await enter(page, { usrEntAdLn1: '5 MG Road', usrSelPincd: '560001' })
  await allAnswered(page)
  // Shortened to five digits after the full pincode was answered. The list of cities shrinks to a
  // single option, so the city found for 560001 cannot stay beside a pincode that no longer stands
  // there.
  await enter(page, { usrSelPincd: '56000' })
  assert.match(await faultOf(page, 'usrSelPincd'), /6 digits/)
  assert.equal(await page.locator('#usrSelCity1 option').count(), 1)
  await enter(page, { usrSelPincd: '560001' })
  // The city and state come with this answer, and both are expected in the request sent below.
  await allAnswered(page)
  await page.check('#agreesstoermsno')
  await press(page, 'Send the request')
  await read(page, /letters.*5 MG Road, Bengaluru, Karnataka 560001.*permanent.*TEMPLE.*want to make this request/)
  await caseNumber(page)
  await page.locator('#successPageRow_main_div', { hasText: /New permanent address\s*14\/2 TEMPLE/ }).waitFor()

  const { name, number, aadhaar, accounts: held } = await atBank(user)
  // The permanent address travels as three lines broken between words, with a space at the start
  // of each and a double space inside the second. The typed address fits one line, so its second
  // and third are sent empty rather than left out.
  const commAddressChangeReq = {
    NAME: name,
    branchId: held[0]!.branch.id,
    BRANCH: held[0]!.branch.name,
    ucic: number,
    addDocRq: [{ aadhaarPDF: aadhaar.document }],
    permAddrPresent: true,
    PERMADDRESS1: ' 14/2 TEMPLE STREET NEAR THE CLOCK',
    PERMADDRESS2: ' TOWER CHAMUNDIPURAM  MYSURU MYSURU',
    PERMADDRESS3: ' FORT',
    PERMCUST_CITY: 'Mysuru',
    PERMSTATE: 'Karnataka',
    PERMPIN_CODE: '570001',
    PERMCOUNTRY: 'INDIA',
    ADDRESS1: '5 MG Road',
    ADDRESS2: '',
    ADDRESS3: '',
    CUST_CITY: 'Bengaluru',
    STATE: 'Karnataka',
    PIN_CODE: '560001',
    COUNTRY: 'INDIA',
  }
  assert.equal(wire(await last('fetchNetBalance')), wire({ commAddressChangeReq }))
})

test('a change of address that another channel has filed is told before the form', async () => {
  const page = await arrive()
  // Filed after the page has arrived, so the screen has to find out about the case when it is
  // called.
  await fileCases(page, '2:304:899')
  await call(page, 'UIUX_ChangeCommunicationAddr')
  await read(page, /still in progress/)
  await hasLeft(page, 'UIUX_ChangeCommunicationAddr')
})

test('an Aadhaar address without its pincode is not taken', async () => {
  const page = await openRequest('UIUX_ChangeCommunicationAddr')
  // The proof itself is approved and a house number is given. The null pincode is what must stop
  // the address, before the customer is offered a choice.
  await sandbox('next', {
    interface: 'sevrantaValidateAadhaar',
    body: { resMsg: 'Approved', house: '12', pincode: null },
  })
  await proveByAadhaar(page)
  await told(page)
  assert.equal(await page.isVisible('#addressChoice'), false)
})

neverTwice({
  order: 'the change to the Aadhaar address',
  reach: async (): Promise<Locator> => {
    const page = await openRequest('UIUX_ChangeCommunicationAddr')
    await proveByAadhaar(page)
    await page.check('#agreesstoermsyes')
    return page.locator('#proceed_button_navbar_ul button').first()
  },
  carriedBy: 'fetchNetBalance',
  // Each request carried out leaves a case, so a second one would show as 2.
  timesDone: async () => (await atBank(user)).cases.length,
  found: { by: 'Status of my requests', as: 'Open' },
})

test('a child becomes the nominee with a guardian of age', async () => {
  const page = await openRequest('UIUX_ManageNominee')
  const year = new Date().getFullYear()
  await pick(page, 'AccountNo_opener', accounts.current)
  await press(page, 'Add a nominee')
  await allAnswered(page)
  // Born on 5 March nine years back, the nominee is 8 or 9 whatever the day of the test, and so
  // needs a guardian. The mobile number starts with 5, which no Indian mobile number does.
  await enter(page, { nom_name: "Mira D'Souza", nom_dob: `05-Mar-${year - 9}`, nom_mobile: '5845012345' })
  assert.match(await faultOf(page, 'nom_mobile'), /valid mobile/)
  // The same number starting with 9 is accepted. Seventeen years back makes the guardian 16 or 17,
  // below 18 on any day of the year.
  await enter(page, { nom_mobile: '9845012345', guard_dob: `05-Mar-${year - 17}` })
  assert.match(await faultOf(page, 'guard_dob'), /too young/)
  // Whoever looks at another account finds what they have typed.
  await pick(page, 'AccountNo_opener', accounts.open)
  // Disabled fields show that the other account's recorded nominee has replaced the form, so the
  // return below really has something to restore.
  await page.locator('#nom_name:disabled').waitFor()
  await pick(page, 'AccountNo_opener', accounts.current)
  await press(page, 'Add a nominee')
  await allAnswered(page)
  // Name, birth date and mobile number are not typed again after the return. They still appear in
  // the expected message, which proves that they were kept.
  await page.selectOption('#nom_relation', 'Daughter')
  await page.selectOption('#guard_relation', 'Mother')
  await page.click('#use_my_addr_checkbox')
  await allAnswered(page)
  // "Continue" looks the pincode up once more.
  await sandbox('next', { interface: 'GeoMaster', errors: [{ errorCode: 'DOWN' }] })
  await enter(page, {
    guard_name: 'Lata Joshi',
    guard_dob: '05-Mar-1988',
    guard_addr1: '#7, Palace Road',
    guard_zip: '570001',
  })
  await allAnswered(page)
  await page.check('#agreesstoerms')
  // The lookup while typing was made to fail, yet Mysuru and Karnataka are expected for the
  // guardian below, so this press has to fetch them.
  await press(page, 'Continue')
  // signByOtp hands back the last button without pressing it, which is why the click stands here.
  // The functions given to neverTwice and answerLost return that button instead.
  await (await signByOtp(page)).click()
  await page.getByText('The nominee is added').waitFor()

  const { address } = await atBank(user)
  // Dates go out as digits from year to day: 05-Mar-2021 becomes 20210305. Both relations are sent
  // twice, as a code and as the chosen word, such as 3 with Daughter and 5 with Mother. What was
  // left blank is sent as an empty string.
  const manageDigiNomineeDetailsReq = {
    mntMode: 'A',
    accountId: accounts.current,
    depositId: '0',
    flagNomineeDisplay: 'N',
    flgNomineeBankCustomer: 'N',
    dateOfBirth: `${year - 9}0305`,
    city: address.city,
    country: 'IND',
    state: address.state,
    zip: '560038',
    nomLine1: address.lines[0],
    nomLine2: address.lines[1],
    nomLine3: address.lines[2],
    nomMailId: '',
    nomPhoneArea: '000',
    nomPhoneCountry: '91',
    nomPhoneExtn: '000',
    nomPhoneMobile: '9845012345',
    nomineeName: "Mira D'Souza",
    guardEmailId: '',
    guardianAddressLine1: '#7, Palace Road',
    guardianAddressLine2: '',
    guardianAddressLine3: '',
    guardianCity: 'Mysuru',
    guardianCountry: 'IND',
    guardianName: 'Lata Joshi',
    guardPhoneMobile: '',
    refGuardPhnCountry: '91',
    guardianPhoneArea: '000',
    refGuardPhnExtn: '000',
    guardianState: 'Karnataka',
    guardianZip: '570001',
    relAcctHolder: '3',
    nomRelValue: 'Daughter',
    relationGuardian: '5',
    guardRelVal: 'Mother',
    sharePercentage: '100',
    shareAmount: '100',
    customerId: '0',
    guardCountryFullVal: 'INDIA',
    nomcountryFullVal: 'INDIA',
  }
  assert.equal(wire(await last('ManageDigiNomineeDetails')), wire({ manageDigiNomineeDetailsReq }))
  // The request for an OTP has a single top-level key, so nothing else travels beside it.
  assert.deepEqual(Object.keys(await last('GenOTP')), ['GenOTP'])
})

test('the recorded nominee is changed after an MPIN; one named like the holder is asked about', async () => {
  const page = await openRequest('UIUX_ManageNominee', { layout: 'phone' })
  await signedInByFace(page)
  const child = {
    nomineeName: 'Mira Joshi',
    dateOfBirth: `${new Date().getFullYear() - 9}0305`,
    guardianName: 'Lata Joshi',
    guardianZip: '570001',
    guardianCountry: 'IND',
  }
  const { current } = accounts
  // Gives the current account a child as nominee, with a guardian. The test looks at that account
  // first and must then find no trace of the guardian on the other one.
  await changeAtBank({ user, nomineeNames: { [current]: child.nomineeName }, nominations: { [current]: child } })
  await pick(page, 'AccountNo_opener', current)
  // Waits until the guardian is really on the screen; switching earlier would leave nothing to
  // clear.
  await page.locator('#guard_name:disabled').waitFor()
  await pick(page, 'AccountNo_opener', accounts.open)
  await page.locator('#nomineeActions button').first().click()
  await allAnswered(page)
  assert.equal((await sent('GeoMaster')).length, 1, 'the guardian of the other nominee has gone')
  await enter(page, { nom_name: 'anil joshi', nom_mobile: '9876501234' })
  await page.check('#agreesstoerms')
  await press(page, 'Continue')
  // The question about the name has to be dealt with before the summary appears, and the change
  // then goes on with the same name.
  await read(page, /name/)
  await page.locator('.summary:visible', { hasText: /\+91\s9876501234/ }).waitFor()
  await (await signByMpin(page)).click()
  await page.getByText('The nominee is updated').waitFor()
  assert.equal((await atBank(user)).nomineeNames[accounts.open], 'anil joshi')
  // A change carries this field; the message for an added nominee, compared whole in the test
  // before, does not.
  assert.ok('nomineeNameIns' in (await last('ManageDigiNomineeDetails')))
})

neverTwice({
  order: 'the deletion of a nominee',
  reach: async () => {
    const page = await openRequest('UIUX_ManageNominee')
    await pick(page, 'AccountNo_opener', accounts.open)
    await press(page, 'Delete')
    await page.check('#checkDel')
    await page.check('#agreesstoermsdel')
    await press(page, 'Continue')
    return signByOtp(page)
  },
  carriedBy: 'ManageDigiNomineeDetails',
  // Gives 1 once the account has no nominee name. A nominee can be deleted just once, so the value
  // never exceeds 1.
  timesDone: async () => Number(!(await atBank(user)).nomineeNames[accounts.open]),
  found: { by: 'See the nominee', as: accounts.open },
})

answerLost({
  order: 'the change of a nominee',
  // Edits the nominee already recorded, so no guardian or address is typed: the new name is the
  // only difference.
  reach: async () => {
    const page = await openRequest('UIUX_ManageNominee')
    await pick(page, 'AccountNo_opener', accounts.open)
    await page.locator('#nomineeActions button').first().click()
    await allAnswered(page)
    await enter(page, { nom_name: 'Mira Joshi' })
    await page.check('#agreesstoerms')
    await press(page, 'Continue')
    return signByOtp(page)
  },
  carriedBy: 'ManageDigiNomineeDetails',
  // The new name shows that the change arrived; a repeat would leave the same name and still give
  // 1.
  timesDone: async () => Number((await atBank(user)).nomineeNames[accounts.open] === 'Mira Joshi'),
})

/**
 * Goes through OTP and the right PIN to the popup that follows the card's confirmation. Pressing
 * its button sends the new address, so whatever a caller prepares must be set before that click.
 */
async function reachNewAddress(): Promise<Locator> {
  const page = await openRequest('UIUX_UpdateEmailID')
  await confirmNewAddress(page)
  await pick(page, 'AccountNo_opener', accounts.open)
  await pick(page, 'DebitcardNo_opener', 'XXXX')
  await enter(page, { expMonth: '09', expYear: '29', debitCardPIN: '1234' })
  await page.click('#proceedBtn')
  return page.locator('#popup_ok')
}

test('a new address stays accepted when only the record of its case fails, and the missing number is named', async () => {
  const button = await reachNewAddress()
  // The page is recovered from the button, since reachNewAddress returns nothing else.
  const page = button.page()
  // Loses the answer to the filing of the case, not to the change of address. The customer must
  // read that the address is updated and that a number is missing, and not that the outcome is
  // unknown.
  await sandbox('next', { interface: 'CreateMbSr', drop: true })
  await button.click()
  await read(page, /has been updated/)
  await page.locator('#withoutNumber', { hasText: 'could not give it a number' }).waitFor()
  assert.equal(await page.locator('#unknownrow_main_div').isVisible(), false)
})

answerLost({
  order: 'a new e-mail address',
  reach: reachNewAddress,
  carriedBy: 'updateCustomerDetails',
  // Compares the address at the bank, which changes even when the answer to the page is lost.
  timesDone: async () => Number((await atBank(user)).email === 'new@example.in'),
  found: { by: 'See the address on record', as: 'new@example.in', at: '#gemail' },
})
