/*
 * Checks how records are renamed on their way to the bank and back, using one made-up interface.
 * Each run installs the naming tables in the page, queues an answer in the sandbox and calls the
 * server. It compares the reply the page receives, then returns the body the bank received, for
 * the assertions at the end.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, sandbox, speakInOtherWords } from '../../app'

await speakInOtherWords(false)

test("nodes go out under the bank's names and come back under the screen's, single records as lists", async () => {
  const page = await openApp()
  const node = { childs: [], parent: '', parents: [], currrec: 0 }
  // The request is corrected only when an outside name is given, the answer in both cases. `acct`
  // is a single record, while `entry` is 1:N and so has to come back as a list.
  const metadata = (extname: string): object => ({
    nodesmap: {
      acct: { ...node, name: 'acct', ifacename: 'acctNode', reltype: '1:1' },
      entry: { ...node, name: 'entry', ifacename: 'entryNode', reltype: '1:N' },
    },
    ifacedet: {
      Own_Req: { correctionreqd: extname ? 'Y' : 'N', ifaceextmap: {} },
      Own_Res: { correctionreqd: 'Y', ifaceextmap: { account: 'acct', account__line: 'entry' } },
    },
  })
  const send = async (ignorenamespaces: string, extname: string): Promise<unknown> => {
    await sandbox('next', { interface: 'Own', body: { account: { id: '1', line: { no: 1 } } } })
    const answer = await page.evaluate(
      async ([screen, ignore, name]) => {
        const entry = (own: string, other: string, alias: string): object => ({
          name: own,
          ...(other && { extname: other }),
          namespacealias: alias,
          elmsmap: { [`${own}__id`]: { name: 'id', namespacealias: alias && 'f' } },
        })
        Object.assign(morvane.data.scrmetadata, screen)
        morvane.data.interfacesmap.Own = {
          servicetype: 'SOAP',
          ignorenamespaces: ignore,
          nodesmap: { acctNode: entry('acctNode', name, 'n'), entryNode: entry('entryNode', name && 'line', '') },
        } as unknown as MorvaneData['interfacesmap'][string]
        // `other` is in none of the tables and has to pass through unchanged.
        const body = { acct: { id: '1', entry: [{ id: '2' }, { id: '3' }] }, other: { id: '4' } }
        return new Promise((resolve) => {
          morvane.server.callServer(
            'Own_Req',
            'Own_Res',
            'N',
            JSON.stringify(body),
            'N',
            '',
            false,
            (_callId, _interface, _status, _errors, reply) => resolve(reply),
          )
        })
      },
      [metadata(extname), ignorenamespaces, extname] as const,
    )
    // The answer's single `line: { no: 1 }` arrives as `entry: [{ no: '1' }]`: renamed, put in a
    // list, and its number turned into text.
    assert.deepEqual(answer, { acct: { id: '1', entry: [{ no: '1' }] } })
    return (await sandbox<{ interface: string; body: unknown }[]>('requests')).findLast(
      (request) => request.interface === 'Own',
    )?.body
  }
  const other = { id: '4' }
  assert.deepEqual(await send('Y', 'account'), { other, account: { id: '1', line: [{ id: '2' }, { id: '3' }] } })
  // With namespaces kept, aliases become prefixes: `acct` goes out as `n:acct` and its `id` as
  // `f:id`. `entryNode` has no alias, so its records stay bare.
  assert.deepEqual(await send('N', ''), { other, 'n:acct': { 'f:id': '1', entry: [{ id: '2' }, { id: '3' }] } })
  assert.deepEqual(await send('Y', ''), { other, acct: { id: '1', entry: [{ id: '2' }, { id: '3' }] } })
})
