/*
 * Listens to the server's event stream for this device, shows each message as a notice and passes
 * it to the app. Push messages are also written to a table in the phone's database, from which the
 * app can list and delete them. Text messages are not stored there, and the app hears them only if
 * it has started listening and not stopped since.
 */
import { operation } from '../common/answer'
import type { AndroidBridge } from '../contract'
import type { RunSql } from './database'
import type { Phone } from './state'

/**
 * What reaches this phone is shown above the app: text messages go to the app while it listens, push messages always.
 */
type MessageBridge = Pick<
  AndroidBridge,
  'startSMSReceiveListener' | 'stopSMSListener' | 'showPushMessages' | 'deletePushMessages'
>
interface Message {
  readonly text: string
  readonly sim?: string
}

const kept = 'APPSDB'
const table =
  'CREATE TABLE IF NOT EXISTS tb_notifications' +
  "(id INTEGER PRIMARY KEY, message VARCHAR(255), readFlag VARCHAR(1) DEFAULT 'N')"

/** The app may listen for so long; then the phone tells it that no message came. */
const listeningTime = 300_000

export function messages({ state }: Phone, deviceId: string, run: RunSql): MessageBridge {
  // The timer's id is also the flag that the app listens, so `stop` has to reset the variable as
  // well as clear the timer.
  let listening: ReturnType<typeof setTimeout> | undefined
  const stop = (): void => {
    clearTimeout(listening)
    listening = undefined
  }
  const hear = (message: string, subscriptionId?: number): unknown =>
    listening && morvane.plugin.smsReceive({ message, subscriptionId })
  const source = new EventSource(`/sandbox/device?device=${encodeURIComponent(deviceId)}`)
  const listen = (kind: string, receive: (message: Message) => void): void =>
    source.addEventListener(kind, (event) => receive(JSON.parse((event as MessageEvent<string>).data) as Message))
  // A message that names no card is counted for the first one if present, otherwise for the
  // second.
  listen('sms', ({ text, sim = state.sim1 ? '1' : '2' }) => {
    // Without a SIM card no text message arrives.
    if (!state.sim1 && !state.sim2) return
    showNotice(text)
    hear(text, Number(sim))
  })
  listen('push', ({ text }) => {
    showNotice(text)
    morvane.plugin.notify(text, document.visibilityState === 'visible', '')
    // The app has been notified by now, so a failure to store the message is only logged.
    keep(text).catch((failure: unknown) => console.warn(failure))
  })
  const keep = async (text: string): Promise<void> => {
    // Writing, listing and deleting each create the table first, because any of them may be the
    // first to touch the database.
    await run(kept, table)
    // Doubled quotes keep the text inside its SQL literal: `It's due` is written as `It''s due`.
    await run(kept, `INSERT INTO tb_notifications(message) VALUES ('${text.replaceAll("'", "''")}')`)
  }
  return {
    startSMSReceiveListener: () => {
      // A repeated start drops the running timer, so the full five minutes count again.
      stop()
      listening = setTimeout(() => hear('TIMEOUT'), listeningTime)
    },
    stopSMSListener: stop,
    showPushMessages: operation(async () => {
      await run(kept, table)
      return { messages: JSON.stringify(await run(kept, 'SELECT * FROM tb_notifications ORDER BY id DESC')) }
    }),
    deletePushMessages: operation(async ({ id }) => {
      // An id that is no number becomes 0, which keeps the statement well formed.
      await run(kept, `DELETE FROM tb_notifications WHERE id = ${Number(id) || 0}`)
      return { status: true }
    }),
  }
}

function showNotice(text: string): void {
  const notice = document.createElement('div')
  notice.className = 'phone-notice'
  notice.setAttribute('role', 'status')
  // Set as text, so markup in a message is shown as it was written.
  notice.textContent = text
  Object.assign(notice.style, {
    position: 'fixed',
    insetInline: '12px',
    top: '12px',
    zIndex: '2147483647',
    padding: '12px 16px',
    borderRadius: '16px',
    background: '#1f2a30',
    color: '#fff',
    font: '14px/1.4 system-ui',
    boxShadow: '0 8px 24px #0005',
    pointerEvents: 'none',
  })
  document.body.append(notice)
  setTimeout(() => notice.remove(), 6000)
}
