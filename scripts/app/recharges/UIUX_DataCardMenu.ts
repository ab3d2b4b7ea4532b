/*
 * Runs a menu page made of three groups of recharge controls. On load it compares the stored
 * `LaunchValue` with the literal behind each group's `chosenAs`; a match leaves that group alone
 * on show and gives the header its title, and without a match the page stays as it was. The
 * groups' rows then lead to the screen named in `data-opens`, while the recent-transaction
 * operations ask for one type, M, D or R, through the `questions` made at load.
 */
import { literal, replaceContent, setShown, setText } from '#core'
import { screenOps } from '#morvane'
import { backKey, Questions } from '../shared/controls/kit'
import {
  askRecentRecharges,
  backToHub,
  openPayments,
  openRecentRecharges,
  type RechargeType,
} from '../shared/payments/kit'

/** The phone's menu of recharges: the kind that was chosen last on the hub, or all three. */
const groups = [
  { chosenAs: 'LIT_MOBILE', id: 'Mobilerow_main_div', title: 'LIT_MRV_LITCODE_3' },
  { chosenAs: 'LIT_DTH', id: 'DTHrow_main_div', title: 'LIT_MRV_LITCODE_2' },
  { chosenAs: 'LIT_DATACARD', id: 'Datacardrow_main_div', title: 'LIT_DataCardRecharge' },
]
let questions: Questions
const leave = (): void => backToHub('Recharge')

const rowOfKind =
  (type: RechargeType) =>
  (row: HTMLElement): void => {
    const screen = row.dataset.opens as ScreenId
    // The history takes this key as it loads and filters by it, so it must be stored before the
    // screen opens.
    if (screen === 'UIUX_RechargeHistory') replaceContent('RCTYPE', type)
    openPayments(screen)
  }
const recent = (type: RechargeType) => (): void =>
  void askRecentRecharges(type, questions, app.launchRecentTransactionCB)

const app = screenOps(
  {
    load_UIUX_DataCardMenu: (): void => {
      questions = new Questions('scr_UIUX_DataCardMenu_main')
      const chosen = groups.find(({ chosenAs }) => literal(chosenAs) === morvane.app.retrieveContent('LaunchValue'))
      if (!chosen) return
      for (const group of groups) setShown(group.id, group === chosen)
      setText('HeaderValue', literal(chosen.title))
    },
    mobilelist: rowOfKind('M'),
    DTHlist: rowOfKind('D'),
    DataCardlist: rowOfKind('R'),
    fnMRlaunchRecentTransaction: recent('M'),
    fnDTHlaunchRecentTransaction: recent('D'),
    fnDClaunchRecentTransaction: recent('R'),
    launchRecentTransactionCB: openRecentRecharges,
    CancelMain: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type RechargeMenuOps = typeof app
