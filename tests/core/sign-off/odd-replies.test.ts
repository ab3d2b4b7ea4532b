/*
 * Checks that an order whose answer makes no clear sense ends as unknown and cannot be confirmed a
 * second time. Three roads differ in the interface that carries the order and in the digits the
 * customer enters. For each answer the test prepares an order, queues the answer, starts the
 * confirmation, enters the digits where the road has a box, and reads the message and the outcome.
 * The bank's own count at the end shows that the orders were carried out.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import type { Arranged } from '../../../bank/arranged'
import type { SignOffBenchOps } from '../../../scripts/app/bench/UIUX_SignOffBench'
import { expectError, openApp, sandbox, signIn, told } from '../../app'

/**
 * The interface is left out because the same answers go over each road; it is added when an answer
 * is queued.
 */
type Answer = Omit<Arranged, 'interface'>
const failure = (errorCode: string): Answer => ({ errors: [{ errorCode, errorMessage: 'Try later.' }] })
const result = (trialOrderResponse: unknown): Answer => ({ body: { trialOrderResponse } })
const done = { trialOrderResponse: { msgHdr: { rslt: 'OK' } } }
/**
 * JSON texts that are valid but hold no plain object; each becomes the body of an answer whose
 * header says success.
 */
const noRecord = ['""', '"null"', '"OK"', '[]', '7', 'true']

/** What a bank may answer although it has carried the order out. */
const odd: readonly Answer[] = [
  { drop: true },
  { garbled: '<html>Gateway Time-out</html>' },
  { garbled: 'null' },
  { garbled: '"OK"' },
  { garbled: '{"morvaneHeader":"success"}' },
  ...noRecord.map((body) => ({ garbled: `{"morvaneHeader":{"status":"success"},"morvaneBody":${body}}` })),
  failure('ESB-504'),
  failure(''),
  failure('other'),
  failure('constructor'),
  { errors: [] },
  { body: {} },
  { body: { OTPValServiceResponse: null, FRSauthenticationResp: 'null' } },
  result({ msgHdr: null }),
  result({ msgHdr: { rslt: 'PENDING' }, msgBdy: { reference: 'T1' } }),
  result({ msgHdr: { rslt: 'OK' }, msgBdy: { reference: 'null' } }),
  { garbled: '{"morvaneHeader":{"status":"failure"},"morvaneErrors":[null]}' },
  { body: { ...done, OTPValServiceResponse: { status: 'False' } } },
  { body: { ...done, FRSauthenticationResp: { FRSauthStatus: false } } },
  { body: { FRSauthenticationResp: { FRSauthStatus: 'PENDING' } } },
  { ...failure('REX_0'), body: done },
  { ...failure('CLOSED'), body: done },
]
/**
 * Only roads with digits have a box, and the test tells them apart by that key.
 */
const roads = [
  { road: 'otp', carriedBy: 'ConsumerValNProcess', box: '#otpbox', digits: '123456' },
  { road: 'mpin', carriedBy: 'validateMpinFRS', box: '#mpin1', digits: '2580' },
  { road: 'unsigned', carriedBy: 'TrialUnsigned' },
] as const

async function openBench(): Promise<Page> {
  const page = await openApp({ layout: 'phone' })
  await signIn(page)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_SignOffBench'))
  await page.locator('#byOtp').waitFor()
  return page
}
const prepare = (page: Page, road: (typeof roads)[number]['road']): Promise<unknown> =>
  page.evaluate((road) => (morvane.app as unknown as SignOffBenchOps).prepareTrial(road), road)
/**
 * Gives undefined when confirmTrial returns nothing, which is how the tests see that an order is
 * gone.
 */
const confirm = (page: Page): Promise<string | undefined> =>
  page.evaluate(async () => (await (morvane.app as unknown as SignOffBenchOps).confirmTrial())?.outcome)
const send = (page: Page): Promise<void> =>
  page.evaluate(() => (morvane.app as unknown as SignOffBenchOps).confirmSignOff())

for (const { road, carriedBy, ...entry } of roads) {
  test(`whatever odd the bank answers to an order (${road}), its outcome is unknown and it is gone`, async () => {
    await sandbox('reset')
    const page = await openBench()
    for (const answer of odd) {
      await prepare(page, road)
      await sandbox('next', { interface: carriedBy, act: 'at once', ...answer })
      // Not awaited yet, because the digits have still to be entered and the message read.
      const ending = confirm(page)
      if ('box' in entry) {
        await page.click(entry.box)
        // fill would put all four MPIN digits into the first box, so they are typed as keystrokes.
        if (road === 'otp') await page.fill(entry.box, entry.digits)
        else await page.keyboard.type(entry.digits)
        await send(page)
      }
      assert.match(await told(page), /may have gone through/, JSON.stringify(answer))
      // The elements are awaited from left to right, so the second confirmation starts after the
      // first has ended.
      assert.deepEqual([await ending, await confirm(page)], ['unknown', undefined], JSON.stringify(answer))
    }
    // One order for each answer: an order sent twice would make the count too high.
    assert.equal((await sandbox<BankRecords>('look', {})).trialOrders, odd.length)
  })
}

test('an order is gone when the bank does not wait for its OTP, and when the reading of its answer breaks off', async () => {
  await sandbox('reset')
  const page = await openBench()
  await prepare(page, 'otp')
  // The very first request is answered as done, so no digits are entered here.
  await sandbox('next', { interface: 'TrialOrder', body: done })
  const unasked = confirm(page)
  assert.match(await told(page), /may have gone through/)
  assert.deepEqual([await unasked, await confirm(page)], ['unknown', undefined])

  expectError(page, /Sign-off failed/)
  await prepare(page, 'otp')
  // With toString set to null, turning this status into a string throws a TypeError, which breaks
  // off the reading of the answer.
  const unreadable = { OTPValServiceResponse: { status: { toString: null } } }
  await sandbox('next', { interface: 'ConsumerValNProcess', act: 'at once', body: unreadable })
  const brokenOff = confirm(page)
  await page.fill('#otpbox', '123456')
  await send(page)
  assert.match(await told(page), /may have gone through/)
  assert.deepEqual([await brokenOff, await confirm(page)], ['unknown', undefined])
})
