import { subDays } from 'date-fns'
import type { Bank } from '../bank'
import type { Customer } from './customer'
import { forFullCustomers } from './customers'
import { customersHave } from './records'

/** Somebody whom a customer has registered to send money to. */
export interface Payee {
  readonly id: string
  readonly kind: 'Within_Bank' | 'Other_Bank'
  readonly name: string
  readonly nickname: string
  readonly account: string
  /** These four are empty within the bank. */
  readonly ifsc: string
  readonly bank: string
  readonly branch: string
  readonly mode: string
  readonly accountType: string
  readonly mobile: string
  readonly email: string
  readonly added: Date
  /** Only an active payee can be paid. */
  active: boolean
}
declare global {
  interface CustomerRecords {
    readonly payees: Payee[]
  }
}

const within = { kind: 'Within_Bank', ifsc: '', bank: '', branch: '', mode: '' } as const
const northriver = { kind: 'Other_Bank', bank: 'Northriver Bank' } as const
const jayanagar = { ...northriver, ifsc: 'NRVB0000412', branch: 'Jayanagar, Bengaluru', mode: 'NEFT' }
const mysuru = { ...northriver, ifsc: 'NRVB0000451', branch: 'Devaraja Market, Mysuru', mode: 'IMPSP2A' }
const samples = [
  { ...within, name: 'Anita Rao', nickname: 'ANITA', account: '10200100077711' },
  { ...jayanagar, name: 'Ravi Kumar', nickname: 'RAVI', account: '918273645501', mobile: '919845012345' },
  { ...mysuru, name: 'Ravi Kumar', nickname: 'LANDLORD', account: '564738291002', accountType: 'Current' },
  { ...jayanagar, name: 'Uma Shankar', nickname: 'UMA', account: '773311559904', active: false },
  { ...within, name: 'Joseph Mathew', nickname: 'JOSEPH', account: '10200100077722', active: false },
]
customersHave(
  'payees',
  forFullCustomers((tail) =>
    samples.map((sample, at) => ({
      id: `P${tail}${at + 1}`,
      accountType: 'Saving',
      mobile: '',
      email: '',
      added: subDays(new Date(), 90 + 30 * at),
      active: true,
      ...sample,
    })),
  ),
)

export const activePayees = ({ payees }: Customer, kind: Payee['kind']): Payee[] =>
  payees.filter((payee) => payee.active && payee.kind === kind)

/** Accounts at this bank whose holders are none of the sandbox's customers, with their products. */
const otherHolders: Readonly<Record<string, string>> = {
  '10200100077711': 'SAVINGS REGULAR',
  '10200100077722': 'SAVINGS REGULAR',
  '10200100077733': 'SAVINGS REGULAR',
  '10200100077744': 'NRE SAVINGS',
}

/** "NRE", "NRO" or "NA" of an account at this bank that takes money; undefined where there is none. */
export function productTypeOf(id: string, { customers }: Bank): string | undefined {
  const held = customers
    .flatMap(({ accounts }) => accounts)
    .find((account) => account.id === id && ['SA', 'CA'].includes(account.type) && account.status !== '1')
  const product = held?.product.name ?? (Object.hasOwn(otherHolders, id) ? otherHolders[id] : undefined)
  return product && (/^NR[EO]/.exec(product)?.[0] ?? 'NA')
}
