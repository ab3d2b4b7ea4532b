import { messageText, reportFailure, say } from '#core'
import { showFieldError } from '#morvane'
import type { Notice, Problem } from './contract'

/** @public For orders other than transfers. */
export const wordsOf = ({ text, detail = '' }: Notice): string => (text ? messageText(text) : '') + detail

const filling = (notice: Notice): string[] => [wordsOf(notice)].filter(Boolean)

/** Shows a notice and waits until it has been read. */
export const tell = (notice: Notice): Promise<unknown> => say(notice.code, ...filling(notice))

/** A refusal of the bank. */
export const tellRefusal = (notice: Notice): Promise<unknown> => reportFailure(notice.code, ...filling(notice))

/** Shows at its fields what is wrong, tells it, and leads the customer to the first of them. */
export async function tellProblems(problems: readonly Problem[]): Promise<void> {
  for (const problem of problems) {
    for (const id of problem.fields ?? []) showProblem(id, problem)
    await tell(problem)
  }
  const [first] = problems.flatMap(({ fields = [] }) => fields)
  if (first) document.getElementById(first)?.focus()
}

function showProblem(id: string, { code, empties, ...notice }: Problem): void {
  showFieldError(id, wordsOf({ code, ...notice }) || messageText(code))
  const field = document.getElementById(id)
  if (empties && field instanceof HTMLInputElement) field.value = ''
}
