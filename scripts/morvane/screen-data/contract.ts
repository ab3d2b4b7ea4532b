import type { ContainerDefinition, ElementDefinition, GroupDefinition, NodeDefinition, ScreenDefinition } from './definition'

export type ScreenRecord = Record<string, unknown>
export type LoadType = 'PAGE' | 'SUBSCREEN' | 'CALLFORM'

export interface ScreenNode extends Omit<NodeDefinition, 'childs' | 'extname'> {
  childs: readonly string[]
  extname: string
  /** The current record: -1 for a list nobody has chosen from. */
  currrec: number
}
export interface ScreenContainer extends ContainerDefinition {
  pagerows: number
  totalrecs: number
  currrec: number
  currpage: number
  totalpages: number
  elmsmap: Record<string, ScreenElement>
}
export interface ScreenElement extends ElementDefinition {
  container: string
}
export interface ScreenMetadata extends Omit<ScreenDefinition, 'nodes' | 'containers'> {
  nodes: ScreenNode[]
  groups: GroupDefinition[]
  containers: ScreenContainer[]
  nodesmap: Record<string, ScreenNode>
  groupsmap: Record<string, GroupDefinition>
  containersmap: Record<string, ScreenContainer>
  chartsmap: Record<string, ScreenContainer>
  gaugemap: Record<string, ScreenContainer>
  elmsmap: Record<string, ScreenElement>
  tblsarr: Record<string, ScreenContainer>
}

/** The state of the screen on display. */
interface ScreenState {
  scrid: string
  prevscrid: string
  scrloid: string
  scrdiv: string
  scrmetadata: ScreenMetadata
  scrdata: ScreenRecord
  scrdatabackup: ScreenRecord
  scrresp: ScreenRecord
  scrinterfaceData: ScreenRecord
  store: Record<string, ScreenMetadata>
}

interface ScreenDataOps {
  loadScreenDetails: (screen: string, layout: string, type: LoadType) => void
  /** Paints the screen data: every container, or those of one interface. */
  loadData: (interfaceName?: string) => void
  /** Reads the screen back into its data; answers the nodes of one interface, or everything. */
  buildData: (interfaceName?: string) => ScreenRecord
  getElemValue: (id: string) => string
  setElemValue: (id: string, value: unknown) => void
}

declare global {
  interface MorvaneData extends ScreenState, ScreenDataOps {}
}
