import type { JSHandle, Page, ViewportSize } from 'playwright-core'
import { barriers } from '../accessibility'
import { allAnswered, type AppOptions, openApp } from '../app'
import { enterLanding } from '../transfers/transfers'
import { type Menu, menuOnDisplay, type Sight } from './entries'
import { frameLacks, misfits, rawWords } from './flaws'

/** The entries to press, from the home on. One that begins with "?" is looked for in the search. */
export type Way = readonly string[]

/** What came of a way's last entry. */
export interface Visit {
  readonly way: Way
  /** The screen on display before the press, after it, and after going back. */
  readonly from: string
  readonly reached: string
  readonly back?: string
  /** What else happened: messages, a panel, a partner's window. */
  readonly besides: readonly string[]
  /** What the customer reads there. */
  readonly words: string
  readonly entries: readonly string[]
}

/** Where a walk begins: for a visitor it is the first page of the site or the app. */
export const isHome = (screen: string): boolean => /DashboardHome$|^(PRE)?LOGIN$/.test(screen)

/** The keypad's page is the one that asks the phone for its back key. */
async function takeBackKey(page: Page): Promise<void> {
  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await page.locator('.MPinRow .key1:visible').waitFor()
  await allAnswered(page)
}

/** A customer who presses everything that their menus offer, and notes what is wrong. */
export class Walker {
  static async signedIn(user: string, options: AppOptions, width?: number): Promise<Walker> {
    const page = await openApp({ device: `user=${user}`, ...options })
    if (options.layout === 'phone') await takeBackKey(page)
    await enterLanding(page, user)
    return Walker.on(page, width ? { width, height: 740 } : undefined)
  }

  /** Somebody who has not signed in, and perhaps never will. */
  static async visitor(options: AppOptions, size?: ViewportSize): Promise<Walker> {
    const page = await openApp(options)
    if (options.layout === 'phone') await takeBackKey(page)
    return Walker.on(page, size)
  }

  private static async on(page: Page, size?: ViewportSize): Promise<Walker> {
    if (size) await page.setViewportSize(size)
    // With every page at hand, a press has done its work once the bank has answered.
    await page.evaluate(() => loader.fetchAhead(...(Object.keys(morvane.data.contents.los as object) as ScreenId[])))
    const menu = await page.evaluateHandle<Menu>(
      `(${String(menuOnDisplay)})(${String(rawWords)}, ${String(frameLacks)})`,
    )
    return new Walker(page, menu, await menu.evaluate((menu) => menu.look()))
  }

  readonly flaws = new Set<string>()
  readonly #inspected = new Set<string>()
  /** The way to the menu on display, if the last visit came back to it and found it as it was. */
  #menu?: string
  private constructor(
    readonly page: Page,
    private readonly menu: JSHandle<Menu>,
    private sight: Sight,
  ) {}

  /** Every entry of the home and its frame, of each screen that these lead to, and so on; then those of the search. */
  async everywhere(): Promise<Visit[]> {
    await this.#goHome()
    const ways: Way[] = (await this.menu.evaluate((menu) => menu.names(true))).map((name) => [name])
    const known = new Set([this.sight.place])
    const visits: Visit[] = []
    for (const way of ways) {
      const visit = await this.visit(way)
      visits.push(visit)
      // A refusal may put the customer down in another menu: that one has a way of its own.
      if (known.has(visit.reached) || visit.besides.length) continue
      ways.push(...visit.entries.map((name) => [...way, name]))
      known.add(visit.reached)
    }
    for (const name of await this.#searchable()) visits.push(await this.visit([`?${name}`]))
    return visits
  }

  /** The screens that have a page for this device. */
  screens = (): Promise<string[]> =>
    this.page.evaluate(() =>
      Object.keys(morvane.data.contents.los as object)
        .filter((screen) => morvane.util.getLayout(screen) === (lmobile ? 'MB' : 'IB'))
        .map((screen) => screen.replace('UIUX_', '')),
    )

  async visit(way: Way): Promise<Visit> {
    const menu = way.slice(0, -1)
    if (this.#menu !== String(menu)) await this.#open(menu)
    const note = (flaws: readonly string[]): void => {
      for (const flaw of flaws) this.flaws.add(`${way.join(' › ')}: ${flaw}`)
    }
    const before = this.sight
    const from = before.place
    await this.#press(way.at(-1)!, way.length === 1)
    const besides = await this.#readMessages(note)
    const hasWindow = await this.#closeWindows(before)
    const isStill = !hasWindow && !besides.length && !isHome(from) && this.sight.words === before.words
    if (hasWindow || (isStill && (await this.#sheetComes()))) besides.push('a window')
    const { place: reached, words } = this.sight
    if (reached === from && words !== before.words) besides.push('another view')
    note(await this.#inspect())
    const entries = await this.menu.evaluate((menu) => menu.names(false))
    const back = reached === from || isHome(reached) ? undefined : await this.#leave()
    if (back) note(await this.#inspect())
    const end = back === 'GlobalSearch' ? await this.#goBack() : back
    if (back === 'GlobalSearch' && !isHome(end ?? '')) note(['no way leads home from the search'])
    this.#menu = end === from && this.sight.words === before.words ? String(menu) : undefined
    return { way, from, reached, back, besides, words, entries }
  }

  async #open(menu: Way): Promise<void> {
    await this.#goHome()
    for (const [at, name] of menu.entries()) {
      await this.#press(name, at === 0)
      await this.#readMessages()
    }
  }

  async #press(name: string, isFirst: boolean): Promise<void> {
    if (name.startsWith('?')) this.sight = await this.menu.evaluate((menu, words) => menu.find(words), name.slice(1))
    else this.sight = await this.menu.evaluate((menu, how) => menu.press(...how), [name, isFirst] as const)
  }

  async #search(words: string): Promise<void> {
    await this.page.click('#search-id')
    await this.menu.evaluate((menu) => menu.look())
    await this.page.fill('#searchWords', words)
  }

  /** Every name in the bank's list has a vowel. */
  async #searchable(): Promise<Set<string>> {
    await this.#goHome()
    if (!(await this.page.locator('#search-id').isVisible())) return new Set()
    await this.#search('')
    const names: string[] = []
    for (const vowel of 'aeiou') {
      await this.page.fill('#searchWords', vowel)
      names.push(...(await this.page.locator('.search-results li:visible').allInnerTexts()))
    }
    await this.#goHome()
    return new Set(names)
  }

  /** Closes each; a question is answered with no. */
  async #readMessages(note?: (flaws: readonly string[]) => void): Promise<string[]> {
    const read: string[] = []
    while (read.length < 5 && this.sight.message !== undefined) {
      read.push(this.sight.message)
      note?.([...this.sight.flaws, ...(await this.page.evaluate(misfits))])
      this.sight = await this.menu.evaluate((menu) => menu.closeMessage())
    }
    return read
  }

  async #closeWindows(before: Sight): Promise<boolean> {
    const { hasSheet, windows } = this.sight
    if (hasSheet) await this.#goBack()
    // The page itself cannot close them: a partner's window has no tie to the app.
    for (const other of this.page.context().pages()) if (other !== this.page) await other.close()
    return windows > before.windows || hasSheet
  }

  /** A document is saved and drawn first, and the app does not wait for that. */
  async #sheetComes(): Promise<boolean> {
    const before = this.sight
    await this.page
      .locator('dialog.phone-sheet')
      .waitFor({ timeout: 20_000 })
      .catch(() => {})
    this.sight = await this.menu.evaluate((menu) => menu.look())
    return this.#closeWindows(before)
  }

  async #inspect(): Promise<string[]> {
    const { place, isBusy, flaws, lacks } = this.sight
    const isNew = !this.#inspected.has(place)
    this.#inspected.add(place)
    return [
      ...(isBusy ? [`the overlay stays up on ${place}`] : []),
      ...lacks.map((part) => `${place} stands without ${part}`),
      ...flaws,
      ...(isNew ? [...(await this.page.evaluate(misfits)), ...(await barriers(this.page))] : []),
    ]
  }

  /** Where a screen greets with a panel, the phone's key closes that first; to close conditions is to leave. */
  async #leave(): Promise<string | undefined> {
    const { place, hasPanel } = this.sight
    const next = hasPanel ? await this.#goBack() : place
    return next === place ? this.#goBack() : next
  }

  async #goBack(): Promise<string | undefined> {
    const next = await this.menu.evaluate((menu) => menu.goBack())
    if (!next) return undefined
    this.sight = next
    await this.#readMessages()
    return this.sight.place
  }

  async #goHome(): Promise<void> {
    this.sight = await this.menu.evaluate((menu) => menu.goHome())
    await this.#readMessages()
    this.#menu = ''
  }
}
