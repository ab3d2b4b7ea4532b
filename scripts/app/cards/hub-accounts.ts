import type { AccountRecord, CardRecord } from '#core'

type Account = Pick<AccountRecord, 'acctId' | 'acctTp' | 'custRltnsp'>

function rank(account: Account | undefined): number {
  if (!account) return 3
  if (account.acctTp !== 'SA') return 2
  return account.custRltnsp === 'SOW' ? 0 : 1
}

/** The accounts that have a card: the customer's very own savings, other savings, current accounts, then the rest. */
export function loadAccountDetails(
  cards: readonly Pick<CardRecord, 'prmryAcctNb'>[],
  known: readonly Account[],
): string[] {
  const rankOf = (id: string): number => rank(known.find(({ acctId }) => acctId === id))
  return [...new Set(cards.map(({ prmryAcctNb }) => prmryAcctNb))].sort((one, other) => rankOf(one) - rankOf(other))
}
