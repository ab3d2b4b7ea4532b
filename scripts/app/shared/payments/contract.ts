import type { DebitAccount, Paise, ReplyBody, SignOffRules } from '#core'
import type { Notice, OrderRules } from '../orders/contract'

/** What every payment to a partner of the bank has: a bill, a recharge, a tax. */
export interface Payment {
  readonly from: DebitAccount
  readonly amount: Paise
  /** Who gets the money, and the number under which they know the customer. */
  readonly to: {
    readonly name: string
    readonly number: string
    /** What the list of such payments calls them, or writes of the payment. */
    readonly listedAs: string
  }
}

/** The name under which a screen comes back to the hub, which then opens where the customer left it. */
export type HubModule =
  | 'ViewPayBills'
  | 'instantBillPayment'
  | 'AddBiller'
  | 'GSTTransfer'
  | 'UIUX_GSTChallan'
  | 'UIUX_GSTReport'
  | 'MobileRecharge'
  | 'DTHRecharge'
  | 'DataCardRecharge'
  | 'Recharge'
  | ''

export type PaymentStep = 'choice' | 'details' | 'summary' | 'receipt' | 'unknown'
/** The ids of a page's steps, and of the web's card from which the OTP is asked for. */
export type PaymentPlaces = Readonly<Record<PaymentStep | 'offer', string>>

/** The ids of what every summary and every receipt says. */
export type LineIds = Readonly<
  Record<'amount' | 'payer' | 'from' | 'name' | 'number' | 'reference' | 'balanceAfter', string>
>

/** How one kind of payment differs from the others. */
export interface PaymentRules<Entry, Order extends Payment> extends Pick<
  OrderRules<Entry, Order>,
  'check' | 'freeze' | 'judge'
> {
  /**
   * Where no more may be ordered than the account holds, the field that says so. Usually the bank decides: it alone
   * knows of an overdraft.
   */
  readonly coveredAt?: string
  readonly signOff: (order: Order) => SignOffRules
  /** The list in which it shows up once it is booked. */
  readonly listedIn: 'UIUX_BankStatement' | 'UIUX_PaymentHistory' | 'UIUX_GSTReport'
  /** Whoever signed in by MPIN or face is asked for an OTP all the same. */
  readonly otpOnly?: boolean
  /** Where the page knows the usual lines by other ids. */
  readonly ids?: LineIds
  /** Where it knows its steps by others. */
  readonly places?: Partial<PaymentPlaces>
  /** The page's own lines of summary and receipt, by their ids. A line whose text is empty is left out. */
  readonly lines?: (order: Order) => Readonly<Record<string, string>>
  /** Writes what only the partner's reply can tell on the receipt. */
  readonly completeReceipt?: (reply: ReplyBody) => void
  /** The app itself keeps the bank's log of payments. Called once, after a success; nothing waits for it. */
  readonly log?: (order: Order, reference: string, reply: ReplyBody) => void
  /** The phone's title, as literals: at the details, and while the OTP is typed. */
  readonly titles: { readonly details: string; readonly otp: string }
  /** The way out after a refusal for good. */
  readonly leave: () => void
  /** Where the bank may keep the payment for later: what the customer reads before they leave. */
  readonly scheduled?: Notice
  /** Error codes after which the customer is signed out. */
  readonly endsSession?: readonly string[]
}

declare global {
  interface ContentKeys {
    /** 1 makes the web's hub open its recharges. Some service requests count what is pending under the same key. */
    COUNT: string | number
    /** The heading of the recharge that was chosen last on the phone's hub. */
    LaunchValue: string
  }
}
