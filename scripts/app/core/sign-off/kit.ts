export { Alone } from './alone'
export { isCountingDown, mayResend, runOutCountdown } from './countdown'
export { mpinBoxIds, otpEntry, screenRoot } from './digits'
export { isMoneyGone, moneyGone, readFailure, tellBesideStep, tellUnknown } from './failure'
export { captureFace, captureFault } from './face-capture'
export { isPageFree, onceHandsAreFree } from './free-hands'
export { listenForSms, stopListening } from './listener'
export { readOtpSms } from './sms'
export { showStep } from './step'
export { countedWait } from './wait-line'
export { signing, signOff } from './in-progress'
export { isSpentOtp, otpRequest, restricted, saysRefused, unknownCustomer, usualFactor, usualTexts } from './usual'
export type {
  Call,
  Factor,
  OperationAnswer,
  OtpRules,
  ProofRules,
  Refusals,
  ReplyBody,
  Saying,
  SignOffAnswer,
  SignOffRules,
  SignOffTexts,
  UnsignedCall,
} from './contract'
