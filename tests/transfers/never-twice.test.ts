import { atBank } from '../app'
import { neverTwice } from '../orders'
import { press, signedInByFace, typeMpin } from '../steps'
import {
  anita,
  ask,
  current,
  landlord,
  open,
  openLanding,
  openOwnTransfer,
  ravi,
  reachLastButton,
  second,
  type Wish,
} from './transfers'

neverTwice({
  order: 'a transfer between own accounts',
  reach: async () => {
    const page = await openLanding({ layout: 'phone' })
    await signedInByFace(page)
    await openOwnTransfer(page)
    await ask(page, { to: current, from: 'next', amount: '2500' })
    await press(page, 'Confirm with MPIN')
    await typeMpin(page)
    return page.getByRole('button', { name: 'Send the money' })
  },
  carriedBy: 'validateMpinFRS',
  timesDone: async () => (await atBank()).transfers.filter(({ from }) => from === second).length,
  shows: (page) => page.locator('#unknownrow_main_div', { hasText: '2,500.00' }).waitFor(),
  found: { by: 'Transfer history', as: /Own account.*2,500\.00/s },
})

const toPayees: [order: string, screen: ScreenId, wish: Partial<Wish> & { to: string }, factor: 'OTP' | 'MPIN'][] = [
  ['an NEFT transfer', 'UIUX_TransferOther', { to: ravi, from: current }, 'OTP'],
  ['an RTGS transfer', 'UIUX_TransferOther', { to: ravi, from: current, mode: 'RTGS', amount: '200000' }, 'OTP'],
  ['an IMPS to an account', 'UIUX_TransferOther', { to: landlord, from: 'next' }, 'MPIN'],
  [
    'an IMPS by mobile number',
    'UIUX_TransferOther',
    { to: landlord, from: 'next', phone: { mobile: '919845012345', mmid: '9229134' } },
    'OTP',
  ],
  ['a transfer within the bank', 'UIUX_TransferWithin', { to: anita, from: current }, 'OTP'],
]
for (const [order, screen, wish, factor] of toPayees) {
  neverTwice({
    order,
    reach: async () => {
      const page = await openLanding({ layout: wish.from === 'next' ? 'phone' : 'web' })
      if (factor === 'MPIN') await signedInByFace(page)
      await open(page, screen)
      await ask(page, { amount: '2500', ...wish })
      return reachLastButton(page, factor)
    },
    carriedBy: factor === 'OTP' ? 'ConsumerValNProcess' : 'validateMpinFRS',
    timesDone: async () => (await atBank()).transfers.length,
    shows: (page) => page.locator('#unknownrow_main_div', { hasText: wish.phone ? '9845012345' : wish.to }).waitFor(),
    found: { by: 'Transfer history', as: wish.amount ? '2,00,000.00' : '2,500.00' },
  })
}
