/*
 * Serves the files of a built site over HTTP. A request's path is decoded and normalised, then a
 * handler may answer it, and only if it does not is a file looked for. Files go out with a tag for
 * revalidation, and compressed where the browser accepts it.
 */
import { createReadStream, existsSync, statSync } from 'node:fs'
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createGzip } from 'node:zlib'
import { extname, join, posix, relative, sep } from 'node:path'
import { isSqueezable } from './brotli'
import { contentTypes, headersOf } from './headers'

/**
 * Resolves to true once it has answered; after false the response must be untouched, as the file
 * is written to it.
 */
export type Handler = (request: IncomingMessage, response: ServerResponse) => Promise<boolean>

/** Serves a built site; what `first` answers is not looked for in its folder. */
export function serveSite(folder: () => string, first: Handler): Server {
  return createServer((request, response) => {
    const path = pathOf(request)
    if (!path) return refuse(response, 400, 'Bad request')
    // The folder is asked for anew at each request that the handler leaves, so it may change while
    // the server runs.
    first(request, response)
      .then((answered) => answered || serveFile(folder(), path, request, response))
      .catch((failure: unknown) => {
        console.error(failure)
        // Once headers are out the status can no longer change, and the response is just ended.
        if (!response.headersSent) response.writeHead(500)
        response.end()
      })
  })
}

function pathOf({ url = '/' }: IncomingMessage): string | undefined {
  try {
    // Decoding comes before normalising: '/a/..%2Fb' becomes '/a/../b' and then '/b'. A malformed
    // escape such as '%zz' throws and leads to status 400.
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
  const type = contentTypes[extname(file)] ?? 'application/octet-stream'
  // The tag is weak because the plain, gzip and Brotli forms of a file share it.
  const headers = {
    ...headersOf(relative(folder, file).split(sep).join('/')),
    'content-type': type,
    vary: 'accept-encoding',
    etag: `W/"${size}-${mtimeMs}"`,
  }
  if (request.headers['if-none-match'] === headers.etag) return void response.writeHead(304, headers).end()

  const accepted = String(request.headers['accept-encoding'])
  // A Brotli copy is used only if the build wrote one, which a development build does not; gzip is
  // made while sending.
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
  // '/' gives index.html, and '/about' gives about.html if nothing is named about.
  if (existsSync(file) && statSync(file).isDirectory()) file = join(file, 'index.html')
  if (!existsSync(file)) file += '.html'
  return file.startsWith(folder) && existsSync(file) ? file : undefined
}

/** Only this machine reaches the server, unless it is given another address. */
export function listen(server: Server, port: number, host = '127.0.0.1'): Promise<number> {
  // Port 0 lets the system choose a free one, hence the answer is the port really taken.
  return new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, host, () => resolve((server.address() as AddressInfo).port))
  })
}
