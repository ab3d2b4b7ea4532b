/*
 * Lays a partial tree of changes over the live records in memory, either the bank's own or those
 * of one customer. `merge` walks down plain objects and leaves lists to `changeEntries`, which
 * picks an entry by its key and gives it back to `merge`. Everything is altered in place, and the
 * path grows on the way down so that a refusal can say where it stopped.
 */
import type { Bank } from './bank'
import type { Customer } from './model/customer'
import { sendScheduled } from './model/transfers'
import { Refusal } from './wire'

/**
 * What happens at the bank without the app:
 * to a customer, `{ user: 'resident', loans: { AL00111881: { status: 'closed' } } }`,
 * or to the bank's own records, `{ bank: { trialOrders: 3 } }`.
 */
export type Change = ({ readonly user: string } & Changed<Customer>) | { readonly bank: Changed<BankRecords> }
/**
 * A list is addressed as a record by key, and a date is given as text.
 */
type Changed<Value> = Value extends readonly (infer Item)[]
  ? Readonly<Record<string, { readonly [Field in keyof Item]?: Changed<Item[Field]> }>>
  : Value extends Date | undefined
    ? string
    : Value extends object
      ? { readonly [Field in keyof Value]?: Changed<Value[Field]> }
      : Value

export function changeAtBank(bank: Bank, change: Change): void {
  if ('bank' in change) {
    merge(bank.records, change.bank, 'bank')
    // Read after the merge, so the change that opens the clearing already sends what was
    // scheduled.
    if (bank.records.clearingOpen) bank.customers.forEach(sendScheduled)
    return
  }
  const { user, ...changes } = change
  const customer = bank.find(user)
  if (!customer) throw new Refusal('BANK-CHANGE', `There is no customer "${user}"`)
  merge(customer, changes, user)
}

type Json = Record<string, unknown>
const isRecord = (value: unknown): value is Json =>
  typeof value === 'object' && value !== null && !(value instanceof Date)

function merge(record: object, changes: object, path: string): void {
  for (const [name, change] of Object.entries(changes)) {
    const value = (record as Json)[name]
    if (Array.isArray(value)) changeEntries(value as Json[], change as Json, `${path}.${name}`)
    else if (isRecord(value)) merge(value, change as object, `${path}.${name}`)
    else (record as Json)[name] = value instanceof Date ? new Date(String(change)) : change
  }
}

/** Accounts and the like go by their id or number; what has neither, by its place from 0. */
function changeEntries(list: readonly Json[], changes: Json, path: string): void {
  const keyOf = (entry: Json, at: number): string => String(entry.id ?? entry.number ?? at)
  for (const [key, change] of Object.entries(changes)) {
    const entry = list.find((each, at) => keyOf(each, at) === key)
    // A change cannot add to a list, it only reaches entries that are there.
    if (!entry)
      throw new Refusal('BANK-CHANGE', `${path} has no "${key}", only ${list.map(keyOf).join(', ') || 'nothing'}`)
    merge(entry, change as object, `${path}.${key}`)
  }
}
