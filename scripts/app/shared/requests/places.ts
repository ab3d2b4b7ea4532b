import type { RequestPlaces } from './contract'

/** The ids that a request's page and its road agree on. */
export function requestPlaces(
  onPhone: boolean,
  own: Partial<RequestPlaces> = {},
): RequestPlaces & Readonly<Record<'confirm' | 'unknown', string>> {
  return {
    form: 'DD_page_main_div',
    confirm: onPhone ? 'otpButtonPage_main_div' : 'otp_page_main_div',
    done: onPhone ? 'successPageRow_main_div' : 'success_page_main_div',
    unknown: 'unknownrow_main_div',
    reference: 'sr_reference_no',
    time: 'sr_date_time',
    formBar: onPhone ? 'proceedBtnRow_navbar_ul' : 'proceed_button_navbar_ul',
    doneBar: 'done_button_navbar_ul',
    termsBox: 'agreesstoerms',
    otpPanel: 'otpRow',
    otpReference: 'otp_reference_no',
    ...own,
  }
}

/** The steps that have a mark, in their order. */
export function markedSteps({ form, confirm, extra }: ReturnType<typeof requestPlaces>): string[] {
  const steps = [form, confirm]
  return extra ? [...steps.slice(0, extra.at), extra.id, ...steps.slice(extra.at)] : steps
}
