/*
 * Moves the nominee between the page's controls and a plain record of strings. Reading and filling
 * both walk the same field-to-id table, so a field added there is handled in both directions.
 */
import { setShown } from '#core'
import { fillIn, isTyped, showFieldError } from '#morvane'
import { byId, typedIn } from '../../shared/controls/parts'
import { nomineeFields, type TypedNominee } from './nominee'

type Control = HTMLInputElement | HTMLSelectElement
const controls = (): (readonly [keyof TypedNominee, Control])[] =>
  Object.entries(nomineeFields).map(([field, id]) => [field as keyof TypedNominee, byId<Control>(id)])
/**
 * Index 0 is the list's prompt and -1 means that nothing matches, so both count as no choice.
 */
const isUnchosen = (control: Control): boolean => control instanceof HTMLSelectElement && control.selectedIndex < 1
const entryOf = (control: Control): string =>
  control instanceof HTMLSelectElement ? (isUnchosen(control) ? '' : control.value) : typedIn(control.id)

export const typedNominee = (): TypedNominee =>
  Object.fromEntries(controls().map(([field, control]) => [field, entryOf(control)])) as TypedNominee

/** What is not given is emptied. */
export function fillNominee(nominee: Partial<TypedNominee>): void {
  for (const [field, control] of controls()) {
    const entry = nominee[field] ?? ''
    if (isTyped(control)) fillIn(control, entry)
    else {
      // A value that matches no option leaves a list at -1, so the prompt is put back afterwards.
      // The old error goes too, since it spoke of the former entry.
      control.value = entry
      if (isUnchosen(control)) control.selectedIndex = 0
      showFieldError(control.id, '')
    }
  }
}

/** The date of birth alone decides it. */
export function showMinor(isMinor: boolean | undefined): void {
  // An undecided age unticks both boxes and hides the appointee rows.
  byId<HTMLInputElement>('minorChkbx_option_Y').checked = isMinor === true
  byId<HTMLInputElement>('minorChkbx_option_N').checked = isMinor === false
  for (const row of ['appointeeNameRow', 'appointeeRltnRow']) setShown(`${row}_sec_row_div`, isMinor === true)
}

/** In the customer's language. */
export const relationShown = (relation?: string): string =>
  [...byId<HTMLSelectElement>(nomineeFields.relation).options].find(({ value }) => value === relation)?.text ?? ''
