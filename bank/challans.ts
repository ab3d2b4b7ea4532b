/*
 * Plays a web page where an amount in the address decides everything. Without one it lists links
 * that lead back here with an amount, and with one it sends a challan as a PDF to download.
 */
import { randomInt } from 'node:crypto'
import type { ServerResponse } from 'node:http'
import { pdf } from './model/pdf'
import { show } from './partner-page'

const samples = [
  ['amount=2500', '₹2,500'],
  ['amount=4200', '₹4,200'],
  ['amount=250000', '₹2,50,000, enough for RTGS'],
  ['amount=1800&cpin=26122900000099', '₹1,800, expired: the bank refuses it'],
] as const

/** Plays the tax portal: a list of samples, or the challan that the address describes, with a new CPIN unless named. */
export function sampleChallans(response: ServerResponse, address: URLSearchParams): void {
  const amount = Number(address.get('amount'))
  // A missing amount gives 0 and an unreadable one NaN, so both end at the list, as does 0 itself.
  if (!amount) {
    const links = samples.map(([query, name]) => `<li><a href="?${query}">A challan of ${name}</a></li>`)
    return show(response, 200, 'Paying GST', `<p>Challans to try the sandbox with:</p><ul>${links.join('')}</ul>`)
  }
  // Only the digits of a named CPIN count. A new one has 14: 261229, seven random digits, then 1.
  const cpin = address.get('cpin')?.replace(/\D/g, '') || `261229${randomInt(1e6, 1e7)}1`
  const challan = pdf({
    title: 'Sample challan: goods and services tax',
    facts: [
      ['Challan number (CPIN)', cpin],
      ['Total Amount', amount.toLocaleString('en-IN')],
      ['Mode of payment', 'NEFT or RTGS'],
    ],
  })
  const name = `attachment; filename="challan-${cpin}.pdf"`
  response.writeHead(200, { 'content-type': 'application/pdf', 'content-disposition': name }).end(challan)
}
