import { alwaysAnswered } from '#morvane'

interface Service {
  readonly interfaceId: string
  readonly screenId: string
  /** Request and reply go by the interface's name with "_Req" and "_Res". */
  readonly hasEndings?: boolean
  /** Where the header names another interface. */
  readonly servedBy?: string
  /** The body's nodes are `<node>Request` and `<node>Response`. */
  readonly node?: string
}

/** Answers the node of the reply; nothing after a refusal, or when the bank was not reached, which is told. */
export function askService<Reply>(
  { interfaceId, screenId, hasEndings, servedBy, node = interfaceId }: Service,
  fields: object,
): Promise<Reply | undefined> {
  const { server, util } = morvane
  const morvaneHeader = { ...server.getHeader(interfaceId, screenId), ...(servedBy && { interfaceId: servedBy }) }
  const envelope = { morvaneHeader, morvaneBody: { [`${node}Request`]: fields } }
  const named = (ending: string): string => (hasEndings ? interfaceId + ending : interfaceId)
  return new Promise((resolve) => {
    const answered = alwaysAnswered((_callId, _interface, status, _errors, body) => {
      if (status === 'servererror') util.displayMessage('MRV-SVR-ERR', util.displayMessageCallBack)
      resolve(status === 'success' ? ((body?.[`${node}Response`] ?? undefined) as Reply | undefined) : undefined)
    })
    server.postRequest(named('_Req'), named('_Res'), envelope, 'Y', '', false, answered)
  })
}

export const userId = (): string => morvane.plugin.retrieve('USERID') ?? ''
