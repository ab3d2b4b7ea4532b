import { withCardHeader } from '#core'
import type { PinBody } from './body'

/** The record as it is sent. A resend takes the same body under a new header. */
export const pinRecord = (msgBdy: PinBody): { manageCMSPinRequest: object } => ({
  manageCMSPinRequest: withCardHeader({ msgBdy }),
})

/** The change of the e-mail address names the phone's user on the web, too. */
export const mailChangeHeader = (): object => ({
  ...withCardHeader({}).msgHdr,
  authInfo: { brnchId: '9999', usrId: 'HLVUSER', unqId: 'MBUSER', orgnCnt: 'FOS' },
})

/** Its header comes first. */
export const mailChangeRecord = (msgBdy: PinBody): { manageCMSPinRequest: object } => ({
  manageCMSPinRequest: { msgHdr: mailChangeHeader(), msgBdy },
})
