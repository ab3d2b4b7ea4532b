/** A second press finds the first at work, and does nothing. */
export class Alone {
  #isAtWork = false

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
    }
  }
}
