/**
 * Lets one piece of work through at a time. What is pressed meanwhile changes nothing, so that an operation is carried
 * out once. Work that breaks off lets the next one through.
 */
export class OneAtATime {
  #isAtWork = false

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
    }
  }
}
