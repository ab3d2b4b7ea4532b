import type { Factor } from '#core'
import { Stages } from '../controls/stages'

/** What a transfer page shows. One whose credit side is typed among the details has no first step. */
const stages = new Stages(
  {
    credit: {
      place: { web: 'beneflist_main_div', phone: 'BeneficiaryDetailsRow_main_div' },
      title: 'LIT_SELBENF',
      mark: 0,
    },
    details: {
      place: { web: 'detailsrow_main_div', phone: 'UserDetailsRow_main_div' },
      title: 'LIT_MRV_LITCODE_5',
      mark: 1,
    },
    summary: { place: 'summaryrow_main_div', title: 'LIT_Summary', mark: 2 },
    signing: { mark: 3, replaces: 'detailbtnow_btn_navbar_ul' },
    receipt: { place: 'successrow_main_div', title: 'LIT_DISP_MSG_SUCCESS' },
    unknown: { place: 'unknownrow_main_div', title: 'LIT_TRANSFER_UNKNOWN' },
  },
  'transferSteps',
)
export type StepName = 'credit' | 'details' | 'summary' | 'receipt' | 'unknown'

export const showStepOf = (name: StepName): void => stages.show(name)
/** The customer signs off: beside the summary on the web, above it on the phone. */
export const showSigning = (factor: Factor): void =>
  stages.show('signing', factor === 'otp' ? 'LIT_SEND_OTP' : undefined)
