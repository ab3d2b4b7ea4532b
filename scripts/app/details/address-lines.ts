import { recordable } from '#core'

/** An address line at the bank holds this many characters. */
const width = 35

export interface Lines {
  readonly lines: readonly [string, string, string]
  /** False when words were left over, or there were none. */
  readonly isWhole: boolean
}

/** Word by word, each behind a blank. */
function filled(words: readonly string[]): Lines {
  const lines: [string, string, string] = ['', '', '']
  let at = 0
  const left = words.findIndex((word) => {
    while (at < 3 && lines[at]!.length + 1 + word.length > width) at += 1
    if (at < 3) lines[at] += ` ${word}`
    return at === 3
  })
  const [first = '', second = '', third = ''] = lines.map((line) => recordable(line).toUpperCase())
  const isWhole = (left < 0 || !words.slice(left).join('')) && (first + second + third).trim() !== ''
  return { lines: [first || '.', second, third], isWhole }
}

/** The parts of an address in three lines: as they come while all fits, otherwise packed more tightly. */
export function addressLines(parts: readonly string[]): Lines {
  const text = parts.join(' ')
  const asWritten = filled(text.split(' '))
  return asWritten.isWhole ? asWritten : filled(recordable(text).match(new RegExp(`\\S{1,${width - 1}}`, 'g')) ?? [])
}
