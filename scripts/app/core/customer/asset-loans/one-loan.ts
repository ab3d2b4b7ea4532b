import type { ServerCallback, ServerError } from '#morvane'
import { withHeader } from '../../bank/headers/kit'
import { messageText, say } from '../../page/messages/kit'
import { callBank } from '../../bank/call-bank'
import type { LoanReply } from './contract'

/**
 * Look-ups of a single loan. Each keeps what its reply holds under a global name that the loan service screens read.
 */
interface LookUp {
  readonly interfaceId: string
  readonly request: string
  readonly reply: string
  readonly body: (account: string) => object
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
      LoanAccountDetailsDTO?: readonly object[]
      LoanRepaymentDetailsDTO?: readonly object[]
    }) => {
      asset_LoanInst_PaymentInq = LoanAccountDetailsDTO?.[0] ?? ''
      asset_LoanInst_rePaymentInq = LoanRepaymentDetailsDTO ?? []
    },
  },
  getLoanScheduleDetails: {
    interfaceId: 'AsstLoanScheduleDetails',
    request: 'getLoanScheduleDetailsReq',
    reply: 'getLoanScheduleDetailsRep',
    body: byAccount,
    keep: ({ dateArray }: { dateArray?: readonly object[] }) => {
      asset_LoanSchedule_Details = dateArray ?? []
    },
  },
  getLoanClosureDetails: {
    interfaceId: 'AsstLoanClosureDetails',
    request: 'getLoanClosureDetailsReq',
    reply: 'getLoanClosureDetailsRep',
    body: (accountId) => ({ accountId, penaltyAmount: 0, penaltyMethod: 1 }),
    keep: (body) => {
      asset_LoanClosure_Details = body
    },
  },
  getCCAccountRelationship: {
    interfaceId: 'AsstCCAccountRelationship',
    request: 'getCCAccountRelationshipReq',
    reply: 'getCCAccountRelationshipRep',
    body: (accountNo) => ({ accountNo }),
    keep: ({ acccountRelationshipDetails }: { acccountRelationshipDetails?: readonly object[] }) => {
      asset_LoanRelationship = acccountRelationshipDetails ?? []
    },
  },
} satisfies Record<string, LookUp>

export function lookUp({ interfaceId, request, body }: LookUp, account: string, callback: ServerCallback): void {
  callBank(`${interfaceId}_Req`, { [request]: withHeader({ msgBdy: body(account) }) }, callback, {
    reply: interfaceId,
    callId: '123',
  })
}

export const answered =
  ({ reply, keep }: LookUp): ServerCallback =>
  (_callId, _interface, status, errors, body) => {
    const { msgHdr, msgBdy } = (body?.[reply] ?? {}) as LoanReply<Record<string, never>>
    if (status === 'success' && msgHdr?.rslt === 'OK' && msgBdy) keep(msgBdy)
    else void refuse(errors, msgHdr)
  }

export const refuse = ([error]: readonly ServerError[], header?: LoanReply<object>['msgHdr']): Promise<unknown> =>
  say('BA-COM-ERROR', error?.errorMessage || header?.error?.[0]?.rsn || messageText('BA_GENERIC_ERROR'))
