import type { Page, Request } from 'playwright-core'
import type { Figure } from './figure'
import { nameOf, Rounds } from './rounds'
import { openers, type Way } from './ways'

/** Visits side by side: the customer's clock is wound on, and does not mind a busy machine. */
const sideBySide = 6
/** By then what the bank said at the sign-in is old. */
const sinceSignIn = 61_000
const patience = 6000

type SignIn = () => Promise<Page>
type Opener = (typeof openers)[number]
/** An answer that a screen asks for: the interface, and which of its answers it is. */
type Asked = readonly [name: string, turn: number]

/**
 * Opens each screen with one of the bank's answers held, for each that it asks for: the customer must be able to use
 * the page or to leave it. Then they choose and type, the answer comes, and nothing of that may have changed.
 */
export async function* stuckAnswers(signIn: SignIn, layout: string, ways: readonly Way[]): AsyncGenerator<Figure> {
  const left = ways.entries()
  const figures: Figure[][] = []
  const work = async (): Promise<void> => {
    for (const [at, way] of left) figures[at] = await heldOn(signIn, layout, way)
  }
  await Promise.all(Array.from({ length: sideBySide }, work))
  yield* figures.flat()
}

async function heldOn(signIn: SignIn, layout: string, way: Way): Promise<Figure[]> {
  const screen = way.at(-1)!
  const [asked, open] = await questionsOf(signIn, way)
  const stopped: string[] = []
  const changed: string[] = []
  for (const answer of asked) {
    const name = answer.join(' ')
    const { page, line } = await atMenu(signIn, way, count(answer))
    try {
      await line.upTo(() => open(page, screen))
      await page.clock.runFor(patience)
      if (await isFree(page)) changed.push(...(await changedBy(page, line)).map((field) => `${field} by ${name}`))
      else if (!(await canStop(page))) stopped.push(name)
    } catch (cause) {
      throw new Error(`${layout}: ${screen} with ${name} held`, { cause })
    }
    await page.close()
  }
  const figure = (what: string, found: readonly string[]): Figure => ({
    what: `${layout}: ${what}`,
    value: found.length,
    unit: '',
    limit: 0,
    note: found.join(', ') || asked.map(([name]) => name).join(', ') || 'asks nothing',
  })
  return [
    figure(`answers that can hold up ${screen}`, stopped),
    figure(`entries on ${screen} that a late answer changes`, changed),
  ]
}

const count =
  ([name, turn]: Asked, come = 0) =>
  (request: Request): boolean =>
    nameOf(request) === name && ++come === turn

/** What a screen asks the bank for, and how it is opened. */
async function questionsOf(signIn: SignIn, way: Way): Promise<[Asked[], Opener]> {
  const names: string[] = []
  const { page, line } = await atMenu(signIn, way, (request) => names.push(nameOf(request)) < 0)
  const open = await openOn(page, line, way.at(-1)!)
  await page.close()
  return [names.map((name, at) => [name, names.slice(0, at + 1).filter((one) => one === name).length]), open]
}

/** At the menu that offers the screen, a minute after the sign-in. Only what is asked from then on may be held. */
async function atMenu(
  signIn: SignIn,
  way: Way,
  isHeld: (request: Request) => boolean,
): Promise<{ readonly page: Page; readonly line: Rounds }> {
  const page = await signIn()
  let isThere = false
  const line = await Rounds.on(page, 'answers', (request) => isThere && isHeld(request))
  for (const menu of way.slice(0, -1)) await openOn(page, line, menu)
  await page.clock.install()
  await page.clock.fastForward(sinceSignIn)
  isThere = true
  return { page, line }
}

async function openOn(page: Page, line: Rounds, screen: ScreenId): Promise<Opener> {
  for (const open of openers) {
    await line.upTo(() => open(page, screen))
    if (await page.locator(`#scr_${screen}_main`).isVisible()) return open
  }
  throw new Error(`${screen} does not open`)
}

const isFree = (page: Page): Promise<boolean> => page.locator('#mrvloader.dispnone').count().then(Boolean)

/** The customer has waited long enough, and can say so. */
async function canStop(page: Page): Promise<boolean> {
  const stop = page.locator('#mrvloader button')
  if (!(await stop.isVisible())) return false
  await stop.click()
  // It may have another question then, which the bank answers.
  return page.waitForSelector('#mrvloader.dispnone', { state: 'attached', timeout: 3000 }).then(Boolean, () => false)
}

const closeMessages = (page: Page): Promise<void> => page.evaluate(() => morvaneKit.dropMessages())

/** Chooses in each list and types in each field that is open; then the answer comes. */
async function changedBy(page: Page, line: Rounds): Promise<string[]> {
  await closeMessages(page)
  for (const opener of await page.locator('.picker-opener:visible:enabled').all()) {
    await line.upTo(() => opener.evaluate(chooseLast))
    await closeMessages(page)
  }
  await line.upTo(() => page.evaluate(fillFields))
  await closeMessages(page)
  const before = await entriesOf(page)
  await line.release()
  // Whoever reads why a choice cannot stand has not lost it.
  if (await page.locator('#popup_message').count()) return []
  const after = await entriesOf(page)
  return Object.keys(before).filter((field) => before[field] !== '' && after[field] !== before[field])
}

/** Runs in the page: no message that opens meanwhile stands in the way. */
function chooseLast(opener: HTMLElement): void {
  opener.click()
  const entries = document.querySelectorAll<HTMLElement>('.picker-window[open] [role=option]')
  const last = [...entries].findLast((entry) => entry.checkVisibility())
  if (last) last.click()
  else document.querySelector<HTMLDialogElement>('.picker-window[open]')?.close()
}

/** Runs in the page. */
function fillFields(): void {
  const fields = '.rolepage :is(textarea, input:not([readonly], [type=checkbox i], [type=radio], [type=file])):enabled'
  for (const field of document.querySelectorAll<HTMLInputElement>(fields)) {
    if (!field.checkVisibility()) continue
    field.focus()
    field.value = ['numeric', 'decimal', 'tel'].includes(field.inputMode) || field.type === 'tel' ? '1000' : 'Asha'
    for (const type of ['input', 'change']) field.dispatchEvent(new Event(type, { bubbles: true }))
    field.blur()
  }
}

/** What the customer sees in each list and field. */
const entriesOf = (page: Page): Promise<Record<string, string>> =>
  page.evaluate(() =>
    Object.fromEntries(
      [...document.querySelectorAll<HTMLElement>('.rolepage :is(input, textarea, .picker-opener)')]
        .filter((field) => field.checkVisibility())
        .map((field) => [
          field.id,
          (field as HTMLInputElement).value || (field.querySelector('span')?.innerText ?? ''),
        ]),
    ),
  )
