/*
 * Connects the handlers of the tax form's page to the TaxForm of the current visit. Loading the
 * screen makes a new form and opens it, and the later handlers work on that same object. Steps
 * that run on after the handler returns are started with void, so their promises are not handed to
 * the page.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { amountEntered, amountEntered15GH, formcheck, numberValidation, pincodeTyped } from './figures'
import { TaxForm } from './flow'

let flow: TaxForm
/**
 * Reads flow at the time of the call. Passing flow.back itself to the list below would fail, since
 * flow is still undefined when this module loads.
 */
const back = (): void => flow.back()

const app = screenOps(
  {
    load_UIUX_Form15G15H: (): void => {
      flow = new TaxForm()
      void flow.open()
    },
    onSelectDeposit: (box: HTMLElement): void => void flow.deposits.toggle(box),
    proceedForm15G15HSubmission: (): void => void flow.proceed(),
    proceedForm15GHMobile: (): void => void flow.proceed(),

    chooseAssessment: (): void => flow.fields.followAssessment(),
    populateYearList: (): void => flow.fields.years.open(),
    clickYearList: (row: HTMLElement): void => void flow.fields.years.take(row),
    pincodeTyped,
    numberValidation,
    amountValidation: (field: HTMLInputElement): void => morvane.app.AmountValidation(field),
    amountEntered,
    amountEntered15GH,
    formcheck,
    formcheck15H: formcheck,
    moveToBasicDetails: (): void => flow.turnTo(0),
    // "next" goes on from step 0 through next; any other way turns straight to step 1.
    moveToIncomeDetails: (way: string): void => (way === 'next' ? flow.next(0) : flow.turnTo(1)),
    hideAndShowDepositFields: (): void => flow.next(1),
    submitForm15G15H: (): void => void flow.submit(),
    submitForm15G15HMobile: (): void => void flow.submit(),

    generateOTP: (): void => void flow.sign(),
    confirmOTP: signing.confirm,
    regenerateOTP: signing.resend,
    updateDigiDocumentDetails: (): void => void flow.link(),

    back,
    closeForm15G15HSubmission: (): void => flow.leave(),
  },
  { window: { backPressed: backKey(back) } },
)
export type TaxFormOps = typeof app
