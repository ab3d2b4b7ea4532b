import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Arranged } from '../../../bank/arranged'
import type { SignOffBenchOps } from '../../../scripts/app/bench/UIUX_SignOffBench'
import { openApp, sandbox, signIn, told } from '../../app'

type Answer = Omit<Arranged, 'interface'>
const failure = (errorCode: string): Answer => ({ errors: [{ errorCode, errorMessage: 'Try later.' }] })
const result = (trialOrderResponse: unknown): Answer => ({ body: { trialOrderResponse } })

/** What a bank may answer although it has carried the order out. */
const odd: readonly Answer[] = [
  { drop: true },
  { garbled: '<html>Gateway Time-out</html>' },
  { garbled: 'null' },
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
]
const roads = [
  { road: 'otp', carriedBy: 'ConsumerValNProcess', box: '#otpbox', digits: '123456' },
  { road: 'mpin', carriedBy: 'validateMpinFRS', box: '#mpin1', digits: '2580' },
  { road: 'unsigned', carriedBy: 'TrialUnsigned' },
] as const

for (const { road, carriedBy, ...entry } of roads) {
  test(`whatever odd the bank answers to an order (${road}), its outcome is unknown and it is gone`, async () => {
    await sandbox('reset')
    const page = await openApp({ layout: 'phone' })
    await signIn(page)
    await page.evaluate(() => morvane.util.launchScreen('UIUX_SignOffBench'))
    await page.locator('#byOtp').waitFor()
    const confirm = (): Promise<string | undefined> =>
      page.evaluate(async () => (await (morvane.app as unknown as SignOffBenchOps).confirmTrial())?.outcome)

    for (const answer of odd) {
      await page.evaluate((road) => (morvane.app as unknown as SignOffBenchOps).prepareTrial(road), road)
      await sandbox('next', { interface: carriedBy, act: 'at once', ...answer })
      const ending = confirm()
      if ('box' in entry) {
        await page.click(entry.box)
        if (road === 'otp') await page.fill(entry.box, entry.digits)
        else await page.keyboard.type(entry.digits)
        await page.evaluate(() => (morvane.app as unknown as SignOffBenchOps).confirmSignOff())
      }
      assert.match(await told(page), /may have been carried out/, JSON.stringify(answer))
      assert.deepEqual([await ending, await confirm()], ['unknown', undefined], JSON.stringify(answer))
    }
    assert.equal((await sandbox<BankRecords>('look', {})).trialOrders, odd.length)
  })
}
