import { bankError, type Outcome, plainName, Refusal } from './wire'

/** How the next request of an interface is answered, in place of the bank's own way. */
export interface Arranged {
  readonly interface: string
  readonly user?: string
  /** A failure with these errors, or with none. */
  readonly errors?: readonly { errorCode: string; errorMessage?: string }[]
  readonly body?: object
  /** This text goes down the line in place of an envelope. */
  readonly garbled?: string
  /** The answer gets lost. */
  readonly drop?: boolean
  /**
   * The request is carried out although its answer says otherwise: at once, or on its release. Without this, only a
   * request whose own answer is lost or garbled is carried out.
   */
  readonly act?: 'at once' | 'on release'
  /** The answer waits for its release. */
  readonly hold?: boolean
  /** A slow bank, in milliseconds, to look at. Journeys hold an answer instead. */
  readonly delay?: number
}

class Signal {
  give!: () => void
  readonly given = new Promise<void>((resolve) => {
    this.give = resolve
  })
}

/** One arrangement, from its making until its request is through. */
class Arrangement {
  readonly arrived = new Signal()
  readonly released = new Signal()

  constructor(readonly next: Arranged) {}

  async answer(carryOut: () => Promise<Outcome>): Promise<Outcome> {
    const { errors, body, act, hold, delay } = this.next
    const isLate = act === 'on release'
    if (isLate) void this.released.given.then(carryOut)
    const own = isLate || ((errors || body) && !act) ? {} : await carryOut()
    this.arrived.give()
    if (hold) await this.released.given
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay))
    if (!errors) return body ? { morvaneBody: body } : own
    const morvaneErrors = errors.map(({ errorCode, errorMessage = errorCode }) => bankError(errorCode, errorMessage))
    return { morvaneErrors, morvaneBody: body ?? {} }
  }
}

export class Arrangements {
  readonly #waiting: Arrangement[] = []
  readonly #held: Arrangement[] = []

  add(next: Arranged): void {
    const arrangement = new Arrangement(next)
    this.#waiting.push(arrangement)
    if (next.hold || next.act === 'on release') this.#held.push(arrangement)
  }

  take(name: string, user: string | undefined): Arrangement | undefined {
    return takeFrom(this.#waiting, (next) => isFor(next, name) && (!next.user || next.user === user))
  }

  /** Lets go of what was held first for an interface, as soon as its request has come. */
  async release(name: string): Promise<void> {
    const arrangement = takeFrom(this.#held, (next) => isFor(next, name))
    if (!arrangement) throw new Refusal('BANK-RELEASE', `Nothing is held for "${name}"`)
    await arrangement.arrived.given
    arrangement.released.give()
  }

  /** Answers that were held go out; what was to be carried out later never is. */
  clear(): void {
    this.#waiting.length = 0
    for (const { next, released } of this.#held.splice(0)) if (next.act !== 'on release') released.give()
  }
}

/** An interface is the same with its `_Req` and without. */
const isFor = (next: Arranged, name: string): boolean => plainName(next.interface) === plainName(name)

function takeFrom(list: Arrangement[], fits: (next: Arranged) => boolean): Arrangement | undefined {
  const at = list.findIndex(({ next }) => fits(next))
  return at < 0 ? undefined : list.splice(at, 1)[0]
}
