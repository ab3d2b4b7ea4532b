/*
 * Runs the page on which one existing instruction is changed or closed. The instruction comes from
 * a global that the list has set; the constructor fills the form from it, summarise freezes what
 * was typed into a pending order, and confirm sends that order. The step and the wish are shared
 * state that guards each button: summarise works only from the form, confirm only from the summary
 * of the same wish. After an acceptance the global is cleared and the list opens again.
 */
import { literal, messageText, appDay, readTypedDay, say, setShown, setText } from '#core'
import { focusFirstRefused, markUnfit, showFieldError } from '#morvane'
import { accountFacts } from '../shared/accounts/own'
import { showFacts } from '../shared/controls/kit'
import { inputOf, typedIn } from '../shared/controls/parts'
import { PendingOrder, showProblem, markProblems } from '../shared/orders/kit'
import { checkChange, shownAmount } from './checks'
import { openInstructions } from './exits'
import { frequencyPicker } from './pickers'
import { statusIn } from './replies'
import type { Change } from './requests'
import { amendmentRules, closureRules } from './rules'
import { offerComingDays, stagesAt, type StepName } from './steps'
import { amendFields, amendId, frequencies, literalOf } from './vocabulary'

/**
 * No place for 'done' is needed: after an acceptance confirm shows a message and leaves the page.
 */
const stages = stagesAt({ form: 'amend_row_main_div', summary: 'confirm_row_main_div', unknown: 'unknownrow_main_div' })
type Wish = 'amend' | 'close'
const wishes = {
  amend: { rules: amendmentRules, title: 'LIT_AmendCloseSI', heading: 'LIT_Amend_SI' },
  close: { rules: closureRules, title: 'LIT_CloseStandIns', heading: 'LIT_Closestandin' },
}

/** Changes or closes the instruction that the list has handed over. */
export class Upkeep {
  /**
   * Read once, so it outlives the clearing of the global in confirm, and leave can still open the
   * list at the right account and type.
   */
  readonly #instruction =
    globalThis.gAmendEditRes?.StandingInstructionAmendEditResponse.AmendEditStandingInstructionDetails
  readonly frequency = frequencyPicker(amendFields.frequency, Number(this.#instruction?.pmtFreq))
  readonly #page = document.getElementById('scr_UIUX_AmendCloseSI_main')!
  #pending: PendingOrder<Change, Change> | undefined
  #step: StepName = 'form'
  #wish: Wish = 'amend'

  constructor() {
    // Without an instruction the form stays unfilled; summarise then tells the customer and
    // leaves.
    if (!this.#instruction) return
    showFacts(this.#page, { name: this.#instruction.payeeName ?? '' })
    for (const name of ['fromAcctNo', 'benAcctNo', 'solId'] as const) setText(amendId(name), this.#instruction[name])
    setText(amendId('pmtFrDt'), appDay(this.#instruction.pmtFrDt))
    for (const name of ['amt', 'priority', 'noOfPmt'] as const) inputOf(amendId(name)).value = this.#instruction[name]
  }

  shown(): void {
    // The bank's form of a day comes with these parameters, which not every way into the app has fetched.
    morvane.app.getPreloginAppContext()
    // Runs after the constructor has filled the field. An end of 25-Mar-2017 that has passed
    // becomes the earliest day on offer, so the calendar can keep it.
    offerComingDays(amendFields.end, readTypedDay(typedIn(amendFields.end)))
  }

  async checkPriority({ value }: HTMLInputElement): Promise<void> {
    // An empty field counts as 0 and text that is no number fails both comparisons, so both are
    // refused, as are 0 and 1000.
    if (Number(value) > 0 && Number(value) <= 999) return
    await markProblems([{ code: 'BA_COM_ERROR', text: 'POPMSG_ID_349', fields: [amendFields.priority] }])
  }

  /** What is wrong in the form holds back an amendment, but no closure. */
  async summarise(wish: Wish): Promise<void> {
    if (this.#step !== 'form') return
    const change = this.#read()
    if (!change) return say('SI_AC_SELECT_SI').then(() => this.leave())
    const problems = checkChange(change)
    // Old marks go first, so that a field put right since the last try does not keep its message.
    for (const id of Object.values(amendFields)) showFieldError(id, '')
    // Each problem from checkChange must name at least one field, since the first is used without
    // a check.
    for (const problem of problems) showProblem(problem.fields![0]!, problem)
    if (wish === 'amend' && (markUnfit().length || problems.length)) return focusFirstRefused()
    this.#pending = new PendingOrder(wishes[wish].rules(change.of.siTranmode))
    // The summary shows the order that prepare hands back, not the typed change, so the customer
    // confirms what will be sent.
    await this.#pending.prepare(change, (order) => {
      showFacts(this.#page, factsOf(order))
      this.#show('summary', wish)
    })
  }

  edit(): void {
    // Dropped before the form returns, so that an order from an earlier summary is not confirmed
    // after new typing.
    this.#pending?.drop()
    this.#show('form', 'amend')
  }

  /** The arrow of the title. */
  back(): void {
    if (this.#step === 'summary') this.edit()
    else this.leave()
  }

  leave(): void {
    const of = this.#instruction
    openInstructions(of && { account: of.fromAcctNo, type: of.siTranmode })
  }

  async confirm(wish: Wish): Promise<void> {
    if (wish !== this.#wish || this.#step !== 'summary') return
    // Only a closure ends here when offline. An amendment goes on to the OTP, where its rules end
    // the demo.
    if (wish === 'close' && gOffline) return say('FT-SI-Closed-Success').then(() => this.leave())
    // The callback reports whether this page is still in the document when the flow asks.
    const ending = await this.#pending?.confirm(() => this.#page.isConnected)
    if (!ending) return
    // After a refusal the same step is shown again, which brings back the buttons that the signing
    // stage had replaced.
    this.#show(ending.outcome === 'unknown' ? 'unknown' : this.#step, this.#wish)
    if (ending.outcome !== 'accepted') return
    globalThis.gAmendEditRes = undefined
    if (wish === 'close') await say('FT-SI-Closed-Success')
    else await say('INF-ViewBenf-001', statusIn(ending.reply) || messageText('SI-UPDATED'))
    this.leave()
  }

  /** Nothing without the number of an instruction. */
  #read(): Change | undefined {
    // The number is what both the change and the closure send to name the instruction, so an empty
    // one stops everything here.
    if (!this.#instruction?.solId) return undefined
    return {
      of: this.#instruction,
      amount: typedIn(amendFields.amount),
      frequency: this.frequency.chosen?.code,
      priority: typedIn(amendFields.priority),
      end: typedIn(amendFields.end),
    }
  }

  #show(step: StepName, wish: Wish): void {
    this.#step = step
    this.#wish = wish
    setText('header11', literal(wishes[wish].title))
    setText('txtContext', literal(wishes[wish].heading))
    stages.show(step)
    // Set after the stage is shown, so the wish has the last word on which of the two offers is
    // visible.
    setShown('otpoffer_main_div', wish === 'amend')
    setShown('closeoffer_main_div', wish === 'close')
  }
}

/**
 * Codes begin with 1, so frequency 5 reads index 4, 'Bimonthly', and shows the literal
 * LIT_SI_Bimonthly. Without a frequency the fact stays empty.
 */
const factsOf = ({ of, amount, frequency, priority, end }: Change): Record<string, string> => ({
  ...accountFacts(of.fromAcctNo),
  name: of.payeeName ?? '',
  payee: of.benAcctNo,
  number: of.solId,
  amount: shownAmount(amount),
  frequency: frequency ? literal(literalOf(frequencies[frequency - 1]!)) : '',
  priority,
  end,
})
