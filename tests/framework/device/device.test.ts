import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Page } from 'playwright-core'
import { allAnswered, expectError, holdAnswer, isFree, message, openApp, sandbox, signIn, told } from '../../app'
import { press } from '../../steps'
import { current, open, openLanding, openOwnTransfer, savings } from '../../transfers/transfers'
import { openCharts } from '../charts/open'

beforeEach(() => sandbox('reset', {}))
const openPhone = (device = 'user=resident'): Promise<Page> => openApp({ layout: 'phone', device })

type Answer = { readonly success?: Record<string, unknown>; readonly failure?: Record<string, unknown> }
/** Gives the device an order and waits for what it calls back; `press` is what its owner taps meanwhile. */
async function order(
  page: Page,
  operation: keyof MorvanePlugin,
  request: object = {},
  ...press: string[]
): Promise<Answer> {
  const answer = page.evaluate(
    ([operation, request]) =>
      new Promise<Answer>((resolve) => {
        Object.assign(morvane.app, {
          orderDone: (success: never) => resolve({ success }),
          orderFailed: (failure: never) => resolve({ failure }),
        })
        const give = morvane.plugin[operation as 'camera']
        give({ successCallback: 'morvane.app.orderDone', failureCallback: 'morvane.app.orderFailed', ...request })
      }),
    [operation, request] as const,
  )
  for (const name of press) await page.getByRole('button', { name, exact: true }).click()
  return answer
}

test('a request without a callback is refused with its code and never reaches the device', async () => {
  const page = await openPhone()
  const reached = await page.evaluate(() => {
    let calls = 0
    Android.fileContent = () => (calls += 1)
    morvane.plugin.fileContent({ fileName: 'a.txt', successCallback: ' ' })
    return calls
  })
  assert.equal(reached, 0)
  assert.equal(await message(page), await page.evaluate(() => morvane.data.messages!['MRV-CNT-166']!.Message))
})

test('a photo lands in a picture, a document is saved and shown, a place is read', async () => {
  const page = await openPhone()
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation({ latitude: 12.97, longitude: 77.59 })
  await page.evaluate(() => document.body.insertAdjacentHTML('beforeend', '<img id="portrait" alt="">'))
  await order(page, 'camera', { action: 'srcBase64', htmlId: 'portrait' }, 'Take the picture')
  await page.waitForFunction(() => (document.getElementById('portrait') as HTMLImageElement).naturalWidth > 0)
  assert.notEqual((await order(page, 'camera', { action: 'base64' }, 'Close')).failure, undefined)

  const text = 'BT /F1 24 Tf 40 100 Td (Advice) Tj ET'
  const advice = [
    '%PDF-1.4',
    '1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj',
    '2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj',
    '3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]/Contents 4 0 R/Resources<</Font<</F1<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>>>>>>>endobj',
    `4 0 obj<</Length ${text.length}>>stream\n${text}\nendstream endobj`,
    'trailer<</Root 1 0 R>>',
  ].join('\n')
  const base64 = Buffer.from(advice).toString('base64')
  const saved = await order(page, 'saveBase64ToPdf', {
    base64,
    fileName: 'advice.v2',
    extension: 'pdf',
    filePath: 'docs',
  })
  await order(page, 'openFile', { directory: 'docs', fileName: 'advice.v2.pdf' })
  await page.getByRole('dialog', { name: 'advice.v2.pdf' }).locator('canvas').waitFor()
  await page.evaluate(() => halvernPhone.pressBack())
  await order(page, 'openFile', { filePath: saved.success!.filePath })
  await page.evaluate(() => halvernPhone.pressBack())

  assert.deepEqual((await order(page, 'getLocation')).success, { latitude: 12.97, longitude: 77.59 })
})

test('the device database outlives a reload, and its failure reaches the caller', async () => {
  const page = await openPhone()
  const sql = (executeQuery: string): Promise<Answer> =>
    order(page, 'executeSql', { id: 'QWE42K', databaseName: 'Halvern_SIT', executeQuery })
  assert.notEqual((await sql('SELECT * FROM people')).failure, undefined)
  await sql('CREATE TABLE people(name VARCHAR(255))')
  assert.deepEqual((await sql("INSERT INTO people VALUES ('D''Souza')")).success, { sqlResult: 'success' })
  await page.reload()
  await page.waitForSelector('.rolepage:visible')
  assert.deepEqual((await sql('SELECT * FROM people')).success, { sqlResult: [{ name: "D'Souza" }] })
  await page.evaluate(() => halvernPhone.change({ database: 'fails' }))
  assert.notEqual((await sql('SELECT * FROM people')).failure, undefined)
})

test('each push message asks before it opens, and opens itself', async () => {
  const page = await openPhone()
  for (const message of ['First', 'Second', 'Third']) await sandbox('push', { user: 'resident', message })
  await page.locator('.phone-notice', { hasText: 'Third' }).waitFor()
  const open = async (): Promise<string> => {
    await page.click('#popup_ok')
    return told(page)
  }
  const first = await open()
  await page.click('#popup_cancel')
  assert.deepEqual([first, await open()], ['Third', 'First'])
})

test('each mail that the bank sends has its own answer', async () => {
  const page = await openPhone()
  await signIn(page)
  const release = await holdAnswer('morvaneMailRequest', { errors: [{ errorCode: 'MAIL-DOWN' }] })
  const overtaken = page.waitForResponse(
    (answer) => answer.request().postData()?.includes('morvaneMailRequest') === true,
  )
  const answers = page.evaluate(async () => {
    const told: string[] = []
    await new Promise<void>((resolve) => {
      const tell =
        (how: string) =>
        ({ id }: { id: string }): void => {
          if (told.push(`${id} ${how}`) === 2) resolve()
        }
      for (const id of ['first', 'second']) {
        Object.assign(morvane.app, { [`${id}Sent`]: tell('sent'), [`${id}Lost`]: tell('lost') })
        const callbacks = { successCallback: `morvane.app.${id}Sent`, failureCallback: `morvane.app.${id}Lost` }
        morvane.plugin.mail({
          ...callbacks,
          id,
          internal: 'y',
          recipientMailId: 'a@b.example',
          subject: 'Hello',
          body: 'Text',
        })
      }
    })
    return told
  })
  await overtaken
  await release()
  assert.deepEqual((await answers).sort(), ['first lost', 'second sent'])
})

test('a page that the customer has begun to use stays when the device is turned, with all that was typed and chosen', async () => {
  const page = await openLanding({ layout: 'phone', device: 'user=resident&device=small' })
  const layout = (): Promise<string> => page.evaluate(() => morvane.data.scrloid)
  const turn = async (width: number, height: number): Promise<void> => {
    await allAnswered(page)
    await page.setViewportSize({ width, height })
    await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))))
    await isFree(page)
  }
  await turn(960, 600)
  await page.waitForFunction(() => morvane.data.scrloid === 'IB')
  await page.locator('#scr_UIUX_DashboardLanding_main #scr_UIUX_DashboardHome_main').waitFor()

  await openOwnTransfer(page)
  await page.locator('#fgp_benef_list_ul button', { hasText: current }).click()
  await page.fill('#amt', '500')
  await turn(600, 960)
  assert.equal(await layout(), 'IB')
  await page.click('#selectacdrop')
  await page.locator('#fgp_selaccnumberlist_ul li', { hasText: savings }).click()
  await isFree(page)
  await page.fill('#desc', 'rent')
  await press(page, 'Continue')
  await press(page, 'Confirm with OTP')
  await page.locator('.phone-notice', { hasText: 'is your code' }).waitFor()
  const boxes = page.locator('.otp_field_col input')
  assert.equal((await boxes.evaluateAll((all) => all.map((box) => (box as HTMLInputElement).value))).join(''), '123456')

  await open(page, 'UIUX_TransferWithinQFT')
  assert.equal(await layout(), 'MB', 'the next page opens the way the device is held')
  await page.fill('#QVMAccNo', '10200100077733')
  await turn(960, 600)
  assert.deepEqual([await layout(), await page.inputValue('#QVMAccNo')], ['MB', '10200100077733'])

  await page.evaluate((account) => {
    morvane.app.storeContent('SI_LISTED', JSON.stringify({ account, type: 'Inter Bank' }))
    morvane.util.launchScreen('UIUX_ViewSI')
  }, current)
  const instruction = page.locator('li[rowno]:visible', { hasText: '18,000.00' })
  await instruction.waitFor()
  await turn(600, 960)
  assert.equal(await layout(), 'IB', 'a page that was opened for one account does not forget which')
  await instruction.waitFor()
})

test('a page that the device lacks comes from the bank, but never under another name', async () => {
  const page = await openPhone()
  expectError(page, /404|Widgets/)
  const name = 'UIUX_Widgets_MB_en.html'
  await page.route(`**/${name}`, (route) => route.fulfill({ status: 404 }))
  const file = Buffer.from(
    '<div id="scr_UIUX_Widgets_main" class="rolepage"><div id="header" class="header"></div><p>नमस्ते</p></div>' +
      '<script>loader.jsfiles = []</script>',
  ).toString('base64')
  const open = async (fileName: string): Promise<void> => {
    await sandbox('next', {
      interface: 'morvaneOTAFileDownloadReq',
      body: { morvaneOTAFileDownloadResponse: { file, fileName } },
    })
    await page.evaluate(() => {
      morvane.plugin.store('OTAREQUIRED', 'Y')
      morvane.util.launchScreen('UIUX_Widgets')
    })
  }
  await open('UIUX_LOGIN_MB_en.html')
  await page.click('#popup_ok')
  assert.equal(await page.locator('#scr_UIUX_PRELOGIN_main').isVisible(), true)
  await open(name)
  await page.getByText('नमस्ते').waitFor()
})

test('an element asks the device what its definition says, with the values of the page', async () => {
  const page = await openCharts({ layout: 'phone' })
  await page.fill('#mobile', '9845012345')
  const asked = await page.evaluate(() => {
    const { util, plugin, data } = morvane
    const requests: object[] = []
    for (const order of ['smsSend', 'mail', 'loadMap', 'startBarcodeScan'] as const)
      plugin[order] = ({ successCallback, failureCallback, ...request }) =>
        requests.push({ order, to: [successCallback, failureCallback], ...request })
    const run = (action: 'sms' | 'mail' | 'map' | 'barcode', id: string, settings: object = {}): void => {
      Object.assign(data.scrmetadata.elmsmap[id] ?? {}, settings)
      util[action](document.getElementById(id)!)
    }
    run('sms', 'writeText', { defaultvalue: '1' })
    run('mail', 'writeMail', { bodyvalue: 'Unused', interfaceid: 'Letters' })
    run('map', 'showBranches', { latinode: '', defaultvalue: 'AppVersion' })
    run('barcode', 'scanCode')
    run('barcode', 'mobile')
    return requests
  })
  const to = ['morvane.app.deviceSaid', 'morvane.app.deviceSaid']
  assert.deepEqual(asked, [
    { order: 'smsSend', to, phoneNo: '9845012345', type: 'UI', message: '' },
    {
      order: 'mail',
      to,
      id: 'bench',
      body: 'A note on April',
      subject: 'A note',
      recipientMailId: 'care@halvern.example',
      senderMailId: '',
      ccIdList: '',
      internal: 'N',
      interfaceID: 'Letters_Req',
    },
    { order: 'loadMap', to, markerInfo: [] },
    { order: 'startBarcodeScan', to },
  ])
})

test('the camera’s picture lands in its image, and Android’s date picker in its field', async () => {
  const page = await openCharts({ layout: 'phone' })
  await page.click('#takePicture')
  await page.click('text=Take the picture')
  await page.waitForSelector('#picture[src^="data:image/jpeg"]')
  assert.match(await page.innerText('#said:not(:empty)'), /encodedImage/)

  await page.evaluate(() => {
    Object.defineProperty(navigator, 'userAgent', { value: 'Android' })
    document.getElementById('mobile')!.setAttribute('type', 'date')
    morvane.plugin.useNativeDatePicker()
  })
  await page.click('#mobile')
  await page.fill('dialog input[type=date]', '2031-03-04')
  await page.click('dialog >> text=Set')
  assert.equal(await page.inputValue('#mobile'), '2031-03-04')
})
