import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { markProblems } from '../shared/orders/kit'
import { backToHub, openPayments } from '../shared/payments/kit'
import { InstantBill } from './paying/instant-bill'
import { checkAmount, instantRules } from './paying/instant-rules'

let bill: InstantBill
const back = (): void => bill.back()
const confirm = (): void => void bill.payment.confirm()
const toHub = (): void => backToHub('instantBillPayment')

const app = screenOps(
  {
    load_UIUX_InstantBillPayment: (): void => {
      bill = new InstantBill()
      void bill.open()
    },
    fetchbillerlist: (): void => void bill.populateBillerDetails(),
    showBiller: (): void => bill.billers.open(),
    setbillervalue: (row: HTMLElement): void => bill.pickBiller(row),
    showAccount: (): void => bill.account.open(),
    setAccnumber: (row: HTMLElement): void => void bill.account.pick(row),
    validation: (field: HTMLInputElement): void => bill.checkField(field),
    paynow: (): void => void bill.fetch(),
    amountEntered: ({ value }: HTMLInputElement): void => void markProblems(checkAmount(value)),
    nodetailsconfirm: (): void => void bill.reviewOwnAmount(),

    sendotp: confirm,
    sendMpin: confirm,
    sendfrs: confirm,
    confirmproceed: signing.confirm,
    confirmMpin: signing.confirm,
    regenerate: signing.resend,

    payback: back,
    backfunc: back,
    cancelIB: toHub,
    txncancel: toHub,
    done: toHub,
    CancelMain: instantRules.leave,
    backClickEvent: instantRules.leave,
    clickPaymentHistory: (): void => openPayments('UIUX_PaymentHistory'),
  },
  { window: { backPressed: backKey(back) } },
)
export type InstantBillOps = typeof app
