import { format, subDays } from 'date-fns'
import { keepOnPhone, keptOnPhone } from '../../page/device'
import { bankTime } from '../../page/formats/bank-time'
import type { SentOrder } from './contract'

/** After these days no bank still works on an order. */
const longest = 7
const place = (): string => `ORDERS_IN_DOUBT_${gCustomerContext.customerno}`

/** Who was told to look again later mostly does so after another sign-in: their phone remembers what is in doubt. */
export function keepDoubts(orders: readonly SentOrder[]): void {
  const doubts = orders.filter(({ isInDoubt, amounts }) => isInDoubt && amounts)
  keepOnPhone(place(), doubts.length ? doubts : undefined)
}

export function keptDoubts(): readonly SentOrder[] {
  const oldest = format(subDays(bankTime(), longest), 'yyyy-MM-dd')
  return (keptOnPhone<readonly SentOrder[]>(place()) ?? []).filter(({ day }) => day >= oldest)
}
