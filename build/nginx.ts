import { isSqueezable } from './brotli'
import { contentTypes, headerNames, headerTable } from './headers'

/**
 * What nginx needs to know of the site, for the inside of a `server` block: the same headers and types that the
 * sandbox serves, the packed copies, and the way to the middleware.
 */
export const nginxConfiguration = (middleware: string): string =>
  [
    '# Written by `npm run build`. Include it in a server block that has a name, a certificate and the root.',
    'index index.html;',
    'charset off;',
    '# The packed copies are packed better already.',
    'gzip off;',
    ...packedCopies,
    ...headers(),
    ...Object.entries(contentTypes).map(([ending, type]) => ofType(ending.slice(1), type)),
    ...wayToBank(middleware),
    '# A lost file must not be remembered as lost.',
    'error_page 404 @lost;',
    'location @lost { types {} default_type text/plain; add_header cache-control no-store always; return 404 "Not found"; }',
    '',
  ].join('\n')

const packedCopies = [
  'set $copy "";',
  'set $packing "";',
  String.raw`if ($http_accept_encoding ~* "\bbr\b") { set $copy ".br"; }`,
  'if (!-f "$document_root$uri.br") { set $copy ""; }',
  'if ($copy) { set $packing br; }',
  'add_header content-encoding $packing;',
  'add_header vary accept-encoding;',
]

const quoted = (text: string): string => `"${text.replace(/["\\]/g, String.raw`\$&`)}"`
const variable = (header: string): string => `$halvern_${header.replaceAll('-', '_')}`

/** nginx sends no header whose value is empty. */
const headers = (): string[] => [
  ...headerNames.map((name) => `set ${variable(name)} "";`),
  ...headerTable.flatMap(({ files, headers }) => {
    const values = Object.entries(headers).map(([name, value]) => `set ${variable(name)} ${quoted(value)};`)
    // The table knows a file by its place in the site, nginx by its address.
    const address = files.source.replace(/^\^/, '^/')
    return address === '^/' ? values : [`if ($uri ~ ${quoted(address)}) { ${values.join(' ')} }`]
  }),
  ...headerNames.map((name) => `add_header ${name} ${variable(name)};`),
]

const ofType = (ending: string, type: string): string => {
  const served = isSqueezable(`.${ending}`) ? 'try_files $uri$copy $uri =404;' : 'try_files $uri =404;'
  return `location ~ "\\.${ending}$" { types {} default_type ${quoted(type)}; ${served} }`
}

const passedOn = [
  'proxy_set_header x-forwarded-for $proxy_add_x_forwarded_for;',
  // A request may carry the papers of a service request.
  'client_max_body_size 10m;',
  'add_header x-content-type-options nosniff;',
]
/** nginx would take any certificate. */
const certified =
  'proxy_ssl_server_name on; proxy_ssl_verify on; proxy_ssl_trusted_certificate /etc/ssl/certs/ca-certificates.crt;'

/** The site asks its own host, which passes on what is meant for the bank: only so does a document's cookie come. */
function wayToBank(middleware: string): string[] {
  if (!URL.canParse(middleware)) return []
  const { protocol, origin, pathname } = new URL(middleware)
  const path = pathname.replace(/\/$/, '')
  const passes = [...(protocol === 'https:' ? [certified] : []), `proxy_cookie_path ${path || '/'} /;`, ...passedOn]
  // With a path, even "/", nginx puts it in the place of the location's; without one it keeps the request's own.
  const ways = { '= /bank': path || '/', '^~ /bank/': `${path}/`, '^~ /ReportDownload': '' }
  return Object.entries(ways).map(
    ([location, place]) => `location ${location} { proxy_pass ${origin}${place}; ${passes.join(' ')} }`,
  )
}
