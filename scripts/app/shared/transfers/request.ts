/*
 * Builds the JSON that a transfer sends to the bank, and the form in which a favourite keeps it.
 * Both go through orderBlock, which wraps the body from the rules in the bank's header; they
 * differ in the extra fields passed to it. A request adds the record for the fraud watch, a
 * favourite adds what it displays. The customer's data comes from the global gCustomerContext.
 */
import { type BankRequest, type Factor, mailAddress, paymentRecord, plainPaise, readPaise } from '#core'
import type { CreditSide, Favourite, OrderForm, PayeeSide, Sides, Transfer, TransferRules } from './contract'

/** The bank's own code in an order. */
export const ownBankCode = 'HLVN0000001'

interface SameBankFields {
  readonly acctNm: string
  readonly finInstnId: string
  readonly brnchNm: string
  readonly brnchAddr: string
}
/** The order of a transfer that stays within the bank. */
export function sameBankOrder(
  { from, to, amount, remarks }: Sides & Pick<Transfer, 'amount' | 'remarks'>,
  { acctNm, finInstnId, brnchNm, brnchAddr }: SameBankFields,
  more: object,
): object {
  // The same figure is sent twice, as the amount and as lmt; the fields in `more` come last and
  // can replace any field of the order.
  const amt = plainPaise(amount)
  return {
    initiateOrderReq: {
      txnId: 'UNIQUE_TXN_REF_NO',
      dbtrAcctId: from.foracid,
      cdtrAcctId: to.account,
      dbtrNm: gCustomerContext.name,
      acctNm,
      amt,
      ccy: 'INR',
      txnTp: '3',
      pmtMd: 'NON_RECURRING',
      pmtDesc: remarks,
      pmtTyp: 'BANK',
      cstId: '1',
      onDt: 'TXN_DATE',
      finInstnId,
      lmt: amt,
      acctTp: '10',
      brnchNm,
      brnchAddr,
      bnkNm: 'Halvern',
      ...more,
    },
  }
}

/** By these the bank knows a registered payee, and since when. */
export const payeeIds = ({ id = '', createdTs = '' }: PayeeSide): object => ({ benId: id, benCrtdTS: createdTs })

/** The order under its name, with the bank's header behind its body. */
function orderBlock<To extends CreditSide>(
  form: OrderForm<To>,
  transfer: Transfer<To>,
  factor: Factor,
  more: object,
): Record<string, object> {
  // The body comes first, then a header is built onto the same object. An appId can only be set
  // after that, because it is written into the finished msgHdr.
  const order: BankRequest & { msgBdy: object } = { msgBdy: form.body(transfer, more) }
  if (form.numbered(factor)) morvane.app.buildMsgHeaderCust(order)
  else morvane.app.buildMsgHeader(order)
  if (form.appId) Object.assign(order.msgHdr!, { appId: form.appId() })
  return { [form.name]: order }
}

function watched<To extends CreditSide>({ road, watched: more }: OrderForm<To>, transfer: Transfer<To>): object {
  // Without a road the order has no fraud-watch record at all.
  if (!road) return {}
  const { from, to, amount, senderIfsc: ifsc } = transfer
  // A balance that cannot be read is reported as 0, and an empty IFSC is left out rather than sent
  // blank.
  const payer = { account: from.foracid, available: readPaise(from.avlBal) ?? 0, ...(ifsc && { ifsc }) }
  return { preventiveFRMReq: { ...paymentRecord({ road, amount, from: payer, to }), ...more?.(transfer) } }
}

/** The order together with its request for an OTP. A sign-off by MPIN or face carries the order alone. */
export function transferRequest<To extends CreditSide>(
  { order }: TransferRules<To>,
  transfer: Transfer<To>,
  factor: Factor,
): Record<string, object> {
  const { customerno, mobile } = gCustomerContext
  // What the rules add for the payee is spread last into both halves, so it wins over the general
  // fields of the same name.
  const beside = order.payee(transfer, factor)
  return {
    GenOTP: {
      mobile,
      emailid: mailAddress(),
      ...order.afterAddresses,
      CustomerGroup: 'customer',
      ucic: customerno,
      custucic: customerno,
      ...beside.GenOTP,
    },
    RequestJson: { ...orderBlock(order, transfer, factor, watched(order, transfer)), ...beside.RequestJson },
  }
}

/** The order as a favourite keeps it. */
export const favouriteOrder = <To extends CreditSide>(
  { order, favourite }: TransferRules<To>,
  transfer: Transfer<To>,
  factor: Factor,
): string =>
  JSON.stringify({
    ...orderBlock(order, transfer, factor, favourite.display(transfer)),
    ...favourite.beside?.(transfer, factor),
  })

/**
 * `scrjson` must already be JSON text: Receipt passes the order as it was kept when it was sent,
 * not one built anew.
 */
export const favouriteOf = <To extends CreditSide>(
  { favourite }: TransferRules<To>,
  transfer: Transfer<To>,
  nickname: string,
  scrjson: string,
): Favourite => ({
  txntype: favourite.txntype(transfer),
  nickname,
  scrid: favourite.scrid,
  userid: gCustomerContext.customerno,
  scrjson,
})
