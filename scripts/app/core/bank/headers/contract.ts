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
export interface BankRequest {
  msgHdr?: MessageHeader
}

interface MessageHeaderOps {
  buildMsgHeader: (node: BankRequest) => void
  /** With an event number of its own: payment orders. */
  buildMsgHeaderCust: (node: BankRequest) => void
  /** For the card system. */
  buildMsgHLVUSERHeader: (node: BankRequest) => void
  buildDocMsgHeader: (node: BankRequest) => void
  generateEventId: () => string
  /** Adds the time of the order as `tranDate`. */
  buildDateReq: <Fields extends object>(record?: Fields) => Fields & { tranDate: string }
}
interface ClientFieldOps {
  IPSuccess: (answer: { readonly ip?: string }) => void
  IPFailure: (answer: unknown) => void
}

declare global {
  interface MorvaneApp extends MessageHeaderOps, ClientFieldOps {}
  interface PageGlobals {
    getAndriodIP: () => void
  }
  var getAndriodIP: PageGlobals['getAndriodIP']
  /** The device's address as it was last reported. */
  var MobileIp: string | undefined
}
