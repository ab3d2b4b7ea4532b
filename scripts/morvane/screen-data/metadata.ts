import { getFile } from '../general/files'
import type { LoadType, ScreenContainer, ScreenMetadata, ScreenNode } from './contract'
import type { ScreenDefinition } from './definition'

export const emptyMetadata = (): ScreenMetadata => ({
  interfaces: [], nodes: [], groups: [], containers: [],
  nodesmap: {}, groupsmap: {}, containersmap: {}, chartsmap: {}, gaugemap: {}, elmsmap: {}, tblsarr: {},
})

export function loadScreenDetails(screen: string, layout: string, type: LoadType): void {
  const { data } = morvane
  data.scrid = screen
  data.scrloid = layout
  data.scrdiv = `scr_${screen}_main`
  const key = `${screen}__${layout}`
  const known = data.store[key]
  if (known && type !== 'CALLFORM') {
    data.scrmetadata = index(known)
    return
  }
  const text = getFile(`${data.scrdefpath}/${screen}_${layout}.json`)
  if (!text) return alert('Metadata File Missing...')
  let definition: ScreenDefinition
  try {
    definition = JSON.parse(text) as ScreenDefinition
  } catch {
    return alert('Incorrect Metadata File')
  }
  data.scrmetadata = index(definition)
  if (type !== 'CALLFORM') data.store[key] = data.scrmetadata
}

function index(definition: ScreenDefinition): ScreenMetadata {
  const metadata = { ...emptyMetadata(), interfaces: definition.interfaces, groups: [...definition.groups] }
  for (const source of definition.nodes) {
    const node: ScreenNode = { ...source, childs: source.childs ?? [], extname: source.extname ?? source.name, currrec: source.reltype === '1:N' ? -1 : 0 }
    metadata.nodes.push(node)
    metadata.nodesmap[node.name] = node
  }
  for (const group of definition.groups) metadata.groupsmap[group.name] = group
  for (const source of definition.containers) {
    const container: ScreenContainer = { paginationstyle: 'NONE', pagesize: 99999, ...source, pagerows: 0, totalrecs: 0, currrec: -1, currpage: 0, totalpages: 0, elmsmap: {} }
    metadata.containers.push(container)
    metadata.containersmap[container.id] = container
    for (const element of source.elms ?? []) metadata.elmsmap[element.id] = container.elmsmap[element.id] = { ...element, container: container.id }
  }
  return metadata
}
