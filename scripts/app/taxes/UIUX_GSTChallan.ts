/*
 * Registers the handlers of the page that pays several challans and passes each on to one shared
 * payment object. The load handler must run first, because it creates the object that the form,
 * row and confirmation handlers look up when they are called. Row handlers hand over the element
 * they came from, by which the row is found.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { ChallansPayment, leave } from './challans/challans-payment'
import { formOps } from './form-ops'

let payment: ChallansPayment

const app = screenOps(
  {
    load_UIUX_GSTChallan: (): void => {
      // Each load starts from a new payment, so rows and results of an earlier opening are gone.
      payment = new ChallansPayment()
      payment.form.account.load()
    },
    ...formOps(() => payment),
    CheckTransaction: (): void => void payment.rows.suitMode(),
    addChallan: (): void => payment.rows.add(),
    DeleteRow: (button: HTMLElement): void => void payment.rows.remove(button),
    challanUpload: (input: HTMLInputElement): void => void payment.rows.upload(input),
    GSTChallanCalculateValues: (field: HTMLInputElement): void => void payment.rows.amountEntered(field),
    validateNProcessMobile: (field: HTMLInputElement): void => payment.rows.mobileEntered(field),
    validateEmail: (field: HTMLInputElement): void => payment.rows.emailEntered(field),
    editDetails: (): void => payment.edit(),

    NEFTTransfer: (): void => void payment.confirm(),
    ShareGSTTransaction: (): void => void payment.share(),

    UIUX_GSTChallanback: leave,
  },
  { window: { backPressed: backKey(() => payment.back()) } },
)
export type GstChallanOps = typeof app
