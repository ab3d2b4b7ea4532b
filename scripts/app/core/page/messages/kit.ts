import type { MessageCallback, MessageLook, ServerError } from '#morvane'

export { openMailProgram } from './mail-program'

type MessageAnswer = Parameters<MessageCallback>[0]

/** What did not work without a connection failed for that reason, and the customer can do something about it. */
const asItIs = (code: string): string =>
  code === 'BA_GENERIC_ERROR' && 'navigator' in globalThis && !navigator.onLine ? 'MRV-SVR-ERR' : code

/** A text of the message catalogue, for places inside another message. */
export const messageText = (code: string): string => morvane.data.messages?.[asItIs(code)]?.Message ?? code

/** A literal in the customer's language. */
export const literal = (code: string): string => morvane.data.lits?.[code]?.Description ?? code

/**
 * Shows a message and waits for its answer: true for OK, false for a refusal. The texts fill its places in turn; before
 * them stands what it shows otherwise than others of its kind, such as the captions of its buttons.
 */
export function say(code: string, first?: MessageLook | string, ...others: readonly string[]): Promise<MessageAnswer> {
  const [look, texts] = typeof first === 'string' ? [undefined, [first, ...others]] : [first, others]
  const filling = texts.length ? texts.join('<#>') : undefined
  return new Promise((resolve) =>
    morvane.util.displayMessage(filling === undefined ? asItIs(code) : code, filling, resolve, look),
  )
}

/** Where the text that it carries only informs, nothing went wrong: then a message for errors gives way to another. */
export function carrierOf(code: string, text: string): string {
  const typeOf = (of: string): string | undefined => morvane.data.messages?.[of]?.type
  return typeOf(code) === 'E' && typeOf(text) === 'I' ? 'BA-COM-INFO' : code
}

/** Tells the customer why not, in the words of that message. */
export const refuse = (code: string): Promise<unknown> => say(carrierOf('BA-COM-ERROR', code), messageText(code))

/** Why the bank refused, in its own words if it said any. */
export const reasonOf = ([error]: readonly ServerError[], otherwise = messageText('BA_GENERIC_ERROR')): string =>
  error?.errorMessage || otherwise

/** Who says why has decided, and nothing went wrong. A code alone says nothing. */
export const saysWhy = (reason = ''): boolean => /[^A-Z\d_-]/.test(reason)

/**
 * Tells why something did not work: the reason that was given, or `otherwise`. Without one it has failed, and on the
 * phone the customer can report that, with a picture of the page.
 */
export function reportFailure(
  code: string,
  reason?: string,
  otherwise = messageText('BA_GENERIC_ERROR'),
): Promise<unknown> {
  const words = reason || otherwise
  const read = reason === undefined ? say(code) : say(code, words)
  if (lmobile && !saysWhy(reason)) morvane.app.fnCallErrorModal(reason === undefined ? messageText(code) : words)
  return read
}
