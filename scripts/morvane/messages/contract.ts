export type MessageAnswer = boolean | string | undefined
export type MessageCallback = (answer?: MessageAnswer) => void

interface MessageOps {
  /**
   * Shows a message of the catalogue. The second argument fills the "<#>" places (several pieces are separated by
   * "<#>"), or is the callback; the third is the callback.
   */
  displayMessage: (code: string, argumentOrCallback?: unknown, callback?: MessageCallback) => void
  displayMessageCallBack: () => void
}

declare global {
  interface MorvaneUtil extends MessageOps {}
}
