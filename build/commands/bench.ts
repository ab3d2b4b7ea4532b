import { join } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { loadBank } from '../bank-module'
import { tablePaging } from '../bench/tables'
import { findBrowser } from '../browser'
import type { Command } from '../command'
import { listen, serveSite } from '../server'
import { buildSite } from '../site'

/** `npm run bench`: what a customer on a cheap phone feels, measured on the site as it is deployed. */
export async function run({ root, workplace }: Command): Promise<number> {
  const out = join(workplace, 'site')
  await buildSite({ root, out, development: false, phone: true })
  const server = serveSite(() => out, (await loadBank(root, workplace)).bankServer())
  const port = await listen(server, 0)
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    args: ['--js-flags=--expose-gc', '--enable-precise-memory-info'],
  })
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' })
  const results = [
    await firstLoad(page, `http://localhost:${port}/phone/app.html`),
    await secondOpening(page),
    await memory(page),
    await tablePaging(page),
  ]
  for (const line of results) console.log(line)
  await browser.close()
  server.closeAllConnections()
  server.close()
  return 0
}

async function firstLoad(page: Page, address: string): Promise<string> {
  const connection = await page.context().newCDPSession(page)
  await connection.send('Network.enable')
  const files = new Map<string, { url: string; bytes: number }>()
  connection.on('Network.responseReceived', ({ requestId, response }) =>
    files.set(requestId, { url: response.url, bytes: 0 }),
  )
  connection.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const file = files.get(requestId)
    if (file) file.bytes = encodedDataLength
  })
  await page.goto(address)
  await page.locator('.rolepage:visible').waitFor()
  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await page.locator('[id="scr_UIUX_LOGIN_main"]:visible').waitFor()
  await page.waitForTimeout(500)
  const ours = [...files.values()].filter(
    ({ url }) => !/\/host\/|\/sandbox\/|\/bank|devanagari|kannada|tamil/.test(url),
  )
  const total = ours.reduce((sum, { bytes }) => sum + bytes, 0)
  return `First load of the phone's sign-in page: ${(total / 1024).toFixed(0)} KB (at most 250), ${ours.length} files`
}

/** Opens the sign-in page anew; answers how many milliseconds passed until it was laid out. */
const open = (page: Page): Promise<number> =>
  page.evaluate(
    () =>
      new Promise((resolve) => {
        const start = performance.now()
        const fit = loader.scrSize
        loader.scrSize = () => {
          loader.scrSize = fit
          fit()
          document.body.getBoundingClientRect()
          resolve(performance.now() - start)
        }
        morvane.util.launchScreen('UIUX_LOGIN')
      }),
  )

/** Puts the markup of the page that is shown into the page once more, and nothing else. */
const insert = (page: Page): Promise<number> =>
  page.evaluate(() => {
    const markup = document.getElementById(loader.currdiv)!.innerHTML
    const place = document.getElementById(loader.loaddiv)!
    const start = performance.now()
    place.innerHTML = markup
    document.body.getBoundingClientRect()
    const time = performance.now() - start
    place.replaceChildren()
    return time
  })

/** From the launch to the page being shown, against putting the same markup into the page and laying it out. */
async function secondOpening(page: Page): Promise<string> {
  /** What an opening asks of the bank is answered before the next measurement begins. */
  const quiet = async (): Promise<void> => {
    await page.waitForTimeout(20)
    await page.waitForFunction(() => morvane.server.serverCallCounter <= 0)
  }
  /** The lower quartile: other programs of this machine lengthen some measurements, and shorten none. */
  const typical = (times: number[]): number => times.sort((a, b) => a - b)[times.length >> 2]!
  const openings: number[] = []
  const insertions: number[] = []
  for (let at = 0; at < 50; at += 1) {
    await quiet()
    openings.push(await open(page))
    await quiet()
    insertions.push(await insert(page))
  }
  const opening = typical(openings)
  return `Second opening of a screen: ${opening.toFixed(1)} ms, ${(opening / typical(insertions)).toFixed(1)} times the bare insertion (at most 1.5)`
}

async function memory(page: Page): Promise<string> {
  const heapAfter = async (launches: number): Promise<number> => {
    for (let at = 0; at < launches; at += 1) await open(page)
    // What a page leaves running ends by itself, at its next turn.
    await page.waitForTimeout(8000)
    return page.evaluate(() => {
      ;(globalThis as unknown as { gc: () => void }).gc()
      return (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize
    })
  }
  const early = await heapAfter(20)
  const late = await heapAfter(180)
  return `Heap after 200 launches: ${(late / early).toFixed(2)} times that after 20 (at most 1.1)`
}
