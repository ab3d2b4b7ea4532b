import './contract'
import { provide } from '#morvane'
import { replaceContent } from '../../page/content-store/kit'
import { openScreen } from '../../page/open-screen'

provide(morvane.app, {
  seeOrder: () => {
    const order = morvane.app.retrieveContent('LAST_ORDER')
    if (!order) return
    replaceContent('SOUGHT_ORDER', order)
    openScreen(order.screen)
  },
})
