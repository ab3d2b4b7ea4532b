import { literal } from '#core'
import { Picker } from '../../shared/controls/kit'
import { typedIn } from '../../shared/controls/parts'
import type { Ending } from '../../shared/orders/kit'
import { RequestRoad } from '../../shared/requests/kit'
import { stopPlaces } from '../places'
import { type StopOrder, type StopReason, stopRules } from './stop-rules'

const numbers = { first: 'SCP_StartChequeNo', last: 'SCP_StopChequeNo' }

/** Every refusal leads back to the form; one of the stop itself takes the numbers away. */
function stepAfter(ending: Ending<StopOrder>): string | undefined {
  if (ending.outcome !== 'refused' || ending.leave) return undefined
  if (ending.reply) for (const id of Object.values(numbers)) morvane.data.setElemValue(id, '')
  return stopPlaces.form
}

/** One opening of the stop of a cheque. */
export class StopForm {
  readonly road = new RequestRoad({ ...stopRules, stepAfter })
  readonly reasons = new Picker<StopReason>('SCP_Reason')

  async open(): Promise<void> {
    const lost = { Reason: literal('LIT_LOST_CHEQUE'), sent: 'Lost Cheque', val: 'L' }
    this.reasons.show([lost, { Reason: literal('LIT_PAID_BY_CASH'), sent: 'Paid By Cash', val: 'S' }])
    this.reasons.choose(lost)
    await this.road.open()
  }

  submit(): Promise<void> {
    return this.road.proceed({
      first: typedIn(numbers.first),
      last: typedIn(numbers.last),
      reason: this.reasons.chosen!,
    })
  }
}
