/*
 * Sets and changes card PINs through the page and checks at the bank which PIN each card ended up
 * with. A journey starts with open, which goes from the card hub to one of two screens, and goes
 * on with fill, which types the expiry, the CVV and the PINs by keyboard; both look up the
 * screen's own names in one table. The tests then confirm by OTP, MPIN or neither, and compare the
 * result through pins, which tries a few known PINs against the bank's check value. Faults are
 * queued just before the request they should meet.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { pinCheck } from '../../bank/model/pin-block'
import { assertAccessible } from '../accessibility'
import { type AppOptions, atBank, read, sandbox, sent } from '../app'
import { faultOf, isRefused, typeByKeys } from '../fields'
import { numbers, openHub, pickCard } from '../cards/cards'
import { answerLost, neverTwice, readUnknown } from '../orders'
import { arrived, pick, press, signedInByFace, typeDigits, typeMpin, typeOtp, way, wire } from '../steps'
import { savings } from '../transfers/transfers'

/** Which of the PINs of these journeys the bank would accept for the first three cards. */
const pins = async (): Promise<(string | undefined)[]> =>
  (await atBank()).cards
    .slice(0, 3)
    .map((card) => ['1234', '0007', '4321', '5678'].find((pin) => pinCheck(pin, card.number) === card.pinCheck))
/**
 * The two screens give their fields different ids, so open and fill take them from here. A new
 * screen needs an entry with all of these keys.
 */
const screens = {
  set: { way: 'Set a new PIN', screen: 'UIUX_InstantPin', month: 'month', year: 'year', cvv: 'cvvno' },
  change: { way: 'Change the PIN', screen: 'UIUX_ModifyPin', month: 'expMonth', year: 'expYear', cvv: 'CVV' },
}
type Use = keyof typeof screens

/**
 * Returns once the screen has arrived. On the web the first card is picked on the way; the phone
 * journey picks none and still ends at the first card.
 */
async function open(use: Use, options: AppOptions = {}): Promise<Page> {
  const page = await openHub(options)
  if (options.layout === 'phone') await signedInByFace(page)
  else await pickCard(page, 0)
  await way(page, screens[use].way)
  await arrived(page, screens[use].screen)
  return page
}

/** By the keyboard alone: the boxes lead from one PIN to the next. */
async function fill(page: Page, use: Use, digits: string): Promise<void> {
  const { month, year, cvv } = screens[use]
  // On a second try the old values still stand, such as the month 13 in the first test, and typed
  // keys would be added to them.
  for (const id of [month, year]) await page.fill(`#${id}`, '')
  await typeByKeys(page, { [month]: '9', [year]: '2029', [cvv]: '123' }, { atPersonsPace: true })
  // The page rewrites what was typed: 9 becomes 09 and 2029 becomes 29.
  assert.deepEqual([await page.inputValue(`#${month}`), await page.inputValue(`#${year}`)], ['09', '29'])
  // Goes to whatever has the focus, so the page must have moved on from the full CVV to the first
  // PIN box. Setting takes eight digits, new PIN and repeat; changing takes twelve, with the
  // current PIN in front.
  await page.keyboard.type(digits)
}
/**
 * Joins the new PIN and its repeat, leaving out the current PIN. Four digits therefore mean that
 * one of the two was emptied, and an empty result that both were.
 */
const boxes = (page: Page): Promise<string> =>
  page.$$eval('input[id^="newpin"], input[id^="confpin"]', (all: HTMLInputElement[]) =>
    all.map(({ value }) => value).join(''),
  )

test('a PIN is set for the card that was picked, and no secret stays in the page or the store', async () => {
  const page = await open('set')
  await pick(page, 'cardno_opener', '2211')
  await typeByKeys(page, { month: '13' })
  assert.match(await faultOf(page, 'month'), /01 to 12/)
  // The letter must be dropped without using up a box, which leaves 0007 and 0008. The first
  // refusal is about the fields that are still empty, the next one about the two PINs.
  await typeDigits(page, '#newpin1', '00a070008')
  await press(page, 'Confirm with OTP')
  await isRefused(page, /Please fill this in\./)
  await fill(page, 'set', '00070008')
  await press(page, 'Confirm with OTP')
  await isRefused(page, /differ/)
  assert.equal(await boxes(page), '0007')
  await typeDigits(page, '#confpin1', '0007')
  await assertAccessible(page)
  // The failed OTP request must leave the form filled, because the same button is pressed again
  // with nothing retyped.
  await sandbox('next', { interface: 'resetCMSPin', errors: [{ errorCode: 'SMS-DOWN' }] })
  await press(page, 'Confirm with OTP')
  await read(page, /could not send you an OTP/)
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  assert.deepEqual([await boxes(page), await page.inputValue('#cvvno')], ['', ''])
  // Taken while the order still waits for its last press, which is when something could be left
  // behind in the screen data or in the stored requests.
  const kept = await page.evaluate(() =>
    JSON.stringify([
      morvane.data.scrdata,
      ...(['OTPREQ', 'OTPLREQ', 'MPINREQ'] as const).map((key) => morvane.app.retrieveContent(key)),
    ]),
  )
  assert.doesNotMatch(kept, /PnBlck|cvv/i)
  await press(page, 'Set this PIN')
  await page.locator('#InstantPage3_main_div', { hasText: '2211' }).waitFor()
  // Only the third card, the one picked by 2211, has changed; the other two keep 1234.
  assert.deepEqual(await pins(), ['1234', '1234', '0007'])
  const msgBdy = { AccNb: savings, cardNb: numbers.inactive, nwPnBlck: '***', expDt: '***', cvv: '***' }
  // The last request is taken because the first was the one that failed. The log shows the PIN
  // block, expiry and CVV masked.
  const { RequestJson } = (await sent('resetCMSPin')).at(-1)!.body as { RequestJson: object }
  assert.equal(wire(RequestJson), wire({ manageCMSPinRequest: { msgBdy, msgHdr: {} } }))
})

test('a locked card is refused when it is chosen, beside the switch that unlocks it', async () => {
  const page = await open('set')
  await pick(page, 'cardno_opener', '1111')
  assert.match(await faultOf(page, 'cardno_opener'), /is locked/)
  await page.locator('.lock-switch:visible').first().waitFor()
})

test('on the phone a second MPIN sets the PIN that the first one failed to', async () => {
  const page = await open('set', { layout: 'phone' })
  // Confirming by MPIN must not use this interface at all, so the count has to be the same at the
  // end.
  const before = (await sent('resetCMSPin')).length
  await fill(page, 'set', '43214321')
  await press(page, 'Confirm with MPIN')
  await sandbox('next', { interface: 'validateMpinFRS', errors: [{ errorCode: '417', errorMessage: 'Line busy' }] })
  await typeMpin(page)
  await press(page, 'Set this PIN')
  await read(page, /Line busy/)
  await typeMpin(page)
  await press(page, 'Set this PIN')
  await page.locator('#InstantPage3_main_div').waitFor()
  assert.deepEqual([(await pins())[0], await boxes(page), (await sent('resetCMSPin')).length], ['4321', '', before])
})

test('a change wants the current PIN and the bank’s key; a refusal keeps the form, and so does a look at the lock', async () => {
  const page = await open('change')
  // Current, new and repeat are all 1234, so the refusal is for a new PIN equal to the old one.
  await fill(page, 'change', '123412341234')
  await press(page, 'Change the PIN')
  await isRefused(page, /must differ/)
  assert.equal(await boxes(page), '')
  await fill(page, 'change', '999956785678')
  await press(page, 'Change the PIN')
  await read(page, /current PIN is not correct/)
  await page.locator('#CVV:focus').waitFor()
  assert.deepEqual([await page.inputValue('#expMonth'), await boxes(page)], ['09', ''])
  // Locks the third card from within the form, with an OTP of its own. The change is then
  // completed on the same screen.
  await page.check('#toggle_2')
  await press(page, 'Confirm with OTP')
  await typeOtp(page)
  await press(page, 'Confirm')
  await press(page, 'OK')
  assert.equal((await atBank()).cards[2]!.status, 'locked')

  const before = (await sent('modifyCMSPin')).length
  // With this key in place the change must stop in the page: the count of orders sent stays at its
  // earlier value.
  await page.evaluate(() => void (gAppContext.cardpinkey = '0123'))
  await fill(page, 'change', '123456785678')
  await press(page, 'Change the PIN')
  await read(page, /could not answer/)
  assert.equal((await sent('modifyCMSPin')).length, before)
  await page.waitForFunction(() => gAppContext.cardpinkey)
  // Pressed again without typing, so the form must have kept the PINs while the page fetched a
  // key.
  await press(page, 'Change the PIN')
  await page.locator('#SuccessPage_main_div', { hasText: '7811' }).waitFor()
  assert.deepEqual(await pins(), ['5678', '1234', '1234'])
})

test('a failure that the bank names is a refusal; one without a name leaves the new PIN in doubt', async () => {
  const failure = [{ errorCode: 'CMS-DOWN', errorMessage: 'The card system is closed' }]
  const page = await open('change')
  await fill(page, 'change', '123456785678')
  // The bank carries the change out and reports a failure all the same, as the 5678 found below
  // shows. That is why the message tells the customer to try the new PIN.
  await sandbox('next', { interface: 'modifyCMSPin', act: 'at once', errors: failure })
  await press(page, 'Change the PIN')
  await read(page, /reported a failure.*try the new one/)
  await arrived(page, 'UIUX_DebitCardMain')
  assert.equal((await pins())[0], '5678')

  await pickCard(page, 0)
  await way(page, 'Set a new PIN')
  await arrived(page, 'UIUX_InstantPin')
  await fill(page, 'set', '43214321')
  await press(page, 'Confirm with OTP')
  // The OTP is typed before the fault is queued, and the fault meets the request that carries the
  // order. An empty list of errors is the failure without a name.
  const set = async (errors: readonly object[]): Promise<void> => {
    await typeOtp(page)
    await sandbox('next', { interface: 'ConsumerValNProcess', errors })
    await press(page, 'Set this PIN')
  }
  await set(failure)
  // Anchored at both ends: a named refusal shows the bank's words alone, with no hint that the PIN
  // may have changed.
  await read(page, /^The card system is closed$/)
  await set([])
  await readUnknown(page)
  await page.locator('#unknownrow_main_div', { hasText: 'Try the new PIN first' }).waitFor()
})

neverTwice({
  order: 'a change of the PIN',
  reach: async () => {
    const page = await open('change', { layout: 'phone' })
    await fill(page, 'change', '123456785678')
    return page.getByRole('button', { name: 'Change the PIN' })
  },
  carriedBy: 'modifyCMSPin',
  repeatable: true,
  // Yields 0 or 1. The card starts with 1234, so finding 5678 means that the change was made.
  timesDone: async () => Number((await pins())[0] === '5678'),
  shows: (page) => page.locator('#unknownrow_main_div', { hasText: 'Try the new PIN first' }).waitFor(),
})

answerLost({
  order: 'setting a new PIN',
  reach: async () => {
    const page = await open('set')
    await fill(page, 'set', '43214321')
    await press(page, 'Confirm with OTP')
    await typeOtp(page)
    return page.getByRole('button', { name: 'Set this PIN' })
  },
  carriedBy: 'ConsumerValNProcess',
  timesDone: async () => Number((await pins())[0] === '4321'),
})
