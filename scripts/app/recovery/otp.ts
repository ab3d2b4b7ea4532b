import { isWeb, type OtpRules, type Saying, type SignOffTexts } from '#core'
import { typedIn } from '../shared/controls/parts'
import { askForCaptcha } from '../shared/credentials/captcha'
import { missing, tellProblems } from '../shared/orders/kit'
import type { RecoveryRoad } from './contract'

const error = 'BA-COM-ERROR'
const answer = 'captcha_input_text'
const wait = { code: 'QPLD-ERROR-001', entry: 'empty', wait: true } as const
export const notSent = { code: error, text: 'POPMSG_ID_345' }
const wrong = { code: 'BA_FGTPWD_ENTERCORRECTOTP', entry: 'empty' } as const

const locked = { code: 'QPLD-ERROR-001', entry: 'empty', spent: true } as const

/** `unsent`: what is told where an OTP is not sent. */
export const otpTexts = (unsent: Saying = notSent): SignOffTexts => ({
  notSent,
  wrong,
  // An OTP that is wrong has no words of the bank's: they are about the picture.
  ...(isWeb() && { wrongInWords: { code: error, field: answer } }),
  refusedRequest: { OTPTIME: wait, '': notSent, other: unsent },
  refusedCheck: { OTPTIME: wait, 'OTP-LOCKSERVICE-FAILED': locked, other: { code: error } },
})

const onWeb: OtpRules = {
  extras: () => ({
    RequestJson: { captcha_user_input: typedIn(answer), random_key: morvane.app.retrieveContent('random_key') },
  }),
  // The bank would count a try for nothing.
  before: () => {
    if (typedIn(answer)) return true
    void tellProblems(missing([answer]))
    return false
  },
  // Each OTP has a picture of its own, and so has each try.
  sent: () => askForCaptcha(),
  anotherTry: () => askForCaptcha(),
}

export const otpRules = ({
  replyId = 'ConsumerValNProcess',
  expiryFirst = false,
  isBare,
}: RecoveryRoad['otp']): OtpRules => ({
  replyId,
  expiryFirst,
  as: 'number',
  ...(!isBare && { flags: { validateFlag: true }, ...(isWeb() ? onWeb : { extras: () => ({ RequestJson: {} }) }) }),
})
