/*
 * Checks what was entered to close an account and words it for the customer and for the bank's
 * case. The way of payout decides most of it: the problems, the segments of the summary and the
 * short wording each branch on it and treat NEFT / RTGS as what remains, so another way needs its
 * own branch in all three. Question, facts and summary take a payout for granted and rely on the
 * check having passed.
 */
import { literal } from '#core'
import { namedAccount } from '../../shared/accounts/own'
import { shownAddress } from '../../shared/details/address'
import type { Problem } from '../../shared/orders/kit'
import { countOpen } from '../../shared/cases/earlier-requests'
import { allAllowed } from './accounts'
import type { AssistedRules } from '../contract'
import { places } from '../places'
import { gazette, proofOf } from '../papers/upload'
import { idProof } from './usual'

/** Where the balance of a closed account goes. The bank's staff pay it out. */
export type Payout =
  | { readonly way: 'casaAcc'; readonly account: string; readonly isAccepted: boolean }
  | ({ readonly way: 'neftRtgs' } & Readonly<Record<'account' | 'name' | 'bank' | 'branch' | 'ifsc', string>>)
  | { readonly way: 'dd' }
export interface ClosureEntry {
  /**
   * Undefined while no way is chosen, which the check reports as a missing choice.
   */
  readonly payout: Payout | undefined
  /** What look-ups have just refused, in their own words. */
  readonly refused: readonly Problem[]
  readonly reason: string
}

const marked = (text: string, ...fields: string[]): Problem[] => [{ code: 'QPLD-ERROR-001', text, fields }]

function payoutProblems(payout: Payout | undefined): Problem[] {
  if (!payout)
    return [{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_318', fields: ['transferBalanceOptions'], missing: true }]
  if (payout.way === 'dd') return []
  // An empty account and one that was not accepted get different words: '' gives
  // FT-BenfAdd-AccNoNull, while a typed account without acceptance gives mrv_account_valid.
  if (payout.way === 'casaAcc')
    return payout.isAccepted ? [] : marked(payout.account ? 'mrv_account_valid' : 'FT-BenfAdd-AccNoNull', 'casaAccNo')
  // Bank and branch are filled from the IFSC: where one is lacking, that is the field to go back to.
  const IfscCodeEnq__ifscCode = payout.bank && payout.branch && payout.ifsc
  // The keys double as the ids of the fields to mark, so they must match the form. With a bank but
  // an empty branch the IFSC value becomes '', and the IFSC field is marked.
  const values = { benefAccNo: payout.account, benefName: payout.name, IfscCodeEnq__ifscCode }
  const fields = Object.entries(values).flatMap(([id, value]) => (['', '91'].includes(value) ? id : []))
  return fields.length ? [{ code: 'QPLD-ERROR-001', text: 'POPMSG_ID_347', fields, missing: true }] : []
}

/**
 * The keys are sent as the labels of the summary, in the order written here.
 */
function segmentsOf(payout: Payout): Record<string, string> {
  if (payout.way === 'dd') return { 'Demand Draft': 'Deliver to communication address' }
  if (payout.way === 'casaAcc')
    return {
      'Mode of Transaction': 'Other Halvern Bank CASA Account',
      'Other Halvern Bank CASA Account Number': payout.account,
    }
  return {
    'Mode of Transaction': 'NEFT / RTGS to other Bank A/C',
    'Beneficiary AccountNo': payout.account,
    'Beneficiary Name': payout.name,
    'Beneficiary BankName': payout.bank,
    'Beneficiary BranchName': payout.branch,
    'Beneficiary BankIfsc': payout.ifsc,
  }
}

function inWords(payout: Payout): string {
  // A draft has no account to name, so the address it goes to is told instead.
  if (payout.way === 'dd') return `${literal('LIT_CLOSURE_BY_DRAFT')}, ${shownAddress()}`
  return payout.way === 'casaAcc' ? payout.account : [payout.name, payout.account, payout.ifsc].join(', ')
}

const subject = 'Account Closure Request'

export const closureRules: AssistedRules<ClosureEntry> = {
  module: 'AssistedAccClose',
  places: places.closure,
  accounts: {
    offered: allAllowed('Account_Closure_Request', ({ crntSts }) => crntSts === '8'),
    field: 'AccountNo',
    missing: 'CRCBR_ERR_ACCNO',
    mandate: 'Cheque_Book_request_Cheque_Status_Inquiry',
  },
  pending: { tally: countOpen(['50', '309', '921'], 'account'), at: { choice: 'held', proceed: 'held' }, leaves: true },
  papers: [idProof('getIdProof')],
  // Checking does not stop at the first problem: payout, look-ups and reason are gathered in that
  // order.
  check: ({ payout, refused, reason }) => [
    ...payoutProblems(payout),
    ...refused,
    ...(reason ? [] : marked('mrv_accountclosure_val', 'accClosureReason')),
  ],
  terms: 'AssAccClosureReqTC',
  // The payout can be taken as present because an entry without one does not get past the check.
  question: ({ account, payout }) => ['MSG_CLOSE_ACCOUNT', namedAccount(account), inWords(payout!)],
  facts: ({ payout }) => ({ payout: inWords(payout!) }),
  filing: {
    subject,
    comment: subject,
    fields: ['UCIC', 'accountId', 'sbjct', 'addInfo', 'addDocRq'],
    // For account 303, a Passport and a draft the text starts "Account Number:303 ,
    // IDProof:Passport , Demand Draft:Deliver to communication address" and ends with the reason.
    // The segments of the payout are spread in between, so their number varies with the way.
    summary: (order) =>
      Object.entries({
        'Account Number': order.account,
        IDProof: proofOf(order),
        ...segmentsOf(order.payout!),
        'Account Closure Reason': order.reason,
      })
        .map(([name, value]) => `${name}:${value}`)
        .join(' , '),
    key: 'account',
    storeNames: gazette,
  },
}
