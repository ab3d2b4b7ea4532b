const separators = new Set('!"#$%&\'*+,-/:;<=>?[\\]^{|}~`')
const takesNext = /[\d ]/

/**
 * Shows a value through a mask: digits and spaces of the mask show the value's next character, separators stay, and
 * everything else stands in the place of a character that is hidden. "XXXX-9999" shows the last four of eight.
 */
export function getMaskedValue(mask: string, value: string): string {
  const room = mask.replace(/[^\w ]/g, '').length
  if (!value || value.length > room) return value
  let next = 0
  let shown = ''
  for (const sign of mask) {
    shown += takesNext.test(sign) ? (value[next] ?? '') : sign
    if (!separators.has(sign)) next += 1
  }
  return shown
}
