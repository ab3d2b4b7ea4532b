import type { Holder } from './contract'
import { type Filter, noBound } from './search'

export const isJoint = (relation: string): boolean => ['JOF', 'JAF', 'JOO', 'JAO'].includes(relation)

export const soleHolder = (mainCustomer: string): object => ({
  JOINTCUSTID: mainCustomer,
  JOINTFIRSTNAME: 'NA',
  JOINTSECONDNAME: 'NA',
})

/** The first two holders beside the main one, as the bank prints them: "Asha Rao(JOO)". */
export function otherHolders(holders: readonly Holder[], mainCustomer: string): object {
  const [first = 'NA()', second] = holders
    .filter(({ customerId }) => String(customerId) !== mainCustomer)
    .map(({ customerName = '', relation = '' }) => `${customerName}(${relation})`)
  return second ? { JOINTFIRSTNAME: `${first},`, JOINTSECONDNAME: second } : { JOINTFIRSTNAME: first }
}

/** The bank takes plain amounts, and a mark for one that was left open. */
export function plainBounds(filter: Filter): Filter {
  const plain = (amount: string): string => amount.replaceAll(',', '') || noBound
  return { ...filter, min: plain(filter.min), max: plain(filter.max) }
}

export const filterOf = ({ max, min, remarks, type }: Filter): object => ({
  maxAmt: max,
  minAmt: min,
  remarks,
  transType: type,
})
