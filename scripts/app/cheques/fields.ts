import { type Problem, somethingMissing, markProblems } from '../shared/orders/kit'
import { missingOf } from '../shared/requests/kit'

export const mandatory = (values: Readonly<Record<string, unknown>>): Problem[] => missingOf(values, somethingMissing)

/** Fields, by their ids, that hold anything but digits. */
export const notDigits = (values: Readonly<Record<string, string>>): Problem[] =>
  Object.entries(values)
    .filter(([, typed]) => /\D/.test(typed))
    .map(([id]) => ({ code: 'POPMSG_ID_298', fields: [id] }))

export const checkDigits = ({ id, value }: HTMLInputElement): void =>
  void markProblems(notDigits({ [id]: value.trim() }))
