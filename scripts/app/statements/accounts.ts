import { type AccountRecord, type AccountRow, soleFirst, storedRows, takeContent } from '#core'

/** The account whose card has led here; nothing for who comes by a menu. To be asked before `offeredAccounts`. */
export const accountOfCard = (): string | undefined =>
  morvane.app.retrieveContent('DASHBOARDMENUCALLED') ? accountOnShow()?.accNum : undefined

/** The accounts of the family that the screen was opened for, else all; those that the customer holds alone first. */
export function offeredAccounts(): AccountRecord[] {
  const family = takeContent('DASHBOARDMENUCALLED')
  const { SavingsAccount, CurrentAccount } = gCustomerContext
  return soleFirst([...(family === 'CA' ? [] : SavingsAccount), ...(family === 'SA' ? [] : CurrentAccount)])
}

/** The account that the phone's home chose, else the first; with the balance that it has now. */
export function accountOnShow(): AccountRow | undefined {
  const { app } = morvane
  const parsed = <Value>(text: string | undefined): Value | undefined =>
    text ? (JSON.parse(text) as Value) : undefined
  const chosen = parsed<AccountRow>(app.retrieveContent('AccountStmntscreen'))
  const savings = storedRows('SavingsAccount') ?? []
  const current = storedRows('CurrentAccount') ?? []
  const first = savings[1] ?? parsed<AccountRow[]>(app.retrieveContent('CurrentAccountSort'))?.[1] ?? current[1]
  const wanted = chosen?.accNum || first?.accNum
  const account = wanted ? [...savings, ...current].find(({ accNum }) => accNum === wanted) : undefined
  if (account) app.storeContent('AccountStmntscreen', JSON.stringify(account))
  return account
}
