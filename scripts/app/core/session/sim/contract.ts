/** What an Android phone says of its SIM cards. */
export interface SimReply {
  readonly 'SIM1-Subscription ID'?: number | string
  readonly 'SIM1-ID'?: string
  readonly 'SIM2-Subscription ID'?: number | string
  readonly 'SIM2-ID'?: string
}

interface SimOps {
  /** Asks an Android phone for its SIM cards; other devices tell nothing of them. */
  simbinding: () => void
  SimID: () => void
  successCB: (reply: SimReply) => void
  failureCB: (reply?: unknown) => void
  getCamera: () => void
  /** The camera's answer changes nothing: whoever needs a picture asks for it. */
  cameraAnswered: (reply?: unknown) => void
}
declare global {
  interface MorvaneApp extends SimOps {}
  interface ContentKeys {
    simDeatils: SimReply
  }
  var sid1: number | string | undefined
  var sid2: number | string | undefined
  var simId1: string | undefined
  var simId2: string | undefined
  /** Whether the customer can be bound to a SIM card of this phone. */
  var simbindingflag: boolean
  /** Set by the pages that read the OTP message: it came on a SIM card of this phone, and on which. */
  var isSimPresent: boolean
  var regSimSubid: string | undefined
  var fromLogin: boolean
}
