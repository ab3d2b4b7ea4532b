import { type Factor, setShown, setText, type SignOffRules } from '#core'
import { markStep } from '#morvane'
import { showFacts } from '../shared/controls/kit'
import { byId } from '../shared/controls/parts'
import { commonPlaces, type Places, type Purpose, signedThings } from './places'
import type { Face } from './records'

const { awaited, ...common } = commonPlaces
const bars = Object.values(signedThings).flatMap(({ offers, confirms }) => [...Object.values(offers), ...confirms])

/** The page of a branded account: which of its parts are on show, and what stands on the card. */
export class AccountView {
  readonly page = byId(awaited).closest('[id^="scr_"]')!

  constructor(readonly places: Places) {}

  get isOpen(): boolean {
    return this.page.isConnected
  }

  /** These parts, and no others. */
  show(...parts: readonly string[]): void {
    if (!this.isOpen) return
    const { card, none, name } = this.places
    for (const id of [card, none, name, ...Object.values(common), ...bars]) setShown(id, parts.includes(id))
    markStep(common.marks, parts.includes(common.summary) ? 1 : 0)
    guiutils.readjustHeight()
  }

  paint({ number, name, expiry, cvv }: Face): void {
    if (!this.isOpen) return
    setText('DebitCrd__mskCardNb', number)
    setText('DebitCrd__mskCardNbname', name)
    setText('DebitCrd__mskCardNbvalid', expiry)
    setText(this.places.cvv, cvv)
  }

  /** What is about to be signed off, with the button of its factor on the phone. */
  offer(purpose: Purpose, factor: Factor, beside: readonly string[], facts: Record<string, string> = {}): void {
    const { offers, confirms } = signedThings[purpose]
    showFacts(this.page, facts)
    this.show(...beside, offers[factor], ...confirms)
  }

  get signOffIds(): SignOffRules['ids'] {
    return { otpPanel: `${this.places.otp}_main_div` }
  }
}
