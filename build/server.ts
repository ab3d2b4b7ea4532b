import { createReadStream, existsSync, statSync } from 'node:fs'
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createGzip } from 'node:zlib'
import { extname, join, normalize } from 'node:path'

/** Headers of every answer of a deployed site. The sandbox serves the same, so that what works here works there. */
const securityHeaders = {
  'content-security-policy': [
    "default-src 'self'",
    "script-src 'self'",
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob:",
    "font-src 'self' data:",
    "connect-src 'self'",
    "media-src 'self' blob:",
    "frame-src 'self' https:",
    "worker-src 'self'",
    "object-src 'none'",
    "base-uri 'self'",
    "form-action 'self' https:",
    "frame-ancestors 'self'",
  ].join('; '),
  'x-content-type-options': 'nosniff',
  'referrer-policy': 'no-referrer',
  'permissions-policy': 'camera=(self), geolocation=(self)',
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
    first(request, response)
      .then((answered) => answered || file(folder(), request, response))
      .catch((failure: unknown) => {
        console.error(failure)
        if (!response.headersSent) response.writeHead(500)
        response.end()
      })
  })
}

function file(folder: string, request: IncomingMessage, response: ServerResponse): void {
  const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname))
  let found = join(folder, path)
  if (existsSync(found) && statSync(found).isDirectory()) found = join(found, 'index.html')
  if (!existsSync(found) && existsSync(`${found}.html`)) found += '.html'
  if (!found.startsWith(folder) || !existsSync(found)) {
    response.writeHead(404, { 'content-type': 'text/plain' }).end('Not found')
    return
  }
  const type = types[extname(found)] ?? 'application/octet-stream'
  // A worker that runs WebAssembly may compile it; the page itself stays strict.
  const headers = path.startsWith('/host/workers/')
    ? {
        ...securityHeaders,
        'content-security-policy': securityHeaders['content-security-policy'].replace(
          "script-src 'self'",
          "script-src 'self' 'wasm-unsafe-eval'",
        ),
      }
    : securityHeaders
  const squeezes =
    /^(text|application\/(json|wasm)|image\/svg)/.test(type) &&
    /\bgzip\b/.test(String(request.headers['accept-encoding']))
  response.writeHead(200, {
    ...headers,
    'content-type': type,
    'cache-control': 'no-cache',
    ...(squeezes && { 'content-encoding': 'gzip', vary: 'accept-encoding' }),
  })
  const content = createReadStream(found)
  if (squeezes) content.pipe(createGzip()).pipe(response)
  else content.pipe(response)
}

export function listen(server: Server, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, () => resolve((server.address() as AddressInfo).port))
  })
}
