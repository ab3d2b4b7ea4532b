import type { TableAnswer } from './contract'

export const rowsIn = ({ sqlResult }: TableAnswer): readonly Readonly<Record<string, unknown>>[] =>
  Array.isArray(sqlResult) ? (sqlResult as readonly Readonly<Record<string, unknown>>[]) : []

let last = false

/** Whether fingerprint login is on. A device that cannot read its table just now has nothing new to say. */
export const fingerprintLogin = {
  read: (answer: TableAnswer): boolean => (last = rowsIn(answer)[0]?.TouchID === 'R'),
  lastKnown: (): boolean => last,
  gone: (): void => void (last = false),
} as const
