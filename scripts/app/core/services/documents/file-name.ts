/**
 * "RD_ADVICE_77.v2.pdf" is "RD_ADVICE_77.v2" with the extension "pdf".
 * A folder in the name stays behind: the device chooses its own.
 */
export function splitName(fileName: string): { readonly name: string; readonly extension: string } {
  const bare = fileName.split(/[\\/]/).at(-1)!
  const point = bare.lastIndexOf('.')
  return point < 0 ? { name: bare, extension: 'pdf' } : { name: bare.slice(0, point), extension: bare.slice(point + 1) }
}
