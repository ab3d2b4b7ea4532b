import type { ScreenRecord } from '../../morvane/screen-data/contract'

/** All that a model knows of the screen data. A node's records are those below the chosen records of its ancestors. */
export interface Records {
  readonly count: (node: string) => number
  readonly at: (node: string, record: number) => ScreenRecord | null
  readonly choose: (node: string, record: number) => void
  readonly isChild: (child: string, parent: string) => boolean
  readonly childrenOf: (node: string) => readonly string[]
}

/** Each record of a node in turn; meanwhile it is the chosen one. */
export function* visit(records: Records, node = ''): Generator<ScreenRecord | null> {
  for (let record = 0, count = records.count(node); record < count; record += 1) {
    records.choose(node, record)
    yield records.at(node, record)
  }
}

export const convertAmt = (value: unknown): number | undefined =>
  value === undefined || value === null ? undefined : Number.parseFloat(String(value).replaceAll(',', ''))

export function getVal(record: ScreenRecord | null, element = '', type = ''): unknown {
  if (!record) return 0
  return type === 'NUMBER' ? convertAmt(record[element]) : record[element]
}

export const textOf = (value: unknown): string => String(value ?? '')

/** Positions by the text of a value. */
export type ValueMap = Record<string, number>
/** Without a prototype: a payee may well be called "constructor". */
export const newValueMap = (): ValueMap => Object.create(null) as ValueMap
export const getArrayIndex = (map: ValueMap, key: unknown): number =>
  Object.hasOwn(map, textOf(key)) ? map[textOf(key)]! : -1
export function addToDistArray(map: ValueMap, key: unknown, position: number): void {
  map[textOf(key)] = position
}

/** The position that the map knows for the key; without one, a new entry is added to the list. */
export function positionIn<Entry>(list: Entry[], map: ValueMap, key: unknown, make: () => Entry): number {
  if (getArrayIndex(map, key) < 0) addToDistArray(map, key, list.push(make()) - 1)
  return getArrayIndex(map, key)
}
