import { literal, readVerdict, type ReplyMessage, type SignOffTexts } from '#core'
import type { Verdict } from '../orders/kit'

/** The card system gives no reference: its header alone says what became of an order. A refusal leads to the hub. */
export function cardVerdict(message: ReplyMessage): Verdict {
  const { result, reason } = readVerdict(message)
  if (result === 'ok') return { outcome: 'accepted', reference: '' }
  if (result === 'unknown') return { outcome: 'unknown' }
  const words = reason ? { detail: reason } : { text: 'BA_GENERIC_ERROR' }
  return { outcome: 'refused', leave: true, notice: { code: 'BA_COM_ERROR', ...words } }
}

const expired = { code: 'FT-OTP-EXP', text: 'POPMSG_ID_368', entry: 'empty', spent: true } as const
const restricted = { code: 'BA-COM-ERROR', leave: true } as const

/** What most card services say while they are signed off. */
export const serviceTexts = {
  tooShort: { code: 'BA-COM-ERROR', text: 'DCRP_ERR_OTP' },
  wrong: { code: 'FT-IMPS-OTPERR-001', text: 'POPMSG_ID_367', entry: 'empty' },
  expired,
  refusedRequest: {
    'MRV-DM-047': expired,
    AccRestrictionFailure: restricted,
    OTPTIME: { code: 'BA-COM-ERROR', wait: true },
    other: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_214' },
  },
  refusedCheck: { AccRestrictionFailure: restricted },
} as const satisfies SignOffTexts

/** The same for the lock on their screens. */
export const lockTexts = {
  tooShort: serviceTexts.tooShort,
  refusedRequest: { other: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_211', leave: true } },
} as const satisfies SignOffTexts

/** How some of them ask before the lock is changed. */
export const ownQuestion = (locks: boolean): string => literal(locks ? 'LIT_TempLocking' : 'LIT_MRV_LITCODE_20')
