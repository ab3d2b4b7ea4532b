import type { BankRequest } from './contract'

/** Puts the bank's own header into a request: `{ getDetailsReq: withHeader({ msgBdy }) }`. */
export function withHeader<Body extends object>(request: Body): Body & BankRequest {
  const stamped: Body & BankRequest = request
  morvane.app.buildMsgHeader(stamped)
  return stamped
}
