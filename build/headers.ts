import { deployed } from '../bank/keys'
import { versionsFolder } from './version'

/**
 * What a host sends with the files of the site. The sandbox serves by the same table, so that what works here works
 * there.
 */
type Headers = Readonly<Record<string, string>>

const originsOf = (...settings: readonly string[]): string[] =>
  settings
    .map((name) => deployed(name, ''))
    .filter((site) => URL.canParse(site))
    .map((site) => new URL(site).origin)

/** The video call's page is probed and framed, and needs camera and microphone. The sandbox plays it itself. */
const callSites = originsOf('VIDEOCALLSITE')
const forCalls = ['self', ...callSites.map((origin) => `"${origin}"`)].join(' ')

/** `bank`: its origin, for a page that asks it directly. */
const policyFor = (...bank: readonly string[]): string =>
  [
    "default-src 'self'",
    "script-src 'self'",
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob:",
    "font-src 'self' data:",
    ["connect-src 'self'", ...bank, ...callSites].join(' '),
    "media-src 'self' blob:",
    ["frame-src 'self'", ...callSites].join(' '),
    "worker-src 'self'",
    "object-src 'none'",
    "base-uri 'self'",
    "form-action 'self' https:",
    "frame-ancestors 'self'",
  ].join('; ')
/** The site asks its own host, which passes on what is meant for the bank. */
const policy = policyFor()

/** The map's services are open to the map's page alone, and that page needs little else. */
const mapPolicy = [
  "default-src 'none'",
  "script-src 'self'",
  "style-src 'self'",
  "font-src 'self'",
  ["img-src 'self' data:", ...originsOf('MAPTILES')].join(' '),
  ["connect-src 'self'", ...originsOf('MAPGEOCODER', 'MAPROUTER')].join(' '),
  "base-uri 'none'",
  "form-action 'none'",
  "frame-ancestors 'self'",
].join('; ')

const documentHeaders = {
  'content-security-policy': policy,
  // A page that has opened ours in a window cannot lead that window elsewhere.
  'cross-origin-opener-policy': 'same-origin',
  'referrer-policy': 'no-referrer',
  'permissions-policy': `camera=(${forCalls}), microphone=(${forCalls}), geolocation=(${forCalls})`,
}

/** By the file's path in the site. Where several rows fit, the last one counts. */
export const headerTable: readonly { readonly files: RegExp; readonly headers: Headers }[] = [
  {
    files: /^/,
    headers: {
      'strict-transport-security': 'max-age=31536000',
      'x-content-type-options': 'nosniff',
      'cache-control': 'no-cache',
    },
  },
  { files: new RegExp(`^${versionsFolder}/`), headers: { 'cache-control': 'max-age=31536000, immutable' } },
  // What a browser heeds only in a file that it opens as a document, or runs as a worker.
  { files: /\.(html|svg)$/, headers: documentHeaders },
  { files: /\/screens\/Map\.html$/, headers: { 'content-security-policy': mapPolicy } },

  // The browser that plays the phone frames what a real container shows in views of its own.
  { files: /^phone\//, headers: { 'content-security-policy': policy.replace('frame-src', 'frame-src https:') } },
  // Its database is WebAssembly, which the worker may compile; the page itself stays strict.
  {
    files: /\/host\/workers\//,
    headers: {
      ...documentHeaders,
      'content-security-policy': policy.replace("script-src 'self'", "script-src 'self' 'wasm-unsafe-eval'"),
    },
  },
]

/** Each header that some file has. */
export const headerNames = [...new Set(headerTable.flatMap(({ headers }) => Object.keys(headers)))]

export const headersOf = (file: string): Headers =>
  Object.assign({}, ...headerTable.filter(({ files }) => files.test(file)).map(({ headers }) => headers)) as Headers

/** The native app loads files, which come without headers: its pages bring their policy themselves. */
const inPage = (content: string): string =>
  `<meta http-equiv="content-security-policy" content="${content.replace(/; frame-ancestors [^;]+/, '')}">`
export const policyInPage = inPage(policyFor(...originsOf('MORVANESERVERURL')))
export const mapPolicyInPage = inPage(mapPolicy)

export const contentTypes: Readonly<Record<string, string>> = {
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
