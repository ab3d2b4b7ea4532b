/*
 * Checks what a customer is told about requests and deliveries under way, signed in or not. Where
 * a later stage is wanted, a test files cases, changes them at the sandbox bank and makes the page
 * ask again. fileCases gives back the numbers in the order of the codes, and the tests follow
 * their cases by these.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, changeAtBank, openApp, sandbox, sent } from '../app'
import { isRefused } from '../fields'
import { arrive, fileCases, launch, user } from '../requests/requests'
import { pick, press } from '../steps'

/**
 * allInnerTexts does not wait, so without the wait for a first number a list that is still loading
 * would come back empty.
 */
async function listed(page: Page): Promise<string[]> {
  await page.locator('.srID:visible').first().waitFor()
  return page.locator('.srID:visible').allInnerTexts()
}

test('each list shows its own requests, and only an open ticket offers the call', async () => {
  const page = await arrive()
  const [own, closed, open] = await fileCases(page, '1:305:897', '50:309:919', '50:309:917')
  // The open ticket keeps the time of its filing and is the newest; 5 March and 4 March come after
  // it. The full list is therefore expected as open, closed, own.
  const cases = {
    [closed!]: { status: 'Closed', opened: '2025-03-05T10:00:00' },
    [own!]: { opened: '2025-03-04T10:00:00' },
  }
  await changeAtBank({ user, cases })

  await sandbox('next', { interface: 'getDigiCaseList', drop: true })
  await launch(page, 'UIUX_ServiceReqStatus')
  await press(page, 'Try again')
  assert.deepEqual(await listed(page), [open, closed, own])
  // The dots follow the same order: green for the closed case, blue for the other two.
  assert.deepEqual(
    await page.locator('.tracked .dot:visible').evaluateAll((dots) => dots.map((dot) => dot.className)),
    ['dot blue', 'dot green', 'dot blue'],
  )

  await launch(page, 'UIUX_DIYServiceReqStatus')
  assert.deepEqual(await listed(page), [own])
  assert.equal(await page.innerText('#cs__opnDt_0'), '04-Mar-2025')
  assert.equal(await page.innerText('#cs__ctgry_0'), 'Request 1:305:897')

  await launch(page, 'UIUX_AssistedServiceReqStatus')
  assert.deepEqual(await listed(page), [open, closed])
  // A click fails when its locator matches more than one button, so a single ticket offers the
  // call; the number in the token request shows that it is the open one.
  await page.locator('.iframecallbtn:visible').click()
  await page.locator('#iframeurl').waitFor()
  assert.match(JSON.stringify(await sent('getDigiOrluneJWTToken')), new RegExp(open!))
})

test('a joint holder tracks the own card and the cheque book, and the list names its account', async () => {
  const page = await arrive({ layout: 'phone' }, 'joint')
  const { accounts } = await atBank('joint')
  const joint = accounts.find(({ relation }) => relation === 'JOF')!.id
  await launch(page, 'UIUX_TrackChqBkDebitCrdStatus')
  await pick(page, 'CBR_AccountNo_opener', joint)
  await pick(page, 'CBR_DispatchFlag_opener', 'Both')
  await press(page, 'Show the status')
  await page.locator('.tracked:visible').first().waitFor()
  // Anything beyond the card and the cheque book lands in more, which must stay empty.
  const [card, book, ...more] = await page.locator('.tracked:visible > p').allInnerTexts()
  assert.match(card!, /^Your Debit Card has been dispatched via Kestrel Post courier vide POD # \d+ on /)
  assert.match(book!, /^Your Cheque Book has been returned to the bank with Reason Door locked\. /)
  assert.deepEqual(more, [])

  // Choosing another account must not relabel the result on show: trackedAccount still names the
  // joint account until the status is asked for again.
  await pick(page, 'CBR_AccountNo_opener', accounts.find(({ product }) => product.name.startsWith('CURRENT'))!.id)
  await allAnswered(page)
  assert.equal(await page.innerText('#trackedAccount'), joint)
  await press(page, 'Show the status')
  await page.locator('.empty:visible', { hasText: /no delivery of this type/ }).waitFor()
  await pick(page, 'CBR_DispatchFlag_opener', 'Debit Card')
  assert.equal(await page.isVisible('#Status_col_div'), false, 'it was said of another type')
})

test('an ordered cheque book is in preparation until its case is closed', async () => {
  const page = await arrive()
  const [order] = await fileCases(page, '72:73:74')
  await launch(page, 'UIUX_TrackChqBkDebitCrdStatus')
  await press(page, 'Show the status')
  await page.getByText('Your Cheque Book request is in progress').waitFor()
  // Closing the case is the only change, and it turns the text from in progress to dispatched.
  await changeAtBank({ user, cases: { [order!]: { status: 'Closed' } } })
  await press(page, 'Show the status')
  await page.getByText('Your Cheque Book has been dispatched').waitFor()
})

test('a request is tracked by its number from the sign-in page', async () => {
  const [number] = await fileCases(await arrive(), '1:305:897')
  // This is a second, freshly opened app in which nobody signs in; only the number is carried over
  // from the first.
  const page = await openApp()
  await page.click('[data-opens="UIUX_TrackPendingStatus"]')
  // The bank can give more than one reason, and both have to be shown, joined by a space.
  const msgHdr = { rslt: 'ERROR', error: [{ rsn: 'First.' }, { rsn: 'Second.' }] }
  await sandbox('next', { interface: 'TrackSRInt1', body: { getDigiCaseResponse: { msgHdr } } })
  await page.fill('#msgBdy_1__csId', 'SR1')
  await press(page, 'Show the status')
  await isRefused(page, /First\. Second\./)
  assert.equal(await page.inputValue('#msgBdy_1__csId'), 'SR1', 'it stays, to be corrected')

  await page.fill('#msgBdy_1__csId', number!)
  await press(page, 'Show the status')
  assert.equal(await page.locator('#csRp__sts:visible').innerText(), 'Open')
  assert.match(await page.innerText('#csRp__rprtdDt'), /^\d\d-[A-Z][a-z]{2}-\d{4} \d\d:\d\d:\d\d$/)
})
