import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp } from '../../app'

test('Backspace goes back outside a field; Enter signs in or works its control, but not while busy', async () => {
  const page = await openApp()
  await page.evaluate(() => {
    const told: string[] = []
    Object.assign(globalThis, { told })
    // The sign-in has a back key of its own.
    Object.defineProperty(globalThis, 'backPressed', { value: () => told.push('back') })
    document.getElementById('page-body')!.innerHTML = `
      <input id="free" type="text" value="12"><input id="fixed" type="text" value="12" readonly>
      <button id="login">Sign in</button><button id="help">Help</button>`
    for (const id of ['login', 'help']) document.getElementById(id)!.addEventListener('click', () => told.push(id))
  })
  const press = async (screen: string, id: string, key: string): Promise<string[]> => {
    await page.evaluate((scrid) => void (morvane.data.scrid = scrid), screen)
    await page.press(`#${id}`, key)
    return page.evaluate(() => (globalThis as unknown as { told: string[] }).told.splice(0))
  }
  await press('UIUX_Any', 'free', 'End')
  assert.deepEqual(await press('UIUX_Any', 'free', 'Backspace'), [])
  assert.equal(await page.inputValue('#free'), '1')
  assert.deepEqual(await press('UIUX_Any', 'fixed', 'Backspace'), ['back'])
  assert.deepEqual(await press('UIUX_LOGIN', 'fixed', 'Backspace'), [])
  assert.deepEqual(await press('UIUX_LOGIN', 'free', 'Enter'), ['login'])
  assert.deepEqual(await press('UIUX_LOGIN', 'help', 'Enter'), ['help'])
  await page.evaluate(() => morvane.app.startLoader())
  for (const key of ['Enter', 'Space'])
    assert.deepEqual(await press('UIUX_Any', 'help', key), [], `${key} while the bank is at work`)
})

test('the customer is asked before leaving, but not when the app itself starts again', async () => {
  const page = await openApp()
  const questions: string[] = []
  page.on('dialog', (dialog) => void (questions.push(dialog.type()), dialog.accept()))
  await page.click('#username')
  await page.reload()
  assert.deepEqual(questions.splice(0), ['beforeunload'])
  await page.click('#username')
  await Promise.all([page.waitForEvent('load'), page.evaluate(() => morvane.plugin.refreshPageCallback())])
  assert.deepEqual(questions, [])
})

test('a report of a failure carries a picture of the page without the secrets on it', async () => {
  const page = await openApp({ layout: 'phone' })
  const pictures = await page.evaluate(async () => {
    const body = document.getElementById('page-body')!
    const draw = async (): Promise<string> => {
      morvane.app.storeContent('imageStored', '')
      morvane.app.fnCallErrorModal('The payment failed')
      while (!morvane.app.retrieveContent('imageStored')) await new Promise((resolve) => setTimeout(resolve, 20))
      return morvane.app.retrieveContent('imageStored')!
    }
    const field = (id: string, value: string): string =>
      `<input type="text" id="${id}" value="${value}" style="position:absolute;left:0;top:0">`
    const pictureOf = async (html: string): Promise<string> => {
      body.innerHTML = html
      return draw()
    }
    return {
      empty: await pictureOf(''),
      otp: await pictureOf(field('otpbox', '123456')),
      paper: await pictureOf(`<div class="attachment-view">${field('passport', 'Anita')}</div>`),
      name: await pictureOf(field('payee', 'Anita')),
    }
  })
  assert.match(pictures.empty, /^data:image\/png;base64,/)
  assert.equal(pictures.otp, pictures.empty)
  assert.equal(pictures.paper, pictures.empty)
  assert.notEqual(pictures.name, pictures.empty)
})
