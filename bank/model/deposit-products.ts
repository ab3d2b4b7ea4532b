/*
 * Holds the catalogue of deposits and works out what they earn. `product` derives each entry's
 * type from its code and layers its terms into the text row shown in lists. For a quote,
 * `depositProduct` finds the entry, and `maturityValue` takes its rate from `rateOf` and lets the
 * interest grow in `compounded`.
 */
import type { Row } from './lists'

/** The deposits that the bank offers, and what they earn. */
export interface DepositProduct {
  readonly code: string
  readonly name: string
  readonly type: 'TD' | 'RD'
  readonly offeredTo: 'residents' | 'seniors' | 'staff' | 'NRE' | 'NRO'
  /** As the bank's lists tell it. */
  readonly row: Row
}
/**
 * The two parts add up: 12 months and 10 days is one term.
 */
export interface Term {
  readonly months: number
  readonly days: number
}

const usual: Row = {
  DEP_TERM_TYPE_FLAG: 'M',
  MIN_TENOR_MONTHS: '6',
  MAX_TENOR_MONTHS: '120',
  MIN_TENOR_DAYS: '0',
  MAX_TENOR_DAYS: '30',
  MIN_AMT: '1000',
  MAX_AMT: '19999999',
  INT_PYMNT: 'On Maturity',
  INT_APPL_FRQ: 'Quarterly (Calendar)',
  RNWL_OPTNS1: 'Y',
  RNWL_OPTNS2: 'Y',
  RNWL_OPTNS3: 'Y',
}
/**
 * Blanks the tenor in months that `usual` would otherwise supply, so that only the range in days
 * remains.
 */
const inDays = (MIN_TENOR_DAYS: string, MAX_TENOR_DAYS: string): Row => ({
  DEP_TERM_TYPE_FLAG: 'D',
  MIN_TENOR_MONTHS: '',
  MAX_TENOR_MONTHS: '',
  MIN_TENOR_DAYS,
  MAX_TENOR_DAYS,
})
const instalments: Row = { MIN_AMT: '100', MAX_AMT: '100000', MAX_TENOR_DAYS: '0' }
const fromAYear: Row = { MIN_TENOR_MONTHS: '12' }

/**
 * Later layers win: the usual terms, then those for instalments, then the product's own. So 4301
 * takes its least amount of 100 from `instalments` and its least tenor of 12 months from
 * `fromAYear`.
 */
const product = (code: string, name: string, offeredTo: DepositProduct['offeredTo'], own?: Row): DepositProduct => {
  // A code that begins with 4 is a recurring deposit; anything else is a term deposit, 30XX
  // included.
  const type = code.startsWith('4') ? 'RD' : 'TD'
  const terms = { ...usual, ...(type === 'RD' && instalments), ...own }
  const row = { PROD_CODE: code, PROD_NAME: name, IS_STAFF: offeredTo === 'staff' ? 'Y' : 'N', ...terms }
  return { code, name, type, offeredTo, row }
}

export const depositProducts: readonly DepositProduct[] = [
  product('3001', 'FIXED DEPOSIT REGULAR', 'residents', fromAYear),
  product('3002', 'FIXED DEPOSIT MONTHLY INCOME', 'residents', {
    INT_PYMNT: 'Monthly',
    INT_APPL_FRQ: 'Monthly',
    RNWL_OPTNS2: 'N',
  }),
  product('3003', 'TAX SAVER DEPOSIT', 'residents', {
    MIN_TENOR_MONTHS: '60',
    MAX_TENOR_MONTHS: '60',
    MAX_TENOR_DAYS: '0',
    MAX_AMT: '150000',
    RNWL_OPTNS2: 'N',
    RNWL_OPTNS3: 'N',
  }),
  product('3004', 'SHORT TERM DEPOSIT', 'residents', inDays('7', '364')),
  product('30XX', 'SPECIAL TENURE DEPOSIT', 'residents', inDays('444', '777')),
  product('3101', 'SENIOR CITIZEN DEPOSIT', 'seniors'),
  product('3201', 'STAFF FIXED DEPOSIT', 'staff'),
  product('3301', 'NRE FIXED DEPOSIT', 'NRE', fromAYear),
  product('3302', 'NRO FIXED DEPOSIT', 'NRO'),
  product('4001', 'RECURRING DEPOSIT', 'residents'),
  product('4301', 'NRE RECURRING DEPOSIT', 'NRE', fromAYear),
  product('4302', 'NRO RECURRING DEPOSIT', 'NRO'),
]
export const specialTenures = [444, 555, 777]

export const depositProduct = (code: string): DepositProduct | undefined =>
  depositProducts.find((one) => one.code === code)

/** Of an account's product or a deposit's. */
export const residenceOf = (one: { readonly name: string } | undefined): string =>
  /^NR[EO]/.exec(one?.name ?? '')?.[0] ?? 'NA'

const yearsOf = ({ months, days }: Term): number => months / 12 + days / 365

/** Per cent a year, for terms of so many days and more. */
const rateCard = [
  [1096, 6.75],
  [365, 7.1],
  [180, 6.25],
  [46, 5],
  [0, 3.5],
] as const
const extra: Readonly<Record<string, number>> = { '30XX': 0.25, '3101': 0.5, '3201': 1 }

/**
 * Takes the first band that the term reaches, so the card must run from the longest down, and its
 * band from 0 days catches the shortest terms. 36 months count as 1095 days, one short of the top
 * band, and earn 7.1; the staff deposit adds 1 and earns 8.1.
 */
export function rateOf(code: string, term: Term): number {
  const [, rate] = rateCard.find(([fromDays]) => yearsOf(term) * 365 >= fromDays)!
  // Rounds to hundredths, which removes the stray digits of adding fractions.
  return Math.round((rate + (extra[code] ?? 0)) * 100) / 100
}

/** Interest is added at the end of each quarter; what is left of the term earns simple interest. */
function compounded(paise: number, rate: number, term: Term): number {
  // 8 months are 2.67 quarters: two are compounded and the remaining 0.67 earns simple interest.
  // Dividing the rate by 400 turns per cent a year into a share per quarter, 0.01775 for 7.1.
  const quarters = yearsOf(term) * 4
  const whole = Math.floor(quarters)
  return Math.round(paise * (1 + rate / 400) ** whole * (1 + (rate / 400) * (quarters - whole)))
}

/** What is paid at the end. The amount of a recurring deposit is its monthly instalment. */
export function maturityValue({ code, type, row }: DepositProduct, paise: number, term: Term): number {
  const rate = rateOf(code, term)
  // Where interest is paid out along the way, only the principal is left for the end.
  if (type === 'TD') return row.INT_PYMNT === 'On Maturity' ? compounded(paise, rate, term) : paise
  // The last instalment earns for one month and the first for the whole term, all at the rate of
  // the whole term. Each is rounded by itself, so the sum stays in whole paise.
  const grown = Array.from({ length: term.months }, (_one, at) => compounded(paise, rate, { months: at + 1, days: 0 }))
  return grown.reduce((sum, one) => sum + one, 0)
}
