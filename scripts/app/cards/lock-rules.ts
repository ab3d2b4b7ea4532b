import { type ProofRules, usualFactor } from '#core'

/** An MPIN or a face takes the order along with its request for an OTP. */
export const wholeRequest = (): Partial<ProofRules> => ({ carries: (request) => request })

/** On the screen that blocks cards, a face also names the request where the others name the reply. */
export const hotlistProof = (): ProofRules => ({
  ...wholeRequest(),
  replyId: usualFactor() === 'face' ? 'updateCMSCardStatus_Req' : 'updateCMSCardStatus_Res',
  service: 'updateCMSCardStatus',
})
