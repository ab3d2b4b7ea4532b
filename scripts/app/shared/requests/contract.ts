import type {
  AccountRecord,
  OperationAnswer,
  MandateService,
  ReplyBody,
  SignOffRules,
  UnsignedCall,
  Whereabouts,
} from '#core'
import type { EarlierRequests } from '../cases/earlier-requests'
import type { ServiceModule } from '../service-menu/kit'
import type { Ending, OrderRules, Problem } from '../orders/kit'

declare global {
  interface ContentKeys {
    /** How many requests of the screen's kind stand in the way. */
    Count: number
    /** The same under the name that some screens use; the payments hub keeps a text there. */
    COUNT: number | string
  }
}

/** What the customer is refused with, by the code of its text. */
export interface Refusal {
  readonly text: string
  /** Once it has been read, the screen is left. */
  readonly leave?: boolean
  /** A look-up has failed: the bank's words, which take the place of the text unless they are empty. */
  readonly failure?: string
}

/** What the road adds to the entry of a form. The account is the chosen one; empty for a request of the customer. */
export interface OfAccount {
  readonly account: string
}

export interface AccountRules {
  /** What the bank must say of all accounts, asked for beside the profile. A no has been told, there or here. */
  readonly learn?: (profile: Promise<boolean>) => Promise<boolean>
  /** Nothing, when the bank could not be asked and the customer has been told. None: the screen is left. */
  readonly offered: () => Promise<readonly AccountRecord[] | undefined>
  /** Why none of those offered will do, by the code of its text. */
  readonly unfit?: (offered: readonly AccountRecord[]) => string | undefined
  /** The id of their `AccountField`. Without one the accounts are only a gate. */
  readonly field?: string
  /** The text for a form without an account; usually the form's own `check` says it. */
  readonly missing?: string
  /** The service under which mandate holders are checked. A refused account leaves the earlier choice standing. */
  readonly mandate?: MandateService
  /** The message that carries their refusal, where it is not the usual error. */
  readonly mandateToldIn?: string
  /** How a line names its account, where the number does not tell it from the others. */
  readonly names?: (account: AccountRecord) => { readonly acctId: string; readonly note: string }
  /** Why the chosen account cannot have this request. The choice is then cleared. */
  readonly refusal?: (account: AccountRecord) => Refusal | undefined | Promise<Refusal | undefined>
}

/**
 * When earlier requests are looked at: at the opening, at the choice of an account, on Proceed before the form's own
 * checks, between them and the terms or after both, before the OTP is checked, and before a request goes out by itself.
 */
export type Moment = 'load' | 'choice' | 'beforeChecks' | 'beforeTerms' | 'proceed' | 'otp' | 'filing'

/** The customer's earlier requests, and the one that is about to be made. */
export interface Look<Order> extends OfAccount, EarlierRequests {
  /** From Proceed on. */
  readonly order?: Order | undefined
}
export interface Tally {
  /** The code of the text that refuses. */
  readonly refusal?: string | undefined
  /** What the content store is to hold of it. */
  readonly kept?: Partial<ContentKeys>
}
export interface PendingRules<Order> {
  /** Pure. Mostly `countOpen`. */
  readonly tally: (look: Look<Order>) => Tally
  /** On the profile as it is held, or fetched again just before. */
  readonly at: Readonly<Partial<Record<Moment, 'held' | 'fresh'>>>
  readonly dated?: boolean
  /** A refusal leads out of the screen. One at the opening always does. */
  readonly leaves?: boolean
}

/** The steps of a request's page by their ids, where they are not the usual ones. */
export interface RequestPlaces {
  readonly form: string
  readonly done: string
  readonly reference: string
  readonly time: string
  /** The buttons of the form, and those of the receipt. */
  readonly formBar: string
  readonly doneBar: string
  /** The marks of the steps, where a screen names them. */
  readonly marks?: readonly string[]
  /** A third step on the way: 1 stands between the form and the sign-off, 2 behind the sign-off. */
  readonly extra?: { readonly id: string; readonly at: 1 | 2 }
  readonly termsBox: string
  /** The OTP's panel is `<otpPanel>_main_div`. */
  readonly otpPanel: string
  readonly otpReference: string
}

type Ordered<Entry, Order> = Pick<OrderRules<Entry & OfAccount, Order>, 'freeze' | 'judge' | 'unreferenced' | 'refresh'>

/** How one request to the bank differs from the others. The road asks in the order of these fields. */
export interface RequestRules<Entry, Order extends OfAccount> extends Ordered<Entry, Order> {
  /** Tells the web's hub where the customer comes back from. A request that no hub lists has an `exit`. */
  readonly module?: ServiceModule
  /** The menu that the phone returns to; usually the do-it-yourself menu. */
  readonly phoneMenu?: () => ScreenId | undefined
  /** A way out of the screen's own. It learns the code of the bank's refusal, where one has ended the request. */
  readonly exit?: (refusal?: string) => void
  readonly places?: Partial<RequestPlaces>
  /** Where it stands once it is filed, if not in the status list of its group. */
  readonly listedIn?: ScreenId
  /**
   * The screen itself, where it shows what the bank holds and no case may tell: whoever does not know how the request
   * ended comes back to it, and the road says so by `comesToLook`.
   */
  readonly seenIn?: ScreenId
  /** What leaves the account for it, and to whom: the list finds it by this, and nobody pays twice unawares. */
  readonly pays?: (order: Order) => Pick<Whereabouts, 'lines' | 'to'>

  /** Nothing of the request rests on the customer's profile, so one that cannot be fetched does not hold it up. */
  readonly withoutProfile?: boolean
  /** The screen's own gate, once the profile is in. */
  readonly gate?: () => string | undefined | Promise<string | undefined>
  readonly accounts?: AccountRules
  readonly pending?: PendingRules<Order>

  /** What is missing in the form, or wrong with it. Told together with terms that are not accepted. Pure. */
  readonly check?: (entry: Entry & OfAccount) => readonly Problem[]
  /** The data file of the terms, without its language; true for terms that stand in the page. */
  readonly terms?: string | true
  /** The text for terms that are not accepted; usually `POPMSG_ID_40`. */
  readonly termsRefusal?: string
  /** The code of the last question, or nothing, and what fills its places; usually `POPMSG_ID_463` and the account. */
  readonly question?: (order: Order) => string | readonly [code: string, ...texts: string[]] | undefined
  /** What the customer adds once they have said yes, in the `extra` step. Nothing, when they have turned away. */
  readonly complete?: (order: Order) => Promise<Order | undefined>
  /** What summary and receipt say beside the account, by the `data-fact` of their places. */
  readonly facts?: (order: Order) => Readonly<Record<string, string>>

  /** There is but one way to sign, so the phone asks for its OTP at once, too. */
  readonly signsAtOnce?: boolean
  /** Mostly `signedByLogin`; the request alone where the bank wants no sign-off. */
  readonly signOff: (order: Order) => SignOffRules | UnsignedCall
  /** What follows a sign-off that has carried nothing: a request, or several steps with their one answer. */
  readonly file?: (order: Order, passed: OperationAnswer) => UnsignedCall | Promise<UnsignedCall | OperationAnswer>
  /** The bank has taken it, and the customer is still there. */
  readonly done?: (reply: ReplyBody, order: Order, reference: string) => void
  /** The step that shows an ending, where the screen has one of its own for it. */
  readonly stepAfter?: (ending: Ending<Order>) => string | undefined
}
