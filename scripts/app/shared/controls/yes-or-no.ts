import { say } from '#core'

/** Whether the customer says "Yes" to a question of the catalogue. */
export const yesOrNo = async (code: string, ...texts: readonly string[]): Promise<boolean> =>
  (await say(code, ...texts)) === true
