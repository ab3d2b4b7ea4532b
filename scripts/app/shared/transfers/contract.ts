import type { DebitAccount, Factor, Paise, ReplyBody, Road, SignOffRules } from '#core'
import type { Notice, Problem, Verdict } from '../orders/contract'
import type { Limits, Mode as LimitedMode } from '../limits/contract'
import type { Payee } from '../payees/payee'
import type { Typed } from './typed-fields'

/** Where the money goes. A registered payee has more to say: rules are written for a type of their own. */
export interface CreditSide {
  readonly account: string
  readonly name: string
  /** "NRE" for a non-resident external account. The bank is asked where this is not known. */
  readonly productType?: string
}

/** Somebody else, registered or typed. */
export interface PayeeSide extends CreditSide, Payee {
  /** What an IMPS by mobile number goes to in place of the account. The number begins with the country's prefix. */
  readonly phone?: { readonly mobile: string; readonly mmid: string }
}

/** What stands on the page when the customer wants to go on. */
export interface TransferEntry<To extends CreditSide = CreditSide> extends Typed {
  readonly from: DebitAccount | undefined
  readonly to: To | undefined
  /** Why the customer may not pay from this account. */
  readonly mandate: Notice | undefined
  /** Money for a non-resident account that does not come from one. */
  readonly breaksResidence: boolean
  /** What one transfer can be, as far as anybody knows. */
  readonly limits: Pick<Limits, 'least' | 'most'>
}
/** Asked one after the other; the first that finds something is told, the others are not asked. */
export type Check<To extends CreditSide = CreditSide> = (entry: TransferEntry<To>) => readonly Problem[]

/** A transfer as the summary shows it. */
export interface Transfer<To extends CreditSide = CreditSide> extends Omit<Typed, 'amount'> {
  readonly from: DebitAccount
  readonly to: To
  readonly amount: Paise
  /** Bank code of the branch that pays, where another bank wants to know it. */
  readonly senderIfsc?: string
}

/** How one kind of transfer differs from the others. A screen with several modes has a record for each. */
export interface TransferRules<To extends CreditSide = CreditSide> {
  readonly screen: ScreenId
  /** Which of the customer's accounts can pay: see `sortAccountsByDefaultAcc`. */
  readonly debit: { readonly toOtherBank: boolean; readonly quick: boolean }
  /** The operation that an account may be restricted for. */
  readonly restriction: string
  /** Under which the account's limits stand. Between the customer's own accounts there are none. */
  readonly limitedAs?: LimitedMode
  /** Whether the bank is asked for it with the asynchronous flag. Unless said here, only the phone does. */
  readonly restrictionAsync?: boolean
  readonly checks: readonly Check<To>[]
  /** Told when an NRE account is to be paid from another kind, where the usual words do not fit. */
  readonly brokenResidence?: Notice
  /**
   * What the bank must say before the summary. Nothing comes back when the customer has been told why they cannot go
   * on.
   */
  readonly enquire?: (transfer: Transfer<To>) => Promise<Transfer<To> | undefined>
  readonly summary: (transfer: Transfer<To>) => SummaryTexts

  /** Asked between the customer's confirmation and the order. After a no, which has been told, nothing is sent. */
  readonly mayGo?: () => Promise<boolean>
  readonly order: OrderForm<To>
  readonly signOff: Pick<SignOffRules, 'resend' | 'say'> & {
    readonly request: string
    readonly reply: string
    /** Names the held order when its OTP is checked. */
    readonly confirmed: string
    /** What carries it out after an MPIN or a face. */
    readonly service: string
    readonly async?: boolean
  }
  readonly judge: (reply: ReplyBody) => Verdict
  /** `outdateBalances`: of all accounts, or of the one that paid. */
  readonly refresh: (transfer: Transfer<To>) => void

  /** What stands otherwise than for a transfer between own accounts: on the receipt, and in `ReqBackup`. */
  readonly receipt?: (transfer: Transfer<To>) => ReceiptTexts
  readonly backup?: (transfer: Transfer<To>) => { readonly BankAdd?: string; readonly Name: string }
  /** What the customer passes on of the receipt, where it is not the usual sentence; the web may have a letter. */
  readonly shareText?: (transfer: Transfer<To>, reference: string) => string
  readonly letter?: (transfer: Transfer<To>, reference: string) => Letter

  readonly favourite: {
    readonly txntype: (transfer: Transfer<To>) => string
    readonly scrid: 'FT_INTERBANKTRANSFER' | 'FT_TransferOwn' | 'FT_Intrabank'
    /** Stands in the saved order for whoever lists it. */
    readonly display: (transfer: Transfer<To>) => object
    /** Is saved beside the order. */
    readonly beside?: (transfer: Transfer<To>, factor: Factor) => object
    /** A repeated one leads back to the favourites from its receipt, too. */
    readonly returns?: boolean
    /** Where the order's copy and the record wait for the customer to save it. */
    readonly keys: { readonly order: FavouriteKey; readonly record: FavouriteKey }
  }
  /** The hub marks the entry that the customer comes back from. */
  readonly module: string
  /** Where the phone's way back leads from the first step. */
  readonly before: ScreenId
}

/** The lines of the summary in which transfers differ, by their ids. */
interface SummaryTexts {
  readonly accbal_verify: string
  readonly toacc_name: string
  readonly toacc_num: string
  readonly [line: string]: string
}
interface ReceiptTexts {
  /** Where the money went. */
  readonly Acno_Succ: string
  readonly [line: string]: string
}
interface Letter {
  readonly subject: string
  readonly body: string
}

/** An order as the bank takes it. */
export interface OrderForm<To extends CreditSide = CreditSide> {
  readonly name: 'initiateDigiOrderRequest' | 'initiateDigiIMPSOrderRequest'
  /** The fields come in the order that the bank prescribes; `more` completes the innermost block. */
  readonly body: (transfer: Transfer<To>, more: object) => object
  /** What the fraud watch knows it by; without a road the order carries no record for it. */
  readonly road?: Road
  /** What the fraud watch learns otherwise than of a payment to an account. */
  readonly watched?: (transfer: Transfer<To>) => object
  /** Names the app in the bank's header, where the usual placeholder will not do. */
  readonly appId?: () => string
  /** Whether the bank's header carries a number of its own, by the way of signing off. */
  readonly numbered: (factor: Factor) => boolean
  /** Stands in the request for an OTP between the customer's addresses and their numbers. */
  readonly afterAddresses?: object
  /** What goes with the request for an OTP, and what beside the order. */
  readonly payee: (transfer: Transfer<To>, factor: Factor) => { readonly GenOTP: object; readonly RequestJson?: object }
}

type FavouriteKey = 'neftFavReq' | 'neftFavReqFav' | 'OATFavReq' | 'withinAccount' | 'intraFavReq' | 'IntraAccount'

export interface Favourite {
  readonly txntype: string
  readonly nickname: string
  readonly scrid: string
  readonly userid: string
  /** JSON text of the order. */
  readonly scrjson: string
}

interface TransferState extends Record<FavouriteKey, string> {
  /** JSON text of a favourite's order, for the transfer screen that repeats it. */
  FAVJSON: string
  /** JSON text of a payee, for the transfer screen that pays them. */
  FromManToTransfer: string
}

/** The two accounts of any order within the bank, by their numbers. */
export interface Sides {
  readonly from: { readonly foracid: string }
  readonly to: { readonly account: string }
}

declare global {
  interface PublishedKeys {
    /** The debit account. */
    FromAcc: string
    DBTAccBalance: string
    DBTbankAddress: string
    SENDERBRANCH: string
    SENDERIFSC: string
    /** The credit side. */
    FromAcc_IB: string
    SelectedPayeeDetails: object | ''
    /** The last order. */
    ReqBackup: object | ''
    favouriteCount: number
  }
  interface ContentKeys extends TransferState {}
  interface BankLists {
    getFavouriteCount: readonly ['FAVORITES_COUNT']
  }
  interface BankInterfaces {
    RestrictionCheckIface: {
      request: { RestrictionCheck: { interfaceid: string; AccNum: string } }
      reply: { readonly RestCheckVal?: string }
    }
    Favorites_New: { request: { tbKorbFavourites: Favourite }; reply: object }
  }
}
