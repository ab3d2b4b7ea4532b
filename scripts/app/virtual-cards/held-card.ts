/*
 * Runs two actions on one card record, revealing its secrets and changing its use online, each
 * behind a sign-off of its own. `#isRevealed` decides how the card is painted and which controls
 * stand beside it, while `#isAsked` tells `back` whether there is a sign-off to return from. On
 * the site each ask method goes straight on to its confirming step; on the phone `reveal` or
 * `change` has to be called separately.
 */
import {
  type CardRecord,
  changeStoredCard,
  messageText,
  say,
  signOff,
  type SignOffRules,
  usualFactor,
  withHeader,
} from '#core'
import { byId } from '../shared/controls/parts'
import { signedAsGate } from '../shared/requests/gate'
import { PendingOrder } from '../shared/orders/kit'
import { toLanding } from './look-up'
import { commonPlaces, usageField } from './places'
import { getCardFlagValue, getSelectedValue, judgeUsage, masked, wholeFace } from './records'
import type { AccountView } from './view'

const { account, reveal, usage, summary, unknown, done } = commonPlaces
const passes = ['True', 'P']

/** A card that the customer has: its secrets after one sign-off, a change of its use online after another. */
export class HeldCard {
  readonly #select = byId<HTMLSelectElement>(usageField(lmobile))
  readonly #change: PendingOrder<string, string> = new PendingOrder({
    check: () => [],
    freeze: getSelectedValue,
    signOff: () => this.#gate('controlCMSCard', 'POPMSG_ID_233'),
    afterSignOff: (fieldValue) => {
      const cardNumber = this.card.cardNb.replaceAll(' ', '')
      const msgBdy = { cardNumber, optionRestrictionFlag: 'O', fieldNumber: '6', fieldValue }
      return {
        name: 'controlCMSCard_Req',
        reply: 'controlCMSCard_Res',
        body: { controlCMSCardRequest: { ...withHeader({}), msgBdy } },
        otherwise: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_373' },
      }
    },
    // The order is the channel code frozen from the choice, so 'Allowed' is judged as 'NNDN'
    // against the code in the reply.
    judge: (reply) => judgeUsage(this.#change.order ?? '', reply),
    whereabouts: 'own list',
    unreferenced: true,
    refresh: () => {},
    ended: (ending) => {
      if (ending.outcome === 'accepted') changeStoredCard(this.card.cardNb, { ovsActvnChnl: ending.order })
    },
  })
  #isRevealed = false
  /** What is to be signed off is on show, in place of the card's own buttons. */
  #isAsked = false

  constructor(
    private readonly card: CardRecord,
    private readonly view: AccountView,
  ) {
    this.#select.value = getCardFlagValue(card.ovsActvnChnl)
    this.#showCard()
  }

  /** From what is to be signed off back to the card; false where the way back leads out. */
  back(): boolean {
    // Read before `#showCard`, which resets the flag; otherwise the caller would be told to leave
    // the page.
    const isAsked = this.#isAsked
    if (isAsked) {
      this.#change.drop()
      this.#showCard()
    }
    return isAsked
  }

  async askReveal(): Promise<void> {
    this.#isAsked = true
    this.view.offer('reveal', usualFactor(), [account, this.view.places.card])
    if (!lmobile) await this.reveal()
  }

  async reveal(): Promise<void> {
    const answer = await signOff(this.#gate('', 'POPMSG_ID_346'))
    if (!this.view.isOpen) return
    this.#isRevealed = answer.outcome === 'done'
    // A failed sign-off brings the masked card back on the site, but leaves the phone on its
    // sign-off parts.
    if (this.#isRevealed || !lmobile) this.#showCard()
  }

  /** The card is masked again first: a refusal can be reported with a picture of the page. */
  async askChange(): Promise<void> {
    // The choice of use is on show beside a revealed card, so a change from a masked one is
    // ignored.
    if (!this.#isRevealed) return
    const order = await this.#change.prepare(this.#select.value, () => {
      this.#isAsked = true
      // Only the painting is masked: `#isRevealed` stays true, so going back shows the full face
      // again.
      this.view.paint(masked(wholeFace(this.card)))
      const facts = { usage: this.#select.selectedOptions[0]!.text }
      this.view.offer('usage', usualFactor(), [this.view.places.card, summary], facts)
    })
    if (order && !lmobile) await this.change()
  }

  async change(): Promise<void> {
    const ending = await this.#change.confirm(() => this.view.isOpen)
    if (!ending) return
    if ('order' in ending) this.#isAsked = false
    if (ending.outcome === 'accepted') await say('BA_COM_INFO', messageText('POPMSG_ID_434')).then(toLanding)
    else if (ending.outcome === 'unknown') this.view.show(unknown, done)
    else if (!lmobile || 'reply' in ending) this.#showCard()
  }

  #showCard(): void {
    const face = wholeFace(this.card)
    this.#isAsked = false
    this.view.paint(this.#isRevealed ? face : masked(face))
    this.view.show(account, this.view.places.card, this.#isRevealed ? usage : reveal)
  }

  #gate(opens: string, text: string): SignOffRules {
    const mpinTooShort = { code: 'BA_COM_ERROR', text, entry: 'empty' } as const
    return { ...signedAsGate(opens, { passes, say: { mpinTooShort } }), ids: this.view.signOffIds }
  }
}
