/*
 * Checks behaviour that belongs to the page as a whole: its keys, the question before leaving, the
 * picture in a failure report, the busy overlay, the storing of replies and the password keyboard.
 * Most of the work runs inside the browser against the app's globals, and plain records come back
 * to be compared. Replies set through the sandbox have to be in place before the request they are
 * meant for. Several tests carry a counter-case, so that a check cannot pass merely because
 * nothing happened.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, sandbox } from '../../app'

test('Backspace goes back outside a field, unless the page is filled in; Enter signs in or works its control, but not while busy', async () => {
  const page = await openApp()
  await page.evaluate(() => {
    const told: string[] = []
    Object.assign(globalThis, { told })
    // The sign-in has a back key of its own.
    Object.defineProperty(globalThis, 'backPressed', { value: () => told.push('back') })
    document.getElementById('page-body')!.innerHTML = `<div id="scr_UIUX_Any_main">
      <input id="free" type="text" value="12"><input id="fixed" type="text" value="12" readonly>
      <button id="login">Sign in</button><button id="help">Help</button></div>`
    for (const id of ['login', 'help']) document.getElementById(id)!.addEventListener('click', () => told.push(id))
  })
  // The screen name in morvane.data is switched while the markup stays, so differences between the
  // two names come from the key handling alone. Taking the records out with splice leaves an empty
  // list, and each press reports only what it caused itself.
  const press = async (screen: string, id: string, key: string): Promise<string[]> => {
    await page.evaluate((scrid) => void (morvane.data.scrid = scrid), screen)
    await page.press(`#${id}`, key)
    return page.evaluate(() => (globalThis as unknown as { told: string[] }).told.splice(0))
  }
  // The order counts here: this press comes before anything is edited and goes back. Once the free
  // field has gone from 12 to 1 the page is filled in, and the same key on the same field does
  // nothing.
  assert.deepEqual(await press('UIUX_Any', 'fixed', 'Backspace'), ['back'])
  await press('UIUX_Any', 'free', 'End')
  assert.deepEqual(await press('UIUX_Any', 'free', 'Backspace'), [])
  assert.equal(await page.inputValue('#free'), '1')
  for (const id of ['fixed', 'help']) assert.deepEqual(await press('UIUX_Any', id, 'Backspace'), [])
  assert.deepEqual(await press('UIUX_LOGIN', 'fixed', 'Backspace'), [])
  assert.deepEqual(await press('UIUX_LOGIN', 'free', 'Enter'), ['login'])
  // Enter on a focused button works that button alone; the sign-in must not be pressed as well.
  assert.deepEqual(await press('UIUX_LOGIN', 'help', 'Enter'), ['help'])
  // The loader is never stopped again, so this has to remain the last part of the test.
  await page.evaluate(() => morvane.app.startLoader())
  for (const key of ['Enter', 'Space'])
    assert.deepEqual(await press('UIUX_Any', 'help', key), [], `${key} while the bank is at work`)
})

test('the customer is asked before leaving, but not when the app itself starts again', async () => {
  const page = await openApp()
  const questions: string[] = []
  // Accepting the question lets the navigation go on; the type is noted first so that the test can
  // tell what was asked.
  page.on('dialog', (dialog) => void (questions.push(dialog.type()), dialog.accept()))
  await page.click('#username')
  await page.reload()
  assert.deepEqual(questions.splice(0), ['beforeunload'])
  // Browsers ask before leaving only a page the customer has touched. Without this click the empty
  // list below would prove nothing about the restart.
  await page.click('#username')
  // The wait for the load is set up before the restart is called, so a quick load cannot be
  // missed.
  await Promise.all([page.waitForEvent('load'), page.evaluate(() => morvane.plugin.refreshPageCallback())])
  assert.deepEqual(questions, [])
})

test('a report of a failure carries a picture of the page without the secrets on it', async () => {
  const page = await openApp({ layout: 'phone' })
  const pictures = await page.evaluate(async () => {
    const body = document.getElementById('page-body')!
    const draw = async (): Promise<string> => {
      // The stored picture is emptied first; otherwise the loop below would end at once with the
      // picture of the case before.
      morvane.app.storeContent('imageStored', '')
      morvane.app.fnCallErrorModal('The payment failed')
      while (!morvane.app.retrieveContent('imageStored')) await new Promise((resolve) => setTimeout(resolve, 20))
      return morvane.app.retrieveContent('imageStored')!
    }
    // Each field lies at the top left corner, so a case differs from the empty page only by what
    // is drawn there.
    const field = (id: string, value: string): string =>
      `<input type="text" id="${id}" value="${value}" style="position:absolute;left:0;top:0">`
    const pictureOf = async (html: string): Promise<string> => {
      body.innerHTML = html
      return draw()
    }
    // The pictures are taken one after another, since all of them share the page body and the one
    // stored image.
    return {
      empty: await pictureOf(''),
      otp: await pictureOf(field('otpbox', '123456')),
      paper: await pictureOf(`<div class="attachment-view">${field('passport', 'Anita')}</div>`),
      name: await pictureOf(field('payee', 'Anita')),
    }
  })
  assert.match(pictures.empty, /^data:image\/png;base64,/)
  // Equal to the empty page means that not even the box of the field was drawn. The payee name is
  // the counter-case: it must show, or a picture that is always blank would pass.
  assert.equal(pictures.otp, pictures.empty)
  assert.equal(pictures.paper, pictures.empty)
  assert.notEqual(pictures.name, pictures.empty)
})

test('the busy overlay obeys whoever holds it, and every message releases it', async () => {
  const page = await openApp()
  const states = await page.evaluate(async () => {
    const { app, util } = morvane
    const seen: Record<string, boolean> = {}
    const note = (when: string): unknown =>
      (seen[when] = !document.getElementById('mrvloader')!.classList.contains('dispnone'))
    const ask = (): Promise<unknown> => morvaneKit.ask('preLoginParams', {})

    // The request is left unawaited so that the overlay can be looked at while the reply is still
    // out.
    const plain = ask()
    note('during a request')
    await plain
    note('after its reply')
    app.startLoader()
    // A hold taken by hand outlasts the reply to an ordinary request, which would otherwise lift
    // the overlay.
    await ask()
    note('held over a reply')
    app.stopLoader()
    // After an explicit release the overlay stays down even though a new request starts straight
    // away.
    const silent = ask()
    note('a request after the release')
    await silent
    app.startLoader()
    util.displayMessage('BA_COM_INFO', 'Any message')
    note('under a message')
    const { whileBusy } = halvernKit as { whileBusy: (work: () => Promise<unknown>) => Promise<unknown> }
    // The request inside ends before the note is taken, so the overlay seen there is held by
    // whileBusy itself. The error then shows that the hold ends with failed work too.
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
      // The hook notes the overlay while it is being told, then resolves on a later turn so that
      // the release can happen in between. Hence true first and false after.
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
    // The interface is named like its reply without the ending: getCMSCardListResponse is asked
    // for as getCMSCardList, and the other two names stay as they are.
    const name = node.replace('Response', '')
    await sandbox('next', { interface: name, body: { [node]: { CVV2: '123' } } })
    const { body } = await page.evaluate((name) => morvaneKit.ask(name, {}), name)
    const { scrdata, scrresp } = await page.evaluate(() => morvane.data)
    // Each row tells what the caller received and whether the same node landed in either store of
    // the screen. preLoginParams shows that ordinary replies do land there.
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
    // The refused request must not leave its withholding in force: the next data stored has to be
    // merged into the screen as usual.
    morvane.server.storeResponse({ fromFile: {} })
    morvane.server.updateResponse()
    return 'fromFile' in morvane.data.scrdata
  })
  assert.ok(isMerged, 'refused hold funds keep no other data from the screen')
})

test('with the keyboard on, only its shuffled keys write the password, no longer than the bank takes', async () => {
  const page = await openApp({ path: '/fragments/' })
  const password = (): Promise<string> => page.inputValue('#keyedPassword')
  // The labels are joined in page order, so the text also records how the keys are laid out.
  const keys = async (kind: string): Promise<string> => (await page.locator(`[id^="${kind}"]`).allInnerTexts()).join('')
  // The pattern is anchored and the sign escaped, so exactly one key matches, even for signs with
  // a meaning in patterns.
  const press = (sign: string): Promise<void> =>
    page.locator('.key', { hasText: new RegExp(`^${sign.replace(/\W/, '\\$&')}$`) }).click()

  await page.check('#CheckboxKeyboard')
  assert.equal(await page.locator('#keyedPassword').getAttribute('readonly'), '')
  const [letters, symbols] = [await keys('alphaElement'), await keys('specialElement')]
  assert.deepEqual(letters.split('').sort().join(''), 'abcdefghijklmnopqrstuvwxyz')
  assert.equal(new Set(symbols).size, 32)
  // The signs that HTML escapes are among these, as each must reach the password as one character
  // and not as an entity.
  for (const sign of ['a', '<', '&', '"', '7']) await press(sign)
  await page.click('#caseElement')
  await press('Q')
  assert.equal(await password(), 'a<&"7Q')
  assert.equal(await page.innerText('#caseElement'), 'Caps Lock Off')
  await page.click('#backElement')
  await page.focus('#numberElement0')
  await page.keyboard.press('Enter')
  assert.equal(await password(), `a<&"7${await page.innerText('#numberElement0')}`)
  await page.click('#clearElement')
  // One press more than the 32 characters that fit; the last must be dropped.
  for (let count = 0; count < 33; count += 1) await press('Z')
  assert.equal((await password()).length, 32)

  await page.uncheck('#CheckboxKeyboard')
  assert.equal(await page.isVisible('#fgp_containerKeyboard_main'), false)
  await page.fill('#keyedPassword', 'typed')
  await page.check('#CheckboxKeyboard')
  assert.notEqual(await keys('alphaElement'), letters.toUpperCase(), 'the keys stand where they stood')
  assert.equal(await page.innerText('#caseElement'), 'Caps Lock On')
})
