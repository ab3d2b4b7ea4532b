/*
 * Supplies the shared request road with the rules for stopping cheques. An entry holds what was
 * typed; an order adds the account and has its last number filled by `freeze`. `lmobile` splits
 * the path: the web gets a question and the plain call, the phone a sign-off by OTP. Both send the
 * body that `stopBody` builds, and `stopChequePayCB` turns the bank's answer into a verdict.
 */
import {
  readText,
  readVerdict,
  type Refusals,
  type ReplyMessage,
  type ReplyText,
  type SignOffRules,
  type UnsignedCall,
  withHeader,
} from '#core'
import { namedAccount, ownAccountsFirst } from '../../shared/accounts/own'
import { stopping } from '../../shared/admission/mandates'
import type { Problem, Verdict } from '../../shared/orders/kit'
import type { OfAccount, RequestRules } from '../../shared/requests/kit'
import { backToServices } from '../../shared/service-menu/kit'
import { isChequeNumber, mandatory, notChequeNumbers } from '../fields'
import { stopPlaces } from '../places'

export interface StopReason {
  /** In the customer's language. */
  readonly Reason: string
  /** As the bank takes it, with its letter. */
  readonly sent: string
  /**
   * Goes out as `chqSts`, while `sent` goes out as `stpChqRsn`.
   */
  readonly val: string
}
export interface StopEntry {
  readonly first: string
  /**
   * May be blank in an entry; `freeze` then repeats the first number here.
   */
  readonly last: string
  readonly reason: StopReason
}
export type StopOrder = StopEntry & OfAccount

/**
 * Shared by the web call and the phone's proof, so a field changed here changes in both. The
 * customer number goes out twice, as `cstId` and as `ucic`.
 */
function stopBody({ account, first, last, reason }: StopOrder): object {
  const { customerno } = gCustomerContext
  return {
    acctNb: account,
    chqstrtNb: first,
    chqEndNb: last,
    stpChqRsn: reason.sent,
    chqSts: reason.val,
    cstId: customerno,
    ntfctnChnl: 'Email',
    ucic: customerno,
  }
}

/** How many cheques a run has; nothing for a single one. */
const runOf = ({ first, last }: StopOrder): string =>
  first === last ? '' : (Number(last) - Number(first) + 1).toLocaleString('en-IN')

/**
 * The empty count of a single cheque picks the message. From 101 to 105 the count is 105 - 101 + 1
 * = 5, so the texts are 5, 101, 105 and the account; from 101 to 101 they are 101 and the account.
 */
function whatStops(order: StopOrder): [code: string, ...texts: string[]] {
  const { first, last } = order
  const [count, named] = [runOf(order), namedAccount(order.account)]
  return count ? ['MSG_STOP_CHEQUES', count, first, last, named] : ['MSG_STOP_CHEQUE', first, named]
}

/** A run that is turned round is seen where it was typed. */
const turnedRound = ({ first, last }: Pick<StopEntry, 'first' | 'last'>): Problem[] =>
  isChequeNumber(last) && Number(last) < Number(first)
    ? [{ code: 'BA_COM_ERROR', text: 'STOP_RUN_BACKWARDS', fields: ['SCP_StopChequeNo'] }]
    : []

const stopCall = (order: StopOrder): UnsignedCall => ({
  name: 'CreateDigiStopCheque_Req',
  reply: 'CreateDigiStopCheque_Res',
  callId: 'SCP',
  paint: true,
  body: { createDigiStopChequeRequest: { ...withHeader({}), msgBdy: stopBody(order) } },
  refusals: {
    // The session ends.
    INVALID_USERID: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_437', leave: true },
  },
})

/**
 * Both refusals empty the entry, but a lock marks the OTP as spent and `OTPTIME` marks a wait. The
 * caller names the notice code for the lock alone.
 */
const lockedOrEarly = (lockedIn: string): Refusals => ({
  'OTP-LOCKSERVICE-FAILED': { code: lockedIn, entry: 'empty', spent: true },
  OTPTIME: { code: 'BA-COM-ERROR', entry: 'empty', wait: true },
})

const signedOnPhone = (order: StopOrder): SignOffRules => ({
  request: () => ({
    name: 'GenOTP',
    reply: 'GenOTP',
    callId: 'otp',
    paint: true,
    body: { GenOTP: { acctnb: order.account, ucic: gCustomerContext.customerno } },
  }),
  carried: false,
  opens: 'CreateDigiStopCheque',
  resend: 'rebuilt',
  otp: { replyId: 'StopChequePay_Res', as: 'text' },
  proof: {
    replyId: '',
    service: '',
    passes: ['True', ''],
    // The order travels as JSON text inside the proof, with the same `msgBdy` as the web call but
    // without what `withHeader` adds.
    carries: () => ({ RequestJson: JSON.stringify({ createDigiStopChequeRequest: { msgBdy: stopBody(order) } }) }),
  },
  say: {
    resent: { code: 'POPMSG_ID_213' },
    wrong: { code: 'POPMSG_ID_247', entry: 'empty' },
    expired: { code: 'FT-OTP-EXP', spent: true },
    mpinTooShort: { code: 'POPMSG_ID_346' },
    refusedRequest: lockedOrEarly('BA_COM_ERROR'),
    refusedCheck: { ...lockedOrEarly('BA-COM-ERROR'), other: { code: 'BA_COM_ERROR', entry: 'empty' } },
  },
})

/**
 * An unknown result stays apart from a refusal, since the cheque may have been stopped. A refusal
 * shows the bank's reason where there is one, otherwise a general notice.
 */
function stopChequePayCB(reply: {
  readonly createDigiStopChequeResponse?: ReplyMessage<{ readonly csId?: ReplyText }>
}): Verdict {
  const { result, reason, body } = readVerdict(reply.createDigiStopChequeResponse)
  if (result === 'ok') return { outcome: 'accepted', reference: readText(body?.csId) }
  if (result === 'unknown') return { outcome: 'unknown' }
  return {
    outcome: 'refused',
    notice: reason ? { code: 'BA-COM-ERROR', detail: reason } : { code: 'CRSCPR_ERR_STOPCHQFAIL' },
  }
}

/**
 * A refused user id ends the session; every other way out leads back to the service menu.
 */
function exit(refusal?: string): void {
  if (refusal === 'INVALID_USERID') morvane.app.logoutVAPT()
  else backToServices('stopCheque', { hub: 'UIUX_ServiceRequestMenu' })
}

/** Stopping a cheque, or a run of them: at once on the web, after a sign-off on the phone. */
export const stopRules: RequestRules<StopEntry, StopOrder> = {
  module: 'stopCheque',
  exit,
  places: stopPlaces,
  withoutProfile: true,
  accounts: {
    offered: async () => ownAccountsFirst(),
    field: 'SCP_Account',
    mandate: stopping,
    mandateToldIn: 'BA-COM-INFO',
  },
  // Only the account and the first number are mandatory. `turnedRound` skips a blank last number,
  // which would otherwise count as 0 and lie before any first one.
  check: ({ account, first, last }) => [
    ...mandatory({ SCP_Account_opener: account, SCP_StartChequeNo: first }),
    ...notChequeNumbers({ SCP_StartChequeNo: first, SCP_StopChequeNo: last }),
    ...turnedRound({ first, last }),
  ],
  // First 101 with a blank last becomes 101 to 101, which `runOf` takes for a single cheque.
  freeze: (entry) => ({ ...entry, last: entry.last || entry.first }),
  // The phone shows a summary, and has it signed off.
  question: (order) => (lmobile ? undefined : whatStops(order)),
  facts: (order) => {
    const { first, last, reason } = order
    const count = runOf(order)
    return { cheque: count ? `${first} – ${last}` : first, count, reason: reason.Reason }
  },
  signOff: (order) => (lmobile ? signedOnPhone(order) : stopCall(order)),
  // When the sign-off's own answer already holds the response to the stop, that answer is passed
  // on to be judged; otherwise the call for the stop is filed.
  file: (order, passed) => {
    const isAnswered = passed.outcome === 'done' && Boolean(passed.body.createDigiStopChequeResponse)
    return Promise.resolve(isAnswered ? passed : stopCall(order))
  },
  judge: stopChequePayCB,
}
