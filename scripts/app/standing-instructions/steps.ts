import { Stages } from '../shared/controls/kit'
import { bankTime } from '#core'

export type StepName = 'form' | 'summary' | 'done' | 'unknown'

/** The steps of a page that sets an instruction up, or changes one. */
export const stagesAt = (places: Readonly<Partial<Record<StepName, string>>>): Stages<StepName | 'signing'> =>
  new Stages(
    {
      form: { place: places.form, mark: 0 },
      summary: { place: places.summary, mark: 1 },
      // While the customer types the OTP, the summary has no buttons of its own.
      signing: { mark: 2, replaces: 'otpoffer_main_div' },
      done: { place: places.done },
      unknown: { place: places.unknown },
    },
    'instructionSteps',
  )

/**
 * An instruction can run from the bank's day to the end of the tenth year from now. One that ends later, or has ended,
 * keeps the day that it `has`.
 */
export function offerComingDays(id: string, has?: Date): void {
  const today = bankTime()
  const last = new Date(today.getFullYear() + 10, 11, 31)
  const [minDate, maxDate] = [has && has < today ? has : today, has && has > last ? has : last]
  guiutils.initCalendar(id, id, { dateFormat: 'dd-M-yy', minDate, maxDate, closeOnSelect: true })
}
