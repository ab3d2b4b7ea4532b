/*
 * Decides from the customer's global context whether a service may open, and answers with the
 * notice to show or with undefined. The refusals take no arguments and read that context when
 * called, so an answer holds for that moment and is not cached. Where one has several checks,
 * their order matters: the first that fails supplies the notice.
 */
import {
  bankTime,
  completedYears,
  type CustomerContext,
  holdsMinorProduct,
  isMinorWithoutProduct,
  ofAge,
  payingAccounts,
  readText,
} from '#core'
import { isPersonsPan } from '../details/pan'
import type { Notice } from '../orders/kit'
import { mayJoinPension } from './pension'

/** Why this customer cannot use a service; nothing when they can. Screens are asked these before they open. */
export type Refusal = () => Notice | undefined

/**
 * A flag of 'YES' with an empty account number does not count as holding.
 */
const holds = (flag: string, account: string): boolean => flag === 'YES' && account !== ''
export const depositRefusal: Refusal = () => {
  if (!payingAccounts().length) return { code: 'NO_CASA_ALERT' }
  if (holds(gPlimsyAccHolder, gPlimsyAccNum) || holds(gOchrelAccHolder, gOchrelAccNum))
    return { code: 'PLIMSY_INFO_ALERT' }
  return isMinorWithoutProduct() ? forAdults : undefined
}
/**
 * Declared below its first user, which works because that function's body runs only when called,
 * after the module has loaded.
 */
const forAdults: Notice = { code: 'BA-COM-ERROR', text: 'POPMSG_ID_295' }

export const redemptionRefusal: Refusal = () => {
  if (!gCustomerContext.Deposits.length) return noDeposit
  return isMinorWithoutProduct() ? forAdults : undefined
}
export const noDeposit: Notice = { code: 'BA_COM_INFO', text: 'POPMSG_ID_173' }

export const noFixedDeposit: Notice = { code: 'BA_COM_ERROR', text: 'POPMSG_ID_112' }
export const maturityRefusal: Refusal = () => (gCustomerContext.TD.length ? undefined : noFixedDeposit)

/** Nobody declares their own interest at ten, whatever product they hold. */
const youngestDeclarant = 11
export const taxFormRefusal: Refusal = () => {
  // At 10 the first test refuses whatever is held; from 11 on only the second can.
  if (gCustomerContext.age < youngestDeclarant || isMinorWithoutProduct())
    return { code: 'FORM15G15H_MINOR_ACC_NOT_SUBMIT' }
  return readText(gCustomerContext.panNumber) ? undefined : { code: 'FORM15G15H_PAN_MSG' }
}

export const isUnderAge = (): boolean => gCustomerContext.age < ofAge
export const notForOffers = { code: 'BA_COM_INFO', text: 'POPMSG_ID_IPO_1' } as const
/** Of the public offers of shares. */
export const offersRefusal: Refusal = () => {
  // Tested before age, so a minor without a PAN is told about the PAN first.
  if (!gCustomerContext.panNumber) return { code: 'BA-COM-ERROR', text: 'IPOPOPMSG_ID_21' }
  return isUnderAge() && !holdsMinorProduct() ? notForOffers : undefined
}

export const pensionRefusal: Refusal = () =>
  mayJoinPension(morvane.app.getAge(gCustomerContext.dob), isNRCustomer)
    ? undefined
    : { code: 'BA-COM-ERROR', text: 'NPS_ELIGIBLEERR' }

const holders = ['SOW', 'JOF', 'JOO', 'JAF', 'JAO']
function isResidentWithPan({ panNumber, CurrentAccount, SavingsAccount }: CustomerContext): boolean {
  // One and the same account must pass both tests. The characters at positions 5 to 7 of the
  // product name decide the second: 'ABCD-NRE' yields 'NRE' and is excluded.
  const holdsAccount = [...CurrentAccount, ...SavingsAccount].some(
    ({ custRltnsp, prdNm }) => holders.includes(custRltnsp) && !['NRE', 'NRO'].includes(prdNm.slice(5, 8)),
  )
  return isPersonsPan(panNumber) && holdsAccount
}
/** The tax services are for adults with a PAN of their own who hold a resident's account. */
export const eTaxRefusal: Refusal = () =>
  isResidentWithPan(gCustomerContext) && completedYears(gCustomerContext.dob, bankTime()) >= ofAge
    ? undefined
    : { code: 'BA-COM-ERROR', text: 'POPMSG_ID_296' }
