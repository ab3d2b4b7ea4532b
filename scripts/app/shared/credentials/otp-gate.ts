import { type SignOffAnswer, signOff, type SignOffRules } from '#core'

type GateRules = Omit<SignOffRules, 'carried' | 'opens' | 'factor' | 'secret'>
type GateAnswer = Exclude<SignOffAnswer, { outcome: 'done' }> | { readonly outcome: 'done'; readonly reference: string }

/** An OTP before the sign-in. It carries nothing out: its reference is the proof that the next request brings. */
export async function passOtp({ otp, ...rules }: GateRules): Promise<GateAnswer> {
  let reference = ''
  const before = (): boolean | Promise<boolean> => {
    reference = morvane.app.retrieveContent('referenceno') ?? ''
    return otp?.before?.() ?? true
  }
  const answer = await signOff({
    ...rules,
    otp: { ...otp, before },
    carried: false,
    opens: '',
    secret: true,
    factor: () => 'otp',
  })
  return answer.outcome === 'done' ? { outcome: 'done', reference } : answer
}
