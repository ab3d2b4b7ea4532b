import { callBank, say } from '#core'
import type { ServerCallback, ServerError } from '#morvane'

/** Stands where an MPIN would: the bank is asked about the phone alone. */
const noMpin = '6158'

export function askWhetherKnown(answered: ServerCallback): void {
  const request = { lUserId: morvane.plugin.deviceId(), mPin: noMpin }
  callBank('FingerprintMPIN', request, answered, { paint: true })
}

/** Only this answer says that nobody is registered for this phone. */
export const isUnknownPhone = ([error]: readonly ServerError[]): boolean => error?.errorCode === 'USR_NOT_REG'

/** Whoever is not registered starts at the front door. */
export const sendToFrontDoor = (): Promise<void> => say('ERR_SIGNUP').then(() => morvane.plugin.refreshPageCallback())
