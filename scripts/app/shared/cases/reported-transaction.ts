import { joined } from '../accounts/own'

interface ReportedFacts {
  readonly 'Account NO': string
  readonly 'Reference No': string
  readonly 'Transaction Amount': string
  readonly Narration: string
  readonly 'Transaction date': string
  readonly queryCat: string
  readonly Description: string
}

/** What the bank reads of a reported transaction. */
export const forBank = (facts: ReportedFacts): string =>
  `${Object.entries(facts)
    .map(([name, value]) => `${name} : ${value}`)
    .join(', ')}. `

const written =
  /Transaction Amount : (.*?), Narration : (.*?), Transaction date : (.*?), queryCat : .*?, Description : (.*?)\.? *$/

/** The same for the customer: the transaction, and their own words. What says anything else stays as it is. */
export function forCustomer(description: string): string {
  const [isReport, amount, narration, day, words] = written.exec(description) ?? []
  return isReport ? joined(narration, amount, day, words) : description
}
