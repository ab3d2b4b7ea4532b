import { guard } from '../names/guard'

/** Ends a fetch that takes longer; older browsers have no signal of their own for that. */
export function within(milliseconds: number): AbortSignal {
  const control = new AbortController()
  setTimeout(() => control.abort(), milliseconds)
  return control.signal
}

/** A call to the container that has no answer by then has failed. Its own limit for a request lies below. */
const longestAnswer = 75_000

export function answeredInTime<Answer>(answer: Promise<Answer>, failed: Answer): Promise<Answer> {
  return new Promise((resolve) => {
    const timer = setTimeout(() => resolve(failed), longestAnswer)
    void answer.then((given) => {
      clearTimeout(timer)
      resolve(given)
    })
  })
}

/**
 * Calls to the container whose answers do not say which call they are for, so only one is out at a time. While one is
 * late the others fail at once: its answer would be taken for theirs.
 */
export class LoneCalls<Answer> {
  #take: ((answer: Answer) => void) | undefined

  constructor(private readonly failed: Answer) {}

  ask(call: () => unknown): Promise<Answer> {
    if (this.#take) return Promise.resolve(this.failed)
    const answer = new Promise<Answer>((resolve) => {
      this.#take = resolve
      if (!guard('Call to the container', () => (call(), true))) this.answered(this.failed)
    })
    return answeredInTime(answer, this.failed)
  }

  answered(answer: Answer): void {
    this.#take?.(answer)
    this.#take = undefined
  }
}
