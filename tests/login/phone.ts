import type { Page } from 'playwright-core'
import type { PhoneState } from '../../host/phone/state'

/** What a person does to the phone itself. */
export const change = (page: Page, changes: Partial<PhoneState>): Promise<void> =>
  page.evaluate((state) => halvernPhone.change(state), changes)
/** Answers what the phone asks above the app. */
export const answer = (page: Page, button: string): Promise<void> =>
  page.locator('dialog.phone-sheet').getByRole('button', { name: button }).click()

export const finger = '#login_Fingerprint_sec_col_div'
/** From the keypad, and back to it. */
export async function switchFingerprintOn(page: Page): Promise<void> {
  await page.click(finger)
  await page.click('#fptlock:enabled')
  await page.click('#scr_UIUX_FingerprintMPIN_main #mpin1')
  await page.keyboard.type('2580')
  await page.click('#mpinconfirm')
  await answer(page, 'Touch the sensor')
  await page.click('#popup_ok')
  await page.waitForSelector(`${finger}:not(.fptdisable)`)
}
