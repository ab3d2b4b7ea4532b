/** Ends a fetch that takes longer; older browsers have no signal of their own for that. */
export function within(milliseconds: number): AbortSignal {
  const control = new AbortController()
  setTimeout(() => control.abort(), milliseconds)
  return control.signal
}

/** A call to the container that has no answer by then has failed. Its own limit for a request lies below. */
const longestAnswer = 75_000

/** Calls of a kind that go one at a time: one that is never answered must not hold up the others for good. */
export function answeredInTime<Answer>(answer: Promise<Answer>, failed: Answer): Promise<Answer> {
  return new Promise((resolve) => {
    const timer = setTimeout(() => resolve(failed), longestAnswer)
    void answer.then((given) => {
      clearTimeout(timer)
      resolve(given)
    })
  })
}
