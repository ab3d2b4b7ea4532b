import { messageText, openScreen, reasonOf, refuse, replaceContent, say, outdateBalances } from '#core'
import { ask } from '#morvane'
import { Questions } from '../../shared/controls/kit'
import type { OrderReply } from '../contract'
import { readOrder } from './orders'
import { Removal } from '../removal'

/** The customer may have several orders for one issue: its number tells them apart. */
interface ToWithdraw {
  readonly applicationId: string
  readonly issue: string
  readonly status: string
}

/** What the list and the phone's statement both do with an order. One that is only "Ordered" is not to be touched. */
export class OrderActions {
  readonly #questions: Questions
  readonly #removal = new Removal('MSG_ORDER')

  constructor(place: string) {
    this.#questions = new Questions(place)
  }

  /** Nothing when the customer has been told why not. */
  async details(ApplicationId: string, viewaccess: 'Y' | 'N'): Promise<OrderReply | undefined> {
    const request = { custid: gCustomerContext.customerno, ApplicationId, viewaccess }
    const answer = await this.#questions.ask(() => ask('OrderHistoryDetails', request, { async: true, paint: true }))
    if (!answer) return undefined
    if (answer.status === 'success' && readOrder(answer.body)) return answer.body
    if (viewaccess === 'Y') await say('ERR-AddBenf-001', messageText('POPMSG_ID_323'))
    else await say('BA-COM-ERROR', reasonOf(answer.errors))
    return undefined
  }

  async ipoorder_historydetailsmodify(id: string, status: string): Promise<void> {
    if (status === 'Ordered') return void refuse('IPOPOPMSG_ID_34')
    const presp = await this.details(id, 'N')
    if (!presp) return
    replaceContent('ORDERDATA', { presp })
    Object.assign(globalThis, { isEntryModified: true, modifyappno: id })
    openScreen('UIUX_IPOApply', 'IPO')
  }

  /** `afterwards` runs when the order is gone, or may be. */
  async withdraw({ applicationId, issue, status }: ToWithdraw, afterwards: () => void): Promise<void> {
    if (status === 'Ordered') return void refuse('IPOPOPMSG_ID_33')
    const body = { custid: gCustomerContext.customerno, applicationId }
    const outcome = await this.#removal.run([issue, applicationId], {
      name: 'IPOOrderDelete',
      reply: 'IPOOrderDelete',
      body,
    })
    if (outcome === 'kept') return
    if (outcome === 'done') await say('MRV-OFF-003')
    if (this.#questions.isOnShow) afterwards()
    outdateBalances('order')
  }
}
