import type { PluginRequest } from '#morvane'
import { answeredBy, isWeb, literal, messageText, openMailProgram, reportFailure } from '#core'

/** The customer picks the recipient in the composer; the container refuses a mail with an empty one. */
const anybody = ' '

/** One line of a shared text: a literal's words and a value. */
export const labelled = (label: string, value: string, colon = ':'): string => literal(label) + colon + value

/** A shared text shows only the last digits of a number. */
export const masked = (number: string, shown = 4): string => morvane.app.getMaskedAccountNo(number, shown)

/** Opens the customer's own mail program: nothing goes through the bank. `own`: what a screen asks differently. */
export function composeMail(subject: string, body: string, own: PluginRequest = {}): void {
  if (isWeb()) return openMailProgram(subject, body)
  morvane.plugin.mail({
    id: 'mail001',
    recipientMailId: anybody,
    senderMailId: '',
    ccIdList: '',
    internal: 'N',
    subject,
    body,
    ...answeredBy('emailSuccess', 'emailFail'),
    ...own,
  })
}

export const composeSms = (message: string, own: PluginRequest = {}): void =>
  morvane.plugin.smsSend({
    phoneNo: '',
    message,
    type: 'UI',
    ...answeredBy('smscallbacksuccess', 'smscallbackfailure'),
    ...own,
  })

/** What the container calls afterwards. On the phone a failure can be reported. */
export const composerAnswers = {
  smscallbacksuccess: (): void => {},
  smscallbackfailure: (): void => void reportFailure('HASH_ERR', '', messageText('POPMSG_ID_134')),
  emailSuccess: (): void => {},
  emailFail: (): void => void reportFailure('HASH_ERR', '', messageText('POPMSG_ID_133')),
}
