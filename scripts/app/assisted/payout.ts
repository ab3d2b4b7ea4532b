/*
 * Runs the part of a form where a way of payout is chosen and its account or IFSC is looked up.
 * Leaving a field starts a look-up, whose outcome is kept as the accepted or refused account or as
 * the branch of the IFSC field. entered() waits for the running look-ups, then reads the fields
 * into a payout together with the errors still shown. A remembered account is compared with the
 * typed one, so a verdict does not outlive an edit.
 */
import { setShown } from '#core'
import { showFieldError } from '#morvane'
import { byId, inputOf, typedIn } from '../shared/controls/parts'
import type { Problem } from '../shared/orders/kit'
import {
  IfscField,
  ifscId,
  ifscRules,
  IfscSearch,
  isFound,
  isOwnBank,
  nreRule,
  passes,
  payeeForms,
  PayeeVerdicts,
  type Refusal,
  RunningChecks,
} from '../shared/payees/kit'
import type { ClosureEntry, Payout } from './rules/closure-rules'

const fieldsOf = { casaAcc: ['casaAccNo'], neftRtgs: ['benefAccNo', 'benefName', ifscId], dd: [] } as const
const ways = Object.keys(fieldsOf) as Payout['way'][]
/**
 * Four capitals, a zero, then six capitals or digits: ABCD0123456 passes, abcd0123456 does not.
 */
const wellFormed = /^[A-Z]{4}0[A-Z\d]{6}$/

/** What a field already says of the entry that stands in it. */
function saidAt(id: string): Problem[] {
  const detail = typedIn(id) && byId(`${id}_error`).textContent
  return detail ? [{ code: 'BA-COM-ERROR', detail, fields: [id] }] : []
}

/** The part of the closure's form that says where the balance goes. Nothing counts before the bank has said so. */
export class PayoutForm {
  readonly #verdicts = new PayeeVerdicts()
  readonly #ifsc = new IfscField({ ...ifscRules.addOther, branchColumn: 'branch' }, this.#verdicts)
  readonly search = new IfscSearch((branch) => this.#ifsc.take(branch))
  readonly #checks = new RunningChecks()
  #acceptedAccount = ''
  /** It breaks a rule: asking the bank again would change nothing. */
  #refusedAccount = ''

  get #way(): Payout['way'] | undefined {
    return ways.find((way) => inputOf(`transferBalanceOptions_option_${way}`).checked)
  }

  /** What was typed for another way goes. */
  choose(): void {
    for (const way of ways) {
      setShown(`${way}_sec_row_div`, way === this.#way)
      if (way === this.#way) continue
      for (const id of fieldsOf[way]) {
        inputOf(id).value = ''
        showFieldError(id, '')
      }
    }
    // Emptying the input is not enough: the payout reads bank, branch and IFSC from the branch
    // remembered here.
    if (this.#way !== 'neftRtgs') this.#ifsc.forget()
  }

  accountLeft(): void {
    this.#checks.watch(() => this.#checkAccount(typedIn('casaAccNo')), 'casaAccNo')
  }

  ifscLeft(): void {
    this.#checks.watch(() => this.#checkIfsc(), ifscId)
  }

  /** Once every look-up is answered. Nothing, when the page has gone meanwhile. */
  async entered(): Promise<Pick<ClosureEntry, 'payout' | 'refused'> | undefined> {
    const { input } = this.#ifsc
    // The page is looked at again below, because judging the account may wait for the bank once
    // more.
    const havePassed = (await this.#checks.allPass()) && input.isConnected && (await this.#isAccountJudged())
    if (!input.isConnected) return undefined
    return { payout: this.#payout, refused: [...(havePassed ? [] : saidAt('casaAccNo')), ...saidAt(ifscId)] }
  }

  /** A look-up that failed is tried again. */
  async #isAccountJudged(): Promise<boolean> {
    const account = typedIn('casaAccNo')
    // One of the two is always empty, so an empty field counts as judged. A remembered refusal
    // does too: the payout then has isAccepted false, and the form's own rule reports it. A
    // refusal marked byBank is in neither, so that account is looked up again.
    return [this.#acceptedAccount, this.#refusedAccount].includes(account) || this.#checkAccount(account)
  }

  get #payout(): Payout | undefined {
    const way = this.#way
    if (way === 'casaAcc') {
      const account = typedIn('casaAccNo')
      // Without the test for an empty string, an empty field would equal an empty #acceptedAccount
      // and pass as accepted.
      return { way, account, isAccepted: account !== '' && account === this.#acceptedAccount }
    }
    if (way !== 'neftRtgs') return way && { way }
    const { bank = '', branch = '', ifsc = '' } = this.#ifsc.branch ?? {}
    return { way, account: typedIn('benefAccNo'), name: typedIn('benefName'), bank, branch, ifsc }
  }

  async #checkAccount(account: string): Promise<boolean> {
    if (!account) return true
    const field = inputOf('casaAccNo')
    const refusal = await this.#refusalOf(account)
    // The answer may arrive after the field was changed or the page left; a verdict on another
    // account must not be kept or shown.
    if (!field.isConnected || field.value.trim() !== account) return false
    this.#acceptedAccount = refusal ? '' : account
    this.#refusedAccount = refusal && !refusal.byBank ? account : ''
    showFieldError(field.id, '')
    return passes(field.id, refusal)
  }

  async #refusalOf(account: string): Promise<Refusal | undefined> {
    // Twelve characters that start with neither 1 nor 2 are refused without a look-up; an entry of
    // another length goes on to it.
    if (/^[^12].{11}$/.test(account)) return { code: 'QPLD-ERROR-001', text: 'MRV_CASA_Validation' }
    const verdict = await this.#verdicts.sameBankAccount(account, payeeForms.addSame)
    return isFound(verdict) ? nreRule(undefined, verdict.found, isNREAccountAvailable) : verdict.refusal
  }

  async #checkIfsc(): Promise<boolean> {
    const { code, branch } = this.#ifsc
    // An empty code is left to the form's rule on missing fields, and a known branch needs no
    // second look-up.
    if (!code || branch) return true
    if (isOwnBank(code) || !wellFormed.test(code)) return passes(ifscId, { code: 'FT-BenfAdd-IFSCFailed' })
    return (await this.#ifsc.check()) !== undefined
  }
}
