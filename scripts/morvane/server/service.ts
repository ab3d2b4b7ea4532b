import type { EnvelopeHeader, ServerCallback } from './contract'

/** A request of the framework's own: one body node, answered to the callback alone. */
export interface Service {
  readonly header: EnvelopeHeader
  readonly body: Record<string, unknown>
  /** The name that the container and the reply's handling go by. */
  readonly request: string
  readonly reply?: string
  readonly callId?: string
}

export const postService = (
  { header, body, request, reply = '', callId = 'SERVERCALL' }: Service,
  callback?: ServerCallback,
): void =>
  morvane.server.postRequest(request, reply, { morvaneHeader: header, morvaneBody: body }, 'N', callId, false, callback)
