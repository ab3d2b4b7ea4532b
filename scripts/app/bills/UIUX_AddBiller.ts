import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToHub, openPayments } from '../shared/payments/kit'
import { AddBiller } from './registration/add-biller'
import { backToBillDesk } from './exits'

let adding: AddBiller
const back = (): void => adding.back()
const leave = (): void => backToBillDesk('AddBiller')

const app = screenOps(
  {
    load_UIUX_AddBiller: (): void => {
      adding = new AddBiller()
    },
    UIUX_AddBiller_Shown: (): void => void adding.open(),
    listCategories: (): void => void adding.listCategories(),
    billCattList: (tile: HTMLElement): void => void adding.pickCategory(tile),
    loadCategoryData: (tile: HTMLElement): void =>
      void adding.pickCategory(tile).then((hasBillers) => hasBillers && adding.toDetails()),
    billerCategProceed: (): void => adding.toDetails(),
    showBiller: (): void => adding.billers.open(),
    selectedAccNumber: (row: HTMLElement): void => adding.pickBiller(row),
    nickNameUpper: (): void => void adding.checkNickname(),
    billerdetailsSubmit: (): void => void adding.submit(),

    billerCategback: back,
    backfunc: back,
    CancelMainFun: leave,
    done: leave,
    txncancel: (): void => backToHub('AddBiller'),
    addnewBiller: (): void => openPayments('UIUX_AddBiller'),
    instantPay: (): void => openPayments('UIUX_InstantBillPayment'),
    /** The phone lists them in its menu of bills. */
    payRegistered: (): void => openPayments(lmobile ? 'UIUX_BillNestMenu' : 'UIUX_ViewPayBills'),
  },
  { window: { backPressed: backKey(back) } },
)
export type AddBillerOps = typeof app
