/*
 * Gives the customer a token for a video call about an open case and reports whether cases are
 * open. Both interfaces search only the cases of the customer in the context. A token is random
 * and is kept in the bank's records with the id of its case, so the case can be found from the
 * token alone.
 */
import { randomUUID } from 'node:crypto'
import type { Interface } from '../bank'
import { isOpen } from '../model/cases'
import { answerLists, systemHas } from '../model/lists'
import { bankHas } from '../model/records'
import { ok, refused } from '../wire'

declare global {
  interface BankRecords {
    /** The officers' clock stands still, so that a call can be tried at any hour. */
    callClock: string
    /** The case that each token opens a call for. */
    readonly callTokens: Record<string, string>
  }
}
bankHas('callClock', () => '10:00')
bankHas('callTokens', () => ({}))
systemHas({ VIDEO_CALL_HOURS: '09:00 - 18:00|9am - 6pm' })
answerLists({ getCurrentTimestamp: (_binds, { bank }) => [{ CURRENTTIMESTAMP: bank.records.callClock }] })

interface Tickets {
  readonly SRStatusReq: { readonly SRArray: readonly string[] }
}

export const videoCall: Record<string, Interface> = {
  getDigiOrluneJWTToken: ({ SRStatusReq: { SRArray } }: Tickets, context) => {
    // Only the first id counts. Another customer's case is not found and gets the same refusal as
    // a closed one.
    const found = context.customer.cases.find(({ id }) => id === SRArray[0])
    if (!found || !isOpen(found))
      return { getDigiOrluneJWTTokenRep: { msgHdr: refused('NO-TICKET', 'This request has no open ticket.') } }
    const jwtToken = randomUUID()
    context.bank.records.callTokens[jwtToken] = found.id
    return { getDigiOrluneJWTTokenRep: { msgHdr: ok, msgBdy: { jwtToken } } }
  },
  // Ids without a matching case are left out, and the answer follows the order of the customer's
  // cases.
  getOrluneTicketStatus: ({ SRStatusReq: { SRArray } }: Tickets, { customer }) =>
    customer.cases
      .filter(({ id }) => SRArray.includes(id))
      .map((one) => ({ SRID: one.id, status: isOpen(one) ? 'OPEN' : 'CLOSED' })),
}
