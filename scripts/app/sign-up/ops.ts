/*
 * Maps the names that the sign-up screens call to methods of the sign-up, its terms and its
 * question round. The sign-up and the terms come in as functions and are fetched at each call, so
 * the table can be made before they exist.
 */
import { signing } from '#core'
import { backKey, type Terms } from '../shared/controls/kit'
import { takeDigits } from '../shared/controls/parts'
import { questionOps } from '../shared/credentials/kit'
import { readSms } from './otp'
import { LaunchLogin, type SignUp } from './sign-up'
import { adviseOnUserId } from './user-id'

type Step = () => void
export type SignUpOps = ReturnType<typeof questionOps> &
  Record<'termscard' | 'agreeTerms' | 'declineTerms' | 'nextQuestion' | 'saveQuestions' | 'resendOtp', Step> &
  Record<'backClickEvent' | 'checkUserId' | 'checkUserIdOnSubmit' | 'creatUser' | 'loginPage' | 'back', Step> & {
    digitsTyped: (field: HTMLInputElement) => void
    smsReceive: MorvaneApp['smsReceive']
  }

/** The names that both sign-up screens have. */
export const signUpOps = (signUp: () => SignUp, terms: () => Terms): SignUpOps => ({
  digitsTyped: takeDigits,
  termscard: () => void terms().open(),
  agreeTerms: () => terms().agree(),
  declineTerms: () => terms().decline(),
  ...questionOps(() => signUp().round),
  nextQuestion: () => void signUp().answer(),
  saveQuestions: () => void signUp().confirm(),
  smsReceive: readSms,
  resendOtp: signing.resend,
  backClickEvent: signing.giveUp,
  checkUserId: () => void adviseOnUserId(signUp().road.places.userId),
  // Both names lead to create, which does nothing until the OTP was right and a phone may be
  // bound.
  checkUserIdOnSubmit: () => void signUp().create(),
  creatUser: () => void signUp().create(),
  loginPage: LaunchLogin,
  back: () => void signUp().back(),
})

/**
 * Gives the phone's back key the same step back as the button on the page.
 */
export const backKeyOf = (signUp: () => SignUp): { window: Partial<PageGlobals> } => ({
  window: { backPressed: backKey(() => void signUp().back()) },
})
