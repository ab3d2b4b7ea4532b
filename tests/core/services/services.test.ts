import assert from 'node:assert/strict'
import { test } from 'node:test'
import { message, openApp, sandbox, signIn } from '../../app'

test('a picked contact fills the number, and the bank finds its operator', async () => {
  const phone = await openApp({ layout: 'phone' })
  await signIn(phone)
  await phone.evaluate(() => {
    const fields = ['mobileNumber1', 'operatorSelectedValue', 'areaSelectedValue']
      .map((id) => `<input id="${id}" type="text">`)
      .join('')
    document.querySelector('.rolepage')!.insertAdjacentHTML('afterbegin', fields)
  })
  const pick = async (name: string): Promise<void> => {
    await phone.evaluate(() => morvane.app.loadContacts('mobileNumber1'))
    await phone.getByRole('button', { name }).click()
  }
  await pick('Anita Rao')
  await phone.waitForFunction(() => document.querySelector<HTMLInputElement>('#areaSelectedValue')?.value)
  assert.equal(await phone.inputValue('#mobileNumber1'), '919876543210')
  assert.notEqual(await phone.inputValue('#operatorSelectedValue'), '')

  await sandbox('next', {
    interface: 'MNPDetails',
    body: { GetCorporateMNPDetailsResponse: { msgHdr: { rslt: 'ERROR' } } },
  })
  await pick('Ravi Kumar')
  await phone.waitForSelector('#popup_container')
  assert.match(await message(phone), /operator of this number is not known/)
  assert.equal(await phone.inputValue('#operatorSelectedValue'), '')
})

test('a partner page opens by its one-time address, in a window that cannot reach the bank', async () => {
  const page = await openApp()
  await signIn(page)
  const opened = page.waitForEvent('popup')
  await page.evaluate(() => morvane.app.fnBbpsSystemReq())
  const partner = await opened
  await partner.getByRole('heading', { name: 'Bill payments' }).waitFor()
  assert.equal(await partner.evaluate(() => window.opener === null), true)
  const address = partner.url()
  assert.equal((await fetch(address)).status, 410)

  for (const [answer, said] of [
    [{ statusCode: '401', message: 'Not for this customer' }, /^Not for this customer$/],
    [{ statusCode: 200, redirectURL: '' }, /did not answer/],
    [{ statusCode: 200, redirectURL: 'http://partner.example/' }, /did not answer/],
  ] as const) {
    await sandbox('next', { interface: 'BbpsSystems', body: { BBPSResponse: answer } })
    await page.evaluate(() => morvane.app.fnBbpsSystemReq())
    await page.waitForSelector('#popup_container')
    assert.match(await message(page), said)
    await page.click('#popup_ok')
  }
})

test('bill payments tapped before the accounts are in open by themselves once they are', async () => {
  const phone = await openApp({ layout: 'phone', device: 'user=resident' })
  await signIn(phone)
  assert.equal(await phone.evaluate(() => gCustomerContextFlag), false)
  await phone.evaluate(() => {
    morvane.app.checkMFICustomer ??= () => void morvaneKit.runCall(triggeredfunction)
    morvane.app.fnBbpsSystemReq()
  })
  await phone.frameLocator('iframe[title="Partner page"]').getByRole('heading', { name: 'Bill payments' }).waitFor()
  await phone.getByRole('button', { name: 'Close' }).click()
  assert.equal(await phone.evaluate(() => ploader), true)
})

test("the phone's SIM cards stay known when the camera answers", async () => {
  const phone = await openApp({ layout: 'phone' })
  await phone.evaluate(() => {
    morvane.app.simbinding()
    morvane.app.getCamera()
  })
  await phone.waitForFunction(() => simbindingflag)
  assert.match(await phone.evaluate(() => String(simId1)), /^\d{20}$/)
  await phone.evaluate(() => morvane.app.successCB({}))
  assert.match(await phone.evaluate(() => String(simId1)), /^\d{20}$/)
})
