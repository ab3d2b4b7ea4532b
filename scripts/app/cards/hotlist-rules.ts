/*
 * Sets out how a card is blocked for good, for the shared card service: both answers are required,
 * the request is signed by OTP or another proof, and success is written into the stored cards. The
 * hub later paints from those stored cards.
 */
import {
  type CardRecord,
  cardStatusRequest,
  type CardStatusReply,
  changeStoredCard,
  renewCards,
  withOtpRequest,
} from '#core'
import { accountFacts } from '../shared/accounts/own'
import { cardVerdict, lockTexts, ownQuestion, type ServiceRules, serviceTexts } from '../shared/cards/kit'
import { hotlistProof } from './lock-rules'
import { hotlistPlaces } from './places'

/** The bank is told neither the reason nor the remarks: its request has no place for them. */
export interface HotlistEntry {
  /** As the customer read it. */
  readonly reason: string
  readonly remarks: string
}
export interface Hotlisting extends HotlistEntry {
  readonly card: CardRecord
}

/** Blocking a card for good. */
export const hotlistRules: ServiceRules<HotlistEntry, Hotlisting> = {
  places: hotlistPlaces,
  lock: { question: ownQuestion, proof: hotlistProof, say: lockTexts },
  // Both checks run, so a form left blank reports two problems at once, each tied to its own
  // field.
  check: ({ reason, remarks }) => [
    ...(reason ? [] : [{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_265', fields: ['Reason'] }]),
    ...(remarks ? [] : [{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_347', fields: ['Remarks'], missing: true }]),
  ],
  // Nothing is added here: by its type the entry already carries its card.
  freeze: (entry) => entry,
  // The remarks are required but not among the facts shown.
  facts: ({ card, reason }) => ({ ...accountFacts(card.prmryAcctNb), reason }),
  signOff: ({ card }) => ({
    request: () => {
      const body = withOtpRequest(cardStatusRequest(card.prmryAcctNb, card.cardNb, 'B'))
      morvane.app.storeContent('SUBMITTYPE', 'B')
      morvane.app.storeContent('OTPLREQ', JSON.stringify(body))
      return { name: 'updateCMSCardStatus_Req', reply: 'updateCMSCardStatus_Res', callId: 'server', paint: true, body }
    },
    resend: 'rebuilt',
    carried: true,
    otp: { replyId: 'resetCMSPin_Res' },
    proof: hotlistProof(),
    say: serviceTexts,
  }),
  judge: (reply: CardStatusReply) => cardVerdict(reply.updateCMSCardStatusResponse),
  unreferenced: true,
  // The flag comes into play when the blocked card was the last one: the hub then shows its empty
  // state without the "no card" message and without leaving. The stored card is marked before the
  // renewal is started.
  done: ({ card }) => {
    morvane.app.storeContent('hasBlockedCard', true)
    changeStoredCard(card.cardNb, { stsRsn: 'HL' })
    renewCards()
  },
}
