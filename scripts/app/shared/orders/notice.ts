import { carrierOf, isSecret, messageText, reportFailure, say } from '#core'
import {
  focusFirstRefused,
  isTyped,
  markUnfit,
  saysItself,
  showFieldError,
  showFieldMissing,
  tellFault,
  tieErrors,
} from '#morvane'
import type { Notice, Problem } from './contract'

export const wordsOf = ({ text, detail = '' }: Omit<Notice, 'code'>): string => (text ? messageText(text) : '') + detail

const filling = (notice: Notice): string[] => [wordsOf(notice)].filter(Boolean)

/** Shows a notice and waits until it has been read. */
export const tell = (notice: Notice): Promise<unknown> =>
  say(carrierOf(notice.code, notice.text ?? ''), ...filling(notice))

/** Whoever has gone to another page meanwhile would give the order again, did nobody tell them. */
export function tellMeanwhile(outcome: string | undefined): void {
  if (outcome === 'accepted' || outcome === 'done') void tell({ code: 'DONE-MEANWHILE' })
}

/** The bank could not say: where it gives no reason, the phone offers to report that. */
export const tellUnanswered = ({ code, text, detail }: Notice): Promise<unknown> =>
  text || detail ? reportFailure(code, detail ?? '', text && messageText(text)) : reportFailure(code)

/** Says at each field what is wrong with it, and in a message what none can say. Whoever has left a field goes on. */
export async function markProblems(problems: readonly Problem[]): Promise<void> {
  for (const problem of problems) {
    const { fields = [] } = problem
    for (const id of fields) showProblem(id, problem)
    if (!isGap(problem)) tieErrors(fields)
  }
  for (const problem of problems) if (!problem.fields?.some(saysItself)) await tell(problem)
}

/** The same for a form that cannot go on: the page leads to the first of all fields that refuse their entry. */
export async function tellProblems(problems: readonly Problem[]): Promise<void> {
  await markProblems(problems)
  markUnfit()
  focusFirstRefused()
}

/** Whether a form cannot go on: for these problems, or for what its own fields refuse. */
export function isHeldBack(problems: readonly Problem[] = []): boolean {
  const isHeld = markUnfit().length + problems.length > 0
  if (isHeld) void tellProblems(problems)
  return isHeld
}

/** As the dialog would have it. */
export const sentenceOf = (notice: Notice): string => messageText(notice.code).replace('<#>', () => wordsOf(notice))

/** It speaks of the whole form: each field says for itself what it wants. */
export const somethingMissing = 'BA_UPS_ERR_MANDATORY_FLD_MISSING'
export const missing = (fields: readonly string[]): Problem[] =>
  fields.length ? [{ code: somethingMissing, fields }] : []

const isGap = ({ code, missing }: Problem): boolean => missing === true || code === somethingMissing

/**
 * What is refused stays, to be corrected. A secret cannot be read, so it is typed anew. Where the text is no entry at
 * all, that is what to correct, and not what the form makes of it.
 */
export function showProblem(id: string, problem: Problem): void {
  const field = document.getElementById(id)
  if (isTyped(field) && tellFault(field)) return
  if (isGap(problem)) showFieldMissing(id)
  else showFieldError(id, sentenceOf(problem))
  if (field instanceof HTMLInputElement && isSecret(field)) field.value = ''
}
