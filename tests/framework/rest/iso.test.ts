/*
 * Sends the same entries twice from a bench screen and checks both the tags that reach the bank
 * and the records shown from its reply.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { allAnswered, sent } from '../../app'
import { openBench } from './bench'

test('a message goes out as tags and comes back as records, and is the same when it is sent again', async () => {
  const page = await openBench('UIUX_IsoBench', 'web')
  const ask = (): Promise<unknown> => page.click('#askPlan').then(() => allAnswered(page))
  await ask()
  await ask()
  const requests = await sent('BenchInstalments')
  assert.equal(requests.length, 2)
  for (const { body } of requests) {
    // The header is left out, so the pattern covers the business tags alone. "Book house" is split
    // after its eighth character over F47 and F48.
    const { msgHdr: _header, ...tags } = body.Message_Req as Record<string, unknown>
    assert.match(JSON.stringify(tags), /^{"F4":"125029","F47":"Book hou","F48":"se {2}03\d{4}"}$/)
  }
  // 416.77 and twice 416.76 make 1,250.29, the 125029 that was sent.
  assert.deepEqual(await page.locator('[id^=Instalment__amount]').allInnerTexts(), ['416.77', '416.76', '416.76'])
  assert.equal(await page.innerText('#Instalment__note_2'), 'Book house 3')
})
