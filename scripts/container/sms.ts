/** Text messages: the container hands them over one by one while it listens. */
interface SmsOps {
  startSMSListener: () => void
  stopSMSListener: () => void
  /** Called by the container; either part may be missing. */
  smsReceive: (record: { readonly message?: string; readonly subscriptionId?: string }) => void
}
declare global {
  interface MorvanePlugin extends SmsOps {}
}

export const smsOps: SmsOps = {
  startSMSListener: () => Android.startSMSReceiveListener(),
  stopSMSListener: () => Android.stopSMSListener(),
  smsReceive: ({ message, subscriptionId }) => morvane.app.smsReceive(message || '', subscriptionId || ''),
}
