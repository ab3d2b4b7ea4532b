/*
 * Builds the debit that pays a premium, describes how it is signed off by OTP, and judges the
 * bank's reply. The sign-off rules call back for a request, which first leaves a copy of the order
 * for other screens and then assembles the body with the fraud watch's data inside. Whether the
 * application names a collection account decides if the premium is divided, and that choice runs
 * through the watched amounts, the kept copy and the commission entry. Replies are read through
 * one list of errors, whose first entry matters most.
 */
import {
  type BankRequest,
  mailAddress,
  messageText,
  paymentRecord,
  publish,
  readList,
  readPaise,
  readText,
  type Refusals,
  replaceContent,
  type ReplyBody,
  type ReplyList,
  type ReplyText,
  type SignOffRules,
  unknownCustomer,
} from '#core'
import type { Verdict } from '../../shared/orders/kit'
import { judgeOrder, sameBankOrder } from '../../shared/transfers/kit'
import type { Application, SchemeRules } from './contract'
import { placesOf } from './places'

/**
 * Takes out the grouping commas and leaves the rest as written: "1,234.50" becomes "1234.50".
 */
const ungrouped = (amount: string): string => amount.replaceAll(',', '')

/** The bank splits the premium between the insurer and its own commission, unless an account collects all of it. */
const isDivided = ({ collectionAccount }: Application): boolean => collectionAccount === ''
/** What leaves the account for the insurer. */
const transferred = (application: Application): string =>
  isDivided(application) ? application.premium.premiumTransfer : application.premium.premium

/** What the fraud watch is told. */
function watchedPremium(application: Application): object {
  // With a premium of 1,000.00 split into 900.00 and 100.00, a divided payment reports 900.00 as
  // its amount and 100.00 as avgTxnAmt. With a collection account both come from the full
  // 1,000.00, while txnAmt stays 900.00.
  const { id, account, premium } = application
  return {
    ...paymentRecord({
      road: 'insurance premium',
      amount: readPaise(transferred(application)) ?? 0,
      from: { account: account.acctId, available: readPaise(account.avlBal) ?? 0 },
      to: { account: '', name: gCustomerContext.name },
    }),
    avgTxnAmt: isDivided(application) ? premium.commissionTransfer : ungrouped(premium.premium),
    txnAmt: ungrouped(premium.premiumTransfer),
    ApplicationId: id,
  }
}

/**
 * The extra fields are spread last, so they win over the amount, type and limit set here. The full
 * premium is ordered even when it is divided; the split travels beside the order as the commission
 * account.
 */
function paymentOrder({ scheme, txnTp }: SchemeRules, application: Application, more: object): object {
  const { id, account, collectionAccount } = application
  const { premium } = application.premium
  const { name } = gCustomerContext
  const order: BankRequest & { msgBdy: object } = {
    msgBdy: sameBankOrder(
      {
        from: { foracid: account.acctId },
        to: { account: collectionAccount },
        amount: readPaise(premium) ?? 0,
        remarks: `${id}/${name}/${scheme}`,
      },
      { acctNm: name, finInstnId: '1', brnchNm: readText(account.brnchNm), brnchAddr: '' },
      // The premium goes back as the bank wrote it.
      { amt: premium, txnTp, lmt: premium, ...more },
    ),
  }
  // The return value is not used, so whatever this adds has to be written onto the order itself.
  morvane.app.buildMsgHeaderCust(order)
  return { initiateDigiOrderRequest: order }
}

function debitRequest(rules: SchemeRules, application: Application): ReplyBody {
  const { customerno: ucic, mobile } = gCustomerContext
  const commissionAccount = { cdtrAcctId: '', txnAmt: ungrouped(application.premium.commissionTransfer) }
  return {
    GenOTP: {
      mobile,
      emailid: mailAddress(),
      CustomerGroup: 'customer',
      ucic,
      custucic: ucic,
      benId: '',
      benCrtdTS: '',
    },
    ApplicationId: application.id,
    limitCheck: false,
    RequestJson: {
      ...paymentOrder(rules, application, { preventiveFRMReq: watchedPremium(application) }),
      ...(isDivided(application) && { commissionAccount }),
    },
  }
}

/** Other screens know the last order by these names; nothing here reads them. */
function keepOrder(rules: SchemeRules, application: Application): void {
  // Built separately from the order that is sent, with blank addresses in place of the fraud
  // watch's data.
  const order = paymentOrder(rules, application, { fromAccAddress: '', toAccAddress: '' })
  replaceContent('OATFavReq', JSON.stringify(order))
  publish({
    ReqBackup: {
      fromAccount: application.account.acctId,
      ToAccount: '',
      Balance: '',
      BankAdd: '',
      Txnamount: transferred(application),
      Commemnt: 'PremiumAmount',
    },
  })
}

const inItsWords = { code: 'BA-COM-ERROR' } as const
const beyondLimit = { code: 'FT_INTRA_ERR1-ERROR-GENERIC' } as const

/**
 * The scheme decides through countsWait whether an OTPTIME refusal is marked with a wait. Entries
 * written after the spread replace shared ones of the same key.
 */
const refusedRequest = (wait: boolean): Refusals => ({
  ...unknownCustomer,
  'LIMIT-EXD': beyondLimit,
  OTPTIME: { ...inItsWords, wait },
  '': { code: 'FT-IMPS-OTPERR-001', text: 'FT-GEN-OTP-FAIL' },
  other: inItsWords,
})
const refusedCheck: Refusals = {
  ...unknownCustomer,
  'LIMIT - EXD': beyondLimit,
  'SMS-FAILED': { code: 'FT_OAT_ERR1-ERROR-001' },
  OTPTIME: { code: 'Halv-NEFT-Error-001' },
}

/** A premium is signed off by OTP, however the customer has signed in. */
export function premiumSignOff(rules: SchemeRules, application: Application): SignOffRules {
  // One name serves for the request and its reply, such as PMJJBYTransferOwn.
  const name = `${rules.scheme}TransferOwn`
  return {
    factor: () => 'otp',
    request: () => {
      // This runs whenever a request is built, so the copy for other screens follows the latest
      // one.
      keepOrder(rules, application)
      return {
        name,
        reply: name,
        callId: 'server',
        async: false,
        paint: true,
        body: debitRequest(rules, application),
      }
    },
    carried: true,
    otp: { replyId: 'IntraTransfer_Res', passes: ['True', 'P', ''] },
    resend: 'rebuilt',
    say: { expired: { code: 'FT-OTP-EXP' }, refusedRequest: refusedRequest(rules.countsWait), refusedCheck },
    ids: { otpPanel: `${placesOf(rules.scheme, lmobile).otp}_main_div`, reference: 'refno' },
  }
}

type OrderError = Readonly<Partial<Record<'cd' | 'rsn', ReplyText>>>
interface OrderReply {
  readonly initiateDigiOrderResponse?: { readonly msgHdr?: { readonly error?: ReplyList<OrderError> } }
}
/**
 * The default lets isDeclined ask before there is a reply.
 */
const errorsOf = (reply: OrderReply = {}): readonly OrderError[] =>
  readList(reply.initiateDigiOrderResponse?.msgHdr?.error)

/**
 * Shared by isDeclined and the table in judgePremium, so that both recognise the same refusal.
 */
const fraudCode = 'ESB-FRM-001'
/** The fraud watch has said no: the customer may try again. */
export const isDeclined = (reply?: ReplyBody): boolean => errorsOf(reply)[0]?.cd === fraudCode

/**
 * Leaving after a refusal is up to the scheme, and only for the credit override and for reasons
 * not listed. A fraud refusal or identical accounts carry no such flag.
 */
export function judgePremium({ leavesWhenRefused: leave }: SchemeRules, reply: ReplyBody): Verdict {
  const verdict = judgeOrder(({ txnId }) => txnId, {
    [fraudCode]: inItsWords,
    'Account has Credit Override status.': { ...inItsWords, text: 'POPMSG_ID_402', leave },
    'Debit and Credit accounts cannot be same': { ...inItsWords, text: 'POPMSG_ID_54' },
    other: { ...inItsWords, leave },
  })(reply)
  const [first, second] = errorsOf(reply)
  // Only a refusal that opens with "Backend error" and has a readable second reason gets the
  // combined notice; otherwise the verdict stands as judged.
  if (verdict.outcome !== 'refused' || first?.rsn !== 'Backend error' || !readText(second?.rsn)) return verdict
  return { ...verdict, notice: { ...inItsWords, detail: `Backend error/${messageText('POPMSG_ID_403')}` } }
}
