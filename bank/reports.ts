import { randomUUID } from 'node:crypto'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { text } from 'node:stream/consumers'
import type { Bank } from './bank'
import type { Customer } from './model/customer'
import { type Letter, pdf } from './model/pdf'

/** Documents wait here until the browser of the customer who asked fetches them. */
const waiting = new Map<string, { readonly owner: string; readonly document: Buffer }>()

/** A document as the bank's answers carry it: its name, and its content for devices. */
export interface Report {
  readonly status: 'success'
  readonly fileName: string
  readonly file: string
}
export function report({ userId }: Customer, name: string, content: Letter | Buffer, extension = 'pdf'): Report {
  const document = Buffer.isBuffer(content) ? content : pdf(content)
  const fileName = `${name}_${randomUUID().slice(0, 8)}.${extension}`
  waiting.set(fileName, { owner: userId, document })
  return { status: 'success', fileName, file: document.toString('base64') }
}

/**
 * A posted form bears no envelope: a cookie tells whose documents it may fetch. It names nobody and goes with its
 * session. Each session has its own, as several customers may share a browser.
 */
export function documentCookie(bank: Bank, session: string, request: IncomingMessage): string | undefined {
  const isOpen = bank.signedIn(session) !== undefined
  if (!isOpen && !sessionsIn(request).includes(session)) return undefined
  // The sandbox is also reached without HTTPS, where browsers drop a cookie that is `Secure`.
  const secure = request.headers.origin?.startsWith('https:') ? '; Secure' : ''
  const value = isOpen ? session : '; Max-Age=0'
  return `documents-${session.slice(0, 8)}=${value}; Path=/; HttpOnly; SameSite=Strict${secure}`
}
const sessionsIn = ({ headers }: IncomingMessage): readonly string[] =>
  [...(headers.cookie ?? '').matchAll(/(?:^|; )documents-[^=]+=([^;]+)/g)].map(([, session]) => session!)

/** What the browser gets for the form with the field `filepath`. The last part of the path is all that counts. */
export async function serveReport(bank: Bank, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const path = new URLSearchParams(await text(request)).get('filepath') ?? ''
  const name = path
    .split('/')
    .at(-1)!
    .replace(/-temp(?=\.pdf$)/, '')
  const { owner = '', document } = waiting.get(name) ?? {}
  if (!document || !sessionsIn(request).some((session) => bank.signedIn(session)?.userId === owner))
    return void response.writeHead(404, { 'content-type': 'text/plain' }).end('There is no such report')
  response
    .writeHead(200, {
      'content-type': 'application/octet-stream',
      'content-disposition': `attachment; filename="${name}"`,
      'cache-control': 'no-store',
    })
    .end(document)
}

/** Documents of the bank's site. */
const published: Readonly<Record<string, Letter>> = {
  savings: {
    title: 'Schedule of charges: savings accounts',
    facts: [
      ['Average monthly balance', 'Rs. 2,500'],
      ['Balance below the average', 'Rs. 50 a month'],
      ['Cash withdrawals at our ATMs', 'Free'],
      ['At other banks, beyond 3 a month', 'Rs. 21 each'],
      ['Cheque book, 25 leaves', 'First one free, then Rs. 75'],
      ['NEFT and IMPS in the app', 'Free'],
      ['Statement by post', 'Rs. 100'],
    ],
    text: [
      'Goods and services tax is added to every charge. Charges are taken from the account on the last working day of the month.',
    ],
  },
  current: {
    title: 'Schedule of charges: current accounts',
    facts: [
      ['Average monthly balance', 'Rs. 10,000'],
      ['Balance below the average', 'Rs. 400 a month'],
      ['Cash deposits a month', 'Rs. 2,00,000 free'],
      ['Cheque book, 50 leaves', 'Rs. 150'],
      ['NEFT and RTGS in the app', 'Free'],
    ],
    text: ['Goods and services tax is added to every charge.'],
  },
}
export function servePublished(response: ServerResponse, name: string | null): void {
  const letter = Object.hasOwn(published, name ?? '') ? published[name!] : undefined
  if (!letter) return void response.writeHead(404, { 'content-type': 'text/plain' }).end('There is no such document')
  response
    .writeHead(200, { 'content-type': 'application/pdf', 'content-disposition': `inline; filename="${name}.pdf"` })
    .end(pdf(letter))
}
