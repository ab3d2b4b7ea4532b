import { setShown } from '#core'
import { markStep } from '#morvane'
import { showOnly } from '../shared/controls/kit'

/** The mark that each step stands at. The two ends have none. */
const marks = { form: 0, summary: 1, done: undefined, unknown: undefined }
export type StepName = keyof typeof marks

export function showStep(places: Readonly<Partial<Record<StepName, string>>>, step: StepName): void {
  setShown('instructionSteps', marks[step] !== undefined)
  markStep('instructionSteps', marks[step] ?? 0)
  showOnly(Object.values(places), places[step])
}

/** While the customer types the OTP, the summary has no buttons of its own. */
export function showSigning(isSigning: boolean): void {
  setShown('otpoffer_main_div', !isSigning)
  markStep('instructionSteps', isSigning ? 2 : 1)
}

/** Lets the calendar of a field offer the days from today on. */
export const offerComingDays = (id: string, maxDate?: Date): void =>
  guiutils.initCalendar(id, id, { dateFormat: 'dd-M-yy', minDate: new Date(), maxDate, closeOnSelect: true })
