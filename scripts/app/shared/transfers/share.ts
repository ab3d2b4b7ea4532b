import { answeredBy } from '#core'
import { composeMail, composeSms, masked } from '../sharing/kit'
import type { Sides } from './contract'

/** What the customer can send to somebody else: both accounts but for their ends are hidden. */
export function shareText(
  { from, to }: Sides,
  amount: string,
  reference: string,
  who = `${gCustomerContext.name} has`,
  where = `${masked(to.account)}. Txn. `,
): string {
  const sent = `${who} successfully transferred an amount of Rs.${amount}`
  return `Dear Customer, ${sent} from ${masked(from.foracid)} to ${where}Ref No is ${reference}. Thanks Halvern Bank`
}

/** A blank number: the customer picks the recipient in the composer. */
export const shareBySms = (message: string): void =>
  composeSms(message, { phoneNo: ' ', ...answeredBy('smsSuccessCallback', 'smsFailureCallback') })

export const shareByMail = (subject: string, body: string): void =>
  composeMail(subject, body, {
    id: 'TransactionShare',
    interfaceID: 'morvaneMailRequest',
    ...answeredBy('mailSuccessCallback', 'mailFailureCallback'),
  })
