/**
 * What a screen's definition says: the nodes of its data, the containers that show them, and their elements.
 * The build writes it as `<screen>_<layout>.json`.
 */
export interface ScreenDefinition {
  readonly interfaces: readonly string[]
  readonly nodes: readonly NodeDefinition[]
  readonly groups: readonly GroupDefinition[]
  readonly containers: readonly ContainerDefinition[]
}

export interface NodeDefinition {
  readonly name: string
  readonly parent: string
  readonly parents: readonly string[]
  readonly reltype: '1:1' | '1:N'
  readonly mrparent?: string
  readonly multirec?: 'Y' | 'N'
  readonly childs?: readonly string[]
  readonly group?: string
  readonly ifaceid?: string
  readonly ifacename?: string
  readonly extname?: string
  readonly isotags?: string
}

export interface GroupDefinition {
  readonly name: string
  readonly containers: readonly string[]
  readonly nodes: readonly string[]
}

export interface ContainerDefinition {
  readonly id: string
  readonly type: string
  readonly multirec: 'Y' | 'N'
  readonly readonly?: 'Y' | 'N'
  readonly nodes: readonly string[]
  readonly elms?: readonly ElementDefinition[]
  readonly group?: string
  readonly paginationstyle?: 'NONE' | 'PAGE1' | 'PAGE2' | 'APPEND'
  readonly pagesize?: number
  readonly style?: string
}

export interface ElementDefinition {
  readonly id: string
  readonly node?: string
  readonly name?: string
  readonly type?: string
  readonly maskformat?: string
  readonly donotformat?: 'Y' | 'N'
  readonly displayasliteral?: 'Y' | 'N'
  readonly relid?: string
  readonly pattern?: string
  readonly maxlen?: number
  readonly minlen?: number
  readonly maxval?: number
  readonly minval?: number
}

/** An interface of the bank, where there is more to say than its name. */
export interface InterfaceSource {
  readonly servicetype?: 'DATABASE' | 'ISO8583' | 'SOAP' | 'REST'
  readonly sessionrequired?: 'Y' | 'N'
  readonly offlinesupport?: 'Y' | 'N'
  readonly nodes?: readonly InterfaceNode[]
}
export interface InterfaceNode {
  readonly name: string
  readonly interfaceid?: string
  readonly extname?: string
  readonly namespacealias?: string
  readonly fields?: readonly string[]
  readonly [property: string]: string | readonly unknown[] | undefined
}
