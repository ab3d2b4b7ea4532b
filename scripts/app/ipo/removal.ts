import { type Call, reasonOf, reportFailure, say, sendOperation, tellUnknown } from '#core'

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

/** The status is all that the bank answers. */
async function send(call: Call): Promise<'done' | 'kept' | 'unknown'> {
  const { status, errors } = await sendOperation({ ...call, paint: true })
  if (status === 'success') return 'done'
  const isRefused = status === 'failure' && errors.length > 0
  await (isRefused ? reportFailure('BA-COM-ERROR', reasonOf(errors)) : tellUnknown())
  return isRefused ? 'kept' : 'unknown'
}
