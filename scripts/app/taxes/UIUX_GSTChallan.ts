import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { openPayments } from '../shared/payments/kit'
import { ChallansPayment, leave } from './challans-payment'
import { needHelp } from './exits'

let payment: ChallansPayment
const back = (): void => payment.back()

const app = screenOps(
  {
    load_UIUX_GSTChallan: (): void => {
      payment = new ChallansPayment()
      void payment.open()
    },
    showAccounts: (): void => payment.form.account.open(),
    transfergst: (row: HTMLElement): void => void payment.form.account.pick(row),
    CheckTransaction: (): void => void payment.rows.recount(),
    addChallan: (): void => payment.rows.add(),
    DeleteRow: (button: HTMLElement): void => void payment.rows.remove(button),
    challanUpload: (input: HTMLInputElement): void => void payment.rows.upload(input),
    GSTChallanCalculateValues: (field: HTMLInputElement): void => void payment.rows.amountEntered(field),
    validateNProcessMobile: (field: HTMLInputElement): void => payment.rows.mobileEntered(field),
    validateEmail: (field: HTMLInputElement): void => payment.rows.emailEntered(field),
    showTerms: (): void => void payment.form.terms.open(),
    termscancelmb: (choice: string): void => payment.form.answerTerms(choice),
    needHelp,
    TransferContinue: (): void => void payment.review(),
    editDetails: (): void => payment.edit(),

    NEFTTransfer: (): void => void payment.confirm(),
    OTPConfirm: signing.confirm,
    regenPassOTP: signing.resend,
    ShareGSTTransaction: (): void => void payment.share(),

    backPresssed: back,
    UIUX_GSTChallanback: leave,
    gstreports: (): void => openPayments('UIUX_GSTReport'),
  },
  { window: { backPressed: backKey(back) } },
)
export type GstChallanOps = typeof app
