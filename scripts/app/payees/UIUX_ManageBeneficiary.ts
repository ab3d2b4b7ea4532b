import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { leaveForHub, openPayeeList } from '../shared/payees/kit'
import { PayeeList } from './payee-list'
import { Reactivation } from './reactivation'

let list: PayeeList
let reactivation: Reactivation

function opened(): void {
  list = new PayeeList(() => app.logoutCall())
  reactivation = new Reactivation()
  void list.load()
}
const search = (field: HTMLInputElement): void => list.search(field.value)
const signOff = (): void => void reactivation.signOff()

const app = screenOps(
  {
    load_UIUX_ManageBeneficiary: opened,
    reloadPayees: (): void => void list.load(),
    setSearchCriteria: search,
    mobileBenSearch: search,
    beneficiaryClick: (control: HTMLElement): void => list.mark(control),
    manActive: (card: HTMLElement): void => list.mark(card),
    turnPayees: (pages: number): void => list.rows.turnBy(pages),

    Manage_BenClick: (): void => morvane.app.beneAddLimit('TM'),
    navToTransfer: (control: HTMLElement): void => list.pay(list.payeeOf(control)),
    deleteBen: (control: HTMLElement): void => list.askWhetherToDelete(list.payeeOf(control)),
    deleteBenConfirm: (): void => void list.delete(),
    deleteBenCancel: (): void => list.spare(),

    displayActivateModal: (control: HTMLElement): void => reactivation.ask(list.payeeOf(control)),
    activateBenConfirm: (): void => reactivation.agree(),
    activateBenCancel: (): void => reactivation.cancel(),
    sendotp: signOff,
    sendmpin: signOff,
    sendfrs: signOff,
    confActOtp: signing.confirm,
    confirmMpin: signing.confirm,
    regenActOtp: signing.resend,
    cancelfActOtp: (): void => reactivation.cancel(),
    payActivated: (): void => reactivation.sendMoney(),
    activatedSuccesfully: openPayeeList,

    logoutCall: (): void => app.logoutDisplayCB(true),
    logoutDisplayCB: (confirmed: boolean): void => {
      if (confirmed) morvane.app.logoutDisplayNoUser(true)
    },
    launchDashboard: openPayeeList,
    backClickEvent: (): void => leaveForHub('ManageBen'),
  },
  { window: { backPressed: backKey(() => app.backClickEvent()) } },
)
export type ManageBeneficiaryOps = typeof app
