import { entryIn, quietly, whileBusy } from '#core'
import { focusFirstRefused, markUnfit, showFieldError, showFieldMissing } from '#morvane'
import { inputOf, typedIn } from '../controls/parts'
import { markProblems } from '../orders/notice'
import type { Refusal } from './checks'

declare global {
  interface PageGlobals {
    DropAccClick: () => void
    AccTypeClick: (row: HTMLElement) => void
    /** The focus stays in its field until the press is complete: a look-up's overlay would take the click away. */
    FocusDetected: (press: Event) => void
  }
}

/** Without the remark that a field is optional. */
export const labelOf = (id: string): string => document.getElementById(`${id}_lbl`)?.firstChild?.textContent ?? ''

/** Says a refusal at its field. The entry comes to nothing. */
export const refuseField = (id: string, refusal: Refusal): Promise<undefined> =>
  markProblems([{ ...refusal, fields: [id] }]).then(() => undefined)

/** Whether the field has passed a check; if not, the customer has been told. */
export async function passes(id: string, refusal: Refusal | undefined): Promise<boolean> {
  if (refusal) await refuseField(id, refusal)
  else showFieldError(id, '')
  return !refusal
}

/** Two numbers that differed are right once either is corrected. */
export function compareAnew(account: string, again: string): void {
  if (typedIn(account) === typedIn(again)) showFieldError(again, '')
}

/** A field also loses the focus when the customer looks something up in another app, and means to go on typing. */
export const isLeft = (field: HTMLElement): boolean => field.isConnected && document.activeElement !== field

/** Whether none of the fields is missing; those that are say so. */
export function noneMissing(missing: readonly string[]): boolean {
  missing.forEach(showFieldMissing)
  if (missing.length) focusFirstRefused()
  return !missing.length
}

/** Takes one check after the other, up to the first that refuses: the page leads to its field. */
export async function inTurn(checks: readonly (() => boolean | Promise<boolean>)[]): Promise<boolean> {
  for (const check of checks) {
    if (await check()) continue
    focusFirstRefused()
    return false
  }
  return true
}

/** The checks of a form's fields that the customer has not had the end of. */
export class RunningChecks {
  readonly #running = new Set<Promise<boolean>>()

  /**
   * The customer goes on meanwhile: whoever wants to pass awaits it. A refusal of a text that has left its field since
   * has no say: the check of the present one decides.
   */
  watch(check: () => Promise<boolean>, fieldId?: string): void {
    const asked = quietly(check)
    const field = fieldId === undefined ? undefined : inputOf(fieldId)
    const text = field && entryIn(field)
    const verdict = asked.then((passed) => passed || (field !== undefined && entryIn(field) !== text))
    this.#running.add(verdict)
    void verdict.finally(() => this.#running.delete(verdict))
  }

  /**
   * The field that has the focus is left first, so that its check is among them. What is still missing is told beside
   * what they refuse.
   */
  async allPass(missing: () => readonly string[] = () => []): Promise<boolean> {
    ;(document.activeElement as HTMLElement | null)?.blur()
    const check = async (): Promise<boolean> => {
      const verdicts = this.#running.size ? await whileBusy(() => Promise.all(this.#running)) : []
      const hasPassed = !verdicts.includes(false) && !markUnfit().length
      if (!hasPassed) missing().forEach(showFieldMissing)
      return hasPassed
    }
    return inTurn([check])
  }
}
