import { literal } from '#core'

/** What is chosen, not typed, of a payee at another bank. The values are the bank's. */
export const accountTypes = ['Saving', 'Current', 'Overdraft', 'Loan', 'Card', 'NRE']
export const preferredModes = ['NEFT', 'RTGS', 'IMPSP2A']

export interface Choice {
  readonly value: string
}

/** An account type or a mode in the customer's language. */
export const captionOf = (value: string): string =>
  [...accountTypes, ...preferredModes].includes(value) ? literal(`LIT_PAYEE_${value.toUpperCase()}`) : value

/** For a list whose rows show `field`. */
export const choicesOf = (values: readonly string[], field: string): Choice[] =>
  values.map((value) => ({ value, [field]: captionOf(value) }))
