/**
 * A mobile number as digits behind a prefix that stays: "91", "+91" or none. Ten digits without it were pasted; a
 * lone 9 or 1 is what the backspace has left of it.
 */
export function withPrefix(text: string, prefix: string): string {
  const digits = text.replace(/\D/g, '')
  const code = prefix.replace('+', '')
  if (digits.startsWith(code)) return prefix + digits.slice(code.length)
  return prefix + (digits.length === 10 ? digits : digits.replace(/^[91]/, ''))
}

/** A field that is right is left alone: writing to it would move the caret. */
export function keepPrefix(field: HTMLInputElement, prefix: string): void {
  const kept = withPrefix(field.value, prefix)
  if (kept !== field.value) field.value = kept
}
