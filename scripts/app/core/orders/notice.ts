import { showFieldError } from '#morvane'
import { messageText, say } from '../messages/kit'
import type { Notice, Problem } from './contract'

export const wordsOf = ({ text, detail = '' }: Notice): string => (text ? messageText(text) : '') + detail

/** Shows a notice and waits until it has been read. */
export function tell(notice: Notice): Promise<unknown> {
  const words = wordsOf(notice)
  return words ? say(notice.code, words) : say(notice.code)
}

/** A refusal of the bank: on the phone it can be reported, too. */
export function tellRefusal(notice: Notice): Promise<unknown> {
  const read = tell(notice)
  if (lmobile) morvane.app.fnCallErrorModal(wordsOf(notice) || messageText(notice.code))
  return read
}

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
