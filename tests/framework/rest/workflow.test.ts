/*
 * Takes two workflow transactions through their stages on one page, then compares the sandbox's
 * records with the rows still listed. Rent is finished while School stays a draft, so each step
 * relies on the order in which the two were begun.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { sandbox } from '../../app'
import { leadsTo, openBench } from './bench'

test('a transaction is begun, resumed and finished; a save that fails is tried again under the same reference', async () => {
  const page = await openBench('UIUX_WorkflowBench', 'web')
  const press = (button: string, screen: string): Promise<void> =>
    leadsTo(page, `UIUX_Workflow${screen}`, () => page.click(button))
  for (const subject of ['Rent', 'School']) {
    await press('#beginNote', 'Draft')
    await page.fill('#Note__subject', subject)
    await press('#submitStage', 'Bench')
  }

  await page.check('#container_table_1_selcb_0')
  await press('#resumeNote', 'Review')
  assert.equal(await page.inputValue('#Note__subject'), 'Rent')
  await page.fill('#Note__text', "It's checked")
  await press('#updateStage', 'Bench')

  await page.check('#container_table_1_selcb_0')
  await press('#fetchNote', 'Review')
  assert.equal(await page.inputValue('#Note__text'), "It's checked")
  // The refusal is queued before the click and meets the next save. A plain click is used because
  // the page stays where it is, while press would wait for another screen.
  await sandbox('next', { interface: 'morvaneWorkflowPersist', errors: [{ errorCode: 'BUSY' }] })
  await page.click('#submitStage')
  await page.waitForSelector('#stageStatus >> text=Not saved')
  await press('#submitStage', 'Bench')

  const { workflowItems } = await sandbox<BankRecords>('look', {})
  // WF1001 appears once and has no next stage, so the repeated save made no second transaction.
  assert.deepEqual(
    workflowItems.map(({ wfTxnRef, stageId, nextStageId }) => [wfTxnRef, stageId, nextStageId]),
    [
      ['WF1001', 'REVIEW', ''],
      ['WF1002', 'DRAFT', 'REVIEW'],
    ],
  )
  assert.deepEqual(await page.locator('[id^=Item__wfTxnRef]:visible').allInnerTexts(), ['WF1002'])
})
