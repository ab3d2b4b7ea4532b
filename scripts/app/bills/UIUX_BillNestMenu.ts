import { messageText, replaceContent } from '#core'
import { screenOps } from '#morvane'
import { backKey, Questions } from '../shared/controls/kit'
import { byId } from '../shared/controls/parts'
import { backToHub, openPayments } from '../shared/payments/kit'
import { BillerList } from './registration/biller-list'
import { billerMaster } from './master'

/** The phone's bill desk: the registered billers, and the ways to other bills. */
let list: BillerList
let questions: Questions
const leave = (): void => backToHub('')

const withBillers = (screen: ScreenId, reportable: boolean) => (): void =>
  void billerMaster(questions, { reportable }).then((master) => master && openPayments(screen))

const app = screenOps(
  {
    load_UIUX_BillNestMenu: (): void => {
      questions = new Questions('scr_UIUX_BillNestMenu_main')
      list = new BillerList({ failed: 'POPMSG_ID_192', deleted: () => messageText('POPMSG_ID_77') })
      byId('fgp_billers_ul').classList.add('listswipe')
      replaceContent('VIEW_PAY_LIST_MB', '')
      app.viewBillerService()
    },
    viewBillerService: (): void => void list.load(),
    payBill: (row: HTMLElement): void => list.mark(row),
    payBiller: (button: HTMLElement): void => {
      replaceContent('VIEW_PAY_LIST_MB', list.at(button))
      openPayments('UIUX_ViewPayBills')
    },
    deleteBiller: (button: HTMLElement): void => void list.delete(button),
    InstantBillPayments: withBillers('UIUX_InstantBillPayment', false),
    addbiller: withBillers('UIUX_AddBiller', true),
    backClickEvent: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type BillMenuOps = typeof app
