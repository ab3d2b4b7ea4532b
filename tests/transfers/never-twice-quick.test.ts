import { atBank } from '../app'
import { neverTwice } from '../orders'
import { pick, press } from '../steps'
import { kiran, lata, nextAccount, open, openLanding, reachLastButton, typeIn } from './transfers'

const phone = { mob: '919845012345', mmid: '9229134' }
for (const [order, screen, stranger, modes = []] of [
  ['a quick transfer within the bank', 'UIUX_TransferWithinQFT', kiran],
  ['a quick transfer by NEFT', 'UIUX_TransferOtherQFT', lata],
  ['a quick transfer by IMPS', 'UIUX_TransferOtherQFT', lata, ['IMPSP2A']],
  ['a quick transfer by mobile number', 'UIUX_TransferOtherQFT', lata, ['IMPSP2A', 'IMPSMMID']],
] as const) {
  const byMobile = modes.length > 1
  neverTwice({
    order,
    reach: async () => {
      const page = await openLanding({ layout: 'phone' })
      await open(page, screen)
      await nextAccount(page)
      await typeIn(page, { ...stranger, amt: '2500', desc: 'rent' })
      if (stranger === lata) await pick(page, 'BenDropInput_ul', 'Saving')
      for (const mode of modes) await page.check(`[value=${mode}]`)
      if (byMobile) await typeIn(page, phone)
      await press(page, 'Continue')
      return reachLastButton(page)
    },
    carriedBy: 'ConsumerValNProcess',
    timesDone: async () => (await atBank()).transfers.length,
    shows: (page) =>
      page
        .locator('#unknownrow_main_div', { hasText: byMobile ? '9845012345' : Object.values(stranger)[0]! })
        .waitFor(),
    found: { by: 'Transfer history', as: '2,500.00' },
  })
}
