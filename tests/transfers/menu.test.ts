import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import { isFree, pressBack, read, sandbox, sent } from '../app'
import { isRefused } from '../fields'
import { openLanding, press } from './transfers'

beforeEach(() => sandbox('reset', {}))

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
