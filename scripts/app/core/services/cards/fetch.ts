import { ask, type ServerCallback, type ServerError, type ServerStatus } from '#morvane'
import { signOutUnknown } from '../../bank/unknown-user'
import type { CardDisplay, CardListReply, CardsOutcome } from './contract'
import { withCardHeader } from './header'
import { cardDisplay, noCards, usableCards } from './list'

/** Without a fetch there are no cards yet: `fetchCard` tells whether that is the last word. */
export function storedCards(): CardDisplay {
  const text = morvane.app.retrieveContent('CMSCARDDP')
  return text ? (JSON.parse(text) as CardDisplay) : noCards
}

/**
 * Fetches the customer's debit cards and keeps them in all their forms. What the customer is told, and where the way
 * goes on, is the caller's. After a failure the cards are as they were, and `fetchCard` says that they are still to be
 * fetched.
 */
export async function fetchCards(): Promise<CardsOutcome> {
  const getCMSCardListRequest = withCardHeader({ msgBdy: { extrnlCIF: gCustomerContext.customerno } })
  const { status, errors, body } = await ask(
    'getCMSCardList_Req',
    { getCMSCardListRequest },
    { reply: 'getCMSCardList_Res', async: true },
  )
  return takeCards(status, errors, body?.getCMSCardListResponse)
}

function takeCards(
  status: ServerStatus,
  errors: readonly ServerError[],
  reply: CardListReply | undefined,
): CardsOutcome {
  const isListed = status === 'success' && reply?.msgHdr?.rslt === 'OK'
  const hasNone = status === 'success' && reply?.msgHdr?.error?.[0]?.cd === 'LC07'
  fetchCard = isListed || hasNone
  if (fetchCard) return keep(reply!)
  if (!morvane.app.retrieveContent('CMSCARDDP')) morvane.app.storeContent('CMSCARDDP', JSON.stringify(noCards))
  return signOutUnknown(errors) ? 'signed out' : 'failed'
}

function keep(reply: CardListReply): CardsOutcome {
  const { storeContent } = morvane.app
  const all = (reply.msgBdy ?? reply.msgBdy_Res)?.getCardListResp ?? []
  const cards = usableCards(all)
  inactiveCard = cards.length === 0
  storeContent('CMSCARDLISTRES_ACTUAL', JSON.stringify(all))
  storeContent(
    'CMSCARDLISTRES',
    JSON.stringify({ ...reply, msgBdy: { ...(reply.msgBdy ?? reply.msgBdy_Res), getCardListResp: cards } }),
  )
  storeContent('CMSCARDDP', JSON.stringify(cardDisplay(cards)))
  return cards.length ? 'cards' : 'no cards'
}

/** For screens that send the request themselves. */
export const cardsAnswered =
  (next: (outcome: CardsOutcome) => void): ServerCallback =>
  (_callId, _interface, status, errors, body) =>
    next(takeCards(status, errors, body?.getCMSCardListResponse as CardListReply | undefined))
