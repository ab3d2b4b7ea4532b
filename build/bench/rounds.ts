import type { Page, Request, Route } from 'playwright-core'

interface State {
  readonly isThere: boolean
  readonly isVeiled: boolean
}
/** What the customer had before a round of answers came, and whether it has changed what they read. */
export interface Round extends State {
  readonly asked: readonly string[]
  readonly changesText: boolean
}

const longest = 15
const patience = 30_000

/**
 * The line to the bank, played in rounds: answers are held until the page can go no further, then all of them come.
 * So each round is one trip that had to end before the next question went out, on any machine.
 */
export class Rounds {
  static async on(page: Page): Promise<Rounds> {
    const rounds = new Rounds(page)
    page.on('request', rounds.#leaves)
    page.on('requestfinished', rounds.#arrives)
    page.on('requestfailed', rounds.#arrives)
    await page.route('**/bank', rounds.#take)
    return rounds
  }
  readonly #held: Route[] = []
  readonly #onTheWay = new Set<Request>()
  private constructor(private readonly page: Page) {}

  readonly #leaves = (request: Request): unknown => this.#onTheWay.add(request)
  readonly #arrives = (request: Request): unknown => this.#onTheWay.delete(request)
  readonly #take = (route: Route): unknown => {
    if (route.request().method() !== 'POST') return route.continue()
    this.#onTheWay.delete(route.request())
    return this.#held.push(route)
  }

  /** All that follow a press, until nothing is asked any more. */
  async after(press: () => Promise<unknown>, isThere = async (): Promise<boolean> => true): Promise<Round[]> {
    const rounds: Round[] = []
    await press()
    await this.#comeToRest()
    for (let before = await this.#look(isThere); this.#held.length;) {
      const asked = this.#held.map(interfaceOf)
      await this.#answer()
      const after = await this.#look(isThere)
      rounds.push({ ...before.state, asked, changesText: after.text !== before.text })
      before = after
      if (rounds.length > longest) throw new Error(`The page never stops asking: ${asked.join(', ')}`)
    }
    return rounds
  }

  async end(): Promise<void> {
    await this.page.unrouteAll()
    this.page.off('request', this.#leaves)
    this.page.off('requestfinished', this.#arrives)
    this.page.off('requestfailed', this.#arrives)
  }

  async #answer(): Promise<void> {
    await Promise.all(
      this.#held.splice(0).map((route) => {
        this.#onTheWay.add(route.request())
        return route.continue()
      }),
    )
    await this.#comeToRest()
  }

  /** The page can go no further: no file is on its way, and whatever it asks of the bank is held. */
  async #comeToRest(): Promise<void> {
    const started = Date.now()
    for (let quiet = 0; quiet < 3;) {
      await painted(this.page)
      const open = await this.page.evaluate(() => morvane.server.serverCallCounter)
      quiet = open === this.#held.length && !this.#onTheWay.size ? quiet + 1 : 0
      if (Date.now() - started > patience)
        throw new Error(`The page does not come to rest: ${[...this.#onTheWay].map((request) => request.url()).join()}`)
    }
  }

  async #look(isThere: () => Promise<boolean>): Promise<{ readonly state: State; readonly text: string }> {
    const { isVeiled, text } = await this.page.evaluate(() => ({
      isVeiled: document.getElementById('mrvloader')?.checkVisibility() === true,
      text: document.body.innerText,
    }))
    return { state: { isThere: await isThere(), isVeiled }, text }
  }
}

const isAwaited = ({ isThere, isVeiled, changesText }: Round): boolean => !isThere || isVeiled || changesText

/** The trips until all is there, free to use and at rest. A quiet one counts when a later one was awaited. */
export const tripsOf = (rounds: readonly Round[]): number => rounds.findLastIndex(isAwaited) + 1

export const askedIn = (rounds: readonly Round[]): string =>
  rounds.map(({ asked }) => asked.join(' + ')).join(', then ') || 'asks nothing'

export const painted = (page: Page): Promise<void> =>
  page.evaluate(() => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve))))

const interfaceOf = (route: Route): string => {
  const { morvaneHeader } = route.request().postDataJSON() as { morvaneHeader: { interfaceId: string } }
  return morvaneHeader.interfaceId
}
