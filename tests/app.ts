import assert from 'node:assert/strict'
import { appendFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { AddressInfo } from 'node:net'
import { after, type TestContext } from 'node:test'
import { pathToFileURL } from 'node:url'
import type * as Playwright from 'playwright-core'
import type { Page } from 'playwright-core'
import type { Arranged } from '../bank/arranged'
import type { Change } from '../bank/change'
import type { Customer } from '../bank/model/customer'

import type * as BankServer from '../bank/server'
import { serveSite } from '../build/server'
import { leaveContext, takeContext } from './kept-contexts'
import { lastSight } from './last-sight'

/** The app in a real browser, against a sandbox bank of this test file's own. */

// An import would read all of it once more, for its names.
const { chromium } = createRequire(import.meta.url)('playwright-core') as typeof Playwright
const { bankServer } = (await import(pathToFileURL(process.env.HALVERN_BANK!).href)) as typeof BankServer
const builtForTests = process.env.HALVERN_SITE!
let site = builtForTests
/** From now on the site is the one in that folder. */
export const deploy = (folder: string): void => void (site = folder)
const bank = bankServer(Boolean(process.env.HALVERN_OTHER_WORDS))
const server = serveSite(
  () => site,
  (request, response) => {
    // That one is not packed beforehand, and to squeeze what stays on this machine is work for nothing.
    if (site === builtForTests) delete request.headers['accept-encoding']
    return bank(request, response)
  },
)
await new Promise<void>((resolve) => server.listen(0, resolve))
export const address = `http://localhost:${(server.address() as AddressInfo).port}`
/** One for each file: a browser that all share makes them wait for one another. */
export const browser = await chromium.launch({
  executablePath: process.env.HALVERN_BROWSER!,
  args: [
    '--disable-gpu',
    '--disable-background-networking',
    // The site asks to stand apart from who opened it. A fresh page would start a second process for that.
    '--renderer-process-limit=1',
  ],
})
/** The screens that these journeys have come to. A whole run asks that together they come to all. */
const opened = new Set<string>()
after(async () => {
  appendFileSync(process.env.HALVERN_OPENED!, [...opened, ''].join('\n'))
  await browser.close()
  server.closeAllConnections()
  server.close()
})

export interface AppOptions {
  readonly layout?: 'web' | 'phone'
  /** Whose phone it is, and what kind: `user=face&os=ios`. */
  readonly device?: string
  readonly language?: 'en' | 'hi' | 'ka' | 'ta'
  readonly path?: string
  /** Another host of the same site. */
  readonly at?: string
  /** Where the customer's clock stands, if not in India. */
  readonly timeZone?: string
  /** What appears under the finger takes no press for a moment. Other journeys mean each click, and do not wait. */
  readonly settling?: 'as built'
  /** Gets the page before it opens the app: to listen to its line, or to cut it. */
  readonly prepare?: (page: Page) => unknown
  /** False where `prepare` has made the rest of the app hang. */
  readonly restComes?: boolean
}

const sizes = { web: { width: 1280, height: 800 }, phone: { width: 390, height: 844 } }

/**
 * Opens the app and waits for its first screen, with all that this asked of the bank, and for the rest of the app.
 * Whatever the page reports as an error fails the test at its end, and so does a request that the bank finds malformed.
 */
export async function openApp({
  layout = 'web',
  device = '',
  language,
  path,
  at = address,
  timeZone = 'Asia/Kolkata',
  settling,
  prepare,
  restComes = true,
}: AppOptions = {}): Promise<Page> {
  const kind = [timeZone, settling].join()
  const context = await takeContext(kind, `${address}/nowhere`, async () => {
    const fresh = await browser.newContext({ reducedMotion: 'reduce', locale: 'en-IN', timezoneId: timeZone })
    await fresh.addInitScript(addStyles, stillWheels + (settling ? '' : noSettling))
    await fresh.exposeBinding('screenOpened', (_page, screen: string) => void opened.add(screen))
    return fresh
  })
  const page = await context.newPage()
  await page.setViewportSize(sizes[layout])
  if (language) await page.addInitScript(keepLanguage, language)
  const errors: string[] = []
  const note = (text: string): unknown => expected(page, text) || errors.push(text)
  page.on('pageerror', (error) => note(String(error.stack ?? error)))
  page.on(
    'console',
    (message) =>
      // A hint of the page without its address is only a warning.
      (message.type() === 'error' || message.text().startsWith('<link')) &&
      !message.text().startsWith('Failed to load resource') &&
      note(message.text()),
  )
  page.on('response', (answer) => answer.status() >= 400 && note(`${answer.status()} ${answer.url()}`))
  page.on('response', (answer) => {
    const fault = answer.headers()['x-sandbox-fault']
    if (fault) note(decodeURIComponent(fault))
  })
  after(async (test) => {
    const { name, error } = test as TestContext & { readonly error?: Error }
    const seen = error || errors.length ? await lastSight(page, name, errors, await sandbox<Sent[]>('requests')) : ''
    if (error?.cause instanceof Error) error.cause.stack += seen
    await (seen || at !== address ? context.close() : leaveContext(context, kind))
    assert.ok(!errors.length, `the page reported errors${seen}`)
  })
  await prepare?.(page)
  await page.goto(at + (path ?? (layout === 'web' ? '/' : `/phone/app.html?${device}`)))
  await page.waitForSelector('.rolepage:visible')
  await page.evaluate(reportOpened)
  await allAnswered(page)
  if (restComes) await page.evaluate(() => morvaneKit.fetchRest())
  return page
}

/** Runs in the page: tells which screens are shown from now on, and which one already is. */
function reportOpened(): void {
  const { screenOpened } = window as unknown as { screenOpened: (screen: string) => void }
  const show = loader.showScreen
  loader.showScreen = (type, screen, ...how) => {
    screenOpened(screen)
    show(type, screen, ...how)
  }
  screenOpened(loader.scrid!)
}

/** Runs in the page: the site and this phone have kept the language from an earlier visit. */
function keepLanguage(language: string): void {
  if (window !== top) return
  const owner = new URLSearchParams(location.search).get('user') ?? 'resident'
  localStorage[`container.phone.${owner}.container.LANGUAGE`] ??= language
  document.cookie = `Selected_Language=${language}; path=/`
}

/** Nobody watches them turn, and each turn is drawn sixty times a second. */
const stillWheels = '.spinner, .button::before { animation: none !important }'
const noSettling = ':root { --settling-ms: 0 }'
function addStyles(styles: string): void {
  const sheet = new CSSStyleSheet()
  sheet.replaceSync(styles)
  document.adoptedStyleSheets = [sheet]
}

const allowed = new WeakMap<Page, RegExp[]>()
/** Names a console error that the test brings about itself. */
export function expectError(page: Page, text: RegExp): void {
  allowed.set(page, [...(allowed.get(page) ?? []), text])
}
const expected = (page: Page, text: string): boolean => (allowed.get(page) ?? []).some((pattern) => pattern.test(text))

/**
 * Calls one of the sandbox's own operations: `sandbox('next', { interface: 'GenOTP', drop: true })`. The release of an
 * answer waits for its request: one that never comes fails the test before the session on its page ends.
 */
export async function sandbox<Result = unknown>(operation: string, body?: object): Promise<Result> {
  const answer = await fetch(
    `${address}/sandbox/${operation}`,
    body
      ? { method: 'POST', body: JSON.stringify(body), signal: AbortSignal.timeout(60_000) }
      : operation === 'reset' || operation === 'expire'
        ? { method: 'POST' }
        : {},
  )
  const result = (await answer.json()) as Result
  assert.ok(answer.ok, JSON.stringify(result))
  return result
}

/** Holds the next answer of an interface. Hands back what lets it go, as soon as its request has come. */
export async function holdAnswer(
  name: string,
  answer: Omit<Arranged, 'interface'> = {},
): Promise<() => Promise<unknown>> {
  await sandbox('next', { interface: name, hold: true, ...answer })
  return () => sandbox('release', { interface: name })
}

/** From now on this file's bank says the same in other words. False: the file looks at the very text of replies. */
export const speakInOtherWords = (inOtherWords = true): Promise<unknown> => sandbox('speak', { inOtherWords })

/** Every request of the page has had its answer. */
export const allAnswered = (page: Page): Promise<unknown> =>
  page.waitForFunction(() => morvane.server.serverCallCounter === 0)

/** What the bank knows of a customer. */
export const atBank = (user = 'resident'): Promise<Customer> => sandbox('look', { user })

/** Changes a customer, or the bank's own records, behind the app's back. */
export const changeAtBank = (change: Change): Promise<unknown> => sandbox('change', change)

/** Signs a customer in by the app's own login request, without the login page. A phone signs in its owner alone. */
export async function signIn(page: Page, user = 'resident'): Promise<void> {
  await page.evaluate(() => morvaneKit.fetchRest())
  const key = await page.evaluate(async () => String((await morvaneKit.ask('LoginCaptcha', {})).body?.random_key))
  const signedIn = await page.evaluate(
    ({ userId, key }) =>
      new Promise((resolve) => {
        const { server, plugin, app } = morvane
        const [id, secret] =
          plugin.deviceType() === 'WEBCONTAINER' ? [userId, 'Sandbox@123'] : [plugin.deviceId(), '2580']
        app.storeContent('random_key', key)
        if (!document.getElementById('captcha_input_text'))
          document.body.append(
            Object.assign(document.createElement('input'), { id: 'captcha_input_text', type: 'hidden' }),
          )
        morvane.data.setElemValue('captcha_input_text', 'halvern')
        plimsypop = false
        server.login(id, app.getPass(secret), (_callId, _interface, status, errors, body) => {
          const known = body?.loginResponse as { userId?: string; customerNo?: string } | undefined
          // As the login page does: later requests bear the customer's number.
          app.userexternalid = gCustomerContext.customerno = known?.customerNo ?? ''
          // This is not their first login: neither the tour of the landing nor a notice stands in a test's way.
          morvane.user.lastLogin ||= 'before'
          resolve(known?.userId ?? `${status} ${JSON.stringify(errors)}`)
        })
      }),
    { userId: user, key },
  )
  assert.equal(signedIn, user, 'the customer is signed in')
}

export interface Sent {
  readonly interface: string
  readonly user: string
  readonly body: Record<string, unknown>
}
/** What the bank has been asked by these names, with its secrets masked. */
export const sent = async (...names: string[]): Promise<Sent[]> =>
  (await sandbox<Sent[]>('requests')).filter((request) => names.includes(request.interface))

/** Nothing keeps the customer waiting any more. */
export const isFree = (page: Page): Promise<unknown> =>
  page.waitForFunction(() => document.getElementById('mrvloader')?.classList.contains('dispnone'))

/** The phone's back key. The app ignores it while the customer has to wait. */
export async function pressBack(page: Page): Promise<void> {
  await isFree(page)
  await page.evaluate(() => backPressed())
}

/** What the open message says. */
export const message = (page: Page): Promise<string> => page.innerText('#popup_message')
/** What the customer is told: by a message, which it closes, or below the digits of an OTP. */
export async function told(page: Page): Promise<string> {
  const words = await page.locator('#popup_message, .code-fault:visible:not(:empty)').first().innerText()
  if (await page.locator('#popup_ok').count()) await page.click('#popup_ok')
  return words
}
export const read = async (page: Page, words: RegExp): Promise<void> => assert.match(await told(page), words)
