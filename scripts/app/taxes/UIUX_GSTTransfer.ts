import { countryPrefix, signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { tellProblems } from '../shared/orders/kit'
import { openPayments } from '../shared/payments/kit'
import { areRemarks } from '../shared/transfers/checks'
import { needHelp } from './exits'
import { validateEmail } from './order-form'
import { SinglePayment } from './single-payment'
import { oddRemarks, singleRules } from './single-rules'

let payment: SinglePayment
const back = (): void => payment.back()

const app = screenOps(
  {
    load_UIUX_GSTTransfer: (): void => {
      payment = new SinglePayment()
      void payment.form.account.load()
    },
    showAccounts: (): void => payment.form.account.open(),
    transfergst: (row: HTMLElement): void => void payment.form.account.pick(row),
    addCountry: (field: HTMLInputElement): void => {
      if (field.value.length === 10) field.value = countryPrefix + field.value
    },
    validateEmail,
    ValidateComments: ({ value }: HTMLInputElement): void =>
      void (value && !areRemarks(value) && tellProblems([oddRemarks])),
    showTerms: (): void => void payment.form.terms.open(),
    termscancelmb: (choice: string): void => payment.form.answerTerms(choice),
    needHelp,
    TransferContinue: (): void => void payment.review(),

    NEFTTransfer: (): void => void payment.flow.confirm(),
    OTPConfirm: signing.confirm,
    regenPassOTP: signing.resend,

    backPresssed: back,
    done: singleRules.leave,
    backClickEvent: singleRules.leave,
    gstreports: (): void => openPayments('UIUX_GSTReport'),
  },
  { window: { backPressed: backKey(back) } },
)
export type GstTransferOps = typeof app
