import type { Customer } from './customer'

/**
 * What features add to the sandbox. A feature declares its kind of record and gives the samples, both in its own file:
 *
 *     declare global { interface CustomerRecords { readonly payees: Payee[] } }
 *     customersHave('payees', ({ userId }) => (userId === 'resident' ? [anita] : []))
 *
 * Samples are made anew at every reset. One may read other kinds of record, whichever file gives them.
 */
declare global {
  /** What belongs to no customer; interfaces find it in `bank.records`. */
  interface BankRecords {}
}

type Samples<Owner> = Map<string, (owner: Owner) => unknown>
const ofCustomers: Samples<Customer> = new Map()
const ofBank: Samples<BankRecords> = new Map()

export function customersHave<Kind extends keyof CustomerRecords>(
  kind: Kind,
  sample: (customer: Customer) => CustomerRecords[Kind],
): void {
  ofCustomers.set(kind, sample)
}
export function bankHas<Kind extends keyof BankRecords>(
  kind: Kind,
  sample: (records: BankRecords) => BankRecords[Kind],
): void {
  ofBank.set(kind, sample)
}

export const withRecords = (person: Omit<Customer, keyof CustomerRecords>): Customer => filled(person, ofCustomers)
export const bankRecords = (): BankRecords => filled({}, ofBank)

/** A sample is made when it is first read, so the order of the files does not matter. */
function filled<Owner>(owner: object, samples: Samples<Owner>): Owner {
  for (const [kind, sample] of samples) {
    const get = (): unknown => {
      const value = sample(owner as Owner)
      Object.defineProperty(owner, kind, { value, writable: true })
      return value
    }
    Object.defineProperty(owner, kind, { get, configurable: true, enumerable: true })
  }
  for (const kind of samples.keys()) Reflect.get(owner, kind)
  return owner as Owner
}
