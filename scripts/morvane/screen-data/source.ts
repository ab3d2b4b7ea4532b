import type { ScreenRecord } from './contract'
import type { ContainerSettings, ElementSettings, Flag, ScreenDefinition } from './definition'

/**
 * The form in which a screen writes its definition: records as they nest, and the containers that show them. Names,
 * ids and the types of the screen's data follow from it.
 */
interface NodeSource {
  /** Holds a list of records instead of one. */
  readonly list?: true
  /** The bank's interface that this record and all below it belong to. */
  readonly interface?: string
  /** Its name in requests and replies, where that is another one. */
  readonly extname?: string
  readonly isotags?: string
  readonly fields?: Readonly<Record<string, ElementSettings>>
  readonly nodes?: NodeSources
}
export type NodeSources = Readonly<Record<string, NodeSource>>

export interface ContainerSource<Node extends string, Id extends string> extends ContainerSettings {
  readonly type: 'TABLE' | 'LIST' | 'TREELIST' | 'FORM' | 'CHART' | 'GAUGE'
  readonly nodes?: readonly Node[]
  /** The fields it shows, when not all of its nodes' fields; settings given here count for this container alone. */
  readonly elements?: readonly (Id | (ElementSettings & { readonly id: Id }))[]
  /** Page elements that hold no data of the screen but are checked or set up like the others. */
  readonly others?: Readonly<Record<string, ElementSettings>>
  readonly multirec?: Flag
}
export type ContainerSources<Nodes extends NodeSources> = Readonly<
  Record<string, ContainerSource<NodeName<Nodes>, ElementId<Nodes>>>
>

/** A definition that remembers what it was written from. */
export interface ScreenData<
  Nodes extends NodeSources = NodeSources,
  Container extends string = string,
  Other extends string = string,
> extends ScreenDefinition {
  readonly written?: { readonly nodes: Nodes; readonly container: Container; readonly other: Other }
}

type Below<Node> = Node extends { readonly nodes: infer Nodes extends NodeSources } ? Nodes : {}
type FieldsOf<Node> = Node extends { readonly fields: infer Fields } ? Fields : {}
type Text<Key> = Extract<Key, string>

/** Of a definition that is known only in general, every name may be right. */
type IsGeneral<Nodes> = string extends keyof Nodes ? true : false
type NodeName<Nodes> =
  IsGeneral<Nodes> extends true
    ? string
    : { [Name in keyof Nodes]: Text<Name> | NodeName<Below<Nodes[Name]>> }[keyof Nodes]
type ElementId<Nodes> =
  IsGeneral<Nodes> extends true
    ? string
    : {
        [Name in keyof Nodes]: `${Text<Name>}__${Text<keyof FieldsOf<Nodes[Name]>>}` | ElementId<Below<Nodes[Name]>>
      }[keyof Nodes]

/** Numbers come from the bank as either; from the page they come as text. */
type Value<Field> = Field extends { readonly isarray: 'Y' }
  ? string[]
  : Field extends { readonly dtyp: 'NUMBER' | 'INTEGER' }
    ? string | number
    : string
type RecordOf<Node> = { -readonly [Name in keyof FieldsOf<Node>]?: Value<FieldsOf<Node>[Name]> } & Tree<Below<Node>>
type Tree<Nodes> =
  IsGeneral<Nodes> extends true
    ? ScreenRecord
    : {
        -readonly [Name in keyof Nodes]?: Nodes[Name] extends { readonly list: true }
          ? RecordOf<Nodes[Name]>[]
          : RecordOf<Nodes[Name]>
      }

type Written<Data extends ScreenData> = NonNullable<Data['written']>
/** The data of a screen: `DataOf<typeof payeeData>`. */
export type DataOf<Data extends ScreenData> = Tree<Written<Data>['nodes']>
export type IdOf<Data extends ScreenData> = ElementId<Written<Data>['nodes']> | Written<Data>['other']
export type ContainerOf<Data extends ScreenData> = Written<Data>['container']

type Interfaces<Nodes> = {
  [Name in keyof Nodes]: Nodes[Name] extends { readonly interface: infer Interface extends string } ? Interface : never
}[keyof Nodes]
export type InterfaceOf<Data extends ScreenData> = Interfaces<Written<Data>['nodes']>
/** What a request or reply of an interface holds, for `BankInterfaces`. */
export type BodyOf<Data extends ScreenData, Interface extends InterfaceOf<Data>> = {
  [
    Name in keyof DataOf<Data> as Written<Data>['nodes'][Name & string] extends { readonly interface: Interface }
      ? Name
      : never
  ]: DataOf<Data>[Name]
}
