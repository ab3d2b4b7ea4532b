import type { ServerCallback } from '../contract'
import { postService } from '../service'
import type { Privileges } from './contract'

export const fetchPrivilegeDetails: MorvaneServer['fetchPrivilegeDetails'] = (
  screens,
  interfaces,
  controls,
  callback,
) => {
  const { server, data } = morvane
  const header = server.getHeader('morvaneFetchPrivilegeService', data.scrid)
  const authorizationRequest = { appId: header.appId, userId: header.userId, screens, interfaces, controls }
  const name = 'FetchPrivileges'
  postService({ header, body: { authorizationRequest }, request: name, reply: name, callId: name }, callback)
}

interface Asked {
  readonly morvaneBody: {
    readonly authorizationRequest: Record<'screens' | 'interfaces' | 'controls', string | number>
  }
}
/** Takes the modes that were asked for and the lists that came. */
export function readPrivileges(request: object | string, body: object): Privileges {
  const { screens, interfaces, controls } = ((typeof request === 'string' ? JSON.parse(request) : request) as Asked)
    .morvaneBody.authorizationRequest
  const lists = (body as { authorizationResponse?: Partial<Privileges> }).authorizationResponse
  return {
    screensalwdordisalowd: screens,
    screens: lists?.screens ?? [],
    interfacesalwdordisalowd: interfaces,
    interfaces: lists?.interfaces ?? [],
    controlsalwdordisalowd: controls,
    controls: lists?.controls ?? [],
  }
}

const entries = (ids: string, key: string): object[] => ids.split(',').map((id) => ({ [key]: id }))
const askAbout = (request: string, body: object, callback?: ServerCallback): void =>
  morvane.server.callServer(request, '', 'N', JSON.stringify(body), 'N', '', false, callback)

export const interfaceAuthorization: MorvaneServer['interfaceAuthorization'] = (interfaces, callback) =>
  askAbout('morvaneInterfaceAuthRequest', { authRequest: { interfaces: entries(interfaces, 'interfaceId') } }, callback)

export const screenAuthorization: MorvaneServer['screenAuthorization'] = (screens, userId, callback) =>
  askAbout('morvaneScreenAuthRequest', { userId, authRequest: { screens: entries(screens, 'screenId') } }, callback)
