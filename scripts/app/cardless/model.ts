import { isSameDay, startOfDay } from 'date-fns'
import { type Paise, readBankTime } from '#core'

/** The bank knows the two ways by these words, in every language. */
export const modes = { self: 'By Self', others: 'By Others' } as const

export interface Limits {
  readonly day: Paise
  readonly least: Paise
  readonly most: Paise
  readonly multiple: Paise
  /** How long a request is valid, and can be cancelled. */
  readonly hours: number
}

/** A request as the bank lists it. */
export type CashRequest = Readonly<
  Record<
    | 'REQUESTID'
    | 'ACCOUNTNUMBER'
    | 'AMOUNT'
    | 'ACTION'
    | 'EFFECTIVE_DATE'
    | 'WITHDRAWALMODE'
    | 'MOBILE_SELF'
    | 'MOBILE_AUTHORISED',
    string
  >
>

/** An order ("A") or a cancellation ("C"), as it is shown and sent. The amount is whole rupees. */
export interface Withdrawal {
  readonly ucic: string
  readonly accountNo: string
  readonly amount: string
  readonly infunction: 'A' | 'C'
  readonly mobileNoAuth: string
  readonly inMobNumberSelf: string
  readonly mode: string
  readonly reqId: string
}

/** "day|least|most|multiple" in rupees. Nothing unless all can be read: any amount passes a limit that is no number. */
export function readLimits(amounts = '', hours = ''): Limits | undefined {
  const [day = 0, least = 0, most = 0, multiple = 0] = amounts.split('|').map((amount) => Number(amount) * 100)
  const limits = { day, least, most, multiple, hours: Number(hours) }
  return Object.values(limits).every((value) => value > 0) ? limits : undefined
}

/** A request whose time cannot be read counts as one of today: no limit rests because of it. */
const madeAt = ({ EFFECTIVE_DATE }: CashRequest, now: Date): Date => readBankTime(EFFECTIVE_DATE) ?? startOfDay(now)

/** A request that was cancelled still counts. */
export const requestedOn = (day: Date, requests: readonly CashRequest[]): Paise =>
  requests
    .filter((request) => isSameDay(madeAt(request, day), day))
    .reduce((total, { AMOUNT }) => total + Math.round(Number(AMOUNT) * 100), 0)

export const isPastCutOff = (request: CashRequest, { hours }: Limits, now: Date): boolean =>
  now.getTime() - madeAt(request, now).getTime() > hours * 3_600_000

/** Messages that follow each other, each with the amount that it names. */
export type Objection = readonly (readonly [message: string, amount?: Paise])[]

export function objectionTo(amount: Paise, limits: Limits, today: Paise, balance: Paise): Objection | undefined {
  const { day, least, most, multiple } = limits
  if (today === 0 && amount > day)
    return [
      ['POPMSG_WithdrawalDayAmt', day],
      ['POPMSG_WithdrawalDayAmt_1', most],
    ]
  if (today + amount > day)
    return [
      ['POPMSG_CCW_Max_limt_exceed', day],
      ['POPMSG_CCW_Max_limt_exceed_1', today],
    ]
  if (amount < least) return [['POPMSG_WithdrawalMinAmt', least]]
  if (amount > most) return [['POPMSG_WithdrawalMaxAmt', most]]
  if (amount % multiple) return [['POPMSG_WithdrawalMulOfAmt', multiple]]
  return amount > balance ? [['POPMSG_CCW_NOBAL']] : undefined
}
