import { format } from 'date-fns'
import { adviceKind, askAdvice, type DepositRow, heldForMinor, readTypedDay } from '#core'

declare global {
  interface ContentKeys {
    /** The deposit that a screen opens with: its row as JSON. Empty, or a record with `flag`, when none was chosen. */
    DEPOSITEMOD: string | { readonly flag: false }
  }
}

/** Several deposits may share an account number: only both numbers name one. */
export const depositKey = (row: Pick<DepositRow, 'Accum' | 'depCdNb'> | undefined): string =>
  row?.Accum ? `${row.Accum}-${row.depCdNb ?? ''}` : ''

/** As receipts write it: a recurring deposit is alone in its account. */
export const numberOf = (row: DepositRow): string =>
  row.depCdNb && adviceKind(row.acctTp) === 'term' ? depositKey(row) : row.Accum

/** Hands a deposit to the screen that opens next; without one, takes the last choice back. */
export const chooseDeposit = (row?: DepositRow): void =>
  morvane.app.storeContent('DEPOSITEMOD', row ? JSON.stringify(row) : '')

export function chosenDeposit(): DepositRow | undefined {
  const stored = morvane.app.retrieveContent('DEPOSITEMOD')
  const row = stored && typeof stored === 'string' ? (JSON.parse(stored) as Partial<DepositRow>) : undefined
  return row?.Accum ? { ...row, Accum: row.Accum } : undefined
}

export function downloadAdvice(row: DepositRow | undefined): void {
  const kind = adviceKind(row?.acctTp)
  if (!row || !kind) return
  const { Accum: depNo, depCdNb: depCode = '', vluDt = '' } = row
  const begun = readTypedDay(vluDt)
  const valueDate = begun ? format(begun, 'yyyy-MM-dd') : ''
  askAdvice(kind, { depNo, depCode, valueDate, isMinor: heldForMinor(kind, depNo) })
}
