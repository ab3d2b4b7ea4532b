/*
 * Reads the state of the busy overlay, and the page data that answers leave behind, at chosen
 * moments of a request. The overlay counts as up while #mrvloader lacks the class dispnone. Its
 * states are recorded inside the page, in one evaluation, because a question from the test side
 * could arrive too late to catch them. The last test looks at where an answer's body goes: to the
 * asker, and for some interfaces also into morvane.data.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, sandbox } from '../../app'

test('the busy overlay obeys whoever holds it, and every message releases it', async () => {
  const page = await openApp()
  const states = await page.evaluate(async () => {
    const { app, util } = morvane
    const seen: Record<string, boolean> = {}
    const note = (when: string): unknown =>
      (seen[when] = !document.getElementById('mrvloader')!.classList.contains('dispnone'))
    const ask = (): Promise<unknown> => morvaneKit.ask('preLoginParams', {})

    const plain = ask()
    note('during a request')
    await plain
    note('after its reply')
    app.startLoader()
    await ask()
    note('held over a reply')
    app.stopLoader()
    // Started after stopLoader, this request leaves the overlay down, unlike the first one, which
    // raised it without a startLoader.
    const silent = ask()
    note('a request after the release')
    await silent
    app.startLoader()
    // No stopLoader follows the startLoader above: the message itself ends the hold.
    util.displayMessage('BA_COM_INFO', 'Any message')
    note('under a message')
    const { whileBusy } = halvernKit as { whileBusy: (work: () => Promise<unknown>) => Promise<unknown> }
    // The hold outlasts the inner reply and ends although the work throws; the empty catch lets
    // the evaluation go on to the next note.
    await whileBusy(async () => {
      await ask()
      note('in a scoped hold')
      throw new Error('The work failed')
    }).catch(() => {})
    note('after work that failed')
    return seen
  })
  assert.deepEqual(states, {
    'during a request': true,
    'after its reply': false,
    'held over a reply': true,
    'a request after the release': false,
    'under a message': false,
    'in a scoped hold': true,
    'after work that failed': false,
  })
})

test('the overlay stays until the new screen has been told that it stands', async () => {
  const page = await openApp({ layout: 'phone' })
  const states = await page.evaluate(async () => {
    const isUp = (): boolean => !document.getElementById('mrvloader')!.classList.contains('dispnone')
    const seen: boolean[] = []
    await new Promise<void>((resolve) => {
      // The first reading is taken inside the callback, where the overlay must still be up;
      // setTimeout puts the second one after the callback has returned.
      Object.assign(morvane.app, { UIUX_PRELOGIN_Shown: () => (seen.push(isUp()), setTimeout(resolve)) })
      morvane.util.launchScreen('UIUX_PRELOGIN')
    })
    return [...seen, isUp()]
  })
  assert.deepEqual(states, [true, false])
})

test('hold funds and the CVVs of cards reach whoever asked, never the data of the screen on display', async () => {
  const page = await openApp()
  const nodes = ['HoldFunds', 'getCMSCardListResponse', 'preLoginParams']
  const seen: unknown[] = []
  for (const node of nodes) {
    // For cards the body's node and the interface differ: getCMSCardListResponse belongs to
    // getCMSCardList. The other two names have no suffix and stay as they are.
    const name = node.replace('Response', '')
    await sandbox('next', { interface: name, body: { [node]: { CVV2: '123' } } })
    const { body } = await page.evaluate((name) => morvaneKit.ask(name, {}), name)
    const { scrdata, scrresp } = await page.evaluate(() => morvane.data)
    seen.push([Object.keys(body ?? {})[0], node in scrdata, node in scrresp])
  }
  assert.deepEqual(seen, [
    ['HoldFunds', false, false],
    ['getCMSCardListResponse', false, false],
    ['preLoginParams', true, true],
  ])

  await sandbox('next', { interface: 'HoldFunds', errors: [{ errorCode: 'BANK-BUSY' }] })
  const isMerged = await page.evaluate(async () => {
    await morvaneKit.ask('HoldFunds', {})
    // Stores and merges an unrelated answer by hand right after the refusal, to see that it still
    // reaches scrdata.
    morvane.server.storeResponse({ fromFile: {} })
    morvane.server.updateResponse()
    return 'fromFile' in morvane.data.scrdata
  })
  assert.ok(isMerged, 'refused hold funds keep no other data from the screen')
})
