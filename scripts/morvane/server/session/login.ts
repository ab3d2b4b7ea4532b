import { guardHandler } from '../../names/guard'
import type { ServerCallback } from '../contract'
import { postService } from '../service'

const start =
  (relogin: 'N' | 'Y'): MorvaneServer['login'] =>
  (userId, pin, callback, isBiometric) => {
    const { server, plugin } = morvane
    Object.assign(server, { loginCB: callback, relogin })
    plugin.store('USERID', userId)
    server.loginProcess(userId, pin, relogin, callback, isBiometric)
  }
export const login = start('N')
export const reLogin = start('Y')

export function otp_cb(userId: string, pin: string): void {
  const { server } = morvane
  server.loginProcess(userId, pin, server.relogin, server.loginCB)
}

export const loginProcess: MorvaneServer['loginProcess'] = (userId, pin, prelogin, callback, isBiometric) => {
  const { server, plugin } = morvane
  const interfaceId = prelogin === 'Y' ? 'morvaneReLoginRequest' : 'morvaneAuthenticationRequest'
  const loginRequest = {
    requestKey: plugin.retrieve('SERVER.REQUESTKEY'),
    hashKey1: plugin.hashKey1(),
    hashKey2: plugin.hashKey2(),
    deviceId: plugin.deviceId(),
    userId,
    pin,
    interfaceId,
    sysDate: plugin.retrieve('PLUGIN.LOGINTIMESTAMP'),
    appId: plugin.appId(),
    ...(isBiometric && { isBiometric }),
  }
  postService(
    {
      header: server.getHeader(interfaceId, 'login'),
      body: { loginRequest },
      request: 'Login',
      reply: 'Login_Res',
      callId: 'Login',
    },
    callback ?? server.loginFinished,
  )
}

interface LoginReply {
  readonly loginResponse?: { readonly status?: unknown } & Readonly<Record<string, unknown>>
}
/** The bank's word on a login: "true" when the customer is in. */
export const loginVerdict = (body: LoginReply | null): string => String(body?.loginResponse?.status ?? 'false')

export const loginProcessCallBack: ServerCallback = (...reply) => {
  const { server, plugin } = morvane
  const [, , status, errors, body] = reply
  if (status === 'servererror') return showFirst(errors)
  const verdict = loginVerdict(body)
  server.loginStatus = verdict === 'true'
  plugin.store('loginStatus', verdict)
  plugin.store('SERVER.CANPROCEED', verdict)
  guardHandler('Login callback', () => server.loginCallBackUserFucntion?.(...reply))
}

const userFields = {
  userId: 'id',
  userName: 'name',
  extIdentifier: 'extIdentifier',
  profilePic: 'profilePic',
  lastLogin: 'lastLogin',
} as const

export function populateUserPreferences(body: LoginReply | null): void {
  const details = body?.loginResponse
  for (const [field, property] of Object.entries(userFields)) {
    const value = details?.[field]
    if (!morvane.util.isNull(value)) morvane.user[property] = String(value)
  }
}

/** A failure may come with a code of the container. */
export function showFirst(errors: unknown): void {
  const code = (errors as readonly { errorCode?: string }[] | undefined)?.[0]?.errorCode
  if (code) morvane.util.displayMessage(code, morvane.util.displayMessageCallBack)
}
