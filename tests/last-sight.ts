import { mkdirSync } from 'node:fs'
import type { Page } from 'playwright-core'

const folder = '.build/failed'

/** What a failed test leaves of its page: its errors, a picture, the open message, and what the bank was asked last. */
export async function lastSight(
  page: Page,
  test: string,
  errors: readonly string[],
  requests: readonly { readonly interface: string }[],
): Promise<string> {
  const name = test.replace(/\W+/g, '-').slice(0, 80)
  mkdirSync(folder, { recursive: true })
  const path = `${folder}/${name}-${++pictures}.png`
  const taken = await page.screenshot({ path, timeout: 5_000 }).then(
    () => path,
    () => 'none, the page had gone',
  )
  const message = await page
    .locator('#popup_message')
    .allInnerTexts()
    .catch(() => [])
  const asked = requests.slice(-6).map(({ interface: name }) => name)
  return [
    '',
    ...errors.map((error) => `The page reported: ${error}`),
    `The page: ${taken}`,
    ...message.map((words) => `Its message: ${words}`),
    `The bank was asked last: ${asked.join(', ') || 'nothing'}`,
  ].join('\n')
}
let pictures = 0
