import { withCardHeader } from '#core'
import type { PinBody } from './body'

/** The record as it is sent. A resend takes the same body under a new header. */
export const pinRecord = (msgBdy: PinBody): { manageCMSPinRequest: object } => ({
  manageCMSPinRequest: withCardHeader({ msgBdy }),
})
