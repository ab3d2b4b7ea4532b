/*
 * Runs the app's list queries against the sandbox bank from a signed-in page, once through a
 * callback and once through the kit's promise, then reads the bank's request log to see what was
 * sent. The second test goes through the ids in morvane.data.lovs and expects success for each.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, sandbox, signIn, speakInOtherWords } from '../../app'

await speakInOtherWords(false)

test('a list comes whole with one call, whatever was typed as its bind value', async () => {
  const page = await openApp()
  await signIn(page, 'resident')
  // The inner function runs in the browser and cannot close over id or binds, so they travel as
  // arguments; the binds become one text joined by '|'.
  const ask = (id: string, ...binds: string[]): Promise<unknown> =>
    page.evaluate(
      ([list, values]) =>
        new Promise((resolve) =>
          morvane.lov.prepareLOVrequestC(
            list,
            (_callId, interfaceId, status, _errors, body) =>
              resolve([interfaceId, status, body?.morvaneLOVReqResponse]),
            values,
          ),
        ),
      [id, binds.join('|')] as const,
    )
  assert.deepEqual(await ask('getIFSCBranch', '1021'), [
    'LOVQueryDetail',
    'success',
    { totalpages: '1', result: { resultset: [{ IFSC_CODE: 'HLVN0001021' }] } },
  ])
  const typed = await page.evaluate(() =>
    (halvernKit as { askList: (id: string, binds: string[]) => Promise<object> }).askList('getIFSCBranch', ['1021|x']),
  )
  assert.deepEqual(typed, { status: 'success', rows: [], errors: [] })

  // The last list query in the log has to carry '1021', so a later query with '1021|x' as its bind
  // would fail here.
  const sent =
    await sandbox<{ interface: string; body: { morvaneLOVReqRequest?: Record<string, string> } }[]>('requests')
  const query = sent.findLast((request) => request.interface === 'LOVQueryDetail')?.body.morvaneLOVReqRequest
  assert.deepEqual(
    [query?.lovid, query?.bindvariablevaluestr, query?.resultfieldcolumnstr, query?.pagesize, query?.currpage],
    ['getIFSCBranch', '1021', 'IFSC_CODE', '75000', '1'],
  )
})

test('the sandbox bank answers every list that the app can ask for', async () => {
  const page = await openApp()
  await signIn(page, 'resident')
  const unanswered = await page.evaluate(async () => {
    const { askList } = halvernKit as { askList: (id: string) => Promise<{ status: string }> }
    // Pairs of id and status are kept, so a failure names the lists that went unanswered.
    const answers = await Promise.all(
      Object.keys(morvane.data.lovs).map(async (id) => [id, (await askList(id)).status]),
    )
    return answers.filter(([, status]) => status !== 'success')
  })
  assert.deepEqual(unanswered, [])
})
