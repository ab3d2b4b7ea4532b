import type {
  ContainerDefinition,
  ElementDefinition,
  ElementSettings,
  GroupDefinition,
  NodeDefinition,
} from '../../scripts/morvane/screen-data/definition'
import type {
  ContainerSource,
  ContainerSources,
  NodeSources,
  ScreenData,
} from '../../scripts/morvane/screen-data/source'

/**
 * Writes a screen's definition from its records and containers:
 *
 *     export const payeeData = screenData({
 *       nodes: {
 *         Payee: { list: true, interface: 'PayeeList', fields: { name: field.text(), limit: field.amount() } },
 *       },
 *       containers: { payees: { type: 'LIST', nodes: ['Payee'], paginationstyle: 'PAGE1', pagesize: 10 } },
 *     })
 *
 * The page gives it as its `definition`; the unit works with `screenView<typeof payeeData>()`.
 */
export function screenData<
  const Nodes extends NodeSources = {},
  const Containers extends ContainerSources<Nodes> = {},
>(source: {
  readonly nodes?: Nodes
  readonly containers?: Containers
}): ScreenData<Nodes, Extract<keyof Containers, string>, OtherIds<Containers>> {
  const nodes = nodesOf(source.nodes ?? {})
  const containers = Object.entries<ContainerSource<string, string>>(source.containers ?? {}).map(([id, container]) =>
    containerOf(id, container, nodes),
  )
  const groups = groupsOf(containers)
  const groupOf = (names: readonly string[]): string | undefined =>
    groups.find((group) => names.some((name) => group.nodes.includes(name)))?.name
  return {
    interfaces: [...new Set(nodes.flatMap(({ ifaceid }) => ifaceid ?? []))],
    nodes: nodes.map(({ fields: _fields, ...node }) => ({ ...node, group: groupOf([node.name]) })),
    groups,
    containers: containers.map((container) =>
      moves(container) ? { ...container, group: groupOf(container.nodes) } : container,
    ),
  }
}
type OtherIds<Containers> = {
  [Id in keyof Containers]: Containers[Id] extends { readonly others: infer Others }
    ? Extract<keyof Others, string>
    : never
}[keyof Containers]

const settled =
  <const Preset extends ElementSettings>(preset: Preset) =>
  <const Settings extends ElementSettings = {}>(settings?: Settings): Preset & Settings =>
    ({ ...preset, ...settings }) as Preset & Settings

/** The kinds of fields; each takes what more there is to say: `field.text({ mand: 'Y', maxlen: 30 })`. */
export const field = {
  text: settled({ dtyp: 'STRING' }),
  /** Takes the special characters that a plain text refuses. */
  freeText: settled({ dtyp: 'STRING', splchr: 'Y' }),
  /** Grouped on the page, plain in the data. */
  amount: settled({ dtyp: 'NUMBER', donotformat: 'N' }),
  wholeNumber: settled({ dtyp: 'INTEGER' }),
  date: settled({ dtyp: 'DATE' }),
  dateTime: settled({ dtyp: 'DATETIME' }),
  time: settled({ dtyp: 'TIME' }),
  /** Several texts, shown with commas between them. */
  texts: settled({ dtyp: 'STRING', isarray: 'Y' }),
}

/** Fields that are texts and nothing more. */
export const textFields = <const Names extends readonly string[]>(
  ...names: Names
): Record<Names[number], ReturnType<typeof field.text>> =>
  Object.fromEntries(names.map((name) => [name, field.text()])) as never

interface WrittenNode extends NodeDefinition {
  readonly fields: Readonly<Record<string, ElementSettings>>
}
function nodesOf(sources: NodeSources, above: readonly WrittenNode[] = []): WrittenNode[] {
  return Object.entries(sources).flatMap(
    ([name, { list, interface: own, fields = {}, nodes = {}, extname, isotags }]) => {
      const parent = above.at(-1)
      const ifaceid = own ?? parent?.ifaceid
      const listAbove = above.findLast(({ reltype }) => reltype === '1:N')
      const node: WrittenNode = {
        name,
        fields,
        extname,
        isotags,
        ifaceid,
        ifacename: ifaceid && name,
        parent: parent?.name ?? '',
        parents: above.map((ancestor) => ancestor.name),
        childs: Object.keys(nodes),
        reltype: list ? '1:N' : '1:1',
        multirec: list ? 'Y' : 'N',
        mrparent: list ? name : (listAbove?.name ?? name),
      }
      return [node, ...nodesOf(nodes, [...above, node])]
    },
  )
}

const showsRows = ['TABLE', 'LIST', 'TREELIST']
function containerOf(
  id: string,
  source: ContainerSource<string, string>,
  all: readonly WrittenNode[],
): ContainerDefinition {
  const {
    nodes = [],
    elements,
    others = {},
    multirec = showsRows.includes(source.type) ? 'Y' : 'N',
    ...settings
  } = source
  const bound = all.filter(({ name }) => nodes.includes(name)).flatMap(elementsOf)
  const chosen = elements?.map((element) => {
    const { id, ...own }: ElementDefinition = typeof element === 'string' ? { id: element } : element
    return { ...bound.find((known) => known.id === id)!, ...own }
  })
  return {
    id,
    multirec,
    nodes,
    ...settings,
    elms: [...(chosen ?? bound), ...Object.entries(others).map(([id, other]) => ({ id, ...other }))],
  }
}
const elementsOf = ({ name: node, fields }: WrittenNode): ElementDefinition[] =>
  Object.entries(fields).map(([name, settings]) => ({ id: `${node}__${name}`, node, name, ...settings }))

const moves = ({ type, nodes }: ContainerDefinition): boolean => type !== 'CHART' && nodes.length > 0
/** A list and the form beside it show the same record: containers with a node in common move together. */
function groupsOf(containers: readonly ContainerDefinition[]): GroupDefinition[] {
  const groups: GroupDefinition[] = []
  for (const { id, nodes } of containers.filter(moves)) {
    const joined = groups.filter((group) => group.nodes.some((name) => nodes.includes(name)))
    const group = {
      name: joined[0]?.name ?? id,
      containers: [...joined.flatMap((other) => other.containers), id],
      nodes: [...new Set([...joined.flatMap((other) => other.nodes), ...nodes])],
    }
    groups.splice(0, groups.length, ...groups.filter((other) => !joined.includes(other)), group)
  }
  return groups
}
