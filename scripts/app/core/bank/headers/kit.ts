import type { EnvelopeHeader } from '#morvane'
import type { BankRequest } from './contract'

export type { BankRequest } from './contract'

/** Puts the bank's own header into a request: `{ getDetailsReq: withHeader({ msgBdy }) }`. */
export function withHeader<Body extends object>(request: Body): Body & BankRequest {
  const stamped: Body & BankRequest = request
  morvane.app.buildMsgHeader(stamped)
  return stamped
}

/** What the bank records of this device or browser: `ip`, `browserName`, `browserVersion`, `imei`. */
export const clientFields = (): EnvelopeHeader => morvane.app.postGetHeader?.({}) ?? {}
