import type { CustomerType } from './contract'

/** Savings or current accounts make a customer of type "SA"; microfinance adds to that or stands alone. */
function customerType(holdsAccounts: boolean, microfinance: boolean): CustomerType {
  if (microfinance) return holdsAccounts ? 'SA&MFI' : 'MFI'
  return holdsAccounts ? 'SA' : 'NSA'
}

/** The accounts are known from every summary, microfinance from the sign-in alone. */
export function settleType(): void {
  const { SavingsAccount, CurrentAccount, is_mfi_customer } = gCustomerContext
  gCustomerContext.isSavingsAccExist = SavingsAccount.length + CurrentAccount.length > 0
  gCustomerContext.customer_type = customerType(gCustomerContext.isSavingsAccExist, is_mfi_customer)
}
