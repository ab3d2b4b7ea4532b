import { entryIn, setShown, setText } from '#core'
import { showFieldError } from '#morvane'
import { inputOf } from '../controls/parts'
import { refuseField } from './fields'
import type { IfscRules } from './forms'
import { type Branch, isFound, type PayeeVerdicts } from './verdicts'

export const ifscId = 'IfscCodeEnq__ifscCode'

/** The IFSC of a form. The bank and the branch below it always belong to the code that stands in it. */
export class IfscField {
  readonly input = inputOf(ifscId)
  #branch: Branch | undefined

  constructor(
    private readonly rules: IfscRules,
    private readonly verdicts: PayeeVerdicts,
  ) {
    this.input.addEventListener('input', () => this.forget())
  }

  get code(): string {
    return entryIn(this.input).toUpperCase()
  }

  /** Of the code that stands in the field, once it is known. */
  get branch(): Branch | undefined {
    return this.#branch
  }

  /** The branch of the code, looked up unless it is known. Nothing for an empty field, or once a refusal is told. */
  async check(): Promise<Branch | undefined> {
    const { code } = this
    if (this.#branch?.ifsc.toUpperCase() === code) return this.#branch
    this.forget()
    this.input.value = code
    if (!code) return undefined
    const verdict = /^[A-Z\d]+$/.test(code)
      ? await this.verdicts.ifsc(code, this.rules)
      : { refusal: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_301' } }
    if (!this.input.isConnected || this.code !== code) return undefined
    if (isFound(verdict)) this.#show(verdict.found, this.rules.showsBranchAfterLookUp)
    else await refuseField(ifscId, verdict.refusal)
    return this.#branch
  }

  /** What the search has found needs no look-up. */
  take(found: Branch): void {
    const ifsc = this.rules.foundInCapitals ? found.ifsc.toUpperCase() : found.ifsc
    this.input.value = ifsc
    this.#show({ ...found, ifsc }, true)
  }

  forget(): void {
    this.#show(undefined, false)
  }

  #show(branch: Branch | undefined, withBranch: boolean): void {
    this.#branch = branch
    if (branch) showFieldError(ifscId, '')
    setText('IfscCodeEnq__bank', branch?.bank ?? '')
    setText('IfscCodeEnq__branch', branch?.branch ?? '')
    setShown('IfscCodeEnq__bank_ctrl_grp_div', branch !== undefined)
    setShown('IfscCodeEnq__branch_ctrl_grp_div', withBranch)
  }
}
