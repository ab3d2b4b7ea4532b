import type { BankRequest } from '../headers/contract'

export type EventKind = 'fundstransfer' | 'payeereg' | 'mbregistration'
/** What every record for the bank's fraud watch begins with. */
export interface EventFields {
  readonly eventType: 'ft' | 'nft'
  readonly eventSubType: EventKind
  readonly eventName: string
  readonly channel: 'IB' | 'MB'
  readonly userType: 'RETAIL'
  readonly sysTime: string
  readonly tranDate: string
}
export interface FraudRequest extends BankRequest {
  msgBdy?: Partial<EventFields> & Record<string, unknown>
}

interface FraudOps {
  /** Sets the event's fields in the request's `msgBdy`. */
  buildFRMMsgBody: (request: FraudRequest, isNonFinancial: boolean, eventSubType: EventKind) => FraudRequest
  /** Sets them in the record itself, or in a new one. */
  buildFRMReqFT: <Fields extends object>(
    block: Fields | undefined,
    isNonFinancial: boolean,
    eventSubType: EventKind,
  ) => Fields & EventFields
}
declare global {
  interface MorvaneApp extends FraudOps {}
}
