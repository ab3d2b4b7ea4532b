/*
 * Tests the queue of requests that the phone keeps while the bank is out of reach. Most tests
 * begin with keep, which fills the queue by cutting the line for notes and ends on the summary
 * screen. They then replay the queue under trouble: broken lines, held answers, a failing database
 * or a lost session. What counts in the end is the bank's own list of notes, where a missing or
 * doubled subject would show at once.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, holdAnswer, read, sandbox } from '../../app'
import { leadsTo, openBench } from './bench'

const summary = 'OfflineDataSummary'
const box = (row: number): string => `#${summary}_selcb_${row}`
/**
 * The subjects of the notes that the bank has recorded, in its order.
 */
const atBank = async (): Promise<unknown[]> =>
  (await sandbox<BankRecords>('look', {})).benchNotes.map(({ subject }) => subject)
/**
 * Reads the reference numbers from the data behind the table, not from its cells.
 */
const listed = (page: Page): Promise<string[]> =>
  page.evaluate((name) => (morvane.data.scrdata[name] as { refno: string }[]).map(({ refno }) => refno), summary)
const toSummary = (page: Page, button: string): Promise<void> => leadsTo(page, summary, () => page.click(button))

/** The line loses the requests that hold these words. */
const cutFor = (page: Page, words: RegExp): Promise<unknown> =>
  page.route('**/bank', (route) => (words.test(route.request().postData() ?? '') ? route.abort() : route.continue()))

/**
 * Leaves one kept request per subject, numbered from 1 in the order given. Waiting for the message
 * each time keeps that order. The line is whole again before the summary opens.
 */
async function keep(...subjects: string[]): Promise<Page> {
  const page = await openBench('UIUX_OfflineBench')
  await cutFor(page, /BenchNote/)
  for (const subject of subjects) {
    await page.fill('#Note__subject', subject)
    await page.click('#sendNote')
    await read(page, /is saved on this device/)
  }
  await page.unrouteAll()
  await toSummary(page, '#showKept')
  return page
}

test('wherever the line breaks, each kept request reaches the bank once', async () => {
  const page = await keep('First', 'Second', 'Third')
  await cutFor(page, /Second/)
  await page.click('#submitOffline')
  await leadsTo(page, summary, () => read(page, /Not everything/))
  // First got through, Second was cut, and Third was not tried after it, so 2 and 3 stay in their
  // order.
  assert.deepEqual([await listed(page), await atBank()], [['2', '3'], ['First']])

  await page.unrouteAll()
  // Two runs start at the same moment, and both would find the same rows. Each subject may still
  // reach the bank once only.
  await page.evaluate(() => Promise.all([1, 2].map(() => morvane.offline.submitTransactions({ pinterface: '*' }))))
  assert.deepEqual(await atBank(), ['First', 'Second', 'Third'])
  await toSummary(page, '#submitOffline')
  assert.ok(await page.isVisible('#offlineNone'))

  await leadsTo(page, 'UIUX_OfflineBench', () => page.click('#header button'))
  // Leaving the summary also has to clear its rows from the shared screen data.
  assert.deepEqual(await page.evaluate(() => morvane.data.scrdata), {})
})

test('what was sent is deleted, whatever is ticked meanwhile; a failing database does not send it twice, even after a logout', async () => {
  const page = await keep('First', 'Second', 'Third')
  let release = await holdAnswer('BenchNote')
  await page.check(box(0))
  await page.click('#resubmitOffline')
  // While the answer is held, the tick moves from the first row to the second. What goes must be
  // the row that was sent, not the one that is ticked when the answer comes.
  await page.evaluate(
    (boxes) => boxes.forEach((box) => document.querySelector<HTMLElement>(box)!.click()),
    [0, 1].map(box),
  )
  await leadsTo(page, summary, release)
  assert.deepEqual(await listed(page), ['2', '3'])

  release = await holdAnswer('BenchNote')
  // Not awaited here, as the answer is held; the run ends after the release below.
  const run = page.evaluate(() => morvane.offline.submitTransactions({ prefno: 2 }))
  // The request has to be under way before the database breaks, so that the failure hits the step
  // after the answer.
  await page.waitForFunction(() => morvane.server.serverCallCounter === 1)
  await page.evaluate(() => halvernPhone.change({ database: 'fails' }))
  await release()
  await run
  await page.evaluate(async () => {
    const { offline, plugin, server } = morvane
    const [user, session] = [plugin.retrieve('USERID'), plugin.retrieve('SERVER.SESSIONID')]
    server.logoutCB('Logout', 'morvaneLogoutRequest', 'success', [], {})
    halvernPhone.change({ database: 'works' })
    plugin.store('USERID', 'the next to sign in')
    // The run under another user must not send the first one's rows. Back under the first user,
    // Third is sent, while Second is known to have gone through although the database could not
    // record it.
    await offline.submitTransactions({ pinterface: '*' })
    plugin.store('USERID', user)
    plugin.store('SERVER.SESSIONID', session)
    await offline.submitTransactions({ pinterface: '*' })
  })
  assert.deepEqual(await atBank(), ['First', 'Second', 'Third'])
})

test('a request that went through from its screen shows its reply, and is not sent again', async () => {
  const page = await keep("Asha's rent")
  // Ticks the first row and opens its request or its reply on the screen it came from.
  const open = async (button: string): Promise<void> => {
    await page.check(box(0))
    await leadsTo(page, 'UIUX_OfflineBench', () => page.click(button))
  }
  await open('#showOfflineRequest')
  assert.equal(await page.inputValue('#Note__subject'), "Asha's rent")
  await page.click('#sendNote')
  await page.waitForSelector('#Answer__words >> text=note 1')
  await toSummary(page, '#showKept')
  // Request 1 has been answered from its own screen, so this replay must find nothing to send. The
  // bank's list below still has a single note.
  await page.evaluate(() => morvane.offline.submitTransactions({ prefno: 1 }))
  await open('#showOfflineResponse')
  assert.deepEqual(
    [await page.innerText('#Answer__words'), await atBank()],
    ["It's note 1 at the bank.", ["Asha's rent"]],
  )

  await toSummary(page, '#showKept')
  await page.check(box(0))
  await toSummary(page, '#deleteOffline')
  assert.deepEqual(await listed(page), [])
})

test('an answer finds its row after the customer has left the screen, and no replay overtakes it', async () => {
  const page = await keep('First')
  await page.check(box(0))
  await leadsTo(page, 'UIUX_OfflineBench', () => page.click('#showOfflineRequest'))
  const release = await holdAnswer('BenchNote')
  await page.click('#sendNote')
  await page.evaluate(() => morvane.util.launchScreen('UIUX_TemplatesBench'))
  await page.waitForSelector('#saveNote')
  const replay = (): Promise<boolean> => page.evaluate(() => morvane.offline.submitTransactions({ pinterface: '*' }))
  // The request sent from the screen still waits for its answer, so the replay declines to run
  // instead of sending a second copy.
  assert.equal(await replay(), false)
  await release()
  await allAnswered(page)
  // By now the late answer has reached its row although its screen is gone, and this run leaves
  // the bank with one note.
  await replay()
  assert.deepEqual(await atBank(), ['First'])
})

test('a session that ends in a replay ends the run, and keeps what is left', async () => {
  const page = await keep('First', 'Second')
  await sandbox('next', { interface: 'BenchNote', errors: [{ errorCode: 'MRV-SMS-EX-003' }] })
  const replay = (): Promise<boolean> => page.evaluate(() => morvane.offline.submitTransactions({ pinterface: '*' }))
  // The first request meets the ended session. The run stops there, so Second is not tried and the
  // bank has nothing.
  assert.deepEqual([await replay(), await atBank()], [false, []])
  // The wait for the reload begins before the click that causes it. Once a new session is there,
  // the same replay sends both.
  await Promise.all([page.waitForEvent('load'), page.click('#popup_ok')])
  await page.waitForFunction(() => morvane.plugin.retrieve('SERVER.SESSIONID'))
  assert.deepEqual([await replay(), await atBank()], [true, ['First', 'Second']])
})

test('every caller is answered, and the table holds no secret and shows nobody the rows of another', async () => {
  const page = await openBench('UIUX_OfflineBench')
  await cutFor(page, /BenchNote/)
  const { supported, codes, rows } = await page.evaluate(async () => {
    const { data, plugin } = morvane
    // Gives the session values a word that can be searched for in the stored rows.
    for (const key of ['SERVER.SESSIONID', 'SERVER.REQUESTKEY']) plugin.store(key, 'secret')
    const send = async (subject: string): Promise<unknown> =>
      (await morvaneKit.ask('BenchNote', { Note: { subject } })).errors
    // A call that names neither an interface nor a reference must still settle, or the test would
    // hang here.
    await morvane.offline.submitTransactions({})
    // Both are sent at once, and each caller has to get its own reply.
    const codes = await Promise.all([send('One'), send('Two')])
    // From here on the interface counts as one that needs encryption. Its request is refused with
    // another code and is not written to the table.
    Object.assign(data.interfacesmap.BenchNote!, { encryptionrequired: 'Y' })
    codes.push(await send('secret'))
    const rows = await new Promise<string>((resolve) => {
      // The plugin reports to a global function by its name, so the promise is resolved through
      // window.
      Object.assign(window, { tookRows: (answer: object) => resolve(JSON.stringify(answer)) })
      const executeQuery = 'SELECT * FROM TB_TESK_OFFLINE_DATA'
      plugin.executeSql({ databaseName: 'APPSDB', executeQuery, successCallback: 'tookRows' })
    })
    // The rows above stay in the table, but the summary opened under this user has to be empty.
    plugin.store('USERID', 'somebody else')
    const supported = data.interfaces.filter(({ offlinesupport }) => offlinesupport === 'Y').map(({ name }) => name)
    return { supported, codes, rows }
  })
  assert.deepEqual(supported, ['BenchNote'], 'no order of the bank may wait to be sent again')
  assert.deepEqual(codes, ['MRV-OFF-001', 'MRV-OFF-001', 'MRV-OFF-002'])
  assert.deepEqual(
    [/One/, /Two/, /secret/].map((words) => words.test(rows)),
    [true, true, false],
  )
  await toSummary(page, '#showKept')
  assert.deepEqual(await listed(page), [])
})
