import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { openPayments } from '../shared/payments/kit'
import { backToBillDesk } from './exits'
import { RegisteredBill } from './paying/registered-bill'
import { registeredRules } from './paying/registered-rules'

let bill: RegisteredBill
const back = (): void => bill.back()
const confirm = (): void => void bill.payment.confirm()
const { leave } = registeredRules

const app = screenOps(
  {
    load_UIUX_ViewPayBills: (): void => {
      bill = new RegisteredBill()
      void bill.open()
    },
    UIUX_ViewPayBills_Shown: (): void => void bill.begin(),
    viewBillerService: (): void => void bill.list?.load(),
    onselectbiller: (row: HTMLElement): void => bill.choose(row),
    deletebiller: (button: HTMLElement): void => void bill.list?.delete(button),
    benefproceed: (): void => void bill.proceed(),
    populateAccNumber: (): void => bill.account.open(),
    selectedAccNumber: (row: HTMLElement): void => void bill.account.pick(row),
    fnClickPaynow: (): void => void bill.review(),
    partAmountEntered: (field: HTMLInputElement): void => void bill.changeAmount(field),

    billPayConfirm: confirm,
    sendOtp: confirm,
    sendMpin: confirm,
    sendFrs: confirm,
    confirmproceed: signing.confirm,
    confirmMpin: signing.confirm,
    regenPassOTP: signing.resend,

    payback: back,
    ViewPaysCancelMain: back,
    viewpaybillCancel: leave,
    backClickEvent: leave,
    done: leave,
    CancelMainFun: (): void => backToBillDesk('ViewPayBills'),
    addbiller: (): void => openPayments('UIUX_AddBiller'),
    clickPaymentHistory: (): void => openPayments('UIUX_PaymentHistory'),
  },
  { window: { backPressed: backKey(back) } },
)
export type RegisteredBillOps = typeof app
