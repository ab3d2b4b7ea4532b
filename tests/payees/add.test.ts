/*
 * Registers payees of the same and of another bank and checks what the form refuses, what the bank
 * receives and what the customer reads when an answer is late, lost or unclear. Most tests open
 * the form, fill it from one of the two sample payees and change single fields to bring about one
 * fault. Look-ups and registrations are held back or staged before the step that triggers them,
 * because such an arrangement meets the next matching request. Where a refusal is expected, the
 * bank's own records are read too, since the page alone cannot show that nothing went out.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, holdAnswer, read, sandbox, sent } from '../app'
import { enter, faultOf, isRefused } from '../fields'
import { readUnknown } from '../orders'
import { backAndOn, pick, press, typeMpin, typeOtp } from '../steps'
import { openLanding, savings } from '../transfers/transfers'
import { activeNicknames, openAddPayee, openList, stranger, toSameBank, type } from './payees'

/**
 * The keys are the ids of the form's fields. The account number stands twice because the form asks
 * for it again; a test that changes one of the two must change the other as well, unless the
 * difference is its point.
 */
const sameBank = { QVMAccNo: stranger, QVMAccNoconf: stranger, QVMBeneName: 'Sita Devi', QVMNikName: 'sita' }
const otherBank = { OTHAccNo: 'AB12345', OTHAccNoConf: 'AB12345', OTHName: 'Mohan Lal', OTHNikName: 'mohan' }
/**
 * Kept as a constant because the refusals below use it as a computed key.
 */
const ifsc = 'IfscCodeEnq__ifscCode'

/**
 * Describes just the path that the test reads within the request, down to the record for the risk
 * check.
 */
interface Registration {
  readonly RequestJson: { readonly FRMJson: { readonly preventiveFRMReq: { readonly msgBdy: Record<string, string> } } }
}

test('a payee of another bank is found by the IFSC search, registered by OTP and listed', async () => {
  const page = await openAddPayee()
  // Opening the form must not ask for the limit a second time.
  assert.equal((await sent('BeneDailyLimit')).length, 1, 'the bank is asked once')
  await type(page, { ...otherBank, othermobilenumber: '919845098450', otheremail: 'mohan@example.in' })
  await pick(page, 'BenDropInput_ul', 'Current')
  await press(page, 'Find the IFSC')
  await pick(page, 'BankInput_ul', 'Halvern Bank')
  await pick(page, 'StateInput_ul', 'Tamil Nadu')
  await pick(page, 'CityInput_ul', 'Chennai')
  await pick(page, 'BranchInput_ul', 'T. Nagar')
  // A new bank is chosen after state, city and branch were filled for the old one. They belong to
  // that bank and must not survive the change.
  await pick(page, 'BankInput_ul', 'Northriver Bank')
  await allAnswered(page)
  await press(page, 'Confirm')
  await isRefused(page, /Choose the state\./)
  // Three errors stand for state, city and branch, while the bank itself has been chosen and has
  // none.
  assert.equal(await page.locator('#IFSSearchModal_main_div .input-error').count(), 3, 'the lower choices have gone')
  await pick(page, 'StateInput_ul', 'Karnataka')
  await pick(page, 'CityInput_ul', 'Mysuru')
  await pick(page, 'BranchInput_ul', 'Devaraja Market')
  await press(page, 'Confirm')
  await assertAccessible(page)
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await typeOtp(page, '111111')
  await press(page, 'Add this payee')
  await read(page, /OTP is not correct/)
  // Typed straight after the refusal, without a click. '3' lands in the second box and the third
  // stays empty, so the wrong digits have been cleared and the typing begins at the first box
  // again.
  await page.keyboard.type('23')
  assert.deepEqual([await page.inputValue('#otp2'), await page.inputValue('#otp3')], ['3', ''])
  // Going back to the details gives up the OTP step; the way forward asks for a new OTP before the
  // payee can be added.
  await press(page, 'Change details')
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await press(page, 'Add this payee')
  await page.locator('#IntraSuccessRow_main_div', { hasText: 'NRVB0000451' }).waitFor()

  const { body } = (await sent('addBenfDetails_New')).at(-1)!
  // Takes the record for the risk check out, so that the rest can be compared as a whole. The cast
  // goes through unknown because the recorded body is typed more loosely.
  const { FRMJson, ...record } = (body as unknown as Registration).RequestJson
  const { number } = await atBank()
  // Compared as text below, so the order of these keys is part of the expectation: moving a line
  // makes the test fail. The nickname is typed as mohan and sent as MOHAN.
  const expected = {
    userId: number,
    beneficiaryAccountNo: 'AB12345',
    beneficiaryName: 'Mohan Lal',
    beneficiaryIfsc: 'NRVB0000451',
    beneficiaryBankName: 'Northriver Bank',
    beneficiaryBankAddress: 'Devaraja Market',
    status: 'U',
    beneficiaryAccountType: 'Current',
    nickName: 'MOHAN',
    transferMode: 'NEFT',
    email: 'mohan@example.in',
    mobilenumber: '919845098450',
    refNo: '',
    isNREBen: false,
    isNREAccAvailable: false,
  }
  assert.deepEqual(Object.keys(body), ['GenOTP', 'RequestJson'])
  assert.equal(JSON.stringify(record), JSON.stringify({ addBenfDetails: expected }))
  // The names are split at any white space, so the line breaks do not matter, but their order
  // does. deviceId and deviceid are two separate keys, and both have to be there.
  const watched = `eventType eventSubType eventName channel userType sysTime tranDate ipAddress browserName browserVer
    ipCountry ipCity macId deviceId deviceid userId user_id custId custName succFailFlg errorCode errorDesc addEntity1
    addEntity2 addEntity3 addEntity4 addEntity5 payeeType payeeId payeeName payeeNickname payeeAccounttype
    payeeAccountId payeeIfscCode payeeBankName payeeBankId payeeBranchName payeeBranchId`
  assert.deepEqual(Object.keys(FRMJson.preventiveFRMReq.msgBdy), watched.split(/\s+/))

  await press(page, 'Done')
  await page.locator('#AddBenef.active').waitFor()
  await openList(page)
  assert.equal(await page.innerText('#beneficiaryDtls__nickName_0'), 'MOHAN')
})

test('the form refuses what cannot be a payee, and no registration goes out', async () => {
  const page = await openAddPayee()
  await type(page, { othermobilenumber: '9198450' })
  await press(page, 'Continue')
  await isRefused(page, /Enter the payee’s account number\./)
  // The mobile number is wrong and the other fields are empty. Both kinds of fault must be
  // reported in the same round.
  assert.match(await page.innerText('#OTHName_error'), /payee’s name/, 'a wrong entry hides no missing one')
  await type(page, { othermobilenumber: '91', ...otherBank })
  // The form keeps its values from row to row, so each row after the first repairs the fault
  // before it and brings in the next. The fourth gives a usable IFSC but the confirmation AB12346
  // against AB12345; the fifth corrects that and takes a nickname already in use. Rows cannot be
  // moved or left out alone.
  const refusals: [entry: Record<string, string>, words: RegExp][] = [
    [{ OTHAccNo: 'AB/12345' }, /only letters and digits/],
    [{ OTHAccNo: 'AB12345', [ifsc]: 'hvrn0000001' }, /could not confirm this IFSC/],
    [{ [ifsc]: 'NRVB0009999' }, /No branch has this IFSC/],
    [{ [ifsc]: 'nrvb0000412', OTHAccNoConf: 'AB12346' }, /numbers differ/],
    [{ OTHAccNoConf: 'AB12345', OTHNikName: 'ravi' }, /has this nickname/],
    [{ OTHNikName: 'mohan', othermobilenumber: '9198450' }, /Indian mobile number/],
    [{ othermobilenumber: '91', otheremail: 'mohan lal@example.in' }, /check this entry: E-mail/i],
  ]
  for (const [entry, words] of refusals) {
    await type(page, entry)
    await press(page, 'Continue')
    await isRefused(page, words)
  }

  // The form for another bank is filled by now, so changing to the same bank warns of the loss
  // first.
  await toSameBank(page, /will be lost/)
  await type(page, { ...sameBank, QVMAccNo: stranger })
  await type(page, { QVMAccNo: savings })
  await press(page, 'Continue')
  await isRefused(page, /your own/)
  // The refusal leaves both fields as they were typed, so the customer can see and correct them.
  assert.deepEqual([await page.inputValue('#QVMAccNo'), await page.inputValue('#QVMAccNoconf')], [savings, stranger])
  await type(page, { QVMAccNo: '10200100077711', QVMAccNoconf: '10200100077711' })
  await press(page, 'Continue')
  await isRefused(page, /already among your payees\./)
  assert.equal(await page.inputValue('#QVMAccNo'), '10200100077711')
  // Asks for both kinds of registration, because the test has used both forms.
  assert.deepEqual(await sent('addBenfDetails_New', 'addIntraBenfDetails_New'), [])
})

test('proceeding waits for the look-up of the very account that stands in the field', async () => {
  const page = await openAddPayee()
  await toSameBank(page)
  await type(page, sameBank)
  // The look-up of the right account is finished here. Its good verdict must not count for the 999
  // that is typed next.
  await allAnswered(page)
  const release = await holdAnswer('SameBnkAccValidation')
  await type(page, { QVMAccNoconf: '999', QVMAccNo: '999' })
  await press(page, 'Continue')
  // The answer for 999 is still held, so pressing "Continue" may not open the confirmation on the
  // strength of the earlier one.
  assert.equal(await page.isVisible('#verify_confirm_row_main_div'), false)
  await release()
  await isRefused(page, /no open account/)
  assert.equal(await page.inputValue('#QVMAccNo'), '999')
  // A second press without any change must be refused as well, and not pass because the look-up is
  // over.
  await press(page, 'Continue')
  await isRefused(page, /no open account/)
  assert.equal(await page.isVisible('#verify_confirm_row_main_div'), false)

  // Puts a space after each group of four digits, as people copy numbers: 12345678901 would become
  // 1234 5678 901. The confirmation has no spaces, yet the two count as equal, and the next page
  // shows the plain number.
  await type(page, { QVMAccNo: stranger.replace(/\d{4}/g, '$& '), QVMAccNoconf: stranger })
  await press(page, 'Continue')
  await page.locator('#QVMAccNo1', { hasText: stranger }).waitFor()
})

test('a right account is no wrong one because its look-up failed once: "Continue" asks again', async () => {
  const page = await openAddPayee()
  await toSameBank(page)
  // The failure is staged for one look-up. The next one, set off by "Continue", is answered
  // normally.
  await sandbox('next', { interface: 'SameBnkAccValidation', errors: [{ errorCode: 'DOWN' }] })
  await type(page, sameBank)
  await faultOf(page, 'QVMAccNo')
  await press(page, 'Continue')
  await page.locator('#QVMAccNo1', { hasText: stranger }).waitFor()
})

test('an answer for an account that was corrected meanwhile holds nobody back', async () => {
  const page = await openAddPayee()
  await toSameBank(page)
  // The answer held here is the one for 999. By the time it is released the field holds another
  // account, so its bad verdict no longer concerns the form.
  const release = await holdAnswer('SameBnkAccValidation')
  await type(page, { ...sameBank, QVMAccNo: '999' })
  await type(page, { QVMAccNo: stranger, QVMAccNoconf: stranger })
  await press(page, 'Continue')
  await release()
  await page.locator('#QVMAccNo1', { hasText: stranger }).waitFor()
})

test('a minor with the product for minors adds payees, but not for RTGS', async () => {
  const page = await openAddPayee({}, 'minorplus')
  await pick(page, 'PrefModeInput_ul', 'RTGS')
  await read(page, /such transfers/)
  // The refused choice does not stay in the field: the mode is NEFT again.
  assert.equal(await page.innerText('#transferMode'), 'NEFT')
})

test('a payee typed in a quick transfer comes with the bank and branch of their IFSC', async () => {
  await sandbox('reset')
  const page = await openLanding({ layout: 'phone' })
  await page.evaluate(() => {
    const typed = { toAccount: '4455', IFSC: 'NRVB0000620', Name: 'Lata', Mobile: '91', Email: '' }
    // Stored before the screen is launched, since the screen fills itself from this record when it
    // opens. No field is typed in this test, so what "Continue" sends on comes from here.
    morvane.app.storeContent('BeneBackup', { toType: 'Other', ...typed, reload: true })
    morvane.app.common_launchscreen('UIUX_AddBeneficiary')
  })
  await press(page, 'Continue')
  await page.locator('#OtherBankConfirm_main_div', { hasText: 'Panchavati, Nashik' }).waitFor()
  // The flag is put out once the record has been used, so that opening the form again does not
  // count as coming from the transfer.
  assert.equal(await page.evaluate(() => morvane.app.retrieveContent('BeneBackup')?.reload), false)

  await page.evaluate(() => {
    const { app } = morvane
    // Keeps the record with its flag now false and changes the type alone. The customer must still
    // be able to choose the other kind of bank.
    app.storeContent('BeneBackup', { ...app.retrieveContent('BeneBackup')!, toType: 'Within' })
    app.common_launchscreen('UIUX_AddBeneficiary')
  })
  await page.getByText('Another bank', { exact: true }).click()
  await page.locator('#OTHAccNo').waitFor()
})

test('after a face login the MPIN registers the payee, and the request before it does not', async () => {
  const page = await openAddPayee({ layout: 'phone', device: 'os=ios' })
  // Sets the way of login directly in the page, without going through a face login. It has to be
  // done before the confirmation, which then offers the MPIN.
  await page.evaluate(() => Object.assign(globalThis, { loginMode: 'FACEID' }))
  await toSameBank(page)
  await type(page, sameBank)
  await press(page, 'Continue')
  await backAndOn(page, 'verify_confirm_row_main_div', 'QVMBeneName')
  await press(page, 'Confirm with MPIN')
  // One MPIN is too short and one is wrong. Each has its own message, and after both the same page
  // must still take the right one.
  for (const [digits, words] of [
    ['258', /MPIN/],
    ['1111', /Incorrect MPIN/],
  ] as const) {
    await typeMpin(page, digits)
    await press(page, 'Add this payee')
    await read(page, words)
  }
  // Two presses have led to a single registration request, and the payee it names is not active
  // yet. A request alone adds nobody; the right MPIN does.
  assert.equal((await sent('addIntraBenfDetails_New')).length, 1)
  assert.equal((await activeNicknames()).includes('SITA'), false)
  await typeMpin(page)
  await press(page, 'Add this payee')
  await page.locator('#InterSuccessRow_main_div', { hasText: stranger }).waitFor()
  assert.equal(await page.isVisible('#mpinRow_main_div'), false)
  assert.equal((await activeNicknames()).includes('SITA'), true)
  await press(page, 'Send money')
  // The transfer opened from here knows that the payee is new and names the limit of ₹5,000, so
  // the 6000 entered next must be refused.
  await page.locator('#newPayeeLimit', { hasText: '₹5,000' }).waitFor()
  await enter(page, { amt: '6000', desc: 'rent' })
  await press(page, 'Continue')
  await isRefused(page, /At most ₹5,000/)
})

/** The OTP is typed; the next press registers the payee. */
async function readyToAdd(): Promise<Page> {
  // Leaves the last press to the caller, who must first stage or hold the answer of the bank.
  const page = await openAddPayee()
  await toSameBank(page)
  await type(page, sameBank)
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  return page
}

// In the first case no answer arrives at all; in the second one arrives but does not say whether
// the payee was added. The customer must be treated alike in both.
for (const [how, answer] of [
  ['gets lost', { drop: true }],
  ['holds no verdict', { act: 'at once', body: { status: 'success' } }],
] as const) {
  test(`when the answer ${how}, the customer is led to the list and cannot send the payee again`, async () => {
    const page = await readyToAdd()
    await sandbox('next', { interface: 'ConsumerValNProcess', ...answer })
    await press(page, 'Add this payee')
    await readUnknown(page)
    await page.locator('#unknownrow_main_div', { hasText: 'Sita Devi' }).waitFor()
    // Clicks through the DOM, where Playwright's own click would wait until the button could be
    // pressed. The count of one request below shows that this click sends nothing.
    await page.evaluate(() => document.querySelector<HTMLElement>('#sendotprow_navbar_ul button')!.click())
    await press(page, 'My payees')
    // The bank has added the payee although the page could not say so, and the list is where the
    // customer finds out.
    await page.locator('#fgp_manageBen_list_ul', { hasText: 'SITA' }).waitFor()
    assert.equal((await sent('addIntraBenfDetails_New')).length, 1)
  })
}

test('whoever has gone on before the bank has added the payee hears that it did', async () => {
  const page = await readyToAdd()
  const release = await holdAnswer('ConsumerValNProcess')
  await press(page, 'Add this payee')
  await page.evaluate(() => morvane.app.homeClick?.())
  // The form must be gone before the answer is released. Otherwise the form itself could still
  // take the answer, and the test would not show what happens without it.
  await page.locator('#scr_UIUX_AddBeneficiary_main').waitFor({ state: 'detached' })
  await release()
  await read(page, /request has been accepted/)
})
