import { type ListRow, literal, readPaise, readText } from '#core'

/** The kind of investor that somebody applies as. The whole label goes to the bank. */
export interface Category {
  readonly label: string
  /** Rupees off each share, as the bank writes them. */
  readonly discount: string
}

export const nonInstitutional = 'Non- Institutional Bidders'
const labels = new Map([
  ['12', `${nonInstitutional}~Individual Investors / NRI /HUF (Bid amount exceeds Rs 2 lacs)`],
  ['21', 'Retail Individual Bidders~Individual Investors / NRI/ HUF (Bid amount does not exceed Rs 2 lacs)'],
  ['22', 'Eligible Employee~Eligible Employees (Bid amount does not exceed Rs 5 lacs)'],
  ['23', 'Eligible Shareholder~Eligible Shareholders (Bid amount does not exceed Rs 2 lacs)'],
  ['24', 'Policy Holders~Eligible Policy Holders(Bid amount does not exceed Rs 2lacs)'],
])

/** What rules compare. An issue for non-institutional bidders alone calls them by another word. */
export const nameOf = (label: string): string => (label === 'HNI' ? nonInstitutional : label.split('~')[0]!)
export const mayBidAtCutOff = (label: string): boolean =>
  ['Retail Individual Bidders', 'Policy Holders'].includes(nameOf(label))

/** In the customer's language, where the category is one of the five. */
export function captionsOf(label: string): { name: string; note: string } {
  const [code] = [...labels].find(([, known]) => nameOf(known) === nameOf(label)) ?? []
  if (!code) return { name: nameOf(label), note: label.split('~')[1] ?? '' }
  return { name: literal(`LIT_IPO_CATEGORY_${code}`), note: literal(`LIT_IPO_CATEGORY_${code}_NOTE`) }
}

const entriesOf = (column: string | undefined): string[] =>
  readText(column)
    .split(',')
    .map((entry) => entry.trim())

/** The categories of one issue. An entry that is no code stands for the whole column, and has no discount. */
export function readCategories(row: ListRow | undefined): Category[] {
  const [types, values] = [entriesOf(row?.DISCOUNT_TYPE), entriesOf(row?.DISCOUNT_VALUE)]
  return entriesOf(row?.INVESTOR_CATEGORY)
    .filter(Boolean)
    .map((code) => {
      const label = labels.get(code)
      const discount = values[types.indexOf(code)] ?? ''
      return { label: label ?? row!.INVESTOR_CATEGORY!, discount: label && readPaise(discount) ? discount : '0' }
    })
}
