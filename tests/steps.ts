import type { Page } from 'playwright-core'
import assert from 'node:assert/strict'
import { allAnswered, isFree, pressBack } from './app'

/** The steps that the journeys of all features have in common. What fields take and say stands in `fields.ts`. */

/** Presses the button of exactly that name. */
export const press = (page: Page, name: string): Promise<void> =>
  page.getByRole('button', { name, exact: true }).click()

/** Presses the button whose name has these words, as an entry of a menu that also tells what it is for. */
export const way = (page: Page, name: string): Promise<void> => page.getByRole('button', { name }).click()

/** Chooses the first line with that text from the list that a button opens, and waits for what the bank says of it. */
export async function pick(page: Page, opener: string, name: string | RegExp): Promise<void> {
  await pickUnanswered(page, opener, name)
  await isFree(page)
}
/** The same, where the journey holds the bank's answer. */
export async function pickUnanswered(page: Page, opener: string, name: string | RegExp): Promise<void> {
  await page.click(`#${opener}`)
  await page.getByRole('option', { name }).first().click()
}

/** From a check that is on show the device's back key leads to the form, which still holds its entry, and on again. */
export async function backAndOn(page: Page, check: string, field: string): Promise<void> {
  const step = page.locator(`#${check}:visible`)
  await step.waitFor()
  const typed = await page.inputValue(`#${field}`)
  await pressBack(page)
  await page.locator(`#${field}:visible`).waitFor()
  assert.deepEqual([await page.inputValue(`#${field}`), typed !== ''], [typed, true])
  await press(page, 'Continue')
  await step.waitFor()
}

/** A finger moves by so many pixels from a spot of the page, and lets go. */
export async function swipe(page: Page, from: { x: number; y: number }, by: { x: number; y: number }): Promise<void> {
  const touch = await page.context().newCDPSession(page)
  await touch.send('Emulation.setTouchEmulationEnabled', { enabled: true })
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [from] })
  for (let share = 0.1; share <= 1; share += 0.1) {
    const point = { x: from.x + by.x * share, y: from.y + by.y * share }
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] })
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  await touch.detach()
}

/** Types a secret into its boxes, from the first on. */
export async function typeDigits(page: Page, firstBox: string, digits: string): Promise<void> {
  await page.click(firstBox)
  await page.keyboard.type(digits)
}
/** The web has a box for each digit, the phone has one for all. */
export const typeOtp = (page: Page, digits = '123456'): Promise<void> =>
  typeDigits(page, '#otp1:visible, #otpbox:visible', digits)
/** A wrong one on the phone, which writes the OTP of the text message into the field as soon as it comes. */
export async function fillWrongOtp(page: Page, digits: string): Promise<void> {
  await page.waitForFunction(() => (document.getElementById('otpbox') as HTMLInputElement).value !== '')
  await page.fill('#otpbox', digits)
}
export const typeMpin = (page: Page, digits = '2580'): Promise<void> => typeDigits(page, '#mpin1', digits)

/** The customer signed in by face, and so signs off by MPIN. */
export const signedInByFace = (page: Page): Promise<unknown> =>
  page.evaluate(() => void Object.assign(globalThis, { loginMode: 'FRS', lFrsReg: true, isAndroid: true }))

/** The customer has waited long enough for a slow bank. The page's clock is installed. */
export async function stopWaiting(page: Page): Promise<void> {
  await page.clock.runFor(6000)
  await press(page, 'Stop waiting')
  await allAnswered(page)
}

/** That screen is on show, alone, and can be used. */
export async function arrived(page: Page, screen: string): Promise<void> {
  await page.locator(`#scr_${screen}_main`).waitFor()
  await page.waitForFunction(() => document.querySelectorAll('.rolepage').length === 1)
  await isFree(page)
}

/** A request as it went over the wire, in its order, without the bank's headers. */
export const wire = (body: unknown): string =>
  JSON.stringify(body, (name, value: unknown) => (name === 'msgHdr' ? 'header' : value))

/** The smallest picture that a browser draws. */
export const dot = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64')
