export type ServerStatus = 'success' | 'failure' | 'servererror'
export interface ServerError {
  readonly errorCode: string
  readonly errorMessage?: string
  readonly errorDescription?: string
}
/** Called once for every request, after the call that sent it has returned. */
export type ServerCallback = (
  callId: string, interfaceId: string, status: ServerStatus, errors: readonly ServerError[], body: Record<string, unknown> | null,
) => void

export interface EnvelopeHeader {
  appId?: string | null; sessionId?: string | null; deviceId?: string | null; requestKey?: string | null; userId?: string | null
  screenId?: string; status?: string; source?: string; interfaceId?: string; os?: string | null; origination?: string
  requestID?: string; async?: string
  ip?: string; imei?: string | null; browserName?: string; browserVersion?: string
}
export interface Envelope {
  readonly morvaneHeader: EnvelopeHeader
  readonly morvaneBody: Record<string, unknown>
}

type Post = (
  requestName: string, replyName: string, request: object, paintReply: string, callId: string, async: boolean, callback?: ServerCallback,
) => void

interface RequestOps {
  callServer: (
    requestName: string, replyName: string, buildRequest: string, requestText: string, paintReply: string,
    callId: string, async: unknown, callback?: ServerCallback,
  ) => void
  callOperation: (operation: string, callId: string, async: unknown, callback?: ServerCallback) => void
  getHeader: (interfaceName: string, screenId: string) => EnvelopeHeader
  sendRequest: Post
  postRequest: Post
}

interface ReplyOps {
  postRequestSuccess: (reply: Record<string, unknown>, ...call: Parameters<Post>) => void
  postRequestFailure: Post
  posthandleRequestCallBack: (
    status: ServerStatus, body: Record<string, unknown>, requestName: string, replyName: string, request: object, paintReply: string,
    callId: string, async: boolean, callback: ServerCallback | undefined, errors: readonly ServerError[],
  ) => void
  updateResponse: (body?: object) => void
  storeResponse: (body: Record<string, unknown>) => void
  getResponse: () => Record<string, unknown>
  loadResponse: () => void
  sessionTimeoutCallback: () => void
}

interface ServerState {
  serverCallCounter: number
  appSecToken: string
  loginStatus: boolean | ''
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
}

declare global {
  interface MorvaneServer extends RequestOps, ReplyOps, ServerState {}
  interface MorvaneApp extends RequestHooks {}
  /**
   * What the bank's interfaces take and answer. Each feature adds its own:
   *
   *     declare global { interface BankInterfaces { GenOTP: { request: …; reply: … } } }
   */
  interface BankInterfaces {}
}
declare global {
  interface MorvaneUtil {
    /** Whether the customer may open the screen; asked only where privileges are on. */
    accessScreen: (screen: string) => boolean
    applyPreviliges: () => void
    initLog: (level: string) => void
  }
}
