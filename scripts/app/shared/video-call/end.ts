import { guard } from '#morvane'

const lastWords = ['call_ended', 'call_failed']
const typeOf = (data: unknown): unknown => {
  const said =
    typeof data === 'string' && data.startsWith('{')
      ? guard('The call’s message', () => JSON.parse(data) as unknown)
      : data
  return (said as { readonly type?: unknown } | null | undefined)?.type
}

/** Settles when the call's own page says that the call is over, or when its frame has left ours. */
export function callEnds(frame: HTMLIFrameElement): Promise<void> {
  const { origin } = new URL(frame.src)
  return new Promise((resolve) => {
    const listening = new AbortController()
    const end = (): void => {
      listening.abort()
      leaving.disconnect()
      resolve()
    }
    const leaving = new MutationObserver(() => frame.isConnected || end())
    leaving.observe(document.body, { childList: true, subtree: true })
    const hear = (message: MessageEvent): void => {
      const isItsOwn = message.source === frame.contentWindow && message.origin === origin
      if (isItsOwn && lastWords.includes(String(typeOf(message.data)))) end()
    }
    window.addEventListener('message', hear, { signal: listening.signal })
  })
}
