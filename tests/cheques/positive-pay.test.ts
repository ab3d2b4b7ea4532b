/*
 * Follows the details of a cheque through positive pay: submitting, listing, changing and being
 * refused. The scenarios share `cheque` for the typed values and `send` for ticking the terms and
 * pressing the button, then look at the page, the sent body or the bank's records. The first
 * scenario builds on its own steps, since the record it submits is the one it later lists and
 * edits. The file ends by handing the submission to the shared check for repeated orders.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { format } from 'date-fns'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, pressBack, read } from '../app'
import { enter } from '../fields'
import { neverTwice } from '../orders'
import { accounts, launch, openRequest, user } from '../requests/requests'
import { arrived, press, wire } from '../steps'
import { bodies, chooseAccount } from './steps'

/**
 * Only the month and year come from the clock; the digits `15` pass through the pattern as they
 * are. In March 2025 this gives `15-Mar-2025`, the same day that the click on `15` in the calendar
 * picks.
 */
const chequeDate = format(new Date(), '15-MMM-yyyy')
const cheque = { dtChequeDate: chequeDate, txtChequeAmount: '100000', txtPayeeName: 'Ravi Kumar' }

/**
 * Can be called again after a refusal, because `check` leaves a ticked box ticked.
 */
async function send(page: Page): Promise<void> {
  await page.check('#chkTC')
  await press(page, 'Send the request')
}
const menu = (page: Page): Promise<void> => page.locator('#scr_UIUX_PositivePayMenu_main').waitFor()

test('the details of a cheque reach the bank with its whole amount, are listed, and can be changed', async () => {
  const page = await openRequest('UIUX_AddPositivePay')
  // The wait starts before the press, since a download that began earlier would be missed.
  const download = page.waitForEvent('download')
  await press(page, 'Download a sample cheque')
  assert.equal((await download).suggestedFilename(), 'SampleCheque.jpg')

  await chooseAccount(page, 'APP_AccountNo', accounts.open)
  await enter(page, { txtChequeNumber: '999999', ...cheque })
  await page.focus('#txtChequeAmount')
  await send(page)
  await read(page, /no cheque with this number/)
  // The date is emptied so that the one sent at the end can only come from the calendar.
  await enter(page, { txtChequeNumber: '000777', dtChequeDate: '' })
  await page.click('#dtChequeDate_ctrl_grp_div button')
  await page.locator('dialog.calendar').getByText('15', { exact: true }).click()
  await send(page)
  assert.equal(await page.innerText('#APP_ChequeNumber:visible'), '000777')
  // Serves twice: as the expected body, where the typed `100000` has become `100000.00`, and as
  // the base of the record that is edited further down.
  const msgBdy = {
    accountNumber: accounts.open,
    chequeNumber: '000777',
    chequeDate,
    chequeAmount: '100000.00',
    payeeName: 'Ravi Kumar',
    payeePhoneNumber: '',
    action: 'NEW',
    chequeIssuePurpose: '',
  }
  assert.equal((await bodies('addPositivePay')).at(-1), wire({ getCCChequeBookDetailsReq: { msgBdy, msgHdr: {} } }))
  await press(page, 'Done')
  await menu(page)

  await launch(page, 'UIUX_ViewPositivePay')
  await press(page, 'Show cheques')
  assert.match(
    await page.innerText('#btnEdit_0:visible'),
    new RegExp(`Ravi Kumar.*000777.*₹1,00,000.00.*${chequeDate}`, 's'),
  )
  await page.click('#btnEdit_0')
  assert.equal(await page.innerText('#txtChequeAmount:visible'), '₹1,00,000.00')
  await page.click('#buttonRow2_main_div button')
  await chooseAccount(page, 'accountno', accounts.current)
  await press(page, 'Show cheques')
  await page.locator('#noPositivePayData_main_div').waitFor()
  await chooseAccount(page, 'accountno', accounts.open)
  // Choosing another account must take the notice away by itself, before the cheques are asked for
  // again.
  assert.equal(await page.isVisible('#noPositivePayData_main_div'), false, 'it was said of another account')

  // The edit form takes its mode and record from the app's stored content, so both must be there
  // before the screen is launched. The record is passed as an argument because a function run in
  // the page cannot see variables of the test.
  await page.evaluate(
    (record) => {
      morvane.app.storeContent('PPACTION', 'EDIT')
      morvane.app.storeContent('PPDATA', JSON.stringify(record))
    },
    { ...msgBdy, chequeAmt: '1,00,000.00' },
  )
  await launch(page, 'UIUX_AddPositivePay')
  await allAnswered(page)
  // Sent exactly as stored: `1,00,000.00` must count as the same amount, or the form would take an
  // untouched record for a changed one.
  await send(page)
  await read(page, /not changed anything/)
  await enter(page, { txtChequeAmount: '500' })
  await send(page)
  await page.locator('#APP_ChequeNumber:visible').waitFor()
  // A single entry proves that the edit replaced the record instead of adding a second one.
  assert.deepEqual(
    (await atBank(user)).positivePay.map(({ chequeAmt }) => chequeAmt),
    ['500.00'],
  )
})

test('a cheque that is paid or stopped is refused, and what was typed of it stays', async () => {
  const page = await openRequest('UIUX_PositivePayMenu', { layout: 'phone' })
  await press(page, 'Submit cheque details (positive pay)')
  await chooseAccount(page, 'APP_AccountNo', accounts.open)
  await enter(page, cheque)
  await allAnswered(page)
  for (const [txtChequeNumber, refusal] of [
    ['000101', /has been paid already/],
    ['000102', /has been stopped/],
  ] as const) {
    // Only the number is typed anew. Amount, payee and date were entered once before the loop, so
    // the second refusal is reached only if the first left them in place.
    await enter(page, { txtChequeNumber })
    await send(page)
    await read(page, refusal)
  }
  await pressBack(page)
  await menu(page)

  // Where pages move, the old one is still there when the new one is. What its field checks concerns nobody any more.
  await page.emulateMedia({ reducedMotion: 'no-preference' })
  await press(page, 'Submit cheque details (positive pay)')
  // Leaves the field with an unfinished number still in focus, so its check falls into the change
  // of pages and must not disturb the arrival at the menu.
  await page.locator('#txtChequeNumber').pressSequentially('12')
  await pressBack(page)
  await arrived(page, 'UIUX_PositivePayMenu')
})

neverTwice({
  order: 'a submission of cheque details',
  reach: async () => {
    const page = await openRequest('UIUX_AddPositivePay')
    await chooseAccount(page, 'APP_AccountNo', accounts.open)
    await enter(page, { txtChequeNumber: '000777', ...cheque })
    await page.check('#chkTC')
    return page.locator('#APP_ButtonRow1_navbar_ul button').first()
  },
  carriedBy: 'addPositivePay',
  // Counts the records at the bank, so a repeat shows up whatever the page says.
  timesDone: async () => (await atBank(user)).positivePay.length,
  shows: (page) => page.getByText('Look at your submitted cheque details').waitFor(),
  repeatable: true,
  found: { by: 'Submitted cheque details', as: '777' },
})
