/*
 * Takes a demat account through registration, listing and deletion in a browser, with the sandbox
 * playing the bank. `fill` enters what does not depend on the funding account; the journeys that
 * use it then pick that account themselves, because the pick is where the bank's checks begin.
 * Faults are queued with `sandbox('next', …)` before the step that is to meet them. The last two
 * calls pass on a journey that stops short of its confirming button, with a count of how often the
 * bank has carried the order out.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import type { Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { atBank, read, sandbox, sent } from '../app'
import { faultOf } from '../fields'
import { answerLost, neverTwice } from '../orders'
import { backAndOn, pick, press, typeOtp } from '../steps'
import { savings } from '../transfers/transfers'
import { askOtp, choose, openMenu } from './steps'

const clientId = '1208160012345678'

async function fill(page: Page): Promise<void> {
  await choose(page, 'UIUX_IPORegistration')
  await page.locator('#BenefDetails__NickName_0', { hasText: 'MY SHARES' }).waitFor()
  await press(page, 'Register a demat account')
  await pick(page, 'DepName_opener', 'CDSL')
  // The x is named as the fault, not the blanks. Once it is gone, 1208 1600 1234x5678 has to reach
  // the bank as 1208160012345678, the value of `clientId`.
  await page.fill('#ClientId_inputbox', '1208 1600 1234x5678')
  assert.match(await faultOf(page, 'ClientId_inputbox'), /cannot be used here: x/)
  await page.fill('#ClientId_inputbox', (await page.inputValue('#ClientId_inputbox')).replace('x', ''))
  await page.fill('#NickName_inputbox', 'longterm 2')
  await page.keyboard.press('Tab')
  await page.check('#tcCheckbox')
}

test('a demat account is registered once its funding account has passed both checks, is listed and deleted', async () => {
  const page = await openMenu()
  const { mobile, email, number, name, pan } = await atBank()
  await fill(page)
  await sandbox('next', { interface: 'RestrictionCheckIface', errors: [{ errorCode: 'X', errorMessage: 'Down' }] })
  await pick(page, 'populaterow_ul', savings)
  await read(page, /Down/)
  // The product type NRE gets the account refused and `#AccNo` emptied, so it has to be picked
  // again before the next Continue.
  await sandbox('next', { interface: 'PrdValWithinAccts', body: { validatePrdFrAccResp: { accProdType: 'NRE' } } })
  await press(page, 'Continue')
  await read(page, /NRE or NRO/)
  assert.equal(await page.textContent('#AccNo'), '')
  await pick(page, 'populaterow_ul', savings)
  await assertAccessible(page)
  await press(page, 'Continue')
  await askOtp(page, '111111')
  await press(page, 'Confirm')
  await read(page, /OTP/)
  await typeOtp(page)
  await press(page, 'Confirm')
  await page.locator('#clientidVal:visible', { hasText: clientId }).waitFor()
  // Comparing the JSON text also checks the order of the keys, which `deepEqual` would ignore. The
  // request number differs from run to run, so eight digits right before `NickName` become
  // 'drawn'; a number of another length stays and fails the test. The date comes from the page's
  // clock, not from that of the test.
  assert.equal(
    JSON.stringify((await sent('ipoGenotp')).at(-1)!.body).replace(/"\d{8}","NickName"/, '"drawn","NickName"'),
    JSON.stringify({
      GenOTP: { mobile, emailid: email, ucic: number },
      RequestJson: {
        AccNumber: savings,
        CustName: name,
        CustId: number,
        DpName: 'CDSL',
        DpId: '',
        ClientId: clientId,
        AccType: 'Single',
        CustEntity: 'individual',
        MobileNo: mobile,
        CustPan: pan,
        RequestNumber: 'drawn',
        NickName: 'LONGTERM 2',
        RegistrationDate: format(new Date(await page.evaluate(() => new Date().toDateString())), 'dd/MMM/yyyy'),
      },
    }),
  )

  await press(page, 'Done')
  await choose(page, 'UIUX_IPORegistration')
  // `MY SHARES` keeps row 0, so the new account is row 1. The empty `DpId` that was sent is listed
  // as a dash.
  await page.locator('#BenefDetails__DpId_1', { hasText: '-' }).waitFor()
  const remove = page.locator('#fgp_ipobenDtls_list_row_1 button')
  // Row 0 is ticked but the button of row 1 is pressed, so neither may be deleted.
  await page.check('#ipobenedtls__Select_0')
  await remove.click()
  await read(page, /Please tick/)
  await page.check('#ipobenedtls__Select_1')
  assert.equal(await page.isChecked('#ipobenedtls__Select_0'), false)
  const refusal = { msgHdr: { rslt: 'ERROR' } }
  // Both the deletion and the list that is fetched after it fail. The app cannot know the outcome
  // and says so; only 'Try again' shows that the row is still there.
  await sandbox('next', { interface: 'ipoBeneficiaryDelete_Req', body: refusal })
  await sandbox('next', { interface: 'ipoBeneficiarydetails_Req', body: refusal })
  await remove.click()
  await read(page, /delete this demat account.*LONGTERM 2/)
  await read(page, /may have gone through/)
  await read(page, /did not work/)
  await press(page, 'Try again')
  await remove.waitFor()
  await page.check('#ipobenedtls__Select_1')
  await remove.click()
  await read(page, /delete this demat account/)
  await read(page, /deleted/)
  await remove.waitFor({ state: 'hidden' })
  assert.deepEqual(
    (await atBank()).demats.map(({ NickName }) => NickName),
    ['MY SHARES'],
  )
})

test('without a PAN every row is refused, and the way past the menu too; without a demat account nobody applies', async () => {
  const page = await openMenu({}, 'requester')
  for (const screen of ['UIUX_IPORegistration', 'UIUX_IPOApply', 'UIUX_IPOOrderHistory'] as const) {
    await choose(page, screen)
    await read(page, /do not have your PAN/)
  }
  // Launches the screen directly, without its menu entry, so the refusal cannot hang on the click
  // alone.
  await page.evaluate(() => morvane.util.launchSubScreen('UIUX_IPORegistration', 'subLaunchDiv_col_col_div'))
  await read(page, /do not have your PAN/)
  await page.locator('#scr_UIUX_IPOMenu_main').waitFor()

  const other = await openMenu({}, 'single')
  await choose(other, 'UIUX_IPOApply')
  await read(other, /register a demat account/)
  // A failed lookup must be told in the bank's words, not mistaken for a customer without a demat
  // account.
  const errors = [{ errorCode: 'ESB-504', errorMessage: 'No word from the depository.' }]
  await sandbox('next', { interface: 'IPOApply', errors })
  await choose(other, 'UIUX_IPOApply')
  await read(other, /^No word from the depository/)
})

neverTwice({
  order: 'the registration of a demat account',
  reach: async () => {
    const page = await openMenu({ layout: 'phone' })
    await fill(page)
    await pick(page, 'populaterow_ul', savings)
    await press(page, 'Continue')
    await backAndOn(page, 'ipodetails_main_div', 'ClientId_inputbox')
    await askOtp(page)
    return page.getByRole('button', { name: 'Confirm', exact: true })
  },
  carriedBy: 'ConsumerValNProcess',
  // The reset bank already holds `MY SHARES`: one account counts as 0 registrations, two as 1, and
  // three would betray a repeated order.
  timesDone: async () => (await atBank()).demats.length - 1,
  repeatable: true,
  found: { by: 'Your demat accounts', as: 'LONGTERM 2' },
})

answerLost({
  order: 'the deletion of a demat account',
  reach: async () => {
    const page = await openMenu()
    await choose(page, 'UIUX_IPORegistration')
    await page.check('#ipobenedtls__Select_0')
    await page.click('#fgp_ipobenDtls_list_row_0 button')
    return page.locator('#popup_ok')
  },
  carriedBy: 'ipoBeneficiaryDelete',
  // Runs the other way: one account left is 0 deletions, none left is 1.
  timesDone: async () => 1 - (await atBank()).demats.length,
})
