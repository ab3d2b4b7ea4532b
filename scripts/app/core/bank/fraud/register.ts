/*
 * Adds the event fields to a request or a bare record, with the channel worked out anew at each
 * call.
 */
import './contract'
import { provide } from '#morvane'
import { isWeb } from '../../page/device'
import type { EventFields } from './contract'
import { eventFields } from './event'

const channel = (): EventFields['channel'] => (isWeb() ? 'IB' : 'MB')

provide(morvane.app, {
  buildFRMMsgBody: (request, isNonFinancial, eventSubType) => {
    // The event's fields come last and replace any of the same name.
    request.msgBdy = { ...request.msgBdy, ...eventFields(isNonFinancial, eventSubType, channel()) }
    return request
  },
  buildFRMReqFT: (block, isNonFinancial, eventSubType) =>
    Object.assign(block ?? ({} as NonNullable<typeof block>), eventFields(isNonFinancial, eventSubType, channel())),
})
