/*
 * Turns entered challans into a fixed order and describes how that order is sent and signed with
 * an OTP. orderOf finds the payer's IFSC and sums the challans, orderBlock writes one challan of
 * the order as the bank's request, and signOffOf puts the caller's request body into the steps and
 * messages of signing. What differs between one challan and several comes in through Sending, so
 * the rest is shared.
 */
import {
  type DebitAccount,
  literal,
  mailAddress,
  type SignOffRules,
  unknownCustomer,
  whileBusy,
  withHeader,
} from '#core'
import { ifscOfBranch } from '../shared/accounts/branch'
import { ownAccount } from '../shared/accounts/own'
import { type ClearingMode, knownSenderIfsc } from '../shared/transfers/clearing-order'
import { frozen } from './challan'
import type { Challan, ChallanEntry, GstOrder } from './contract'
import { otpStep } from './places'

/** GST is a transfer to the tax office's collection account, with the CPIN in place of an account number. */
export const taxOffice = { name: 'GST', ifsc: 'RBIS0GSTPMT' }
export const outsideWindow = 'Current Transaction Time is not within Window period'

export interface OrderEntry {
  readonly from: DebitAccount
  readonly mode: ClearingMode
  readonly remarks: string
  readonly isAgreed: boolean
}

/**
 * Falls back to an empty text where the account is not found among the customer's own.
 */
export const branchOf = ({ foracid }: DebitAccount): string => ownAccount(foracid)?.brnchId ?? ''

/** Nothing where the paying branch is not known; the customer has been told. */
export async function orderOf(
  { from, mode, remarks }: OrderEntry,
  entries: readonly ChallanEntry[],
): Promise<GstOrder | undefined> {
  // Offline the lookup is skipped and the order is still made. The next line tests for undefined
  // alone, so an empty IFSC does not stop it.
  const senderIfsc = gOffline ? '' : await whileBusy(() => knownSenderIfsc(ifscOfBranch(branchOf(from))))
  if (senderIfsc === undefined) return undefined
  const challans = entries.map(frozen)
  const amount = challans.reduce((sum, challan) => sum + challan.amount, 0)
  // Two challans with the CPINs 11 and 12 give the payee the number "11, 12".
  const number = challans.map(({ cpin }) => cpin).join(', ')
  const to = { name: literal('LIT_GST'), number, listedAs: number }
  return { from, senderIfsc, to, amount, mode, remarks, challans }
}

/**
 * Two mobile numbers travel in a block: mobNb is the signed-in customer's, mobileNo the one
 * entered for this challan. The amount and the limit are both the challan's own, not the order's
 * total.
 */
export function orderBlock({ from, senderIfsc, mode, remarks }: GstOrder, challan: Challan): object {
  const { mobile } = gCustomerContext
  const initiateOrderReq = {
    txnId: 'UNIQUE_TXN_REF_NO',
    dbtrAcctId: from.foracid,
    cdtrAcctId: challan.cpin,
    acctNm: taxOffice.name,
    amt: challan.amt,
    sndrIfsc: senderIfsc,
    ccy: 'INR',
    txnTp: mode,
    pmtMd: 'NON_RECURRING',
    pmtTyp: 'BANK',
    pmtDesc: `CGSTIGSTCESSSGST${remarks}`,
    cstId: '1',
    onDt: 'TXN_DATE',
    finInstnId: taxOffice.ifsc,
    bnfcryNm: taxOffice.name,
    lmt: challan.amt,
    acctTp: '10',
    sndrNty: mobile ? '1' : '2',
    emailAdr: mailAddress(),
    mobileNo: challan.mobile,
    emailID: challan.email,
    mobNb: mobile,
  }
  return { initiateDigiOrderRequest: withHeader({ msgBdy: { initiateOrderReq } }) }
}

/** How the order for one challan and that for several differ on their way to the bank. */
interface Sending {
  readonly name: string
  readonly body: () => Record<string, object>
  /** The reply to the check of the OTP. */
  readonly confirmed: string
  readonly sent: string
  /** Asked before the first OTP only; false stops there. */
  readonly mayGo?: () => Promise<boolean>
}

const inItsWords = { code: 'BA-COM-ERROR', entry: 'empty' } as const
const notTaken = { code: 'Halv-NEFT-Error-001', entry: 'empty' } as const

export function signOffOf(order: GstOrder, sending: Sending): SignOffRules {
  const { name, body, confirmed, sent, mayGo } = sending
  return {
    factor: () => 'otp',
    request: (again) =>
      whileBusy(async () => {
        // A resend skips the question. If the answer is no, the request ends before the global
        // transaction type is touched.
        if (!again && mayGo && !(await mayGo())) return undefined
        gTransactionType = order.mode
        // Offline nothing is sent, though by now the question has been asked and the type set.
        if (gOffline) return undefined
        return { name, reply: name, callId: 'server', async: true, paint: true, body: body() }
      }),
    carried: true,
    resend: 'rebuilt',
    otp: { replyId: confirmed },
    ids: { otpPanel: `${otpStep(lmobile)}_main_div`, reference: 'refno' },
    say: {
      sent: { code: sent },
      refusedRequest: {
        ...unknownCustomer,
        AccRestrictionFailure: inItsWords,
        OTPTIME: { ...inItsWords, wait: true },
        'LIMIT-EXD': notTaken,
        other: { code: 'FT-IMPS-OTPERR-001', text: 'FT-GEN-OTP-FAIL', entry: 'empty' },
      },
      refusedCheck: {
        'OTP-SERVICE_FAILED': { code: 'BA_COM_ERROR', entry: 'empty', spent: true },
        'LIMIT-EXD': notTaken,
      },
    },
  }
}
