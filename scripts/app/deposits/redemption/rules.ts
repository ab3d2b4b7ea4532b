/*
 * Holds the rules by which an entry becomes a signed redemption. The entry is checked without
 * asking the bank, then frozen by the function that the flow passes in. After the OTP the product
 * types are compared, the request goes out, and judge reads the bank's verdict. Both kinds of
 * deposit go through the same rules, but a fixed one is redeemed and a recurring one is closed,
 * each with its own request and reply.
 */
import {
  type AccountRecord,
  mailAddress,
  type Paise,
  productCode,
  type ReplyMessage,
  type SignOffTexts,
  unknownCustomer,
  type UnsignedCall,
  withHeader,
} from '#core'
import { askMismatch } from '../../shared/deposits/product-match'
import { judgeHeader, type OrderRules, type Problem, readAmount, type Verdict } from '../../shared/orders/kit'
import { balanceOf, isFixed, keyOf, shownNumber } from '../../shared/deposits/held'
import { denialOf, type Quote, redemptionRecord } from './enquiry'

export const fields = { amount: 'RD_redeemamount', account: 'RD_creditacc_opener' }

/**
 * What stands on the screen, not yet checked: the account may be missing and the amount is still
 * raw text.
 */
export interface Entry {
  readonly deposit: AccountRecord
  readonly account: AccountRecord | undefined
  readonly typed: string
}
/**
 * What is signed. The request is built from these values alone and not from the fields, which may
 * change later.
 */
export interface Redemption {
  readonly deposit: AccountRecord
  readonly account: AccountRecord
  readonly amount: Paise
  readonly quote: Quote
}

/** A recurring deposit has no amount to type. The balance is compared in whole rupees: the bank decides the rest. */
function check({ deposit, account, typed }: Entry): Problem[] {
  // Both gaps are reported together, so that the customer sees every empty field at once.
  const missing = [...(account ? [] : [fields.account]), ...(isFixed(deposit) && !typed.trim() ? [fields.amount] : [])]
  if (missing.length) return [{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_256', fields: missing, missing: true }]
  if (!isFixed(deposit)) return []
  // Amounts are in paise, so 100 is one rupee, and exactly one rupee is still refused. Text that
  // is no amount counts as 0 and ends here too.
  const amount = readAmount(typed) ?? 0
  const atAmount = { fields: [fields.amount] }
  if (amount <= 100) return [{ code: 'BA-COM-ERROR', text: 'DEP_REDEEM_ABOVE_ONE', ...atAmount }]
  // The paise are cut off before comparing. With a balance of 1,000,000 paise, an entry of
  // 10,000.75 rupees is cut from 1,000,075 to 1,000,000 and passes, while 10,001 rupees give
  // 1,000,100 and are refused.
  return amount - (amount % 100) > balanceOf(deposit)
    ? [{ code: 'BA-COM-INFO', text: 'POPMSG_ID_69', ...atAmount }]
    : []
}

const waiting = { code: 'QPLD-ERROR-001', entry: 'empty', wait: true } as const
const stopped = { code: 'FT_INTRA_ERR1-ERROR-GENERIC' }
const noOtp = { code: 'BA-COM-ERROR', text: 'POPMSG_ID_345' }
const texts: SignOffTexts = {
  notSent: noOtp,
  refusedRequest: { OTPTIME: waiting, other: noOtp },
  refusedCheck: {
    'OTP-LOCKSERVICE-FAILED': { code: 'QPLD-ERROR-001', entry: 'empty', spent: true },
    OTPTIME: waiting,
    'LIMIT-EXD': stopped,
    'SMS-FAILED': stopped,
    other: { code: 'BA_COM_ERROR' },
  },
}

const closureReason = '70'

/**
 * The account must not be empty for a fixed deposit: redemptionRecord marks the message as a
 * redemption only when it is given one, and as a mere enquiry otherwise. The closing of a
 * recurring deposit carries no amount.
 */
function requestOf({ deposit, account, amount }: Redemption): UnsignedCall {
  const paidTo = account.acctId.trim()
  if (isFixed(deposit))
    return {
      name: 'RedeemDigiDeposit_Req',
      reply: 'RedeemDigiDeposit_Res',
      body: redemptionRecord(deposit, amount, paidTo),
      refusals: unknownCustomer,
    }
  const msgBdy = {
    acctNb: deposit.acctId.trim(),
    rsn: closureReason,
    trnsfrAcctNb: paidTo,
    userId: gCustomerContext.customerno,
    custRltnshp: deposit.custRltnsp,
  }
  return {
    name: 'closeDigiRDAccount_Req',
    reply: 'closeDigiRDAccount_Res',
    body: { closeRDAccountReq: withHeader({ msgBdy }) },
    refusals: unknownCustomer,
  }
}

interface Reply {
  readonly redeemDigiDepositResponse?: ReplyMessage
  readonly closeRDAccountRep?: ReplyMessage
}
/**
 * The reply has one of the two answers, depending on the request. A redemption's own reason is
 * preferred, because denialOf knows the codes whose reason stands in the second error; if it is
 * empty, the header's reason serves.
 */
const judge = ({ redeemDigiDepositResponse: redeemed, closeRDAccountRep: closed }: Reply): Verdict =>
  judgeHeader(redeemed ?? closed, (reason) => ({
    notice: { code: 'BA_COM_ERROR', detail: (redeemed && denialOf(redeemed).reason) || reason },
  }))

/** The OTP only opens a gate; then the two product types are compared once more, and the order goes out by itself. */
export const redemptionRules = (
  freeze: (entry: Entry) => Promise<Redemption | undefined>,
  opened: () => void,
): OrderRules<Entry, Redemption> => ({
  check,
  freeze,
  signOff: (order) => ({
    // The customer's number and mail address are read when the OTP is requested, not when the
    // order is made.
    request: () => {
      const { mobile, customerno: ucic } = gCustomerContext
      return {
        name: 'GenOTP',
        reply: 'GenOTP',
        callId: 'GenOTP',
        body: { GenOTP: { mobile, emailid: mailAddress(), ucic } },
      }
    },
    factor: () => 'otp',
    carried: false,
    opens: requestOf(order).name,
    resend: 'rebuilt',
    otp: { replyId: 'RedeemDeposit' },
    ids: { otpPanel: 'otpmain_main_div', reference: 'refno' },
    say: texts,
    opened,
  }),
  lastCheck: ({ deposit, account }) => askMismatch('redemption', productCode(deposit), account.acctId),
  afterSignOff: requestOf,
  judge,
  // These are the screen names under which the summaries look for a sought order, so they have to
  // agree with those in SummaryPage. The balance is the one before the redemption.
  whereabouts: ({ deposit }) => ({
    screen: isFixed(deposit) ? 'UIUX_DepositSummary' : 'UIUX_RDepositSummary',
    account: keyOf(deposit),
    to: shownNumber(deposit),
    before: String(balanceOf(deposit)),
  }),
  unreferenced: true,
})
