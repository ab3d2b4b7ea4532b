/*
 * Gives the shape of a payment order and builds the two replies to it, accepted or rejected.
 */
import type { Row } from './lists'
import { ok, refused } from '../wire'

/** The order that every transfer but an IMPS travels as, and its results. */
export interface PaymentOrder {
  readonly initiateDigiOrderRequest: { readonly msgBdy: { readonly initiateOrderReq: Row } }
}
/**
 * Split at runs of white space because the text wraps: splitting at single spaces would leave
 * empty names in the list.
 */
export const sameBankFields = `txnId dbtrAcctId cdtrAcctId dbtrNm acctNm amt ccy txnTp pmtMd pmtDesc pmtTyp cstId onDt
  finInstnId lmt acctTp brnchNm brnchAddr bnkNm preventiveFRMReq`.split(/\s+/)

export const done = (txnId: string): object => ({
  initiateDigiOrderResponse: { msgHdr: ok, msgBdy: { sts: 'ACPT', txnId, chnlTxnId: txnId } },
})
export const declined = (cd: string, rsn: string): object => ({
  initiateDigiOrderResponse: { msgHdr: refused(cd, rsn), msgBdy: { sts: 'RJCT' } },
})
