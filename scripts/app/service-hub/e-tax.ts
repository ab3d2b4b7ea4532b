import { completedYears, type CustomerContext } from '#core'

const personsPan = /^[a-z]{3}p[a-z]\d{4}[a-z]$/i
const holders = ['SOW', 'JOF', 'JOO', 'JAF', 'JAO']
const adult = 18

/** The tax services are for adults with a PAN of their own who hold a resident's account. */
export function mayUseETax(
  { panNumber, dob, CurrentAccount, SavingsAccount }: CustomerContext,
  today = new Date(),
): boolean {
  const holdsAccount = [...CurrentAccount, ...SavingsAccount].some(
    ({ custRltnsp, prdNm }) => holders.includes(custRltnsp) && !['NRE', 'NRO'].includes(prdNm.slice(5, 8)),
  )
  return personsPan.test(panNumber) && holdsAccount && completedYears(dob, today) >= adult
}
