/** The bank's own header inside a request; the bank puts its references in place of the placeholders. */
export interface MessageHeader {
  msgId: string
  cnvId: string
  extRefId: string
  bizObjId: string
  appId: string
  timestamp: Date | string
  authInfo: { brnchId?: string; usrId?: string; orgnCnt?: string; unqId?: string; flag?: string }
}
/** The same block of a reply: `rslt` is "OK" when the order was carried out. */
export interface ReplyHeader {
  readonly rslt: string
  readonly error?: readonly { readonly cd: string; readonly rsn: string }[]
}
export interface BankRequest {
  msgHdr?: MessageHeader
}

declare global {
  interface MessageHeaderOps {
    buildMsgHeader: (node: BankRequest) => void
    /** With an event number of its own: payment orders. */
    buildMsgHeaderCust: (node: BankRequest) => void
    /** For the card system. */
    buildMsgHLVUSERHeader: (node: BankRequest) => void
    generateEventId: () => string
  }
}
