/*
 * Turns the handler names of a payment page into calls on its visit. The visit is fetched through
 * a function at each call, so handlers built once act on whichever visit is current when they run.
 * Remarks, help and signing need no visit and go straight to shared functions.
 */
import { signing } from '#core'
import { takeRemarks } from '../shared/transfers/checks'
import { needHelp } from './exits'
import type { OrderForm } from './order-form'

/** The names that the page of one challan and that of several have in common. */
export interface FormOps {
  showAccounts: () => void
  transfergst: (row: HTMLElement) => void
  showTerms: () => void
  termscancelmb: (choice: string) => void
  needHelp: () => void
  ValidateComments: (field: HTMLInputElement) => void
  TransferContinue: () => void
  OTPConfirm: () => void
  regenPassOTP: () => void
  backPresssed: () => void
}
/**
 * What a page supplies itself: the form, and its own steps forward and back.
 */
interface Visit {
  readonly form: OrderForm
  review: () => Promise<void>
  back: () => void
}

export const formOps = (visit: () => Visit): FormOps => ({
  showAccounts: () => visit().form.account.open(),
  transfergst: (row) => void visit().form.account.pick(row),
  showTerms: () => void visit().form.terms.open(),
  termscancelmb: (choice) => visit().form.answerTerms(choice),
  needHelp,
  ValidateComments: takeRemarks,
  TransferContinue: () => void visit().review(),
  OTPConfirm: signing.confirm,
  regenPassOTP: signing.resend,
  backPresssed: () => visit().back(),
})
