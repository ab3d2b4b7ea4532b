import type { CDPSession, Page, Request, Route } from 'playwright-core'

interface State {
  readonly isThere: boolean
  readonly isVeiled: boolean
}
/** What the customer had before a round of answers came, and whether it has changed what they read. */
export interface Round extends State {
  readonly requests: readonly Request[]
  readonly changesText: boolean
}

type Chosen = (request: Request) => boolean

/** What a visit holds back: the bank's answers, or the files of the app. */
const kinds = {
  answers: (request: Request): boolean => request.method() === 'POST' && request.url().endsWith('/bank'),
  files: (request: Request): boolean => /\/(screens|scripts)\//.test(request.url()),
}
type Kind = keyof typeof kinds

const longest = 150
const patience = 60_000

/**
 * The line, played in rounds: what is asked for is held until the page can go no further, then all of it comes. So each
 * round is one trip that had to end before the next question went out, on any machine.
 */
export class Rounds {
  /** Holds all of a kind, or those of it that are `chosen`. */
  static async on(page: Page, kind: Kind = 'answers', chosen: Chosen = () => true): Promise<Rounds> {
    const line = await page.context().newCDPSession(page)
    const rounds = new Rounds(page, kind, chosen, line)
    line.on('Network.requestWillBeSent', ({ requestId, request }) => rounds.#open.set(requestId, request.url))
    for (const end of ['Network.loadingFinished', 'Network.loadingFailed'] as const)
      line.on(end, ({ requestId }) => rounds.#open.delete(requestId))
    await line.send('Network.enable')
    await page.route(/\/(bank$|screens\/|scripts\/)/, rounds.#take)
    return rounds
  }
  readonly #held: Route[] = []
  /** What the page has asked for and not had yet, held or not: the address of each. */
  readonly #open = new Map<string, string>()
  private constructor(
    private readonly page: Page,
    private readonly kind: Kind,
    private readonly chosen: Chosen,
    private readonly line: CDPSession,
  ) {}

  readonly #take = (route: Route): unknown =>
    kinds[this.kind](route.request()) && this.chosen(route.request()) ? this.#held.push(route) : route.continue()

  /** All that follow a press, until nothing is asked any more. */
  async after(press: () => Promise<unknown>, isThere = async (): Promise<boolean> => true): Promise<Round[]> {
    const rounds: Round[] = []
    await press()
    await this.#comeToRest()
    for (let before = await this.#look(isThere); this.#held.length;) {
      const requests = this.#held.map((route) => route.request())
      await this.#answer()
      const after = await this.#look(isThere)
      rounds.push({ ...before.state, requests, changesText: after.text !== before.text })
      before = after
      if (rounds.length > longest) throw new Error(`The page never stops asking: ${askedIn(rounds.slice(-3))}`)
    }
    return rounds
  }

  /** Goes as far as the page can while that is held, and leaves it so. */
  async upTo(press: () => Promise<unknown>): Promise<void> {
    await press()
    await this.#comeToRest()
  }

  /** What was held comes now. */
  async release(): Promise<void> {
    await this.#answer()
  }

  async end(): Promise<void> {
    await this.page.unrouteAll()
    await this.line.detach()
  }

  async #answer(): Promise<void> {
    await Promise.all(this.#held.splice(0).map((route) => route.continue()))
    await this.#comeToRest()
  }

  /**
   * The page can go no further: whatever it waits for is held. It tells of a request before the next frame, however
   * late the request itself comes here. Under the overlay and with nothing held, it is still at work.
   */
  async #comeToRest(): Promise<void> {
    const started = Date.now()
    for (let quiet = 0; quiet < 3;) {
      await painted(this.page)
      const { calls, isVeiled } = await this.page.evaluate(stateOfPage)
      const held = this.#held.length
      const isStopped = calls === (this.kind === 'answers' ? held : 0) && this.#open.size === held
      quiet = isStopped && (held || !isVeiled) ? quiet + 1 : 0
      if (Date.now() - started > patience)
        throw new Error(`The page does not come to rest: ${[...this.#open.values()].join(', ') || 'its overlay stays'}`)
    }
  }

  async #look(isThere: () => Promise<boolean>): Promise<{ readonly state: State; readonly text: string }> {
    const { isVeiled } = await this.page.evaluate(stateOfPage)
    return { state: { isThere: await isThere(), isVeiled }, text: await this.page.innerText('body') }
  }
}

/** Runs in the page. */
const stateOfPage = (): { readonly calls: number; readonly isVeiled: boolean } => ({
  calls: morvane.server.serverCallCounter,
  isVeiled: document.querySelector('#mrvloader:not(.dispnone)') !== null,
})

const isAwaited = ({ isThere, isVeiled, changesText }: Round): boolean => !isThere || isVeiled || changesText

/** The trips until all is there, free to use and at rest. A quiet one counts when a later one was awaited. */
export const tripsOf = (rounds: readonly Round[]): number => rounds.findLastIndex(isAwaited) + 1

export const askedIn = (rounds: readonly Round[]): string =>
  rounds.map(({ requests }) => requests.map(nameOf).join(' + ')).join(', then ') || 'asks nothing'

/** A question goes by its interface, a file by its own name. */
export function nameOf(request: Request): string {
  if (!kinds.answers(request)) return request.url().split('/').at(-1)!
  return (request.postDataJSON() as { morvaneHeader: { interfaceId: string } }).morvaneHeader.interfaceId
}

export const painted = (page: Page): Promise<void> =>
  page.evaluate(() => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve))))
