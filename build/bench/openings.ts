import type { CDPSession, JSHandle, Page } from 'playwright-core'
import { isAnswered } from './arrival'
import { painted } from './rounds'

/** What the page's thread did. Its own clock stands still while other programs have the machine. */
interface Work {
  readonly milliseconds: number
  readonly layouts: number
  /** The awaited screen stands since then. */
  readonly brings: boolean
}
/** The opening itself, then the taking in of each answer that the screen has asked the bank for. */
export type Opening = readonly [first: Work, ...answers: Work[]]
declare global {
  /** In the page: whether the screen that was launched stands; it says so once. */
  var hasArrived: (() => boolean) | undefined
}
type Metrics = Readonly<Record<string, number>>
type Timed = (step: () => void) => Promise<void>

const home = 'UIUX_DashboardHome'
/** An item of a menu that is not for this customer leads nowhere. */
const offers = '[data-opens]:not(li.dispnonecustom)'

/** Opens the screens of a signed-in customer, and tells what that took. */
export class Openings {
  static async on(page: Page): Promise<Openings> {
    const line = await page.context().newCDPSession(page)
    await line.send('Performance.enable', { timeDomain: 'threadTicks' })
    return new Openings(page, line, await page.evaluateHandle(stopwatch))
  }
  /** Each screen that has been found, with the one that offers it. */
  readonly #menus = new Map<ScreenId, ScreenId>([[home, home]])
  private constructor(
    readonly page: Page,
    readonly line: CDPSession,
    private readonly timed: JSHandle<Timed>,
  ) {}

  /**
   * The home, then every screen that a control on one of these opens. Each has been opened once, and is on display.
   */
  async *screens(): AsyncGenerator<ScreenId> {
    for (const screen of this.#menus.keys()) {
      await this.page.evaluate((screen) => loader.fetchAhead(screen), screen)
      await this.visit(screen)
      const offered = await this.page
        .locator(offers)
        .evaluateAll((controls) => controls.map((control) => control.dataset.opens as ScreenId))
      for (const next of offered) if (!this.#menus.has(next)) this.#menus.set(next, screen)
      yield screen
    }
  }

  /** The menus that lead there from the home, and the screen itself. */
  wayTo(screen: ScreenId): readonly ScreenId[] {
    const menu = this.#menus.get(screen)!
    return menu === screen ? [] : [...this.wayTo(menu), screen]
  }

  /** Opens one of those again, untimed. */
  async visit(screen: ScreenId): Promise<void> {
    if (!(await this.#opens(screen))) await this.#press(this.#menus.get(screen)!, screen)
  }

  async #opens(screen: ScreenId): Promise<boolean> {
    await this.#launch(screen)
    return this.#hasCome(screen)
  }

  /** A screen that needs something chosen, such as a card, is opened as the customer does it. */
  async #press(menu: ScreenId, screen: ScreenId): Promise<void> {
    await this.#opens(menu)
    await this.page.evaluate(
      (control) => document.querySelector<HTMLElement>(control)!.click(),
      `[data-opens="${screen}"]`,
    )
    if (!(await this.#hasCome(screen))) throw new Error(`${screen} does not open from ${menu}`)
  }

  async #hasCome(screen: ScreenId): Promise<boolean> {
    // What a screen asks the bank at its first visit may lead to a second question, or to another screen.
    for (let round = 0; round < 3; round += 1) await this.#rest()
    return this.page.evaluate((root) => !!document.getElementById(root)?.checkVisibility(), `scr_${screen}_main`)
  }

  /**
   * From the step that brings the screen, finished and laid out: the launch, or the answer that its gate waits for. One
   * that comes by a timer or a frame is refused.
   */
  async again(screen: ScreenId): Promise<Opening> {
    const steps = await this.measured(() => this.#launch(screen))
    const [first, ...answers] = steps.slice(steps.findIndex(({ brings }) => brings))
    if (!first?.brings) throw new Error(`${screen} does not open at once`)
    return [first, ...answers]
  }

  #launch(screen: ScreenId): Promise<void> {
    return this.timed.evaluate(launch, { screen, isHome: screen === home })
  }

  /** What the page did between its time stamps: the browser reports its counters at each. */
  async measured(action: () => Promise<void>): Promise<Opening> {
    const spans: Work[] = []
    let from: Metrics = {}
    const take = ({ title, metrics }: { title: string; metrics: { name: string; value: number }[] }): void => {
      const now: Metrics = Object.fromEntries(metrics.map(({ name, value }) => [name, value]))
      const since = (name: string): number => now[name]! - from[name]!
      if (title === 'from') from = now
      if (title !== 'to' && title !== 'brought') return
      spans.push({
        milliseconds: since('ThreadTime') * 1000,
        layouts: since('LayoutCount'),
        brings: title === 'brought',
      })
    }
    this.line.on('Performance.metrics', take)
    await action()
    await this.#rest()
    // The line keeps its order: with this answer every report has come.
    await this.line.send('Performance.getMetrics')
    this.line.off('Performance.metrics', take)
    const [first, ...answers] = spans
    return [first!, ...answers]
  }

  async #rest(): Promise<void> {
    await isAnswered(this.page)
    await this.page.evaluate(() => {
      // A notice with which a screen greets would stand above the next opening, and be laid out with it.
      morvaneKit.dropMessages()
      // No finger touches this page: the session would end after five minutes.
      morvane.app.resetTimer()
    })
    await painted(this.page)
  }
}

/**
 * Runs in the page: makes what times a step, with all that it has promised and the layout that it calls for. From now
 * on every answer of the bank's is such a step.
 */
function stopwatch(): Timed {
  const timed: Timed = (step) =>
    new Promise((resolve) => {
      const { port1, port2 } = new MessageChannel()
      port1.addEventListener('message', () => {
        console.timeStamp('from')
        step()
      })
      // Between two listeners of one event the browser runs all that was promised, and nothing else.
      port1.addEventListener('message', () => {
        document.body.getBoundingClientRect()
        console.timeStamp(globalThis.hasArrived?.() ? 'brought' : 'to')
        port1.close()
        resolve()
      })
      port1.start()
      port2.postMessage('')
    })
  const { plugin } = morvane
  const takeIn = plugin.nativeServerCallback
  plugin.nativeServerCallback = (reply) => void timed(() => takeIn(reply))
  return timed
}

/** Runs in the page: opens a screen as the menus do. */
async function launch(timed: Timed, { screen, isHome }: { screen: ScreenId; isHome: boolean }): Promise<void> {
  const root = (): HTMLElement | null => document.getElementById(`scr_${screen}_main`)
  const { app } = morvane
  const before = root()
  globalThis.hasArrived = () => {
    const stands = root() !== before && root()?.checkVisibility() === true
    if (stands) globalThis.hasArrived = undefined
    return stands
  }
  // The services for a card take the one that their menu has handed over.
  app.storeContent('CardNumber', '4000001234567811')
  app.storeContent('selectcard', true)
  await timed(() => {
    if (isHome) app.showHomeScreen!()
    else if (lmobile) app.common_launchscreen(screen)
    else app.customScreenLaunch('', 'Front', screen)
  })
}
