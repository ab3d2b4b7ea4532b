/*
 * Follows screens from the start of the app to the ways in which opening them can fail. It checks
 * the first page of each layout, the order of the hooks around a sub-screen, and what the customer
 * sees when a page, a screen, the bank or the app's own files are not to be had. In the failure
 * cases what counts is a message and a way to go on, with typed text kept where the page stays.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { allAnswered, expectError, message, openApp, read, sandbox } from '../../app'

test('the site opens on the sign-in page, the phone on the welcome page that leads to it', async () => {
  const site = await openApp()
  assert.equal(await site.locator('#scr_UIUX_LOGIN_main').isVisible(), true)
  assert.equal(await site.evaluate(() => morvane.plugin.deviceType()), 'WEBCONTAINER')

  const phone = await openApp({ layout: 'phone' })
  await phone.getByRole('button', { name: 'Sign in' }).click()
  await phone.locator('#scr_UIUX_LOGIN_main').waitFor()
  // The welcome page has to be removed from the document, not merely hidden behind the sign-in
  // page.
  assert.equal(await phone.locator('#scr_UIUX_PRELOGIN_main').count(), 0)
  assert.equal(await phone.evaluate(() => lmobile), true)
})

test('a page opens a sub-screen from its own load hook, before it is shown itself', async () => {
  const page = await openApp({ layout: 'phone' })
  const steps = await page.evaluate(async () => {
    const told: string[] = []
    const load = (): void => {
      told.push('load')
      morvane.util.launchSubScreen('UIUX_PRELOGIN', 'loginrow_main_div')
    }
    const shown = new Promise<void>((resolve) => {
      Object.assign(morvane.app, {
        preLoad_UIUX_LOGIN: () => {
          told.push('preLoad')
          // These hooks are set from within `preLoad`, the first step, so the launch has to look
          // them up after that hook has run.
          Object.assign(morvane.app, { load_UIUX_LOGIN: load, UIUX_LOGIN_Shown: () => told.push('shown') })
        },
        UIUX_PRELOGIN_Shown: () => (told.push('sub-screen shown'), resolve()),
      })
    })
    morvane.util.launchScreen('UIUX_LOGIN')
    // The sub-screen's hook is the last step expected, and waiting for it ensures that the list is
    // complete when it is returned.
    await shown
    return told
  })
  assert.deepEqual(steps, ['preLoad', 'load', 'shown', 'sub-screen shown'])
  assert.equal(await page.locator('#loginrow_main_div #scr_UIUX_PRELOGIN_main').isVisible(), true)
})

test('a page that cannot be read keeps the old one usable, and an unknown screen says so', async () => {
  const page = await openApp()
  expectError(page, /404/)
  // The typed name serves as a witness: it survives only if the old page is neither replaced nor
  // drawn again.
  await page.fill('#username', 'meera')
  await page.evaluate(() => {
    // The stored layout makes this a known screen whose page then answers 404. `UIUX_NOWHERE`
    // below has no such entry, and so ends in the other message.
    morvane.plugin.store('UIUX_MISSING_LANDSCAPE', 'IB')
    morvane.util.launchScreen('UIUX_MISSING')
  })
  await page.click('#popup_ok')
  assert.equal(await page.inputValue('#username'), 'meera')
  await page.evaluate(() => morvane.util.launchScreen('UIUX_NOWHERE'))
  assert.match(await message(page), /not available/)
})

test('a bank that is down ends in a message, with what was typed still there, and can be asked again', async () => {
  const page = await openApp()
  const signIn = async (): Promise<void> => {
    await page.fill('#password', 'Sandbox@123')
    await page.fill('#captcha_input_text', 'halvern')
    await page.click('#login')
  }
  // Filled in once and not by `signIn`, so the second attempt succeeds only if the name has
  // outlived the failure.
  await page.fill('#username', 'single')
  await sandbox('down', { seconds: 60 })
  await signIn()
  // A failed sign-in asks for another picture: that request has to fail, too, before the bank is back.
  await page.locator('#popup_message').waitFor()
  await allAnswered(page)
  await read(page, /try again/)
  assert.deepEqual(
    [await page.inputValue('#username'), await page.locator('#mrvloader').isVisible()],
    ['single', false],
  )
  await sandbox('down', { seconds: 0 })
  await signIn()
  await page.locator('#scr_UIUX_LOGIN_main').waitFor({ state: 'detached' })
})

test('an app whose files do not arrive says so and can be started again', async () => {
  const page = await openApp()
  await page.route('**/LayoutMapping.json', (route) => route.abort())
  // With the storage emptied, the reload has to fetch the mapping again and runs into the aborted
  // route.
  await page.evaluate(() => localStorage.clear())
  await page.reload()
  const again = page.getByRole('alert').getByRole('button')
  await again.waitFor()
  // The file is made available before the button is pressed, so the restart itself has to fetch it
  // anew.
  await page.unroute('**/LayoutMapping.json')
  await again.click()
  await page.locator('#scr_UIUX_LOGIN_main').waitFor()
})
