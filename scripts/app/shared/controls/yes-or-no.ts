import { say } from '#core'

/** Whether the customer says "Yes" to a question of the catalogue. */
export const yesOrNo = async (...question: Parameters<typeof say>): Promise<boolean> =>
  (await say(...question)) === true
