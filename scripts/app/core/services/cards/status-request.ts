import { mailAddress } from '../../customer/context/kit'
import type { CardChange, CardStatusRequest } from './lock-contract'
import { withCardHeader } from './header'

/** Asks the card system to change a card. It wants to be signed off. */
export const cardStatusRequest = (account: string, card: string, cardTrnTp: CardChange): CardStatusRequest => ({
  updateCMSCardStatusRequest: withCardHeader({
    msgBdy: { AccNbHl: account, cardNb: card.replaceAll(' ', ''), desc: '', adnlDtl: '', cardTrnTp } as const,
  }),
})

/** The card system's orders wait for an OTP that goes to the customer's mobile and mail. */
export function withOtpRequest<Order extends object>(RequestJson: Order): { GenOTP: object; RequestJson: Order } {
  const { mobile, customerno } = gCustomerContext
  return { GenOTP: { mobile: mobile || '', emailid: mailAddress(), custucic: customerno || '' }, RequestJson }
}
