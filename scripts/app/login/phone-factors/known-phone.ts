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
  isUnknown: boolean | undefined

  answered: ServerCallback = (_callId, _interface, status, _errors, body) => {
    if (status === 'success') this.isUnknown = body?.registered === 'N'
  }

  /** Whoever is faster than this answer, or has lost it, has the bank asked once more, and does not wait for long. */
  async isSurelyUnknown(): Promise<boolean> {
    const asked = (): Promise<boolean> =>
      new Promise((resolve) =>
        askWhetherKnown((_callId, _interface, _status, errors) => resolve(isUnknownPhone(errors))),
      )
    return this.isUnknown ?? (await whileBusy(() => answeredSoon(asked()))) ?? false
  }
}
