import { withCardHeader } from '#core'
import type { PinBody } from './body'

/** The record as it is sent. A resend takes the same body under a new header. */
export const pinRecord = (msgBdy: PinBody): { manageCMSPinRequest: object } => ({
  manageCMSPinRequest: withCardHeader({ msgBdy }),
})

/** @public For the change of the e-mail address: its header comes first, and names the phone's user on the web, too. */
export function mailChangeRecord(msgBdy: PinBody): { manageCMSPinRequest: object } {
  const authInfo = { brnchId: '9999', usrId: 'HLVUSER', unqId: 'MBUSER', orgnCnt: 'FOS' }
  return { manageCMSPinRequest: { msgHdr: { ...withCardHeader({}).msgHdr, authInfo }, msgBdy } }
}
