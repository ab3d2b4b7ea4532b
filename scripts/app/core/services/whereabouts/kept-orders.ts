import { format, subDays } from 'date-fns'
import { keepOnPhone, keptOnPhone } from '../../page/device'
import { bankTime } from '../../page/formats/bank-time'
import type { SentOrder } from './contract'

/** After these days no bank still works on an order. */
export const longest = 7
const place = (): string => `ORDERS_IN_DOUBT_${gCustomerContext.customerno}`
const daysAgo = (days: number): string => format(subDays(bankTime(), days), 'yyyy-MM-dd')
export const dayOf = ({ sent }: SentOrder): string => sent.slice(0, daysAgo(0).length)

/**
 * Who was told to look again later mostly does so after another sign-in: their phone remembers what is in doubt, and
 * what a list could take for it. An order of today may still be followed by one of the same amount.
 */
export function keepOrders(orders: readonly SentOrder[]): void {
  const known = orders.filter(({ to, isDenied }) => to && !isDenied)
  const doubt = known.find(({ isInDoubt }) => isInDoubt)
  const since = doubt ? dayOf(doubt) : daysAgo(0)
  const kept = known.filter((order) => dayOf(order) >= since)
  keepOnPhone(place(), kept.length ? kept : undefined)
}

export const keptOrders = (): readonly SentOrder[] =>
  (keptOnPhone<readonly SentOrder[]>(place()) ?? []).filter((order) => order.sent && dayOf(order) >= daysAgo(longest))
