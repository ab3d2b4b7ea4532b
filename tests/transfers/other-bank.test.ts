import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import { assertAccessible } from '../accessibility'
import { atBank, changeAtBank, isFree, pressBack, read, sandbox, sent, speakInOtherWords } from '../app'
import { isRefused } from '../fields'
import { press, signedInByFace, typeOtp } from '../steps'
import {
  ask,
  current,
  landlord,
  open,
  openLanding,
  ravi,
  reachLastButton,
  savings,
  send,
  spelt,
  type Wish,
} from './transfers'

await speakInOtherWords()

beforeEach(() => sandbox('reset', {}))

const screen = 'UIUX_TransferOther'
const root = `#scr_${screen}_main`
const named = ['extRefId', 'appId', 'tranMode', 'crIfscCode', 'payeeId', 'cdtrAcctId', 'txnAmt']
const customer =
  'mobile=919800000000 emailid=resident@example.in CustomerGroup=customer ucic=70010000 custucic=70010000'
const remitter = 'rmtrMbNb=919800000000 rmtrNm=Meera Krishnan rmtAcctProdType=1001'
const phone = { mobile: '919845012345', mmid: '9229134' }

test('the rent goes by NEFT once, after the terms, a wrong OTP, a locked one and two resends', async () => {
  const page = await openLanding()
  await page.clock.install()
  await open(page, 'UIUX_TransferMenu')
  await page.click('#OtherAcc')
  await page.click('#OtherBank')
  await page.locator('#fgp_benef_to_list_ul').waitFor()
  await assertAccessible(page, root)
  await page.fill('#searchPayee', ravi.slice(2, 8))
  assert.equal(await page.locator('#fgp_benef_to_list_ul button:visible').count(), 1)
  await ask(page, { from: savings, to: ravi, amount: '2500' })
  await page.locator('#summaryrow_main_div').waitFor()
  assert.match(
    await page.innerText('#summaryrow_main_div'),
    /2,500\.00[^]*1020010000111[^]*918273645501[^]*NRVB0000412[^]*NEFT[^]*rent/,
  )
  await press(page, 'Confirm with OTP')
  await isRefused(page, /accept the terms/)
  await press(page, 'Read the terms')
  await page.getByText('cannot cancel a transfer once it is sent').waitFor()
  await press(page, 'I agree')
  await assertAccessible(page, root)
  assert.equal((await sent('neftRtgsScheduler')).length, 0)

  await press(page, 'Confirm with OTP')
  await typeOtp(page, '654321')
  await press(page, 'Send the money')
  await read(page, /OTP/)
  await page.clock.fastForward(181_000)
  await press(page, 'New OTP')
  await page.locator('#otp_timeout', { hasText: /^1\d\d$/ }).waitFor()
  await typeOtp(page)
  const locked = { errorCode: 'OTP-LOCKSERVICE-FAILED', errorMessage: 'Locked for a while' }
  await sandbox('next', { interface: 'ConsumerValNProcess', errors: [locked] })
  await press(page, 'Send the money')
  await read(page, /Locked/)
  assert.deepEqual([await page.innerText('#otp_timeout'), await page.inputValue('#otp1')], ['0', ''])
  await press(page, 'New OTP')
  await page.locator('#otp_timeout', { hasText: /^1\d\d$/ }).waitFor()
  await typeOtp(page)
  await press(page, 'Send the money')
  await page.locator('#successrow_main_div').waitFor()
  const { transfers, accounts } = await atBank()
  assert.deepEqual([transfers.length, accounts[0]!.balance], [1, 7_500_00])
  assert.match(
    await page.innerText('#successrow_main_div'),
    new RegExp(`${ravi}[^]*Northriver[^]*${transfers[0]!.reference}[^]*7,500.00`),
  )

  const [first, again] = await sent('neftRtgsScheduler')
  assert.deepEqual(again!.body, first!.body)
  const payee = 'benId=P112 benCrtdTS=date benAcctype=Saving'
  assert.equal(
    spelt(first!.body, ...named),
    `GenOTP{${customer} ${payee}} RequestJson{initiateDigiOrderRequest{msgBdy{initiateOrderReq{` +
      `txnId=UNIQUE_TXN_REF_NO dbtrAcctId=${savings} cdtrAcctId=${ravi} acctNm=Ravi Kumar amt=2500.00 sndrIfsc=HLVN0001021 ` +
      'ccy=INR txnTp=NEFT pmtMd=NON_RECURRING pmtDesc=rent pmtTyp=BANK cstId=1 onDt=TXN_DATE finInstnId=NRVB0000412 ' +
      'nckNm=RAVI lmt=2500.00 acctTp=10 cdbtrNmAcctId=RAVI sndrNty=1 emailAdr=resident@example.in mobNb=919800000000 ' +
      `preventiveFRMReq{tranMode=NEFT crIfscCode=HLVN0001021 payeeId=${ravi} cdtrAcctId=${ravi} txnAmt=2500.00}}} ` +
      `msgHdr{extRefId=DIG appId=APP_ID}} ${payee} FRMTxn=y}`,
  )
})

test('an IMPS goes to the account of the very payee that was picked, or to a mobile number', async () => {
  const page = await openLanding({ layout: 'phone' })
  await signedInByFace(page)
  await open(page, screen)
  await ask(page, { to: landlord, amount: '2500', remarks: 'rent for May 2026' })
  const wrong = [{ errorCode: 'VAL-FAIL-MPIN', errorMessage: 'Incorrect MPIN' }]
  const button = await reachLastButton(page, 'MPIN')
  await sandbox('next', { interface: 'validateMpinFRS', errors: wrong })
  await button.click()
  await read(page, /Incorrect MPIN\s+Please look at your statement/)
  assert.equal(await page.evaluate(() => document.activeElement?.id), 'mpin1')
  assert.equal(await page.isVisible('#errorModal_main_div'), false, 'a wrong MPIN is nothing to report')
  await page.click('#mpinRow_main_div .modaltoggle')
  assert.match(await send(page, 'MPIN'), /564738291002[^]*HLV\d+[^]*IMPS/)
  await open(page, screen)
  await ask(page, { to: landlord, amount: '100', phone })
  await page.getByText(/check that it belongs to: Ravi Kumar/).waitFor()
  assert.match(await send(page, 'MPIN'), /\+91 9845012345\s+MMID 9229134[^]*7,400\.00/)
  assert.match(
    await page.evaluate(() => gCustomMessage),
    /Rs\.100\.00 from X+0111 to MMID XXXX134 and mobile number XXXXXXX345\.Ref No is HLV/,
  )

  const orders = (await sent('validateMpinFRS'))
    .slice(1)
    .map(({ body }) => `${String(body.valInterface)} ${spelt(body.RequestJson as object, ...named)}`)
  assert.deepEqual(orders, [
    `IMPS initiateDigiIMPSOrderRequest{msgBdy{rmtrAcctNb=${savings} amtTxn=2500.00 rmrks=Ravi Kumar rent for May 2026 ` +
      `cdMsgTyp=200 bnfcyIFSCCd=NRVB0000451 bnfcyAcctNb=${landlord} svcTyp=P2A bnfcyName=Ravi Kumar ${remitter} ` +
      `preventiveFRMReq{tranMode=P2A crIfscCode=NRVB0000451 payeeId=${landlord} cdtrAcctId=${landlord} txnAmt=2500.00}} ` +
      'msgHdr{extRefId=DIG appId=MOB}} benId=P113 benCrtdTS=date benAcctype=Current',
    `IMPSMMID initiateDigiIMPSOrderRequest{msgBdy{rmtrAcctNb=${savings} cdAcctMMIDBnf=9229134 cstMbNbBnf=9845012345 ` +
      `amtTxn=100.00 rmrks=rent cdMsgTyp=200 svcTyp=P2P bnfcyName=Ravi Kumar ${remitter} ` +
      `preventiveFRMReq{tranMode=P2P crIfscCode=NRVB0000451 payeeId=${landlord} cdtrAcctId=9845012345 txnAmt=100.00}} ` +
      'msgHdr{extRefId=DIG appId=APP_ID}} benId=P113 benCrtdTS=date',
  ])
})

test('what cannot be sent is refused with its reason, and reaches no summary', async () => {
  await changeAtBank({ user: 'resident', payees: { P114: { active: true, ifsc: 'NRVB0000999' } } })
  const page = await openLanding()
  await open(page, screen)
  const cases: [wish: Partial<Wish>, ...words: RegExp[]][] = [
    [{ mode: 'RTGS', amount: '199999.99' }, /RTGS is for ₹2,00,000/],
    [{ amount: '0.50', remarks: 'rent, May' }, /at least ₹1/, /cannot be used here: ,/],
    [{ amount: '', remarks: ' ' }, /enter the amount/],
    [{ amount: '500000.01' }, /not enough money.*₹0\.01$/],
    [{ to: '773311559904' }, /payee’s IFSC is not known/],
    [{ mode: 'IMPSP2A', phone: { mobile: '915845012345', mmid: '922913' } }, /valid mobile number/, /MMID/],
  ]
  for (const [wish, first, ...others] of cases) {
    await ask(page, { from: current, to: ravi, amount: '100', ...wish })
    // The bank's registers are no field's fault.
    await (wish.to ? read : isRefused)(page, first!)
    const lines = page.locator('#detailsrow_main_div .field-error')
    for (const words of others) await lines.filter({ hasText: words }).waitFor()
    assert.equal(await page.locator('#summaryrow_main_div').isVisible(), false)
    await pressBack(page)
  }
  assert.equal(await page.inputValue('#mob'), '915845012345', 'it stays, to be corrected')
  await ask(page, { from: current, to: ravi, mode: 'RTGS', amount: '500' })
  await isRefused(page, /RTGS is for/)
  await page.check('[name=transfermode_type][value=NEFT]')
  assert.equal(await page.locator('#amt[aria-invalid]').count(), 0, 'an NEFT takes that amount')
  await pressBack(page)
  for (const _branch of ['the payee’s', 'the customer’s'])
    await sandbox('next', { interface: 'LOVQueryDetail', drop: true })
  await ask(page, { from: current, to: ravi, mode: 'RTGS', amount: '200000' })
  await read(page, /could not check the payee/)
  await press(page, 'Continue')
  assert.match(await send(page), /2,00,000\.00[^]*RTGS/)
})

test('the form for another payee bears neither the refusals nor the account of the one before', async () => {
  const page = await openLanding()
  await open(page, screen)
  await ask(page, { from: current, to: ravi, amount: '0.50', remarks: 'rent, May' })
  await isRefused(page, /at least ₹1/)
  await pressBack(page)
  await page.locator('#fgp_benef_to_list_ul button', { hasText: landlord }).click()
  await isFree(page)
  assert.equal(await page.locator('[aria-invalid]').count(), 0)
  const typed = page.locator('#detailsrow_main_div input:is([type=text], [type=tel])')
  const kept = (await typed.evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value))).join('')
  assert.equal(kept, '91', 'nothing is kept of what was typed, whatever the form asks')
  await page.click('#selectacdrop')
  await page.getByRole('option').nth(2).waitFor()
  assert.equal(await page.getByRole('option').count(), 3, 'accounts alone can be chosen')
  assert.equal(await page.getByRole('option', { selected: true }).count(), 0)
})

test('an order that is scheduled or refused says so, and shows no receipt', async () => {
  const page = await openLanding()
  const declined = {
    initiateDigiIMPSOrderResponse: { msgHdr: { rslt: 'ERROR', error: { cd: '9', rsn: 'FRM rule 7' } } },
  }
  await changeAtBank({ bank: { clearingOpen: false } })
  const [menu, form] = ['#OtherBank.active', '#amt:visible']
  const cases: [to: string, reply: object | undefined, words: RegExp, leadsTo: string][] = [
    [ravi, undefined, /is scheduled/, menu],
    [ravi, { respSchedulerObj: { scheduledStatus: false } }, /could not schedule/, form],
    [
      landlord,
      declined,
      /failed\. Transaction declined by bank due to security reason\s+Please look at your statement/,
      menu,
    ],
  ]
  for (const [to, body, words, leadsTo] of cases) {
    await open(page, screen)
    await ask(page, { from: savings, to, amount: '2500' })
    const button = await reachLastButton(page)
    if (body) await sandbox('next', { interface: 'ConsumerValNProcess', body })
    await button.click()
    await read(page, words)
    await page.locator(leadsTo).waitFor()
    await isFree(page)
  }
  const { transfers, accounts } = await atBank()
  assert.deepEqual([transfers.map(({ status }) => status), accounts[0]!.balance], [['scheduled'], 10_000_00])
})

test('of two payees with one name, the one who was handed over is paid', async () => {
  const page = await openLanding()
  await open(page, 'UIUX_ManageBeneficiary')
  await page.locator('[rowno]:visible', { hasText: landlord }).locator('.payee-pay').click()
  await page.locator('#detailsrow_main_div').waitFor()
  await isFree(page)
  await page.click('#selectacdrop')
  await page.locator('#fgp_selaccnumberlist_ul li', { hasText: savings }).click()
  await isFree(page)
  await page.fill('#amt', '10')
  await page.fill('#desc', 'rent')
  await press(page, 'Continue')
  assert.match(await send(page), new RegExp(landlord))
  assert.deepEqual(
    (await atBank()).transfers.map(({ road, to }) => [road, to]),
    [['IMPS', landlord]],
  )
})

test('a list that did not come is not told as an empty one; a minor reads the limits first', async () => {
  const page = await openLanding({}, 'minorplus')
  await sandbox('next', {
    interface: 'choosebeneficiary',
    errors: [{ errorCode: 'X', errorMessage: 'Payees are closed' }],
  })
  await open(page, screen)
  await read(page, /Payees are closed/)
  await page
    .locator('#minorlimits_row_main_div', { hasText: '5,000' })
    .getByRole('button', { name: 'Continue' })
    .click()
  assert.equal(await page.locator('#nobenef_row_main_div').isVisible(), false)
  await press(page, 'Try again')
  await page.locator('#nobenef_row_main_div').waitFor()
  await pressBack(page)
  await page.locator('#scr_UIUX_TransferMenu_main').waitFor()
})

test('the card in view is the account that pays, also after going on while the cards still moved', async () => {
  const page = await openLanding({ layout: 'phone' })
  await open(page, screen)
  await ask(page, { to: ravi, amount: '100' })
  await page.locator('#summaryrow_main_div').waitFor()
  await pressBack(page)
  const cards = page.locator('#fgp_fromacc_list_ul')
  // A slow phone: the cards have not begun to move when the summary takes their place.
  await cards.evaluate((list) => void (list.scrollTo = () => void Reflect.deleteProperty(list, 'scrollTo')))
  await page.click('.deck-next')
  await isFree(page)
  await press(page, 'Continue')
  await page.locator('#summaryrow_main_div').waitFor()
  const paying = await page.innerText('#fromacc_num')
  assert.notEqual(paying, savings)
  await pressBack(page)
  const { x, width } = (await cards.locator('li', { hasText: paying }).boundingBox())!
  assert.ok(x >= 0 && x + width <= page.viewportSize()!.width, 'its card is in view')
  await press(page, 'Continue')
  await send(page)
  assert.equal((await atBank()).transfers[0]!.from, paying)
})
