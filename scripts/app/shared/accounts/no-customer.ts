import { messageText, say } from '#core'
import type { ServerError } from '#morvane'

export const isNoCustomer = ([error]: readonly ServerError[]): boolean => error?.errorCode === 'INVALIDCUSTOMER'

/** Tells why the bank gave nothing. Who is no customer to it any more is signed out after reading so. */
export async function tellFailure(errors: readonly ServerError[], reason = errors[0]?.errorMessage): Promise<void> {
  await say('BA-COM-ERROR', reason || messageText('BA_GENERIC_ERROR'))
  if (isNoCustomer(errors)) morvane.app.logoutDisplayNoUser(true)
}
