import { atBank } from '../app'
import { neverTwice } from '../orders'
import { ask, current, openLanding, openOwnTransfer, press } from './transfers'

neverTwice({
  order: 'a transfer between own accounts',
  reach: async () => {
    const page = await openLanding({ layout: 'phone' })
    await page.evaluate(() => Object.assign(globalThis, { loginMode: 'FRS', lFrsReg: true }))
    await openOwnTransfer(page)
    await ask(page, { to: current, amount: '2500' })
    await press(page, 'Confirm with MPIN')
    await page.click('#mpin1')
    await page.keyboard.type('2580')
    return page.getByRole('button', { name: 'Send the money' })
  },
  carriedBy: 'validateMpinFRS',
  timesDone: async () => (10_000_00 - (await atBank()).accounts[0]!.balance) / 2500_00,
  shows: (page) => page.locator('#unknownrow_main_div', { hasText: '2,500.00' }).waitFor(),
})
