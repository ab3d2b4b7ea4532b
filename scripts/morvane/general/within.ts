/** Ends a fetch that takes longer; older browsers have no signal of their own for that. */
export function within(milliseconds: number): AbortSignal {
  const control = new AbortController()
  setTimeout(() => control.abort(), milliseconds)
  return control.signal
}
