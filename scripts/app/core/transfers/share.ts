import { openMailProgram } from '../messages/mail-program'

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
