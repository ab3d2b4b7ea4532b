/** Opens an address beside the app, without a way back into it. False when the browser holds the window back. */
export function openInBrowser(address: string): boolean {
  const { protocol, href } = new URL(address, document.baseURI)
  if (!['https:', 'http:', 'mailto:', 'tel:'].includes(protocol)) throw new Error(`No browser opens ${protocol}`)
  const view = window.open('about:blank', '_blank')
  if (!view) return false
  view.opener = null
  view.location.replace(href)
  return true
}
