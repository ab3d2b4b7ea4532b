import { ask, type ServerCallback, type ServerError, type ServerStatus } from '#morvane'
import { readList, readRecord, readVerdict } from '../../bank/replies'
import { signOutUnknown } from '../../bank/unknown-user'
import { quietly } from '../../page/busy/kit'
import type { CardDisplay, CardList, CardListReply, CardRecord, CardsOutcome } from './contract'
import { withCardHeader } from './header'
import { cardDisplay, noCards, sameCard, usableCards } from './list'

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
export function fetchCards(): Promise<CardsOutcome> {
  const getCMSCardListRequest = withCardHeader({ msgBdy: { extrnlCIF: gCustomerContext.customerno } })
  const asked = ++moment
  return ask('getCMSCardList_Req', { getCMSCardListRequest }, { reply: 'getCMSCardList_Res', async: true }).then(
    ({ status, errors, body }) => {
      if (asked > known.since) known = { since: asked, as: takeCards(status, errors, body?.getCMSCardListResponse) }
      return known.as
    },
  )
}
let moment = 0
/** What was asked for earlier may not know of a later change, and counts no more. */
let known: { readonly since: number; readonly as: CardsOutcome } = { since: 0, as: 'failed' }

function takeCards(
  status: ServerStatus,
  errors: readonly ServerError[],
  reply: CardListReply | undefined,
): CardsOutcome {
  const { result, code } = readVerdict(reply)
  fetchCard = status === 'success' && (result === 'ok' || code === 'LC07')
  if (fetchCard) return keep(reply!)
  if (!morvane.app.retrieveContent('CMSCARDDP')) forgetCards()
  return signOutUnknown(errors) ? 'signed out' : 'failed'
}

function keep(reply: CardListReply, listed = readList(bodyOf(reply)?.getCardListResp)): CardsOutcome {
  const { storeContent } = morvane.app
  const all = listed.map(({ CVV2: _secret, ...card }) => card)
  const cards = usableCards(all)
  inactiveCard = cards.length === 0
  storeContent('CMSCARDLISTRES_ACTUAL', JSON.stringify(all))
  storeContent(
    'CMSCARDLISTRES',
    JSON.stringify({ msgHdr: reply.msgHdr, msgBdy: { ...bodyOf(reply), getCardListResp: cards } }),
  )
  storeContent('CMSCARDDP', JSON.stringify(cardDisplay(cards)))
  return cards.length ? 'cards' : 'no cards'
}
const bodyOf = ({ msgBdy, msgBdy_Res }: CardListReply): CardList | undefined =>
  readRecord(msgBdy) ?? readRecord(msgBdy_Res)

/** A change that the bank has confirmed holds in every stored form, whatever becomes of the next fetch. */
export function changeStoredCard(card: string, change: Partial<CardRecord>): void {
  const { retrieveContent } = morvane.app
  const [reply, all] = [retrieveContent('CMSCARDLISTRES'), retrieveContent('CMSCARDLISTRES_ACTUAL')]
  // The first list may be on its way, from before the change: another one takes its place.
  if (!reply || !all) return renewCards()
  const changed = (JSON.parse(all) as CardRecord[]).map((one) =>
    sameCard(one.cardNb, card) ? { ...one, ...change } : one,
  )
  known = { since: ++moment, as: keep(JSON.parse(reply) as CardListReply, changed) }
}

/** After a change that is stored already: nobody waits for the bank to say the same. */
export const renewCards = (): void => void quietly(fetchCards)

/** What is known of the cards may be untrue: until a fetch succeeds, screens show none and offer to fetch them. */
export function forgetCards(): void {
  const { storeContent } = morvane.app
  fetchCard = false
  known = { since: ++moment, as: 'failed' }
  for (const key of ['CMSCARDLISTRES', 'CMSCARDLISTRES_ACTUAL'] as const) storeContent(key, '')
  storeContent('CMSCARDDP', JSON.stringify(noCards))
}

/** For screens that send the request themselves. */
export const cardsAnswered =
  (next: (outcome: CardsOutcome) => void): ServerCallback =>
  (_callId, _interface, status, errors, body) =>
    next(takeCards(status, errors, body?.getCMSCardListResponse as CardListReply | undefined))
