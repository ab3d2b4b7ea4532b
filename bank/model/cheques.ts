import type { Customer } from './customer'
import { customersHave } from './records'

interface Stop {
  readonly account: string
  readonly first: number
  readonly last: number
}
declare global {
  interface CustomerRecords {
    readonly stoppedCheques: Stop[]
  }
}
customersHave('stoppedCheques', () => [])

/** In every account: paid, stopped, in progress, rejected. All other cheques are unpaid. */
export const usedCheques = new Map([
  [101, 'P'],
  [102, 'S'],
  [103, 'L'],
  [104, 'R'],
])
const lastIssued = 899_999

/** Nothing for a cheque that was never issued. */
export function chequeStatus({ stoppedCheques }: Customer, account: string, cheque: string): string | undefined {
  const number = Number(cheque)
  if (!(Number.isInteger(number) && number >= 1 && number <= lastIssued)) return undefined
  const isStopped = stoppedCheques.some(
    (stop) => stop.account === account && stop.first <= number && number <= stop.last,
  )
  return isStopped ? 'S' : (usedCheques.get(number) ?? 'U')
}
