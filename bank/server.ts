/*
 * Puts one Bank object behind a request handler that resolves to true when it has dealt with a
 * request and to false when the address is not its own. A path is tried against the browser pages
 * first, then the middleware's two addresses, then the sandbox operations, which are keyed by
 * method and name. A middleware request must bring a nonce fetched from `/bank/nonce`; its
 * envelope goes to the bank, whose reply text is sent back unchanged. Phones instead hold a stream
 * open, fed by a listener registered with the bank.
 */
import { randomUUID } from 'node:crypto'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { text } from 'node:stream/consumers'
import { beforeSignIn, untilOtp } from './admission'
import type { Arranged } from './arranged'
import { Bank, type Delivery, interfaceNames, type Message } from './bank'
import { sampleChallans } from './challans'
import { changeAtBank, type Change } from './change'
import { serveMap } from './map'
import { masked } from './masked'
import { callPage, partnerPage, partnerSite } from './partner-page'
import { documentCookie, servePublished, serveReport } from './reports'
import { Refusal, type RequestEnvelope } from './wire'

/** A site may stand at another address than its bank. */
const toAnySite = new Headers({
  'access-control-allow-origin': '*',
  'access-control-allow-headers': 'content-type, x-request-id, x-server-nonce',
  'access-control-max-age': '600',
})

const asJson = { 'content-type': 'application/json', 'cache-control': 'no-store' }
const json = (response: ServerResponse, body: unknown, status = 200): void => {
  response.writeHead(status, asJson).end(JSON.stringify(body))
}

/** What tests and the phone host ask of the sandbox, at `/sandbox/…`. */
const sandboxOperations = (bank: Bank): Record<string, (body: never) => unknown> => ({
  'POST reset': () => bank.reset(),
  'POST next': (next: Arranged) => bank.arranged.add(next),
  'POST release': (held: Pick<Arranged, 'interface'>) => bank.arranged.release(held.interface),
  'POST look': ({ user }: { user?: string }) => masked(JSON.parse(JSON.stringify(bank.find(user) ?? bank.records))),
  'GET interfaces': () => ({ all: interfaceNames, beforeSignIn, untilOtp }),
  'GET requests': () => bank.requests,
  'GET messages': () => bank.messages,
  'POST expire': () => bank.expireSessions(),
  'POST down': ({ seconds }: { seconds: number }) => {
    // Seconds become a moment in milliseconds: 5 puts the end 5000 ms from now. The middleware
    // compares the clock with it at each request, so no timer has to end the outage, and the
    // sandbox operations still answer meanwhile.
    bank.downUntil = Date.now() + seconds * 1000
  },
  'POST sms': ({ user, text, sim }: { user: string; text: string; sim?: string }) =>
    bank.send({ kind: 'sms', user, to: bank.find(user)?.mobile ?? '', text, ...(sim && { sim }) }),
  'POST push': ({ user, message }: { user: string; message: string }) =>
    bank.send({ kind: 'push', user, to: user, text: message }),
  'POST speak': ({ inOtherWords }: { inOtherWords: boolean }) => {
    bank.usesOtherWords = inOtherWords
  },
  'POST change': (change: Change) => changeAtBank(bank, change),
})

interface Visit {
  readonly bank: Bank
  readonly request: IncomingMessage
  readonly response: ServerResponse
  readonly path: string
  readonly query: URLSearchParams
}
/** What a browser opens at the bank and at its partners. False where nothing stands at that address after all. */
const pages: readonly (readonly [paths: RegExp, show: (visit: Visit) => unknown])[] = [
  [/^\/sandbox\/device$/, ({ bank, response, query }) => listen(bank, response, query.get('device'))],
  [
    /^\/ReportDownload(NoDelete)?\/DownloadReport$/,
    ({ bank, request, response }) => request.method === 'POST' && serveReport(bank, request, response),
  ],
  [/^\/sandbox\/document$/, ({ response, query }) => servePublished(response, query.get('name'))],
  [/^\/sandbox\/challans$/, ({ response, query }) => sampleChallans(response, query)],
  [/^\/sandbox\/video\//, ({ bank, request, response, query }) => callPage(bank, request, response, query)],
  [/^\/sandbox\/map\//, ({ response, path, query }) => serveMap(response, path, query)],
  [/^\/sandbox\/partner$/, ({ response, query }) => partnerPage(response, query)],
  [/^\/sandbox\/partner\//, ({ request, response, path, query }) => partnerSite(request, response, path, query)],
]

/** The sandbox bank behind HTTP: the middleware's address `/bank`, and `/sandbox/…` for tests and the phone host. */
export function bankServer(
  usesOtherWords = false,
): (request: IncomingMessage, response: ServerResponse) => Promise<boolean> {
  const bank = new Bank()
  bank.usesOtherWords = usesOtherWords
  const sandbox = sandboxOperations(bank)

  /**
   * A request that comes again, since its answer got lost on the way, is not carried out again. The answer is kept for
   * who sends all of the same request: anybody can name its id, or a session that there is not.
   */
  const answers = new Map<string, Promise<Delivery>>()
  // The promise is stored, not its result, and nothing is awaited between lookup and storing. A
  // repeat that comes while the first is still being carried out therefore waits for the same
  // answer. The same id with a different envelope makes another key and counts as a new request.
  function answerOnce(id: string, envelope: RequestEnvelope): Promise<Delivery> {
    const key = `${id} ${JSON.stringify(envelope)}`
    const answer = answers.get(key) ?? bank.answer(envelope)
    answers.set(key, answer)
    return answer
  }

  async function middleware(request: IncomingMessage, response: ServerResponse, path: string): Promise<void> {
    if (Date.now() < bank.downUntil) return void request.socket.destroy()
    response.setHeaders(toAnySite)
    // A browser's preflight comes by OPTIONS and carries no nonce, so it has to be answered before
    // the checks below, yet after the cross-origin headers are set.
    if (request.method === 'HEAD' || request.method === 'OPTIONS') return void response.writeHead(204).end()
    if (path === '/bank/nonce') {
      const serverNonce = randomUUID()
      bank.nonces.add(serverNonce)
      return json(response, { serverNonce })
    }
    if (request.method !== 'POST')
      return json(response, { message: 'This is the bank. Send an envelope by POST.' }, 405)
    if (!bank.nonces.has(String(request.headers['x-server-nonce'])))
      return json(response, { message: 'Ask for a nonce first.' }, 409)
    const envelope = (await read(request)) as RequestEnvelope
    // Without an `x-request-id` a fresh id makes the key unique, so such a request is carried out
    // each time it comes.
    const { text: reply, fault } = await answerOnce(String(request.headers['x-request-id'] ?? randomUUID()), envelope)
    // This has to follow the answer, since it looks at whether the session is open once the
    // request has been carried out.
    const cookie = documentCookie(bank, envelope.morvaneHeader.sessionId ?? '', request)
    if (cookie) response.setHeader('set-cookie', cookie)
    if (reply === undefined) return void request.socket.destroy()
    // A header value cannot hold line breaks or characters beyond Latin-1, hence the encoding.
    if (fault) response.setHeader('x-sandbox-fault', encodeURIComponent(fault))
    response.writeHead(200, asJson).end(reply)
  }

  return async (request, response) => {
    const { pathname: path, searchParams: query } = new URL(request.url ?? '/', 'http://localhost')
    const [, show] = pages.find(([paths]) => paths.test(path)) ?? []
    // A page that returns nothing counts as handled. An explicit false, as for a GET of
    // `/ReportDownload/DownloadReport`, hands the request back to the caller.
    if (show) return (await show({ bank, request, response, path, query })) !== false
    if (/^\/bank(\/nonce)?$/.test(path)) return (await middleware(request, response, path), true)
    // `GET /sandbox/messages` becomes the key `GET messages`. The method is part of the key, so a
    // POST to that address finds no operation.
    const operation = sandbox[`${request.method} ${path.replace('/sandbox/', '')}`]
    if (!operation) return false
    const body = request.method === 'POST' ? await read(request) : undefined
    try {
      json(response, (await operation(body as never)) ?? {})
    } catch (refusal) {
      if (!(refusal instanceof Refusal)) throw refusal
      json(response, { message: refusal.message }, 400)
    }
    return true
  }
}

/** The line to one phone: what the bank sends to its owner arrives here. */
function listen(bank: Bank, response: ServerResponse, device: string | null): void {
  const owner = bank.ownerOf(device)?.userId
  // The response is never ended here, as events follow later. The first write sends the headers at
  // once; a line that starts with a colon is a comment in an event stream and raises no event.
  response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' }).write(': connected\n\n')
  const tell = (message: Message): void => {
    // JSON escapes line breaks, so the data stays on one line and the blank line after it ends the
    // event.
    if (message.user === owner && message.kind !== 'mail')
      response.write(`event: ${message.kind}\ndata: ${JSON.stringify(message)}\n\n`)
  }
  bank.listeners.add(tell)
  // Without this the bank would go on holding, and writing to, the response of a phone that has
  // gone. It must be given the same function that was added.
  response.on('close', () => bank.listeners.delete(tell))
}

async function read(request: IncomingMessage): Promise<unknown> {
  // An empty body reads as `{}`, so operations that destructure their argument can be called
  // without one.
  return JSON.parse((await text(request)) || '{}')
}
