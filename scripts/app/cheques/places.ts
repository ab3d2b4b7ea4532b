/*
 * Names the page elements that the cheque features share with their rules, as plain data. Each
 * feature hands its set to the common request code, which finds the panels, bars and reference
 * fields by these keys. An id changed here has to change in the page as well.
 */
import type { RequestPlaces } from '../shared/requests/contract'

/** The ids that the pages of this feature and their rules agree on. */
export const bookPlaces: Partial<RequestPlaces> = {
  form: 'CBR_DetailsRow_main_div',
  done: 'CBR_SuccessRow_main_div',
  reference: 'CBR_ReferenceNumber',
  time: 'CBR_reqDate',
  formBar: 'CBR_FooterButtonRow_main_div',
  doneBar: 'CBR_ButtonRow2_navbar_ul',
}
export const stopPlaces = {
  // The web, which stops a cheque at once, has no marks.
  marks: ['step1Row', 'step2Row'],
  form: 'SCP_DetailsRow_main_div',
  done: 'SCP_SuccessRow_main_div',
  reference: 'SCP_RefNum',
  time: 'SCP_reqDate',
  formBar: 'SCP_ButtonRow1_navbar_ul',
  doneBar: 'SCP_ButtonRow3_navbar_ul',
  otpPanel: 'SCP_OtpRow',
  otpReference: 'refNum',
}
export const positivePayPlaces = {
  form: 'APP_DetailsRow_main_div',
  done: 'APP_SuccessRow_main_div',
  reference: 'APP_ChequeNumber',
  time: 'APP_reqDate',
  formBar: 'APP_ButtonRow1_navbar_ul',
  doneBar: 'APP_ButtonRow2_navbar_ul',
  termsBox: 'chkTC',
}
/**
 * The phone pages have other ids for the form, the result and the form's bar, while the remaining
 * ones are the same on both. With onPhone false, for example, the form's bar is
 * DSB_ButtonRow1_navbar_ul.
 */
export const doorstepPlaces = (onPhone: boolean): Partial<RequestPlaces> => ({
  form: onPhone ? 'detailsrow_main_div' : 'add_details_dbspickup_row_main_div',
  done: onPhone ? 'DSB_SuccesRow_main_div' : 'DSB_SuccessRow_main_div',
  reference: 'dsb_sr_num',
  time: 'DSB_reqDate',
  formBar: onPhone ? 'DSB_ButtonRow1_main_div' : 'DSB_ButtonRow1_navbar_ul',
  doneBar: 'DSB_ButtonRow2_navbar_ul',
})

export interface DoorstepFields {
  readonly account: string
  readonly amount: string
  readonly mobile: string
  /**
   * Whether this id is present decides behaviour, too: Doorstep builds a DeliveryCheque only for a
   * service that has it.
   */
  readonly cheque?: string
  readonly count?: string
}
const cashPickup = { account: 'DSB_AccountNo', amount: 'DSB_txnamount', mobile: 'DSB_MobNo' }
/**
 * Cash delivery uses the cash pickup fields and adds a cheque number, so a changed id in
 * cashPickup reaches both.
 */
export const doorstepFields = {
  cashDelivery: { ...cashPickup, cheque: 'DSB_chequeno' },
  cashPickup,
  chequePickup: {
    account: 'DSB_AccountNo_Chq',
    amount: 'DSB_txnamount_Cheq',
    mobile: 'DSB_MobNo_Cheq',
    count: 'DSB_no_of_chq',
  },
}

/** The fields of positive pay, by what they hold. */
export const chequeFields = {
  number: 'txtChequeNumber',
  date: 'dtChequeDate',
  amount: 'txtChequeAmount',
  payee: 'txtPayeeName',
  phone: 'txtPayeePhoneNumber',
  purpose: 'txtChequePurpose',
} as const
