/*
 * Feeds the app awkward bank answers and checks what the customer ends up with. Answers are queued
 * in the sandbox before the step that asks for them, and the sandbox is reset before each test so
 * that one test does not disturb the next. The cases run from lists shrunk to a single record,
 * through refusals wrapped in a success, to an app function that throws in the middle of a login.
 */
import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import {
  allAnswered,
  expectError,
  isFree,
  openApp,
  read,
  sandbox,
  sent,
  signIn,
  speakInOtherWords,
  told,
} from '../../app'
import { landed, openKeypad, press, signInOnWeb } from '../../login/pages'

await speakInOtherWords(false)

beforeEach(() => sandbox('reset', {}))

/** From now on a list of one comes as its record, an empty one as null, and so does an empty text. */
async function sparingBank(page: Page): Promise<void> {
  // JSON.stringify calls this from the outside in, so the members of an unwrapped record are
  // treated as well: { account: [{ day: '' }] } turns into { account: { day: null } }. An empty
  // list needs the ?? null, since undefined would drop the property altogether.
  const spare = (_name: string, value: unknown): unknown =>
    Array.isArray(value) && value.length < 2 ? (value[0] ?? null) : value === '' ? null : value
  await page.route('**', async (route) => {
    // Other requests need not be answered with JSON, and response.json() would fail on them.
    if (route.request().method() !== 'POST') return route.continue()
    const response = await route.fetch()
    await route.fulfill({ response, body: JSON.stringify(await response.json(), spare) })
  })
}
const statement = (msgBdy: unknown): Promise<unknown> =>
  sandbox('next', {
    interface: 'getDigiAccountStatement',
    body: { getDigiAccountStatementResponse: { msgHdr: { rslt: 'OK' }, msgBdy } },
  })

test('a list of one written as its record, and none as null, still lead to account and transactions', async () => {
  const page = await openApp()
  // Has to stand before the login, whose own answers are to be shrunk too.
  await sparingBank(page)
  await sandbox('next', { interface: 'LastLoginTs_Query', body: { tbWexaLastLogin: [] } })
  await signInOnWeb(page, 'single')
  await allAnswered(page)
  assert.equal(await page.locator('#popup_container').count(), 0)
  assert.deepEqual(
    await page.evaluate(() => [gCustomerContext.name, gCustomerContext.SavingsAccount.length, glLastLoginTs]),
    ['Kavitha Reddy', 1, ''],
  )

  await statement({ account: [{ description: 'RENT', transactionAmount: '9000', bookingDateTime: null }] })
  await page.click('#recentTransc_btn')
  await page.click('#recentTransc_btn')
  await page.locator('#fgp_recent_trans_ul > li', { hasText: /RENT[\s\S]*9,000\.00/ }).waitFor()
  await allAnswered(page)
})

test('a statement without a body is told; an empty list is a list', async () => {
  const page = await openApp()
  await signIn(page)
  const outcomes = []
  // An account that is null still counts as no statement; just the empty list yields 'listed'.
  for (const msgBdy of [{}, 'null', { account: null }, { account: [] }]) {
    await statement(msgBdy)
    outcomes.push(
      await page.evaluate(
        async () =>
          (await (halvernKit as { askStatement: (id: string) => Promise<{ outcome: string }> }).askStatement('1'))
            .outcome,
      ),
    )
  }
  assert.deepEqual(outcomes, ['none', 'none', 'none', 'listed'])
})

test('a summary refused inside a success stops a login with its reason, and keeps a known customer', async () => {
  const page = await openApp()
  const getCustomer360SummaryRep = {
    msgHdr: { rslt: 'ERROR', error: { cd: 'E9', rsn: 'The core system is closed' } },
    msgBdy: null,
  }
  await sandbox('next', { interface: 'CustViewDashboard', body: { Cust36resp: { getCustomer360SummaryRep } } })
  await signInOnWeb(page, 'resident')
  assert.equal(await told(page), 'The core system is closed')
  await signInOnWeb(page, 'resident')
  await page.locator('#homeMoney').waitFor()

  const known = (): Promise<unknown> =>
    page.evaluate(() => [gCustomerContext.customerno, gCustomerContext.SavingsAccount])
  const before = await known()
  // The customer is known by now, so neither a refusal nor an OK with an empty body may overwrite
  // number and accounts.
  for (const answer of [getCustomer360SummaryRep, { msgHdr: { rslt: 'OK' }, msgBdy: {} }]) {
    await sandbox('next', { interface: 'Customer360SummaryView', body: { getCustomer360SummaryRep: answer } })
    await page.evaluate(() => morvane.app.getCustomer360Service())
    await allAnswered(page)
    assert.deepEqual(await known(), before)
  }
  // Both requests did go out, so the unchanged customer is not the result of a skipped call.
  assert.equal((await sent('Customer360SummaryView')).length, 2)
})

test('a handler that throws frees the page and says so; the customer signs in once more', async () => {
  const page = await openKeypad('single')
  expectError(page, /cannot read this/)
  await page.evaluate(() => {
    const { app } = morvane
    const { getLastLoginTs } = app
    // The original goes back before the throw, so the first login fails and the second, with the
    // same digits, runs normally.
    app.getLastLoginTs = () => {
      app.getLastLoginTs = getLastLoginTs
      throw new Error('The handler cannot read this')
    }
  })
  await press(page, '2580')
  await read(page, /check whether it went through/)
  await isFree(page)
  await press(page, '2580')
  await landed(page)
})
