/*
 * Works the on-screen password keyboard by clicks and by Enter, reading the password field between
 * steps, then switches the keyboard off and on to see typing allowed again and the case label
 * reset.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp } from '../../app'

test('with the keyboard on, only its shuffled keys write the password, no longer than the bank takes', async () => {
  const page = await openApp({ path: '/fragments/' })
  const password = (): Promise<string> => page.inputValue('#keyedPassword')
  const keys = async (kind: string): Promise<string> => (await page.locator(`[id^="${kind}"]`).allInnerTexts()).join('')
  const press = (sign: string): Promise<void> =>
    page.locator('.key', { hasText: new RegExp(`^${sign.replace(/\W/, '\\$&')}$`) }).click()

  await page.check('#CheckboxKeyboard')
  assert.equal(await page.locator('#keyedPassword').getAttribute('readonly'), '')
  const [letters, symbols] = [await keys('alphaElement'), await keys('specialElement')]
  assert.deepEqual(letters.split('').sort().join(''), 'abcdefghijklmnopqrstuvwxyz')
  assert.equal(new Set(symbols).size, 32)
  for (const sign of ['a', '<', '&', '"', '7']) await press(sign)
  await page.click('#caseElement')
  await press('Q')
  assert.equal(await password(), 'a<&"7Q')
  // The label tells what a click will do, not the present state: it offers Off while Q is written
  // as a capital.
  assert.equal(await page.innerText('#caseElement'), 'Caps Lock Off')
  await page.click('#backElement')
  await page.focus('#numberElement0')
  await page.keyboard.press('Enter')
  // The id numbers a place on the keyboard, not its digit, so the expected sign is read from the
  // key.
  assert.equal(await password(), `a<&"7${await page.innerText('#numberElement0')}`)
  await page.click('#clearElement')
  for (let count = 0; count < 33; count += 1) await press('Z')
  assert.equal((await password()).length, 32)

  await page.uncheck('#CheckboxKeyboard')
  assert.equal(await page.isVisible('#fgp_containerKeyboard_main'), false)
  // Playwright fills only an editable field, so this passes once readonly is gone.
  await page.fill('#keyedPassword', 'typed')
  await page.check('#CheckboxKeyboard')
  assert.notEqual(await keys('alphaElement'), letters.toUpperCase(), 'the keys stand where they stood')
  assert.equal(await page.innerText('#caseElement'), 'Caps Lock On')
})
