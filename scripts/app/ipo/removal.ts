import { type Call, reasonOf, reportFailure, say, sendOperation, tellUnknown } from '#core'
import { wentWell } from './replies'

/** Deletes one record at the bank at a time, after a question. Whatever is no success has been told. */
export class Removal {
  #isAtWork = false

  constructor(private readonly question: string) {}

  async run(call: Omit<Call, 'paint'>): Promise<'done' | 'kept' | 'unknown'> {
    if (this.#isAtWork) return 'kept'
    this.#isAtWork = true
    try {
      return (await say(this.question)) === true ? await send(call) : 'kept'
    } finally {
      this.#isAtWork = false
    }
  }
}

/** The bank answers no result, only whether it went well. */
async function send(call: Call): Promise<'done' | 'kept' | 'unknown'> {
  const { status, errors, body } = await sendOperation({ ...call, paint: true })
  if (wentWell({ status, body })) return 'done'
  const isRefused = status === 'failure' && errors.length > 0
  await (isRefused ? reportFailure('BA-COM-ERROR', reasonOf(errors)) : tellUnknown())
  return isRefused ? 'kept' : 'unknown'
}
