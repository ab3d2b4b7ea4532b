import { createReadStream, existsSync, statSync } from 'node:fs'
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createGzip } from 'node:zlib'
import { basename, extname, join, posix } from 'node:path'
import { isSqueezable } from './brotli'
import { versionsFolder } from './version'
import { deployed } from '../bank/keys'

/** Headers of every answer of a deployed site. The sandbox serves the same, so that what works here works there. */
const securityHeaders = { 'strict-transport-security': 'max-age=31536000', 'x-content-type-options': 'nosniff' }

const originsOf = (...settings: readonly string[]): string[] =>
  settings
    .map((name) => deployed(name, ''))
    .filter((site) => URL.canParse(site))
    .map((site) => new URL(site).origin)

/** The video call's page is probed and framed, and needs camera and microphone. The sandbox plays it itself. */
const callSites = originsOf('VIDEOCALLSITE')
const forCalls = ['self', ...callSites.map((origin) => `"${origin}"`)].join(' ')

const policy = [
  "default-src 'self'",
  "script-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob:",
  "font-src 'self' data:",
  ["connect-src 'self'", ...callSites].join(' '),
  "media-src 'self' blob:",
  ["frame-src 'self'", ...callSites].join(' '),
  "worker-src 'self'",
  "object-src 'none'",
  "base-uri 'self'",
  "form-action 'self' https:",
  "frame-ancestors 'self'",
].join('; ')

/** What a browser heeds only in a file that it opens as a document, or runs as a worker. */
const documentHeaders = {
  'content-security-policy': policy,
  'referrer-policy': 'no-referrer',
  'permissions-policy': `camera=(${forCalls}), microphone=(${forCalls}), geolocation=(${forCalls})`,
}

/** A worker that runs WebAssembly may compile it; the page itself stays strict. */
const workerHeaders = {
  ...documentHeaders,
  'content-security-policy': policy.replace("script-src 'self'", "script-src 'self' 'wasm-unsafe-eval'"),
}

/** The browser that plays the phone frames what a real container shows in views of its own. */
const phoneHeaders = { 'content-security-policy': policy.replace('frame-src', 'frame-src https:') }

/** The map's services are open to the map's page alone, and that page needs little else. */
const mapHeaders = {
  'content-security-policy': [
    "default-src 'none'; script-src 'self'; style-src 'self'; font-src 'self'",
    ["img-src 'self' data:", ...originsOf('MAPTILES')].join(' '),
    ["connect-src 'self'", ...originsOf('MAPGEOCODER', 'MAPROUTER')].join(' '),
    "base-uri 'none'; form-action 'none'; frame-ancestors 'self'",
  ].join('; '),
}

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.woff2': 'font/woff2',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.pdf': 'application/pdf',
  '.wasm': 'application/wasm',
}

export type Handler = (request: IncomingMessage, response: ServerResponse) => Promise<boolean>

/** Serves a built site; what `first` answers is not looked for in its folder. */
export function serveSite(folder: () => string, first: Handler): Server {
  return createServer((request, response) => {
    const path = pathOf(request)
    if (!path) return refuse(response, 400, 'Bad request')
    first(request, response)
      .then((answered) => answered || serveFile(folder(), path, request, response))
      .catch((failure: unknown) => {
        console.error(failure)
        if (!response.headersSent) response.writeHead(500)
        response.end()
      })
  })
}

function pathOf({ url = '/' }: IncomingMessage): string | undefined {
  try {
    return posix.normalize(decodeURIComponent(new URL(url, 'http://localhost').pathname))
  } catch {
    return undefined
  }
}

function refuse(response: ServerResponse, status: number, reason: string): void {
  response.writeHead(status, { 'content-type': 'text/plain', 'cache-control': 'no-store' }).end(reason)
}

function serveFile(folder: string, path: string, request: IncomingMessage, response: ServerResponse): void {
  const file = fileAt(folder, path)
  if (!file) return refuse(response, 404, 'Not found')
  const { size, mtimeMs } = statSync(file)
  const type = types[extname(file)] ?? 'application/octet-stream'
  const headers = {
    ...securityHeaders,
    ...(/\.(html|svg)$/.test(file) && documentHeaders),
    ...(path.includes('/host/workers/') && workerHeaders),
    ...(`${path}/`.startsWith('/phone/') && phoneHeaders),
    ...(basename(file) === 'Map.html' && mapHeaders),
    'content-type': type,
    vary: 'accept-encoding',
    ...(path.startsWith(`/${versionsFolder}/`)
      ? { 'cache-control': 'max-age=31536000, immutable' }
      : { 'cache-control': 'no-cache', etag: `W/"${size}-${mtimeMs}"` }),
  }
  if ('etag' in headers && request.headers['if-none-match'] === headers.etag)
    return void response.writeHead(304, headers).end()

  const accepted = String(request.headers['accept-encoding'])
  if (/\bbr\b/.test(accepted) && existsSync(`${file}.br`))
    createReadStream(`${file}.br`).pipe(response.writeHead(200, { ...headers, 'content-encoding': 'br' }))
  else if (/\bgzip\b/.test(accepted) && isSqueezable(file))
    createReadStream(file)
      .pipe(createGzip())
      .pipe(response.writeHead(200, { ...headers, 'content-encoding': 'gzip' }))
  else createReadStream(file).pipe(response.writeHead(200, headers))
}

function fileAt(folder: string, path: string): string | undefined {
  let file = join(folder, path)
  if (existsSync(file) && statSync(file).isDirectory()) file = join(file, 'index.html')
  if (!existsSync(file)) file += '.html'
  return file.startsWith(folder) && existsSync(file) ? file : undefined
}

/** Only this machine reaches the server, unless it is given another address. */
export function listen(server: Server, port: number, host = '127.0.0.1'): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, host, () => resolve((server.address() as AddressInfo).port))
  })
}
