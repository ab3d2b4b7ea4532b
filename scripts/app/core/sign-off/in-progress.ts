import type { SignOffAnswer, SignOffRules } from './contract'
import { otpEntry } from './digits'
import { Opening } from './opening'
import { OtpRoad } from './otp-road'
import { ProofRoad } from './proof-road'
import { usualFactor } from './usual'

let current: OtpRoad | ProofRoad | undefined

/**
 * Has a pending operation signed off by OTP, MPIN or face, and gives the one answer:
 *
 *     const answer = await signOff(rules)
 *     if (answer.outcome === 'done') showReceipt(answer.body)
 *
 * A second press while the first is being worked on starts nothing and is never answered.
 */
export function signOff(rules: SignOffRules): Promise<SignOffAnswer> {
  if (current?.opening.isWanted && current.opening.steps.isAtWork) return new Promise(() => {})
  current?.opening.giveUp()
  const opening = new Opening(rules)
  const factor = (rules.factor ?? usualFactor)()
  current = factor === 'otp' ? new OtpRoad(opening) : new ProofRoad(opening, factor)
  void current.start()
  // Its rules hold what the customer has entered.
  void opening.answer.then(() => {
    if (current?.opening === opening) current = undefined
  })
  return opening.answer
}

/** One that has ended can neither confirm nor send anything any more. */
const goingOn = (): typeof current => (current?.opening.isWanted ? current : undefined)

/** What the customer does while a sign-off is going on: the buttons of its panels call these. */
export const signing = {
  /** The OTP or the MPIN is typed. */
  confirm: (): void => void goingOn()?.confirm(),
  resend: (): void => {
    const road = goingOn()
    if (road instanceof OtpRoad) void road.resend()
  },
  giveUp: (): void => current?.opening.giveUp(),
  isGoingOn: (): boolean => goingOn() !== undefined,
} as const

/** Puts the code of a text message where the customer would type it. */
export const fillOtp = (code: string): void => (goingOn()?.opening.otp ?? otpEntry).write(code)
