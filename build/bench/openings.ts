import type { CDPSession, Page } from 'playwright-core'
import { isAnswered, painted } from './arrival'

/** What the page's thread did. Its own clock stands still while other programs have the machine. */
export interface Work {
  readonly milliseconds: number
  readonly layouts: number
  readonly restylings: number
}
type Metrics = Readonly<Record<string, number>>

const home = 'UIUX_DashboardHome'

/** Opens the screens of a signed-in customer, and tells what that took. */
export class Openings {
  static async on(page: Page): Promise<Openings> {
    const line = await page.context().newCDPSession(page)
    await line.send('Performance.enable', { timeDomain: 'threadTicks' })
    return new Openings(page, line)
  }
  private constructor(
    readonly page: Page,
    readonly line: CDPSession,
  ) {}

  /**
   * The home and the accounts, then every screen that a control on one of these opens. Each has been opened once, and
   * is on display.
   */
  async *screens(): AsyncGenerator<ScreenId> {
    const found = new Map<ScreenId, ScreenId>([
      [home, home],
      ['UIUX_AccountDashboard', home],
    ])
    for (const [screen, menu] of found) {
      await this.page.evaluate((screen) => loader.fetchAhead(screen), screen)
      if (!(await this.#opens(screen))) await this.#press(menu, screen)
      const offered = await this.page
        .locator('[data-opens]')
        .evaluateAll((controls) => controls.map((control) => control.dataset.opens as ScreenId))
      for (const next of offered) if (!found.has(next)) found.set(next, screen)
      yield screen
    }
  }

  async #opens(screen: ScreenId): Promise<boolean> {
    await this.page.evaluate(launch, { screen, isHome: screen === home })
    return this.#hasCome(screen)
  }

  /** A screen that needs something chosen, such as a card, is opened as the customer does it. */
  async #press(menu: ScreenId, screen: ScreenId): Promise<void> {
    await this.#opens(menu)
    await this.page.locator(`[data-opens="${screen}"]`).first().dispatchEvent('click')
    if (!(await this.#hasCome(screen))) throw new Error(`${screen} does not open from ${menu}`)
  }

  async #hasCome(screen: ScreenId): Promise<boolean> {
    // What a screen asks the bank at its first visit may lead to a second question, or to another screen.
    for (let round = 0; round < 3; round += 1) await this.#rest()
    return this.page.locator(`#scr_${screen}_main`).isVisible()
  }

  /** From the launch until the screen stands, laid out. One that waits for a timer or a frame is refused. */
  async again(screen: ScreenId): Promise<Work> {
    const work = this.#measured()
    const stands = await this.page.evaluate(launch, { screen, isHome: screen === home })
    if (!stands) throw new Error(`${screen} does not open at once`)
    await this.#rest()
    return work
  }

  /** Puts the screen's finished markup in its place, and nothing else. It is dead until it is opened again. */
  async bare(screen: ScreenId): Promise<Work> {
    const work = this.#measured()
    await this.page.evaluate((root) => {
      const place = document.getElementById(root)!.parentElement!
      const markup = place.innerHTML
      console.timeStamp('from')
      place.innerHTML = markup
      document.body.getBoundingClientRect()
      console.timeStamp('to')
    }, `scr_${screen}_main`)
    await this.#rest()
    return work
  }

  /** The browser reports its counters at each time stamp of the page. */
  #measured(): Promise<Work> {
    return new Promise((resolve) => {
      let from: Metrics | undefined
      const take = ({ title, metrics }: { title: string; metrics: { name: string; value: number }[] }): void => {
        const now: Metrics = Object.fromEntries(metrics.map(({ name, value }) => [name, value]))
        if (title === 'from') from = now
        if (title !== 'to' || !from) return
        this.line.off('Performance.metrics', take)
        const since = (name: string): number => now[name]! - from![name]!
        resolve({
          milliseconds: since('ThreadTime') * 1000,
          layouts: since('LayoutCount'),
          restylings: since('RecalcStyleCount'),
        })
      }
      this.line.on('Performance.metrics', take)
    })
  }

  async #rest(): Promise<void> {
    await isAnswered(this.page)
    // A notice with which a screen greets would stand above the next opening, and be laid out with it.
    await this.page.evaluate(() => morvaneKit.dropMessages())
    await painted(this.page)
  }
}

/** Runs in the page: opens a screen as the menus do, and answers whether it stands when this task ends. */
function launch({ screen, isHome }: { screen: ScreenId; isHome: boolean }): Promise<boolean> {
  const root = (): HTMLElement | null => document.getElementById(`scr_${screen}_main`)
  const { app } = morvane
  const before = root()
  const { port1, port2 } = new MessageChannel()
  port1.addEventListener('message', () => {
    console.timeStamp('from')
    if (isHome) app.showHomeScreen!()
    else if (lmobile) app.common_launchscreen(screen)
    else app.customScreenLaunch('', 'Front', screen)
  })
  return new Promise((resolve) => {
    // Between two listeners of one event the browser runs all that was promised, and nothing else.
    port1.addEventListener('message', () => {
      document.body.getBoundingClientRect()
      console.timeStamp('to')
      port1.close()
      resolve(root() !== before && root()?.checkVisibility() === true)
    })
    port1.start()
    port2.postMessage('')
  })
}
