/*
 * Serves the web pages that lie outside the bank's app: a partner's page that opens once, a site
 * that lists what it was handed, and the officer's end of a video call. Each handler works out its
 * content from the address or the posted form and ends in `show`, which writes the whole response.
 * Used addresses are remembered in this module, whereas a closed case is changed in the bank's own
 * data.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { text } from 'node:stream/consumers'
import type { Bank } from './bank'

/** The pages of partners, played by the sandbox. */
const escaped = (text: string): string => text.replace(/[<>&"]/g, (character) => `&#${character.charCodeAt(0)};`)

/**
 * Only `name` is escaped here. `content` goes in as markup, so callers must escape any value that
 * they put into it. The policy lets inline styles through but no scripts, so a page can rely on
 * plain HTML alone.
 */
export function show(response: ServerResponse, status: number, name: string, content: string): void {
  response.writeHead(status, {
    'content-type': 'text/html; charset=utf-8',
    'cache-control': 'no-store',
    'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'",
  })
  response.end(`<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${escaped(name)}</title>
<body style="font: 16px/1.5 system-ui, sans-serif; margin: 48px auto; max-width: 480px; padding: 0 16px">
<h1>${escaped(name)}</h1>${content}</body></html>`)
}

/** An address that works once, as the partners' own do. */
const used = new Set<string>()
export function partnerPage(response: ServerResponse, address: URLSearchParams): void {
  // `once` goes before `Token`. With neither, the page counts as used and answers 410.
  const once = address.get('once') ?? address.get('Token') ?? ''
  const isOpen = once !== '' && !used.has(once)
  // Noted only after `isOpen` is settled, or even the first visit would be turned away.
  used.add(once)
  const words = isOpen
    ? 'You have left the bank. This is where the partner’s own pages begin.'
    : 'This address has been used. Please open the page from your bank again.'
  show(response, isOpen ? 200 : 410, address.get('name') ?? 'Partner', `<p>${words}</p>`)
}

/** A site that shows what it was handed, in the address or by a posted form. */
export async function partnerSite(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  address: URLSearchParams,
): Promise<void> {
  // Pairs from the address come first, then those of the form. They stay a list, so a name that
  // occurs twice is shown twice.
  const handed = [...address, ...new URLSearchParams(await text(request))]
  const facts = handed
    .map(
      ([name, value]) =>
        `<dt><b>${escaped(name)}</b></dt><dd style="margin: 0; overflow-wrap: anywhere">${escaped(value)}</dd>`,
    )
    .join('')
  // The name is the third part of the path: '/a/b/shop' splits into '', 'a', 'b' and 'shop'.
  show(
    response,
    200,
    path.split('/')[3] ?? 'Partner',
    `<p>You have left the bank. It handed over:</p><dl>${facts || '<dt>nothing</dt>'}</dl>`,
  )
}

/** The officer's side of a video call. Its one button closes the case that the token names. */
export function callPage(
  bank: Bank,
  { method }: IncomingMessage,
  response: ServerResponse,
  address: URLSearchParams,
): void {
  // The token leads to the id of a case, which is then sought among the cases of all customers.
  const id = bank.records.callTokens[address.get('jwtInfo') ?? '']
  const found = bank.customers.flatMap(({ cases }) => cases).find((one) => one.id === id)
  // A token that leads to no case gets 403; a visit without one just gets the notice.
  if (!found)
    return show(response, address.has('jwtInfo') ? 403 : 200, 'Video call', '<p>Calls begin at your bank.</p>')
  // Changes the very case that the customer keeps, and does so before `next` is chosen, so the
  // answer to the button already shows it closed.
  if (method === 'POST') found.status = 'Closed'
  // The form names no address, so the browser posts to the current one and the token goes along
  // with it.
  const next =
    found.status === 'Closed'
      ? '<p>The officer has closed the ticket. The app sees it within a minute, or when you end the call.</p>'
      : '<form method="post"><button style="font: inherit; padding: 8px 16px">Close the ticket as the officer</button></form>'
  show(response, 200, 'Video call', `<p>${escaped(found.kind)}, ${escaped(found.id)}</p>${next}`)
}
