/** The wire between the app and the bank's middleware. */
export interface RequestHeader {
  readonly interfaceId: string
  readonly requestID?: string
  readonly sessionId?: string | null
  readonly deviceId?: string
  readonly userId?: string | null
  readonly appId?: string
  readonly async?: string
}
export interface RequestEnvelope {
  readonly morvaneHeader: RequestHeader
  readonly morvaneBody: Record<string, unknown>
}
interface BankError {
  readonly errorCode: string
  readonly errorMessage: string
  readonly errorDescription: string
}
export interface ReplyEnvelope {
  readonly morvaneHeader: {
    readonly status: 'success' | 'failure'
    readonly requestID: string
    readonly requestKey: string
    readonly sessionId: string
  }
  readonly morvaneBody?: object
  readonly morvaneErrors?: readonly BankError[]
}

/** What became of a request. */
export type Outcome = Pick<ReplyEnvelope, 'morvaneBody' | 'morvaneErrors'>

/** Thrown by an interface that refuses: the app gets a failure with this code and text. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly body?: object,
  ) {
    super(message)
  }
}
/** What a query has found. The tables and lists of the bank fail where that is nothing. */
export function found<Row>(rows: readonly Row[], code = 'MRV_FM_EX_038'): readonly Row[] {
  if (!rows.length) throw new Refusal(code, 'No data found')
  return rows
}

/** The header of a reply: the order was carried out, or why not. */
export const ok = { rslt: 'OK' }
export const refused = (cd: string, rsn: string): object => ({ rslt: 'ERROR', error: [{ cd, rsn }] })

export const bankError = (errorCode: string, errorMessage: string): BankError => ({
  errorCode,
  errorMessage,
  errorDescription: errorMessage,
})

export const plainName = (interfaceId: string): string => interfaceId.replace(/_Re[qs]$/, '')
