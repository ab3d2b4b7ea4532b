import type { ListRow } from '#core'

export type DepositType = 'TD' | 'RD'
/** A row of the bank's product lists. */
export type Product = ListRow

/** What the debit account's own product says of who may hold it. */
export interface AccountFlags {
  readonly residence: 'NRE' | 'NRO' | 'Others'
  readonly isStaff: boolean
}
export function readFlags({ ISOTHERS, ISNRO, ISNRE, ISSTAFF }: ListRow): AccountFlags {
  const abroad = ISNRO === 'NRO' ? 'NRO' : ISNRE === 'NRE' ? 'NRE' : 'Others'
  return { residence: ISOTHERS === 'Others' ? 'Others' : abroad, isStaff: ISSTAFF === 'Y' }
}

/** Senior, residence, staff: whose products are asked for. A senior's rate is not for the child whom they act for. */
export function productKey({ residence, isStaff }: AccountFlags, age: number, isMinor: boolean): string[] {
  if (residence !== 'Others') return ['N', residence, 'N']
  if (isStaff) return ['N', residence, 'Y']
  return [age >= 60 && !isMinor ? 'Y' : 'N', residence, 'N']
}

/** "months" takes extra days as well; "list" offers a few counts of days; "instalments" is a recurring deposit's. */
export type TenureMode = 'months' | 'days' | 'list' | 'instalments'
export function tenureMode(type: DepositType, { DEP_TERM_TYPE_FLAG, PROD_CODE }: Product): TenureMode {
  if (type === 'RD') return 'instalments'
  if (DEP_TERM_TYPE_FLAG === 'M') return 'months'
  return PROD_CODE === '30XX' ? 'list' : 'days'
}

/** What becomes of a fixed deposit at its end. `flag` is the column by which a product allows it. */
const instructions = [
  {
    code: '2',
    flag: 'RNWL_OPTNS2',
    choice: 'LIT_OFD_DRPELE_AUTORENEWAL',
    summary: 'LIT_OFD_DRPELE_PRINCIPALINTEREST',
    forReferral: 'Auto Renewal',
  },
  {
    code: '3',
    flag: 'RNWL_OPTNS3',
    choice: 'LIT_OFD_DRPELE_AUTORENEWALPI',
    summary: 'LIT_DEPOSIT_AMOUNT',
    forReferral: 'Auto Renewal Principal and Redeem Interest',
  },
  {
    code: '1',
    flag: 'RNWL_OPTNS1',
    choice: 'LIT_OFD_DRPELE_AUTOREDEMPTION',
    summary: 'LIT_OFD_DRPELE_AUTOREDEMPTION',
    forReferral: 'Auto Redemption',
  },
] as const
export type Instruction = (typeof instructions)[number]
export const redemption = instructions[2]

/** A product that names none allows all. A deposit on Form 60 is never renewed. */
export function instructionsFor(product: Product, onForm60: boolean): readonly Instruction[] {
  if (onForm60) return [redemption]
  const allowed = instructions.filter(({ flag }) => product[flag] === 'Y')
  return allowed.length ? allowed : instructions
}

const frequencies = new Map([
  ['Monthly', '4'],
  ['Quarterly (Calendar)', '6'],
  ['Half Yearly', '7'],
  ['Yearly', '8'],
])
/** The codes of how often interest is paid out, and how often it is compounded. */
export const freqCalculation = ({ INT_PYMNT = '', INT_APPL_FRQ = '' }: Product): [string, string] => [
  frequencies.get(INT_PYMNT) ?? '0',
  frequencies.get(INT_APPL_FRQ) ?? '0',
]
