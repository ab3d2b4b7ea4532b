import './contract'
import { provide } from '#morvane'
import { outdateBalances } from '../../customer/balances/kit'
import { replaceContent } from '../../page/content-store/kit'
import { openScreen } from '../../page/open-screen'

provide(morvane.app, {
  seeOrder: (which = 'LAST_ORDER') => {
    const order = morvane.app.retrieveContent(which)
    if (!order) return
    // It may have been booked since the bank was last asked.
    if (order.isInDoubt) outdateBalances('doubt')
    replaceContent('SOUGHT_ORDER', order)
    openScreen(order.screen)
  },
})
