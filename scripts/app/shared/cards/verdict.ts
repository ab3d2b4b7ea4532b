import { literal, type ReplyMessage, restricted, type SignOffTexts } from '#core'
import { judgeHeader, type Verdict } from '../orders/kit'

export const cardVerdict = (message: ReplyMessage): Verdict =>
  judgeHeader(message, (detail) => ({ notice: { code: 'BA_COM_ERROR', detail } }))

const expired = { code: 'FT-OTP-EXP', text: 'POPMSG_ID_368', entry: 'empty', spent: true } as const

/** What most card services say while they are signed off. */
export const serviceTexts = {
  tooShort: { code: 'BA-COM-ERROR', text: 'DCRP_ERR_OTP' },
  wrong: { code: 'FT-IMPS-OTPERR-001', text: 'POPMSG_ID_367', entry: 'empty' },
  expired,
  refusedRequest: {
    'MRV-DM-047': expired,
    ...restricted,
    OTPTIME: { code: 'BA-COM-ERROR', wait: true },
    other: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_214' },
  },
} as const satisfies SignOffTexts

/** The same for the lock on their screens. */
export const lockTexts = {
  tooShort: serviceTexts.tooShort,
  refusedRequest: { other: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_211' } },
} as const satisfies SignOffTexts

/** How some of them ask before the lock is changed. */
export const ownQuestion = (locks: boolean): string => literal(locks ? 'LIT_TempLocking' : 'LIT_MRV_LITCODE_20')
