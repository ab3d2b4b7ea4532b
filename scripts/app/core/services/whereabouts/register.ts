import './contract'
import { provide } from '#morvane'
import { replaceContent } from '../../page/content-store/kit'
import { openScreen } from '../../page/open-screen'

provide(morvane.app, {
  seeOrder: (which = 'LAST_ORDER') => {
    const order = morvane.app.retrieveContent(which)
    if (!order) return
    replaceContent('SOUGHT_ORDER', order)
    openScreen(order.screen)
  },
})
