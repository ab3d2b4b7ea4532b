/*
 * Builds the fields that open a fraud-watch record; `true` with 'payeereg' gives the event name
 * `nft_payeereg`.
 */
import { eventTime } from '../headers/event'
import type { EventFields, EventKind } from './contract'

export function eventFields(
  isNonFinancial: boolean,
  eventSubType: EventKind,
  channel: EventFields['channel'],
): EventFields {
  const eventType = isNonFinancial ? 'nft' : 'ft'
  // Read once, so both time fields agree to the millisecond.
  const time = eventTime()
  return {
    eventType,
    eventSubType,
    eventName: `${eventType}_${eventSubType}`,
    channel,
    userType: 'RETAIL',
    sysTime: time,
    tranDate: time,
  }
}
