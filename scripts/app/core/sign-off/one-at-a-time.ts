/**
 * Lets one piece of work through at a time. What is pressed meanwhile changes nothing, so that an operation is carried
 * out once. Work that breaks off lets the next one through.
 */
export class OneAtATime {
  #isAtWork = false
  readonly #waiting: (() => void)[] = []

  constructor(readonly brokenOff: () => unknown = () => morvane.util.displayMessage('BA_GENERIC_ERROR')) {}

  get isAtWork(): boolean {
    return this.#isAtWork
  }

  async run(work: () => Promise<unknown>): Promise<void> {
    if (this.#isAtWork) return
    this.#isAtWork = true
    try {
      await work()
    } catch (failure) {
      console.error('Sign-off failed:', failure)
      await this.brokenOff()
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
