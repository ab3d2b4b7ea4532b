/** A request as the gateway takes it. */
export interface Call {
  readonly name: string
  readonly reply: string
  readonly body: Record<string, unknown>
  readonly callId?: string
  readonly paint?: boolean
}
export type Factor = 'otp' | 'mpin' | 'face'
export type Verdict = 'accepted' | 'wrong' | 'unknown'

/** How one kind of operation is signed off. Screens differ in this record alone. */
export interface SignOffRules {
  /** The operation wrapped with its OTP request, or a plain request for an OTP. */
  readonly request: () => Call
  /** The bank holds the operation and answers its result together with the check. */
  readonly carried: boolean
  readonly confirm: {
    readonly replyId: string
    readonly otpAs: 'text' | 'number'
    readonly extras?: () => object
    readonly before?: (next: () => void) => void
  }
  readonly verdict: (body: unknown) => Verdict
  readonly factor: () => Factor
  readonly arm?: readonly [replyId: string, service: string]
  /** Always the pending operation of this opening, never an older one. */
  readonly resend: 'same' | 'rebuilt' | 'flags turned'
  readonly say: SignOffTexts
  readonly ids: SignOffIds
}
export type SignOffEvent =
  | 'sent' | 'tooShort' | 'wrong' | 'expired' | 'wait' | 'refused' | 'mpinTooShort' | 'mpinWrong' | 'faceFailed' | 'notSent'
export interface Saying {
  readonly code: string
  /** Code of the message whose text fills the place; absent, the bank's own words do. */
  readonly text?: string
  readonly entry?: 'keep' | 'empty'
  /** Closes the sign-off and leaves, once the customer has read it. */
  readonly leave?: boolean
}
export type SignOffTexts = Partial<Record<SignOffEvent, Saying>>
export interface SignOffIds {
  readonly otpPanel: string
  readonly mpinPanel?: string
  readonly reference: string
}

/** The one answer that a screen gets. After "unknown" nothing may be sent again: the history tells. */
export type SignOffAnswer =
  | { readonly outcome: 'done'; readonly body: Record<string, unknown> }
  | { readonly outcome: 'refused'; readonly code: string; readonly reason: string }
  | { readonly outcome: 'given up' }
  | { readonly outcome: 'unknown' }
