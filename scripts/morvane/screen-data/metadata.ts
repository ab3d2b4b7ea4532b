/*
 * Turns a screen's definition into lists and lookup maps that carry the running state, such as
 * current record and page. `buildMetadata` makes the nodes first, because elements find their
 * interface's rules through them, then the containers, and `indexed` derives the maps.
 * `joinMetadata` merges the lists of two such results and indexes them again. Lists and maps hold
 * the same objects, so a position changed through one shows in the other.
 */
import type { InterfaceField } from '../startup/contract'
import type {
  ContainerCounters,
  NameCorrection,
  ScreenContainer,
  ScreenElement,
  ScreenMetadata,
  ScreenNode,
} from './contract'
import type { ContainerDefinition, ElementDefinition, NodeDefinition, ScreenDefinition } from './definition'

/** Builds what the running screen looks things up in from what its definition says. */
export const emptyMetadata = (): ScreenMetadata => ({
  interfaces: [],
  nodes: [],
  groups: [],
  containers: [],
  nodesmap: {},
  groupsmap: {},
  containersmap: {},
  chartsmap: {},
  gaugemap: {},
  elmsmap: {},
  tblsarr: {},
  ifacedet: {},
})

export const freshCounters = (): ContainerCounters => ({
  pagerows: 0,
  totalrecs: 0,
  currrec: -1,
  currpage: 0,
  totalpages: 0,
})
/**
 * A list starts at -1, before any record is current; a single record is at 0 from the start.
 */
export const firstRecord = ({ reltype }: NodeDefinition): number => (reltype === '1:N' ? -1 : 0)

export function buildMetadata(definition: ScreenDefinition): ScreenMetadata {
  const nodes = definition.nodes.map(buildNode)
  const nodesmap = byKey(nodes, 'name')
  const containers = definition.containers.map((container) => buildContainer(container, nodesmap))
  return indexed({
    ...emptyMetadata(),
    interfaces: definition.interfaces,
    groups: definition.groups,
    nodes,
    containers,
  })
}

/**
 * Adds a call form to the screen it opens in, whose own records stay where they are. A form that is opened again takes
 * the place of its earlier self.
 */
export function joinMetadata(screen: ScreenMetadata, form: ScreenMetadata): ScreenMetadata {
  const containers = [...others(screen.containers, form.containers, 'id'), ...form.containers]
  // The nodes shown by those containers of the screen that the form does not replace.
  const stillShown = new Set(others(screen.containers, form.containers, 'id').flatMap(({ nodes }) => nodes))
  // A node that the screen still shows keeps its current record, or opening the form would move
  // the screen's records. This writes into the form's nodes, so `form` must be newly built.
  for (const node of form.nodes)
    if (stillShown.has(node.name)) node.currrec = screen.nodesmap[node.name]?.currrec ?? node.currrec
  return indexed({
    ...emptyMetadata(),
    containers,
    interfaces: [...new Set([...screen.interfaces, ...form.interfaces])],
    groups: [...others(screen.groups, form.groups, 'name'), ...form.groups],
    nodes: [...others(screen.nodes, form.nodes, 'name'), ...form.nodes],
  })
}
const others = <Key extends string, Entry extends Record<Key, string>>(
  all: readonly Entry[],
  without: readonly Entry[],
  key: Key,
): Entry[] => all.filter((entry) => !without.some((other) => other[key] === entry[key]))
/**
 * When two entries share a key, the later one wins.
 */
const byKey = <Key extends string, Entry extends Record<Key, string>>(
  list: readonly Entry[],
  key: Key,
): Record<string, Entry> => Object.fromEntries(list.map((entry) => [entry[key], entry]))

/**
 * Fills the maps of the object it is given and returns that same object. An element id used in two
 * containers leads to the one in the later container.
 */
function indexed(metadata: ScreenMetadata): ScreenMetadata {
  const { interfaces, nodes, groups, containers } = metadata
  const nodesmap = byKey(nodes, 'name')
  const ofType = (type: string): Record<string, ScreenContainer> =>
    byKey(
      containers.filter((container) => container.type === type),
      'id',
    )
  return Object.assign(metadata, {
    nodesmap,
    groupsmap: byKey(groups, 'name'),
    containersmap: byKey(containers, 'id'),
    chartsmap: ofType('CHART'),
    gaugemap: ofType('GAUGE'),
    tblsarr: ofType('TABLE'),
    elmsmap: Object.assign({}, ...containers.map(({ elmsmap }) => elmsmap)) as Record<string, ScreenElement>,
    ifacedet: corrections(interfaces, nodesmap),
  })
}

/**
 * An empty `extname` counts as none, so the node's own name stands in for it.
 */
const buildNode = (source: NodeDefinition): ScreenNode => ({
  ...source,
  childs: source.childs ?? [],
  extname: source.extname || source.name,
  currrec: firstRecord(source),
})

export const isDrawing = ({ type }: ContainerDefinition): boolean => type === 'CHART' || type === 'GAUGE'

function buildContainer(source: ContainerDefinition, nodes: Record<string, ScreenNode>): ScreenContainer {
  // Without a paging style the container gets "NONE" and pages of 99999 records, over any
  // `pagesize` it gave. With a style, its own size stays, even if undefined.
  const paging = source.paginationstyle ? {} : { paginationstyle: 'NONE' as const, pagesize: 99999 }
  // A drawing's elements are passed on as they are and stay out of `elmsmap`, so they are not
  // found by id.
  const elms = isDrawing(source)
    ? source.elms
    : (source.elms ?? []).map((element) => buildElement(element, source.id, nodes))
  return {
    ...source,
    ...paging,
    ...freshCounters(),
    elms,
    elmsmap: isDrawing(source) ? {} : byKey(elms as ScreenElement[], 'id'),
  }
}

/** What the interface says of a field overrules the screen; its limits and its pattern are the screen's own. */
const ruledByInterface = [
  'dtyp',
  'cents',
  'pad',
  'padchar',
  'mand',
  'maxdec',
  'lentyp',
  'casesensitive',
  'isarray',
  'splchr',
] as const
const defaults = {
  dtyp: 'STRING',
  cents: 'N',
  pad: 'N',
  padchar: '',
  mand: 'N',
  isarray: 'N',
  lentyp: 'VARIABLE',
  maxlen: 9999,
  minlen: 0,
  maxval: null,
  minval: null,
  pattern: null,
  casesensitive: 'NORESTRICTION',
  splchr: 'N',
}

function buildElement(source: ElementDefinition, container: string, nodes: Record<string, ScreenNode>): ScreenElement {
  const element: ScreenElement = { ...source, container }
  // An element tied to no field gets neither rules nor defaults, only its container's id.
  if (!source.node || !source.name) return element
  const { isNull, populateDefProps } = morvane.util
  const field: Partial<InterfaceField> = fieldOf(source, nodes[source.node]) ?? {}
  // Only what the interface really states overrules. If it says `mand` "Y" and `maxlen` 5 where
  // the screen says "N" and 20, the result is "Y" and 20, as `maxlen` is not in the list.
  const ruled = ruledByInterface
    .filter((property) => !isNull(field[property]))
    .map((property) => [property, field[property]])
  Object.assign(element, Object.fromEntries(ruled))
  for (const [property, value] of Object.entries(defaults)) populateDefProps(element, property, value)
  return element
}

/**
 * The interface's fields are looked up by the element's id, such as `Payee__name`. A gap anywhere
 * on the way gives undefined, and the element then keeps the screen's own settings.
 */
function fieldOf({ id }: ElementDefinition, node: ScreenNode | undefined): InterfaceField | undefined {
  if (!node?.ifaceid) return undefined
  return morvane.data.interfacesmap[morvane.util.getIfaceId(node.ifaceid)]?.nodesmap?.[node.ifacename ?? '']?.elmsmap?.[
    id
  ]
}

/** Under each name that an interface's request and reply go by: which nodes have another name there. */
function corrections(
  interfaces: readonly string[],
  nodesmap: Record<string, ScreenNode>,
): Record<string, NameCorrection> {
  const found: Record<string, NameCorrection> = {}
  // Makes the entry on first request and returns the same one afterwards, so several nodes can add
  // to it.
  const entry = (name: string): NameCorrection => (found[name] ??= { correctionreqd: 'N', ifaceextmap: {} })
  // `PayeeList` gets entries as `PayeeList`, `PayeeList_Req` and `PayeeList_Res`, all starting
  // with "N", so a lookup under these names finds one even when nothing is renamed.
  for (const name of interfaces) for (const tail of ['', '_Req', '_Res']) entry(name + tail)
  for (const { ifaceid, name, extname, parents } of Object.values(nodesmap)) {
    if (!ifaceid || extname === name) continue
    // The path is made of outside names, outermost first: `Payee__BankDtls__BrnchDtls` leads back
    // to `Branch`. A parent that is not among the nodes goes by the name given.
    const path = [...parents.map((parent) => nodesmap[parent]?.extname ?? parent), extname].join(
      morvane.data.idSeperator,
    )
    const correction = entry(ifaceid)
    correction.correctionreqd = 'Y'
    correction.ifaceextmap[path] = name
  }
  return found
}
