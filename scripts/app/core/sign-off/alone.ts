/** A second press finds the first at work, and does nothing: what it stands for is carried out once. */
export class Alone {
  #isAtWork = false
  readonly #waiting: (() => void)[] = []

  get isAtWork(): boolean {
    return this.#isAtWork
  }

  async run<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
    if (this.#isAtWork) return undefined
    this.#isAtWork = true
    try {
      return await work()
    } finally {
      this.#isAtWork = false
      for (const next of this.#waiting.splice(0)) next()
    }
  }

  /** At once, or when the work that is going on has ended. */
  whenFree(next: () => void): void {
    if (this.#isAtWork) this.#waiting.push(next)
    else next()
  }
}
