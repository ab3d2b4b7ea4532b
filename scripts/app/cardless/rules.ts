/*
 * Tells the shared order kit how a cardless order or cancellation is signed, sent and judged. A
 * wish is checked, then frozen into one Withdrawal, and the sign-off, the sending and the
 * whereabouts all work from that record. The usual factor decides whether the update is part of
 * the OTP check or a call of its own, and both ways share the same refusals.
 */
import { otpRequest, type ReplyMessage, type SignOffTexts, type UnsignedCall, usualFactor } from '#core'
import { joined } from '../shared/accounts/own'
import { amountIn } from '../shared/money/rupees'
import { judgeHeader, type OrderRules, type Problem, reasonsOf, type Verdict } from '../shared/orders/kit'
import type { Withdrawal } from './model'

/** An order or a cancellation: what is wrong with it, and its record once nothing is. */
export interface Wish {
  readonly problems: readonly Problem[]
  readonly record: () => Withdrawal
}

const stopped = { code: 'FT_INTRA_ERR1-ERROR-GENERIC' }
/**
 * Used by the OTP check and by the separate update alike, so a refusal reads the same whichever
 * way the record was sent.
 */
const refusals = { 'LIMIT-EXD': stopped, 'SMS-FAILED': stopped }
const lockedOut = { code: 'QPLD-ERROR-001', entry: 'empty', spent: true } as const
const texts: SignOffTexts = {
  sent: { code: 'ERR_MOB_AND_EMAIL' },
  tooShort: { code: 'BA_LESS_THAN_SIX_DIGIT', entry: 'empty' },
  wrong: { code: 'ERR_MOB_AND_EMAIL_ER', entry: 'empty' },
  refusedRequest: { 'OTP-LOCKSERVICE-FAILED': lockedOut, OTPTIME: { code: 'QPLD-ERROR-001', wait: true } },
  refusedCheck: { ...refusals, 'OTP-LOCKSERVICE-FAILED': lockedOut },
}

const byItself = (updateWithdrawal: Withdrawal): UnsignedCall => ({
  name: 'UpdateCardlessWithdrawal',
  reply: 'UpdateCardlessWithdrawal',
  paint: true,
  body: { updateWithdrawal },
  refusals,
})

/** Here the last error holds the reason. */
const judge = ({ updateCMSCardLessWithdrawlRep: reply }: { updateCMSCardLessWithdrawlRep?: ReplyMessage }): Verdict =>
  judgeHeader(reply, (reason) => ({
    notice: { code: 'BA-COM-ERROR', detail: reasonsOf(reply).at(-1) || reason },
  }))

/** The record travels beside an OTP; after an MPIN or a face it follows by itself. */
export function cashRules(opened: () => void): OrderRules<Wish, Withdrawal> {
  // Read once for each set of rules: the factor offered and the presence of afterSignOff must
  // agree, or the record would be sent twice or not at all.
  const factor = usualFactor()
  return {
    check: ({ problems }) => problems,
    // The record is built here, once; the later steps are handed this result and do not call
    // record() again.
    freeze: ({ record }) => record(),
    signOff: (updateWithdrawal) => ({
      request: () => {
        // Asking for an OTP names the customer alone. The withdrawal itself goes along with the
        // check, through the extras below.
        const body = otpRequest({ CustomerGroup: 'customer', ucic: updateWithdrawal.ucic })
        return { name: 'GenOTP', reply: 'GenOTP', callId: 'server', paint: true, body }
      },
      factor: () => factor,
      resend: 'flags turned',
      carried: true,
      opens: 'UpdateCardlessWithdrawal',
      otp: { extras: () => ({ updateWithdrawal }) },
      proof: { replyId: 'GenOTP', service: 'GenOTP' },
      ids: { otpPanel: 'otprow_main_div', reference: 'otp_reference_no' },
      opened,
      say: texts,
    }),
    ...(factor !== 'otp' && { afterSignOff: byItself }),
    judge,
    // An order is named by its amount and account as well as the screen; a cancellation has the
    // screen alone.
    whereabouts: ({ infunction, amount, accountNo }) => ({
      screen: 'UIUX_CardlessWithdrawal',
      // A second cancellation costs nothing.
      ...(infunction === 'A' && { to: joined(`₹${amountIn(amount)}`, accountNo) }),
    }),
    unreferenced: true,
    // No money moves before the cash is drawn.
    refresh: () => {},
  }
}
