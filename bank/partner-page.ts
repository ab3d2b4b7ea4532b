import type { ServerResponse } from 'node:http'

/** The page of a partner, played by the sandbox. Its address works once, as the partners' own do. */
const used = new Set<string>()
const escaped = (text: string): string => text.replace(/[<>&"]/g, (character) => `&#${character.charCodeAt(0)};`)

export function partnerPage(response: ServerResponse, address: URLSearchParams): void {
  const once = address.get('once') ?? ''
  const isOpen = once !== '' && !used.has(once)
  used.add(once)
  const name = escaped(address.get('name') ?? 'Partner')
  const text = isOpen ? 'You have left the bank. This is where the partner’s own pages begin.' : 'This address has been used. Please open the page from your bank again.'
  response
    .writeHead(isOpen ? 200 : 410, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store', 'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'" })
    .end(`<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${name}</title>
<body style="font: 16px/1.5 system-ui, sans-serif; margin: 48px auto; max-width: 480px; padding: 0 16px"><h1>${name}</h1><p>${text}</p></body></html>`)
}
