import { bankTime, completedYears, type CustomerContext, ofAge, refuse } from '#core'
import { isPersonsPan } from '../details/pan'

const holders = ['SOW', 'JOF', 'JOO', 'JAF', 'JAO']

function validateUserForEverification({ panNumber, CurrentAccount, SavingsAccount }: CustomerContext): boolean {
  const holdsAccount = [...CurrentAccount, ...SavingsAccount].some(
    ({ custRltnsp, prdNm }) => holders.includes(custRltnsp) && !['NRE', 'NRO'].includes(prdNm.slice(5, 8)),
  )
  return isPersonsPan(panNumber) && holdsAccount
}

/** The tax services are for adults with a PAN of their own who hold a resident's account. */
export const mayUseETax = (customer: CustomerContext): boolean =>
  validateUserForEverification(customer) && completedYears(customer.dob, bankTime()) >= ofAge

/** The hub's gate. A no has been told. */
export function eTaxMenu(): boolean {
  const passes = mayUseETax(gCustomerContext)
  if (!passes) void refuse('POPMSG_ID_296')
  return passes
}
