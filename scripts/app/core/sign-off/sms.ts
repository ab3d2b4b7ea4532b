/** What to do with a text message that came while the phone listens for an OTP. */
type SmsFinding = { readonly code: string } | 'stop listening' | undefined

export function readOtpSms(text: string, phrase = 'is your code'): SmsFinding {
  if (text.includes(phrase)) {
    const code = text.split('<#>')[1]?.trim().slice(0, 6)
    return code === undefined ? undefined : { code }
  }
  return text.includes('TIMEOUT') ? 'stop listening' : undefined
}
