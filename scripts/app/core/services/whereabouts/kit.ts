import { format } from 'date-fns'
import { replaceContent, takeContent } from '../../page/content-store/kit'
import { setShown, setText } from '../../page/elements/elements'
import { formatPaise, type Paise } from '../../page/formats/money'
import type { SentOrder, Whereabouts } from './contract'
import { keepDoubts, keptDoubts } from './kept-doubts'

export type { SentOrder, Whereabouts } from './contract'

const dayOf = (date: Date): string => format(date, 'yyyy-MM-dd')
const sentOrders = (): readonly SentOrder[] => morvane.app.retrieveContent('ORDERS_SENT') ?? keptDoubts()

function remember(orders: readonly SentOrder[]): void {
  replaceContent('ORDERS_SENT', orders)
  keepDoubts(orders)
}

/** Names the place to which the page leads. `since`: the bank's time. */
export const leadTo = (whereabouts: Whereabouts, since: Date): void =>
  replaceContent('LAST_ORDER', { ...whereabouts, day: dayOf(since) })

/** Keeps where an order stands, for the page that leads there and for the list that may still lack it. */
export function noteOrder(whereabouts: Whereabouts, sent: Date, isInDoubt: boolean): void {
  leadTo(whereabouts, sent)
  remember([...sentOrders(), { ...whereabouts, day: dayOf(sent), isInDoubt }])
}

/** The order for which the customer has come to this screen, once. */
export function soughtOrder(screen: ScreenId): SentOrder | undefined {
  const order = takeContent('SOUGHT_ORDER')
  return order && order.screen === screen ? order : undefined
}

/** The latest order in doubt that would stand on this screen. */
export const orderInDoubt = (screen: ScreenId): SentOrder | undefined =>
  sentOrders().findLast((order) => order.isInDoubt && order.screen === screen)

/** What a screen lists of an account. */
interface Listed {
  readonly amount: Paise | undefined
  readonly day: Date | undefined
}

/**
 * An order is in doubt until its screen or the statement lists its amount, on its day or later. One line stands for one
 * order, and first for those that are known: who pays the same twice a day must not take the one for the other. A
 * screen that asks for no account lists the orders of all.
 */
export function settleDoubts(screen: ScreenId, lines: readonly Listed[], account?: string): void {
  const free = [...lines]
  const takeLine = (amount: Paise, sent: string): boolean => {
    const at = free.findIndex((line) => line.amount === amount && line.day !== undefined && dayOf(line.day) >= sent)
    return at >= 0 && free.splice(at, 1).length > 0
  }
  const isListed = ({ amounts, day }: SentOrder): boolean =>
    amounts?.filter((amount) => !takeLine(amount, day)).length === 0

  const orders = sentOrders()
  const here = orders.filter(
    (order) =>
      order.account === (account ?? order.account) && (order.screen === screen || screen === 'UIUX_BankStatement'),
  )
  for (const known of here.filter(({ isInDoubt }) => !isInDoubt)) isListed(known)
  const settled = here.filter((order) => order.isInDoubt && isListed(order))
  remember(orders.map((order) => (settled.includes(order) ? { ...order, isInDoubt: false } : order)))
}

const sumOf = (amounts: readonly Paise[]): string =>
  amounts.length ? `₹${formatPaise(amounts.reduce((sum, amount) => sum + amount, 0))}` : ''

/**
 * The caution above a list that may still lack an order. It names the account: that of another lists nothing of it. Its
 * page part, `InDoubt`, leads to the same list anew.
 */
export function showDoubt(screen: ScreenId): void {
  const order = orderInDoubt(screen)
  if (order) replaceContent('LAST_ORDER', order)
  setText('inDoubt_order', [sumOf(order?.amounts ?? []), order?.to].filter(Boolean).join(' · '))
  setText('inDoubt_account', order?.account ?? '')
  setShown('inDoubt_main_div', order !== undefined)
}
