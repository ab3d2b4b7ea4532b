/*
 * Issues virtual cards for a customer's branded accounts and changes the channel setting of cards.
 * An order goes through the field and account checks, then through three refusals, and only then
 * is a card added to the customer's list. A usage change finds its card in that same list by
 * number and alters it in place.
 */
import { addYears, format } from 'date-fns'
import type { Context, Interface } from '../bank'
import { ownAccount, unrestricted } from '../model/asking'
import { brandedAccount } from '../model/branded'
import { checkFields, checkHeaders } from '../model/form'
import { justSignedOff, signedOff } from '../model/held-orders'
import { pinCheck } from '../model/pin-block'
import { ok, refused } from '../wire'

/** The cards of the branded accounts: one for an account, and for use online alone. */
interface IssueOrder {
  readonly VirCardReqObj: Readonly<Record<'inEmbName' | 'inAccNum', string>>
}
interface UsageRequest {
  readonly controlCMSCardRequest: { readonly msgBdy: Readonly<Record<'cardNumber' | 'fieldValue', string>> }
}

function issue({ VirCardReqObj: asked }: IssueOrder, context: Context): object {
  const { customer } = context
  checkFields('a virtual card', asked, ['inEmbName', 'inAccNum', 'inCIFkey', 'inAddress1', 'inDOB', 'inAccBrch'])
  // Both helpers throw a Refusal, so an account that is not the customer's, or is restricted,
  // never reaches the replies below.
  const { id: accountId } = unrestricted(ownAccount(asked.inAccNum, context))
  if (![brandedAccount(customer, 'instant'), brandedAccount(customer, 'coBranded')].includes(accountId))
    return { msgHdr: refused('LC21', 'This account cannot have a virtual card.') }
  // A hotlisted card does not count, so its account can get a new one.
  if (customer.cards.some((card) => card.accountId === accountId && card.status !== 'hotlisted'))
    return { msgHdr: refused('LC22', 'This account has a card already.') }
  if (asked.inEmbName.length > 26) return { msgHdr: refused('LC23', 'The name is longer than 26 letters.') }

  // The count of the customer's cards grows with each issue, so a replacement for the same account
  // gets another number. With two cards and an account ending in 12345678 it is 4000007212345678.
  const number = `4000007${customer.cards.length}${accountId.slice(-8)}`
  const [name, cvv, expires] = [asked.inEmbName.toUpperCase(), '123', addYears(new Date(), 5)]
  // The PIN check is made from the PIN and the card number together, and hasPin later repeats it
  // with the stored number, so both must use the same one.
  customer.cards.push({
    number,
    accountId,
    name,
    expiry: format(expires, 'MM/yy'),
    status: 'active',
    virtual: true,
    cvv,
    pinCheck: pinCheck('1234', number),
    limits: { atm: 0, pos: 0, atmAbroad: 0, posAbroad: 0 },
    abroad: false,
    channels: 'NNDN',
  })
  // The reply gives the expiry as 203104 where the card keeps 04/31.
  return {
    msgHdr: ok,
    msgBdy: { outCard: number, outEmbName: name, outCvv2: cvv, outExpDt: format(expires, 'yyyyMM') },
  }
}

function changeUsage({ controlCMSCardRequest: { msgBdy } }: UsageRequest, { customer }: Context): object {
  const card = customer.cards.find(({ number }) => number === msgBdy.cardNumber)
  if (!card || card.status === 'hotlisted') return { msgHdr: refused('LC12', 'This card cannot be changed') }
  // A value that the card already holds is an error, so repeating a successful change does not
  // succeed twice.
  if (card.channels === msgBdy.fieldValue) {
    const error = [
      { cd: 'LC12', rsn: 'Nothing was changed' },
      { cd: '22', rsn: 'The card holds this value already' },
    ]
    return { msgHdr: { rslt: 'ERROR', error } }
  }
  card.channels = msgBdy.fieldValue
  return { msgHdr: ok, msgBdy: { channelControlResponse: { specialOption6: card.channels } } }
}

export const virtualCards: Record<string, Interface> = {
  ...signedOff({
    IssuanceCMSVirtualCard: (order: IssueOrder, context) => ({
      virtualCardResp: { IssuanceCMSVirtualCardResponse: issue(order, context) },
    }),
  }),
  controlCMSCard: justSignedOff((request: UsageRequest, context) => {
    checkHeaders(request)
    return { controlCMSCardResponse: changeUsage(request, context) }
  }),
}
