export { isCountingDown } from './countdown'
export { mpinBoxIds, otpEntry } from './digits'
export { captureFace } from './face-capture'
export { listenForSms, stopListening } from './listener'
export { sendCall } from './opening'
export { readOtpSms } from './sms'
export { showStep } from './step'
export { countInMessage } from './wait-line'
export { signing, signOff } from './in-progress'
export { otpRequest, usualFactor } from './usual'
export type {
  Call, Factor, OtpRules, ProofRules, Refusals, ReplyBody, Saying, SignOffAnswer, SignOffIds, SignOffRules, SignOffTexts,
} from './contract'
