/*
 * Follows the life cover from its gate through application, payment and activation to the
 * certificate, and then breaks that chain at different points. One interface carries the gate's
 * question, the application and the activation, so the order of its requests shows how far a
 * journey got. The tests compare those requests with the entries in the accounts, to prove that a
 * repeated step does not take the premium twice. Replies queued with "next" meet the coming
 * request of their interface, so the moment of queueing decides which step fails.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import { format, subYears } from 'date-fns'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { allAnswered, atBank, changeAtBank, isFree, read, sandbox, sent } from '../app'
import { enter, isRefused } from '../fields'
import { neverTwice, readUnknown } from '../orders'
import { press } from '../steps'
import { savings, second, signInAgain } from '../transfers/transfers'
import {
  arrive,
  bodies,
  openLifeCover,
  openMenu,
  phone,
  pickAccount,
  premiumsPaid,
  signByOtp,
  toLastButton,
} from './insurance'

beforeEach(() => sandbox('reset', {}))

/**
 * Bodies under this name differ by their content: the gate sends FetchDataReq, the activation
 * sends updatePolicy, and the application is a flat record.
 */
const records = 'PMJJBYInsuranceInsert'
const debits = (): Promise<number> => premiumsPaid('PMJJBY')
/** Order and all. */
const same = (found: unknown, expected: object): void =>
  assert.equal(JSON.stringify(found, undefined, 1), JSON.stringify(expected, undefined, 1))

/**
 * Types just the path to the fields that are read; the rest is compared as JSON.
 */
interface Debit {
  readonly RequestJson: {
    readonly initiateDigiOrderRequest: {
      readonly msgHdr: object
      readonly msgBdy: { readonly initiateOrderReq: { readonly preventiveFRMReq: Record<string, string> } }
    }
  }
}

test('the life cover is applied for, paid once and activated, and its certificate is mailed, filed and saved', async () => {
  // Nothing of this can be typed there, by its length and its signs: what the bank itself has recorded is taken.
  const nominee = 'Anjali K. Venkataraman Krishnan'
  await changeAtBank({ user: 'resident', nomineeNames: { [savings]: nominee } })
  const page = await openLifeCover()
  // Taken before the purchase, as the source of the expected values below.
  const { number, name, mobile, email, born, pan, gender, address, accounts } = await atBank()
  // A name that somebody has typed stays, and gets nothing of another person.
  await enter(page, { nom_name: 'Lata Rao' })
  await pickAccount(page)
  const typed = ['nom_name', 'nom_dob', 'nom_addr'].map((id) => page.inputValue(`#${id}`))
  assert.deepEqual(await Promise.all(typed), ['Lata Rao', '', ''])
  // What was typed, and then what was recorded, is taken out again: the account's nominee comes back.
  for (let time = 0; time < 2; time += 1) {
    // The first round clears the typed "Lata Rao", the second the recorded name that the first
    // round brought in. Both must end with the account's nominee.
    await enter(page, { nom_name: '' })
    await pickAccount(page)
  }
  await page.locator('#minorChkbx_option_N:checked').waitFor({ state: 'attached' })
  await assertAccessible(page)
  await press(page, 'Continue')
  // Without the terms accepted this must be refused. Agreeing in the terms' own window then counts
  // as ticking the box.
  await press(page, 'Confirm with OTP')
  await isRefused(page, /accept the terms/)
  await press(page, 'Read the terms')
  await press(page, 'I agree')
  await press(page, 'Confirm with OTP')
  // A wrong OTP first: it must lead to a message and leave room for a second signature.
  await (await signByOtp(page, '111111')).click()
  await read(page, /OTP/)
  // Listening starts before the payment, because the filing follows without another press and its
  // reply could otherwise slip by. It is awaited below, once the policy shows as active.
  const filed = page.waitForResponse((reply) => reply.request().postData()?.includes('Dms_Application') === true)
  await (await signByOtp(page)).click()
  await page.locator('#policyActive').waitFor()
  assert.deepEqual(await page.locator('#accNoCnfrm, #prmAmtCnfrm').allInnerTexts(), ['436.00', savings])
  await filed

  // The id is the customer number, six characters of the app's date string and six zeros. The date
  // comes from the page, whose clock may have been moved out of May while that of this process was
  // not.
  const id = `${number}${await page.evaluate(() => morvane.app.getCurrentDateTimeString().slice(2, 8))}000000`
  const { policies, filedDocuments } = await atBank()
  // The gate's question comes first and is skipped. Whatever follows the activation lands in
  // "more", which must turn out empty.
  const [, application, update, ...more] = await bodies(records)
  // Compared as JSON text, so a field that moves to another position fails the test just like a
  // wrong value.
  same(application, {
    applicationId: id,
    customerId: number,
    customerName: name,
    accountNumber: savings,
    amount: '436',
    dob: format(born, 'yyyy-MM-dd'),
    mobileNumber: mobile,
    email,
    panNumber: pan,
    state: address.state,
    city: address.city,
    country: await page.evaluate(() => gCustomerContext.cntry),
    pincode: '560038',
    addressLine1: address.lines[0],
    addressLine2: address.lines[1],
    addressLine3: address.lines[2],
    gender,
    nomineeName: nominee,
    nomineeRelation: 'Spouse',
    nomineeDob: format(subYears(new Date(), 31), 'dd-MMM-yyyy'),
    nomineeMinor: 'No',
    appointeeName: '',
    appointeeRelation: '',
    nomineeAddress: [...address.lines, address.state, address.city, '560038'].join(','),
    debitAccount: savings,
    creditAccount: savings,
  })
  const [debit, ...repeated] = await bodies<Debit>('PMJJBYTransferOwn')
  const { msgHdr, msgBdy } = debit!.RequestJson.initiateDigiOrderRequest
  const { preventiveFRMReq } = msgBdy.initiateOrderReq
  // preventiveFRMReq is taken over from the request itself here; chosen fields of it are checked
  // on their own below.
  const initiateOrderReq = {
    txnId: 'UNIQUE_TXN_REF_NO',
    dbtrAcctId: savings,
    cdtrAcctId: '',
    dbtrNm: name,
    acctNm: name,
    amt: '436',
    ccy: 'INR',
    txnTp: '4',
    pmtMd: 'NON_RECURRING',
    pmtDesc: `${id}/${name}/PMJJBY`,
    pmtTyp: 'BANK',
    cstId: '1',
    onDt: 'TXN_DATE',
    finInstnId: '1',
    lmt: '436',
    acctTp: '10',
    brnchNm: accounts[0]!.branch.name,
    brnchAddr: '',
    bnkNm: 'Halvern',
    preventiveFRMReq,
  }
  // The premium of 436 is split: 41 goes out as the commission, which leaves 395. The order itself
  // still names the full 436.
  same(debit, {
    GenOTP: {
      mobile,
      emailid: email,
      CustomerGroup: 'customer',
      ucic: number,
      custucic: number,
      benId: '',
      benCrtdTS: '',
    },
    ApplicationId: id,
    limitCheck: false,
    RequestJson: {
      initiateDigiOrderRequest: { msgBdy: { initiateOrderReq }, msgHdr },
      commissionAccount: { cdtrAcctId: '', txnAmt: '41' },
    },
  })
  assert.deepEqual([preventiveFRMReq.avgTxnAmt, preventiveFRMReq.payeeName], ['41', name])
  // Only the 395 is taken off here: 10,000 less 395 gives 9605.
  assert.equal(preventiveFRMReq.avlBal, String(10_000 - 395))
  // These four have to close the record, in this order.
  same(Object.entries(preventiveFRMReq).slice(-4), [
    ['drAccountId', savings],
    ['cdtrAcctId', ''],
    ['txnAmt', '395'],
    ['ApplicationId', id],
  ])
  // The activation must name the transaction that the bank holds as the payment, which ties the
  // policy to its premium.
  const fundTxnId = policies.PMJJBY.paidBy
  same(update, { updatePolicy: { customerId: number, applicationId: id, fundTxnId, policyStatus: 'Active' } })
  // Nothing was sent beyond the three records and the one transfer, and the account was debited
  // once.
  assert.deepEqual([more, repeated, await debits()], [[], [], 1])
  assert.equal((await sent('PmjjbyDmsReport', 'SendMailtoAcc', 'Dms_Application')).length, 3)
  assert.match(filedDocuments.join(), /^INSURANCE_COPY__\d{14}\.pdf$/)

  const [saved] = await Promise.all([page.waitForEvent('download'), page.click('#downloadReceipt')])
  assert.match(saved.suggestedFilename(), /^PMJJBY_.*\.pdf$/)
  await press(page, 'Done')
  // With an active policy the gate turns the customer away instead of opening the form.
  await page.click('#pmjjbyRow_ul button')
  await read(page, /already covered/)
})

/** On a phone: the premium is taken, and the activation of its policy fails. */
async function payWithoutPolicy(): Promise<Page> {
  await changeAtBank({ user: 'resident', nomineeNames: { [savings]: 'Arjun K. Rao' } })
  const page = await openLifeCover(phone)
  await pickAccount(page)
  await press(page, 'Continue')
  const pay = await toLastButton(page)
  // Queued only now, because Continue has already sent the application through the same interface.
  // Any earlier, and the error would hit the application instead of the activation.
  await sandbox('next', { interface: records, errors: [{ errorCode: 'DB-1', errorMessage: 'Locked' }] })
  await pay.click()
  await page.locator('#activationPending').waitFor()
  return page
}

test('a premium whose policy was not activated stays paid: only the activation is repeated, also on a later visit', async () => {
  const page = await payWithoutPolicy()
  const { paidBy } = (await atBank()).policies.PMJJBY
  assert.equal(await page.innerText('#txnid_no'), paidBy)
  // Clicked through the DOM, so it works even if the element is hidden, and does nothing if there
  // is none. The counts at the end show that it brought no second payment.
  await page.evaluate(() => document.getElementById('regenerate')?.click())

  // Leaving and coming back through the gate must lead to the activation of the paid policy, not
  // to a new application.
  await press(page, 'Close')
  await page.click('#pmjjbyRow_ul button')
  await arrive(page, 'UIUX_PMJJBYInsurance')
  await press(page, 'Activate the policy')
  await page.locator('#policyActive').waitFor()
  assert.equal((await atBank()).policies.PMJJBY.status, 'Active')
  assert.deepEqual([(await sent('PMJJBYTransferOwn')).length, await debits()], [1, 1])
})

test('a paid premium is known at the next sign-in: the phone activates its policy, another device warns of it', async () => {
  const page = await payWithoutPolicy()

  // A separate page on the site's layout, without what the phone has kept. It can know of the
  // earlier application only from the bank, and it points to the statement.
  const elsewhere = await openLifeCover()
  await elsewhere.getByText('You have begun this application before').waitFor()
  await press(elsewhere, 'Account statement')
  await elsewhere.locator('[rowno]:visible', { hasText: 'PMJJBY' }).first().waitFor()

  // Until the end of May, when nobody else gets in.
  const today = new Date()
  // Picks the 20 May still to come: in March it is this year's, and from June on, when the month
  // is above 4, next year's. The clock has to move before the sign-in, so that the new session
  // starts in May.
  await page.clock.setSystemTime(new Date(today.getFullYear() + Number(today.getMonth() > 4), 4, 20))
  await signInAgain(page)
  await page.evaluate(() => morvane.app.pmjjbyInsurance())
  await arrive(page, 'UIUX_PMJJBYInsurance')
  await press(page, 'Activate the policy')
  await page.locator('#policyActive').waitFor()
  assert.deepEqual([(await sent('PMJJBYTransferOwn')).length, await debits()], [1, 1])
})

test('an application and an activation whose answers get lost are sent again as they were, the premium never', async () => {
  const page = await openLifeCover()
  await pickAccount(page)
  // Continue sends the application, so the lost answer is that of the application. The Continue
  // inside toLastButton then sends it again.
  await sandbox('next', { interface: records, drop: true })
  await press(page, 'Continue')
  await read(page, /did not work/)
  const pay = await toLastButton(page)
  await sandbox('next', { interface: records, drop: true })
  await pay.click()
  await page.locator('#activationPending').waitFor()
  await press(page, 'Activate the policy')
  await page.locator('#policyActive').waitFor()
  // Expected are five records: the gate, the application twice and the activation twice.
  const [, application, repeated, activation, ...again] = await bodies(records)
  // The repeats must match the first sendings to the letter, with nothing after them. A new id,
  // for example, would show up here.
  same([repeated, ...again], [application!, activation!])
  assert.deepEqual([Object.keys(activation!), await debits()], [['updatePolicy'], 1])
})

test('a declined premium is tried again with a new OTP, three times at most', async () => {
  for (const retries of [2, 3]) {
    // The hook before each test runs once for both rounds, so the second needs a reset of its own.
    await sandbox('reset', {})
    // Just the first premium is declined; a second attempt would succeed if it were allowed.
    await changeAtBank({ bank: { premiumsToDecline: 1 } })
    await changeAtBank({ user: 'resident', policies: { PMJJBY: { retries } } })
    const page = await openLifeCover()
    await pickAccount(page)
    await (await toLastButton(page)).click()
    await read(page, /security reason/)
    await press(page, 'Try again')
    if (retries === 2) {
      await (await signByOtp(page)).click()
      await page.locator('#policyActive').waitFor()
    } else {
      await read(page, /Retry Time Exceeded/)
      await arrive(page, 'UIUX_ApplyInsurance')
    }
    const tried = [(await atBank()).policies.PMJJBY.retries, (await sent('PMJJBYTransferOwn')).length, await debits()]
    // Starting at 2, the decline leaves one more try: two transfers, one debit, count 3. Starting
    // at 3, the one transfer is declined and no other may follow, so nothing is debited.
    assert.deepEqual(tried, retries === 2 ? [3, 2, 1] : [3, 1, 0])
    await page.close()
  }
})

test('nothing is applied for past a silent gate, without a premium, or with the nominee of another account', async () => {
  const page = await openMenu()
  // Two kinds of silence: no answer at all, and an answer whose status is null. Neither may count
  // as permission.
  for (const silence of [{ drop: true }, { body: { status: null } }]) {
    await sandbox('next', { interface: records, ...silence })
    await page.click('#pmjjbyRow_ul button')
    await read(page, /./)
  }
  assert.equal(await page.locator('#scr_UIUX_PMJJBYInsurance_main').count(), 0)

  // As the search opens it: the screen asks the gate itself.
  await sandbox('next', { interface: 'PMJJBYPremiumAmount', body: { Details: { premium: '' } } })
  // Opens the screen without its menu row, so the gate's question has to come from the screen.
  await page.evaluate(() => morvane.util.launchSubScreen('UIUX_PMJJBYInsurance', 'subLaunchDiv_col_col_div'))
  await read(page, /did not work/)
  await pickAccount(page)
  // The form must not go on without a premium, even with an account picked. "Try again" then loads
  // it, as the empty reply was good for one request.
  await press(page, 'Continue')
  await read(page, /could not load the premium/)
  await press(page, 'Try again')
  await isFree(page)
  await allAnswered(page)

  const none = { msgHdr: { rslt: 'ERROR', error: [{ rsn: 'Nominee Not maintained for the Account' }] } }
  // The bank answers, but has no nominee for the account. The fields then stay empty, and Continue
  // marks all four instead of using details from the earlier pick.
  await sandbox('next', { interface: 'GetDigiNomineeDetails', body: { getDigiNomineeDetailsRep: none } })
  await pickAccount(page)
  await read(page, /No nominee is recorded/)
  await press(page, 'Continue')
  await isRefused(page, /fill this in/)
  assert.equal(
    await page.locator('#nom_name, #nom_dob, #nom_relation, #nom_addr').and(page.locator('.input-error')).count(),
    4,
  )
  // Three questions to the gate, two from the row and one from the screen itself. An application
  // would add its own field names to this list.
  assert.deepEqual((await bodies(records)).flatMap(Object.keys), ['FetchDataReq', 'FetchDataReq', 'FetchDataReq'])
})

test('after an unknown outcome the phone leads to the statement of the paying account', async () => {
  const page = await openLifeCover(phone)
  // Leaves another account behind as the statement's stored choice. The statement must
  // nevertheless open on the account that paid.
  await page.evaluate(() => {
    const accNum = gCustomerContext.CurrentAccount[0]!.acctId
    morvane.app.storeContent('AccountStmntscreen', JSON.stringify({ accNum }))
  })
  await pickAccount(page)
  await press(page, 'Continue')
  const pay = await toLastButton(page)
  // The answer arrives but cannot be read, so the app cannot tell whether the premium was taken.
  await sandbox('next', { interface: 'ConsumerValNProcess', garbled: '<html>' })
  await pay.click()
  await readUnknown(page)
  await press(page, 'Account statement')
  await arrive(page, 'UIUX_BankStatement')
  assert.match(await page.innerText('#scr_UIUX_BankStatement_main'), new RegExp(savings))
})

neverTwice({
  order: 'the premium of the life cover',
  reach: async () => {
    const page = await openLifeCover()
    // Pays from the other account, with a date of birth typed after the pick.
    await pickAccount(page, second)
    await enter(page, { nom_dob: '05-Mar-1990' })
    return toLastButton(page)
  },
  carriedBy: 'ConsumerValNProcess',
  timesDone: debits,
  // The gate still finds the policy inactive, and would let the customer pay again.
  shows: async (page) => {
    await press(page, 'Close')
    await page.click('#pmjjbyRow_ul button')
    await arrive(page, 'UIUX_PMJJBYInsurance')
    await page.locator('#unknownrow_main_div').waitFor()
  },
  found: { by: 'Account statement', as: /PMJJBY/ },
})
