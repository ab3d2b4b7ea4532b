/*
 * Answers the gateway's routine calls without looking at the customer. Rights are granted for
 * whatever is asked, log entries are acknowledged but not kept, and a code is compared with one
 * fixed value.
 */
import type { Interface } from '../../bank'
import { Refusal } from '../../wire'

/** What the app's gateway asks of its own accord: rights, logs and the check of a code. */
const everything = ['*']

export const gateway: Record<string, Interface> = {
  morvaneFetchPrivilegeService: () => ({
    authorizationResponse: { screens: everything, interfaces: everything, controls: everything },
  }),
  // Each entry comes back in its place with its own fields; allowed is set last and so overrides a
  // value sent along.
  morvaneInterfaceAuthRequest: ({
    authRequest,
  }: {
    authRequest: { interfaces: readonly { interfaceId: string }[] }
  }) => ({
    authResponse: { interfaces: authRequest.interfaces.map((one) => ({ ...one, allowed: 'Y' })) },
  }),
  morvaneScreenAuthRequest: ({ authRequest }: { authRequest: { screens: readonly { screenId: string }[] } }) => ({
    authResponse: { screens: authRequest.screens.map((one) => ({ ...one, allowed: 'Y' })) },
  }),
  morvaneAuditLog: () => ({ morvaneAuditLogResponse: { status: 'success' } }),
  morvaneErrorLogging: () => ({ morvaneErrorLoggingResponse: { status: 'success' } }),
  morvaneValidateOTP: ({ validateOtpRequest }: { validateOtpRequest: { otp: string } }) => {
    // A wrong code throws, so a returned status is P in every case.
    if (validateOtpRequest.otp !== '123456') throw new Refusal('BANK-OTP', 'The code is wrong')
    return { OTPValidationResponse: { Status: 'P' } }
  },
}
