import { operation } from '../common/answer'
import type { AndroidBridge } from '../contract'
import type { RunSql } from './database'

/** What reaches this phone is shown above the app: text messages go to the app while it listens, push messages always. */
type MessageBridge = Pick<AndroidBridge, 'startSMSReceiveListener' | 'stopSMSListener' | 'showPushMessages' | 'deletePushMessages'>
interface Message {
  readonly text: string
  readonly sim?: string
}

const kept = 'APPSDB'
const table = "CREATE TABLE IF NOT EXISTS tb_notifications(id INTEGER PRIMARY KEY, message VARCHAR(255), readFlag VARCHAR(1) DEFAULT 'N')"

export function messages(deviceId: string, run: RunSql): MessageBridge {
  let isListening = false
  const source = new EventSource(`../sandbox/device?device=${encodeURIComponent(deviceId)}`)
  const listen = (kind: string, receive: (message: Message) => void): void =>
    source.addEventListener(kind, (event) => {
      const message = JSON.parse((event as MessageEvent<string>).data) as Message
      showNotice(message.text)
      receive(message)
    })
  listen('sms', ({ text, sim = '1' }) => isListening && morvane.plugin.smsReceive({ message: text, subscriptionId: sim }))
  listen('push', ({ text }) => {
    morvane.plugin.notify(text, document.visibilityState === 'visible', '')
    keep(text).catch((failure: unknown) => console.warn(failure))
  })
  const keep = async (text: string): Promise<void> => {
    await run(kept, table)
    await run(kept, `INSERT INTO tb_notifications(message) VALUES ('${text.replaceAll("'", "''")}')`)
  }
  return {
    startSMSReceiveListener: () => {
      isListening = true
    },
    stopSMSListener: () => {
      isListening = false
    },
    showPushMessages: operation(async () => {
      await run(kept, table)
      return { messages: JSON.stringify(await run(kept, 'SELECT * FROM tb_notifications ORDER BY id DESC')) }
    }),
    deletePushMessages: operation(async ({ id }) => {
      await run(kept, `DELETE FROM tb_notifications WHERE id = ${Number(id) || 0}`)
      return { status: true }
    }),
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
