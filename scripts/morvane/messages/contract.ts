export type MessageAnswer = boolean | string | undefined
export type MessageCallback = (answer?: MessageAnswer) => void

/** Text of the catalogue, which may hold markup. What fills its places is text, or an element that goes on changing. */
export type Words = readonly (string | { readonly text: string | Node })[]

/** What one message shows otherwise than its kind. Nothing can be added later: it may have to wait its turn. */
export interface MessageLook {
  readonly title?: string
  readonly words?: Words
  /** The captions of its buttons. */
  readonly yes?: string
  readonly no?: string
  /** How its frame looks. */
  readonly look?: 'info'
}

interface MessageOps {
  /**
   * Shows a message of the catalogue. The second argument fills the "<#>" places (several pieces are separated by
   * "<#>"), or is the callback; the third is the callback.
   */
  displayMessage: (code: string, argumentOrCallback?: unknown, callback?: MessageCallback, look?: MessageLook) => void
  displayMessageCallBack: () => void
}

declare global {
  interface MorvaneUtil extends MessageOps {}
}
