import { refuseEntry } from '#core'
import { showFieldError } from '#morvane'
import { inputOf, takeDigits } from '../shared/controls/parts'
import { boxesOf, type PinPlaces, type PinStem } from './places'

/** What was typed, by the ids of the fields. It lives only until the blocks are made. */
export interface PinEntry {
  readonly typed: Readonly<Record<string, string>>
}
export const pinIn = ({ typed }: PinEntry, stem: PinStem): string =>
  boxesOf(stem)
    .map((box) => typed[box])
    .join('')

export const fieldsOf = ({ month, year, cvv, stems }: PinPlaces): string[] => [
  month,
  year,
  cvv,
  ...stems.flatMap(boxesOf),
]

/** No field is bound to the screen's data, where a secret would outlive the form. */
export function readForm(places: PinPlaces): PinEntry {
  const fields = fieldsOf(places)
  completeMonth(inputOf(places.month))
  for (const id of fields) showFieldError(id, '')
  return { typed: Object.fromEntries(fields.map((id) => [id, inputOf(id).value])) }
}

export function emptyForm(places: PinPlaces): void {
  for (const id of fieldsOf(places)) inputOf(id).value = ''
}

function completeMonth(field: HTMLInputElement): void {
  if (field.value) field.value = field.value.padStart(2, '0')
}

export const isMonth = (typed: string): boolean => Number(typed) <= 12

/** The names that the fields of both forms call. */
export interface FormOps {
  Month: (field: HTMLInputElement) => void
  completeMonth: (field: HTMLInputElement) => void
  takeDigits: (field: HTMLInputElement) => void
  nextPin: (box: HTMLInputElement) => void
}

export const formOps = ({ stems }: PinPlaces): FormOps => ({
  Month: (field) => {
    takeDigits(field)
    if (!isMonth(field.value)) void refuseEntry(field, 'POPMSG_ID_255')
  },
  completeMonth,
  takeDigits,
  // Within one PIN the boxes move on by themselves.
  nextPin: ({ id, value }) => {
    const next = stems.find((_stem, at) => id === `${stems[at - 1]}4`)
    if (next && /\d/.test(value)) inputOf(`${next}1`).focus()
  },
})
