import type { ServerCallback } from '#morvane'

/** A request as the gateway takes it. */
export interface Call {
  readonly name: string
  readonly reply: string
  readonly body: Readonly<Record<string, unknown>>
  readonly callId?: string
  readonly paint?: boolean
  readonly async?: boolean
}
/** An operation that goes out by itself. A failure with a code that is not listed leaves its outcome unknown. */
export interface UnsignedCall extends Call {
  readonly refusals?: Refusals
  /** Where doing it twice costs the customer nothing: how any other failure that the bank names is told. */
  readonly otherwise?: Saying
}
export type Factor = 'otp' | 'mpin' | 'face'
export type Verdict = 'accepted' | 'wrong' | 'unknown'
export type ReplyBody = Readonly<Record<string, unknown>>

/** How one kind of operation is signed off. Screens differ in this record alone; what is left out is the usual. */
export type SignOffRules = CommonRules & (Carrying | Gate)
interface Carrying {
  /** The bank holds the operation: it carries it out with the check of the OTP and answers the result of both. */
  readonly carried: true
  /** What follows an MPIN or a face, where these carry nothing. */
  readonly opens?: string
}
interface Gate {
  readonly carried: false
  /** The interface whose request follows: the bank takes no other. Empty where none does. */
  readonly opens: string
}
interface CommonRules {
  /**
   * The operation wrapped with its OTP request, or a plain request for an OTP.
   * Nothing, when the screen has said why not.
   */
  readonly request: (again: boolean) => Call | undefined | Promise<Call | undefined>
  /**
   * Doing it twice costs the customer nothing, so every failure that the bank names is a refusal. Otherwise only the
   * codes of `refusedCheck` do, and any other leaves the outcome of a carried operation unknown.
   */
  readonly repeatable?: boolean
  /** Hears that the operation goes out with its check, and that the bank has refused it: the customer may try again. */
  readonly goesOut?: (mayBeDone: boolean) => void
  /** Where a result has a mark of its own: beside it, a no leaves the outcome unknown. */
  readonly saysDone?: (body: ReplyBody) => boolean
  /** The request holds a secret of the customer, and stays out of the content store. */
  readonly secret?: boolean
  /** Usually what the way of signing in leaves: see `usualFactor`. */
  readonly factor?: () => Factor
  readonly otp?: OtpRules
  /** Needed where MPIN or face may be the factor. */
  readonly proof?: ProofRules
  /** What a resend sends: the request of this opening again, with the flags of a resend, or one built anew. */
  readonly resend?: 'same' | 'flags turned' | 'rebuilt'
  /** Reads a reply that has come without the reference of an OTP, where that says why. */
  readonly withoutReference?: (body: ReplyBody) => readonly [Saying, code?: string, words?: string] | undefined
  /** The customer is to type now: the screen shows its step, and empties what stood for this sign-off alone. */
  readonly opened?: (factor: Factor) => void
  readonly say?: SignOffTexts
  readonly ids?: Partial<SignOffIds>
}
export interface OtpRules {
  /** Names the operation that the bank holds; usually the reply of the request. */
  readonly replyId?: string
  /** Where the check has an interface of its own. */
  readonly check?: Pick<Call, 'name' | 'callId'>
  /** Digits that begin with 0 go as text either way. */
  readonly as?: 'text' | 'number'
  /** That the OTP has expired is told before that digits are missing. */
  readonly expiryFirst?: boolean
  /** An `errorMessage` in place of the result means that nothing was done: the screen gets that reply to read. */
  readonly refusesInWords?: boolean
  /** The flag of the check; usually true. */
  readonly async?: boolean
  /**
   * Verdicts of the bank that let the customer pass.
   * Usually all but "False" for a held operation, "True" for an OTP alone.
   */
  readonly passes?: readonly string[]
  /** What travels beside the digits: in their record, and after it. */
  readonly flags?: object
  readonly extras?: () => object
  /** Gets each reply that brings the reference of an OTP. */
  readonly sent?: (body: ReplyBody) => void
  /** The check has not passed, and the customer may type again. */
  readonly anotherTry?: () => void
  /** Runs between the customer's confirmation and the check; false stops there, the screen has said why. */
  readonly before?: () => boolean | Promise<boolean>
}
export interface ProofRules {
  /** The reply's name, and the service that the bank runs once the proof passes. Both empty: a check alone. */
  readonly replyId: string
  readonly service: string
  /** Where the proof only opens a gate: the verdicts that pass, usually "True". With "", it may be missing. */
  readonly passes?: readonly string[]
  /** What the proof carries; usually the held operation, or else the whole request. */
  readonly carries?: (request: Call['body']) => object
  /** Runs before the proof is sent; false stops there, the screen has said why. */
  readonly before?: () => boolean | Promise<boolean>
}

export interface Saying {
  /** The message that is shown. */
  readonly code: string
  /** The message whose text fills its place; for a refusal of the bank its own words, when this is left out. */
  readonly text?: string
  /** The message whose text follows as a paragraph of its own. */
  readonly clause?: string
  readonly entry?: 'empty'
  /** The field beside the OTP that was wrong in its place: it says so. */
  readonly field?: string
  /** Ends the sign-off once the customer has read it; the answer says that the screen is to be left. */
  readonly leave?: boolean
  /** The OTP counts no longer: a new one can be asked for at once. */
  readonly spent?: boolean
  /** The bank's words hold a number of seconds, which the message then counts down. */
  readonly wait?: boolean
  /** For an operation that goes out by itself: the message that takes the place of `code` after these very words. */
  readonly byReason?: ReadonlyMap<string, string>
}
/** By the error code of the bank; `other` stands for the rest, where trying again does no harm. */
export type Refusals = Readonly<Record<string, Saying>>
export interface SignOffTexts {
  /** Notice that an OTP is on its way. Usually none. */
  readonly sent?: Saying
  /** Where a second OTP has a notice of its own. */
  readonly resent?: Saying
  /** The request brought no reference. */
  readonly notSent?: Saying
  readonly tooShort?: Saying
  readonly wrong?: Saying
  /** In its place, where the bank's no comes with words of its own. */
  readonly wrongInWords?: Saying
  readonly expired?: Saying
  readonly mpinTooShort?: Saying
  /** Nothing was sent. */
  readonly offline?: Saying
  /** MPIN or face did not pass, and the bank said no more. */
  readonly notAccepted?: Saying
  readonly refusedRequest?: Refusals
  readonly refusedCheck?: Refusals
}

export interface SignOffIds {
  /** Opened with the first OTP, closed at the end. */
  readonly otpPanel: string
  readonly mpinPanel: string
  readonly reference: string
  /** Where the content store holds the reference. */
  readonly referenceKey: 'referenceno' | 'referenceno1'
  readonly countdown: string
  /** The one field of the phone, and what the names of the six boxes begin with. */
  readonly otpField: string
  readonly otpBoxes: string
  readonly mpinBoxes: string
}

/**
 * The one answer that a screen gets; everything the customer had to know is said by then, but for "unknown": the page
 * says that itself, or calls `tellUnknown`. Nothing may be sent again then: the history tells what became of the
 * operation.
 */
export type SignOffAnswer = OperationAnswer<{ readonly factor: Factor }>
export type OperationAnswer<Done = unknown> =
  | ({ readonly outcome: 'done'; readonly body: ReplyBody } & Done)
  | { readonly outcome: 'refused'; readonly code: string; readonly reason: string; readonly leave: boolean }
  | { readonly outcome: 'given up' }
  /** `reason`: what the bank said all the same. */
  | { readonly outcome: 'unknown'; readonly reason?: string }

interface OtpOps {
  /** 180 seconds, shown as a plain number; the resend controls are off meanwhile. */
  startTimer: (elementId: string) => void
  startTimerSeconds: (elementId: string, seconds: number | string) => void
  /** The same 180 seconds, shown as minutes and seconds. */
  setOtpTimer: (display: HTMLElement) => void
  resetOtpTimer: () => void
  clearOtp: () => void
  startsmslistener: () => void
  stopsmslistener: () => void
  smsReceive: (text: string, subscriptionId: string) => void
  smsReceive_old: (text: string, subscriptionId: string) => void
  changeDatatypeOtp: () => void
  changeDatatypeOtp_old: () => void
}

interface ProofOps {
  /** Arms the sign-off by MPIN or face with the handler of its reply. */
  setCallBack: (callback: ServerCallback, interfaceId: string, serviceInterfaceId: string) => void
  validateAuthPin: () => void
  verifyFrsForAuth: () => void
  successAuth: (capture: { readonly capturedImgBase64: string }) => void
  failAuth: (reply: { readonly error?: unknown }) => void
  verifyFaceIDForAuth: () => void
  successFaceID: (result: object) => void
  failureFaceID: (reply: object) => void
}

interface KeypadOps {
  openMpinAuthkeyPad: () => void
  mPinKeyEventAuth: (key: HTMLElement, event: Event) => void
  FirstLaunchMpinAuth: (key: HTMLElement, event: Event) => void
  setInputBackgroundAuth: (elementId: string, count: number) => void
  closeKeyPadAuth: () => void
  authMpin: () => void
  successCallBackDeviceAuth: (device: { readonly connectionType?: string }) => void
  failureCallBackDeviceAuth: (reply: object) => void
}

interface DigitFieldOps {
  changeDatatypeMpin: () => void
  /** One character, and the telephone's keys. */
  changeMaxLengthValue: (elementId: string) => void
  hideKeyboardios: () => void
  hideKeyBoard: () => void
}

declare global {
  interface MorvaneApp extends OtpOps, ProofOps, KeypadOps, DigitFieldOps {
    /** The password screens empty their entry with it. */
    refreshCredentials?: () => void
  }
  interface MorvaneUtil {
    changeTypeToNumber: (input: HTMLInputElement) => void
  }
  interface ContentKeys {
    /** The request of the pending operation, for its resend. */
    OTPREQ: object | string
    /** The reference of a page's second OTP entry. */
    referenceno1: string
    /** JSON text of what a sign-off by MPIN or face carries. */
    MPINREQ: string
    /** The digits of this try; empty as soon as they are on their way. */
    GMPIN: string
    /** JSON text of a card screen's request, with the way back to that screen. */
    OTPLREQ: string
    /** What is being confirmed for a card: "U" unlocks it, "T" locks it for now. */
    SUBMITTYPE: string
  }
  /** The one countdown of the app. */
  var otptimer: ReturnType<typeof setInterval> | undefined
  var gCallBack: ServerCallback | undefined
  /** Goes with the OTP requests of the login: by it the phone knows the bank's text message. Set by the deployment. */
  var HaskKey: string
}
