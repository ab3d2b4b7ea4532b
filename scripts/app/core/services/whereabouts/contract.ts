import type { Paise } from '../../page/formats/money'

/** Where an order stands once the bank has booked it, and what finds it there. */
export interface Whereabouts {
  readonly screen: ScreenId
  /** The account that paid: for a screen that is asked for an account. */
  readonly account?: string
  /** One for each line that the bank lists of it. */
  readonly amounts?: readonly Paise[]
  /** Who gets the money. */
  readonly to?: string
}
/** The same with the bank's day on which the order went out, as year-month-day. */
export interface SentOrder extends Whereabouts {
  readonly day: string
  /** Nobody knows yet whether the bank has carried it out. */
  readonly isInDoubt?: boolean
}

interface WhereaboutsOps {
  /** Leads to where the last order stands, or would stand. */
  seeOrder: () => void
}

declare global {
  interface MorvaneApp extends WhereaboutsOps {}
  interface ContentKeys {
    /** What `seeOrder` leads to. */
    LAST_ORDER: SentOrder
    /** Those of this session, and what the phone still doubts of earlier ones. The latest comes last. */
    ORDERS_SENT: readonly SentOrder[]
    /** The order that the customer is on the way to: its screen takes it, once. */
    SOUGHT_ORDER: SentOrder | ''
  }
}
