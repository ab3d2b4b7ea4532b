const callbacks = (kind: 'sms' | 'mail'): { successCallback: string; failureCallback: string } => ({
  successCallback: `morvane.app.${kind}SuccessCallback`, failureCallback: `morvane.app.${kind}FailureCallback`,
})
/** The customer picks the recipient in the composer; the container refuses an empty one. */
const anybody = ' '

export const shareBySms = (message: string): void => morvane.plugin.smsSend({ phoneNo: anybody, type: 'UI', message, ...callbacks('sms') })

export function shareByMail(subject: string, body: string): void {
  if (morvane.plugin.deviceType() === 'WEBCONTAINER') return openMailProgram(subject, body)
  morvane.plugin.mail({
    body, ccIdList: '', id: 'TransactionShare', recipientMailId: anybody, internal: 'N', senderMailId: '', subject, ...callbacks('mail'),
    interfaceID: 'morvaneMailRequest',
  })
}

/** The page stays: the browser is not to ask whether the customer wants to leave it. */
function openMailProgram(subject: string, body: string): void {
  glogoutRefresh = true
  location.href = `mailto:?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
  setTimeout(() => {
    glogoutRefresh = false
  }, 1000)
}
