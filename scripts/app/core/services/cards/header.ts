import type { BankRequest } from '../../bank/headers/contract'

/** The card system has a header of its own. */
export function withCardHeader<Body extends object>(request: Body): Body & BankRequest {
  const stamped: Body & BankRequest = request
  morvane.app.buildMsgHLVUSERHeader(stamped)
  return stamped
}
