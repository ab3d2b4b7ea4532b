import { format, subDays } from 'date-fns'
import { guard } from '#morvane'
import { isWeb } from '../../page/device'
import { bankTime } from '../../page/formats/bank-time'
import type { SentOrder } from './contract'

/** After these days no bank still works on an order. */
const longest = 7
const place = (): string => `ORDERS_IN_DOUBT_${gCustomerContext.customerno}`

/**
 * Who was told to look again later mostly does so after another sign-in: their phone remembers what is in doubt. A
 * browser may be somebody else's.
 */
export function keepDoubts(orders: readonly SentOrder[]): void {
  if (isWeb()) return
  const doubts = orders.filter(({ isInDoubt, amounts }) => isInDoubt && amounts)
  morvane.plugin.setSetting(place(), doubts.length ? JSON.stringify(doubts) : '')
}

export function keptDoubts(): readonly SentOrder[] {
  const text = isWeb() ? '' : morvane.plugin.getPreference(place())
  const doubts = text ? guard('Orders on the device', () => JSON.parse(text) as readonly SentOrder[]) : undefined
  const oldest = format(subDays(bankTime(), longest), 'yyyy-MM-dd')
  return (doubts ?? []).filter(({ day }) => day >= oldest)
}
