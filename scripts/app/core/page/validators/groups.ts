import { markUnfit } from '#morvane'
import { markMissing } from './field-checks'

const field = (id: string): HTMLInputElement | null => document.getElementById(id) as HTMLInputElement | null
export const eachElement = (ids: readonly string[], change: (element: Element) => void): void =>
  ids.forEach((id) => {
    const element = document.getElementById(id)
    if (element) change(element)
  })

/** Marks the fields that are empty or hold what none could take, clears the others; true when there was none. */
export function allFilled(ids: readonly string[], isEmpty: (value: string) => boolean): boolean {
  const empty = ids.filter((id) => isEmpty(field(id)?.value ?? ''))
  eachElement(ids, (element) => markMissing(element, empty.includes(element.id)))
  return markUnfit().length + empty.length === 0
}

const placeholders = ['select', 'Select', '0']
/** Marks the drop-downs of the current screen in which nothing is chosen; true when there is none. */
export function allChosen(): boolean {
  const body = document.querySelector(`#scr_${CSS.escape(morvane.data.scrid)}_main #body_wrapper_div`)
  const choices = [...(body?.querySelectorAll('select') ?? [])].filter((choice) => !choice.closest('tr.viewhidden'))
  for (const choice of choices) markMissing(choice, placeholders.includes(choice.value))
  return !choices.some((choice) => placeholders.includes(choice.value))
}
