import {
  type AccountRecord,
  type AccountRow,
  accountTitle,
  areAccountsKnown,
  literal,
  otherHolder,
  type Paise,
  payingAccounts,
  readPaise,
  soleFirst,
} from '#core'
import { availableRupees } from '../money/rupees'

/** Savings before current accounts among those held alone, and among the others. */
export const ownAccountsFirst = (): AccountRecord[] => soleFirst(payingAccounts())

/** Nothing for a number that is not the customer's. */
export const ownAccount = (number: string): AccountRecord | undefined =>
  payingAccounts().find(({ acctId }) => acctId === number)

/** What the account of that number holds. While nobody knows, that is without limit: nothing is refused on a guess. */
export const heldIn = (number: string, balance: 'avlBal' | 'netBalance' = 'avlBal'): Paise =>
  (areAccountsKnown() ? readPaise(ownAccount(number)?.[balance]) : undefined) ?? Infinity

/** What it has to spend. A balance below zero is an overdraft, and only the bank knows how far that goes. */
export function spendable(number: string): Paise {
  const balance = heldIn(number)
  return balance >= 0 ? balance : Infinity
}

export const isRegular = ({ crntStsDesc }: AccountRecord): boolean => crntStsDesc === 'ACCOUNT OPEN REGULAR'

/** The name on the account of that number. */
export const holderName = (number: string): string => otherHolder(ownAccount(number)) ?? gCustomerContext.name

const states: Readonly<Record<string, string>> = { '3': 'LIT_ACCOUNT_BLOCKED', '7': 'LIT_ACCOUNT_DORMANT' }
/** Nothing for the regular one. For a rare state there is only the bank's word. */
const stateOf = ({ crntSts, crntStsDesc }: AccountRecord): string | false | undefined =>
  crntSts !== '8' && (states[crntSts] ? literal(states[crntSts]) : crntStsDesc)

/** The bank does not name every product. */
export const joined = (...parts: readonly (string | false | undefined)[]): string => parts.filter(Boolean).join(' · ')

/** Below the number in an `AccountPicker`: the title, and a state that is not the regular one. */
export const noteOn = (account: AccountRecord): string => joined(accountTitle(account), stateOf(account))

/** The same for a number that may be another customer's, and says nothing then. */
export function noteOf(number: string): string {
  const account = ownAccount(number)
  return account ? noteOn(account) : ''
}

/** On its card, which has room for the kind of another holder's account, too. */
export function cardTitle({ accNum, prodName }: AccountRow): string {
  const account = ownAccount(accNum)
  return joined(prodName, otherHolder(account), account && stateOf(account))
}

/** For a question: what or whose it is, and its number. */
export const namedAccount = (number: string): string => joined(noteOf(number), number)

/** For a summary, which has room for both. */
export function accountFacts(number: string): { readonly account: string; readonly accountTitle: string } {
  const account = ownAccount(number)
  return { account: number, accountTitle: account ? accountTitle(account) : '' }
}

export const withNotes = <Account extends AccountRecord>(
  accounts: readonly Account[],
): (Account & { note: string })[] => accounts.map((account) => ({ ...account, note: noteOn(account) }))

/** The same with what the account has to spend, for lists from which money is to leave or arrive. */
export const accountNote = (account: AccountRecord, balance = account.avlBal): string =>
  joined(noteOn(account), availableRupees({ avlBal: balance }))
