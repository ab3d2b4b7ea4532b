import { format, startOfDay, subDays } from 'date-fns'
import { replaceContent, takeContent } from '../../page/content-store/kit'
import { setShown, setText } from '../../page/elements/elements'
import { bankTime } from '../../page/formats/bank-time'
import { formatPaise } from '../../page/formats/money'
import { say } from '../../page/messages/kit'
import { wasElsewhere } from '../../session/device-tables/kit'
import type { SentOrder, Whereabouts } from './contract'
import { dayOf, keepOrders, keptOrders, longest } from './kept-orders'
import { bare, isSameNumber, type Listing, settledBy } from './settle'

export type { FilledForm, SentOrder, Whereabouts } from './contract'
export { isSameNumber } from './settle'

const statement = 'UIUX_BankStatement'
const repeated = 'repeated_main_div'

const sentOrders = (): readonly SentOrder[] => morvane.app.retrieveContent('ORDERS_SENT') ?? keptOrders()

function remember(orders: readonly SentOrder[]): void {
  replaceContent('ORDERS_SENT', orders)
  keepOrders(orders)
}
const stampOf = (sent: Date): string => format(sent, "yyyy-MM-dd'T'HH:mm:ss.SSS")

/** Names the place to which the page leads. `since`: the bank's time. */
export const leadTo = (whereabouts: Whereabouts, since: Date): void =>
  replaceContent('LAST_ORDER', { ...whereabouts, sent: stampOf(since) })

/**
 * Keeps what is known of an order, from the moment that it goes out: the app may end before the answer is in. What was
 * known `before` gives way, to nothing once the bank has refused it.
 */
export function noteOrder(now?: Omit<SentOrder, 'sent'>, before?: SentOrder): SentOrder | undefined {
  const order = now && { ...now, sent: before?.sent ?? stampOf(bankTime()) }
  remember([...sentOrders().filter(({ sent }) => sent !== before?.sent), ...(order ? [order] : [])])
  return order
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

const doubts = (): readonly SentOrder[] =>
  sentOrders().filter(({ isInDoubt, isDenied, lines }) => isInDoubt && !isDenied && lines)

/** The latest order in doubt that would stand on this screen. */
export const orderInDoubt = (screen: ScreenId): SentOrder | undefined =>
  doubts().findLast((order) => order.screen === screen)

/** An order is in doubt until its own screen lists it. */
export function settleDoubts(listing: Listing): void {
  const orders = sentOrders().map((order) => ({ ...order, mayHaveTwin: wasElsewhere(dayOf(order)) }))
  const settled = settledBy(listing, orders)
  remember(orders.map((order) => (settled.includes(order) ? { ...order, isInDoubt: false } : order)))
}

const sumOf = ({ lines }: Whereabouts): string =>
  lines ? `₹${formatPaise(lines.reduce((sum, { amount }) => sum + amount, 0))}` : ''
const textOf = (order: SentOrder): string => [sumOf(order), order.to].filter(Boolean).join(' · ')

/** The number of an account or a challan says what is paid, by whichever way. Words may stand for several. */
const isNumber = (payee: string): boolean => /\d{6}/.test(payee)

/** What an order pays for: one that shares any of it is the same again. */
const marksOf = (order: Whereabouts): string[] => [
  ...(order.to ? [[sumOf(order), bare(order.to), order.before].join(' ')] : []),
  ...(order.lines ?? []).flatMap(({ amount, payees }) =>
    payees.filter(isNumber).map((payee) => `${amount} ${bare(payee)}`),
  ),
]

/** Whoever is about to give an order again that is still in doubt sees it on the page where they check the new one. */
export function showRepeated(next: Whereabouts): SentOrder | undefined {
  const marks = marksOf(next)
  const earlier = sentOrders().findLast(
    (order) => order.isInDoubt && order.screen === next.screen && marksOf(order).some((mark) => marks.includes(mark)),
  )
  setShown(repeated, earlier !== undefined)
  if (!earlier) return undefined
  replaceContent('LAST_ORDER', earlier)
  setText('repeated_order', textOf(earlier))
  return earlier
}

/** The same before an order goes on: a page without a place for the warning asks. */
export async function mayRepeat(next: Whereabouts): Promise<boolean> {
  const earlier = showRepeated(next)
  return (
    !earlier || document.getElementById(repeated) !== null || (await say('ORDERED-BEFORE', textOf(earlier))) === true
  )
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
