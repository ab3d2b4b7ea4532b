/*
 * Leads an inactive payee through question, sign-off and result. ask opens the panel and holds the
 * payee, agree replaces the question with the sign-off, signOff registers the payee, and #end
 * closes the panel and shows the outcome. #payee is cleared by cancel, which lets a late answer
 * see that it is no longer wanted. #activated is set at the end and serves sendMoney.
 */
import { setShown, setText, signing, usualFactor } from '#core'
import { closePanel, openPanel } from '#morvane'
import { byId } from '../shared/controls/parts'
import { offerSignOff, tellMeanwhile } from '../shared/orders/kit'
import { type Payee, register, type RegistrationRules } from '../shared/payees/kit'
import { sendMoneyTo } from './send-money'
import { writeWho } from './who'

const panel = 'activate_ben_main_div'
const questionBar = 'msgNav_Row_navbar_ul'

const rules: RegistrationRules = {
  source: 'list',
  resend: 'rebuilt',
  otp: { replyId: '', async: false },
  ids: { otpPanel: 'otp_ben_row_sec_row_div' },
  // For an OTP no factor is passed on; the OTP has a panel of its own, named in ids.
  opened: (factor) => offerSignOff(factor === 'otp' ? undefined : factor),
  say: {
    expired: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_209', entry: 'empty' },
    refusedRequest: { other: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_307' } },
    refusedCheck: { other: { code: 'ERR-ViewBenf-001', entry: 'empty' } },
  },
}

/** Makes an inactive payee active: the question, the sign-off, the result. */
export class Reactivation {
  /**
   * Looked up once, so the panel must be in the document before this object is made.
   */
  readonly #panel = byId(panel)
  #payee: Payee | undefined
  #activated: Payee | undefined

  constructor() {
    this.#panel.querySelector('.modaltoggle')!.addEventListener('click', () => this.cancel())
  }

  ask(payee: Payee): void {
    this.#payee = payee
    writeWho('activate_ben', payee)
    setShown(questionBar, true)
    // No factor goes with the question; agree offers the usual one.
    offerSignOff(undefined)
    openPanel(panel)
  }

  agree(): void {
    setShown(questionBar, false)
    this.#offer()
  }

  cancel(): void {
    this.#payee = undefined
    signing.giveUp()
    closePanel(panel)
  }

  sendMoney(): void {
    if (this.#activated) sendMoneyTo(this.#activated)
  }

  async signOff(): Promise<void> {
    // Kept in a local, because cancel or another ask may change #payee while the bank is
    // answering.
    const payee = this.#payee
    if (!payee) return
    const answer = await register(payee, rules)
    // The customer has left this screen, so the outcome is told elsewhere and none of its elements
    // are touched.
    if (!this.#panel.isConnected) return tellMeanwhile(answer.outcome)
    if (answer.outcome === 'done' || answer.outcome === 'unknown') return this.#end(payee, answer.outcome)
    // The registration did not go through. The sign-off is offered again only if the same payee is
    // still being asked about; after a cancel nothing reappears.
    if (this.#payee === payee) this.#offer()
  }

  /** The button that had the focus has gone. */
  #offer(): void {
    offerSignOff(usualFactor())
    this.#panel.querySelector<HTMLElement>('.factor:not(.dispnone) button')?.focus()
  }

  #end(payee: Payee, outcome: 'done' | 'unknown'): void {
    // Ends the signing and closes the panel before the result is shown. It also clears #payee,
    // which is why the payee comes in as a parameter.
    this.cancel()
    // The bank has registered them anew: what it knew them by before may have gone.
    this.#activated = { ...payee, id: '', createdTs: '' }
    writeWho(outcome === 'done' ? 'activated' : 'unknown', payee)
    setText('datetime', morvane.app.generateDateTime())
    setShown('payees_row_main_div', false)
    setShown(outcome === 'done' ? 'success_row_main_div' : 'unknownrow_main_div', true)
  }
}
