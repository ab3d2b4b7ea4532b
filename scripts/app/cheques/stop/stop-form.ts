/*
 * Fills the choice of reasons for stopping a cheque and hands what was typed to the request road.
 * `open` comes before `submit`, which relies on a chosen reason.
 */
import { literal } from '#core'
import { Picker } from '../../shared/controls/kit'
import { typedIn } from '../../shared/controls/parts'
import { RequestRoad } from '../../shared/requests/kit'
import { type StopReason, stopRules } from './stop-rules'

const numbers = { first: 'SCP_StartChequeNo', last: 'SCP_StopChequeNo' }

/** One opening of the stop of a cheque. */
export class StopForm {
  readonly road = new RequestRoad(stopRules)
  readonly reasons = new Picker<StopReason>('SCP_Reason')

  async open(): Promise<void> {
    const lost = { Reason: literal('LIT_LOST_CHEQUE'), sent: 'Lost Cheque', val: 'L' }
    this.reasons.show([lost, { Reason: literal('LIT_PAID_BY_CASH'), sent: 'Paid By Cash', val: 'S' }])
    // The very object in the list is chosen, not a copy of it.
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
