import { getFile } from '../general/files'
import type { ScreenDefinition } from './definition'
import { buildMetadata, emptyMetadata, firstRecord, freshCounters, joinMetadata } from './metadata'
import { numberFirstRow } from './rows'

/** Makes a screen's definition the current one. Each is read once; later visits start with fresh records and pages. */
export const loadScreenDetails: MorvaneData['loadScreenDetails'] = (screen, layout, type) => {
  const { data } = morvane
  Object.assign(data, { scrid: screen, scrloid: layout, scrdiv: `scr_${screen}_main` })
  const known = type === 'CALLFORM' ? null : data.getScreenDefFromStore(screen, layout)
  if (known) {
    data.scrmetadata = known
    data.initScreenDetails()
    return
  }
  const definition = readDefinition(screen, layout)
  if (!definition) return
  if (type === 'CALLFORM') data.copyScrmetadata(definition)
  else data.store[keyOf(screen, layout)] = data.scrmetadata = buildMetadata(definition)
  meetPage()
}

/** The page stands already: its pattern rows learn their number, its tables their widths. */
function meetPage(): void {
  for (const container of morvane.data.scrmetadata.containers) if (container.multirec === 'Y') numberFirstRow(container)
  morvane.util.setTableWidthDetails()
}

const keyOf = (screen: string, layout: string): string => `${screen}${morvane.data.idSeperator}${layout}`

export const getScreenDefFromStore: MorvaneData['getScreenDefFromStore'] = (screen, layout) =>
  morvane.data.store[keyOf(screen, layout)] ?? null

function readDefinition(screen: string, layout: string): ScreenDefinition | undefined {
  const text = getFile(`${morvane.data.scrdefpath}/${screen}_${layout}.json`)
  try {
    if (text) return JSON.parse(text) as ScreenDefinition
    alert('Metadata File Missing...')
  } catch {
    alert('Incorrect Metadata File')
  }
  return undefined
}

export const initScreenDetails: MorvaneData['initScreenDetails'] = () => {
  const { nodes, containers } = morvane.data.scrmetadata
  for (const node of nodes) node.currrec = firstRecord(node)
  for (const container of containers) Object.assign(container, freshCounters())
  meetPage()
}

/** Builds a record of its own: the screen's kept definition stays without the call form. */
export const copyScrmetadata: MorvaneData['copyScrmetadata'] = (definition) => {
  const { data } = morvane
  data.scrmetadata = joinMetadata(data.scrmetadata ?? emptyMetadata(), buildMetadata(definition))
}
