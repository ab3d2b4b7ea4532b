/*
 * Opens a sandbox site, measures it part by part and turns the figures into an exit code. The
 * words behind the command choose the parts. A part is an async generator, and each figure it
 * yields goes through `tell`, which prints it and counts the misses. Parts that count run together
 * and are told when all of them are done; parts that take time follow one by one. Two helpers at
 * the end open a page in the size of a layout: one stops at the first page, the other also signs
 * in.
 */
import type { Browser, Page, ViewportSize } from 'playwright-core'
import { filesAhead } from '../bench/ahead'
import { arrivalLimits, arrive, enter, type Layout } from '../bench/arrival'
import { firstLoadLimit, secondVisitLimit, twoVisits } from '../bench/bytes'
import { type Figure, isKept, lineOf } from '../bench/figure'
import { leftBehind } from '../bench/memory'
import { tripsOfOrders } from '../bench/orders'
import { secondOpenings } from '../bench/screens'
import { longStatement } from '../bench/statement'
import { longPicker } from '../bench/picker'
import { stuckAnswers } from '../bench/stuck'
import { tablePaging } from '../bench/tables'
import { tripsUntilUsable } from '../bench/trips'
import { waysFromHome } from '../bench/ways'
import type { Command } from '../command'
import { languages } from '../page/text'
import { openSandboxSite } from '../sandbox-site'

type Part = (browser: Browser, site: string, screens: RegExp) => AsyncGenerator<Figure>

const devices: Readonly<Record<Layout, { readonly path: string; readonly viewport: ViewportSize }>> = {
  web: { path: '/', viewport: { width: 1280, height: 800 } },
  phone: { path: '/phone/app.html?user=resident', viewport: { width: 390, height: 844 } },
}
/**
 * The cast holds because the record must have exactly the keys of `Layout`. Their order, web
 * before phone, is the order of the figures.
 */
const layouts = Object.keys(devices) as Layout[]

/**
 * `npm run bench`: what a customer on a cheap phone feels, measured on the site as it is deployed. It fails when a
 * figure is over its limit. `npm run bench -- trips` measures that part alone, `npm run bench -- trips Transfer` only
 * the screens of that name.
 */
export async function run(command: Command): Promise<number> {
  const { words } = command
  const [chosen, names] = [words.filter((word) => word in parts), words.filter((word) => !(word in parts))]
  // Names go with exactly one of these two parts: `trips Transfer` joins to `trips` and passes,
  // while `trips stuck Transfer` joins to `trips,stuck` and throws, as does `Transfer` alone. The
  // site is not open yet, so nothing has to be closed.
  if (names.length && !['trips', 'stuck'].includes(chosen.join()))
    throw new Error(`The bench has no part "${names[0]}", only ${Object.keys(parts).join(', ')}`)
  const { address, browser, close } = await openSandboxSite(command)
  // Without names the pattern matches every screen. It has no `g` flag, so that parts running
  // together can share it: `test` then remembers no position.
  const screens = new RegExp(names.join('|'), 'i')
  const isWanted = (name: string): boolean => !chosen.length || chosen.includes(name)
  let missed = 0
  const tell = (figure: Figure): void => {
    console.log(lineOf(figure))
    if (!isKept(figure)) missed += 1
  }
  // A count does not mind a busy machine: these are taken side by side.
  const counted = Object.entries(counts)
    .filter(([name]) => isWanted(name))
    .map(([, part]) => allOf(part(browser, address, screens)))
  // `Promise.all` keeps the order of `counts`, whichever part ends first.
  for (const figures of await Promise.all(counted)) figures.forEach(tell)
  // One part at a time, so that no other part slows down what is being measured.
  for (const [name, part] of Object.entries(times))
    if (isWanted(name)) for await (const figure of part(browser, address, screens)) tell(figure)
  await close()
  return missed ? 1 : 0
}

/**
 * A generator does nothing until it is read: this loop is what sets a counting part going.
 */
async function allOf(figures: AsyncIterable<Figure>): Promise<readonly Figure[]> {
  const all: Figure[] = []
  for await (const figure of figures) all.push(figure)
  return all
}

const counts: Readonly<Record<string, Part>> = {
  async *bytes(browser, site) {
    for (const layout of layouts) {
      for (const language of languages) {
        const { first, second } = await twoVisits(browser, site, { layout, language })
        const who = `${layout}, ${language}`
        yield { what: `${who}: first load`, value: first.kilobytes, unit: 'KB', limit: firstLoadLimit(language) }
        yield { what: `${who}: second visit`, value: second.kilobytes, unit: 'KB', limit: secondVisitLimit }
      }
    }
  },
  trips: (browser, site, screens) => eachScreen(browser, site, screens, tripsUntilUsable),
  stuck: (browser, site, screens) => eachScreen(browser, site, screens, stuckAnswers),
  files: (browser, site) => filesAhead(() => signIn(browser, site, 'web', saveData)),
  async *orders(browser, site) {
    for (const layout of layouts) yield* tripsOfOrders(() => signIn(browser, site, layout, saveData), layout)
  },
  async *memory(browser, site) {
    // Each layout has a page of its own, so both can run together; `flat` then joins the figures,
    // web first.
    const visits = layouts.map(async (layout) => {
      const page = await signIn(browser, site, layout)
      const figures = await allOf(leftBehind(page, layout))
      await page.close()
      return figures
    })
    yield* (await Promise.all(visits)).flat()
  },
}

async function* eachScreen(
  browser: Browser,
  site: string,
  screens: RegExp,
  look: typeof tripsUntilUsable,
): AsyncGenerator<Figure> {
  for (const layout of layouts) {
    const visit = (): Promise<Page> => signIn(browser, site, layout, saveData)
    // The names are compared with the last step of a way. This visit only finds the ways; `look`
    // gets the function itself, to open pages of its own.
    const ways = (await waysFromHome(await visit())).filter((way) => screens.test(way.at(-1)!))
    yield* look(visit, layout, ways)
  }
}

const times: Readonly<Record<string, Part>> = {
  async *screens(browser, site) {
    for (const layout of layouts) {
      // Opened without signing in, because the way from the sign-in to the balance is the first
      // figure. The second openings then go on with the page as `arrive` left it.
      const page = await open(browser, site, layout)
      const { roundTrips, layoutShift } = await arrive(page, layout)
      const trips = `${layout}: from the sign-in to the balance`
      yield { what: trips, value: roundTrips, unit: 'round trips in a row', limit: arrivalLimits.roundTrips[layout] }
      yield {
        what: `${layout}: layout shift on that way`,
        value: layoutShift,
        unit: '',
        limit: arrivalLimits.layoutShift,
      }
      yield* secondOpenings(page, layout)
      await page.close()
    }
  },
  async *tasks(browser, site) {
    const page = await signIn(browser, site, 'phone')
    yield* longStatement(page, site)
    yield* longPicker(page)
    await page.close()
  },
  async *tables(browser, site) {
    const page = await open(browser, site, 'phone')
    yield await tablePaging(page)
    await page.close()
  },
}

/**
 * A name may stand in only one of the two records: `run` goes through both and would measure it
 * twice.
 */
const parts = { ...counts, ...times }

/** Nothing is fetched ahead for this customer: it would take time, and no count depends on it. */
const saveData = (): unknown => Object.defineProperty(navigator, 'connection', { value: { saveData: true } })

async function open(browser: Browser, site: string, layout: Layout, prepare = (): unknown => undefined): Promise<Page> {
  const { path, viewport } = devices[layout]
  const page = await browser.newPage({ viewport, reducedMotion: 'reduce' })
  // This must come before `goto`. The function is sent to the page as text and runs there ahead of
  // the page's own scripts, so `prepare` cannot use variables of this module.
  await page.addInitScript(prepare)
  await page.goto(site + path)
  await page.locator('.rolepage:visible').waitFor()
  return page
}

async function signIn(...visit: Parameters<typeof open>): Promise<Page> {
  const page = await open(...visit)
  await enter(page, visit[2])
  return page
}
