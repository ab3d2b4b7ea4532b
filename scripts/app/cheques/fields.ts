import { type Problem, somethingMissing, markProblems } from '../shared/orders/kit'
import { missingOf } from '../shared/requests/kit'

export const mandatory = (values: Readonly<Record<string, unknown>>): Problem[] => missingOf(values, somethingMissing)

type Typed = Readonly<Record<string, string>>

/** The problems of fields, by their ids. An empty one has none. */
const faultsBy =
  (code: string, isWrong: (typed: string) => boolean) =>
  (values: Typed): Problem[] =>
    Object.entries(values)
      .filter(([, typed]) => typed && isWrong(typed))
      .map(([id]) => ({ code, fields: [id] }))

export const notDigits = faultsBy('POPMSG_ID_298', (typed) => /\D/.test(typed))

/** With a digit left out it would be the number of another cheque. */
export const isChequeNumber = (typed: string): boolean => /^\d{6}$/.test(typed)
const notSixDigits = faultsBy('ERR_VALIDCHEQUENO', (typed) => !/\D/.test(typed) && !isChequeNumber(typed))
export const notChequeNumbers = (values: Typed): Problem[] => [...notDigits(values), ...notSixDigits(values)]

const checkBy =
  (problemsOf: typeof notDigits) =>
  ({ id, value }: HTMLInputElement): void =>
    void markProblems(problemsOf({ [id]: value.trim() }))
export const checkDigits = checkBy(notDigits)
export const checkChequeNumber = checkBy(notChequeNumbers)
