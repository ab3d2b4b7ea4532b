import type { Bank } from './bank'
import type { Customer } from './model/customer'
import { Refusal } from './wire'

/** What happens at the bank without the app: `{ user: 'resident', loans: { AL00111881: { status: 'closed' } } }`. */
export type Change = { readonly user: string } & { readonly [Field in keyof Customer]?: Changed<Customer[Field]> }
type Changed<Value> = Value extends readonly (infer Item)[]
  ? Readonly<Record<string, { readonly [Field in keyof Item]?: Changed<Item[Field]> }>>
  : Value extends Date | undefined ? string : Value extends object ? { readonly [Field in keyof Value]?: Changed<Value[Field]> } : Value

export function changeAtBank(bank: Bank, { user, ...changes }: Change): void {
  const customer = bank.find(user)
  if (!customer) throw new Refusal('BANK-CHANGE', `There is no customer "${user}"`)
  merge(customer, changes, user)
}

type Json = Record<string, unknown>
const isRecord = (value: unknown): value is Json => typeof value === 'object' && value !== null && !(value instanceof Date)

function merge(record: object, changes: object, path: string): void {
  for (const [name, change] of Object.entries(changes)) {
    const value = (record as Json)[name]
    if (Array.isArray(value)) changeEntries(value as Json[], change as Json, `${path}.${name}`)
    else if (isRecord(value)) merge(value, change as object, `${path}.${name}`)
    else (record as Json)[name] = value instanceof Date ? new Date(String(change)) : change
  }
}

/** Accounts and the like go by their id or number. */
function changeEntries(list: readonly Json[], changes: Json, path: string): void {
  const keyOf = (entry: Json): string => String(entry.id ?? entry.number)
  for (const [key, change] of Object.entries(changes)) {
    const entry = list.find((each) => keyOf(each) === key)
    if (!entry) throw new Refusal('BANK-CHANGE', `${path} has no "${key}", only ${list.map(keyOf).join(', ') || 'nothing'}`)
    merge(entry, change as object, `${path}.${key}`)
  }
}
