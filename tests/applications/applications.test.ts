/*
 * Plays a visitor who applies for an account without signing in, and looks applications up by
 * number. An application goes out in two steps: the form sends CreateLead, and the OTP step then
 * confirms it. The journeys need the reset before each test, because a repeated application is
 * refused and the leads at the bank are counted.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, openApp, pressBack, read, sandbox, sent } from '../app'
import { enter, isRefused, typeByKeys } from '../fields'
import { answerLost } from '../orders'
import { typeOtp } from '../steps'

beforeEach(() => sandbox('reset'))

async function fillIn(page: Page, form: 'Savings' | 'Deposits'): Promise<void> {
  await page.click(`[data-opens=UIUX_Apply${form}]`)
  // The product's name arrives after the form has opened; typing starts once it is there.
  await page.waitForSelector('#product_name:not(:empty)')
  await page.fill('#fname', 'Asha')
  await page.fill('#lname', 'Kamath')
  await page.fill('#mobileno', '919900112233')
}
const apply = (page: Page): Promise<void> => page.click('#detailapply_btnrow_navbar_ul button >> nth=0')
const confirm = (page: Page): Promise<void> => page.click('#confirmbtnow_btn_navbar_ul button >> nth=0')
async function giveOtp(page: Page, digits: string): Promise<void> {
  await typeOtp(page, digits)
  await confirm(page)
}

async function assertApplied(prdctId: string, cstmFld: object): Promise<void> {
  const names = { frstNm: 'Asha', mdlNm: '', lstNm: 'Kamath', rqstIdentifier: 'Asha' }
  const routing = { lyOutId: '102139', phnNb: '919900112233', prdctId, rtngId: '3', stsCdId: '100002' }
  const lead = { cmpgnId: '39', ...names, ...routing, cstmFlds: { cstmFld }, actnIntdTp: 'Flow' }
  const expected = {
    GenOTP: { mobile: '919900112233', emailid: '' },
    RequestJson: { createDigiLeadRequest: { msgBdy: { createLeadReq: [lead] }, msgHdr: 0 } },
  }
  // The header is set to 0 on both sides, so its content is not compared. The rest is compared as
  // text: the order of the fields counts too, and callers must spread them in the order sent.
  const plain = (body: unknown): string =>
    JSON.stringify(body, (key, value: unknown) => (key === 'msgHdr' ? 0 : value), 1)
  assert.equal(plain((await sent('CreateLead')).at(-1)?.body), plain(expected))
}
const person = { custTp: '2', custCtgry: 'Individual' }
const source = { srcOfLd: '11', othrSrcOfLd: 'Website' }

test('a visitor applies for a savings account, once, and tracks the application', async () => {
  const page = await openApp()
  await page.click('[data-opens=UIUX_ApplyNow]')
  await fillIn(page, 'Savings')
  // In 2025 this types 1/1/2007, which makes an applicant of 18 on any day of that year. The form
  // then has to show one more row.
  await typeByKeys(page, { dob: `1/1/${new Date().getFullYear() - 18}` })
  await page.waitForSelector('#custgaurow_sec_row_div')
  // The day comes first and the short year is completed: 5/3/90 becomes 05-Mar-1990, and goes to
  // the bank as 1990-03-05.
  await enter(page, { dob: '5/3/90' })
  assert.equal(await page.inputValue('#dob'), '05-Mar-1990')
  // Only the next answer is empty. The second press of the same button gets the bank's usual one
  // and reaches the OTP.
  await sandbox('next', { interface: 'CreateLead', body: {} })
  await apply(page)
  await read(page, /could not answer/)
  assert.equal(await page.isVisible('#otp1'), false, 'no OTP step without a reference')
  await apply(page)
  await page.locator('#otp1:visible').waitFor()
  await pressBack(page)
  await page.locator('#fname:visible').waitFor()
  assert.equal(await page.inputValue('#fname'), 'Asha', 'the back key leads from the OTP to the form')
  await apply(page)
  // A wrong code leaves the step open, so the right one can follow without another application.
  await giveOtp(page, '111111')
  await read(page, /OTP/)
  await giveOtp(page, '123456')
  const number = await page.innerText('#leadId:visible')
  await assertApplied('1001', { ...person, acctTp: '1', dob: '1990-03-05', panNb: '', entyTp: 'Individual', ...source })

  await page.click('#donebtnow_btn_navbar_ul button')
  // The same details once more: the refusal comes after the OTP, not at the form.
  await fillIn(page, 'Savings')
  await apply(page)
  await giveOtp(page, '123456')
  await read(page, /already applied/)

  await page.evaluate(() => morvane.util.launchScreen('UIUX_LOGIN'))
  await page.click('[data-opens=UIUX_AppStatus]')
  await page.fill('#refno', '42')
  await page.click('#requestrow_main_div .actions button')
  await isRefused(page, /No application has this number/)
  await page.fill('#refno', number)
  await page.click('#requestrow_main_div .actions button')
  // The applicant appears by initials only. [^]* runs across line breaks, so name, product and
  // date may stand on separate lines, but in this order.
  assert.match(await page.innerText('#srdetails_main_div:visible'), /A\. K\.[^]*SAVINGS REGULAR[^]*\d\d-\w{3}-\d{4}/)
})

answerLost({
  order: 'an application',
  reach: async () => {
    const page = await openApp({ layout: 'phone' })
    await page.click('[data-opens=UIUX_ApplyNow]')
    await fillIn(page, 'Deposits')
    await page.check('#ldacctype_option_yes')
    await apply(page)
    // On the phone the code gets into its box without being typed here. The button is handed back
    // unpressed, since its press sends the order whose answer is to be lost.
    await page.waitForFunction(() => document.querySelector<HTMLInputElement>('.open #otpbox')?.value === '123456')
    await allAnswered(page)
    await assertApplied('3001', { ...person, ...source, acctTp: '2', dob: '', panNb: '', entyTp: 'Individual' })
    return page.locator('#confirmbtnow_btn_navbar_ul button').first()
  },
  carriedBy: 'NewApplyNow',
  // Two leads are left out of the count: a list of 3 means that the application was made once.
  timesDone: async () => (await sandbox<{ leads: object[] }>('look', {})).leads.length - 2,
  says: /may have it/,
  shows: (page) => page.waitForSelector('#scr_UIUX_ApplyNow_main'),
  leaves: true,
})

test('a number with several applications lists them, and a row shows its own', async () => {
  const page = await openApp({ layout: 'phone' })
  await page.click('[data-opens=UIUX_AppStatus]')
  await page.fill('#refno', '5100100')
  await page.click('#requestrow_main_div .actions button')
  // The number asked for is not the one shown: 5100100 brings the list, and this row opens
  // 5100102.
  await page.click('#fgp_lead_list_row_1 button')
  assert.equal(await page.innerText('#leadRefNo'), '5100102')
  assert.match(await page.innerText('#leadCreatedOn'), /^\d\d-\w{3}-\d{4}$/)
})
