import assert from 'node:assert/strict'
import { test } from 'node:test'
import { expectError, message, openApp, read, sandbox, speakInOtherWords } from '../../app'

test('a message shows its arguments as text and gives its answer back', async () => {
  const page = await openApp()
  await page.evaluate(() => {
    Object.assign(morvane.data.messages!, {
      ASK: { type: 'C', Message: 'Pay <b><#></b> to <#>?' },
      TELL: { type: 'S', Message: 'Only <#>' },
      MUTE: { type: 'C' },
    })
  })
  type Second = string | undefined
  const shown = async (code: string, second: Second, answer: string): Promise<unknown[]> => {
    await page.evaluate(
      ([name, text]) => {
        const answers: unknown[] = []
        Object.assign(globalThis, { answers })
        morvane.util.displayMessage(
          name!,
          text ?? ((given: unknown) => answers.push(given)),
          text === undefined ? undefined : (given) => answers.push(given),
        )
      },
      [code, second],
    )
    const text = await message(page)
    await (answer === 'Escape' ? page.keyboard.press('Escape') : page.click(answer))
    await page.waitForFunction(() => (globalThis as unknown as { answers: unknown[] }).answers.length)
    return [text, await page.evaluate(() => (globalThis as unknown as { answers: unknown[] }).answers)]
  }
  assert.deepEqual(await shown('ASK', '10<#><img src=x>', '#popup_ok'), ['Pay 10 to <img src=x>?', [true]])
  assert.deepEqual(await shown('ASK', '10', '#popup_cancel'), ['Pay 10 to <#>?', [false]])
  assert.deepEqual(await shown('ASK', '10', 'Escape'), ['Pay 10 to <#>?', [false]])
  assert.deepEqual(await shown('TELL', 'one<#>two', '#popup_ok'), ['Only one', [true]])
  assert.deepEqual(await shown('TELL', '', '#popup_ok'), ['Only', [true]])
  for (const nothing of ['', 'null', undefined])
    assert.deepEqual(await shown('BA_COM_ERROR', nothing, '#popup_ok'), [
      'That did not work. Please try again in a moment.',
      [true],
    ])
  expectError(page, /No message has the code (NO-SUCH|MUTE)/)
  for (const code of ['NO-SUCH', 'MUTE'])
    assert.deepEqual(await shown(code, undefined, 'Escape'), [
      `Error Code ${code} is Missing. Please Contact Helpdesk.`,
      [true],
    ])
})

test('a message over another one hides it until it is answered; the same one again is told once', async () => {
  const page = await openApp()
  expectError(page, /No message has the code (FIRST|SECOND)/)
  await page.evaluate(() => {
    morvane.util.displayMessage('FIRST', () => (document.title = 'first answered'))
    morvane.util.displayMessage('SECOND')
    morvane.util.displayMessage('SECOND')
  })
  await read(page, /SECOND/)
  await read(page, /FIRST/)
  assert.deepEqual([await page.locator('#popup_container').count(), await page.title()], [0, 'first answered'])
})

await speakInOtherWords(false)

test("nodes go out under the bank's names and come back under the screen's, single records as lists", async () => {
  const page = await openApp()
  const node = { childs: [], parent: '', parents: [], currrec: 0 }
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
    assert.deepEqual(answer, { acct: { id: '1', entry: [{ no: '1' }] } })
    return (await sandbox<{ interface: string; body: unknown }[]>('requests')).findLast(
      (request) => request.interface === 'Own',
    )?.body
  }
  const other = { id: '4' }
  assert.deepEqual(await send('Y', 'account'), { other, account: { id: '1', line: [{ id: '2' }, { id: '3' }] } })
  assert.deepEqual(await send('N', ''), { other, 'n:acct': { 'f:id': '1', entry: [{ id: '2' }, { id: '3' }] } })
  assert.deepEqual(await send('Y', ''), { other, acct: { id: '1', entry: [{ id: '2' }, { id: '3' }] } })
})
