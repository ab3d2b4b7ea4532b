import type { Context } from '../bank'
import { Refusal } from '../wire'
import { type Captcha, isSolved } from './captcha'
import { byNumber, secretFor } from './credentials'
import type { Customer } from './customer'
import { hold, otpSent, release } from './held-orders'
import { bankHas } from './records'

/** Somebody who cannot sign in, and whom the bank has recognised: by details, debit card or security answers. */
export interface Recovery {
  readonly customer: Customer
  readonly type: 'UD' | 'DC' | 'SQ'
  /** The reference of the OTP that was right. It serves one request. */
  provenBy?: string
  /** The word of a picture came with it. */
  hasCaptcha?: boolean
}
declare global {
  interface BankRecords {
    /** The latest of each customer. */
    readonly recoveries: Map<Customer, Recovery>
    /** By the reference of their OTP. */
    readonly recoveryOtps: Map<string, Recovery>
  }
}
bankHas('recoveries', () => new Map())
bankHas('recoveryOtps', () => new Map())

export function recoveryOf(ucic: string | undefined, context: Context): Recovery | undefined {
  const customer = context.signedIn ? undefined : byNumber(ucic ?? '', context)
  return customer && context.bank.records.recoveries.get(customer)
}

/** It goes to the contact that the bank holds, whatever the request names. */
export function sendRecoveryOtp(recovery: Recovery, context: Context): object {
  const { customer } = recovery
  const reference = hold({ GenOTP: {} }, { ...context, customer }, () => ({}))
  context.bank.records.recoveryOtps.set(reference, recovery)
  return otpSent(reference, customer)
}

/** On the web it comes with the word of a picture. A phone shows none: whoever names one gets no password back. */
export async function checkRecoveryOtp(
  recovery: Recovery,
  RefNo: string,
  otp: string,
  { random_key, captcha_user_input }: Captcha = {},
  context: Context,
): Promise<{ readonly status: 'True' | 'False'; readonly errorMessage?: string }> {
  const hasCaptcha = isSolved(random_key, captcha_user_input)
  if (!hasCaptcha && secretFor(context.header.deviceId) === 'password')
    return { status: 'False', errorMessage: 'The text does not match the picture' }
  if (!(await release(RefNo, otp, { ...context, customer: recovery.customer }))) return { status: 'False' }
  Object.assign(recovery, { provenBy: RefNo, hasCaptcha })
  return { status: 'True' }
}

export const unproven = (): Refusal => new Refusal('BANK-UNSIGNED', 'Please prove who you are first')
