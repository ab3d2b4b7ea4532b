import { type CardRecord, productCode, profileReady, refuse, settleAccounts, whileBusy } from '#core'
import { CardService } from '../shared/cards/kit'
import { Picker } from '../shared/controls/kit'
import { fetchOffer, type Offer } from './upgrade-offer'
import { accountOf, holdsEnough, upgradeRules } from './upgrade-rules'
import type { Variant } from './variants'

/** One opening of the upgrade: what is offered for the chosen card, and which of it the customer wants. */
export class UpgradeForm {
  readonly service = new CardService(upgradeRules, () => void this.load())
  readonly variants = new Picker<Variant>('cardVariant')
  #offer: Offer | undefined
  #checks = 0

  /** What was offered for another card is gone at once, and a late answer for it is dropped. */
  async load(): Promise<void> {
    const check = ++this.#checks
    this.#offer = undefined
    this.variants.wait()
    const found = await whileBusy(() => findOffer(this.service.choice.card!))
    if (check !== this.#checks || !this.service.isOpen) return
    if (typeof found === 'string') {
      if (found === 'POPMSG_ID_453') this.variants.disable()
      else this.variants.fail()
      return void refuse(found)
    }
    this.#offer = found
    this.variants.show(found.variants)
  }

  showCharges(): void {
    if (this.#offer?.isPremium) morvane.app.openSOCVelmar()
    else if (this.#offer?.charges) morvane.app.openSOC(this.#offer.charges)
    else void refuse('POPMSG_ID_383')
  }

  async proceed(): Promise<void> {
    const { card } = this.service.choice
    if (card) await settleAccounts(!holdsEnough(card))
    if (!this.service.isOpen) return
    const agrees = document.querySelector<HTMLInputElement>('#consentAgree')!.checked
    await this.service.proceed({ variant: this.variants.chosen, agrees })
  }
}

/** The offer for the chosen card, or the message that says why there is none. */
async function findOffer(card: CardRecord): Promise<Offer | 'POPMSG_ID_453' | 'POPMSG_ID_454'> {
  const account = accountOf(card)
  if (!account || !productCode(account).trim()) return 'POPMSG_ID_454'
  const offer = profileReady().then(() => fetchOffer(account))
  await settleAccounts(!holdsEnough(card))
  return holdsEnough(card) ? ((await offer) ?? 'POPMSG_ID_454') : 'POPMSG_ID_453'
}
