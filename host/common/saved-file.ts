/**
 * Types blobs by file name and saves them through a link that is clicked but never shown.
 */
const types: Readonly<Record<string, string>> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  png: 'image/png',
  txt: 'text/plain',
  html: 'text/html',
}
/**
 * `report.pdf` gives `application/pdf`; the lookup minds case, so `A.PDF` gets the general type.
 */
const typeOf = (name: string): string => types[name.split('.').at(-1) ?? ''] ?? 'application/octet-stream'

export const bytesOf = (base64: string): Uint8Array<ArrayBuffer> =>
  Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0))
export const fileOf = (name: string, content: BlobPart): Blob => new Blob([content], { type: typeOf(name) })

/** Has the browser save a file on this computer. */
export function saveOnComputer(name: string, file: Blob): void {
  const address = URL.createObjectURL(file)
  Object.assign(document.createElement('a'), { href: address, download: name }).click()
  // The download may still read the address after the click.
  setTimeout(() => URL.revokeObjectURL(address), 10_000)
}
