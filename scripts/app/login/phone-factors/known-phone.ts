import { callBank, whileBusy } from '#core'
import { answeredSoon, type ServerCallback, type ServerError } from '#morvane'
import { offerSignUp } from '../../shared/credentials/sign-up-offer'

/** Stands where an MPIN would: the bank is asked about the phone alone. */
const noMpin = '6158'

export function askWhetherKnown(answered: ServerCallback): void {
  const request = { lUserId: morvane.plugin.deviceId(), mPin: noMpin }
  callBank('FingerprintMPIN', request, answered, { paint: true })
}

/** Only this answer says that nobody is registered for this phone. */
export const isUnknownPhone = ([error]: readonly ServerError[]): boolean => error?.errorCode === 'USR_NOT_REG'

export const offerRegistration = (): Promise<boolean> => offerSignUp('ERR_SIGNUP')

/** Whoever does not want to register starts at the front door. */
export async function sendToFrontDoor(): Promise<void> {
  if (!(await offerRegistration())) morvane.plugin.refreshPageCallback()
}

/** What the bank says of this phone: the page asks when it is opened. */
export class PhoneCheck {
  isUnknown = false
  #hear!: () => void
  readonly #answer = new Promise<void>((resolve) => (this.#hear = resolve))

  answered: ServerCallback = (_callId, _interface, status, _errors, body) => {
    this.isUnknown = status === 'success' && body?.registered === 'N'
    this.#hear()
  }

  /** Whoever is faster than the bank waits for it, but not for long. */
  heard = (): Promise<void> => whileBusy(() => answeredSoon(this.#answer))
}
