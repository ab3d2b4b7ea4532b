/*
 * Plays two bank answers, a refusal and a dropped one, against the order that the bench prepares,
 * and counts the requests that reach the sandbox. After the refusal the prepared order can be
 * confirmed again; after the lost answer confirming yields nothing until `prepareTrial` has run
 * anew.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { SignOffBenchOps } from '../../scripts/app/bench/UIUX_SignOffBench'
import { expectError, read, sandbox, sent } from '../app'
import { openLanding } from './transfers'

test('an order without a sign-off is sent once, too: a refusal can be tried again, a lost answer cannot', async () => {
  const page = await openLanding()
  expectError(page, /TrialUnsigned|bank/)
  await page.evaluate(() => morvane.util.launchScreen('UIUX_SignOffBench'))
  await page.locator('#byOtp').waitFor()
  const prepare = (): Promise<unknown> =>
    page.evaluate(() => (morvane.app as unknown as SignOffBenchOps).prepareTrial('unsigned'))
  const confirm = (): Promise<string | undefined> =>
    page.evaluate(async () => {
      const bench = morvane.app as unknown as SignOffBenchOps
      // Both confirmations start together, as on a double press, and the ending of the first is
      // returned.
      const [ending] = await Promise.all([bench.confirmTrial(), bench.confirmTrial()])
      return ending?.outcome
    })
  await prepare()
  await sandbox('next', {
    interface: 'TrialUnsigned',
    errors: [{ errorCode: 'CLOSED', errorMessage: 'Closed for the night' }],
  })
  const refused = confirm()
  await read(page, /Closed for the night/)
  assert.equal(await refused, 'refused')

  await sandbox('next', { interface: 'TrialUnsigned', drop: true })
  const lost = confirm()
  await read(page, /may have gone through/)
  assert.equal(await lost, 'unknown')
  assert.equal(await confirm(), undefined)
  // Six calls of `confirmTrial` by now, but two requests: the refused one and the lost one.
  assert.equal((await sent('TrialUnsigned')).length, 2)

  await prepare()
  assert.equal(await confirm(), 'accepted')
})
