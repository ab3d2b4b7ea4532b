/*
 * Holds the data and steps that the GST payment tests share. A test fills the form with
 * typeChallan or upload, goes on with toOtp and presses the last button itself. orderFor and
 * timesPaid then give it something to compare with, and both ask the bank anew on each call.
 */
import type { Page } from 'playwright-core'
import { address, atBank } from '../app'
import { pick, press, typeOtp } from '../steps'
import { current } from '../transfers/transfers'

export const contact = { mobile: '919845012345', email: 'books+gst@rao-traders.example' }
export const [first, second, expired] = ['26122900000011', '26122900000022', '26122900000099']

export async function typeChallan(page: Page, cpin: string, amount: string): Promise<void> {
  await pick(page, 'AccNogst_opener', current)
  // The keys are the ids of the fields, so they must change together with the form. The CPIN goes
  // into both cpin and recpin, as the form compares the two.
  const typed = { cpin, recpin: cpin, amount, mobile: contact.mobile, emailId: contact.email, remarks: 'December' }
  for (const [id, text] of Object.entries(typed)) await page.fill(`#${id}`, text)
  await page.check('#Checkboxtermsmb')
}

/** Gives a row one of the sandbox's own challans. */
export async function upload(page: Page, row: number, cpin: string, amount: number): Promise<void> {
  const challan = await fetch(`${address}/sandbox/challans?amount=${amount}&cpin=${cpin}`)
  const buffer = Buffer.from(await challan.arrayBuffer())
  await page.setInputFiles(`#fileBrowseBtn_${row}`, { name: 'challan.pdf', mimeType: 'application/pdf', buffer })
}

export async function toOtp(page: Page): Promise<void> {
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  // Typing waits until the page says that the code was sent.
  await page.locator('.code-sent', { hasText: /OTP/ }).waitFor()
  await typeOtp(page)
}

/**
 * A payment has the CPIN as its payee, so a challan that was paid twice gives 2.
 */
export const timesPaid = async (cpin: string): Promise<number> =>
  (await atBank()).gstPayments.filter(({ transfer }) => transfer.to === cpin).length

/** The order for one challan from the current account, field for field. */
export async function orderFor(cpin: string, amt: string): Promise<object> {
  // pmtDesc ends in December, the remark that the payment tests type, so a test with another
  // remark would need another description. The amount stands in lmt as well as in amt.
  const { email, mobile, accounts } = await atBank()
  const initiateOrderReq = {
    txnId: 'UNIQUE_TXN_REF_NO',
    dbtrAcctId: current,
    cdtrAcctId: cpin,
    acctNm: 'GST',
    amt,
    sndrIfsc: accounts.find(({ id }) => id === current)!.branch.ifsc,
    ccy: 'INR',
    txnTp: 'NEFT',
    pmtMd: 'NON_RECURRING',
    pmtTyp: 'BANK',
    pmtDesc: 'CGSTIGSTCESSSGSTDecember',
    cstId: '1',
    onDt: 'TXN_DATE',
    finInstnId: 'RBIS0GSTPMT',
    bnfcryNm: 'GST',
    lmt: amt,
    acctTp: '10',
    sndrNty: '1',
    emailAdr: email,
    mobileNo: contact.mobile,
    emailID: contact.email,
    mobNb: mobile,
  }
  return { initiateDigiOrderRequest: { msgBdy: { initiateOrderReq }, msgHdr: {} } }
}
