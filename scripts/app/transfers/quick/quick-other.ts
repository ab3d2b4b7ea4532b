/*
 * Runs a quick transfer to another bank under one of three modes, NEFT until another is chosen. A
 * change of mode swaps the rules and then refreshes what is shown from them, while closed() asks
 * the bank about the mode set at that moment.
 */
import { whileBusy } from '#core'
import { type Notice, tell } from '../../shared/orders/kit'
import { type QuickMode, showMode } from '../../shared/transfers/kit'
import { quickOtherRules } from './quick-rules'
import { quickModes, verifyQFTAvail } from './quick-service'
import { QuickTransfer } from './quick-transfer'
import { TypedOther } from './typed-other'

/** A quick transfer to another bank, in one of three modes. */
export class QuickOther extends QuickTransfer<TypedOther> {
  #mode: QuickMode = 'NEFT'

  constructor() {
    super(quickOtherRules.NEFT, 'other', TypedOther)
  }

  override start(): Promise<void> {
    // The types are offered before super.start(), which may choose a kept one again.
    this.form.offerTypes()
    showMode(this.#mode, quickModes)
    return super.start()
  }

  override setMode(wanted: string): void {
    // An unknown name falls back to NEFT, so the lookup of rules below cannot miss.
    this.#mode = quickModes.find((mode) => mode === wanted) ?? 'NEFT'
    this.goBy(quickOtherRules[this.#mode])
    showMode(this.#mode, quickModes)
    this.showLimits()
    this.#ModeCheckForNRE()
  }

  async typeChosen(row: Element): Promise<void> {
    if (await this.form.checkNREAvailability(this.form.type.take(row).value)) this.#ModeCheckForNRE()
  }

  #ModeCheckForNRE(): void {
    if (this.#mode === 'IMPSP2A' && this.form.type.chosen?.value === 'NRE')
      void tell({ code: 'BA_COM_INFO', text: 'POPMSG_ID_193' })
  }

  protected override closed(): Promise<Notice | undefined> {
    return whileBusy(() => verifyQFTAvail(this.#mode))
  }
}
