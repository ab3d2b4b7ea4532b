/*
 * Supplies what is particular to paying one challan, while the shared payment flow supplies the
 * steps. An entry is checked by problemsIn and frozen into a GstOrder, and the summary lines, the
 * signed request and the confirmation are then built from that order. Since freeze passes the
 * entry as the sole challan, the later functions read the challan at place 0.
 */
import {
  formatPaise,
  isEmail,
  isMobileNumber,
  publish,
  quietly,
  readText,
  readVerdict,
  receiptStamp,
  replaceContent,
  type ReplyBody,
  type ReplyMessage,
  type ReplyText,
} from '#core'
import { ask } from '#morvane'
import { writeLines } from '../../shared/controls/kit'
import { shownMobile } from '../../shared/details/mobile'
import type { Problem } from '../../shared/orders/kit'
import type { PaymentRules } from '../../shared/payments/kit'
import { areRemarks } from '../../shared/transfers/checks'
import { judgeClearing } from '../../shared/transfers/clearing-order'
import { gapsOf, cpinvalid, leastOfRtgs, paiseOf } from '../challan'
import type { ChallanEntry, GstOrder } from '../contract'
import { backToGst } from '../exits'
import { orderBlock, type OrderEntry, orderOf, outsideWindow, signOffOf, taxOffice } from '../gst-order'
import { singlePlaces } from '../places'
import { firstOf, missing, notAgreed, oddRemarks, wrong } from '../problems'

export interface SingleEntry extends OrderEntry, ChallanEntry {
  /**
   * The CPIN typed a second time. It is compared with cpin as text, so the two must match
   * character for character.
   */
  readonly recpin: string
}

/** The fields that are still to be filled. */
const emptyFields = (entry: SingleEntry): string[] => [
  ...gapsOf(entry).map((field) => (field === 'email' ? 'emailId' : field)),
  ...(['recpin', 'remarks'] as const).filter((field) => !entry[field]),
]

function problemsIn(entry: SingleEntry): readonly Problem[] {
  const { cpin, recpin, mobile, email, remarks, mode, isAgreed } = entry
  const gaps = emptyFields(entry)
  // The conditions are worked out before firstOf is called, so each check must bear empty fields
  // too. The amount is the exception: it is turned into paise for RTGS alone, where it must reach
  // leastOfRtgs; an amount equal to that limit passes.
  const problems = firstOf(
    [gaps.length > 0, missing(gaps)],
    [!cpinvalid(cpin), wrong('POPMSG_ID_253', 'cpin', 'recpin')],
    [!isMobileNumber(mobile), wrong('POPMSG_ID_254', 'mobile')],
    [cpin !== recpin, wrong('POPMSG_ID_110', 'cpin', 'recpin')],
    [!isEmail(email), wrong('POPMSG_ID_124', 'emailId')],
    [!areRemarks(remarks), oddRemarks('remarks')],
    [mode === 'RTGS' && paiseOf(entry) < leastOfRtgs, wrong('POPMSG_ID_315', 'preferedmode', 'amount')],
  )
  // A missing agreement is added to whatever was found above, so an entry with no other problem
  // still yields one.
  return isAgreed ? problems : [...problems, notAgreed]
}

/**
 * Building the request also writes its JSON into neftFavReq, so page and request carry the same
 * order. The mobile number under GenOTP is the signed-in customer's, not the one typed for the
 * challan.
 */
function orderRequest(order: GstOrder): Record<string, object> {
  const RequestJson = orderBlock(order, order.challans[0]!)
  replaceContent('neftFavReq', JSON.stringify(RequestJson))
  return { GenOTP: { mobile: gCustomerContext.mobile, ucic: gCustomerContext.customerno }, RequestJson }
}

/** Has the bank send its confirmation to the number and the address of the challan. */
function shareConfirmation({ from, challans }: GstOrder, txnRefNo: string, reply: ReplyBody): void {
  const { mobile: mobileNo, email: emailID, amt, cpin } = challans[0]!
  const { body } = readVerdict(reply.initiateDigiOrderResponse as ReplyMessage<{ readonly txnId?: ReplyText }>)
  const shared = { mobileNo, emailID, dbtrAcctId: from.foracid, amt, txnRefNo, refNo: readText(body?.txnId), cpin }
  // Nobody waits for this answer, and the sender fields below are cleared without regard to it.
  void quietly(() => ask('ShareGSTTxn_Req', shared, { reply: 'ShareGSTTxn_Res', callId: 'sharegsttxn', async: true }))
  publish({ SENDERIFSC: '', SENDERBRANCH: '' })
}

/** One challan, typed by its CPIN. */
export const singleRules: PaymentRules<SingleEntry, GstOrder> = {
  check: problemsIn,
  coveredAt: 'amount',
  // The entry serves twice, as the order's own data and as its one challan.
  freeze: (entry) => orderOf(entry, [entry]),
  // The keys name places on the page. emailgst takes the payment mode, while the challan's address
  // goes to summ_email.
  lines: ({ amount, from, to, mode, remarks, challans }) => ({
    accbal_verify: formatPaise(amount),
    fromacc_numgst: from.foracid,
    confirmcpin: to.number,
    gstifsc: taxOffice.ifsc,
    emailgst: mode,
    remarks1: remarks,
    summ_mobile: shownMobile(challans[0]!.mobile),
    summ_email: challans[0]!.email,
    succ_comment: formatPaise(amount),
    succaccno: from.foracid,
    cpnnumber: to.number,
  }),
  completeReceipt: () => writeLines({ Date_Timesgst: receiptStamp() }),
  otpOnly: true,
  signOff: (order) =>
    signOffOf(order, {
      name: 'neftRtgsScheduler',
      // A function, so the JSON is written to the page when the body is asked for, not when the
      // sign-off is described. The name below follows the mode: RTGS gives RTGS_Res.
      body: () => orderRequest(order),
      confirmed: `${order.mode}_Res`,
      sent: 'GST_OTP_SENT',
    }),
  // The outsideWindow code gets a message of its own here; the rest of the judgement is left to
  // judgeClearing.
  judge: (reply) => judgeClearing(reply, { [outsideWindow]: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_406' } }),
  listedIn: 'UIUX_GSTReport',
  log: shareConfirmation,
  scheduled: { code: 'BA_COM_INFO', text: 'POPMSG_ID_316' },
  places: singlePlaces(lmobile),
  titles: { details: 'LIT_UIUX_GSTTransfer', otp: 'LIT_CONFIRM_PIN' },
  leave: () => backToGst('GSTTransfer'),
  endsSession: ['INVALIDCUSTOMER'],
}
