import type { AndroidBridge } from '../contract'
import { callPage, operation, Refusal } from './answer'

/**
 * Carries requests to the middleware: the envelope goes as JSON by POST, with the nonce that the middleware gave.
 * Every hand-off is answered once, whatever the network does.
 */
const patience = 60_000
let nonce = ''

const address = (): string => new URL(localStorage.getItem('MORVANESERVERURL') ?? '', document.baseURI).href

async function fetchNonce(): Promise<string> {
  const answer = await fetch(`${address()}/nonce`, { cache: 'no-store' })
  if (!answer.ok) throw new Error(`The middleware gave no nonce (${answer.status})`)
  nonce = ((await answer.json()) as { serverNonce: string }).serverNonce
  return nonce
}

async function post(envelope: string): Promise<Response> {
  const send = async (): Promise<Response> =>
    fetch(address(), {
      method: 'POST', body: envelope, signal: AbortSignal.timeout(patience),
      headers: { 'content-type': 'application/json', 'x-server-nonce': nonce || (await fetchNonce()) },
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
const handOff = (envelope: string, call: string): void => void carry(envelope, call)

export const transport: Partial<AndroidBridge> = {
  login: handOff,
  changePassword: handOff,
  nativeCallServer: handOff,
  refreshServerNonce: operation(async () => {
    try {
      return { serverNonce: await fetchNonce() }
    } catch (failure) {
      throw new Refusal({ errorCode: 'MRV-CNT-234', errorMessage: String(failure) })
    }
  }),
  setServerURL: () => {
    nonce = ''
  },
  getServerToken: () => nonce,
}
