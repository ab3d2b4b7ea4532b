/*
 * Connects the names that a scheme's page calls to one enrolment object, which does the work.
 * Loading the screen creates and starts a fresh enrolment, and this must happen before any handler
 * that uses it runs. The OTP steps go straight to the shared signing instead.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../../shared/controls/kit'
import { takeOnly } from '../../shared/controls/parts'
import type { SchemeRules } from './contract'
import { Enrolment } from './enrolment'

/**
 * Replaced at each load, so handlers look it up when called and must not capture it early.
 */
let enrolment: Enrolment
const back = (): void => enrolment.back()
const leave = (): void => enrolment.leave()
const nothing = (): void => {}

const schemeOps = {
  getPremiumDetails: (): void => void enrolment.form.loadPremium(),
  redirectToProductFeatures: (): void => enrolment.form.openFeatures(),
  populateAccList: (): void => enrolment.form.openAccounts(),
  onClickAcctList: (row: HTMLElement): void => void enrolment.form.pick(row),
  fnNextToDetails: (): void => void enrolment.toDetails(),

  // The same letters and space as the name pattern in nominee.ts; the two must agree, or a name
  // accepted here could be refused on submission.
  validateNomineeName: (field: HTMLInputElement): void => takeOnly(field, 'A-Za-z '),
  validateAddressNom: (field: HTMLTextAreaElement): void => takeOnly(field, 'A-Za-z0-9 ./,-'),
  fnNomDOBCheck: (): void => enrolment.form.checkBirthday(),
  fnSubmit: (): void => void enrolment.submit(),

  fnTermsCondition: (): void => void enrolment.terms.open(),
  fnOkayModal: (): void => enrolment.terms.agree(),
  fnCloseModal: (): void => enrolment.terms.decline(),
  fnProceedConfirmation: (): void => void enrolment.pay(),
  confirmproceed: signing.confirm,
  regenPassOTP: signing.resend,
  retryPayment: (): void => void enrolment.retry(),

  updatePolicyStatus: (): void => void enrolment.activateAgain(),
  downloadReceipt: (): void => void enrolment.download(),
  share: (): void => enrolment.shareBySms(),
  shareEmailOwn: (): void => enrolment.shareByMail(),
  smsSuccessCallback: nothing,
  smsFailureCallback: nothing,
  mailSuccessCallback: nothing,
  mailFailureCallback: nothing,

  pmjjby_back: back,
  fnBackConfirmation: back,
  fnBackOTP: signing.giveUp,
  fnBack: leave,
  fnCancelConfirmation: leave,
  // On the phone, cancelling gives up the OTP; elsewhere it leaves the whole enrolment.
  fnCancelOTP: (): void => (lmobile ? signing.giveUp() : leave()),
  retryCancel: leave,
  doneMBPmjjby: leave,
}
export type SchemeOps = typeof schemeOps

/** Registers the names of a scheme's screen. */
export function schemeScreen(rules: SchemeRules): void {
  const load = (): void => {
    enrolment = new Enrolment(rules)
    void enrolment.start()
  }
  // Only the load name depends on the scheme, as in load_UIUX_PMSBYInsurance.
  screenOps({ [`load_UIUX_${rules.scheme}Insurance`]: load, ...schemeOps }, { window: { backPressed: backKey(back) } })
}
