import { startOfDay, subMinutes } from 'date-fns'
import { readBankTime } from '../../bank/days/kit'
import type { Paise } from '../../page/formats/money'
import type { OrderLine, SentOrder } from './contract'

/** A line of a list in which orders stand. */
export interface Listed {
  readonly amount: Paise | undefined
  /** Midnight where the list names the day alone. */
  readonly booked: Date | undefined
  /** Who got the money, where the list has a place for it. */
  readonly payee?: string
}
export interface Listing {
  readonly screen: ScreenId
  /** Left out by a screen that lists the orders of all accounts. */
  readonly account?: string | undefined
  readonly lines: readonly Listed[]
}

export const statement = 'UIUX_BankStatement'

const bare = (number: string): string => number.replace(/[^\da-z]/gi, '').replace(/^0+/, '')
/** The bank writes zeros, blanks or hyphens into a number, or leaves them out. */
export const isSameNumber = (one = '', other = ''): boolean => bare(one) !== '' && bare(one) === bare(other)

/** The phone's clock is not the bank's. */
const clocksDiffer = 15
function isSince(booked: Date, sent: Date): boolean {
  const day = startOfDay(booked)
  return booked > day ? booked >= subMinutes(sent, clocksDiffer) : day >= startOfDay(sent)
}

const mayBe = ({ amount, payees }: OrderLine, sent: Date, listed: Listed): boolean =>
  listed.amount === amount &&
  listed.booked !== undefined &&
  isSince(listed.booked, sent) &&
  (!payees || listed.payee === undefined || payees.some((payee) => isSameNumber(payee, listed.payee)))

/**
 * The orders that this list takes out of doubt. One line stands for one order, and first for those that are known: who
 * pays the same twice a day must not take the one for the other. The statement lists those of every other screen, too,
 * but does not say which is which: it settles its own alone. Where a line may be either of two, both stay in doubt.
 */
export function settledBy({ screen, account, lines }: Listing, orders: readonly SentOrder[]): readonly SentOrder[] {
  const free = [...lines].sort((one, other) => Number(one.booked ?? 0) - Number(other.booked ?? 0))
  const takesLine = (line: OrderLine, sent: Date): boolean => {
    const at = free.findIndex((listed) => mayBe(line, sent, listed))
    return at >= 0 && free.splice(at, 1).length > 0
  }
  const isListed = (order: SentOrder): boolean => {
    const sent = readBankTime(order.sent)!
    return order.lines?.filter((line) => !takesLine(line, sent)).length === 0
  }

  const here = orders.filter(
    (order) =>
      (account === undefined || isSameNumber(order.account, account)) &&
      (order.screen === screen || screen === statement),
  )
  const doubts = here.filter(({ isInDoubt, screen: own }) => isInDoubt && own === screen)
  for (const order of here) if (!doubts.includes(order)) isListed(order)
  const found = doubts.filter(isListed)
  const missing = doubts.filter((order) => !found.includes(order))
  return found.filter((order) => !missing.some((other) => other.to !== order.to && looksLike(order, other)))
}

const looksLike = (one: SentOrder, other: SentOrder): boolean =>
  JSON.stringify(one.lines) === JSON.stringify(other.lines)
