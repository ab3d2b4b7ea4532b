import { answeredBy, isWeb, openMailProgram } from '#core'
import type { Transfer } from './contract'

export const masked = (number: string, shown = 4): string => morvane.app.getMaskedAccountNo(number, shown)

/** What the customer can send to somebody else: both accounts but for their ends are hidden. */
export function shareText(
  { from, to }: Transfer,
  amount: string,
  reference: string,
  who = `${gCustomerContext.name} has`,
  where = `${masked(to.account)}. Txn. `,
): string {
  const sent = `${who} successfully transferred an amount of Rs.${amount}`
  return `Dear Customer, ${sent} from ${masked(from.foracid)} to ${where}Ref No is ${reference}. Thanks Halvern Bank`
}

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
