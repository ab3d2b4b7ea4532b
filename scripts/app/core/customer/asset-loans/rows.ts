/*
 * Turns loans into the rows that customers read, and works out two facts about them: the place of
 * the first vehicle product and the days since a date. There is one builder for each source, as
 * the loan system and the data store differ in what they hold and how it is shown. Nothing here
 * stores or asks; register.ts and summary.ts do that with the results.
 */
import { addDays } from 'date-fns'
import { readTypedDay } from '../../page/validators/dates'
import { appDay } from '../../bank/days/days'
import { groupedAsGiven } from '../../page/formats/money'
import { readFields, readList, readRecord, readText } from '../../bank/replies'
import type { AssetLoan, LoanRow, StoredLoan } from './contract'
import { bankTime } from '../../page/formats/bank-time'

/** "60 Months 0 Days" reads 60 Months; "1 Years 3 Months" stays whole. */
const withoutZeros = (tenure: string | null | undefined): string =>
  readText(tenure)
    .replace(/([\d.]*) *[a-z]+ */gi, (part, count: string) => (/^0+$/.test(count) ? '' : part))
    .trim()

/**
 * Fields not named in the parameters pass through unchanged, among them `maturityDate`, which the
 * other builder formats. The borrowers' key is added only when there is a record to read, so a row
 * without them lacks the key.
 */
export const loanRow = ({
  osBalance,
  disbAmt,
  odAmount,
  lastPaidAmount,
  nextInstAmt,
  installPaid,
  tenure,
  coborrowerBorrower: people,
  ...rest
}: AssetLoan): LoanRow => ({
  ...rest,
  ...(readRecord(people) && { coborrowerBorrower: readList(people).map(readFields) }),
  tenure: withoutZeros(tenure),
  osBalance: groupedAsGiven(osBalance),
  disbAmt: groupedAsGiven(disbAmt),
  odAmount: groupedAsGiven(odAmount),
  lastPaidAmount: groupedAsGiven(lastPaidAmount),
  nextInstAmt: groupedAsGiven(nextInstAmt),
  installPaid: groupedAsGiven(installPaid),
})

/**
 * Copies only the fields named here; another one, `productCode` for example, does not reach the
 * row. The tenure keeps its zero parts and `installPaid` is plain text, while amounts are grouped
 * and dates go through `appDay`.
 */
export const storedLoanRow = (loan: StoredLoan): LoanRow => ({
  ucic: loan.ucic ?? '',
  loanAccNo: loan.loanAccNo ?? '',
  tenure: loan.tenure ?? '',
  installPaid: String(loan.installPaid ?? ''),
  interestRate: loan.interestRate ?? '',
  odDays: loan.odDays ?? '',
  disbAmt: groupedAsGiven(loan.disbAmt),
  totalInstall: groupedAsGiven(loan.totalInstall),
  osBalance: groupedAsGiven(loan.osBalance),
  odAmount: groupedAsGiven(loan.odAmount),
  lastPaidAmount: groupedAsGiven(loan.lastPaidAmount),
  maturityDate: appDay(loan.maturityDate),
  disbDate: appDay(loan.disbDate),
  lastPaidDate: appDay(loan.lastPaidDate),
  nextEFIDate: appDay(loan.nextEFIDate),
})

/**
 * The order matters, since the index is what `vehicleFlag` holds: a code put in between would
 * shift the places of all that follow.
 */
const vehicleProducts = [
  '7994',
  '10002',
  '7872',
  '7843',
  '7871',
  '7873',
  '7901',
  '7811',
  '7781',
  '7902',
  '7813',
  '7783',
  '7812',
  '7841',
  '7842',
  '7782',
  '7903',
]
/** The first vehicle loan's place in the list of products. */
export function vehiclePlace(loans: readonly Pick<LoanRow, 'productCode'>[]): number | '' {
  if (!loans.length) return ''
  // The order of the loans decides, not that of the products: 7903 before 7994 gives 16, not 0. A
  // loan without a code finds no place.
  return loans.map(({ productCode = '' }) => vehicleProducts.indexOf(productCode)).find((place) => place >= 0) ?? -1
}

const dayLength = 86_400_000
/** Whether a year of 365 days is still running, and the whole days since the day after the start (dd-MM-yyyy). */
export function sinceStart(date: string, now = bankTime()): { readonly isWithinYear: boolean; readonly days: number } {
  // A date that cannot be read counts from 1970, so its year is over and the days run into the
  // tens of thousands.
  const start = readTypedDay(date) ?? new Date(0)
  const dayAfter = addDays(start, 1)
  // The two values start a day apart: the year runs from the start itself, the days from the
  // midnight after it. On the start day the count is therefore -1.
  return {
    isWithinYear: now.getTime() < start.getTime() + 365 * dayLength,
    days: Math.floor((now.getTime() - dayAfter.getTime()) / dayLength),
  }
}
