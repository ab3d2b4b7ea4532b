/** The ids by which the three pages of a recovery differ. */
export interface Places {
  readonly title: string
  /** Of each stage: its `Step` or `Panel` without "_main_div", its button bar, and its mark among the steps. */
  readonly identity: StagePlaces
  readonly questions?: StagePlaces
  readonly otp: StagePlaces
  readonly secret: StagePlaces
  readonly done: Omit<StagePlaces, 'mark'>
  readonly terms: { readonly panel: string; readonly textId: string }
}
interface StagePlaces {
  readonly name: string
  readonly bar: string
  readonly mark: string
}
export const marksId = 'recovery_steps'
const stage = (name: string, bar: string, mark = ''): StagePlaces => ({ name, bar: `${bar}_navbar_ul`, mark })

export const detailsPlaces = (isPhone: boolean): Places => ({
  title: isPhone ? 'headrow' : 'headerror',
  identity: stage(
    isPhone ? 'detailsrow' : 'details_row',
    'validate_btn_row',
    isPhone ? 'dot1' : 'a_userdetails_row_ul',
  ),
  otp: stage('otpmainrow', 'otp_btn_row', isPhone ? 'dot2' : 'a_confirmation_row_ul'),
  secret: stage(isPhone ? 'mpinrow' : 'passwdmainrow', 'pin_btn_row', isPhone ? 'dot3' : 'a_changepass_row_ul'),
  done: stage('successmain_row', 'done_btn_row'),
  terms: { panel: 'terms_Conditions', textId: 'termsdata' },
})

export const cardPlaces = (isPhone: boolean): Places => ({
  title: isPhone ? 'headtext' : 'element_text_1',
  identity: stage(isPhone ? 'grid_row_3' : 'detailsrow', 'valid_btn_row', isPhone ? 'dot1' : 'a_userdetails_row_ul'),
  otp: stage('otpmain', 'otp_btn_row', isPhone ? 'dot2' : 'a_confirmation_row_ul'),
  secret: stage(isPhone ? 'grid_row_10' : 'changempinrow', 'pin_btn_row', isPhone ? 'dot3' : 'a_change_pass_row_ul'),
  done: stage('successrow', 'done_btn_row'),
  terms: { panel: 'terms_Conditions', textId: 'TERMS' },
})

export const questionPlaces = (isPhone: boolean): Places => ({
  title: isPhone ? 'headtxt' : 'heading',
  identity: stage('detailsrow', 'detailsbtn_row', isPhone ? 'dot1' : 'userdetails_row_ul'),
  questions: stage(isPhone ? 'secquerow' : 'securityQueRow', 'secquebtn_row', isPhone ? 'dot2' : 'sec_que_row_ul'),
  otp: stage('otpmainrow', 'otpbtnrow', isPhone ? 'dot3' : 'confirmation_row_ul'),
  secret: stage(isPhone ? 'mpinmainrow' : 'passwordrow', 'pinbtnrow', isPhone ? 'dot4' : 'change_pass_ul'),
  done: stage('successrow', 'donebtnrow'),
  terms: { panel: 'termsandcond', textId: 'TERMS' },
})
