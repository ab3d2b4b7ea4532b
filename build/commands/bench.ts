import type { Browser, Page, ViewportSize } from 'playwright-core'
import { arrivalLimits, arrive, enter, type Layout } from '../bench/arrival'
import { firstLoadLimit, secondVisitLimit, twoVisits } from '../bench/bytes'
import { type Figure, isKept, lineOf } from '../bench/figure'
import { leftBehind } from '../bench/memory'
import { tripsOfOrders } from '../bench/orders'
import { secondOpenings } from '../bench/screens'
import { longStatement } from '../bench/statement'
import { tablePaging } from '../bench/tables'
import { tripsUntilUsable } from '../bench/trips'
import type { Command } from '../command'
import { languages } from '../page/text'
import { openSandboxSite } from '../sandbox-site'

type Part = (browser: Browser, site: string, screens: RegExp) => AsyncGenerator<Figure>

const devices: Readonly<Record<Layout, { readonly path: string; readonly viewport: ViewportSize }>> = {
  web: { path: '/', viewport: { width: 1280, height: 800 } },
  phone: { path: '/phone/app.html?user=resident', viewport: { width: 390, height: 844 } },
}
const layouts = Object.keys(devices) as Layout[]

/**
 * `npm run bench`: what a customer on a cheap phone feels, measured on the site as it is deployed. It fails when a
 * figure is over its limit. `npm run bench -- trips` measures that part alone, `npm run bench -- trips Transfer` only
 * the screens of that name.
 */
export async function run(command: Command): Promise<number> {
  const { words } = command
  const [chosen, names] = [words.filter((word) => word in parts), words.filter((word) => !(word in parts))]
  if (names.length && chosen.join() !== 'trips')
    throw new Error(`The bench has no part "${names[0]}", only ${Object.keys(parts).join(', ')}`)
  const { address, browser, close } = await openSandboxSite(command)
  let missed = 0
  for (const name of chosen.length ? chosen : Object.keys(parts)) {
    for await (const figure of parts[name]!(browser, address, new RegExp(names.join('|'), 'i'))) {
      console.log(lineOf(figure))
      if (!isKept(figure)) missed += 1
    }
  }
  await close()
  return missed ? 1 : 0
}

const parts: Readonly<Record<string, Part>> = {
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
  async *screens(browser, site) {
    for (const layout of layouts) {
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
  async *trips(browser, site, screens) {
    for (const layout of layouts) yield* tripsUntilUsable(() => signIn(browser, site, layout), layout, screens)
  },
  async *orders(browser, site) {
    for (const layout of layouts) yield* tripsOfOrders(() => signIn(browser, site, layout), layout)
  },
  async *memory(browser, site) {
    for (const layout of layouts) {
      const page = await open(browser, site, layout)
      await arrive(page, layout)
      yield* leftBehind(page, layout)
      await page.close()
    }
  },
  async *statement(browser, site) {
    const page = await open(browser, site, 'phone')
    await arrive(page, 'phone')
    yield* longStatement(page, site)
    await page.close()
  },
  async *tables(browser, site) {
    const page = await open(browser, site, 'phone')
    yield await tablePaging(page)
    await page.close()
  },
}

async function open(browser: Browser, site: string, layout: Layout): Promise<Page> {
  const { path, viewport } = devices[layout]
  const page = await browser.newPage({ viewport, reducedMotion: 'reduce' })
  await page.goto(site + path)
  await page.locator('.rolepage:visible').waitFor()
  return page
}

async function signIn(browser: Browser, site: string, layout: Layout): Promise<Page> {
  const page = await open(browser, site, layout)
  await enter(page, layout)
  return page
}
