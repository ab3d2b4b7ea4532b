/*
 * Drives the gateway between page and bank through its failures and races: shared start-up
 * requests, a bank that is down, held-back offline calls, refused requests, odd replies, expired
 * sessions, sign-out and privileges. The tests call `morvane.server` inside the page, while the
 * sandbox plays the bank, queues answers and records what it was asked. What recurs is that a
 * caller is told exactly once, or not at all where the session has expired, and that the page
 * stays usable afterwards.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { expectError, holdAnswer, message, openApp, read, sandbox, signIn } from '../../app'

interface Seen {
  readonly interface: string
  readonly body: unknown
}
const seenByBank = async (name: string): Promise<Seen[]> =>
  (await sandbox<Seen[]>('requests')).filter((request) => request.interface === name)
const isBusy = (page: Page): Promise<boolean> => page.locator('#mrvloader').isVisible()

/** Sends requests at once and tells each callback's calls, in the order in which they were sent. */
const sendTogether = (page: Page, names: readonly string[]): Promise<string[][]> =>
  page.evaluate(async (all) => {
    // One list per request instead of one value, so that a callback called twice shows up as a
    // second entry.
    const answers: string[][] = all.map(() => [])
    all.forEach((name, at) =>
      morvane.server.callServer(
        `${name}_Req`,
        `${name}_Res`,
        'N',
        `{"number":${at}}`,
        'N',
        `call ${at}`,
        at === 1,
        (callId, interfaceId, status) => answers[at]!.push(`${callId} ${interfaceId} ${status}`),
      ),
    )
    // Callbacks have to come after `callServer` has returned, even when the failure is already
    // known.
    if (answers.some(({ length }) => length)) throw new Error('an answer came before the call returned')
    while (answers.some(({ length }) => !length)) await new Promise((resolve) => setTimeout(resolve, 20))
    // The extra wait gives a wrongly repeated callback time to arrive before the lists are read.
    await new Promise((resolve) => setTimeout(resolve, 100))
    return answers
  }, names)

test('the first requests share one look at the bank and one nonce, and each gets its own answer', async () => {
  const page = await openApp()
  await page.evaluate(() => morvane.server.setAppSecToken(''))
  const asked: string[] = []
  page.on(
    'request',
    (request) =>
      request.url().includes('/bank') && asked.push(`${request.method()} ${new URL(request.url()).pathname}`),
  )
  const names = ['Alpha', 'Beta', 'Gamma']
  // Alpha's answer is held back while Beta's and Gamma's can pass it, so the answers come in
  // another order than the requests. Matching them by position would then fail.
  const release = await holdAnswer('Alpha', { body: {} })
  for (const name of names.slice(1)) await sandbox('next', { interface: name, body: { name } })
  // The wait has to be set up before the requests are sent, or the first answer could be missed.
  // Alpha is released only after another answer has overtaken it.
  const overtaken = page.waitForResponse((answer) => answer.request().method() === 'POST')
  const answers = sendTogether(page, names)
  await overtaken
  await release()
  assert.deepEqual(
    await answers,
    names.map((name, at) => [`call ${at} ${name} success`]),
  )
  // Three callers cause five requests: one look, one nonce and three posts. Without sharing there
  // would be a look and a nonce for each caller.
  assert.deepEqual(asked, ['HEAD /bank', 'GET /bank/nonce', ...names.map(() => 'POST /bank')])
  assert.equal(await page.evaluate(() => morvane.server.serverCallCounter), 0)
})

test('a bank that is down, gives no nonce or breaks off is a transport failure for every caller, once', async () => {
  const page = await openApp()
  expectError(page, /503/)
  const name = 'preLoginParams'
  // Two callers by default, as both have to hear of a failure in the steps they share. The case
  // that is broken off uses one, since it queues one dropped answer and counts the requests that
  // reach the bank.
  const fails = async (what: string, count = 2): Promise<void> => {
    const names = Array.from({ length: count }, () => name)
    assert.deepEqual(
      await sendTogether(page, names),
      names.map((_, at) => [`call ${at} ${name} servererror`]),
      what,
    )
    assert.equal(await isBusy(page), false, `${what}: the overlay is gone`)
  }
  await page.evaluate(() => morvane.server.setAppSecToken(''))
  await sandbox('down', { seconds: 60 })
  await fails('down')
  // The bank is up again before the nonce is made to fail, so that the nonce alone is the cause of
  // the second failure.
  await sandbox('down', { seconds: 0 })
  await page.route('**/bank/nonce', (route) => route.fulfill({ status: 503 }))
  await fails('no nonce')
  await page.unroute('**/bank/nonce')
  await sandbox('next', { interface: name, drop: true })
  // Counted beforehand because the sandbox may already have seen this interface; only the increase
  // of one matters.
  const before = (await seenByBank(name)).length
  await fails('broken off', 1)
  assert.equal((await seenByBank(name)).length, before + 1, 'the browser may repeat it, the bank carries it out once')
})

test('with offline support, calls that need a session are held back five times, or until the sign-in', async () => {
  const page = await openApp()
  let looks = 0
  page.on('request', (request) => (looks += Number(request.method() === 'HEAD')))
  const name = 'preLoginParams'
  await page.evaluate((own) => {
    morvane.plugin.store('MORVANEOFFLINESUPPORT', 'Y')
    morvane.data.interfacesmap[own] = { sessionrequired: 'Y' }
    // Starts the count of held-back calls afresh, so that calls made while the app opened do not
    // shorten the first run.
    morvane.server.callStackCount = {}
  }, name)
  const answered = async (status: string): Promise<number> => {
    // Set back for each call, so the numbers below are separate counts: 5 and 4, not a running
    // total of 5 and 9.
    looks = 0
    assert.deepEqual(await sendTogether(page, [name]), [[`call 0 ${name} ${status}`]])
    return looks
  }
  assert.deepEqual([await answered('success'), await answered('success')], [5, 4])
  for (const [loginStatus, status] of [
    [false, 'servererror'],
    [true, 'success'],
  ] as const) {
    // The sign-in is replaced by one that answers later with a fixed result, and hands back the
    // `uniqueOfflineId` it was given. The held call then ends after a single look: as an error if
    // the sign-in failed, and by being sent if it succeeded.
    await page.evaluate((isIn) => {
      morvane.app.loginOnline = ({ callBack, uniqueOfflineId }) =>
        setTimeout(() => callBack({ loginStatus: isIn, uniqueOfflineId }))
    }, loginStatus)
    assert.equal(await answered(status), 1)
  }
})

test('a request that the container does not send ends with one message, and whoever waits for it goes on', async () => {
  const page = await openApp({ layout: 'phone', device: 'user=single' })
  await signIn(page, 'single')
  const refuseOnce = (): Promise<void> =>
    page.evaluate(() => {
      const { nativePostRequest } = morvane.plugin
      morvane.plugin.nativePostRequest = (...call) => {
        // The real function is put back before the error is reported, so only one request is
        // refused and whatever follows goes through.
        morvane.plugin.nativePostRequest = nativePostRequest
        // Reported from a timer, so that the refusal arrives after the sending code has returned,
        // with the arguments of the original call passed on.
        setTimeout(() => morvane.server.postRequestSuccess({ errorCode: 'MRV-CNT-230' }, ...call))
      }
    })
  await refuseOnce()
  // The callback would put up a message of its own, so calling it by mistake would not go
  // unnoticed.
  await page.evaluate(() =>
    morvane.server.callServer('Alpha', 'Alpha', 'N', '{}', 'N', '', false, () => morvane.util.displayMessage('CALLED')),
  )
  await read(page, /could not send this request/)

  await refuseOnce()
  await page.evaluate(() => morvane.app.fetchaccount())
  await read(page, /could not send this request/)
  assert.deepEqual([await page.locator('#popup_container').count(), await isBusy(page)], [0, false])
  // The same operation is asked again after its refusal. If the failed attempt still counted as
  // running, the flag would not be set and this wait would time out.
  await page.evaluate(() => morvane.app.fetchaccount())
  await page.waitForFunction(() => gCustomerContextFlag)
})

test('a reply reaches its caller whatever the middleware leaves empty, and however the screen fares', async () => {
  const page = await openApp()
  expectError(page, /Taking over/)
  // The cases are a success and a failure with nulls for body and errors, a failure with no body
  // at all, and a success that the screen cannot digest. In the third, the number 417 becomes the
  // text '417' and the message 'null' becomes empty.
  for (const [reply, status, errors] of [
    [{ morvaneHeader: { status: 'success' }, morvaneBody: null, morvaneErrors: null }, 'success', []],
    [{ morvaneHeader: { status: 'failure' }, morvaneBody: null, morvaneErrors: null }, 'failure', []],
    [
      { morvaneHeader: { status: 'failure' }, morvaneErrors: { errorCode: 417, errorMessage: 'null' } },
      'failure',
      [{ errorCode: '417', errorMessage: '' }],
    ],
    [{ morvaneHeader: { status: 'success' }, morvaneBody: { broken: {} } }, 'success', []],
  ] as const) {
    // The route added last is asked first, so each round's reply takes precedence over those of
    // the rounds before.
    await page.route('**/bank', (route) => route.fulfill({ json: reply }))
    const answer = await page.evaluate(
      (breaks) => {
        const { convertToMultiRecord } = morvane.server
        // Throws only in the last case, the one reply with a body that is not null. The caller
        // must still be told 'success', although converting the records has failed.
        morvane.server.convertToMultiRecord = (body) => {
          if (breaks) throw new Error('no such node')
          convertToMultiRecord(body)
        }
        return morvaneKit.ask('Alpha', {})
      },
      'morvaneBody' in reply && reply.morvaneBody !== null,
    )
    assert.deepEqual([answer.status, answer.errors], [status, errors])
  }
})

test('a text that is no request is refused to its caller, and the page stays usable', async () => {
  const page = await openApp()
  const refused = await page.evaluate(() => {
    try {
      morvane.server.callServer('Alpha', 'Alpha', 'N', '{broken', 'N', '', false)
      // Reached only if the broken text is accepted. The error has to be thrown to the caller
      // directly, and no overlay may be left behind for a request that was not sent.
      return false
    } catch {
      return true
    }
  })
  assert.deepEqual([refused, await isBusy(page)], [true, false])
})

test('an expired session is told once, its callers are not called, and the customer can sign in again', async () => {
  const page = await openApp()
  await signIn(page, 'single')
  await sandbox('expire')
  const called = await page.evaluate(async () => {
    let calls = 0
    for (const name of ['Alpha', 'Beta'])
      morvane.server.callServer(name, name, 'N', '{}', 'N', '', false, () => (calls += 1))
    // The callbacks are expected to stay silent, so the end of both calls is read from the
    // counter. It has to fall back to zero even though no caller is told.
    while (morvane.server.serverCallCounter) await new Promise((resolve) => setTimeout(resolve, 20))
    return calls
  })
  assert.equal(called, 0)
  assert.match(await message(page), /session/i)
  // The wait for the load starts together with the click, because a reload that began sooner would
  // be missed.
  await Promise.all([page.waitForEvent('load'), page.click('#popup_ok')])
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
  await signIn(page, 'single')
})

// Each row prepares the bank or the network just before the sign-out. On the web the audit log is
// answered 150 ms late, so the sign-out runs while the upload is still open.
for (const [what, layout, prepare] of [
  ['on the web', 'web', () => sandbox('next', { interface: 'morvaneAuditLog', delay: 150 })],
  ['on the phone', 'phone', async () => {}],
  ['with the network cut', 'phone', (page: Page) => page.route('**/bank**', (route) => route.abort())],
  ['from a session that has ended', 'web', () => sandbox('expire')],
] as const) {
  test(`signing out ${what} ends the session here, and tells the caller once`, async () => {
    const page = await openApp({ layout, device: 'user=single' })
    await signIn(page, 'single')
    await page.evaluate(() => {
      morvane.plugin.store('AUDITLOGREQUIRED', 'Y')
      // `~` and `!` also separate the fields and records of the stored log, as the pattern for the
      // unsent log below shows. They have to be replaced, so this text arrives as 'a b c'.
      morvane.server.auditLog('SCREEN', '1', '2', 'a~b!c')
    })
    await prepare(page)
    // A handle keeps the list alive in the page. It is read again further down, so a second
    // callback that comes after the 300 ms would still be seen.
    const statuses = await page.evaluateHandle(async () => {
      const statuses: string[] = []
      morvane.server.logout((_callId, _interfaceId, status) => statuses.push(status))
      while (!statuses.length) await new Promise((resolve) => setTimeout(resolve, 20))
      await new Promise((resolve) => setTimeout(resolve, 300))
      return statuses
    })
    // The log is removed only once the delayed upload has been answered, which can be later than
    // the callback of the sign-out.
    if (what === 'on the web')
      await page.waitForFunction(() => morvane.plugin.retrieve(morvane.data.auditLogKey) === null)
    const end = await statuses.evaluate((statuses) => {
      const { server, plugin, data } = morvane
      return {
        statuses,
        session: plugin.retrieve('SERVER.SESSIONID'),
        user: plugin.retrieve('USERID'),
        in: server.loginStatus,
        unsent: plugin.retrieve(data.auditLogKey),
      }
    })
    const isCut = what.includes('cut')
    // The unsent log is judged apart from the rest, since it depends on the case: kept when the
    // network is cut, and gone after an upload on the web.
    const { unsent, ...rest } = end
    assert.deepEqual(rest, { statuses: [isCut ? 'servererror' : 'success'], session: null, user: null, in: false })
    if (isCut)
      assert.match(unsent ?? '', /~SCREEN~.*!.*~LOGIN~/, 'what the bank has not got is kept for the next upload')
    if (what !== 'on the web') return
    const [upload] = await seenByBank('morvaneAuditLog')
    const records = (
      upload!.body as { morvaneAuditLogRequest: { action: string; field1: string; endTimeStamp: string }[] }
    ).morvaneAuditLogRequest
    const told = records.find(({ action }) => action === 'SCREEN')
    assert.deepEqual([told?.field1, told?.endTimeStamp, records.at(-1)?.action, unsent], ['a b c', '2', 'LOGIN', null])
    assert.equal((await seenByBank('morvaneLogoutRequest')).length, 1)
  })
}

test('a session belongs to its tab, and neither a late answer nor one without a session ends it', async () => {
  const page = await openApp()
  // This request leaves before the sign-in and is answered after it, so its reply belongs to a
  // time without a session. It must not overwrite the one that now exists.
  const release = await holdAnswer('morvaneErrorLogging')
  const late = page.evaluate(() => morvaneKit.ask('morvaneErrorLogging', {}, { async: true }))
  await signIn(page)
  const whose = (): Promise<(string | null)[]> =>
    page.evaluate(() => ['SERVER.SESSIONID', 'USERID'].map((key) => morvane.plugin.retrieve(key)))
  const before = await whose()
  await release()
  await late
  // The bank has several ways to write that it names no session.
  for (const sessionId of ['', 'null', null]) {
    const header = { status: 'success', sessionId, requestKey: sessionId }
    await sandbox('next', { interface: 'Alpha', garbled: JSON.stringify({ morvaneHeader: header, morvaneBody: {} }) })
    await page.evaluate(() => morvaneKit.ask('Alpha', {}))
    assert.deepEqual(await whose(), before)
  }
  // A second page of the same context shares local storage with the first, yet signing in there as
  // another user must leave the first tab's session and user as they were.
  const beside = await page.context().newPage()
  await beside.goto(page.url())
  await beside.waitForSelector('.rolepage:visible')
  await signIn(beside, 'single')
  assert.deepEqual(await whose(), before)
  // Storage events go to the other tabs, not to the one that made the change, so the first page
  // listens while the second one clears. Removals are collected until 'END' is stored, which comes
  // after the clearing and so closes the list.
  const removed = page.evaluate(
    () =>
      new Promise<(string | null)[]>((resolve) => {
        const keys: (string | null)[] = []
        addEventListener('storage', ({ key, newValue }) => {
          if (newValue === null) keys.push(key)
          if (key === 'END') resolve(keys)
        })
      }),
  )
  await beside.evaluate(() => {
    morvane.plugin.clearStorage()
    morvane.plugin.store('END', 'Y')
  })
  const lacked = (await removed).filter((key) => /^UIUX_|^MORVANESERVERURL$/.test(key ?? ''))
  assert.deepEqual(lacked, [], 'who signs out in one tab leaves the menus of the others alone')
  // Without this, comparing `null` with `null` above would pass even if there had been no session.
  assert.ok(before[0])
})

test('with privileges on, a refused screen says so and a refused button is visible but dead', async () => {
  const page = await openApp()
  // The bank grants one screen and one control. `UIUX_PRELOGIN` and the control 'signin' are not
  // on the lists, and these are the two that have to be refused below.
  await sandbox('next', {
    interface: 'morvaneFetchPrivilegeService',
    body: { authorizationResponse: { screens: ['UIUX_LOGIN'], interfaces: [], controls: ['other'] } },
  })
  await signIn(page, 'single')
  // The privileges arrive on their own after the sign-in. Launching a screen sooner would test
  // against empty lists.
  await page.waitForFunction(() => morvane.data.previliges.screens.length)
  await page.evaluate(() => {
    morvane.data.defaultauth = 'Y'
    Object.assign(morvane.app, {
      // Gives the button its control id in the hook that runs before the screen is loaded, so that
      // the id is there when privileges are applied.
      preLoad_UIUX_LOGIN: () => document.querySelector('#login')!.setAttribute('mrvcontrolid', 'signin'),
    })
    // The old and the new page have the same id. The mark tells them apart, so the wait below ends
    // only when the fresh page is in place.
    document.getElementById('scr_UIUX_LOGIN_main')!.dataset.old = 'Y'
    morvane.util.launchScreen('UIUX_LOGIN')
  })
  await page.locator('#scr_UIUX_LOGIN_main:not([data-old])').waitFor()
  assert.deepEqual([await page.locator('#login').isVisible(), await page.locator('#login').isEnabled()], [true, false])
  await page.evaluate(() => loader.loadScreen('UIUX_PRELOGIN', 'MB', 0))
  assert.match(await message(page), /access/)
})
