import { plainName, type RequestHeader } from './wire'

/** How far a sign-in has come. Who names no session is nobody. */
export type Standing = 'signed in' | 'owes its OTP' | 'owes a new secret' | 'expired'

const names = (text: string): readonly string[] => text.trim().split(/\s+/)

/**
 * All that may be asked before the sign-in; lists of values stand here by their own names. None of it tells what a
 * customer holds. A new interface is closed to whoever has not signed in until it is named here.
 */
export const beforeSignIn = names(`
  preLoginParams AppVersion deviceStatus CheckDeviceReg LoginCaptcha ReportBanner
  getLOVFailCount LastLoginTs_Query FetchFrsUser FingerprintMPIN
  morvaneAuthenticationRequest morvaneReLoginRequest morvaneLogoutRequest
  ChangePasswordMessage SimOTPGenVal SimInfoInsertion

  GenOTP ConsumerValNProcess getsecurityQuestsDb
  Cust360BeforeLogin ValidateUserESB validateCMSPin SearchDigiCustomerReq SignUpValidation SimRegisterCheck
  ValidateUser UserCreation MFILoginChkReq CovidGetOrvixDetails
  ForgotPasswordValidation forgotPasswordDC User_IdCheck getSecQueForPass ValidateSecretAnswer SelfForgotUserID
  ForgotPasswordUserDet

  getprodlov productDeposit CreateLead NewApplyNow GetDigiLeadSummary TrackSRInt1

  morvaneOTAFileDownloadReq morvaneErrorLogging
`)

/** What a session may ask besides while it owes the OTP of its sign-in. */
export const untilOtp = names(`
  AdaptiveOTP AdaptiveLoginreupdate LastLoginData getPasswordExpiry morvaneFetchPrivilegeService
`)

const open: Readonly<Record<Exclude<Standing, 'signed in'> | 'nobody', readonly string[]>> = {
  nobody: beforeSignIn,
  'owes its OTP': [...beforeSignIn, ...untilOtp],
  'owes a new secret': [...beforeSignIn, 'morvaneChangePassword'],
  // Whoever wants to leave may.
  expired: ['morvaneLogoutRequest'],
}

export const mayAsk = (standing: Standing | 'nobody', { interfaceId }: RequestHeader, body: object): boolean =>
  standing === 'signed in' || open[standing].includes(nameOf(plainName(interfaceId), body))

const nameOf = (
  asked: string,
  { morvaneLOVReqRequest: query }: { morvaneLOVReqRequest?: { lovid?: string } },
): string => (['LOVQueryDetail', 'morvaneLOVReq'].includes(asked) ? (query?.lovid ?? '') : asked)
