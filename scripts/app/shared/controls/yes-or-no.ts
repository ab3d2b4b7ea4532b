import { literal, say, setText } from '#core'

/** Asks a question of the catalogue with "Yes" and "No" on its buttons. */
export async function yesOrNo(code: string, ...texts: readonly string[]): Promise<boolean> {
  const answer = say(code, ...texts)
  setText('popup_ok', literal('LIT_YES'))
  setText('popup_cancel', literal('LIT_NO'))
  return (await answer) === true
}
