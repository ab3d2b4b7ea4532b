import type { Page } from 'playwright-core'
import type { PhoneState } from '../../host/phone/state'

/** What a person does to the phone itself. */
export const change = (page: Page, changes: Partial<PhoneState>): Promise<void> =>
  page.evaluate((state) => halvernPhone.change(state), changes)
/** Answers what the phone asks above the app. */
export const answer = (page: Page, button: string): Promise<void> =>
  page.locator('dialog.phone-sheet').getByRole('button', { name: button }).click()
