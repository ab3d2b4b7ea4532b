import type { Factor, OperationAnswer, ReplyBody, SignOffRules, UnsignedCall, Whereabouts } from '#core'

/** What the customer is told: a message, and the words that fill its place. */
export interface Notice {
  readonly code: string
  /** The message whose text fills it. */
  readonly text?: string
  /** Stands in its place as it is; behind that text, where there is one. */
  readonly detail?: string
}
/** Something in the customer's entry that keeps the order from going on. */
export interface Problem extends Notice {
  /** Where it shows. */
  readonly fields?: readonly string[]
  /** They were left empty: each says for itself what it wants. */
  readonly missing?: boolean
}

export interface Refusal {
  readonly outcome: 'refused'
  readonly notice: Notice
  readonly leave?: boolean
  /**
   * The app knows this reason: nothing was carried out. Any other may come from a bank that has waited too long for
   * itself, and whoever gives the order again is warned.
   */
  readonly isSure?: boolean
}
/** What the bank's answer says of an order. */
export type Verdict =
  | { readonly outcome: 'accepted' | 'scheduled'; readonly reference: string }
  | Refusal
  | { readonly outcome: 'unknown' }

/**
 * How one kind of order differs from the others; everything else is the same for whatever the customer pays or books.
 */
export interface OrderRules<Entry, Order> {
  /** What is wrong, to be told one after the other. Pure. */
  readonly check: (entry: Entry) => readonly Problem[]
  /** Nothing of the form belongs to it: what is wrong there does not hold it back. */
  readonly whateverIsTyped?: boolean
  /**
   * The order as the summary shows it and as it will be sent: nothing that changes afterwards reaches it. Rates, bills
   * and plans are asked for here; nothing comes back when the customer has been told why not.
   */
  readonly freeze: (entry: Entry) => Order | undefined | Promise<Order | undefined>
  /** How it is signed off; its request alone where the bank wants no sign-off. */
  readonly signOff: (order: Order) => SignOffRules | UnsignedCall
  /**
   * Where the sign-off carries nothing: the request that follows once the customer has passed, or the answer of steps
   * that the rules take themselves.
   */
  readonly afterSignOff?: (
    order: Order,
    passed: OperationAnswer<{ readonly factor?: Factor }>,
  ) => UnsignedCall | Promise<UnsignedCall | OperationAnswer>
  /** A last look before a request that goes out by itself, after any sign-off. */
  readonly lastCheck?: (order: Order) => Promise<Notice | undefined>
  readonly judge: (reply: ReplyBody) => Verdict
  /**
   * Where it stands once it is booked: `seeOrder` leads the customer there when nobody knows how it ended. "own list":
   * the page leads to a list that asks for nothing.
   */
  readonly whereabouts: 'own list' | ((order: Order, isInDoubt: boolean, reply?: ReplyBody) => Whereabouts)
  /** The page has no step for an outcome that nobody knows: a message tells it. */
  readonly withoutUnknownStep?: boolean
  /** The bank gives no reference for this kind of order. */
  readonly unreferenced?: boolean
  /** Brings up to date what the order has changed: usually all accounts, or the one that paid. */
  readonly refresh?: (order: Order) => void
  /** Hears how it ended, also when the customer has gone to another screen. */
  readonly ended?: (ending: Ending<Order>) => void
}

/** How the customer's confirmation ended. Everything that they had to know at once has been told. */
export type Ending<Order> =
  | {
      readonly outcome: 'accepted' | 'scheduled'
      readonly order: Order
      readonly reference: string
      readonly reply: ReplyBody
    }
  /** Nobody knows yet whether the bank has carried it out. It cannot be sent again. */
  | { readonly outcome: 'unknown'; readonly order: Order }
  /** Nothing was carried out. `leave`: the customer was told that this order has no future. */
  | { readonly outcome: 'refused'; readonly leave: boolean; readonly code?: string; readonly reply?: ReplyBody }
  | { readonly outcome: 'given up' }
