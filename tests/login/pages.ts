/*
 * Holds the steps the login tests share: filling in the web form with its captcha, opening a phone
 * at the keypad and pressing digits there. Either way in is normally followed by `landed`, which
 * waits for the dashboard, while `requestsOf` counts what one customer has sent.
 */
import type { Page } from 'playwright-core'
import { allAnswered, openApp, sent } from '../app'

/** Types what the sandbox's captcha pictures say, once there is one. */
export async function solveCaptcha(page: Page): Promise<void> {
  // A `src` of more than 100 characters is taken as a loaded picture; an empty or short one keeps
  // the wait going.
  await page.waitForFunction(() => document.querySelector<HTMLImageElement>('#captcha_image')!.src.length > 100)
  await page.fill('#captcha_input_text', 'halvern')
}

export async function signInOnWeb(page: Page, user: string, password = 'Sandbox@123'): Promise<void> {
  await page.fill('#username', user)
  await page.fill('#password', password)
  await solveCaptcha(page)
  await page.click('#login')
}

/** Opens the phone of a customer at its keypad. */
export async function openKeypad(user: string, device = ''): Promise<Page> {
  // `device` is appended as it stands, so it has to begin with an ampersand: `face` with `&os=ios`
  // gives `user=face&os=ios`.
  const page = await openApp({ layout: 'phone', device: `user=${user}${device}` })
  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await page.locator('.MPinRow .key1:visible').waitFor()
  await allAnswered(page)
  return page
}

export async function press(page: Page, digits: string): Promise<void> {
  // Finds each key by its exact text, not its place, so it also works when the keys have been
  // rearranged.
  for (const digit of digits) await page.locator('.MPinRow').getByText(digit, { exact: true }).click()
}

/** The first dashboard, by its screen. */
export const landed = (
  page: Page,
  screen: 'UIUX_DashboardLanding' | 'UIUX_MFIDashboardLanding' = 'UIUX_DashboardLanding',
): Promise<void> => page.locator(`#scr_${screen}_main`).waitFor()

export const requestsOf = async (user: string, name: string): Promise<number> =>
  (await sent(name)).filter((request) => request.user === user).length
