import { otpRequest, type SignOffRules, type SignOffTexts } from '#core'
import { bareOtpCall, signedByLogin } from '../../shared/requests/kit'
import type { PaperRules } from '../contract'

export const idProof = (list: PaperRules['list']): PaperRules => ({
  kind: 'proof',
  list,
  name: 'LIT_LD_ELE_IDPROOF',
  typeMissing: 'MRV_IDPROOF_VAL',
})

/** The sign-off only opens the way to the upload. `passes`: what an MPIN or a face may be answered with. */
export function byLogin(say: SignOffTexts = {}, passes = ['True', '']): SignOffRules {
  const usual = signedByLogin('AssistedDocumentUpload')
  const refusedCheck = { ...usual.say!.refusedCheck, ...say.refusedCheck }
  const refusedRequest = { ...usual.say!.refusedRequest, ...say.refusedRequest }
  return {
    ...usual,
    proof: { ...usual.proof!, passes },
    say: { ...usual.say, sent: { code: 'GST_OTP_SENT' }, ...say, refusedCheck, refusedRequest },
  }
}

/** Only an OTP proves that a new number or address is the customer's. */
export const byOtpTo = (block: object, say: SignOffTexts): SignOffRules => ({
  ...byLogin(say),
  factor: () => 'otp',
  request: () => bareOtpCall({ ...otpRequest(), GenOTP: block }),
})
