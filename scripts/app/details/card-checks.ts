import type { Problem } from '../shared/orders/kit'
import { expiryProblems } from '../shared/pins/expiry'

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

/** By the ids of the fields. */
export type CardEntry = Readonly<Record<'expMonth' | 'expYear' | 'debitCardPIN', string>>
const wrongPin = { code: 'BA-COM-ERROR', text: 'LIT_PINVALID', fields: ['debitCardPIN'] }

export function cardProblems(entry: CardEntry, choices: Readonly<Record<string, string>>): Problem[] {
  const fields = Object.entries({ ...choices, ...entry }).flatMap(([id, value]) => (value ? [] : [id]))
  if (fields.length) return [{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_256', fields, missing: true }]
  return [
    ...expiryProblems('month', entry.expMonth, 'expMonth'),
    ...expiryProblems('year', entry.expYear, 'expYear'),
    ...(/^\d{4}$/.test(entry.debitCardPIN) ? [] : [wrongPin]),
  ]
}
