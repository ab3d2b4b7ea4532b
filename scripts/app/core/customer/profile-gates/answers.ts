import { alwaysAnswered, type ServerCallback } from '#morvane'

/** How a request that a screen waits for ended. After "told" the customer has seen a message. */
export type Outcome = 'ready' | 'refused' | 'told'

/** Lets any number of screens wait for the answer to one request. */
export class Answers {
  #waiting: ((outcome: Outcome) => void)[] = []

  get isAwaited(): boolean {
    return this.#waiting.length > 0
  }

  next(): Promise<Outcome> {
    return new Promise((resolve) => this.#waiting.push(resolve))
  }

  /** Hands the answer to its callback first, then to whoever waits. */
  after(callback: ServerCallback, outcome: (status: Parameters<ServerCallback>[2]) => Outcome): ServerCallback {
    return alwaysAnswered((...answer) => {
      try {
        callback(...answer)
      } finally {
        this.settle(outcome(answer[2]))
      }
    })
  }

  settle(outcome: Outcome): void {
    const waiting = this.#waiting
    this.#waiting = []
    for (const resolve of waiting) resolve(outcome)
  }
}
