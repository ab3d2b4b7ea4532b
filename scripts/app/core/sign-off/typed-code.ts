/** A code whose digits stand in a box each, and the box that has the cursor. */
export interface TypedCode {
  readonly digits: readonly string[]
  readonly at: number
}

/**
 * What a key makes of it. What is pasted or filled in counts as one key, and a whole code takes every box. A key that
 * types nothing deletes the digit at the cursor, or in an empty box the one before.
 */
export function afterKey({ digits, at }: TypedCode, typed: string): TypedCode {
  if (!typed) {
    const emptied = digits[at] ? at : Math.max(at - 1, 0)
    return { digits: digits.map((digit, box) => (box === emptied ? '' : digit)), at: emptied }
  }
  const from = typed.length < digits.length ? at : 0
  return {
    digits: digits.map((digit, box) => typed[box - from] ?? digit),
    at: Math.min(from + typed.length, digits.length - 1),
  }
}
