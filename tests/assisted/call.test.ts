import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, atBank, changeAtBank, read, sandbox, sent } from '../app'
import { choose, wire } from '../cards/cards'
import { accounts, agree, arrive, hasLeft, launch, user } from '../requests/requests'
import { press } from '../transfers/transfers'
import { paper, prove, uploads } from './assisted'

const screen = 'UIUX_Assisted_SignatureChangeRequest'

async function filed(): Promise<Page> {
  const page = await arrive()
  await page.clock.install()
  await launch(page, screen)
  await choose(page, 'BCC_AccountNo', accounts.open)
  await prove(page)
  await agree(page)
  await page.locator('.iframecallbtn').waitFor()
  return page
}

async function call(page: Page): Promise<void> {
  await press(page, 'Initiate Video Call')
  await page.frameLocator('#iframeurl').getByText('Signature Change Request').waitFor()
}

async function aMinuteLater(page: Page): Promise<void> {
  await page.clock.fastForward(60_000)
  await allAnswered(page)
}

test('a call keeps the session alive, and ends when the officer closes the ticket', async () => {
  const page = await filed()
  const { number: UCIC } = await atBank(user)
  const { open: accountId } = accounts
  const sbjct = 'Signature Change Request'
  const addDocRq = [
    paper('Passport', `Passport_${accountId}_time_0.pdf`, 'front.pdf', `Addition of document for ${sbjct}`),
  ]
  assert.deepEqual(await uploads(), [
    wire({ UCIC, sbjct, addInfo: `AC.NO - ${accountId}, ID Proof -  Passport`, addDocRq, accountId }),
  ])

  await page.route('**/configure.php', (route) => route.fulfill({ status: 204 }), { times: 1 })
  await press(page, 'Initiate Video Call')
  await read(page, /cannot be reached/)
  await call(page)
  for (let minute = 0; minute < 6; minute += 1) await aMinuteLater(page)
  const officer = page.frameLocator('#iframeurl')
  await officer.getByRole('button').click()
  await officer.getByText('has closed the ticket').waitFor()
  await aMinuteLater(page)
  await page.locator('#BCC_CallSuccess_main_div').waitFor()
  assert.equal(await page.locator('#iframeurl').count(), 0)
  await aMinuteLater(page)
  assert.equal((await sent('getOrluneTicketStatus')).length, 7)
})

test('ending a call releases the camera before the bank answers, and an open ticket is not completed', async () => {
  const page = await filed()
  await call(page)
  await sandbox('next', { interface: 'getOrluneTicketStatus', body: [] })
  const framesLeft = await page.evaluate(() => {
    document.querySelector<HTMLElement>('.iframeclosebtn')!.click()
    return document.querySelectorAll('#iframeurl').length
  })
  assert.equal(framesLeft, 0)
  await hasLeft(page, screen)
})

test('a ticket that closes after the customer has left changes no other request', async () => {
  const page = await filed()
  await call(page)
  await launch(page, 'UIUX_Assisted_ODagainstFD')
  await changeAtBank({ user, cases: { [(await atBank(user)).cases[0]!.id]: { status: 'Closed' } } })
  await aMinuteLater(page)
  await page.waitForFunction(() => statInterval === '')
  assert.deepEqual(
    [await page.isVisible('#BCC_DetailsRow_main_div'), await page.isVisible('#BCC_CallSuccess_main_div')],
    [true, false],
  )
})
