import { askHook, callHook, guard } from '../names/guard'
import type { EnvelopeHeader } from './contract'

export function getHeader(interfaceName: string, screenId: string): EnvelopeHeader {
  const { server, user } = morvane
  if (user.trackLocation === 'Y') server.getLocation()
  const interfaceId = interfaceName.replace(/_Re[qs]$/, '')
  let header: EnvelopeHeader = {}
  if (askHook('preGetHeader', interfaceId, screenId)) {
    server.getIP()
    header = standardHeader(interfaceId, screenId)
  }
  return (callHook('postGetHeader', header) as EnvelopeHeader | undefined) ?? header
}

function standardHeader(interfaceId: string, screenId: string): EnvelopeHeader {
  const { plugin, user } = morvane
  return {
    appId: plugin.appId(),
    sessionId: plugin.retrieve('SERVER.SESSIONID'),
    deviceId: plugin.deviceId(),
    requestKey: plugin.retrieve('SERVER.REQUESTKEY'),
    userId: plugin.retrieve('USERID'),
    screenId,
    status: 'success',
    source: 'MORVANE',
    interfaceId,
    os: plugin.retrieve('PLUGIN.OS'),
    origination: user.origination,
  }
}

/** Both answers come later: a header carries what an earlier one said. */
export const whereabouts = {
  getIP: () =>
    guard('Address of the device', () =>
      morvane.plugin.getIP({ successCallback: 'morvane.server.getIPCallback', failureCallback: '' }),
    ),
  getIPCallback: ({ ip }) => {
    morvane.user.origination = ip ?? ''
  },
  getLocation: () =>
    guard('Position of the device', () =>
      morvane.plugin.getLocation({ successCallback: 'morvane.server.locationCallback', failureCallback: '' }),
    ),
  locationCallback: ({ latitude, longitude }) => {
    const isKnown = Boolean(latitude) && Boolean(longitude)
    Object.assign(morvane.data, { lattitude: isKnown ? latitude : '', longitude: isKnown ? longitude : '' })
  },
} satisfies Partial<MorvaneServer>
