import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { isFree, message, pressBack, read, sandbox, sent } from '../app'
import { isRefused } from '../fields'
import { press } from '../steps'
import { ask, current, openLanding, openOwnTransfer, savings } from './transfers'

beforeEach(() => sandbox('reset', {}))

/** The moment lasts as long as the test needs, however busy the machine is. */
const lasting = 100_000
const setSettling = (page: Page, time: number): Promise<void> =>
  page.evaluate((time) => document.documentElement.style.setProperty('--settling-ms', String(time)), time)

async function middleOf(control: Locator): Promise<[x: number, y: number]> {
  const { x, y, width, height } = (await control.boundingBox())!
  return [x + width / 2, y + height / 2]
}

test('a second tap on "Continue" does not confirm what it has brought, and a tap beside it counts at once', async () => {
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  await ask(page, { to: current, amount: '100' })
  await page.locator('#summaryrow_main_div').waitFor()
  await pressBack(page)
  const [x, y] = await middleOf(page.getByRole('button', { name: 'Continue' }))
  await setSettling(page, lasting)
  await page.mouse.click(x, y)
  await page.locator('#summaryrow_main_div').waitFor()
  await isFree(page)

  await page.evaluate(() => {
    document.title = ''
    document.addEventListener('click', ({ target }) => (document.title = (target as Element).textContent))
  })
  await page.mouse.click(x + 4, y)
  assert.equal(await page.title(), '')
  await page.mouse.click(x + 100, y)
  await page.locator('#otpbox:visible').waitFor()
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

test('who is writing when a message comes finishes first, and does not close it by writing on', async () => {
  const page = await openLanding()
  await openOwnTransfer(page)
  await page.locator('#fgp_benef_list_ul button', { hasText: current }).click()
  await setSettling(page, lasting)
  await page.focus('#amt')
  await page.keyboard.type('10')
  await page.evaluate(() => morvane.util.displayMessage('BA_GENERIC_ERROR'))
  await page.keyboard.type('0')
  await page.keyboard.press('Tab', { delay: 200 })
  await page.keyboard.type('rent for June')
  assert.deepEqual([await page.inputValue('#desc'), await page.isVisible('#popup_container')], ['rent for June', false])
  await page.keyboard.press('Escape')
  await message(page)
  await page.keyboard.type('or July')
  assert.ok(await page.isVisible('#popup_container'))
})

test('a message that waits for a pause has its own buttons, and does not come once its step has gone, unless it is news', async () => {
  const page = await openLanding({ layout: 'phone' })
  await openOwnTransfer(page)
  const tellWhileWriting = async (code: string): Promise<void> => {
    await page.locator('#fgp_benef_list_ul button', { hasText: current }).click()
    await setSettling(page, lasting)
    await page.focus('#desc')
    await page.keyboard.type('rent')
    await page.evaluate((code) => {
      const answered = (answer: unknown): string => (document.title = `answered ${String(answer)}`)
      morvane.util.displayMessage(code, 'Sign out?', answered, { yes: 'Sign out', no: 'Not now' })
    }, code)
  }
  const back = (): Promise<void> => page.locator('.titled').getByRole('button', { name: 'Back' }).click()

  await tellWhileWriting('BA-COM-PLIMSY-NOTIFI')
  await page.keyboard.press('Escape')
  assert.match(await page.innerText('#popup_panel'), /Sign out\s+Not now/)
  await setSettling(page, 0)
  await page.click('#popup_cancel')
  await back()

  await page.evaluate(() => (document.title = ''))
  await tellWhileWriting('BA-COM-PLIMSY-NOTIFI')
  await back()
  await page.waitForFunction(() => document.title === 'answered false')
  assert.equal(await page.locator('#popup_container').count(), 0)

  for (const [news, words] of [
    ['DONE-MEANWHILE', /has been accepted/],
    ['STEP_BROKE_OFF', /check whether it went through/],
  ] as const) {
    await tellWhileWriting(news)
    await back()
    assert.match(await message(page), words)
    await setSettling(page, 0)
    await page.click('#popup_ok')
  }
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

test('an entry that was tapped before the accounts are in waits for them, and opens once', async () => {
  const page = await openLanding({ layout: 'phone' })
  await page.click('#transfer-id')
  await page.locator('#scr_UIUX_TransferMenu_main').waitFor()
  await isFree(page)
  await page.evaluate(() => {
    gCustomerContextFlag = false
  })
  await page.getByRole('button', { name: 'Between your own accounts' }).click()
  await page.locator('#scr_UIUX_TransferOwn_main').waitFor()
  assert.equal((await sent('CustViewDashboard')).length, 2)

  await pressBack(page)
  await page.locator('#scr_UIUX_TransferMenu_main').waitFor()
  await isFree(page)
  await page.evaluate(() => {
    gCustomerContext.customer_type = 'MFI'
  })
  await page.getByRole('button', { name: 'Between your own accounts' }).click()
  await read(page, /not available/)
  await page.locator('#scr_UIUX_MFIDashboardLanding_main').waitFor()
})

test('from a menu of the phone, too, customers get everywhere and write to the bank', async () => {
  const page = await openLanding({ layout: 'phone' })
  await page.click('#transfer-id')
  await page.locator('#scr_UIUX_TransferMenu_main').waitFor()
  await isFree(page)
  const menu = page.locator('#sidebar')
  await press(page, 'Menu')
  await menu.getByText('Meera Krishnan').waitFor()
  await page.mouse.click(380, 400)
  await menu.waitFor({ state: 'hidden' })

  await press(page, 'Write to us')
  await page.fill('#id_mob', '915800000000')
  await page.fill('#id_comment', 'Please call me')
  await press(page, 'Send')
  await isRefused(page, /mobile/)
  assert.equal((await sent('createDigiCase')).length, 0)
  await page.fill('#id_mob', '919800000000')
  await page.fill('#id_comment', 'Please call me. '.repeat(70))
  await press(page, 'Send')
  await isRefused(page, /1000 characters/)
  await page.fill('#id_comment', 'Please call me')
  await press(page, 'Send')
  await read(page, /\d{4,}$/)
  await page.locator('#id_comment').waitFor({ state: 'hidden' })

  await press(page, 'Home')
  await page.locator('#scr_UIUX_DashboardHome_main').waitFor()
  await isFree(page)
})

test('whoever has no account to pay from reads so, and is back in the menu', async () => {
  const page = await openLanding({}, 'depositor')
  const forms: ScreenId[] = [
    'UIUX_TransferOwn',
    'UIUX_TransferOther',
    'UIUX_TransferWithinQFT',
    'UIUX_TransferHistory',
    'UIUX_ScheduledTransHistory',
    'UIUX_CreateSI',
    'UIUX_ViewSI',
  ]
  for (const form of forms) {
    await page.evaluate((id) => morvane.app.customScreenLaunch('Transfers', 'Front', id), form)
    await read(page, /no savings or current account/)
    await page.locator('#scr_UIUX_TransferMenu_main').waitFor()
    await isFree(page)
  }
})

test('limits open for customers who have some; the others are told why not', async () => {
  const page = await openLanding()
  await page.evaluate(() => morvane.app.common_launchsubscreen('UIUX_TransferMenu', 'subLaunchDiv_col_col_div'))
  await page.locator('#SameAcc').waitFor()
  const tryLimits = (): Promise<void> =>
    page.evaluate(() => (morvane.app as unknown as { managelimit: () => void }).managelimit())
  await sandbox('next', { interface: 'ctlimitAccountList', body: { accountList: { accounts: [] } } })
  await tryLimits()
  await read(page, /no account whose transfer limits/)
  await sandbox('next', {
    interface: 'ctlimitAccountList',
    errors: [{ errorCode: 'X', errorMessage: 'Limits are closed tonight' }],
  })
  await tryLimits()
  await read(page, /closed tonight/)
})
