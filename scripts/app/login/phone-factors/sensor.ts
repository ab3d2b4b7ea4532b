import { literal, refuse, releaseBusy, say } from '#core'
import type { Sensor, SensorRefusal } from './contract'

const unusable: Readonly<Record<string, string>> = {
  NOTSUPPORTED: 'FPR_DEVICE_NOTCOMPACT',
  FACEID: 'FPR_DEVICE_NOTCOMPACT',
  NOTCONFIGURED: 'FPT_DEVICE_NOTCONFIG',
}
/** The message for a phone that reads no finger; nothing, when it does. */
export const faultOfSensor = ({ biometricStatus = '' }: Sensor): string | undefined => unusable[biometricStatus]

type Reason = 'cancelled' | 'too often' | 'none enrolled' | 'nothing to say'
const reasons: Readonly<Record<string, Reason>> = {
  'Fingerprint operation canceled.': 'cancelled',
  'Fingerprint operation canceled by user.': 'cancelled',
  'Fingerprint Operation cancelled by the user': 'cancelled',
  'Too many attempts. Try again later.': 'too often',
  'Too many attempts. Fingerprint sensor disabled.': 'too often',
  'Register at least one fingerprint in Settings': 'none enrolled',
  'MRV-CNT-233': 'cancelled',
  'MRV-CNT-235': 'too often',
  'MRV-CNT-234': 'nothing to say',
}

/** Tells why the owner was not confirmed. `tooOften` names the message for a sensor that has locked itself. */
export async function tellRefusal(
  { errorCode = '', errorMessage = '' }: SensorRefusal,
  tooOften: string,
  otherwise = '',
): Promise<void> {
  const reason = reasons[isAndroid ? errorMessage : errorCode]
  if (reason === 'nothing to say') releaseBusy()
  else if (reason === 'cancelled') await refuse('FPT_FINGERPRINT_CANCEL')
  else if (reason === 'too often') await refuse(tooOften)
  else if (otherwise && !reason) await say('BA-COM-ERROR', otherwise)
  else await say('BA_COM_ERROR', literal('LIT_FPT_ATONEREGISTER'))
}
