import { guard } from '../names/guard'

/** Ends a fetch that takes longer; older browsers have no signal of their own for that. */
export function within(milliseconds: number): AbortSignal {
  const control = new AbortController()
  setTimeout(() => control.abort(), milliseconds)
  return control.signal
}

/** A call to the container that has no answer by then has failed. Its own limit for a request lies below. */
const longestAnswer = 75_000

/** The answer, or `failed` where it takes longer: what is never answered must not hold up what comes after it. */
export async function answeredInTime<Answer, Failed = Answer>(
  answer: Promise<Answer>,
  failed: Failed,
  longest = longestAnswer,
): Promise<Answer | Failed> {
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<Failed>((resolve) => (timer = setTimeout(() => resolve(failed), longest)))
  try {
    return await Promise.race([answer, late])
  } finally {
    clearTimeout(timer)
  }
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

/** Whoever asks so soon after another gets the same answer. */
const sharedFor = 2000

/** A question that many places ask. One that hangs holds up nobody who asks later, unless as many hang as may. */
export class SharedQuestion<Answer> {
  #asked = 0
  #hanging = 0
  #answer: Promise<Answer> | undefined

  constructor(private readonly most = Infinity) {}

  /** Of the question that went out last. */
  get answer(): Promise<Answer> {
    return this.#answer ?? new Promise(() => {})
  }

  ask(question: () => Promise<Answer>): Promise<Answer> {
    if (this.#hanging >= this.most) return this.answer
    const answer = question()
    const forget = (): void => {
      this.#hanging -= 1
      if (this.#answer === answer) this.#answer = undefined
    }
    this.#hanging += 1
    this.#asked = Date.now()
    this.#answer = answer
    void answer.then(forget, forget)
    return answer
  }

  join(question: () => Promise<Answer>): Promise<Answer> {
    const isYoung = Math.abs(Date.now() - this.#asked) < sharedFor
    return this.#answer && isYoung ? this.#answer : this.ask(question)
  }
}
