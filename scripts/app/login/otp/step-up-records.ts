import { readRecord, type ReplyRecord } from '#core'
import { format } from 'date-fns'

/** What the bank weighs when it decides whether a login needs an OTP. */
interface Risk {
  readonly userId: string
  readonly lastLogin: string
  readonly failures: number
}
type Person = Pick<typeof gCustomerContext, 'mobile' | 'mail' | 'customerno' | 'name'>

export const deviceTime = (now = new Date(Date.now())): string => format(now, "hh:mm':00' aaa")

/** A resend asks for a new OTP in the place of the first. */
export const stepUpRequest = (
  { userId, lastLogin, failures }: Risk,
  { mobile, mail, customerno, name }: Person,
  HashKey: string,
  resend: boolean,
): object => ({
  LastLogin: lastLogin,
  Failcount: failures,
  GenOTP: {
    mobile,
    emailid: mail,
    ucic: customerno,
    HashKey,
    generateKey: resend ? 'N' : 'Y',
    RegenerateKey: resend ? 'Y' : 'N',
  },
  adaptiveAuthDetails: {
    CUSTID: name,
    ucic: customerno,
    lastlogints: lastLogin,
    failcountlogin: failures,
    userId,
    devicetime: deviceTime(),
  },
})

interface Verdicts {
  readonly otpdetails?: ReplyRecord<{ readonly Status?: string }>
  readonly OTPValServiceResponse?: ReplyRecord<{ readonly status?: string }>
  readonly OTPValidationResponse?: ReplyRecord<{ readonly Status?: string }>
}
/** The first verdict counts; nothing, when the reply has none. */
export function isPassed(reply: Verdicts): boolean | undefined {
  const details = readRecord(reply.otpdetails)
  const service = readRecord(reply.OTPValServiceResponse)
  const validation = readRecord(reply.OTPValidationResponse)
  if (details) return details.Status === 'P'
  if (service) return service.status === 'True'
  return validation && validation.Status === 'P'
}
