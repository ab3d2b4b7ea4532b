import type { MessageCallback } from './contract'

const slot = '<#>'

/**
 * The callback may stand in the place of the argument text; anything that is neither a text nor a function is nothing.
 */
export function readArguments(
  second: unknown,
  third?: unknown,
): { callback: MessageCallback | undefined; pieces: readonly string[] } {
  const callback = [third, second].find((argument) => typeof argument === 'function') as MessageCallback | undefined
  // Before a callback even an empty text is an argument.
  const fills = typeof second === 'string' && (second !== '' || typeof third === 'function')
  return { callback, pieces: fills ? second.split(slot) : [] }
}

/** Pieces fill the slots in turn; a slot without a piece stays, a piece without a slot is dropped. */
export const filled = (message: string, pieces: readonly string[]): (string | { readonly text: string })[] =>
  message.split(slot).flatMap((part, at) => (at === 0 ? [part] : [{ text: pieces[at - 1] ?? slot }, part]))
