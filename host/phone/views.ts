/*
 * Shows what the app wants opened outside itself: partner pages in frames, drafts of mail and
 * messages, a call and a date picker, each on a sheet, while web addresses go to the browser. Open
 * pages are remembered by name, so that a separate close call can find its sheet. A draft ends in
 * a status, sent or discarded, that tells which way the person left the sheet.
 */
import { callPage, operation, readOrder } from '../common/answer'
import { openInBrowser } from '../common/open-address'
import type { AndroidBridge } from '../contract'
import { choose, line, sheet } from './sheet'

/** Pages above the app, each under its name, and the phone's own apps: dialler, mail, messages. */
const open = new Map<string, HTMLDialogElement>()
const webView = 'Web view'

function showPage(name: string, address: string): Promise<object> {
  return new Promise((resolve) => {
    const frame = document.createElement('iframe')
    frame.src = address
    frame.title = 'Partner page'
    frame.referrerPolicy = 'no-referrer'
    // Scripts and forms work, but without `allow-same-origin` the page gets an origin of its own
    // and cannot reach the app's document or storage.
    frame.setAttribute('sandbox', 'allow-forms allow-scripts')
    Object.assign(frame.style, { width: '100%', height: 'calc(100% - 56px)', border: '0' })
    open.set(
      name,
      sheet(name, [frame], () => {
        // Whichever way the sheet was closed, its name is forgotten here and the waiting call gets
        // its answer.
        open.delete(name)
        resolve({ status: 'closed' })
      }),
    )
  })
}

function closePage(name: string, text: string): void {
  // If no page of this name is open, nothing closes, yet the success callback is called all the
  // same.
  open.get(name)?.close()
  callPage(readOrder(text)?.successCallback, {})
}

/** Shows what the app has written before the customer sends it. */
async function draft(title: string, fields: Readonly<Record<string, unknown>>): Promise<object> {
  const lines = Object.entries(fields).map(([name, value]) => line(`${name}: ${String(value ?? '').trim()}`))
  // Closing the sheet gives undefined, so the draft counts as discarded.
  const isSent = await choose(title, [['Send', true]], lines)
  return { status: isSent ? 'sent' : 'discarded' }
}

async function pickDate(id: string): Promise<void> {
  const day = Object.assign(document.createElement('input'), { type: 'date', className: 'input' })
  day.setAttribute('aria-label', 'Date')
  const isSet = await choose('Date', [['Set', true]], [day])
  const input = document.getElementById(id)
  // Nothing is written if the sheet was closed, no day was entered or the id belongs to no input.
  if (!isSet || !day.value || !(input instanceof HTMLInputElement)) return
  input.value = day.value
  // Setting `value` from code fires no event, so the page is told here; bubbling lets listeners
  // further up hear it too.
  input.dispatchEvent(new Event('change', { bubbles: true }))
}

export const views: Partial<AndroidBridge> = {
  launchWebview: operation(({ URL: address }) => showPage(webView, String(address))),
  closeWebview: (text) => closePage(webView, text),
  multiviewOpen: operation(({ id, launchPage }) => {
    // Not awaited: the app is answered at once, whereas `launchWebview` answers only when its page
    // closes.
    void showPage(String(id), String(launchPage))
    return {}
  }),
  multiviewClose: (text) => closePage(String(readOrder(text)?.id), text),
  openBrowser: operation(async ({ url }) => {
    const address = String(url)
    // If the first attempt reports no success, a sheet offers the address, and the person's press
    // makes a second attempt.
    if (!openInBrowser(address) && (await choose('Browser', [[`Open ${address}`, true]]))) openInBrowser(address)
    return {}
  }),
  makePhoneCall: (number) => void sheet(`Calling ${number}`, [line(`Calling ${number} …`)], () => {}),
  launchEmail: operation(({ recipientMailId, ccIdList, subject, body, filePaths }) =>
    draft('Mail', {
      To: recipientMailId,
      Copy: ccIdList,
      Subject: subject,
      Text: body,
      ...(Array.isArray(filePaths) && { Attached: filePaths.join(', ') }),
    }),
  ),
  startDatePicker: (id) => void pickDate(id),
  sendSms: operation(({ phoneNo, message }) => draft('Message', { To: phoneNo, Text: message })),
}
