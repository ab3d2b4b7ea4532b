/** The ids by which the two sign-up pages differ. */
export const detailsPlaces = {
  title: 'header_user_lbl',
  stem: 'user',
  question: 'user_question',
  answer: 'user_question_answer',
  reference: 'user_otp_ref',
  userId: 'user_userName',
  password: ['user_pass', 'user_retypepass'],
  mpin: ['user_new_mpin', 'user_re_mpin'],
  mpinLabels: ['user_new_mpin_lbl', 'user_re_mpin_lbl'],
  questionLabels: ['sqc_question_lbl', 'answer_user_lbl'],
  tracker: ['add_user_dtls_outer_ul', 'security_ques_outer_ul', 'conf_outer_ul', 'setPass_outer_ul'],
}
/**
 * Taken from the details page, so the compiler demands the same keys of the card page. It does not
 * check the lengths of the lists: those must be kept equal by hand, with the wanted secret before
 * its repetition, as secretRules reads them by position.
 */
export type Places = typeof detailsPlaces

export const cardPlaces: Places = {
  title: 'header_label',
  stem: 'debitcard',
  question: 'question_text',
  answer: 'question_answer',
  reference: 'otp_ref_no',
  userId: 'debitcard_userName',
  password: ['debitcard_pass', 'debitcard_retypepass'],
  mpin: ['debitcard_newmpin', 'debitcard_rempin'],
  mpinLabels: ['new_pin_lbl', 're_pin_lbl'],
  questionLabels: ['debit_secq_lbl', 'answer_lbl'],
  tracker: ['debit_card_dtls_outer_ul', 'security_question_outer_ul', 'confirmation_outer_ul', 'setPassword_outer_ul'],
}

export type StageName = 'identity' | 'questions' | 'summary' | 'otp' | 'secret' | 'done'
/**
 * The stem makes the ids: 'user' gives user_row_otp_main_div. The summary is the exception, as its
 * id depends on the device and is the same for both roads.
 */
export const stageIds = ({ stem }: Places, isPhone: boolean): Record<StageName, string> => ({
  identity: `${stem}_row_dtls_main_div`,
  questions: `${stem}_row_security_main_div`,
  summary: isPhone ? 'user_security_confirm_mb_row_main_div' : 'user_row_questions_summary_main_div',
  otp: `${stem}_row_otp_main_div`,
  secret: `${stem}_row_password_main_div`,
  done: `${stem}_row_success_main_div`,
})
export const marksId = 'sign_up_steps'
