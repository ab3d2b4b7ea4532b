import {
  neededSetting,
  readList,
  readText,
  readVerdict,
  type ReplyList,
  type ReplyMessage,
  type ReplyText,
} from '#core'
import { ask, within } from '#morvane'

interface Tickets {
  readonly SRStatusReq: { readonly SRArray: readonly string[]; readonly ucic?: string }
}
declare global {
  interface BankInterfaces {
    getDigiOrluneJWTToken: {
      request: Tickets
      reply: { readonly getDigiOrluneJWTTokenRep?: ReplyMessage<{ readonly jwtToken?: ReplyText }> }
    }
    getOrluneTicketStatus: {
      request: Tickets
      reply: ReplyList<{ readonly SRID?: ReplyText; readonly status?: ReplyText }>
    }
  }
}

export const callPage = (): string => `${neededSetting('VIDEOCALLSITE')}/HalvernSDK1/configure.php`

export const isReachable = (): Promise<boolean> =>
  fetch(callPage(), { cache: 'no-store', signal: within(10_000) }).then(
    ({ status }) => status === 200,
    () => false,
  )

/** What lets the customer into the call for this case; without it, the bank's reason if it gave one. */
export async function getTokenID(caseNumber: string): Promise<{ readonly token: string; readonly reason: string }> {
  const name = 'getDigiOrluneJWTToken'
  const SRStatusReq = { SRArray: [caseNumber], ucic: gCustomerContext.customerno }
  const { status, body } = await ask(name, { SRStatusReq }, { callId: name, async: true })
  const { result, reason, body: granted } = readVerdict(body?.getDigiOrluneJWTTokenRep)
  return { token: status === 'success' && result === 'ok' ? readText(granted?.jwtToken) : '', reason }
}

async function askTickets(SRArray: readonly string[], async: boolean): Promise<{ id: string; closed: boolean }[]> {
  const name = 'getOrluneTicketStatus'
  const { status, body } = await ask(name, { SRStatusReq: { SRArray } }, { callId: name, async })
  return readList(status === 'success' ? body : undefined).map((ticket) => ({
    id: readText(ticket.SRID),
    closed: readText(ticket.status).toUpperCase() === 'CLOSED',
  }))
}

/** Without an answer a ticket counts as open. */
export const isClosed = async (caseNumber: string, async: boolean): Promise<boolean> =>
  (await askTickets([caseNumber], async)).some(({ closed }) => closed)

/** Those of the cases for which the service says that a call can still be made. */
export const callableCases = async (caseNumbers: readonly string[]): Promise<string[]> =>
  (await askTickets(caseNumbers, true)).filter(({ closed }) => !closed).map(({ id }) => id)
