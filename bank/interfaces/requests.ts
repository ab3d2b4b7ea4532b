/*
 * Handles the requests customers make about their accounts: blocks, unblocking, PAN, product
 * variant, drafts and certificates. `caseKinds` registers each subject with its codes and, where
 * it has them, its fields, description and refusal test. Blocking an account and confirming a
 * balance have handlers of their own, because they change the account or produce a report besides
 * filing a case. Cases are also read back: the daily limit for drafts is worked out from the
 * descriptions of earlier ones.
 */
import { isToday } from 'date-fns'
import type { Context, Interface } from '../bank'
import { ownAccount } from '../model/asking'
import { type Asked, type CaseBySubject, caseKinds, casesOf, fileBySubject, fileCase } from '../model/cases'
import type { Account, Customer } from '../model/customer'
import { day } from '../model/day'
import { checkFields, checkHeaders } from '../model/form'
import { besideOtp, justSignedOff } from '../model/held-orders'
import { plain, rupees } from '../model/money'
import { netBalanceServes } from '../model/net-balance'
import { report } from '../reports'
import { ok, refused } from '../wire'

/** The requests that customers complete by themselves. */
const isRegular = (account: Account | undefined): account is Account => account?.status === '8'
const notRegular = 'This account is not open for that.'

/**
 * The amount of a filed draft is kept only in its description, so it is read from there: `DD
 * Amount:1,50,000|DD Payable Location:…` gives `1,50,000`, and without commas 150000 rupees. Text
 * that does not start this way counts as 0 rupees.
 */
const draftAmount = ({ description }: Pick<Asked, 'description'>): number =>
  rupees(Number(/^DD Amount:([\d,.]+)/.exec(description)?.[1]?.replaceAll(',', '') ?? 0))

function draftRefusal(draft: Asked, customer: Customer, account: Account | undefined): string | false {
  if (!isRegular(account)) return notRegular
  const amount = draftAmount(draft)
  // Money on hold cannot be spent, and the amount has to stay below the rest: with a balance of
  // 10,000 and 2,000 on hold, a draft for 8,000 is refused and one for 7,999 passes.
  if (amount <= 0 || amount >= account.balance - account.hold) return 'The account does not cover this draft.'
  // Both daily limits apply to one account, so drafts from the customer's other accounts do not
  // count.
  const earlier = casesOf(customer, draft.codes).filter(
    ({ opened, details }) => isToday(opened) && details.associatedAccount === account.id,
  )
  // The sum starts with the new draft, but `earlier` does not contain it. Two drafts today
  // therefore rule out a third, whatever the amounts. After one of 3,00,000, another of 2,00,000
  // makes exactly 5,00,000 and still passes, since only a higher total is refused.
  const total = earlier.reduce((sum, { details }) => sum + draftAmount(details), amount)
  return (earlier.length >= 2 || total > rupees(5_00_000)) && 'The limit for drafts of one day has been reached.'
}

// A `refusal` returns its reason as text, or `false` when the request may go on. The conditions
// therefore describe what stands in the way, not what is allowed.
caseKinds({
  'Account Block': { codes: '1:305:900', signedFor: 'MntCCAccountStatus', oneFor: 'account' },
  'Unblock Your Account': {
    codes: '1:305:901',
    signedFor: 'CreateMbSr',
    oneFor: 'account',
    fields: ['acctId'],
    describe: () => 'Choice: Unblock Account',
    // `3` is the status that `block` sets. An account that is not found has no status and is
    // refused as well.
    refusal: (_asked, _customer, account) => account?.status !== '3' && 'This account is not blocked.',
  },
  'Update Your PAN': {
    codes: '2:304:896',
    signedFor: 'CreateMbSr',
    oneFor: 'customer',
    fields: ['pan'],
    describe: ({ pan }) => `PAN Number:${pan}`,
    refusal: (_asked, { pan }) => pan !== '' && 'A PAN is on record already.',
  },
  'Change Account Variant': {
    codes: '2:304:898',
    signedFor: 'CreateMbSr',
    oneFor: 'account',
    fields: ['acctId', 'currentProd', 'futureProd'],
    describe: ({ currentProd, futureProd }) => `Current Product: ${currentProd} | Future Product: ${futureProd}`,
    refusal: (_asked, _customer, account) => !isRegular(account) && notRegular,
  },
  'Demand Draft': {
    codes: '6:303:895',
    signedFor: 'CreateMbSr',
    fields: ['acctId', 'DDAmount', 'DDPayableLocation', 'FavBenefiName', 'DispatchFlag'],
    // `draftAmount` reads this text back, so it must go on starting with `DD Amount:` and the
    // figure.
    describe: ({ DDAmount, DDPayableLocation, FavBenefiName }) =>
      `DD Amount:${DDAmount}|DD Payable Location:${DDPayableLocation}|Favoring (Beneficiary Name):${FavBenefiName}`,
    refusal: draftRefusal,
  },
  'interest certificate': {
    codes: '30:306:903',
    signedFor: 'CreateMbSr',
    oneFor: 'customer',
    fields: ['gmail', 'year', 'Fromdate', 'Todate'],
    describe: ({ gmail, year, Fromdate, Todate }) =>
      `Email ID :${gmail}|Financial Year : ${year}|From Date :${Fromdate}|To Date :${Todate}`,
  },
  'Balance Confirmation Certificate': { codes: '1:305:897', oneFor: 'account', fields: ['accountId'] },
})

interface StatusChange {
  readonly mntCCAccountStatusReq: { readonly acctId?: string; readonly msgBdy?: { readonly accountId: string } }
}

/** Whether the account could be blocked. */
function block(change: object | undefined, id: string | undefined, context: Context): boolean {
  checkFields('a block', change, ['accountStatusOptionStr', 'reasonCode', 'branchCode'])
  const account = ownAccount(id, context)
  // Only an account with status `8` can be blocked, so a second block of the same account returns
  // false.
  if (!isRegular(account)) return false
  // With status `3` the account is no longer regular, and drafts and variant changes are refused
  // until the status is `8` again.
  Object.assign(account, { status: '3', statusText: 'ACCOUNT OPEN - NO DEBIT' })
  return true
}

besideOtp('MntCCAccountStatus', {
  mntCCAccountStatusReq: ({ mntCCAccountStatusReq: change }: StatusChange, context) => {
    // The case is filed only after the block has succeeded; a refused block leaves no case behind.
    if (!block(change, change.acctId, context)) return { errorMessage: notRegular }
    const description = 'Status:Account has been blocked (Debit frozen) successfully'
    return fileCase({ codes: '1:305:900', subject: 'Account Block', account: change.acctId, description }, context)
  },
})

interface CertificateRequest extends CaseBySubject {
  readonly getDigiNetBalByAcctIdReq: { readonly msgBdy: { readonly accountId: string } }
}

netBalanceServes({
  getDigiNetBalByAcctIdReq: (request: CertificateRequest, context) => {
    const { customer } = context
    const { id, product, branch, balance } = ownAccount(request.getDigiNetBalByAcctIdReq.msgBdy.accountId, context)
    // The number of cases before and after shows whether `fileBySubject` filed one. It has to be
    // read before that call; an unchanged number means failure, and no certificate is made.
    const before = customer.cases.length
    const filed = fileBySubject(request, context)
    if (customer.cases.length === before) return { status: 'failure', ...filed }
    const BCCAdviceResponse = report(customer, 'BALANCE_CERTIFICATE', {
      title: 'Balance confirmation certificate',
      facts: [
        ['Name', customer.name],
        ['Account', id],
        ['Product', product.name],
        ['Branch', branch.name],
        ['Date', day(new Date())],
        ['Balance', `Rs. ${plain(balance)}`],
      ],
      text: ['The bank confirms this balance at the request of the account holder.'],
    })
    // `filed` is spread last, so its keys win over those written here.
    return { status: 'success', BCCAdviceResponse, ...filed }
  },
})

export const requests: Record<string, Interface> = {
  MntCCAccountStatus: justSignedOff((request: StatusChange, context) => {
    checkHeaders(request)
    // On this road the id is `accountId` inside the body, on the OTP road it is `acctId` beside
    // the other fields. That is why `block` takes the id as a separate argument. This handler
    // changes the status but files no case itself.
    const { msgBdy } = request.mntCCAccountStatusReq
    const isBlocked = block(msgBdy, msgBdy?.accountId, context)
    return { mntCCAccountStatusRep: { msgHdr: isBlocked ? ok : refused('ACCOUNT-STATUS', notRegular) } }
  }),
}
