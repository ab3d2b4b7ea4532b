import type { AndroidBridge } from '../contract'

/** Shows the text messages that reach this phone, above the app, and hands them to it while it listens. */
export function textMessages(deviceId: string): Pick<AndroidBridge, 'startSMSReceiveListener' | 'stopSMSListener'> {
  let isListening = false
  const source = new EventSource(`../sandbox/device?device=${encodeURIComponent(deviceId)}`)
  source.addEventListener('sms', (event) => {
    const { text, sim } = JSON.parse((event as MessageEvent<string>).data) as { text: string; sim: string }
    showNotice(text)
    if (isListening) morvane.plugin.smsReceive({ message: text, subscriptionId: sim })
  })
  return {
    startSMSReceiveListener: () => {
      isListening = true
    },
    stopSMSListener: () => {
      isListening = false
    },
  }
}

function showNotice(text: string): void {
  const notice = document.createElement('div')
  notice.className = 'phone-notice'
  notice.setAttribute('role', 'status')
  notice.textContent = text
  Object.assign(notice.style, {
    position: 'fixed', insetInline: '12px', top: '12px', zIndex: '2147483647', padding: '12px 16px', borderRadius: '16px',
    background: '#1f2a30', color: '#fff', font: '14px/1.4 system-ui', boxShadow: '0 8px 24px #0005', pointerEvents: 'none',
  })
  document.body.append(notice)
  setTimeout(() => notice.remove(), 6000)
}
