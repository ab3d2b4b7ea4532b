/*
 * Connects the redemption page to one RedemptionFlow, created on load and used by the handlers for
 * choosing, enquiring and going on. The one-time password events, apart from the one that starts
 * signing, go straight to the shared signing object.
 */
import { accountDashboard, signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { RedemptionFlow } from './redemption/flow'

let flow: RedemptionFlow
/**
 * A function, so that both the flow and the dashboard are looked up when the customer leaves: at
 * module load there is no flow yet.
 */
const leave = (): void => flow.leave(accountDashboard())
const back = (): void => flow.back()

const app = screenOps(
  {
    load_UIUX_RedeemDeposit: (): void => {
      flow = new RedemptionFlow()
      void flow.open()
    },
    populateDepList: (): void => flow.deposits.open(),
    clickDepAccList: (row: Element): void => void flow.chooseDeposit(row),
    populateCreditAccList: (): void => flow.accounts.open(),
    clickCreditAccList: (row: Element): void => void flow.chooseAccount(row),
    getredeemamt: (): void => void flow.enquire(),
    validateRedeemAmt: (): void => flow.amountTyped(),
    getreedem_amt_btn_click: (): void => void flow.goOn(),

    editRedeem: back,
    OtpScreenRD: (): void => void flow.sign(),
    regenerateOTPRD: signing.resend,
    validateOTPRD: signing.confirm,
    otpCancelRD: signing.giveUp,

    backEvent: back,
    cancelredeem: leave,
    doneRedeemdep: leave,
  },
  { window: { backPressed: backKey(back) } },
)
export type RedemptionOps = typeof app
