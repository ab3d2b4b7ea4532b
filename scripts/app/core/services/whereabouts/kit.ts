import { format, startOfDay, subDays } from 'date-fns'
import { readBankTime } from '../../bank/days/kit'
import { replaceContent, takeContent } from '../../page/content-store/kit'
import { isWeb } from '../../page/device'
import { setShown, setText } from '../../page/elements/elements'
import { bankTime } from '../../page/formats/bank-time'
import { formatPaise } from '../../page/formats/money'
import type { SentOrder, Whereabouts } from './contract'
import { keepOrders, keptOrders, longest } from './kept-orders'
import { isSameNumber, type Listing, settledBy } from './settle'

export type { FilledForm, SentOrder, Whereabouts } from './contract'
export { isSameNumber } from './settle'

const statement = 'UIUX_BankStatement'

const sentOrders = (): readonly SentOrder[] => morvane.app.retrieveContent('ORDERS_SENT') ?? keptOrders()

function remember(orders: readonly SentOrder[]): void {
  replaceContent('ORDERS_SENT', orders)
  keepOrders(orders)
}
const sentAt = (whereabouts: Whereabouts, sent: Date): SentOrder => ({
  ...whereabouts,
  sent: format(sent, "yyyy-MM-dd'T'HH:mm"),
})

/** Names the place to which the page leads. `since`: the bank's time. */
export const leadTo = (whereabouts: Whereabouts, since: Date): void =>
  replaceContent('LAST_ORDER', sentAt(whereabouts, since))

/** A browser has forgotten what an earlier session of this day has ordered. */
function mayLackOrders(): boolean {
  const before = readBankTime(morvane.user.lastLogin)
  return isWeb() && before !== undefined && before >= startOfDay(bankTime())
}

/** Keeps where an order stands, for the page that leads there and for the list that may still lack it. */
export function noteOrder(whereabouts: Whereabouts, sent: Date, isInDoubt: boolean): void {
  leadTo(whereabouts, sent)
  remember([...sentOrders(), { ...sentAt(whereabouts, sent), isInDoubt, mayHaveTwin: mayLackOrders() }])
}

/** The order for which the customer has come to this screen, once. */
export function soughtOrder(screen: ScreenId): SentOrder | undefined {
  const order = takeContent('SOUGHT_ORDER')
  return order && order.screen === screen ? order : undefined
}

/** The days on which an order would stand that may still be in doubt. */
export const recentDays = (): { readonly from: Date; readonly to: Date } => {
  const to = startOfDay(bankTime())
  return { from: subDays(to, longest), to }
}

const doubts = (): readonly SentOrder[] => sentOrders().filter(({ isInDoubt, lines }) => isInDoubt && lines)

/** The latest order in doubt that would stand on this screen. */
export const orderInDoubt = (screen: ScreenId): SentOrder | undefined =>
  doubts().findLast((order) => order.screen === screen)

/** An order is in doubt until its own screen lists it. */
export function settleDoubts(listing: Listing): void {
  const orders = sentOrders()
  const settled = settledBy(listing, orders)
  remember(orders.map((order) => (settled.includes(order) ? { ...order, isInDoubt: false } : order)))
}

const sumOf = ({ lines = [] }: Whereabouts): string =>
  `₹${formatPaise(lines.reduce((sum, { amount }) => sum + amount, 0))}`
const textOf = (order: SentOrder): string => [sumOf(order), order.to].filter(Boolean).join(' · ')

/** Whoever is about to give an order again that is still in doubt sees it on the page where they check the new one. */
export function showRepeated(next: Whereabouts): void {
  const { screen, lines, to, payee } = next
  const isSame = (order: SentOrder): boolean =>
    order.screen === screen && (order.to === to || isSameNumber(order.payee, payee)) && sumOf(order) === sumOf(next)
  const earlier = lines && to && doubts().findLast(isSame)
  setShown('repeated_main_div', Boolean(earlier))
  if (!earlier) return
  replaceContent('LAST_ORDER', earlier)
  setText('repeated_order', textOf(earlier))
}

const listOf = ({ screen, account }: SentOrder): string => `${screen} ${account}`

/**
 * The caution above a list that may still lack orders. It names all of the account that the list is about; without an
 * account, all that stand on the screen. One line leads to the others, a list at a time; the statement, which shows
 * every debit, knows those of all screens. Its page part, `InDoubt`, leads to the same list anew.
 */
export function showDoubt(screen: ScreenId, account?: string): void {
  const all = doubts().filter((order) => order.screen === screen || screen === statement)
  const isHere = (order: SentOrder): boolean =>
    order.screen === screen && (account === undefined || isSameNumber(order.account, account))
  const named = all.filter(isHere)
  const others = all.filter((order) => !isHere(order))
  const latest = named.at(-1)
  const lists = [...new Set(all.map(listOf))]
  const next = latest && lists[(lists.indexOf(listOf(latest)) + 1) % lists.length]
  const isNext = (order: SentOrder): boolean => (next ? listOf(order) === next : isSameNumber(order.account, account))
  const other = others.find(isNext) ?? others[0]

  if (latest) replaceContent('LAST_ORDER', latest)
  if (other) replaceContent('OTHER_ORDER', other)
  setText('inDoubt_orders', named.map(textOf).join('\n'))
  setText('inDoubt_account', [...new Set(named.map((order) => order.account))].join(', '))
  setText('inDoubt_elsewhere', others.map(sumOf).join(', '))
  setShown('inDoubt_here', named.length > 0)
  setShown('inDoubt_others', others.length > 0)
  setShown('inDoubt_main_div', all.length > 0)
}

/** Leads to a list that has come below its search. The caution comes along: above that it would be out of sight. */
export function leadToList(list: string, heading = list): void {
  const caution = document.getElementById('inDoubt_main_div')!
  document.getElementById(list)!.before(caution)
  document.getElementById(heading)!.focus()
  caution.scrollIntoView({ block: 'nearest' })
}
