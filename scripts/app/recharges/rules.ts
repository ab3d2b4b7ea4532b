/*
 * Turns a kind of recharge into the rules that a shared payment flow runs on, from the check of
 * the typed amount to the receipt and the log row. `check` sees the raw entry, `freeze` makes an
 * order of it, and signing off and logging read that order. The kind supplies ids, texts and
 * flags, so nothing is remembered here between payments. Judging, receipt and log read the reply
 * through the same small readers. Amounts are paise inside and rupees in the request.
 */
import {
  type DebitAccount,
  isWeb,
  mailAddress,
  publish,
  quietly,
  readText,
  readVerdict,
  replaceContent,
  type ReplyBody,
  type ReplyMessage,
  restricted,
  setShown,
  type SignOffRules,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import { writeLines } from '../shared/controls/kit'
import { judgeHeader, type Problem, readAmount, type Verdict } from '../shared/orders/kit'
import {
  backToHub,
  hasFailed,
  type Payment,
  type PaymentRules,
  showPaymentStep,
  showStatus,
} from '../shared/payments/kit'
import type { Fields } from './contract'
import type { RechargeKind } from './kinds'

export interface Operator {
  readonly name: string
  /** In rupees. */
  readonly minimum: number
}
export interface RechargeEntry {
  readonly from: DebitAccount
  readonly number: string
  /** The number as the customer reads it. */
  readonly shownNumber: string
  readonly operator: Operator
  readonly area: string
  /**
   * The amount as text in rupees; `freeze` turns it into `amount` in paise.
   */
  readonly typed: string
}
export type Recharge = RechargeEntry & Payment

/** Operators take whole rupees, from a minimum of their own. */
export function checkAmount({ belowMinimum, ids }: RechargeKind, typed: string, operator?: Operator): Problem[] {
  // Text that cannot be read counts as 0 and meets the first refusal. Without an operator the
  // minimum is 0, which leaves the other two checks to decide.
  const paise = readAmount(typed) ?? 0
  const least = operator?.minimum ?? 0
  const refused = (text: string, detail = ''): Problem[] => [
    { code: 'BA-COM-ERROR', text, detail, fields: [ids.amount] },
  ]
  if (paise <= 0) return refused('POPMSG_ID_228')
  // The minimum is in rupees, the amount in paise. With a minimum of 10, 950 paise is less than
  // 1000 and is refused with the detail "10"; 1050 passes here but fails the next line, as 1050 %
  // 100 is 50.
  if (paise < least * 100) return refused(belowMinimum, String(least))
  return paise % 100 ? refused('PY_WHOLE_RUPEES') : []
}

/** A message to the recharge partner, who is told the channel. */
export function toPartner(msgBdy: object, authInfo: object = {}): object {
  // An empty message is wrapped just to get its header. The header's own `authInfo` is spread
  // first, so the caller's entries win where names meet.
  const header = withHeader({}).msgHdr!
  return {
    msgHdr: { ...header, appId: isWeb() ? 'FOS' : 'MOB', authInfo: { ...header.authInfo, ...authInfo } },
    msgBdy,
  }
}

/**
 * The kind decides under which key the operator's name goes and under which names the customer
 * number is repeated. The amount returns to rupees, 19900 becoming "199"; `checkAmount` has
 * already refused fractions.
 */
function request(kind: RechargeKind, { number, operator, amount, from }: Recharge): Record<string, object> {
  const order = {
    mbl: number,
    [kind.operatorAs]: operator.name,
    amt: String(amount / 100),
    svcTp: kind.type,
    isPstpd: kind.postpaid,
    dbtrAcct: from.foracid,
    txnDesc: kind.description,
  }
  return {
    GenOTP: {
      mobile: readText(gCustomerContext.mobile),
      emailid: mailAddress(),
      ...Object.fromEntries(kind.customerAs.map((name) => [name, gCustomerContext.customerno])),
    },
    RequestJson: { rechargeDigiCorporateRequest: toPartner(order, { unqId: 'APP_ID' }) },
  }
}

const name = 'RechargeDigiCorporate'

/**
 * Calling this changes the page at once: the account is published and three texts are filled in
 * before the rules are returned. The request body is built later, when `request` is called.
 */
function signOff(kind: RechargeKind, order: Recharge): SignOffRules {
  publish({ rFromAcc: order.from.foracid })
  replaceContent('getOperator', order.operator.name)
  replaceContent('getLocation', order.area)
  replaceContent('rechargeType', kind.type)
  return {
    request: () => ({ name, reply: name, callId: 'server', async: true, paint: true, body: request(kind, order) }),
    carried: true,
    proof: { replyId: name, service: name },
    resend: 'same',
    ids: { otpPanel: `${kind.otpPanel}_main_div`, reference: kind.ids.reference },
    say: {
      sent: { code: 'DCRP_OTP_SENT' },
      refusedRequest: {
        ...restricted,
        OTPTIME: { code: 'BA-COM-ERROR', wait: true },
        other: kind.otpRefused,
      },
      refusedCheck: {
        'OTP-LOCKSERVICE-FAILED': { code: 'QPLD-ERROR-001', entry: 'empty', spent: true },
        OTPTIME: { code: 'QPLD-ERROR-001', entry: 'empty', wait: true },
      },
    },
  }
}

const answerIn = (reply: ReplyBody): ReplyMessage<Fields> => reply.rechargeDigiCorporateResponse as ReplyMessage<Fields>
/**
 * A reply without a body gives an empty object, so its readers find undefined fields instead of
 * failing.
 */
const resultIn = (reply: ReplyBody): Fields => readVerdict(answerIn(reply)).body ?? {}

/** The operator's own word: a recharge that is paid may still be pending there, or have failed. */
const statusIn = (reply: ReplyBody): string => readText(resultIn(reply).sts).split('|')[0]!.trim()

const judge = (reply: ReplyBody): Verdict =>
  judgeHeader(
    answerIn(reply),
    (detail) => ({ notice: { code: 'BA_COM_ERROR', detail } }),
    ({ txnRef }) => txnRef,
  )

/** The recharge stands, whatever becomes of its row. */
function logRecharge(kind: RechargeKind, { from }: Recharge, reply: ReplyBody): void {
  const done = resultIn(reply)
  // What was recharged, and for how much, comes from the reply; of the order, the debit account
  // alone enters the row.
  const tbRulvRechargeDetails = {
    txnReference: done.txnRef,
    userId: gCustomerContext.customerno,
    rechargeServiceType: done.svcTp,
    isPostpaid: done.isPstpd,
    rechargeEntityReference: done.mblNb,
    providerName: done.prvdr,
    isSpecialRecharge: 'N',
    rechargeAmount: done.amt,
    debitAccount: from.foracid,
    trnDesc: kind.loggedAs,
    rechargeStatus: statusIn(reply),
    rechargeExternalRef: done.sysRef,
    rchrgtimestamp: Date.now(),
    rechargeTyp: isWeb() ? 'IB' : 'MB',
  }
  const options = { reply: 'RechargeTransactionLogs_Res', async: true, paint: true }
  void quietly(() => ask('RechargeTransactionLogs_New', { tbRulvRechargeDetails }, options))
}

export const rechargeRules = (kind: RechargeKind): PaymentRules<RechargeEntry, Recharge> => ({
  check: ({ typed, operator }) => checkAmount(kind, typed, operator),
  // `check` must have accepted the same text first: the assertion on `readAmount` relies on it.
  freeze: (entry) => ({
    ...entry,
    amount: readAmount(entry.typed)!,
    to: { name: entry.operator.name, number: entry.shownNumber, listedAs: kind.description },
  }),
  signOff: (order) => signOff(kind, order),
  judge,
  listedIn: 'UIUX_BankStatement',
  ids: kind.lines,
  places: kind.steps,
  completeReceipt: (reply) => {
    // Of an `sts` such as "Pending | 12", "Pending" is left.
    const status = statusIn(reply)
    showStatus('receipt_status', status)
    // The history names a recharge by this.
    writeLines({ receipt_operator: readText(resultIn(reply).sysRef) })
    // Set for both outcomes, so a notice left by an earlier failed recharge is hidden again.
    setShown('rechargeFailed', hasFailed(status))
    if (hasFailed(status)) showPaymentStep('receipt', 'LIT_RECHARGE_FAILED', kind.steps)
  },
  log: (order, _reference, reply) => logRecharge(kind, order, reply),
  titles: { details: 'LIT_ADD_DETCS', otp: 'LIT_SEND_OTP' },
  leave: () => backToHub(kind.module),
})
