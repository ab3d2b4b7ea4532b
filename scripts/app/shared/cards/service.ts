import {
  type CardRecord,
  forgetCards,
  isLocked,
  isUnsigned,
  type LockRules,
  receiptStamp,
  replaceContent,
  setText,
  type SignOffRules,
  type UnsignedCall,
  usualFactor,
} from '#core'
import { backToSearch } from '../service-menu/way-back'
import { callHook } from '#morvane'
import { showFacts } from '../controls/kit'
import { Stages } from '../controls/stages'
import {
  type Ending,
  markProblems,
  missing,
  offerSignOff,
  type OrderRules,
  PendingOrder,
  type Problem,
  tellProblems,
} from '../orders/kit'
import { CardChoice } from './card-choice'
import { maskedNumber } from './chosen'
import { cardFieldOf, serviceLockIds, type ServicePlaces } from './places'

interface OfCard {
  readonly card: CardRecord
}
interface OfAnyCard {
  readonly card: CardRecord | undefined
}

/** How one service for a card differs from the others. */
export interface ServiceRules<Entry, Order extends OfCard> extends Omit<
  OrderRules<Entry & OfCard, Order>,
  'check' | 'signOff' | 'whereabouts'
> {
  /** What is wrong with the form. Its card may not be chosen yet: that is told beside it. */
  readonly check: (entry: Entry & OfAnyCard) => readonly Problem[]
  /** Where the bank lists it, if not among the cards. */
  readonly whereabouts?: OrderRules<Entry & OfCard, Order>['whereabouts']
  readonly signOff: (order: Order) => SignOffRules | UnsignedCall
  readonly places: ServicePlaces
  readonly lock: Pick<LockRules, 'question' | 'proof' | 'say'>
  /** Which of the account's other cards the web offers; usually all. */
  readonly offers?: (card: CardRecord) => boolean
  /** The message that says why nothing can be done for a card. It is told as soon as such a card is chosen. */
  readonly refusal?: (card: CardRecord) => string | undefined
  /** What the summary and the receipt say of the order beside its card, by the `data-fact` of its places. */
  readonly facts: (order: Order) => Readonly<Record<string, string>>
  /** The bank has carried it out. */
  readonly done?: (order: Order) => void
  /**
   * Empties the secrets of the form: the card system has judged them, or the customer leaves. Hands back the first, to
   * be typed anew.
   */
  readonly forget?: () => HTMLElement
  /** Whoever came to the cards by the search leaves for the search, not for the hub. */
  readonly returnsToSearch?: boolean
}

type StepName = 'form' | 'confirm' | 'done' | 'unknown'
const stagesAt = ({ form, confirm, done }: ServicePlaces): Stages<StepName> =>
  new Stages(
    {
      form: { place: `${form}_main_div`, mark: 0 },
      confirm: { place: `${confirm}_main_div`, mark: 1 },
      done: { place: `${done}_main_div` },
      unknown: { place: 'unknownrow_main_div' },
    },
    'cardSteps',
  )

/** One opening of a card service: the card, the form, the sign-off that names the card, and how it ended. */
export class CardService<Entry, Order extends OfCard> {
  readonly choice: CardChoice
  readonly #pending: PendingOrder<Entry & OfCard, Order>
  readonly #page: HTMLElement
  #step: StepName = 'form'
  #isRefused = false

  /** `changed` hears of the first card, too. */
  constructor(
    readonly rules: ServiceRules<Entry, Order>,
    readonly changed: (card: CardRecord) => void = () => {},
  ) {
    const { places, offers = () => true } = rules
    this.#page = document.getElementById(`${places.form}_main_div`)!
    this.#pending = new PendingOrder({
      refresh: () => {},
      whereabouts: 'own list',
      ...rules,
      check: (entry) => {
        const refusal = this.#refusalOf(entry.card)
        return refusal.length ? refusal : rules.check(entry)
      },
      signOff: (order) => this.#signOff(order),
      ended: (ending) => this.#keepCardsTrue(ending),
    })
    const lock = lmobile || !places.fieldAloneOnWeb ? this.#lock() : undefined
    this.choice = new CardChoice({
      field: cardFieldOf(places),
      lock,
      offers,
      changed: (card) => this.#take(card),
    })
  }

  /** The customer has not gone to another screen meanwhile. */
  get isOpen(): boolean {
    return this.#page.isConnected
  }

  open(): void {
    offerSignOff(usualFactor())
    const { card } = this.choice
    if (this.#paintCards() && card) this.#take(card)
  }

  async proceed(entry: Entry): Promise<void> {
    const { card } = this.choice
    if (this.#step !== 'form') return
    if (!card) {
      const field = `${cardFieldOf(this.rules.places)}_opener`
      return tellProblems([...missing([field]), ...this.rules.check({ ...entry, card })])
    }
    const order = await this.#pending.prepare({ ...entry, card }, (one) => this.isOpen && this.#describe(one))
    if (!order || !this.isOpen) return
    const ending = await this.#pending.confirm(() => this.isOpen)
    if (ending) this.#end(ending)
  }

  /** The stored cards have changed. A sign-off and a result keep the card of their order. */
  repaint(): void {
    if (!this.isOpen || this.#step !== 'form' || !this.#paintCards()) return
    const { card } = this.choice
    if (this.#isRefused && card) this.#take(card)
  }

  /** From the sign-off to the form, from anywhere else to the hub. */
  back(): void {
    if (this.#step === 'confirm') this.#pending.drop()
    else this.leave()
  }

  leave(toSearch = this.rules.returnsToSearch && gmenu === 'search'): void {
    this.#pending.drop()
    if (!this.isOpen) return
    this.rules.forget?.()
    if (toSearch) return backToSearch()
    replaceContent('CARD_PLACE', this.choice.place)
    morvane.util.launchScreen('UIUX_DebitCardMain')
  }

  #take(card: CardRecord): void {
    const refusal = this.#refusalOf(card)
    this.#isRefused = refusal.length > 0
    if (this.#isRefused) void this.#refuse(card, refusal)
    else this.changed(card)
  }

  /** The page has the switch that unlocks a card, and the web has others to choose. */
  async #refuse(card: CardRecord, refusal: readonly Problem[]): Promise<void> {
    await markProblems(refusal)
    if (lmobile && !isLocked(card)) this.leave()
  }

  /** The phone has no field for the card: a message says it there. */
  #refusalOf(card: CardRecord): Problem[] {
    const text = this.rules.refusal?.(card)
    return text ? [{ code: 'BA_COM_ERROR', text, fields: [`${cardFieldOf(this.rules.places)}_opener`] }] : []
  }

  #keepCardsTrue(ending: Ending<Order>): void {
    if (ending.outcome === 'unknown') forgetCards()
    else if ('reference' in ending) this.rules.done?.(ending.order)
    if (!this.isOpen && 'reference' in ending) callHook('cardsChanged')
  }

  #end(ending: Ending<Order>): void {
    if (ending.outcome === 'refused' && ending.leave) return this.leave()
    const secret = 'reply' in ending || 'order' in ending ? this.rules.forget?.() : undefined
    if (!('order' in ending)) {
      this.#backToForm()
      return secret?.focus()
    }
    if ('reference' in ending) this.#describe(ending.order, ending.reference)
    setText('time', receiptStamp())
    this.#show(ending.outcome === 'unknown' ? 'unknown' : 'done')
  }

  #backToForm(): void {
    this.#show('form')
    this.#paintCards()
  }

  /** Without a card the customer goes on at the cards: they may have come by the search, or the card is gone. */
  #paintCards(): boolean {
    const isThere = this.choice.paint()
    if (!isThere) this.leave(false)
    return isThere
  }

  #describe(order: Order, reference = ''): void {
    showFacts(this.#page.closest('.rolepage')!, {
      card: maskedNumber(order.card),
      reference,
      ...this.rules.facts(order),
    })
  }

  #signOff(order: Order): SignOffRules | UnsignedCall {
    const own = this.rules.signOff(order)
    if (isUnsigned(own)) return own
    return {
      ...own,
      ids: { otpPanel: `${this.rules.places.otpPanel}_main_div` },
      opened: (factor) => {
        own.opened?.(factor)
        this.#show('confirm')
      },
    }
  }

  #lock(): Omit<LockRules, 'turn'> {
    const { lock, places } = this.rules
    return {
      ...lock,
      ids: serviceLockIds(places),
      entryIds: places.lockMpin
        ? {
            reference: 'refNum1',
            referenceKey: 'referenceno1',
            countdown: 'otp_timeout1',
            otpField: 'otpbox1',
            otpBoxes: 'totp',
            mpinBoxes: places.lockMpin,
          }
        : {},
      offersFactor: () => true,
      finished: () => this.repaint(),
    }
  }

  #show(step: StepName): void {
    this.#step = step
    stagesAt(this.rules.places).show(step)
  }
}
