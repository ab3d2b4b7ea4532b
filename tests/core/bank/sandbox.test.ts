import assert from 'node:assert/strict'
import { test } from 'node:test'
import { changeAtBank, openApp, sandbox, signIn } from '../../app'

test('a change reaches the records that a feature keeps for a customer and for the bank, and a reset takes it back', async () => {
  const page = await openApp()
  const atBank = async (): Promise<unknown> => {
    await signIn(page, 'resident')
    return page.evaluate(async () => {
      const ask = morvaneKit.ask as (name: string, body: object) => Promise<{ body: Record<string, unknown> }>
      const loans = (await ask('AsstCCCustomer360Details', {})).body.assetLoanInfo as { loanAccNo: string }[]
      const trial = await ask('validateMpinFaceId', { valInterface: 'TrialOrder', RequestJson: { note: '' } })
      return [
        loans.map(({ loanAccNo }) => loanAccNo),
        (trial.body.trialOrderResponse as { carriedOut: number }).carriedOut,
      ]
    })
  }
  await changeAtBank({ user: 'resident', loans: { AL00111881: { status: 'closed' } } })
  await changeAtBank({ bank: { trialOrders: 6 } })
  assert.deepEqual(await atBank(), [['AL00112047'], 7])
  await sandbox('reset')
  assert.deepEqual(await atBank(), [['AL00111881', 'AL00112047'], 1])
})
