import assert from 'node:assert/strict'
import { test } from 'node:test'
import type * as core from '../../scripts/app/core/kit'
import { expectError, read, sandbox, sent } from '../app'
import { openLanding } from './transfers'

test('an order without a sign-off is sent once, too: a refusal can be tried again, a lost answer cannot', async () => {
  const page = await openLanding()
  expectError(page, /TransferAuditlogService|bank/)
  await page.evaluate(async () => {
    const { PendingOrder } = halvernKit as typeof core
    const pending = new PendingOrder<string, string>({
      check: () => [],
      freeze: (entry) => entry,
      signOff: (note) => ({ name: 'TransferAuditlogService', reply: 'TransferAuditlogService', body: { note } }),
      judge: ({ status }) => (status === 'success' ? { outcome: 'accepted', reference: 'R1' } : { outcome: 'unknown' }),
      refresh: () => {},
    })
    Object.assign(globalThis, { pending })
    await pending.prepare('first')
  })
  const confirm = (): Promise<string | undefined> =>
    page.evaluate(async () => {
      const { pending } = globalThis as unknown as { pending: core.PendingOrder<string, string> }
      const [ending] = await Promise.all([pending.confirm(), pending.confirm()])
      return ending?.outcome
    })
  await sandbox('next', { interface: 'TransferAuditlogService', errors: [{ errorCode: 'X', errorMessage: 'Closed for the night' }] })
  const refused = confirm()
  await read(page, /Closed for the night/)
  assert.equal(await refused, 'refused')

  await sandbox('next', { interface: 'TransferAuditlogService', drop: true })
  const lost = confirm()
  await read(page, /may have been carried out/)
  assert.equal(await lost, 'unknown')
  assert.equal(await confirm(), undefined)
  assert.equal((await sent('TransferAuditlogService')).length, 2)

  await page.evaluate(() => (globalThis as unknown as { pending: core.PendingOrder<string, string> }).pending.prepare('second'))
  assert.equal(await confirm(), 'accepted')
})
