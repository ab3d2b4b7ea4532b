/*
 * Turns a summary that has been read into parts of the customer context: one function for the
 * person, one for accounts, totals and address. Each returns an empty object when its section is
 * missing, so spreading the result changes nothing. Neither touches the global context.
 */
import { completedYears } from '../../bank/days/days'
import { accountLists, brandedBranch, familyTotals } from './accounts'
import type { CustomerContext, CustomerSummary } from './contract'

/**
 * Cloned for each caller, so that no two contexts share a list.
 */
const noAccounts = {
  SavingsAccount: [],
  CurrentAccount: [],
  TD: [],
  RD: [],
  Deposits: [],
  Loans: [],
  SummaryRequest: [],
}

/**
 * What a new summary, or the end of a session, must not leave behind. The rest is overwritten where the bank sends it.
 */
export const emptied = (): Partial<CustomerContext> => ({
  customerno: '',
  name: '',
  mobile: '',
  mail: '',
  image: [],
  ...structuredClone(noAccounts),
  summary: { CASA: {}, Current: {}, Deposits: {}, Loans: {} },
  available: false,
  refreshFlag: false,
})

/** Who the customer is. */
export function personOf(reply: CustomerSummary): Partial<CustomerContext> {
  const person = reply.custDtlsRp?.[0]
  if (!person) return {}
  // An empty address becomes the text "null" as well, because of `||`.
  return {
    available: true,
    customerno: person.custId,
    name: person.custmrNm,
    mobile: person.mblNb,
    mail: person.emailId || 'null',
    dob: person.dob,
    age: completedYears(person.dob),
    panNumber: person.incomeTaxNumber ?? '',
    image: reply.custImg ?? '',
  }
}

/** What the customer holds, and where they live. */
export function holdingsOf(reply: CustomerSummary): Partial<CustomerContext> {
  const { acctDtlsRp, addrDtls: address, csDtlsRp } = reply
  if (!acctDtlsRp?.length) return {}
  // The first entry speaks for the whole reply; an empty id is left out below rather than
  // replacing a known one.
  const { srcCustId } = acctDtlsRp[0]!.acctDtlsRsp
  const lists = accountLists(reply)
  const branch = brandedBranch(reply)
  return {
    available: true,
    ...(srcCustId && { customerno: srcCustId }),
    ...lists,
    summary: familyTotals(reply, lists),
    ...(csDtlsRp && { SummaryRequest: csDtlsRp }),
    ...(branch !== undefined && { SelfAccBrch: branch }),
    ...(address && {
      addrLn1: address.addrLn1 ?? '',
      addrLn2: address.addrLn2 ?? '',
      addrLn3: address.addrLn3 ?? '',
      city: address.cty ?? '',
      state: address.cntrySbDvsn ?? '',
      cntry: address.cntry ?? '',
      pnCd: address.pnCd ?? '',
    }),
  }
}

/**
 * The lists hold usable accounts only, so a customer with nothing but loans or closed accounts has
 * none.
 */
export const hasAccounts = ({ SavingsAccount, CurrentAccount, TD, RD }: CustomerContext): boolean =>
  [SavingsAccount, CurrentAccount, TD, RD].some((list) => list.length > 0)
