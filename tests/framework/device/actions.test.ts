import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openCharts } from '../charts/open'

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
