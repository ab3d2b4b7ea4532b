import { Alone, type Call, reasonOf, reportFailure } from '#core'
import { yesOrNo } from '../shared/controls/yes-or-no'
import { changeRecord } from '../shared/orders/kit'

/** Deletes one record at the bank at a time, after a question that names it. Whatever is no success has been told. */
export class Removal {
  readonly #alone = new Alone()

  constructor(private readonly question: string) {}

  async run(named: readonly string[], call: Omit<Call, 'paint'>): Promise<'done' | 'kept' | 'unknown'> {
    const outcome = await this.#alone.run(async () => {
      if (!(await yesOrNo(this.question, ...named))) return undefined
      return changeRecord({ ...call, paint: true }, (errors) => reportFailure('BA-COM-ERROR', reasonOf(errors, '')))
    })
    return outcome === 'done' || outcome === 'unknown' ? outcome : 'kept'
  }
}
