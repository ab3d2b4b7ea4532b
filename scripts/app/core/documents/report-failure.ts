import { messageText, say } from '../messages/kit'

/** Tells a failure; on the phone it can also be reported, with a picture of the page. */
export function reportFailure(code: string, ...reason: readonly string[]): void {
  void say(code, ...reason)
  if (lmobile) morvane.app.fnCallErrorModal(reason[0] ?? messageText(code))
}
