import { completedYears, type CustomerContext, refuse } from '#core'

const panPattern = /^[a-z]{3}p[a-z]\d{4}[a-z]$/i
const holders = ['SOW', 'JOF', 'JOO', 'JAF', 'JAO']
const adult = 18

function validateUserForEverification({ panNumber, CurrentAccount, SavingsAccount }: CustomerContext): boolean {
  const holdsAccount = [...CurrentAccount, ...SavingsAccount].some(
    ({ custRltnsp, prdNm }) => holders.includes(custRltnsp) && !['NRE', 'NRO'].includes(prdNm.slice(5, 8)),
  )
  return panPattern.test(panNumber) && holdsAccount
}

/** The tax services are for adults with a PAN of their own who hold a resident's account. */
export const mayUseETax = (customer: CustomerContext): boolean =>
  validateUserForEverification(customer) && completedYears(customer.dob, new Date()) >= adult

/** The hub's gate. A no has been told. */
export function eTaxMenu(): boolean {
  const passes = mayUseETax(gCustomerContext)
  if (!passes) void refuse('POPMSG_ID_296')
  return passes
}
