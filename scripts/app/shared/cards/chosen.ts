import { type CardRecord, cardRow, publish, sameCard, takeContent } from '#core'

declare global {
  interface PublishedKeys {
    CardAccountNumber: string
    /** Of a card that the customer has picked: its number again, its masked number, and its place in the account. */
    cardno: string
    cardno1: string
    arow: string
  }
  interface ContentKeys {
    /** The card that the hub hands to a service, without blanks. */
    CardNumber: string
    /** The customer has picked it. */
    selectcard: boolean
    /** One was blocked for good since the customer signed in: they need not be told when none is left. */
    hasBlockedCard: boolean
    /** Where a service was left: the hub opens there. */
    CARD_PLACE: CardPlace
  }
}

/** An account, and the number of its card that is chosen. */
export interface CardPlace {
  readonly account: string | undefined
  readonly number: string | undefined
}

/** After a lost answer nobody may know them for a while: that does not say that one is gone. */
export const areCardsKnown = (): boolean => Boolean(morvane.app.retrieveContent('CMSCARDLISTRES'))

/** The cards that the customer can act on, as they were last fetched or changed. */
export function heldCards(): readonly CardRecord[] {
  const reply = morvane.app.retrieveContent('CMSCARDLISTRES')
  return reply ? (JSON.parse(reply) as { msgBdy: { getCardListResp: CardRecord[] } }).msgBdy.getCardListResp : []
}

export const cardsOf = (account: string): CardRecord[] =>
  heldCards().filter(({ prmryAcctNb }) => prmryAcctNb === account)

export const plainNumber = ({ cardNb }: CardRecord): string => cardNb.replaceAll(' ', '')
/** How a card is named to the customer. */
export const maskedNumber = (card: CardRecord): string => cardRow(card).mskCardNb

/** The one card of a service. Its account goes with it, so that no request can pair it with another. */
export function chooseCard(card: CardRecord, isPicked = true): void {
  const row = cardsOf(card.prmryAcctNb).findIndex(({ cardNb }) => sameCard(cardNb, card.cardNb))
  publish({
    CardAccountNumber: card.prmryAcctNb,
    cardno: isPicked ? plainNumber(card) : '',
    cardno1: isPicked ? maskedNumber(card) : '',
    arow: isPicked ? String(row) : '',
  })
}

/** As it is now; nothing once it is gone from the customer's cards. */
const heldCard = (number: string | undefined): CardRecord | undefined =>
  heldCards().find(({ cardNb }) => sameCard(cardNb, number))

/** To the service that opens next. It takes the card once, and from then on keeps its own: `CardChoice`. */
export function handCardOver(card: CardRecord, isPicked: boolean): void {
  morvane.app.storeContent('CardNumber', plainNumber(card))
  morvane.app.storeContent('selectcard', isPicked)
  chooseCard(card, isPicked)
}

export function handedOver(): { readonly account?: string; readonly card?: CardRecord } {
  const [first, isPicked] = [heldCard(takeContent('CardNumber')), takeContent('selectcard')]
  if (!first) return {}
  const account = first.prmryAcctNb
  // Of several cards, one that nobody has picked stands for its account alone.
  return isPicked || cardsOf(account).length === 1 ? { account, card: first } : { account }
}
