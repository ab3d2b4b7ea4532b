import { type Factor, literal, setShown, setText } from '#core'
import { markStep } from '#morvane'
import { showOnly } from '../controls/steps'

/** What a transfer page shows, one step at a time. Both layouts have the same steps under names of their own. */
interface StepPlace {
  readonly web: string
  readonly phone: string
  /** The phone's title says where the customer is. */
  readonly title: string
  readonly mark: number
}
const summary = 'summaryrow_main_div'
const places = {
  credit: { web: 'beneflist_main_div', phone: 'BeneficiaryDetailsRow_main_div', title: 'LIT_SELBENF', mark: 0 },
  details: { web: 'detailsrow_main_div', phone: 'UserDetailsRow_main_div', title: 'LIT_MRV_LITCODE_5', mark: 1 },
  summary: { web: summary, phone: summary, title: 'LIT_Summary', mark: 2 },
  receipt: { web: 'successrow_main_div', phone: 'successrow_main_div', title: 'LIT_DISP_MSG_SUCCESS', mark: 4 },
  unknown: { web: 'unknownrow_main_div', phone: 'unknownrow_main_div', title: 'LIT_TRANSFER_UNKNOWN', mark: 4 },
} satisfies Record<string, StepPlace>
export type StepName = keyof typeof places

const marks = 'transferSteps'
/** A page whose credit side is typed among the details lacks the first of the four marks. */
const mark = (at: number): void => markStep(marks, at - 4 + (document.getElementById(marks)?.childElementCount ?? 4))
const setTitle = (code: string): void => setText('HeaderValue', literal(code))

export function showStepOf(name: StepName): void {
  const layout = lmobile ? 'phone' : 'web'
  setShown(marks, places[name].mark < 4)
  setShown('detailbtnow_btn_navbar_ul', true)
  mark(places[name].mark)
  setTitle(places[name].title)
  showOnly(
    Object.values(places).map((place) => place[layout]),
    places[name][layout],
  )
}

/** The customer signs off: beside the summary on the web, above it on the phone. */
export function showSigning(factor: Factor): void {
  mark(3)
  if (factor === 'otp') setTitle('LIT_SEND_OTP')
  if (!lmobile) setShown('detailbtnow_btn_navbar_ul', false)
}
