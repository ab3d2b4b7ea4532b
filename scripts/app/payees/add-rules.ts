import { type Refusals, replaceContent } from '#core'
import type { PayeeKind, RegistrationRules } from '../shared/payees/kit'
import { showSigning } from './add-view'

const inBanksWords = { code: 'ERR-AddBenf-001' }
const locked = { 'OTP-LOCKSERVICE-FAILED': { ...inBanksWords, spent: true } }
const withoutWords = { code: 'ERR-AddBenf-001', text: 'POPMSG_ID_323' }

const kinds: Readonly<Record<PayeeKind, { readonly title: string; readonly refusedRequest: Refusals }>> = {
  same: {
    title: 'LIT_CONFIRM_PIN',
    refusedRequest: { OTPTIME: { code: 'QPLD-ERROR-001', wait: true }, '': withoutWords, other: inBanksWords },
  },
  other: {
    title: 'LIT_SEND_OTP',
    refusedRequest: {
      'MRV-UT-002': { code: 'ERR_FETCHIFSC' },
      other: { code: 'BA-COM-ERROR' },
    },
  },
}

/** Whoever has come as far as typing the OTP is asked for a rating when they sign out. */
function noteVisit(): true {
  replaceContent('isTransactionCompleted', true)
  return true
}

/** A refusal leaves the summary, from where the payee can be corrected. */
export const addingRules = (kind: PayeeKind): RegistrationRules => ({
  source: 'form',
  notAnnounced: 'POPMSG_ID_293',
  resend: 'same',
  otp: { replyId: 'OthPayee', before: noteVisit },
  opened: (factor) => showSigning(factor === 'otp' ? kinds[kind].title : undefined),
  say: {
    refusedRequest: { ...locked, ...kinds[kind].refusedRequest },
    refusedCheck: { ...locked, '': withoutWords, other: inBanksWords },
  },
})
