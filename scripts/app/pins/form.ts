import { showFieldError } from '#morvane'
import { inputOf, leadToNextPin, takeDigits, typedIn } from '../shared/controls/parts'
import { markProblems } from '../shared/orders/kit'
import { expiryProblems } from '../shared/pins/expiry'
import { boxesOf, type PinPlaces, type PinStem } from './places'

/** What was typed, by the ids of the fields. It lives only until the blocks are made. */
export interface PinEntry {
  readonly typed: Readonly<Record<string, string>>
}
export const pinIn = ({ typed }: PinEntry, stem: PinStem): string =>
  boxesOf(stem)
    .map((box) => typed[box])
    .join('')

const secretsOf = ({ cvv, stems }: PinPlaces): string[] => [cvv, ...stems.flatMap(boxesOf)]
export const fieldsOf = (places: PinPlaces): string[] => [places.month, places.year, ...secretsOf(places)]

/** No field is bound to the screen's data, where a secret would outlive the form. */
export function readForm(places: PinPlaces): PinEntry {
  const fields = fieldsOf(places)
  for (const id of fields) showFieldError(id, '')
  return { typed: Object.fromEntries(fields.map((id) => [id, typedIn(id)])) }
}

const empty = (fields: readonly string[]): void => fields.forEach((id) => (inputOf(id).value = ''))
export const emptyForm = (places: PinPlaces): void => empty(fieldsOf(places))
/** Hands back the first of them. */
export function emptySecrets(places: PinPlaces): HTMLInputElement {
  empty(secretsOf(places))
  return inputOf(places.cvv)
}

/** The names that the fields of both forms call. */
export interface FormOps {
  Month: (field: HTMLInputElement) => void
  Year: (field: HTMLInputElement) => void
  takeDigits: (field: HTMLInputElement) => void
  nextPin: (box: HTMLInputElement) => void
}

export const formOps = ({ stems }: PinPlaces): FormOps => ({
  Month: ({ id, value }) => void markProblems(expiryProblems('month', value, id)),
  Year: ({ id, value }) => void markProblems(expiryProblems('year', value, id)),
  takeDigits,
  nextPin: (box) => leadToNextPin(stems, box),
})
