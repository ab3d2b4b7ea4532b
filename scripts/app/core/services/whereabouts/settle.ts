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
  /** What the bank writes of it otherwise. */
  readonly text?: string
}
export interface Listing {
  readonly screen: ScreenId
  /** Left out by a screen that lists the orders of all accounts. */
  readonly account?: string | undefined
  readonly lines: readonly Listed[]
}

/** A name or a number in any script, however it is written. */
export const bare = (text: string): string =>
  text
    .normalize('NFKC')
    .replace(/[^\p{L}\p{M}\p{N}]/gu, '')
    .replace(/^0+/, '')
    .toLowerCase()
/** The bank writes zeros, blanks or hyphens into a number, or leaves them out. */
export const isSameNumber = (one = '', other = ''): boolean => bare(one) !== '' && bare(one) === bare(other)

/** The phone's clock is not the bank's. */
const clocksDiffer = 15
function isSince(booked: Date, { sent, mayHaveTwin }: SentOrder): boolean {
  const time = readBankTime(sent)!
  const namesDayAlone = booked.getTime() === startOfDay(booked).getTime()
  if (!namesDayAlone) return booked >= subMinutes(time, clocksDiffer)
  return mayHaveTwin ? booked > time : booked >= startOfDay(time)
}

const isIn = (text = '', words: string): boolean => bare(words) !== '' && bare(text).includes(bare(words))

const mayBe = ({ amount, payees }: OrderLine, order: SentOrder, { booked, payee, text, ...listed }: Listed): boolean =>
  listed.amount === amount &&
  booked !== undefined &&
  isSince(booked, order) &&
  payees.some((name) => isSameNumber(name, payee) || isIn(text, name))

/**
 * The orders that this list takes out of doubt. One line stands for one order, and first for those that are known: who
 * pays the same twice a day must not take the one for the other. Where a line may be either of two, both stay in doubt.
 */
export function settledBy({ screen, account, lines }: Listing, orders: readonly SentOrder[]): readonly SentOrder[] {
  const free = [...lines].sort((one, other) => Number(one.booked ?? 0) - Number(other.booked ?? 0))
  const takesLine = (line: OrderLine, order: SentOrder): boolean => {
    const at = free.findIndex((listed) => mayBe(line, order, listed))
    return at >= 0 && free.splice(at, 1).length > 0
  }
  const isListed = (order: SentOrder): boolean => order.lines?.filter((line) => !takesLine(line, order)).length === 0

  const here = orders.filter(
    (order) => order.screen === screen && (account === undefined || isSameNumber(order.account, account)),
  )
  const doubts = here.filter(({ isInDoubt }) => isInDoubt)
  for (const order of here) if (!doubts.includes(order)) isListed(order)
  const found = doubts.filter(isListed)
  const missing = doubts.filter((order) => !found.includes(order))
  return found.filter((order) => !missing.some((other) => other.to !== order.to && looksLike(order, other)))
}

const looksLike = (one: SentOrder, other: SentOrder): boolean =>
  JSON.stringify(one.lines) === JSON.stringify(other.lines)
