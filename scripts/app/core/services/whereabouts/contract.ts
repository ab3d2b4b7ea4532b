import type { Paise } from '../../page/formats/money'

/** What the bank lists of an order. */
export interface OrderLine {
  readonly amount: Paise
  /** What its list may call who gets the money, or the words that the order has given the statement. */
  readonly payees: readonly string[]
}

/** Where an order stands once the bank has booked it, and what finds it there. */
export interface Whereabouts {
  readonly screen: ScreenId
  /** The account that paid: for a screen that is asked for an account. */
  readonly account?: string
  /** Which of its lists, where the screen has several for an account. */
  readonly list?: string
  readonly lines?: readonly OrderLine[]
  /** Who gets the money, or what is ordered, as the customer knows it: by this a repetition is known. */
  readonly to?: string
  /** What it takes from, as that was before: once it has changed, the same again is another order. */
  readonly before?: string
}
/**
 * The same with the bank's time at which the order went out, as 2026-03-05T15:04:05.678. What is known of an order is
 * replaced by this time: a shorter one would stand for others, too, and lose their warnings.
 */
export interface SentOrder extends Whereabouts {
  readonly sent: string
  /** An order that this app does not know of may have gone out on the same day, and be just like it. */
  readonly mayHaveTwin?: boolean
  /** Nobody knows yet whether the bank has carried it out. */
  readonly isInDoubt?: boolean
  /** The bank has refused it, for no reason that this app knows: whoever repeats it is warned, and no list tells. */
  readonly isDenied?: boolean
  /** The filled form from which the customer looks for it, and to which they come back. */
  readonly soughtFrom?: FilledForm
}
export interface FilledForm {
  readonly screen: ScreenId
  /** What its screen fills it from again. */
  readonly entry: string
}

interface WhereaboutsOps {
  /** Leads to where the last order stands, or would stand; or to another one in doubt. */
  seeOrder: (which?: 'LAST_ORDER' | 'OTHER_ORDER') => void
}

declare global {
  interface MorvaneApp extends WhereaboutsOps {}
  interface ContentKeys {
    /** What `seeOrder` leads to. */
    LAST_ORDER: SentOrder
    OTHER_ORDER: SentOrder
    /** Those of this session, and what the phone still remembers of earlier ones. The latest comes last. */
    ORDERS_SENT: readonly SentOrder[]
    /** The form that the customer has come back to: its screen takes it, once. */
    FORM_LEFT: string
    /** The order that the customer is on the way to: its screen takes it, once. */
    SOUGHT_ORDER: SentOrder | ''
  }
}
