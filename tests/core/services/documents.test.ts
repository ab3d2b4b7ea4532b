/*
 * Replaces the device plugin's calls with recorders and checks what a phone page hands them, first
 * for a document to be saved and opened, then for an address. Android and iOS each get a page of
 * their own, as the system is set by the device text when the app opens.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp } from '../../app'

test('a device saves a document under its own name and opens it', async () => {
  const cases = [
    [
      'android',
      { fileName: 'RD_ADVICE.v2.pdf', file: 'JVBERg==' },
      'RDAdviceFileName',
      'RD_ADVICE.v2',
      'pdf',
      { fileName: 'RD_ADVICE.v2.pdf' },
    ],
    ['ios', { fileName: '../stmt.xlsx', file: '' }, undefined, 'stmt', 'xlsx', { filePath: '/docs/saved' }],
  ] as const
  for (const [os, document, key, name, extension, opened] of cases) {
    const page = await openApp({ layout: 'phone', device: `user=resident&os=${os}` })
    const records = await page.evaluate(
      ([document, key]) => {
        const told: Record<string, unknown>[] = []
        morvane.plugin.saveBase64ToPdf = (record) => {
          told.push(record)
          // The save succeeds at once: the last part of the callback's dotted name is looked up in
          // morvane.app and called with a path, which leads on to the opening.
          const saved = morvane.app[String(record.successCallback).split('.').at(-1) as 'saveBase64ToPdfSuccess']
          saved({ filePath: '/docs/saved' })
        }
        morvane.plugin.openFile = (record) => void told.push(record)
        ;(halvernKit as { handOver: (document: object, options: object) => void }).handOver(document, { key })
        return told
      },
      [document, key] as const,
    )
    // The name is split at its last dot, so RD_ADVICE.v2 keeps its inner one, and the folder part
    // of ../stmt.xlsx is dropped.
    assert.deepEqual([records[0]?.fileName, records[0]?.extension, records[0]?.filePath], [name, extension, 'docs'])
    assert.deepEqual(
      { fileName: records[1]?.fileName, filePath: records[1]?.filePath },
      { fileName: undefined, filePath: undefined, ...opened },
    )
  }
})

test('an address of the bank opens beside the app: on Android in the browser, on iOS above the app', async () => {
  for (const [os, way] of [
    ['android', 'openUrl'],
    ['ios', 'launchWebview'],
  ] as const) {
    const page = await openApp({ layout: 'phone', device: `user=resident&os=${os}` })
    const opened = await page.evaluate(() => {
      const told: string[] = []
      Object.assign(morvane.plugin, {
        openUrl: () => told.push('openUrl'),
        launchWebview: () => told.push('launchWebview'),
      })
      morvane.app.openSOC('https://example.in/charges.pdf')
      morvane.app.openSOC('javascript:alert(1)')
      return told
    })
    // Two addresses were given and one record came back: the javascript one opens nothing.
    assert.deepEqual(opened, [way])
  }
})
