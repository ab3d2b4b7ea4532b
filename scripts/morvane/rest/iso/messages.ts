import { guard } from '#morvane'
import type { ScreenNode } from '../../screen-data/contract'
import type { InterfaceEntry, InterfaceField } from '../../startup/contract'
import { cutIntoTags, cutRecord, cutRecords, type Texts } from './blocks'
import type { ConversionHooks, Fields } from './contract'
import { isInCents, packed, unpacked } from './fields'

/** Between the nodes of the screen on display and the tags of a message. */
const blocks = new Map<string, string>()

const isNode = (value: unknown): value is Fields => typeof value === 'object' && value !== null
const tagsOf = ({ isotags }: ScreenNode): string[] => (isotags ? isotags.split(',') : [])
const askHook = (name: keyof ConversionHooks): boolean => guard(`Hook ${name}`, () => morvane.iso[name]?.()) !== false

function interfaceOf(node: string): InterfaceEntry | undefined {
  const { data, util } = morvane
  return data.interfacesmap[util.getIfaceId(data.scrmetadata.nodesmap[node]?.ifaceid ?? '')]
}
const fieldsOf = (node: string, entry = interfaceOf(node)): readonly InterfaceField[] =>
  entry?.nodesmap?.[node]?.elms ?? []
const fieldOf = (node: string, element: string): InterfaceField =>
  fieldsOf(node).find(({ name }) => name === element) ?? { name: element }
const dateFormatOf = (node: string): string => interfaceOf(node)?.dateformat || morvane.data.dfltserverDateFormat

export const padField: MorvaneIso['padField'] = (node, element, value) =>
  packed(fieldOf(node, element), value, dateFormatOf(node))

export const ripField: MorvaneIso['ripField'] = (node, element, text) => {
  const { iso } = morvane
  const field = fieldOf(node, element)
  const trim = field.pad === 'L' ? iso.ltrim : field.pad === 'R' ? iso.rtrim : undefined
  return unpacked(field, trim?.(text, field.padchar ?? '') ?? text, dateFormatOf(node))
}

export function convertRequest(requestName: string, payload: Fields): void {
  if (askHook('preConvertRequest')) pack(requestName, payload)
  askHook('postConvertRequest')
}

function pack(requestName: string, payload: Fields): void {
  const { data, iso, util } = morvane
  const { nodes, nodesmap } = data.scrmetadata
  blocks.clear()
  for (const name of Object.keys(payload).filter((name) => nodesmap[name]?.ifaceid === requestName)) {
    // The payload's nodes are the screen's own: packed there, a second request would multiply its amounts again.
    payload[name] = util.copyJSONObject(payload[name])
    iso.convertNode(requestName, payload[name], name)
  }
  const message = payload.Message_Req
  if (!isNode(message)) return
  for (const node of nodes.filter(({ isotags }) => isotags)) {
    const block = blocks.get(node.name)
    if (block) Object.assign(message, cutIntoTags(block, tagsOf(node), fieldsOf('Message_Req', interfaceOf(node.name))))
    delete message[node.name]
  }
}

export const convertNode: MorvaneIso['convertNode'] = (requestName, value, node) => {
  const { iso } = morvane
  for (const record of [value].flat().filter(isNode)) {
    if (node === 'Message_Req') {
      for (const { name } of fieldsOf(node).filter(isInCents)) record[name] = String(iso.getCents(record[name]))
    } else {
      const texts = fieldsOf(node).map(({ name }) => iso.padField(node, name, record[name]))
      blocks.set(node, (blocks.get(node) ?? '') + texts.join(''))
    }
    for (const [name, member] of Object.entries(record)) if (isNode(member)) iso.convertNode(requestName, member, name)
  }
}

export function convertResponse(replyName: string, { Message_Res: message }: Fields): void {
  if (askHook('preConvertResponse') && isNode(message)) {
    for (const node of morvane.data.scrmetadata.nodes) if (node.ifaceid === replyName) unpack(node, message)
  }
  askHook('postConvertResponse')
}

function unpack(node: ScreenNode, message: Fields): void {
  const tags = tagsOf(node)
  const fields = fieldsOf(node.name)
  const block = tags.map((tag) => String(message[tag] ?? '')).join('')
  if (!block || !fields.length) return
  const valuesOf = (texts: Texts): Fields =>
    Object.fromEntries(Object.entries(texts).map(([name, text]) => [name, morvane.iso.ripField(node.name, name, text)]))
  if (node.multirec === 'Y') {
    message[node.name] = cutRecords(block, fields).map(valuesOf)
    return
  }
  const { record, rest } = cutRecord(block, fields)
  message[node.name] = valuesOf(record)
  if (rest) message[tags.at(-1)!] = rest
}
