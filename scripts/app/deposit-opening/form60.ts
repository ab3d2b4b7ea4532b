/*
 * Fills, checks and keeps the Form 60 panel for one visit. The particulars are asked for once, on
 * construction; each open() waits for that same answer, writes it to the page and puts back the
 * entries last accepted. accept() joins both and closes the panel only when declarationProblem()
 * finds nothing. Other code reads the result from `accepted`, which stays undefined until then.
 */
import { format, subYears } from 'date-fns'
import { bankTime, completedYears, refuseEntry, setText, typedPaise } from '#core'
import { closePanel, openPanel, showFieldError } from '#morvane'
import { inputOf, typedIn } from '../shared/controls/parts'
import { Questions } from '../shared/controls/kit'
import { isHeldBack, markProblems, type Problem } from '../shared/orders/kit'
import {
  acknowledgementLength,
  type Declaration,
  declarationProblem,
  type Known,
  placeProblem,
  type Typed,
  typedIds,
  undeclared,
} from './declaration'
import { askParticulars } from './particulars'
import { wrong } from './plan'

const panel = 'form60_main_div'
const mark = (problem: Problem | undefined): void => void (problem && markProblems([problem]))

/** The declaration of a non-resident without a PAN. Only what was accepted counts, and it is there when it reopens. */
export class Form60 {
  readonly #questions = new Questions(panel)
  readonly #particulars = askParticulars()
  #known: Known = undeclared
  #accepted: Declaration | undefined
  #declined: (() => void) | undefined

  constructor() {
    const today = bankTime()
    // The same two years that declarationProblem() allows; change one and the other must follow.
    const limits = { minDate: subYears(today, 2), maxDate: today, closeOnSelect: true }
    guiutils.initCalendar('dateOfApplication', 'dateOfApplication', limits)
  }

  get accepted(): Declaration | undefined {
    return this.#accepted
  }

  /** `declined` runs when it is closed without being accepted. */
  async open(amount: string, declined?: () => void): Promise<void> {
    const particulars = await this.#questions.ask(() => this.#particulars)
    if (!particulars) return
    const { name, dob, mobile } = gCustomerContext
    const now = format(bankTime(), 'yyyyMMddHHmmss')
    this.#known = { ...particulars, dateOfTrans: now }
    this.#declined = declined
    const shown = { ...this.#known, firstName: name, cusName: name, dob, mobile, amountTransaction: amount }
    for (const [id, text] of Object.entries(shown)) setText(id, text)
    for (const id of typedIds) {
      // Entries typed but not accepted are lost here: the field goes back to the accepted text, or
      // to empty.
      inputOf(id).value = this.#accepted?.[id] ?? ''
      showFieldError(id, '')
    }
    // Must follow the loop, since it reads the acknowledgement number just filled in and empties
    // the date when that is not 15 characters long.
    this.#allowDate()
    openPanel(panel)
  }

  accept(): void {
    const typed = Object.fromEntries(typedIds.map((id) => [id, typedIn(id)])) as Typed
    const problem = declarationProblem(typed, completedYears(gCustomerContext.dob))
    if (isHeldBack([problem ?? []].flat())) return
    this.#accepted = { ...this.#known, ...typed }
    closePanel(panel)
  }

  closed(): void {
    this.#declined?.()
  }

  acknowledgementChanged(): void {
    // #allowDate() stands first so that the date field is locked or freed in either case. An
    // emptied number is not marked, as it may be left out.
    if (!this.#allowDate() && typedIn('panAck')) mark(wrong('FORM60_DOA_LEN_MSG', 'panAck'))
  }

  incomeChanged(field: HTMLInputElement): void {
    const income = typedPaise(field.value)
    // Refuses amounts below one rupee, such as 50 paise. Zero and an empty field pass here;
    // declarationProblem() deals with missing income.
    if (income && income < 100) void refuseEntry(field, 'POPMSG_ID_231')
  }

  placeChanged(): void {
    mark(placeProblem(typedIn('place')))
  }

  #allowDate(): boolean {
    const isAllowed = typedIn('panAck').length === acknowledgementLength
    inputOf('dateOfApplication').disabled = !isAllowed
    if (!isAllowed) inputOf('dateOfApplication').value = ''
    return isAllowed
  }
}
