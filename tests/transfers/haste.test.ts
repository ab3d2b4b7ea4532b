import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { isFree, message, sandbox } from '../app'
import { ask, current, openLanding, openOwnTransfer, press, savings } from './transfers'

beforeEach(() => sandbox('reset', {}))

/** The moment lasts as long as the test needs, however busy the machine is. */
const lasting = 100_000
const setSettling = (page: Page, time: number): Promise<void> =>
  page.evaluate((time) => document.documentElement.style.setProperty('--settling-ms', String(time)), time)

async function middleOf(control: Locator): Promise<[x: number, y: number]> {
  const { x, y, width, height } = (await control.boundingBox())!
  return [x + width / 2, y + height / 2]
}

test('a second tap on "Send the money" leaves the receipt standing, and a tap beside it counts at once', async () => {
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  await ask(page, { to: current, amount: '100' })
  await press(page, 'Confirm with OTP')
  await page.waitForFunction(() => (document.getElementById('otpbox') as HTMLInputElement).value === '123456')
  const [x, y] = await middleOf(page.getByRole('button', { name: 'Send the money' }))
  await setSettling(page, lasting)
  await page.mouse.click(x, y)
  await page.locator('#successrow_main_div').waitFor()
  await isFree(page)

  await page.evaluate(() => {
    document.title = ''
    document.getElementById('donebtnow_btn_navbar_ul')!.addEventListener('click', () => (document.title = 'pressed'))
  })
  await page.mouse.click(x + 4, y)
  assert.equal(await page.title(), '')
  await page.mouse.click(x + 100, y)
  await page.locator('#scr_UIUX_TransferMenu_main').waitFor()
})

test('neither a key that is held nor a second quick press closes a refusal unread', async () => {
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  await ask(page, { to: savings, amount: '100' })
  await page.click('#popup_ok')
  const goOn = page.getByRole('button', { name: 'Continue' })

  await goOn.focus()
  await page.keyboard.down('Enter')
  await message(page)
  await page.keyboard.down('Enter')
  await page.keyboard.up('Enter')
  assert.ok(await page.isVisible('#popup_container'), 'held')
  await page.keyboard.press('Enter')
  assert.equal(await page.isVisible('#popup_container'), false)

  await setSettling(page, lasting)
  await goOn.press('Enter')
  await message(page)
  await page.keyboard.press('Enter')
  assert.ok(await page.isVisible('#popup_container'), 'pressed twice')
})

test('a message under the finger takes its press by itself after a moment', async () => {
  const page = await openLanding({ layout: 'phone', settling: 'as built' })
  const show = (): Promise<boolean> =>
    page.evaluate(() => {
      morvane.util.displayMessage('BA_GENERIC_ERROR')
      return document.querySelector('.finger-cover')!.getBoundingClientRect().right > 0
    })
  await show()
  await page.click('#popup_ok')
  assert.ok(await show(), 'its button is covered')
  await page.click('#popup_ok', { timeout: 10_000 })
  assert.equal(await page.isVisible('#popup_container'), false)
})

test('a second tap on "Menu" neither closes the menu nor chooses from it', async () => {
  const page = await openLanding({ layout: 'phone' })
  const [x, y] = await middleOf(page.locator('#menu-img'))
  await setSettling(page, lasting)
  await page.mouse.click(x, y)
  assert.equal(await page.evaluate(([x, y]) => document.elementFromPoint(x!, y!)?.className, [x, y]), 'finger-cover')
  await page.mouse.click(x, y)
  assert.ok(await page.isVisible('#sidebar'))
})
