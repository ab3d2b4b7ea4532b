import type { AndroidBridge } from '../contract'
import { callPage, operation, Refusal } from './answer'
import { randomId } from './random-id'

/**
 * Carries requests to the middleware: the envelope goes as JSON by POST, with the nonce that the middleware gave.
 * Every hand-off is answered once, whatever the network does.
 */
const longestRequest = 60_000
const longestNonce = 10_000
let nonce = ''

/** Ends a fetch, its body too, that takes longer; older browsers have no signal of their own for that. */
function within(limit: number): AbortSignal {
  const control = new AbortController()
  setTimeout(() => control.abort(), limit)
  return control.signal
}

const address = (): string => new URL(localStorage.getItem('MORVANESERVERURL') ?? '', document.baseURI).href

async function fetchNonce(middleware = address()): Promise<string> {
  const answer = await fetch(`${middleware}/nonce`, { cache: 'no-store', signal: within(longestNonce) })
  if (!answer.ok) throw new Error(`The middleware gave no nonce (${answer.status})`)
  nonce = ((await answer.json()) as { serverNonce: string }).serverNonce
  return nonce
}

let nonceAhead: Promise<string> | undefined
/** Asks while the app's scripts are still on their way. The store is empty yet: the first page names the middleware. */
export function askMiddlewareAhead(): void {
  const { middleware = '' } = document.documentElement.dataset
  globalThis.middlewareLook = fetch(middleware, { method: 'HEAD', cache: 'no-store' }).catch(() => undefined)
  nonceAhead = fetchNonce(middleware).catch(() => '')
}

/** What was fetched ahead serves the first who asks. */
async function freshNonce(): Promise<string> {
  const ahead = nonceAhead
  nonceAhead = undefined
  return (await ahead) || fetchNonce()
}

async function post(envelope: string): Promise<Response> {
  // A browser repeats a request by itself when its connection broke: the bank tells by the id that it has it already.
  const id = randomId()
  const send = async (): Promise<Response> =>
    fetch(address(), {
      method: 'POST',
      body: envelope,
      signal: within(longestRequest),
      headers: {
        'content-type': 'application/json',
        'x-request-id': id,
        'x-server-nonce': nonce || (await fetchNonce()),
      },
    })
  const answer = await send()
  // A refused nonce means that nothing was carried out: the request may go again with a fresh one.
  if (answer.status !== 409) return answer
  nonce = ''
  return send()
}

async function carry(envelope: string, call: string): Promise<void> {
  const serverInfo = JSON.parse(call) as object
  try {
    const answer = await post(envelope)
    const response = answer.ok ? ((await answer.json()) as object) : null
    callPage('morvane.plugin.nativeServerCallback', { response, serverInfo })
  } catch {
    callPage('morvane.plugin.nativeServerCallback', { response: null, errorCode: 'MRV-CNT-234', ...serverInfo })
  }
}
/** A request leaves in a turn of its own: the page that asks for it stands first. */
const handOff = (envelope: string, call: string): void => void setTimeout(() => void carry(envelope, call))

export const transport: Partial<AndroidBridge> = {
  login: handOff,
  changePassword: handOff,
  nativeCallServer: handOff,
  refreshServerNonce: operation(async () => {
    try {
      return { serverNonce: await freshNonce() }
    } catch (failure) {
      throw new Refusal({ errorCode: 'MRV-CNT-234', errorMessage: String(failure) })
    }
  }),
  setServerURL: () => {
    nonceAhead = undefined
    nonce = ''
  },
  getServerToken: () => nonce,
}
