/*
 * Connects the handler names of the cardless cash screen to one `CashFlow`, which does the work.
 * Loading the screen creates a new flow, so nothing carries over from an earlier visit, and it has
 * to happen before any handler that uses the flow. The three ways of signing off share one start.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey, type Terms } from '../shared/controls/kit'
import { CashFlow } from './flow'

/**
 * Unset until the screen loads, so the handlers look it up inside their own functions when they
 * are called.
 */
let flow: CashFlow

const sign = (): void => void flow.sign()
/**
 * Any word other than 'cancel' counts as agreement.
 */
const answer = (terms: Terms, word: string): void => (word === 'cancel' ? terms.decline() : terms.agree())

const app = screenOps(
  {
    load_UIUX_CardlessWithdrawal: (): void => {
      flow = new CashFlow()
      void flow.open()
    },
    populateAccList: (): void => flow.form.picker.open(),
    onClickAcctList: (row: HTMLElement): void => flow.takeAccount(row),
    onClickModeList: (): void => flow.form.modeChanged(),
    otherMobileEntered: (field: HTMLInputElement): void => flow.form.otherMobileEntered(field),
    amountEntered: (): void => void flow.checkAmount(),
    terms: (): void => void flow.orderTerms.open(),
    termscancel: (word: string): void => answer(flow.orderTerms, word),
    submitForm: (): void => void flow.order(),

    lTransactionHistory: (): void => void flow.showRequests(),
    displaySummaryScreen: (link: HTMLElement): void => void flow.pickRequest(link),
    termsSummary: (): void => void flow.cancellationTerms.open(),
    termsCancelSum: (word: string): void => answer(flow.cancellationTerms, word),
    submitFormSummaryScreen: (): void => void flow.cancelRequest(),

    sendOTP: sign,
    sendMPIN: sign,
    sendFRS: sign,
    confirmOTP: signing.confirm,
    confirmMPIN: signing.confirm,
    regenerateOTP: signing.resend,

    back: (): void => flow.back(),
    exit: (): void => flow.leave(),
  },
  { window: { backPressed: backKey(() => flow.back()) } },
)
export type CardlessOps = typeof app
