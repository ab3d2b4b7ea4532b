/*
 * Describes each single-loan request as a table entry and gives two generic functions that work on
 * any entry. `lookUp` builds and sends the request, and `answered` makes the callback that checks
 * the reply and hands its body to the entry's `keep`. The results live in global variables, so a
 * new answer replaces the former one. Whatever cannot be kept ends in `refuse`, which tells the
 * customer.
 */
import type { ServerCallback, ServerError } from '#morvane'
import { withHeader } from '../../bank/headers/kit'
import { messageText, reasonOf, say } from '../../page/messages/kit'
import { callBank } from '../../bank/call-bank'
import { readList, readVerdict, type ReplyList, type ReplyMessage } from '../../bank/replies'

/**
 * Look-ups of a single loan. Each keeps what its reply holds under a global name that the loan service screens read.
 */
interface LookUp {
  /**
   * Names the reply as it stands and the request with "_Req" added.
   */
  readonly interfaceId: string
  readonly request: string
  readonly reply: string
  readonly body: (account: string) => object
  /**
   * Runs only for a successful answer with an ok verdict and a body, so it need not check these
   * again.
   */
  readonly keep: (body: Record<string, never>) => void
}
const byAccount = (accountId: string): object => ({ accountId })

export const lookUps = {
  getLoanAccountBalInquiry: {
    interfaceId: 'AsstLoanAccountBalInquiry',
    request: 'getLoanAccountBalInquiryReq',
    reply: 'getLoanAccountBalInquiryRep',
    body: byAccount,
    keep: (body) => {
      asset_LoanAccount_BalInquiry = body
    },
  },
  getLoanInstallmentPaymentInq: {
    interfaceId: 'AsstLoanInstallmentPaymentInq',
    request: 'getLoanInstallPaymentInqReq',
    reply: 'getLoanInstallPaymentInqRep',
    body: byAccount,
    keep: ({
      LoanAccountDetailsDTO,
      LoanRepaymentDetailsDTO,
    }: {
      LoanAccountDetailsDTO?: ReplyList<object>
      LoanRepaymentDetailsDTO?: ReplyList<object>
    }) => {
      // Only the first account record is kept, or empty text when there is none; the repayments
      // below are kept as a whole list.
      asset_LoanInst_PaymentInq = readList(LoanAccountDetailsDTO)[0] ?? ''
      asset_LoanInst_rePaymentInq = readList(LoanRepaymentDetailsDTO)
    },
  },
  getLoanScheduleDetails: {
    interfaceId: 'AsstLoanScheduleDetails',
    request: 'getLoanScheduleDetailsReq',
    reply: 'getLoanScheduleDetailsRep',
    body: byAccount,
    keep: ({ dateArray }: { dateArray?: ReplyList<object> }) => {
      asset_LoanSchedule_Details = readList(dateArray)
    },
  },
  getLoanClosureDetails: {
    interfaceId: 'AsstLoanClosureDetails',
    request: 'getLoanClosureDetailsReq',
    reply: 'getLoanClosureDetailsRep',
    // This request carries two fixed penalty fields beside the account.
    body: (accountId) => ({ accountId, penaltyAmount: 0, penaltyMethod: 1 }),
    keep: (body) => {
      asset_LoanClosure_Details = body
    },
  },
  getCCAccountRelationship: {
    interfaceId: 'AsstCCAccountRelationship',
    request: 'getCCAccountRelationshipReq',
    reply: 'getCCAccountRelationshipRep',
    // Here the account goes out as `accountNo`, so `byAccount` does not fit.
    body: (accountNo) => ({ accountNo }),
    keep: ({ acccountRelationshipDetails }: { acccountRelationshipDetails?: ReplyList<object> }) => {
      asset_LoanRelationship = readList(acccountRelationshipDetails)
    },
  },
} satisfies Record<string, LookUp>

/**
 * For the schedule of loan AL1 this sends AsstLoanScheduleDetails_Req, with
 * `getLoanScheduleDetailsReq` holding the header and a body of { accountId: 'AL1' }.
 */
export function lookUp({ interfaceId, request, body }: LookUp, account: string, callback: ServerCallback): void {
  callBank(`${interfaceId}_Req`, { [request]: withHeader({ msgBdy: body(account) }) }, callback, {
    reply: interfaceId,
    callId: '123',
  })
}

export const answered =
  ({ reply, keep }: LookUp): ServerCallback =>
  (_callId, _interface, status, errors, body) => {
    const { result, reason, body: found } = readVerdict(body?.[reply] as ReplyMessage<Record<string, never>>)
    // A refused answer leaves the global as it was, so a value from an earlier look-up can still
    // be there.
    if (status === 'success' && result === 'ok' && found) keep(found)
    else void refuse(errors, reason)
  }

/**
 * The fallback text is the bank's own reason, or the generic message when that is empty.
 */
export const refuse = (errors: readonly ServerError[], reason = ''): Promise<unknown> =>
  say('BA-COM-ERROR', reasonOf(errors, reason || messageText('BA_GENERIC_ERROR')))
