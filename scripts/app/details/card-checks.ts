import type { Problem } from '../shared/orders/kit'

export interface CardRow {
  readonly cardNb: string
  readonly prmryAcctNb: string
  readonly actvInactvFlg: string
  readonly tknIndctr?: string | null
  /** Null while the card is not blocked. A row that does not say is not trusted. */
  readonly blckDt?: string | null
}
export interface OfferedCard {
  readonly debitCardNo: string
  readonly debitcardfull: string
}

/** The active cards of an account that a customer can hold in the hand. */
export const provingCards = (rows: readonly CardRow[], account: string): OfferedCard[] =>
  rows
    .filter((row) => row.blckDt === null && row.tknIndctr !== 'V')
    .filter((row) => row.actvInactvFlg === 'A' && row.prmryAcctNb === account)
    .map(({ cardNb }) => ({ debitCardNo: `XXXX-XXXX-XXXX-${cardNb.slice(-4)}`, debitcardfull: cardNb }))

const forms = {
  expMonth: { form: /^(0[1-9]|1[0-2])$/, text: 'POPMSG_ID_255' },
  expYear: { form: /^([2-4]\d|50)$/, text: 'MSG_VALIDYEAR' },
  debitCardPIN: { form: /^\d{4}$/, text: 'LIT_PINVALID' },
}
/** By the ids of the fields. */
export type CardEntry = Readonly<Record<keyof typeof forms, string>>

export function fieldProblems(id: keyof CardEntry, value: string): Problem[] {
  const { form, ...said } = forms[id]
  return !value || form.test(value) ? [] : [{ code: 'BA-COM-ERROR', ...said, fields: [id] }]
}

export function cardProblems(entry: CardEntry, choices: Readonly<Record<string, string>>): Problem[] {
  const fields = Object.entries({ ...choices, ...entry }).flatMap(([id, value]) => (value ? [] : [id]))
  if (fields.length) return [{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_256', fields, missing: true }]
  return (Object.keys(forms) as (keyof CardEntry)[]).flatMap((id) => fieldProblems(id, entry[id])).slice(0, 1)
}
