import { format } from 'date-fns'
import { replaceContent, takeContent } from '../../page/content-store/kit'
import { setShown } from '../../page/elements/elements'
import type { Paise } from '../../page/formats/money'
import type { SentOrder, Whereabouts } from './contract'

export type { SentOrder, Whereabouts } from './contract'

const dayOf = (date: Date): string => format(date, 'yyyy-MM-dd')
const inDoubt = (): readonly SentOrder[] => morvane.app.retrieveContent('ORDERS_IN_DOUBT') ?? []

/** Keeps where an order stands for the page that leads there. `sent`: the bank's time. */
export function noteOrder(whereabouts: Whereabouts, sent: Date, isInDoubt: boolean): void {
  const order = { ...whereabouts, day: dayOf(sent) }
  replaceContent('LAST_ORDER', order)
  if (isInDoubt) replaceContent('ORDERS_IN_DOUBT', [...inDoubt(), order])
}

/** The order for which the customer has come to this screen, once. */
export function soughtOrder(screen: ScreenId): SentOrder | undefined {
  const order = takeContent('SOUGHT_ORDER')
  return order && order.screen === screen ? order : undefined
}

/** The latest order in doubt that would stand on this screen. */
export const orderInDoubt = (screen: ScreenId): SentOrder | undefined =>
  inDoubt().findLast((order) => order.screen === screen)

/** What a screen lists of an account. */
interface Listed {
  readonly amount: Paise | undefined
  readonly day: Date | undefined
}

/**
 * An order is in doubt until its screen lists its amount, on its day or later. One line settles one order. A screen
 * that asks for no account lists those of all.
 */
export function settleDoubts(screen: ScreenId, lines: readonly Listed[], account?: string): void {
  const free = [...lines]
  const isListed = (order: SentOrder): boolean => {
    const at = free.findIndex(
      ({ amount, day }) => amount === order.amount && day !== undefined && dayOf(day) >= order.day,
    )
    if (at >= 0) free.splice(at, 1)
    return at >= 0
  }
  const open = inDoubt().filter(
    (order) => order.screen !== screen || order.account !== (account ?? order.account) || !isListed(order),
  )
  replaceContent('ORDERS_IN_DOUBT', open)
}

/** The caution above a list that may still lack an order. Its page part: `InDoubt`. */
export const showDoubt = (screen: ScreenId): void => setShown('inDoubt_main_div', orderInDoubt(screen) !== undefined)
