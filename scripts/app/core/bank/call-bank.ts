import type { AskOptions, ServerCallback } from '#morvane'

/** Asks the bank for an operation whose answer another operation takes. Whoever takes it on the spot awaits `ask`. */
export function callBank(
  name: string,
  body: object,
  answered: ServerCallback,
  { reply = name, callId = '', async = false, paint = false }: AskOptions = {},
): void {
  morvane.server.callServer(name, reply, 'N', JSON.stringify(body), paint ? 'Y' : 'N', callId, async, answered)
}
