import { getFile } from '../general/files'
import type { InterfaceEntry, InterfaceField, InterfaceNodeEntry } from './contract'

type Lists = Readonly<Record<string, readonly unknown[] | undefined>>
const texts = [
  'dtyp',
  'cents',
  'pad',
  'padchar',
  'mand',
  'pattern',
  'casesensitive',
  'splchr',
  'lentyp',
  'isarray',
] as const
const wholeNumbers = ['maxdec', 'maxlen', 'minlen'] as const
const numbers = ['maxval', 'minval'] as const

/** The file keeps one list a property, side by side with the list of field names. */
function fieldsOf(node: InterfaceNodeEntry): InterfaceField[] {
  const lists = node as unknown as Lists
  const { getInt, getFloat } = morvane.util
  return (node.fields ?? []).map((name, at) => ({
    name,
    ...Object.fromEntries(texts.map((property) => [property, lists[property]?.[at]])),
    ...Object.fromEntries(wholeNumbers.map((property) => [property, getInt(lists[property]?.[at])])),
    ...Object.fromEntries(numbers.map((property) => [property, getFloat(lists[property]?.[at])])),
    ...(lists.namespaces && { namespace: lists.namespaces[at] as string }),
    ...(lists.namespacealiases && { namespacealias: lists.namespacealiases[at] as string }),
  }))
}

export function loadInterfaces(): void {
  const { data } = morvane
  data.interfaces = (data.contents.interfaces as InterfaceEntry[] | undefined) ?? []
  data.interfacesmap = {}
  for (const entry of data.interfaces) {
    if (entry.name) data.interfacesmap[entry.name] = indexed(entry)
    else if (Object.keys(entry)[0] === 'internalInterfaces') data.internalInterfaces = entry.internalInterfaces ?? {}
  }
}

function indexed(entry: InterfaceEntry): InterfaceEntry {
  entry.nodesmap = {}
  for (const node of entry.nodes ?? []) {
    node.elms = fieldsOf(node)
    node.elmsmap = Object.fromEntries(
      node.elms.map((field) => [`${node.name}${morvane.data.idSeperator}${field.name}`, field]),
    )
    entry.nodesmap[node.name] = node
  }
  return entry
}

export function loadMessages(): void {
  morvane.data.messages = morvane.data.contents.messages as MorvaneData['messages']
}
export function loadLITCodes(): void {
  morvane.data.lits = morvane.data.contents.lits as MorvaneData['lits']
}
export function loadLOVDetails(): void {
  morvane.data.lovs = (member('LOVDetails', 'lovs') as MorvaneData['lovs'] | undefined) ?? morvane.data.lovs
}
export function loadCurrencyDetails(): void {
  morvane.data.ccys = (member('CurrencyDetails', 'ccys') as MorvaneData['ccys'] | undefined) ?? morvane.data.ccys
}

function member(file: string, name: string): unknown {
  const text = getFile(`${morvane.data.projdefpath}/${file}.json`)
  if (!text) return undefined
  try {
    return (JSON.parse(text) as Record<string, unknown>)[name]
  } catch {
    return undefined
  }
}
