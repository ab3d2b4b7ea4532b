import { callHook } from '../morvane/names/guard'

/** What the container calls on its own: the device received, turned or was pressed. */
interface DeviceEvents {
  startSMSListener: () => void
  stopSMSListener: () => void
  /** A text message came while the app listens; either part may be missing. */
  smsReceive: (record: { readonly message?: string; readonly subscriptionId?: number | string }) => void
  /** A push message came. While the app is in use the customer is asked before it opens anything. */
  notify: (pushMessage: unknown, applicationStatus: unknown, param?: unknown) => void
  setDeviceOrientation: (orientation: string) => void
}
declare global {
  interface MorvanePlugin extends DeviceEvents {}
  interface MorvaneApp {
    onNotification?: (pushMessage: unknown, param?: unknown) => void
  }
}

export const deviceEvents: DeviceEvents = {
  startSMSListener: () => Android.startSMSReceiveListener(),
  stopSMSListener: () => Android.stopSMSListener(),
  smsReceive: ({ message, subscriptionId }) => morvane.app.smsReceive(message || '', String(subscriptionId ?? '')),
  notify: (pushMessage, applicationStatus, param) => {
    const open = (): void => void callHook('onNotification', pushMessage, param)
    if (applicationStatus) morvane.util.displayMessage('MRV-CNT-225', (answer?: unknown) => answer === true && open())
    else open()
  },
  setDeviceOrientation: (orientation) => {
    morvane.data.orientation = orientation
  },
}
