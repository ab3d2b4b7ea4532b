/*
 * Runs the screen on which a customer sets a card's limits and channels. Choosing a card leads to
 * load, which fetches the bank's terms and then fills the controls from those terms and the card's
 * own record. From there the page elements hold the customer's choices, and proceed reads them
 * back and hands them to the service. chooseAbroad and #showAbroad rely on #shown, so they may run
 * only after a load has succeeded.
 */
import { type CardRecord, messageText, quietly, readText, say, setShown } from '#core'
import { CardService } from '../shared/cards/kit'
import { showAwaited } from '../shared/controls/kit'
import { LimitControl } from './limit-control'
import {
  byKind,
  type CardTerms,
  type Channel,
  type Channels,
  getCardFlagValue,
  currentLimits,
  isInUse,
  limitKinds,
} from './limit-model'
import { limitRules } from './limit-rules'
import { fetchTerms } from './limit-terms'
import { channelIds } from './places'

const channels = Object.keys(channelIds) as Channel[]
const selectOf = (channel: Channel): HTMLSelectElement =>
  document.querySelector(`#${channelIds[channel][lmobile ? 'phone' : 'web']}`)!
const choice = (value: 'Allowed' | 'Restricted'): HTMLInputElement =>
  document.querySelector(`#InternatVal_option_${value}`)!
const tell = (code: string): Promise<unknown> => say('BA_COM_ERROR', messageText(code))

/** One opening of the limits: what the bank allows the chosen card, and what the customer makes of it. */
export class LimitForm {
  readonly service = new CardService(limitRules, () => void this.load())
  readonly #controls = byKind((kind) => new LimitControl(kind))
  /** Both belong to the chosen card: they are gone as soon as another is chosen. */
  #shown: { readonly card: CardRecord; readonly terms: CardTerms } | undefined
  /**
   * Kept only to be compared by identity: it marks the latest request for terms, so an older
   * answer can be told apart.
   */
  #asking: Promise<unknown> | undefined

  async load(): Promise<void> {
    const card = this.service.choice.card!
    this.#shown = this.#asking = undefined
    showAwaited('limitForm', 'waiting')
    const asking = (this.#asking = quietly(() => fetchTerms(card)))
    const terms = await asking
    // If card B is chosen while A's terms are still on their way, #asking already holds B's
    // promise and A's answer ends here. Without this test A's limits would be shown for B.
    if (asking !== this.#asking || !this.service.isOpen) return
    showAwaited('limitForm', terms ? 'ready' : 'failed')
    if (terms) this.#show(card, terms)
    else await tell('POPMSG_ID_371')
  }

  /** Only a card of an international kind, and only the holder of a PAN, may go abroad. */
  chooseAbroad(): void {
    const { card, terms } = this.#shown!
    const wants = choice('Allowed').checked
    if (wants && !terms.isInternational) void tell('POPMSG_ID_151')
    else if (wants && !readText(gCustomerContext.panNumber)) void say('CARDLIMIT_PAN_VALIDATION')
    else if (wants) return this.#showAbroad(true)
    // A refused wish and a plain "Restricted" both end here. The radio button moves back, and
    // edits to the channels abroad give way to the card's record.
    this.#showAbroad(false)
    this.#setCardFlagInt(card)
  }

  /** A restricted channel rests its limit; its own choice stays open. */
  followChannels(): void {
    // Shops and online abroad share the intPos limit, so it rests only when both are restricted.
    for (const kind of limitKinds) this.#controls[kind].setEnabled(isInUse(kind, readChannels()))
  }

  proceed(): void {
    if (!this.#shown) return
    void this.service.proceed({
      terms: this.#shown.terms,
      goesAbroad: choice('Allowed').checked,
      channels: readChannels(),
      limits: byKind((kind) => this.#controls[kind].rupees),
    })
  }

  #show(card: CardRecord, terms: CardTerms): void {
    this.#shown = { card, terms }
    for (const kind of limitKinds) this.#controls[kind].set(terms.allowed[kind], currentLimits(card)[kind])
    // This has to come before #setChannels, which reads the disabled state set here.
    showContantless(terms.contactless)
    this.#setChannels(channels, getCardFlagValue(card.ovsActvnChnl))
    this.#showAbroad(terms.isInternational && card.ovsActvnSts === 'Y')
  }

  /** The channels abroad are the card's own again. */
  #setCardFlagInt(card: CardRecord): void {
    const abroad = channels.filter((channel) => channel.startsWith('int'))
    this.#setChannels(abroad, getCardFlagValue(card.ovsActvnChnl))
  }

  #setChannels(which: readonly Channel[], allowed: Channels): void {
    for (const channel of which) {
      const select = selectOf(channel)
      // A disabled select shows "Restricted" whatever the card's code says: with contactless
      // "off", even "BBBB" leaves both contactless channels restricted.
      select.value = allowed[channel] && !select.disabled ? 'Allowed' : 'Restricted'
    }
    this.followChannels()
  }

  #showAbroad(goesAbroad: boolean): void {
    choice(goesAbroad ? 'Allowed' : 'Restricted').checked = true
    setShown('international_main_div', goesAbroad && !this.#shown!.card.crdTp?.startsWith('5089'))
  }
}

function showContantless(contactless: CardTerms['contactless']): void {
  for (const select of [selectOf('domCless'), selectOf('intCless')]) {
    select.disabled = contactless !== 'free'
    setShown(`${select.id}_ctrl_grp_div`, contactless !== 'none')
  }
}

const readChannels = (): Channels =>
  Object.fromEntries(channels.map((channel) => [channel, selectOf(channel).value === 'Allowed'])) as Channels
