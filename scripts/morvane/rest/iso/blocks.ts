import type { InterfaceField } from '../../startup/contract'

/** A block is the fields of a node, run together. A message carries it in one tag or in several. */
function roomOf(tag: InterfaceField | undefined): number | undefined {
  if (tag?.lentyp === 'F') return tag.minlen || 0
  if (tag && tag.lentyp !== 'V') return undefined
  return (tag?.maxlen ?? Number.NaN) <= 99 ? 99 : 999
}

/** A tag that is neither of fixed nor of variable length takes nothing, and is left out. */
export function cutIntoTags(
  block: string,
  tags: readonly string[],
  definitions: readonly InterfaceField[],
): Record<string, string> {
  const filled: Record<string, string> = {}
  let at = 0
  for (const tag of tags) {
    const room = roomOf(definitions.find(({ name }) => name === tag))
    if (room === undefined) continue
    filled[tag] = block.slice(at, at + room)
    at += room
  }
  return filled
}

export type Texts = Record<string, string>

/** The first record of a block, and what follows it. */
export function cutRecord(block: string, fields: readonly InterfaceField[]): { record: Texts; rest: string } {
  const record: Texts = {}
  let at = 0
  const take = (length: number): string => block.slice(at, (at += Math.max(0, length || 0)))
  for (const { name, lentyp, minlen, maxlen } of fields)
    record[name] = take(Number(lentyp === 'F' ? minlen : take(maxlen === 999 ? 3 : 2)))
  return { record, rest: block.slice(at) }
}

export function cutRecords(block: string, fields: readonly InterfaceField[]): Texts[] {
  const records: Texts[] = []
  for (let text = block; text;) {
    const { record, rest } = cutRecord(text, fields)
    // A record that takes no characters would never use the block up.
    if (rest === text) break
    records.push(record)
    text = rest
  }
  return records
}
