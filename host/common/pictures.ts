import type { Order } from './answer'

/** Hands a taken picture over as the order asked for it: into an image of the page, as a file's address, or as text. */
export function handOver({ action, htmlId: id }: Order, address: string): object {
  const encodedImage = address.split(',')[1]!
  const htmlId = String(id ?? '')
  if (action === 'save') return { path: address }
  if (action === 'srcUrl') document.getElementById(htmlId)?.setAttribute('src', address)
  if (action === 'srcBase64') morvane.plugin.showBase64Image({ htmlId, encodedImage })
  return { encodedImage }
}
