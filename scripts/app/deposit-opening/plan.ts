import { type AccountRecord, formatPaise, messageText, type Paise, readPaise, typedPaise } from '#core'
import { spendable } from '../shared/accounts/own'
import { amountAbove } from '../shared/orders/amount'
import { type Problem, somethingMissing } from '../shared/orders/kit'
import type { DepositType, Instruction, Product, TenureMode } from './product'

/** The first page as the customer has filled it. Tenures are digits as typed, empty where the product has none. */
export interface Details {
  readonly account: AccountRecord
  readonly type: DepositType | undefined
  readonly product: Product | undefined
  /** Only a product that suits the account has one. */
  readonly mode: TenureMode | undefined
  readonly amount: string
  readonly months: string
  readonly days: string
  readonly instruction: Instruction | undefined
  readonly referral: string
}
/** The details once they have passed: lead, summary and order are all made of this. */
export interface Plan extends Omit<Details, 'amount'> {
  readonly type: DepositType
  readonly product: Product
  readonly mode: TenureMode
  readonly paise: Paise
}

export const fields = {
  account: 'selectacdrop',
  type: 'selectTypeDrop',
  product: 'selectprodname',
  amount: 'dep_amount',
  days: 'tenure_days',
  months: 'tenure_months',
  list: 'selecttendrop',
  instalments: 'tenure_RDmonths',
  instruction: 'selectmatdrop',
} as const

export const wrong = (text: string, ...ids: string[]): Problem => ({ code: 'BA-COM-ERROR', text, fields: ids })
const twoCrore = 2_00_00_000_00

function amountProblem(amount: string): Problem | undefined {
  const paise = typedPaise(amount) ?? 0
  if (paise < 100) return wrong('POPMSG_ID_231', fields.amount)
  return paise >= twoCrore ? { code: 'FD_STAFF_INFO', fields: [fields.amount] } : undefined
}

/** What the account must have: the bank compares whole rupees. */
export function neededFor({ amount }: Pick<Details, 'amount'>): Paise {
  const paise = typedPaise(amount) ?? 0
  return paise - (paise % 100)
}

export const balanceProblem = (details: Details): Problem | undefined =>
  amountAbove(spendable(details.account.acctId), neededFor(details), fields.amount, wrong('POPMSG_ID_119'))[0]

const units = {
  DAYS: { word: 'POPMSG_ID_378', below: 'ERR_OND_TNRDAYLESS', above: 'ERR_OND_TNRDAYGRTR' },
  MONTHS: { word: 'POPMSG_ID_379', below: 'ERR_OND_TNRMNTLESS', above: 'ERR_OND_TNRMNTGRTR' },
}
const beyond = (unit: keyof typeof units, side: 'below' | 'above', bound: number, field: string): Problem => ({
  code: units[unit][side],
  detail: `${bound} ${messageText(units[unit].word)}`,
  fields: [field],
})

/** A bound that the product leaves blank holds nobody back. */
function outside(product: Product, unit: keyof typeof units, count: number, field: string): Problem | undefined {
  const bound = (side: string): number => Number.parseInt(product[`${side}_TENOR_${unit}`] ?? '', 10)
  if (count < bound('MIN')) return beyond(unit, 'below', bound('MIN'), field)
  return count > bound('MAX') ? beyond(unit, 'above', bound('MAX'), field) : undefined
}

const mostExtraDays = 30

/** While the tenure is typed, extra days count as parts of a month. */
export function tenureProblem({ product, mode, months, days }: Details): Problem | undefined {
  if (!product || !mode || mode === 'list') return undefined
  if (mode === 'months' && Number(days) > mostExtraDays) return beyond('DAYS', 'above', mostExtraDays, fields.days)
  const problem =
    mode === 'days'
      ? days && outside(product, 'DAYS', Number(days), fields.days)
      : months && outside(product, 'MONTHS', Number(months) + Number(days) / mostExtraDays, fields[mode])
  return problem || undefined
}

/** What the field of the amount says once it is left. */
export function enteredAmountProblem({ amount, product }: Details): Problem | undefined {
  if (!amount) return undefined
  return amountProblem(amount) ?? (product && amountOutside(product, typedPaise(amount)!))
}

function amountOutside({ MIN_AMT, MAX_AMT }: Product, paise: Paise): Problem | undefined {
  const [least = 0, most = Infinity] = [readPaise(MIN_AMT), readPaise(MAX_AMT)]
  if (paise < least) return { code: 'ERR_OND_DEPAMTLESS', detail: formatPaise(least), fields: [fields.amount] }
  return paise > most ? { code: 'ERR_OND_DEPAMTGRTR', detail: formatPaise(most), fields: [fields.amount] } : undefined
}

/** What the product's limits have against the amount and the tenure. */
export function boundsProblem({ product, mode, paise, months, days }: Plan): Problem | undefined {
  const amount = amountOutside(product, paise)
  if (amount) return amount
  if (mode === 'instalments') return outside(product, 'MONTHS', Number(months), fields.instalments)
  return (
    outside(product, 'DAYS', Number(days), mode === 'list' ? fields.list : fields.days) ??
    (mode === 'months' ? outside(product, 'MONTHS', Number(months), fields.months) : undefined)
  )
}

/** The plan, or what it still lacks. */
export function planOf(details: Details): Plan | Problem {
  const { type, product, mode, amount, ...rest } = details
  const tenure = mode === 'months' || mode === 'instalments' ? details.months : details.days
  const lacking = [
    !mode && fields.product,
    !amount && fields.amount,
    mode && !tenure && fields[mode],
    mode && type === 'TD' && !details.instruction && fields.instruction,
  ].filter((id) => typeof id === 'string')
  if (!type || !product || !mode || lacking.length) return { code: somethingMissing, fields: lacking }
  return amountProblem(amount) ?? tenureProblem(details) ?? { ...rest, type, product, mode, paise: typedPaise(amount)! }
}
