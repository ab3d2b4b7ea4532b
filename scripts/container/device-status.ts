/*
 * Sends the ids of the app and the device to the server and turns the answer into a call of one of
 * two callbacks, which the request gives by name.
 */
import type { PluginRequest } from './contract'

interface StatusOps {
  /** Asks the bank whether this device is active; the success callback gets its `activeStatus`. */
  deviceStatus: (request: PluginRequest) => void
}
declare global {
  interface MorvanePlugin extends StatusOps {}
}

interface StatusReply {
  readonly findDeviceStatus_Res?: { readonly activeStatus?: unknown }
}

export const statusOps: StatusOps = {
  deviceStatus: ({ successCallback = '', failureCallback = '' }) => {
    const { plugin, server } = morvane
    const request = { deviceStatusRequest: { appId: plugin.appId(), deviceId: plugin.getUUID() } }
    server.callServer(
      'deviceStatus_Req',
      'deviceStatus_Res',
      'N',
      JSON.stringify(request),
      'N',
      'checkDevice',
      true,
      (_callId, _interface, status, _errors, body) => {
        // A success whose body lacks the status still calls the success callback, with undefined;
        // any other status calls the failure callback with an empty text.
        if (status === 'success')
          plugin.executeCallback(successCallback, [(body as StatusReply | null)?.findDeviceStatus_Res?.activeStatus])
        else plugin.executeCallback(failureCallback, [''])
      },
    )
  },
}
