import { quietly, whileBusy } from '#core'
import { byId } from './parts'

/** What one place of the page asks the bank. Only its latest question counts, and only while the place is there. */
export class Questions {
  readonly #place: Element
  #asked = 0

  constructor(placeId: string) {
    this.#place = byId(placeId)
  }

  get isOnShow(): boolean {
    return this.#place.isConnected
  }

  /** The answer, unless it is no longer wanted. The busy overlay is up meanwhile. */
  ask<Answer>(question: () => Promise<Answer>): Promise<Answer | undefined> {
    return this.#latest(whileBusy(question))
  }

  /** The same where the place says itself that it waits, or "Continue" does: the customer goes on with the page. */
  askBeside<Answer>(question: () => Promise<Answer>): Promise<Answer | undefined> {
    return this.#latest(quietly(question))
  }

  async #latest<Answer>(coming: Promise<Answer>): Promise<Answer | undefined> {
    const asked = (this.#asked += 1)
    const answer = await coming
    return asked === this.#asked && this.isOnShow ? answer : undefined
  }

  withdraw(): void {
    this.#asked += 1
  }
}
