/*
 * Fills in the transfer form in a browser while the sandbox plays the bank, and judges the result
 * by the messages shown, the balance at the bank and the text of the request sent. Picking a payee
 * sets off `SameBnkAccValidation` and picking an account sets off `RestrictionCheckIface`, so an
 * answer to be held or failed has to be arranged before the click that asks for it. Changes made
 * to the payees at the bank last until the reset before the next test.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import {
  allAnswered,
  atBank,
  changeAtBank,
  expectError,
  holdAnswer,
  isFree,
  pressBack,
  read,
  sandbox,
  sent,
  speakInOtherWords,
} from '../app'
import { faultOf } from '../fields'
import { pickUnanswered, signedInByFace } from '../steps'
import { anita, ask, open, openLanding, savings, second, send, spelt } from './transfers'

await speakInOtherWords()

// The first test moves payee P111 to another account, while later ones look for that payee under
// ANITA's own number, so each test must start from a fresh bank.
beforeEach(() => sandbox('reset', {}))

const screen = 'UIUX_TransferWithin'
const arjun = '1020010000221'
/**
 * Amount, remarks and payee name are fixed in this text, so it fits an order of 2500 for rent to
 * ANITA and no other. Account, branch and reference differ between the layouts and are passed in.
 */
const order = (to: string, branch: string, reference: string): string =>
  `initiateDigiOrderRequest{msgBdy{initiateOrderReq{txnId=UNIQUE_TXN_REF_NO dbtrAcctId=${savings} cdtrAcctId=${to} ` +
  'dbtrNm=Meera Krishnan acctNm=ANITA amt=2500.00 ccy=INR txnTp=3 pmtMd=NON_RECURRING pmtDesc=rent pmtTyp=BANK cstId=1 ' +
  `onDt=TXN_DATE finInstnId=HLVN0000001 lmt=2500.00 acctTp=10 brnchNm=${branch} brnchAddr=${branch} bnkNm=Halvern ` +
  `preventiveFRMReq{txntp=IntraTransfer crIfscCode=HLVN0000001}}} msgHdr{extRefId=${reference}}}`
const named = ['extRefId', 'txntp', 'crIfscCode']

test('money for another customer of the bank arrives there', async () => {
  await changeAtBank({ user: 'resident', payees: { P111: { account: arjun } } })
  const page = await openLanding()
  await open(page, screen)
  await ask(page, { to: arjun, amount: '', remarks: 'May’s rent २०२६' })
  // Three faults are left in at once: no account, no amount, and an apostrophe in the remarks. The
  // last pattern ends right after a straight apostrophe, so the curly one typed must be named in
  // that form and the Devanagari digits must not be named at all.
  for (const [field, words] of [
    ['selectacdrop', /account to pay from/],
    ['amt', /enter the amount/],
    ['desc', /cannot be used here: '$/],
  ] as const)
    assert.match(await faultOf(page, field), words, 'one press tells all that is missing')
  expectError(page, /ERR_INTERNET_DISCONNECTED/)
  await page.context().setOffline(true)
  // The screen is opened while the connection is down, so it is the opening that has to fail with
  // a message; the same call must then work once the connection is back.
  await open(page, screen)
  await read(page, /check your connection/)
  await page.context().setOffline(false)
  await open(page, screen)
  await ask(page, { from: savings, to: arjun, amount: '2500' })
  assert.match(await send(page), /Anita Rao\s+1020010000221[^]*HLV\d+[^]*7,500\.00/)
  // This looks at the receiver's side, because a receipt shown to the payer does not prove that
  // the money arrived.
  assert.equal((await atBank('face')).accounts[0]!.balance, 12_500_00)
  const [request] = await sent('IntraTransfer_Req', 'IntraTransfer')
  assert.equal(
    spelt(request!.body, ...named),
    'GenOTP{mobile=919800000000 emailid=resident@example.in CustomerGroup=customer ucic=70010000 custucic=70010000 ' +
      `benId=P111 benCrtdTS=date} RequestJson{${order(arjun, 'HALVERN BANK LIMITED', 'DIG')}}`,
  )
})

test('the form is filled in while the bank is asked of payee and account, and goes on by one press', async () => {
  const page = await openLanding()
  await open(page, screen)
  // Both answers are held before the form is touched; otherwise they could arrive before Enter,
  // and the test would no longer show that one early press is remembered.
  const answers = [await holdAnswer('SameBnkAccValidation'), await holdAnswer('RestrictionCheckIface')]
  await page.locator('#fgp_benef_to_list_ul button', { hasText: anita }).click()
  await pickUnanswered(page, 'selectacdrop', savings)
  await page.fill('#amt', '2500')
  await page.fill('#desc', 'rent')
  await page.press('#desc', 'Enter')
  for (const release of answers) {
    // The first round finds no summary with two answers open, the second finds none with one still
    // open. The summary may come after the second release, with no further press.
    assert.equal(await page.isVisible('#summaryrow_main_div'), false)
    await release()
  }
  await page.locator('#summaryrow_main_div', { hasText: '2,500.00' }).waitFor()
})

test('what the bank has against the account is told once, however often that was chosen, and before any summary', async () => {
  const page = await openLanding()
  await open(page, screen)
  await page.locator('#fgp_benef_to_list_ul button', { hasText: anita }).click()
  const answers: (() => Promise<unknown>)[] = []
  // The first account is picked again at the end, so the same restriction is answered twice for it
  // and once for the other: three answers, one message.
  for (const account of [savings, second, savings]) {
    answers.push(await holdAnswer('RestrictionCheckIface', { body: { RestCheckVal: 'Restricted' } }))
    await pickUnanswered(page, 'selectacdrop', account)
  }
  // More than it holds: the balances are fetched anew meanwhile.
  await page.fill('#amt', '99999999')
  await page.fill('#desc', 'rent')
  await page.press('#desc', 'Enter')
  for (const release of answers) await release()
  await allAnswered(page)
  await read(page, /restricted this account/)
  // `count` looks once and does not wait, so it means something only after all answers are in. A
  // second message or a summary would make it more than 0.
  assert.equal(await page.locator('#popup_container, #summaryrow_main_div:visible').count(), 0)
})

test('a payee who has gone meanwhile is not paid, and the next order bears the ids of its own payee', async () => {
  await changeAtBank({ user: 'resident', payees: { P115: { active: true } } })
  const page = await openLanding({ layout: 'phone' })
  await signedInByFace(page)
  await page.click('#transfer-id')
  await page.getByRole('button', { name: 'To one of your payees' }).click()
  await page.getByRole('button', { name: 'Account with halvern' }).click()
  const joseph = page.locator('#fgp_benef_to_list_ul button', { hasText: 'JOSEPH' })
  // The list has to be on the screen before the payee is switched off at the bank; a list fetched
  // later would have no JOSEPH to click.
  await joseph.waitFor()
  await changeAtBank({ user: 'resident', payees: { P115: { active: false } } })
  await joseph.click()
  await read(page, /not in your list of payees/)
  await ask(page, { to: anita, amount: '2500' })
  await send(page, 'MPIN')
  const [request] = await sent('validateMpinFRS')
  // The ids must be those of P111. P115, picked first and turned down, must leave no trace in the
  // order.
  assert.equal(
    spelt(request!.body.RequestJson as object, ...named),
    `${order(anita, 'Bengaluru, Indiranagar', 'SERVER_TXN_REF_NO')} benId=P111 benCrtdTS=date`,
  )
})

test('an NRE payee is not paid by a resident, and the kind of a payee’s account is never guessed', async () => {
  await changeAtBank({ user: 'resident', payees: { P115: { active: true, account: '10200100077744' } } })
  const page = await openLanding({ layout: 'phone' })
  await open(page, screen)
  const failure = {
    interface: 'SameBnkAccValidation',
    errors: [{ errorCode: 'X', errorMessage: 'Accounts are closed' }],
  }
  // The failure is set for the next request alone, which is the check that follows the click on
  // JOSEPH.
  await sandbox('next', failure)
  await page.locator('#fgp_benef_to_list_ul button', { hasText: 'JOSEPH' }).click()
  await isFree(page)
  await page.fill('#amt', '10')
  await page.fill('#desc', 'gift')
  // The failed check does not block the form, but the kind of account is still unknown here, and
  // going on must end in the refusal rather than in a summary.
  await page.getByRole('button', { name: 'Continue' }).click()
  await read(page, /only receive money from another NRE account/)

  await pressBack(page)
  // This time the check is answered, so the same payee is turned down at the click, before an
  // amount is entered, and the list stays open for another choice.
  await page.locator('#fgp_benef_to_list_ul button', { hasText: 'JOSEPH' }).click()
  await read(page, /Only customers with an NRE account/)
  await page.locator('#fgp_benef_to_list_ul button', { hasText: 'ANITA' }).waitFor()
})
