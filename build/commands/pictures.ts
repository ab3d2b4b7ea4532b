/*
 * Walks a sandbox customer through the real pages and saves the place where each walk ends as a
 * WebP file in `docs`. A list gives each picture a device and a way. One after another, each gets
 * a new page in the size of its device, the way is walked, and the page is captured once it has
 * come to rest. The ways share helpers that sign in and fill in a transfer, and the transfer needs
 * the sign-in first.
 */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Browser, Page } from 'playwright-core'
import type { Command } from '../command'
import { openSandboxSite } from '../sandbox-site'

interface Picture {
  readonly name: string
  readonly device: keyof typeof devices
  /** From the first page to what the picture shows. */
  readonly way: (page: Page) => Promise<void>
}

const devices = {
  phone: { path: '/phone/app.html?user=resident', viewport: { width: 390, height: 800 } },
  web: { path: '/', viewport: { width: 1232, height: 800 } },
}

const pictures: readonly Picture[] = [
  { name: 'phone-home', device: 'phone', way: (page) => signInOnPhone(page, 'en') },
  {
    name: 'phone-transfer',
    device: 'phone',
    way: async (page) => {
      await signInOnPhone(page, 'hi')
      await page.evaluate(() => morvane.util.launchScreen('UIUX_TransferOwn'))
      await enterTransfer(page)
    },
  },
  {
    name: 'web-sign-off',
    device: 'web',
    way: async (page) => {
      await signInOnWeb(page)
      for (const control of ['#transfer', '#SameAcc']) await page.click(control)
      await enterTransfer(page)
      await page.click('#selectacdrop')
      await page.click('#fgp_selaccnumberlist_row_1')
      for (const name of ['Continue', 'Confirm with OTP']) await page.getByRole('button', { name }).click()
      // `npm start` names 123456 as the OTP, so these four digits show a code that is still being
      // typed.
      await page.locator('#otp1').pressSequentially('1234')
    },
  },
]

/** `npm run pictures`: takes the README's pictures of the real pages, with a customer of the sandbox. */
export async function run(command: Command): Promise<number> {
  const { address, browser, close } = await openSandboxSite(command)
  try {
    for (const picture of pictures) {
      const file = `docs/${picture.name}.webp`
      // The picture is taken before the file is touched: if its way fails, the earlier file stays
      // as it was.
      writeFileSync(join(command.root, file), await take(browser, address, picture))
      console.log(file)
    }
  } finally {
    await close()
  }
  return 0
}

async function take(browser: Browser, address: string, { device, way }: Picture): Promise<Buffer> {
  const { path, viewport } = devices[device]
  const page = await browser.newPage({ viewport, reducedMotion: 'reduce', timezoneId: 'Asia/Kolkata' })
  await page.goto(address + path)
  await way(page)
  // Otherwise the control clicked last could appear as hovered.
  await page.mouse.move(0, 0)
  await isQuiet(page)
  // Playwright's own screenshots are PNG or JPEG; WebP needs the DevTools protocol, and with it
  // Chromium.
  const connection = await page.context().newCDPSession(page)
  const { data } = await connection.send('Page.captureScreenshot', { format: 'webp', quality: 90 })
  await page.close()
  return Buffer.from(data, 'base64')
}

async function isQuiet(page: Page): Promise<void> {
  await page.locator('#mrvloader').waitFor({ state: 'hidden' })
  // An open call could still change the page, and a late font would shift its text.
  await page.waitForFunction(() => morvane.server.serverCallCounter === 0 && document.fonts.status === 'loaded')
}

async function signInOnPhone(page: Page, language: string): Promise<void> {
  await page.locator('.rolepage:visible').waitFor()
  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  if (language !== 'en') await page.selectOption('#select_language', language)
  // The `lang` attribute shows when the screen has taken on the chosen language. Without it the
  // digits could be tapped while the change is still under way.
  const keys = page.locator(`#scr_UIUX_LOGIN_main[lang="${language}"] .MPinRow`)
  await keys.waitFor()
  await isQuiet(page)
  for (const digit of '2580') await keys.getByText(digit, { exact: true }).click()
  await page.locator('#homeMoney .account:visible').first().waitFor()
}

async function signInOnWeb(page: Page): Promise<void> {
  await page.locator('#username').waitFor()
  await isQuiet(page)
  await page.fill('#username', 'resident')
  await page.fill('#password', 'Sandbox@123')
  await page.fill('#captcha_input_text', 'halvern')
  await page.click('#login')
  await page.locator('#homeMoney').waitFor()
}

async function enterTransfer(page: Page): Promise<void> {
  // The payee is found by account number and the fields by id, not by a label, so the same steps
  // serve the Hindi phone and the English web page.
  await page.locator('#fgp_benef_list_ul button', { hasText: '2020020000113' }).click()
  await isQuiet(page)
  await page.fill('#amt', '2500')
  await page.fill('#desc', 'Rent')
}
