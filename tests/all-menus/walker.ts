import type { JSHandle, Page, ViewportSize } from 'playwright-core'
import { barriers } from '../accessibility'
import { allAnswered, type AppOptions, openApp } from '../app'
import { enterLanding } from '../transfers/transfers'
import { type Menu, menuOnDisplay } from './entries'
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
    return new Walker(page, await page.evaluateHandle(menuOnDisplay))
  }

  readonly flaws = new Set<string>()
  readonly #inspected = new Set<string>()
  private constructor(
    readonly page: Page,
    private readonly menu: JSHandle<Menu>,
  ) {}

  /** Every entry of the home and its frame, of each screen that these lead to, and so on; then those of the search. */
  async everywhere(): Promise<Visit[]> {
    await this.#goHome()
    const ways: Way[] = (await this.menu.evaluate((menu) => menu.names(true))).map((name) => [name])
    const known = new Set([await this.#whereabouts()])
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
    await this.#goHome()
    for (const [at, name] of way.slice(0, -1).entries()) {
      await this.#press(name, at === 0)
      await this.#readMessages()
    }
    const from = await this.#whereabouts()
    const before = await this.#words()
    await this.#press(way.at(-1)!, way.length === 1)
    const note = (flaws: readonly string[]): void => {
      for (const flaw of flaws) this.flaws.add(`${way.join(' › ')}: ${flaw}`)
    }
    const besides = await this.#readMessages(note)
    const hasWindow = await this.#closeWindows()
    const isStill = !hasWindow && !besides.length && !isHome(from) && (await this.#words()) === before
    if (hasWindow || (isStill && (await this.#sheetComes()))) besides.push('a window')
    const reached = await this.#whereabouts()
    const words = await this.#words()
    if (reached === from && words !== before) besides.push('another view')
    note(await this.#inspect(reached))
    const entries = await this.menu.evaluate((menu) => menu.names(false))
    const back = reached === from || isHome(reached) ? undefined : await this.#leave()
    if (back) note(await this.#inspect(back))
    if (back === 'GlobalSearch' && !isHome((await this.#goBack()) ?? '')) note(['no way leads home from the search'])
    return { way, from, reached, back, besides, words, entries }
  }

  async #press(name: string, isFirst: boolean): Promise<void> {
    if (name.startsWith('?')) {
      await this.#search(name.slice(1))
      await this.page.locator('.search-results:visible').getByText(name.slice(1), { exact: true }).first().click()
    } else if (!(await this.menu.evaluate((menu, { name, isFirst }) => menu.press(name, isFirst), { name, isFirst })))
      this.flaws.add(`${name}: it is no longer offered on ${await this.#whereabouts()}`)
    await this.#rest()
  }

  async #search(words: string): Promise<void> {
    await this.page.click('#search-id')
    await this.#rest()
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
    return new Set(names)
  }

  /** Closes each; a question is answered with no. */
  async #readMessages(note?: (flaws: readonly string[]) => void): Promise<string[]> {
    const read: string[] = []
    const message = this.page.locator('#popup_message')
    while (read.length < 5 && (await message.isVisible())) {
      read.push(await message.innerText())
      note?.([...(await this.page.evaluate(rawWords)), ...(await this.page.evaluate(misfits))])
      const isQuestion = await this.page.locator('#popup_cancel').isVisible()
      await this.page.dispatchEvent(isQuestion ? '#popup_cancel' : '#popup_ok', 'click')
      await this.#rest()
    }
    return read
  }

  /** The phone shows documents and partners' pages in a sheet of its own, above the app. */
  async #closeWindows(): Promise<boolean> {
    const hasSheet = await this.page.locator('dialog.phone-sheet').isVisible()
    if (hasSheet) await this.#goBack()
    // The page itself cannot close them: a partner's window has no tie to the app.
    for (const other of this.page.context().pages()) if (other !== this.page) await other.close()
    return (await this.menu.evaluate((menu) => menu.windows())) > 0 || hasSheet
  }

  /** A document is saved and drawn first, and the app does not wait for that. */
  async #sheetComes(): Promise<boolean> {
    await this.page
      .locator('dialog.phone-sheet')
      .waitFor({ timeout: 20_000 })
      .catch(() => {})
    return this.#closeWindows()
  }

  async #inspect(place: string): Promise<string[]> {
    const isNew = !this.#inspected.has(place)
    this.#inspected.add(place)
    const isBusy = await this.page.locator('#mrvloader:not(.dispnone)').count()
    return [
      ...(isBusy ? [`the overlay stays up on ${place}`] : []),
      ...(await this.page.evaluate(frameLacks)).map((part) => `${place} stands without ${part}`),
      ...(await this.page.evaluate(rawWords)),
      ...(isNew ? [...(await this.page.evaluate(misfits)), ...(await barriers(this.page))] : []),
    ]
  }

  /** Where a screen greets with a panel, the phone's key closes that first; to close conditions is to leave. */
  async #leave(): Promise<string | undefined> {
    const place = await this.#whereabouts()
    const hasPanel = await this.page.evaluate(() => lmobile && document.querySelector('.modalscreen.open') !== null)
    const next = hasPanel ? await this.#goBack() : place
    return next === place ? this.#goBack() : next
  }

  /** By the phone's key, or by the arrow in the title. A hub of the site has none: its side menu is at hand. */
  async #goBack(): Promise<string | undefined> {
    const hasWay = await this.page.evaluate(() => {
      const arrow = document.querySelector<HTMLElement>('.titled > .icon-button:first-child')
      if (lmobile) halvernPhone.pressBack()
      else if (arrow?.checkVisibility()) arrow.click()
      else return false
      return true
    })
    if (!hasWay) return undefined
    await this.#rest()
    await this.#readMessages()
    return this.#whereabouts()
  }

  async #goHome(): Promise<void> {
    await this.page.evaluate(() => {
      const home = document.getElementById('LIT_HOME_li')
      if (home) home.click()
      else if (gCustomerContext.customerno) morvane.util.launchScreen('UIUX_DashboardHome')
      else morvane.util.launchScreen(lmobile ? 'UIUX_PRELOGIN' : 'UIUX_LOGIN')
    })
    await this.#rest()
    await this.#readMessages()
  }

  #rest = (): Promise<void> => this.menu.evaluate((menu) => menu.rest())
  #words = (): Promise<string> => this.page.innerText('body')
  /** The screen on display; the landing is only its frame. */
  #whereabouts = (): Promise<string> =>
    this.page.evaluate(() => {
      const roots = [...document.querySelectorAll('[id^=scr_UIUX_][id$=_main]')]
      return (
        roots.findLast((root) => root.checkVisibility())?.id.slice('scr_UIUX_'.length, -'_main'.length) ?? 'nowhere'
      )
    })
}
