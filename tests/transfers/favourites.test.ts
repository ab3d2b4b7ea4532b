import assert from 'node:assert/strict'
import { beforeEach, test } from 'node:test'
import type { Locator, Page } from 'playwright-core'
import { assertAccessible } from '../accessibility'
import { atBank, changeAtBank, isFree, read, sandbox, sent } from '../app'
import { enter, isRefused } from '../fields'
import { answerLost } from '../orders'
import { press } from '../steps'
import { anita, ask, current, landlord, open, openLanding, ravi, savings, send, type Wish } from './transfers'

beforeEach(() => sandbox('reset', {}))

const screen = 'UIUX_FavouriteTransaction'
const lines = (page: Page): Locator => page.locator('#fgp_manageFav_list_ul li:visible')
const act = (page: Page, name: string, action: 'Send again' | 'Delete'): Promise<void> =>
  lines(page).filter({ hasText: name }).getByRole('button', { name: action }).click()

async function offer(page: Page, name: string, from: ScreenId, wish: Wish): Promise<Locator> {
  await open(page, from)
  await ask(page, wish)
  await send(page)
  await press(page, 'Keep as favourite')
  await page.fill('#nickNameFav', name)
  return page.getByRole('button', { name: 'Save', exact: true })
}
async function keep(page: Page, name: string, from: ScreenId, wish: Wish): Promise<void> {
  await (await offer(page, name, from, wish)).click()
  await read(page, /Saved/)
}

test('a favourite of every kind sends what it sent the first time, and leads back to the list', async () => {
  const page = await openLanding()
  const phone = { mobile: '919845012345', mmid: '9229134' }
  const kinds: [name: string, from: ScreenId, wish: Wish][] = [
    ['Flat', 'UIUX_TransferOther', { from: current, to: ravi, mode: 'RTGS', amount: '200000' }],
    ['Garage', 'UIUX_TransferOther', { from: savings, to: landlord, amount: '1500.50' }],
    ['Milk', 'UIUX_TransferOther', { from: savings, to: landlord, amount: '90', phone }],
    ['Tuition', 'UIUX_TransferWithin', { from: current, to: anita, amount: '2500' }],
  ]
  for (const [name, from, wish] of kinds) await keep(page, name, from, wish)
  await press(page, 'Keep as favourite')
  await read(page, /Saved/)
  await open(page, screen)
  for (const [name] of kinds) {
    await act(page, name, 'Send again')
    await page.locator('#detailsrow_main_div').waitFor()
    await isFree(page)
    await press(page, 'Continue')
    await send(page)
    await press(page, 'Done')
  }
  await lines(page).nth(3).waitFor()
  await assertAccessible(page, `#scr_${screen}_main`)
  const orders = (await atBank()).transfers.map(({ road, from, to, amount, remarks }) => [
    road,
    from,
    to,
    amount,
    remarks,
  ])
  assert.deepEqual(orders.slice(0, 4), orders.slice(4))
  const [repeated] = (await sent('IntraTransfer_Req', 'IntraTransfer')).slice(-1)
  assert.match(JSON.stringify(repeated!.body), /"benId":"P111"/, 'the bank knows how long they have been a payee')

  await changeAtBank({ user: 'resident', payees: { P113: { added: new Date().toISOString() } } })
  await act(page, 'Milk', 'Send again')
  await page.locator('#detailsrow_main_div').waitFor()
  await isFree(page)
  await enter(page, { amt: '5001' })
  await press(page, 'Continue')
  await isRefused(page, /At most ₹5,000/)
})

test('a favourite whose payee or account has gone sends nothing; a search deletes the one that it shows', async () => {
  const page = await openLanding({ layout: 'phone' })
  await keep(page, 'Flat', 'UIUX_TransferOther', { to: ravi, amount: '10' })
  await keep(page, 'Garage', 'UIUX_TransferOther', { to: landlord, amount: '20' })
  await keep(page, 'Tuition', 'UIUX_TransferWithin', { to: anita, amount: '30' })
  const gone = { active: false }
  await changeAtBank({ user: 'resident', payees: { P111: gone, P112: gone, P113: gone } })
  for (const name of ['Flat', 'Garage', 'Tuition']) {
    await open(page, screen)
    await act(page, name, 'Send again')
    await read(page, /not in your list of payees/)
    await page.locator('#nobenef_row_main_div').waitFor()
  }

  await open(page, screen)
  await lines(page).nth(1).waitFor()
  await page.fill('#searchFavourite', landlord.slice(3, 9))
  await lines(page).getByRole('button', { name: 'Delete' }).click()
  await page.locator('#delete_ben_main_div', { hasText: 'Garage' }).getByRole('button', { name: 'Delete' }).click()
  await read(page, /has been deleted/)
  assert.deepEqual(
    (await atBank()).favourites.map(({ nickname }) => nickname),
    ['Flat', 'Tuition'],
  )

  await page.evaluate(() => Object.assign(gCustomerContext, { SavingsAccount: [] }) && (gCustomerContextFlag = false))
  await act(page, 'Flat', 'Send again')
  await read(page, /cannot be used right now/)
  await page.evaluate(() => (gCustomerContextFlag = true))
  await act(page, 'Flat', 'Send again')
  await read(page, /will be deleted/)
  await read(page, /has been deleted/)
  await lines(page).filter({ hasText: 'Flat' }).waitFor({ state: 'detached' })
})

answerLost({
  order: 'keeping a favourite',
  reach: async () =>
    offer(await openLanding(), 'Flat', 'UIUX_TransferOther', { from: savings, to: ravi, amount: '10' }),
  carriedBy: 'Favorites_New',
  timesDone: async () => (await atBank()).favourites.length,
})

answerLost({
  order: 'the deletion of a favourite',
  reach: async () => {
    const page = await openLanding()
    await keep(page, 'Flat', 'UIUX_TransferOther', { from: savings, to: ravi, amount: '10' })
    await open(page, screen)
    await act(page, 'Flat', 'Delete')
    return page.locator('#delete_ben_main_div').getByRole('button', { name: 'Delete' })
  },
  carriedBy: 'FavouritesDelInt_Delete',
  timesDone: async () => 1 - (await atBank()).favourites.length,
  shows: (page) => page.locator('#noFavtrans_main_div').waitFor(),
})
