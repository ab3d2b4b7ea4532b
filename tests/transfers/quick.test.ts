/*
 * Pays people who are not yet among the payees, at this bank and at others, by NEFT or IMPS. The
 * tests type the payee into the form, try what must be refused through `refused`, and then go from
 * the summary to the receipt with `send` or `reachLastButton`. Afterwards `spelt` writes the
 * request in one line, which is compared with a line built from the constants below. The sandbox
 * is shared by all tests and reset before each, and answers lined up in it must be there before
 * the step that asks for them.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { atBank, changeAtBank, holdAnswer, isFree, pressBack, read, sandbox, sent, speakInOtherWords } from '../app'
import { faultOf, isRefused } from '../fields'
import { pick, press, signedInByFace } from '../steps'
import { anita, kiran, lata, open, openLanding, ravi, reachLastButton, savings, send, spelt, typeIn } from './transfers'

await speakInOtherWords()

beforeEach(() => sandbox('reset', {}))

const within = 'UIUX_TransferWithinQFT'
const other = 'UIUX_TransferOtherQFT'
const rent = { amt: '2500', desc: 'rent' }
/**
 * The fields that `spelt` shows of headers and fraud records; the rest of those two are left out
 * of the comparison.
 */
const named = ['extRefId', 'appId', 'txntp', 'tranMode', 'crIfscCode', 'payeeName', 'cdtrAcctId']
/**
 * These pieces are joined into the expected lines, so the order of the fields within them counts
 * as well.
 */
const addresses = 'mobile=919800000000 emailid=resident@example.in'
const numbers = 'CustomerGroup=customer ucic=70010000 custucic=70010000'
const quick = 'isItQuickFundTransfer=True'
/**
 * `spelt` writes a filled field ending in `TS` as `date`, so nothing after the sign means that it
 * was sent empty.
 */
const noIds = 'benId= benCrtdTS='
const header = (appId = 'APP_ID'): string => `msgHdr{extRefId=SERVER_TXN_REF_NO appId=${appId}}`

/**
 * The values come in the order of the ids, whichever is read first.
 */
const valuesOf = (page: Page, ...ids: string[]): Promise<string[]> =>
  Promise.all(ids.map((id) => page.inputValue(`#${id}`)))
/** `reading`: how the customer hears of it, where it is no field's fault. */
async function refused(page: Page, words: RegExp, reading = isRefused): Promise<void> {
  await press(page, 'Continue')
  await reading(page, words)
  // `isVisible` answers at once without waiting. It proves something only after the words have
  // appeared, so `reading` has to come first.
  assert.equal(await page.isVisible('#summaryrow_main_div'), false)
}
/**
 * The IFSC is typed in small letters here and is expected in capitals in the requests.
 */
async function typeLata(page: Page): Promise<void> {
  await typeIn(page, { ...lata, ...rent })
  await pick(page, 'BenDropInput_ul', 'Current')
}

test('a stranger at this bank is typed once, paid, and offered as a payee', async () => {
  const page = await openLanding()
  await open(page, 'UIUX_TransferMenu')
  await page.click('#QFT')
  await page.click('#QFTSame')
  await page.getByText('can be up to ₹1,00,000.').waitFor()
  await assertAccessible(page, `#scr_${within}_main`)
  // The form is still empty, and one Continue must mark both the payee's number and the account
  // that pays.
  await refused(page, /payee’s account number/)
  assert.match(await faultOf(page, 'selectacdrop'), /choose one of your accounts/)
  await pick(page, 'selectacdrop', savings)
  await isFree(page)
  // Later keys win in the spread, so an existing payee's number replaces the stranger's in both
  // fields. No single field is at fault then, hence `read` in the next line.
  await typeIn(page, { ...kiran, QVMAccNo: anita, QVMAccNoconf: anita, ...rent })
  await refused(page, /already among your payees/, read)
  // Only the first of the two numbers changes, so they differ. Setting it back must clear the
  // fault without another Continue.
  await typeIn(page, { QVMAccNo: kiran.QVMAccNo })
  await refused(page, /account numbers/)
  await typeIn(page, { QVMAccNo: anita })
  assert.equal(await page.innerText('#QVMAccNoconf_error'), '', 'they agree again')
  await typeIn(page, { QVMAccNo: savings, QVMAccNoconf: savings })
  await refused(page, /same account/)
  await typeIn(page, { ...kiran, othermobilenumber: '919845012345' })
  await press(page, 'Continue')
  // Pressed before the terms are accepted. `send` then ticks them and presses the same button
  // again.
  await press(page, 'Confirm with OTP')
  await isRefused(page, /accept the terms/)
  assert.match(await send(page), /Kiran Shetty\s+10200100077733[^]*HLV\d+[^]*7,500\.00/)

  const branch = 'HALVERN BANK LIMITED'
  // All requests of this kind are compared with a list of one, so a payment sent twice would fail
  // as well.
  assert.deepEqual(
    (await sent('IntraTransfer_Req', 'IntraTransfer')).map(({ body }) => spelt(body, ...named)),
    [
      `GenOTP{${addresses} ${numbers} ${noIds} ${quick}} RequestJson{initiateDigiOrderRequest{msgBdy{initiateOrderReq{` +
        `txnId=UNIQUE_TXN_REF_NO dbtrAcctId=${savings} cdtrAcctId=10200100077733 dbtrNm=Meera Krishnan ` +
        'acctNm=Kiran Shetty amt=2500.00 ccy=INR txnTp=3 pmtMd=NON_RECURRING pmtDesc=rent pmtTyp=BANK cstId=1 ' +
        `onDt=TXN_DATE finInstnId=HLVN0000001 lmt=2500.00 acctTp=10 brnchNm=${branch} brnchAddr=${branch} bnkNm=Halvern ` +
        'preventiveFRMReq{txntp=IntraTransfer crIfscCode=HLVN0000001 payeeName=Kiran Shetty tranMode=P2A ' +
        `cdtrAcctId=10200100077733}} ${quick}} ${header()}}}`,
    ],
  )
  // The payee form must open with what was typed for the payment. Nothing is added before
  // Continue, so those values have to be enough to reach the confirmation.
  await press(page, 'Add as payee')
  await page.locator('#QVMNikName').waitFor()
  assert.deepEqual(await valuesOf(page, ...Object.keys(kiran), 'mobilenumber'), [
    ...Object.values(kiran),
    '919845012345',
  ])
  await press(page, 'Continue')
  await page.locator('#verify_confirm_row_main_div').waitFor()
})

test('an NEFT to the branch that was searched waits for a yes outside the working hours', async () => {
  await changeAtBank({ bank: { clearingOpen: false } })
  const page = await openLanding()
  await open(page, other)
  await pick(page, 'selectacdrop', savings)
  await isFree(page)
  await typeLata(page)
  await press(page, 'Find the IFSC')
  const places = { Bank: 'Northriver', State: 'Karnataka', City: 'Mysuru', Branch: 'Devaraja' }
  // The lists are picked in the order of the object's keys, from the bank down to the branch. The
  // branch found replaces the IFSC typed earlier: the request names NRVB0000451, not NRVB0000620.
  for (const [list, place] of Object.entries(places)) await pick(page, `${list}Input_ul`, place)
  await press(page, 'Confirm')
  await assertAccessible(page, `#scr_${other}_main`)
  await press(page, 'Continue')
  await page.check('#tcCheckbox')

  // An answer that does not tell the hours must neither pay nor schedule. It holds for one
  // question, so the next press gets a true answer and brings up the yes or no.
  await sandbox('next', { interface: 'WorkingHours', body: {} })
  await press(page, 'Confirm with OTP')
  await read(page, /try again/)
  await press(page, 'Confirm with OTP')
  await press(page, 'No')
  await isFree(page)
  assert.equal((await sent('neftRtgsScheduler')).length, 0)
  // Not awaited yet: it presses the button that brings up the question and then needs the OTP
  // step, which comes only after Yes. Awaiting it here would wait for an answer that is given one
  // line later.
  const reaching = reachLastButton(page)
  await press(page, 'Yes')
  await (await reaching).click()
  await read(page, /scheduled/)
  await page.locator('#QFTOthers.active').waitFor()
  assert.equal((await atBank()).transfers[0]!.status, 'scheduled')

  const payee = `${noIds} benAcctype=Current`
  assert.equal(
    spelt((await sent('neftRtgsScheduler'))[0]!.body, ...named),
    `GenOTP{${addresses} ${quick} ${numbers} ${payee}} RequestJson{initiateDigiOrderRequest{msgBdy{initiateOrderReq{` +
      `txnId=UNIQUE_TXN_REF_NO dbtrAcctId=${savings} cdtrAcctId=445566778899 acctNm=Lata Deshpande amt=2500.00 ` +
      'sndrIfsc=HLVN0001021 ccy=INR txnTp=NEFT pmtMd=NON_RECURRING pmtDesc=rent pmtTyp=BANK cstId=1 onDt=TXN_DATE ' +
      'finInstnId=NRVB0000451 nckNm=Lata Deshpande lmt=2500.00 acctTp=10 cdbtrNmAcctId=Lata Deshpande sndrNty=1 ' +
      'emailAdr=resident@example.in mobNb=919800000000 preventiveFRMReq{txntp=NEFT crIfscCode=HLVN0001021 ' +
      `payeeName=Lata Deshpande tranMode=P2A cdtrAcctId=445566778899}} ${quick}} ${header()}} ${payee} FRMTxn=y}`,
  )
})

test('an IMPS goes to the account that the summary showed, or to a mobile number', async () => {
  const page = await openLanding({ layout: 'phone' })
  await open(page, other)
  await typeLata(page)
  // These remarks have 25 characters, and the fault names 20 as the most.
  await typeIn(page, { desc: 'rent of May and June 2026' })
  await page.check('#imps_acc_cb')
  await refused(page, /20 characters at most/)
  await typeIn(page, { amt: '50000.01', desc: 'rent' })
  await refused(page, /₹50,000 at most/)
  await typeIn(page, rent)
  await press(page, 'Continue')
  await page.locator('#summaryrow_main_div', { hasText: 'Northriver Bank' }).waitFor()
  // Changes the form behind the summary. The request must still carry 445566778899, the number
  // that the customer saw.
  await page.locator('#OTHAccNo').evaluate((field: HTMLInputElement) => (field.value = '1'))
  await send(page)
  const remitter = 'bnfcyName=Lata Deshpande rmtrMbNb=919800000000 rmtrNm=Meera Krishnan rmtAcctProdType=1001'
  const payee = `${noIds} benAcctype=Current`
  // Paid to an account, the remarks go out with the first ten characters of the payee's name
  // before them. Paid to a mobile number further down, they go out as typed.
  assert.equal(
    spelt((await sent('IMPS_Req', 'IMPS'))[0]!.body, ...named),
    `GenOTP{${addresses} ${numbers} ${quick} ${payee}} RequestJson{initiateDigiIMPSOrderRequest{msgBdy{` +
      `rmtrAcctNb=${savings} amtTxn=2500.00 rmrks=Lata Deshp rent cdMsgTyp=200 bnfcyIFSCCd=NRVB0000620 ` +
      `bnfcyAcctNb=445566778899 svcTyp=P2A ${quick} ${remitter} preventiveFRMReq{txntp=IMPS crIfscCode= ` +
      `payeeName=Lata Deshpande tranMode=P2A cdtrAcctId=445566778899}} ${header('MOB')}} ${payee}}`,
  )

  await pressBack(page)
  await page.getByRole('button', { name: 'Account with another bank' }).click()
  await page.locator('#UserDetailsRow_main_div').waitFor()
  await signedInByFace(page)
  await typeLata(page)
  await page.check('#imps_acc_cb')
  await page.check('#imps_mob_cb')
  // The first payment left 7,500 of the 10,000, so 7500.01 is 0.01 too much. The 2,500 paid next
  // leaves the 5,000.00 on the receipt.
  await typeIn(page, { mob: '919845012345', mmid: '9229134', amt: '7500.01' })
  await refused(page, /more than the available balance/)
  await typeIn(page, rent)
  await press(page, 'Continue')
  assert.match(await send(page, 'MPIN'), /Lata Deshpande\s+\+91 9845012345[^]*5,000\.00/)
  assert.equal(
    spelt((await sent('validateMpinFRS'))[0]!.body.RequestJson as object, ...named),
    `initiateDigiIMPSOrderRequest{msgBdy{rmtrAcctNb=${savings} cdAcctMMIDBnf=9229134 cstMbNbBnf=9845012345 ` +
      `amtTxn=2500.00 rmrks=rent cdMsgTyp=200 svcTyp=P2P ${quick} ${remitter}} ${header()}} ${payee}`,
  )
  await press(page, 'Add as payee')
  await page.locator('#BenAcVal', { hasText: 'Current' }).waitFor()
  // The payment went to a mobile number, yet the account number and IFSC typed before it must
  // reach the payee form.
  assert.deepEqual(await valuesOf(page, 'OTHAccNoConf', 'IfscCodeEnq__ifscCode'), ['445566778899', 'NRVB0000620'])
})

test('what is closed says so before anything is typed, and is asked again before the summary', async () => {
  await changeAtBank({ bank: { quickOpen: { IMPS: false, IntraTransfer: false } } })
  const page = await openLanding({ layout: 'phone' })
  // Launched directly, because `open` would wait for a screen that gives way to the menu here.
  await page.evaluate((screen) => morvane.util.launchScreen(screen), within as ScreenId)
  await read(page, /within halvern are closed/)
  await page.locator('#scr_UIUX_TransferMenu_main').waitFor()
  await isFree(page)
  await page.evaluate((screen) => morvane.util.launchScreen(screen), other as ScreenId)
  // The `$` shows that the list of closed ways ends there, so no other way is named as closed.
  await read(page, /closed at present: IMPS P2A$/)
  await typeLata(page)
  await page.check('#imps_acc_cb')
  await refused(page, /by IMPS P2A are closed/, read)
  await page.check('#neft_cb')
  // 'true' stands for closed in this answer, as the refusal for NEFT in the next line shows.
  await sandbox('next', { interface: 'QFTStatus', body: { status: { neftRtgsScheduler: 'true' } } })
  await refused(page, /by NEFT are closed/, read)
  // Where the question itself fails, the bank's own message is passed on, and there is still no
  // summary.
  await sandbox('next', { interface: 'QFTStatus', errors: [{ errorCode: 'X', errorMessage: 'Back at six' }] })
  await refused(page, /Back at six/, read)
  await typeIn(page, { OTHAccNo: ravi, OTHAccNoConf: ravi })
  await refused(page, /already among your payees/, read)
})

test('no summary comes before the bank has spoken of the IFSC, nor for an account changed meanwhile', async () => {
  const page = await openLanding({ layout: 'phone' })
  await open(page, other)
  await typeLata(page)
  // Filled without leaving the field, so Continue comes before the bank has been heard on this
  // IFSC and must wait for it.
  await page.fill('#IfscCodeEnq__ifscCode', 'NRVB0009999')
  await refused(page, /IFSC/)
  await typeIn(page, { IfscCodeEnq__ifscCode: 'HVRN0000001' })
  await refused(page, /halvern/)
  await typeIn(page, lata)

  // Keeps the bank's answer back, so that the account can change while it is being checked. What
  // is then released speaks of the old number and must not open a summary for the new one.
  const release = await holdAnswer('QFTBeneficiarycheck')
  await press(page, 'Continue')
  await page.locator('#mrvloader').waitFor()
  await typeUnderOverlay(page, ravi)
  await release()
  await isFree(page)
  await refused(page, /already among your payees/, read)
})

const typeUnderOverlay = (page: Page, account: string): Promise<void> =>
  page.locator('#OTHAccNo, #OTHAccNoConf').evaluateAll((fields: HTMLInputElement[], typed) => {
    // Setting `value` from a script fires no input or blur event, so the page is not told of the
    // change and has to read the fields again.
    for (const field of fields) field.value = typed
  }, account)

test('an account that this bank does not know stays to be corrected, and an NRE account is not for a resident to pay', async () => {
  const page = await openLanding({ layout: 'phone' })
  await open(page, within)
  const msgHdr = { rslt: 'OK' }
  // The header reports success but the kind of account is missing. That must not count as a good
  // account, so the customer is asked to try again.
  const withoutKind = { exServResp: { getCCAccountRelationshipRep: { msgHdr } }, MADPAcValresp: {} }
  await sandbox('next', { interface: 'SameBnkAccValidation', body: withoutKind })
  await page.fill('#QVMAccNo', kiran.QVMAccNo)
  // Tab leaves the field, and that alone starts the check; Continue is not pressed in this test.
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'QVMAccNo'), /try again/)
  await page.fill('#QVMAccNo', '10200100079999')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'QVMAccNo'), /no open account/)
  // The refused number must stay in the field, so that the customer can correct it instead of
  // typing it anew.
  assert.equal(await page.inputValue('#QVMAccNo'), '10200100079999')
  await page.fill('#QVMAccNo', '10200100077744')
  await page.keyboard.press('Tab')
  assert.match(await faultOf(page, 'QVMAccNo'), /Only customers with an NRE account/)
})
