/** What the bank says of a request; "servererror" when nothing came back. */
export type ServerStatus = 'success' | 'failure' | 'servererror'
export interface ServerError {
  readonly errorCode: string
  readonly errorMessage?: string
  readonly errorDescription?: string
}
/** Called once for every request, after the call that sent it has returned. */
export type ServerCallback = (
  callId: string,
  interfaceId: string,
  status: ServerStatus,
  errors: readonly ServerError[],
  body: Record<string, unknown> | null,
) => void

export interface EnvelopeHeader {
  appId?: string | null
  sessionId?: string | null
  deviceId?: string | null
  requestKey?: string | null
  userId?: string | null
  screenId?: string
  status?: string
  source?: string
  interfaceId?: string
  os?: string | null
  origination?: string
  requestID?: string
  async?: string
  ip?: string
  imei?: string | null
  browserName?: string
  browserVersion?: string
}
export interface Envelope {
  readonly morvaneHeader: EnvelopeHeader
  readonly morvaneBody: Record<string, unknown>
}
export interface ReplyEnvelope {
  readonly errorCode?: string
  readonly morvaneHeader?: {
    readonly status: ServerStatus
    readonly requestID?: string
    readonly requestKey?: string
    readonly sessionId?: string
  }
  readonly morvaneBody?: Record<string, unknown> | null
  readonly morvaneErrors?: readonly ServerError[] | ServerError | null
}

/** A call on its way. The request is the envelope, for `sendRequest` alone the bare body. */
export type CallArguments<Request = Envelope> = [
  requestName: string,
  replyName: string,
  request: Request,
  paintReply: string,
  callId: string,
  async: boolean,
  callback?: ServerCallback,
]

interface RequestOps {
  callServer: (
    requestName: string,
    replyName: string,
    buildRequest: string,
    requestText: string,
    paintReply: string,
    callId: string,
    async: unknown,
    callback?: ServerCallback,
  ) => void
  callOperation: (operation: string, callId: string, async: unknown, callback?: ServerCallback) => void
  getHeader: (interfaceName: string, screenId: string) => EnvelopeHeader
  sendRequest: (...call: CallArguments<object>) => void
  postRequest: (...call: CallArguments) => void
  getSessionFlag: (name: string) => 'Y' | 'N'
  getOfflineSupportFlag: (name: string) => 'Y' | 'N'
  setAppSecToken: (value: string) => void
  setLoginStatus: (value: boolean) => void
  getIP: () => void
  getIPCallback: (answer: { readonly ip?: string }) => void
  getLocation: () => void
  locationCallback: (position: { readonly latitude?: number | string; readonly longitude?: number | string }) => void
}

interface ReplyOps {
  postRequestSuccess: (reply: object, ...call: CallArguments<object>) => void
  postRequestFailure: (...call: CallArguments<object>) => void
  postRequestCallBack: (status: ServerStatus, reply: object | null, ...call: CallArguments<object>) => void
  posthandleRequestCallBack: (
    status: ServerStatus,
    body: Record<string, unknown>,
    requestName: string,
    replyName: string,
    request: object,
    paintReply: string,
    callId: string,
    async: boolean,
    callback: ServerCallback | undefined,
    errors: readonly ServerError[],
  ) => void
  updateResponse: (body?: object) => void
  storeResponse: (body: Record<string, unknown>) => void
  getResponse: () => Record<string, unknown>
  loadResponse: () => void
  sessionTimeoutCallback: () => void
}

export interface NonceAnswer {
  readonly uniqueId?: string
  readonly serverNonce?: string
}
interface OnlineLogin {
  readonly callBack: (answer: { readonly loginStatus: boolean; readonly uniqueOfflineId?: string }) => void
  readonly uniqueOfflineId: string
  readonly interfaceId: string
}
/** A call as a record. */
export interface CallRecord<Request, Callback> {
  readonly preqinterfaceid: string
  readonly prespinterfaceid: string
  readonly preqstr: Request
  readonly ppaintresp: string
  readonly pcallid: string
  readonly pasync: boolean
  readonly pcallback: Callback
}
export type HeldCall = CallRecord<Envelope, ServerCallback | undefined>
interface HeldCallOps {
  fnServerAvailable: (...call: CallArguments) => void
  postfnServerAvailable: (...call: CallArguments) => void
  postfnServerAvailableCB: (answer: NonceAnswer) => void
  postfnServerAvailableFailureCB: (answer?: NonceAnswer) => void
  postLoginOnlineCallBack: OnlineLogin['callBack']
  tankOfflineData: (id: string) => void
  oflineParamObject: (id: string) => HeldCall | undefined
}

interface ServerState {
  /** Calls in flight. */
  serverCallCounter: number
  /** "Y" once the container holds a nonce. */
  appSecToken: string
  loginStatus: boolean | ''
  callStackCount: Record<string, number>
  offlineData: Record<string, HeldCall>
  offlineId: string
}

interface CorrectionOps {
  correctRequest: (name: string, body: Record<string, unknown>) => void
  correctReqNode: (
    renames: boolean,
    aliases: boolean,
    name: string,
    parent: Record<string, unknown>,
    node: object,
    nodeName: string,
  ) => boolean
  renameNode: (parent: Record<string, unknown>, node: object, oldName: string, newName: string) => object
  correctResponse: (replyName: string, body: Record<string, unknown>) => void
  correctResNode: (
    replyName: string,
    parent: Record<string, unknown>,
    node: object,
    nodeName: string,
    path: string,
  ) => void
  convertToMultiRecord: (body: Record<string, unknown>) => void
  convertNodeToMultiRecord: (parent: Record<string, unknown>, node: object, nodeName: string) => boolean
}

/** Asked around every request; each is optional. */
interface RequestHooks {
  preGetHeader?: (interfaceId: string, screenId: string) => unknown
  postGetHeader?: (header: EnvelopeHeader) => EnvelopeHeader
  preBuildData?: () => unknown
  postBuildData?: () => unknown
  preRequestCall?: () => unknown
  preUpdateResponse?: () => unknown
  postUpdateResponse?: () => unknown
  preLoadData?: () => unknown
  postLoadData?: () => unknown
  sessionerror?: () => unknown
  /** Signs the customer in for a call that is held back, then calls back. */
  loginOnline?: (request: OnlineLogin) => unknown
}

/** Where requests of interfaces with offline support are kept when they do not go through. */
interface UnsentRequests {
  requestLeaves?: (call: CallArguments<object>) => void
  /** Hears of every reply, also of one that no callback gets; of none where the container refused to send. */
  replyCame?: (status: ServerStatus, reply: ReplyEnvelope | null, call: CallArguments<object>) => void
  /** Answers whether the store has taken a call without reply; it then calls the callback itself. */
  takesUnanswered?: (call: CallArguments<object>) => boolean
}

declare global {
  interface MorvaneServer extends RequestOps, ReplyOps, HeldCallOps, ServerState, CorrectionOps {}
  interface MorvaneApp extends RequestHooks {}
  interface MorvaneOffline extends UnsentRequests {}
  interface MorvaneUtil {
    /** The service type of the interface behind a name: "DATABASE", "SOAP", …; "" for an unknown one. */
    getIfaceType: (name: string) => string
  }
  interface MorvaneData {
    lattitude: number | string
    longitude: number | string
  }
  interface MorvaneIso {
    convertRequest?: (requestName: string, body: Record<string, unknown>) => void
    convertResponse?: (replyName: string, body: Record<string, unknown>) => void
  }
  /**
   * What the bank's interfaces take and answer. Each feature adds its own:
   *
   *     declare global { interface BankInterfaces { GenOTP: { request: …; reply: … } } }
   */
  interface BankInterfaces {}
}
