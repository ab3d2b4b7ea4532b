/*
 * Registers the handlers of the page for a single GST payment. The load handler creates the
 * payment that the others use, so it must run before them; the shared form handlers get a function
 * because no payment exists yet when they are registered.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { formOps } from './form-ops'
import { validateEmail } from './order-form'
import { SinglePayment } from './single/single-payment'
import { singleRules } from './single/single-rules'

let payment: SinglePayment

const app = screenOps(
  {
    load_UIUX_GSTTransfer: (): void => {
      payment = new SinglePayment()
      payment.form.account.load()
    },
    ...formOps(() => payment),
    validateEmail,

    NEFTTransfer: (): void => void payment.flow.confirm(),

    done: singleRules.leave,
    backClickEvent: singleRules.leave,
  },
  { window: { backPressed: backKey(() => payment.back()) } },
)
export type GstTransferOps = typeof app
