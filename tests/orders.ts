import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { allAnswered, isFree, sandbox, sent, told } from './app'

/** One order: it moves money or changes a record at the bank. */
interface OrderJourney {
  /** "a transfer between own accounts" */
  readonly order: string
  /** Opens the app and goes as far as the last button, with OTP or MPIN typed. */
  readonly reach: () => Promise<Locator>
  /** The interface that this button asks. */
  readonly carriedBy: string
  /** How often the bank has done it, by its own records. */
  readonly timesDone: () => Promise<number>
  /** Its own words for an answer that got lost. */
  readonly says?: RegExp
  /** What the page must show once the customer has read that the outcome is unknown. */
  readonly shows?: (page: Page) => Promise<unknown>
  /** The screen is left, and its last button with it; or the app starts anew. */
  readonly leaves?: boolean | 'app'
  /** The way that the page then offers, and what stands there of the order, `at` a place of its own or in a list. */
  readonly found?: { readonly by: string; readonly as: RegExp | string; readonly at?: string }
  /** Gives the same order again, as far as the page that warns of it. */
  readonly repeat?: (page: Page) => Promise<unknown>
  /** The same where no page warns: the customer is asked. */
  readonly asksBefore?: (page: Page) => Promise<unknown>
  /** Twice is the same as once, so the button stays for another try. This is what it then says. */
  readonly again?: RegExp
  /** Twice would cost nothing, so a failure that the bank names is a refusal: the one without a name is tried. */
  readonly repeatable?: boolean
}

/** Comes to the list in which an order of that account is to be found, as its page leads there. */
export const seeOrder = (page: Page, screen: ScreenId, account: string): Promise<void> =>
  page.evaluate(
    (order) => {
      morvane.app.storeContent('LAST_ORDER', order)
      morvane.app.seeOrder()
    },
    { screen, account, sent: '2026-03-05T15:04' },
  )

interface Silence {
  readonly how: string
  readonly answer: object
  readonly words: RegExp
  /** The bank says more than the page can. */
  readonly inItsWords?: boolean
}

const timedOut = { errorCode: 'ESB-504', errorMessage: 'No word from the core system.' }
const lost = { how: 'its answer gets lost', answer: { drop: true }, words: /may have gone through/ }
const nameless = {
  ...lost,
  how: 'it is answered with a failure without a name',
  answer: { act: 'at once', errors: [] },
}
const unlisted = {
  how: 'it is answered with a failure that nobody listed',
  answer: { act: 'at once', errors: [timedOut] },
  words: /No word from the core system.*may have gone through/,
  inItsWords: true,
}

/**
 * The journeys that every order has: the bank carries it out and does not say so. It is done once, the customer reads
 * that its outcome is unknown, and nothing sends it again.
 */
export function neverTwice(journey: OrderJourney): void {
  answerLost(journey)
  answeredWith(journey.repeatable ? nameless : unlisted, journey, journey.repeat)
}

/** The first of them alone: for an order that costs nothing twice, or whose failures are read as another row's are. */
export function answerLost(journey: OrderJourney): void {
  answeredWith({ ...lost, words: journey.says ?? lost.words }, journey)
}

/** The step says that nobody knows yet, and has the focus. No message says it again. */
export async function readUnknown(page: Page): Promise<void> {
  await page.locator('.receipt.warning h2:focus').waitFor()
  assert.equal(await page.locator('#popup_message').count(), 0, 'the page alone says it')
}

/** A page without such a step has a message instead. */
async function readUnknownOnce(page: Page, words: RegExp): Promise<void> {
  const step = page.locator('.receipt.warning h2:visible')
  const message = page.locator('#popup_message')
  await step.or(message).first().waitFor()
  if (!(await message.isVisible())) return readUnknown(page)
  assert.match(await told(page), words)
  await isFree(page)
  assert.equal(await step.count(), 0, 'the page says it itself')
}

function answeredWith(
  { how, answer, words, inItsWords }: Silence,
  { order, reach, carriedBy, timesDone, shows, found, leaves, again, asksBefore }: OrderJourney,
  repeat?: OrderJourney['repeat'],
): void {
  const ending = again ? 'can be repeated without harm' : 'cannot be sent again'
  test(`${order} is done once and ${ending} when ${how}`, async () => {
    await sandbox('reset')
    const button = await reach()
    const page = button.page()
    const pressed = await button.elementHandle()
    const before = (await sent(carriedBy)).length
    assert.equal(await timesDone(), 0, 'nothing is done before the last button')
    await sandbox('next', { interface: carriedBy, ...answer })
    await button.click()
    if (inItsWords || again) assert.match(await told(page), words)
    else await readUnknownOnce(page, words)
    if (again) {
      assert.equal(await timesDone(), 1)
      await button.click()
      assert.match(await told(page), again)
      return assert.equal(await timesDone(), 1)
    }
    await button.waitFor({ state: 'hidden' })
    await isFree(page)
    await shows?.(page)

    if (leaves === true) await page.waitForFunction((gone) => !gone.isConnected, pressed)
    else if (!leaves) await pressed?.evaluate((hidden: HTMLElement) => hidden.click())
    await allAnswered(page)
    assert.equal(await page.locator('#popup_message').count(), 0, 'the last button does nothing any more')
    assert.deepEqual([await timesDone(), (await sent(carriedBy)).length - before], [1, 1])
    await asksBefore?.(page)
    if (asksBefore) assert.match(await told(page), /sent this request before/)
    if (!found) return
    const warning = page.locator('#repeated_main_div')
    await repeat?.(page)
    const way = repeat ? warning.getByRole('button') : page.getByRole('button', { name: found.by, exact: true })
    const offered = await way.elementHandle()
    await way.click()
    await page.waitForFunction((gone) => !gone?.isConnected, offered)
    await page
      .locator(`${found.at ?? '[rowno]'}:visible`, { hasText: found.as })
      .first()
      .waitFor()
    assert.equal(await page.locator('#inDoubt_main_div').isVisible(), false, 'what is listed is in doubt no more')
    await repeat?.(page)
    assert.equal(await warning.isVisible(), false, 'nor is the customer warned of it')
  })
}
