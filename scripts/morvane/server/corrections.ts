import { interfaceOf } from './interfaces'

/** The bank's messages may name their nodes otherwise than the screens do: names change on both ways. */
type Json = Record<string, unknown>
const isNode = (value: unknown): value is object => typeof value === 'object' && value !== null
const recordsOf = (node: object): Json[] => (Array.isArray(node) ? node.filter(isNode) : [node]) as Json[]
const childrenOf = (record: Json): [string, object][] =>
  Object.entries(record).filter((entry): entry is [string, object] => isNode(entry[1]))

function move(record: Json, oldName: string, newName: string, value: unknown): void {
  delete record[oldName]
  record[newName] = value
}

export function renameNode(parent: Json, node: object, oldName: string, newName: string): object {
  if (oldName === newName) return node
  const copy = morvane.util.copyJSONObject(node)
  move(parent, oldName, newName, copy)
  return copy
}

export function correctRequest(name: string, body: Json): void {
  const { data, server } = morvane
  const entry = interfaceOf(name)
  const renames = data.scrmetadata.ifacedet[name]?.correctionreqd === 'Y'
  const aliases = entry?.servicetype === 'SOAP' && (entry.ignorenamespaces || 'N') === 'N'
  if (renames || aliases) {
    childrenOf(body).every(([nodeName, node]) => {
      // The screen keeps its own data as it is.
      const copy = morvane.util.copyJSONObject(node)
      body[nodeName] = copy
      return server.correctReqNode(renames, aliases, name, body, copy, nodeName)
    })
  }
  if (isNode(body.MorvaneMessage_Req)) data.scrinterfaceData = body.MorvaneMessage_Req as Json
}

/** Answers false at a node that the screen does not know: the rest is sent as it is. */
export const correctReqNode: MorvaneServer['correctReqNode'] = (renames, aliases, name, parent, node, nodeName) => {
  const { data, server } = morvane
  const entry = interfaceOf(name)?.nodesmap?.[data.scrmetadata.nodesmap[nodeName]?.ifacename ?? '']
  if (!entry) return false
  const bareName = renames && entry.extname ? String(entry.extname) : nodeName
  const newName = aliases && entry.namespacealias ? `${String(entry.namespacealias)}:${bareName}` : bareName
  return recordsOf(server.renameNode(parent, node, nodeName, newName)).every((record) =>
    Object.entries(record).every(([field, value]) => {
      if (isNode(value)) return server.correctReqNode(renames, aliases, name, record, value, field)
      const alias = aliases && entry.elmsmap?.[`${entry.name}${data.idSeperator}${field}`]?.namespacealias
      if (alias) move(record, field, `${alias}:${field}`, value)
      return true
    }),
  )
}

export function correctResponse(replyName: string, body: Json): void {
  const { data, server } = morvane
  if (data.scrmetadata.ifacedet[replyName]?.correctionreqd === 'Y') {
    for (const [nodeName, node] of childrenOf(body)) server.correctResNode(replyName, body, node, nodeName, '')
  }
  if (interfaceOf(replyName)?.nodesmap?.MorvaneMessage_Res) data.scrresp = { MorvaneMessage_Res: body }
}

export const correctResNode: MorvaneServer['correctResNode'] = (replyName, parent, node, nodeName, path) => {
  const { data, server } = morvane
  const ownPath = path ? `${path}${data.idSeperator}${nodeName}` : nodeName
  const screenName = data.scrmetadata.ifacedet[replyName]?.ifaceextmap[ownPath] ?? nodeName
  for (const record of recordsOf(server.renameNode(parent, node, nodeName, screenName))) {
    for (const [childName, child] of childrenOf(record))
      server.correctResNode(replyName, record, child, childName, ownPath)
  }
}

export function convertToMultiRecord(body: Json): void {
  childrenOf(body).every(([nodeName, node]) => morvane.server.convertNodeToMultiRecord(body, node, nodeName))
}

/**
 * A list of one arrives as its record.
 * Answers false at a node that the screen does not know: the rest stays as it came.
 */
export const convertNodeToMultiRecord: MorvaneServer['convertNodeToMultiRecord'] = (parent, node, nodeName) => {
  const { data, server, util } = morvane
  const known = data.scrmetadata.nodesmap[nodeName]
  if (!known) return false
  let kept = node
  if (known.reltype === '1:N' && !Array.isArray(node)) {
    kept = [util.copyJSONObject(node)]
    move(parent, nodeName, nodeName, kept)
  }
  return recordsOf(kept).every((record) =>
    childrenOf(record).every(([childName, child]) => server.convertNodeToMultiRecord(record, child, childName)),
  )
}
