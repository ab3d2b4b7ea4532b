import { answeredBy, isWeb, openMailProgram } from '#core'

/** The customer picks the recipient in the composer; the container refuses an empty one. */
const anybody = ' '

export const shareBySms = (message: string): void =>
  morvane.plugin.smsSend({
    phoneNo: anybody,
    type: 'UI',
    message,
    ...answeredBy('smsSuccessCallback', 'smsFailureCallback'),
  })

export function shareByMail(subject: string, body: string): void {
  if (isWeb()) return openMailProgram(subject, body)
  morvane.plugin.mail({
    body,
    ccIdList: '',
    id: 'TransactionShare',
    recipientMailId: anybody,
    internal: 'N',
    senderMailId: '',
    subject,
    ...answeredBy('mailSuccessCallback', 'mailFailureCallback'),
    interfaceID: 'morvaneMailRequest',
  })
}
