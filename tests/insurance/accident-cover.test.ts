/*
 * Buys the accident cover in a real browser against a sandbox bank, then compares the requests
 * that the bank received with what was typed. Balances are set in hundredths: 1999 is 19.99, just
 * short of the premium of 20. The screen is reached through the gate function, and the shared
 * steps lead from there to a last button that the test itself presses. Replies that should fail
 * are queued just before the press that uses them up. The bank's state is reset before each test,
 * so counts of requests start at zero.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, changeAtBank, read, sandbox, sent, speakInOtherWords } from '../app'
import { faultOf } from '../fields'
import { answerLost } from '../orders'
import { press } from '../steps'
import { savings, second } from '../transfers/transfers'
import {
  arrive,
  bodies,
  openLifeCover,
  openMenu,
  pickAccount,
  premiumsPaid,
  signByOtp,
  toLastButton,
} from './insurance'

await speakInOtherWords()

beforeEach(() => sandbox('reset', {}))

const askGate = (page: Page): Promise<void> => page.evaluate(() => morvane.app.pmsbyInsurance())
async function openAccidentCover(): Promise<Page> {
  const page = await openMenu()
  // The menu does not show a row for this cover, so the gate is called from within the page
  // instead of by a click.
  assert.equal(await page.isVisible('#pmsbyRow_ul'), false)
  await askGate(page)
  await arrive(page, 'UIUX_PMSBYInsurance')
  return page
}

interface Debit {
  readonly RequestJson: {
    readonly initiateDigiOrderRequest: {
      readonly msgBdy: {
        readonly initiateOrderReq: Record<string, unknown> & { readonly preventiveFRMReq: Record<string, string> }
      }
    }
  }
}

test('the accident cover of a child’s nominee goes to its collection account, and the gate then offers the certificate', async () => {
  // The screen opens while the account holds 19.99, and the balance is raised before the account
  // is picked. The pick must therefore go by the balance of that moment, not by the one known at
  // opening.
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 1999 } } })
  const page = await openAccidentCover()
  await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 10_000_00 } } })
  await pickAccount(page)
  // The checked "N" shows that the recorded nominee has been filled in. Typing before that could
  // race with the details still arriving. "attached" is enough, as the input itself need not be
  // visible.
  await page.locator('#minorChkbx_option_N:checked').waitFor({ state: 'attached' })
  assert.match(await page.inputValue('#nom_dob'), /^\d\d-[A-Z][a-z]{2}-\d{4}$/)
  // Five years back makes the nominee a child, which calls for an appointee. The date is typed
  // with a numeric month and normalised: 05-03-2020 is sent as 05-Mar-2020.
  await page.fill('#nom_dob', `05-03-${new Date().getFullYear() - 5}`)
  await page.locator('#nom_dob').blur()
  await page.fill('#appointee_name', 'Lata Rao')
  await page.selectOption('#appointee_rltn', 'Mother')
  // Another account may pay: the nominee stays the one whom the customer has entered.
  for (const account of [second, savings]) await pickAccount(page, account)
  const pay = await toLastButton(page)
  // Queued after the form is done, so that it meets the first payment attempt. That attempt fails
  // on its OTP, and a second signature has to carry the payment.
  await sandbox('next', { interface: 'ConsumerValNProcess', body: { otpdetails: { Status: 'F' } } })
  await pay.click()
  await read(page, /OTP/)
  const refused = { addDocumentRep: { msgHdr: { rslt: 'ERROR', error: [{ rsn: 'The store is full' }] } } }
  // Filing the document fails after the premium is paid. The message must then say both that the
  // policy is active and why the filing failed.
  await sandbox('next', { interface: 'Dms_Application', body: refused })
  await (await signByOtp(page)).click()
  await read(page, /policy is active.*The store is full/)

  // The first request to this interface is skipped; the application is the second.
  const [, application] = await bodies('PMSBYInsuranceInsert')
  const { gender, nomineeDob, nomineeMinor, appointeeName, appointeeRelation, applicationId } = application!
  assert.equal(nomineeDob, `05-Mar-${new Date().getFullYear() - 5}`)
  assert.deepEqual([gender, nomineeMinor, appointeeName, appointeeRelation], [undefined, 'Yes', 'Lata Rao', 'Mother'])
  const [{ RequestJson }] = (await bodies<Debit>('PMSBYTransferOwn')) as [Debit]
  const { cdtrAcctId, txnTp, amt, preventiveFRMReq } = RequestJson.initiateDigiOrderRequest.msgBdy.initiateOrderReq
  // Unlike the life cover's debit, this one has no commission part beside the order: the whole 20
  // goes to one account.
  assert.deepEqual(Object.keys(RequestJson), ['initiateDigiOrderRequest'])
  assert.deepEqual([cdtrAcctId, txnTp, amt, preventiveFRMReq.avgTxnAmt], ['999900000020', '3', '20', '20'])
  // The balance reported is the one after the debit: 10,000 less 20 gives 9980.
  assert.equal(preventiveFRMReq.avlBal, String(10_000 - 20))
  assert.equal((await bodies<{ mailReq: { module: string } }>('SendMailtoAcc'))[0]?.mailReq.module, 'PMSBY')

  await press(page, 'Done')
  await arrive(page, 'UIUX_ApplyInsurance')
  await askGate(page)
  // The wait for the download starts before the press, or a quick download could be missed.
  await Promise.all([page.waitForEvent('download'), press(page, 'Download the certificate')])
  await arrive(page, 'UIUX_ApplyInsurance')
  const asked = await bodies<{ reportData: { params: object } }>('PmsbyDmsReport')
  assert.deepEqual(asked.at(-1)?.reportData.params, { APPLICATION_ID: applicationId })
  // The premium was asked for once, so the second pass through the gate went to the certificate
  // without asking again, and the download flag is down afterwards.
  assert.deepEqual([(await sent('PMSBYPremiumAmount')).length, await page.evaluate(() => PMSBYDOWNFLAG)], [1, false])
})

test('an account that does not cover the premium says so when it is chosen', async () => {
  // Each balance is one hundredth short: 19.99 against 20, and 435.99 against 436.
  for (const [open, balance] of [
    [openAccidentCover, 1999],
    [openLifeCover, 435_99],
  ] as const) {
    await changeAtBank({ user: 'resident', accounts: { [savings]: { balance, hold: 0 } } })
    const page = await open()
    await pickAccount(page)
    assert.match(await faultOf(page, 'AccNo_opener'), /not enough/)
    await press(page, 'Continue')
    await page.locator('#AccNo_opener:focus').waitFor()
    // The account is not picked again: Continue has to look at the balance anew. It then clears
    // the error and stops at the nominee's name, which is still empty.
    await changeAtBank({ user: 'resident', accounts: { [savings]: { balance: 10_000_00 } } })
    await press(page, 'Continue')
    await page.locator('#nom_name:focus').waitFor()
    assert.equal(await page.textContent('#AccNo_opener_error'), '')
    await allAnswered(page)
  }
  // Neither round may have asked for a nominee, since the account could not pay when it was
  // picked. There is no reset between the rounds, so this covers both.
  assert.deepEqual(await sent('GetDigiNomineeDetails'), [])
})

answerLost({
  order: 'the premium of the accident cover',
  // Stops at the unpressed last button, so that the shared scenario can arrange the lost answer
  // before it pays.
  reach: async () => {
    const page = await openAccidentCover()
    await pickAccount(page)
    await page.locator('#minorChkbx_option_N:checked').waitFor({ state: 'attached' })
    return toLastButton(page)
  },
  carriedBy: 'ConsumerValNProcess',
  timesDone: () => premiumsPaid('PMSBY'),
  shows: (page) => page.locator('#unknownrow_main_div').waitFor(),
  found: { by: 'Account statement', as: /PMSBY/ },
})
