import type { ServerError, ServerStatus } from './contract'

type Known = keyof BankInterfaces
type Part<Name, Side extends 'request' | 'reply'> = Name extends Known ? (BankInterfaces[Name] extends Record<Side, infer Body> ? Body : unknown) : unknown

export interface Answer<Body> {
  readonly status: ServerStatus
  readonly errors: readonly ServerError[]
  /** The reply's body; a refusal may bring one too, a transport failure brings none. */
  readonly body: Body | undefined
}
export interface AskOptions {
  /** The reply's name where it is not the request's own. */
  readonly reply?: string
  readonly callId?: string
  readonly async?: boolean
  readonly paint?: boolean
}

/** Sends a body to one of the bank's interfaces; the answer comes later, whatever happens to the network. */
export function ask<Name extends string>(
  name: Name, request: Part<Name, 'request'>, { reply = name, callId = '', async = false, paint = false }: AskOptions = {},
): Promise<Answer<Part<Name, 'reply'>>> {
  return new Promise((resolve) => {
    morvane.server.callServer(name, reply, 'N', JSON.stringify(request ?? {}), paint ? 'Y' : 'N', callId, async, (_callId, _interface, status, errors, body) =>
      resolve({ status, errors, body: (body ?? undefined) as Part<Name, 'reply'> | undefined }),
    )
  })
}
