/**
 * What a screen's definition says: the nodes of its data, the containers that show them, and their elements.
 * The build writes it as `<screen>_<layout>.json`; screens write it with `screenData` of `#page`.
 */
export interface ScreenDefinition {
  readonly interfaces: readonly string[]
  readonly nodes: readonly NodeDefinition[]
  readonly groups: readonly GroupDefinition[]
  readonly containers: readonly ContainerDefinition[]
}

export type Flag = 'Y' | 'N'
type DataType = 'STRING' | 'NUMBER' | 'INTEGER' | 'DATE' | 'DATETIME' | 'TIME'

export interface NodeDefinition {
  readonly name: string
  readonly parent: string
  /** All ancestors, outermost first. */
  readonly parents: readonly string[]
  /** "1:N": a list of records. */
  readonly reltype: '1:1' | '1:N'
  /** The list whose record number picks this node's record in a row. */
  readonly mrparent?: string
  readonly multirec?: Flag
  readonly childs?: readonly string[]
  readonly group?: string
  readonly ifaceid?: string
  readonly ifacename?: string
  /** Its name in requests and replies, where that is another one. */
  readonly extname?: string
  readonly isotags?: string
}

/** Containers that show the same records move together. */
export interface GroupDefinition {
  readonly name: string
  readonly containers: readonly string[]
  readonly nodes: readonly string[]
}

type PagingStyle = 'NONE' | 'PAGE1' | 'PAGE2' | 'APPEND'

/** What a container may say beyond the data it shows. */
export interface ContainerSettings extends WidgetSettings, ChartSettings, GaugeSettings {
  /** "Y": shown, never read back. */
  readonly readonly?: Flag
  readonly paginationstyle?: PagingStyle
  readonly pagesize?: number
  /** Containers that stand inside the current row. */
  readonly childs?: readonly string[]
}
export interface ContainerDefinition extends ContainerSettings {
  readonly id: string
  /** "TABLE", "LIST", "TREELIST", "CHART", "GAUGE"; any other value is a form. */
  readonly type: string
  readonly multirec: Flag
  readonly nodes: readonly string[]
  readonly elms?: readonly ElementDefinition[]
  readonly group?: string
}

/** How a field is shown, checked and turned into a widget. */
export interface ElementSettings extends FieldRules, WidgetSettings, GaugeSettings, ActionSettings {
  readonly type?: string
  readonly dtyp?: DataType
  readonly isarray?: Flag
  /** Digits and spaces show a character, letters hide one: "XXXX9999". A masked value is never read back. */
  readonly maskformat?: string
  /** "N": numbers are grouped on the page. */
  readonly donotformat?: Flag
  readonly displayasliteral?: Flag
  /** The element that shows the currency of this amount. */
  readonly relid?: string
  readonly maxdec?: number | null
  readonly lovid?: string
  readonly lovwidthclass?: string
  readonly lovminwidth?: string
  /** The element that takes each column of the row that is picked. */
  readonly returnfields?: readonly string[]
  /** The elements whose values bind the query; "user.lang" stands for the customer's language. */
  readonly bindvariables?: readonly string[]
}
export interface ElementDefinition extends ElementSettings {
  readonly id: string
  readonly node?: string
  readonly name?: string
}

interface FieldRules {
  readonly mand?: Flag
  readonly pattern?: string | null
  readonly casesensitive?: 'UPPERCASE' | 'LOWERCASE' | 'NORESTRICTION' | 'N'
  /** "N", as when nothing is said: special characters are refused. */
  readonly splchr?: Flag
  readonly maxlen?: number
  readonly minlen?: number
  readonly maxval?: number | null
  readonly minval?: number | null
  readonly cents?: string
  readonly pad?: string
  readonly padchar?: string
  readonly lentyp?: string
}

interface WidgetSettings {
  readonly style?: string
  readonly theme?: string
  readonly display?: string
  readonly mode?: string
  readonly preset?: string
  readonly placeholder?: string
  readonly contextmenuid?: string
  readonly secondinputid?: string
  readonly rangepicker?: Flag
  readonly multipleinput?: Flag
  readonly multiselect?: Flag
  readonly closeonselect?: Flag
  readonly autocomplete?: Flag
  readonly lookandfeel?: string
  readonly mindate?: string
  readonly maxdate?: string
  readonly startyear?: string | number
  readonly endyear?: string | number
  readonly options?: readonly { readonly value: string; readonly description: string }[]
  readonly events?: readonly { readonly name: string; readonly func: string }[]
  readonly stages?: unknown
  readonly swipeactions?: unknown
  readonly labels?: unknown
  readonly tabletype?: string
  readonly sorthandle?: string
  readonly hovereffect?: Flag
  readonly groupsort?: Flag
  readonly deletewithundo?: Flag
  readonly createremoveupdate?: Flag
  readonly lockrows?: number
  readonly lockcols?: number
}

export interface GaugeSettings {
  readonly guagetype?: string
  readonly caption?: string
  readonly height?: string
  readonly lowerlimit?: string
  readonly upperlimit?: string
  readonly numberprefix?: string
  readonly numbersuffix?: string
  readonly guageminrange?: readonly string[]
  readonly guagemaxrange?: readonly string[]
  readonly guagerangecolor?: readonly string[]
  readonly gaugevaluetype?: readonly string[]
  readonly gaugevaluenode?: readonly string[]
  readonly gaugevalueelement?: readonly string[]
  readonly gaugetargettype?: string
  readonly gaugetargetnode?: string
  readonly gaugetargetelement?: string
  readonly editmode?: string
}

export interface ChartSettings {
  readonly charttype?: string
  readonly caption?: string
  readonly subcaption?: string
  readonly height?: string
  readonly chartxtitle?: string
  readonly chartytitle?: string
  readonly chartstylesheet?: string
  readonly jshook?: string
  readonly parentnode?: string
  readonly xaxisnode?: string
  readonly xaxiselement?: string
  readonly xaxisfunction?: string
  readonly xdatatype?: string
  readonly yaxisnode?: string
  readonly yaxiselement?: string
  readonly yaxisfunction?: string
  readonly ydatatype?: string
  readonly zaxisnode?: string
  readonly zaxiselement?: string
  readonly zaxisfunction?: string
  readonly zdatatype?: string
}

/** For an element that starts a device action. A `…htmlid` names the element whose value is taken instead. */
export interface ActionSettings {
  readonly successcallback?: string
  readonly failurecallback?: string
  /** The image for the camera, the data file for the map, the number for a text message. */
  readonly defaultvalue?: string
  readonly htmlid?: string
  /** "Y": the server sends the mail; "N": the device's mail app. */
  readonly internal?: Flag
  readonly interfaceid?: string
  readonly bodyhtmlid?: string
  readonly bodyvalue?: string
  readonly cchtmlid?: string
  readonly ccvalue?: string
  readonly mailhtmlid?: string
  readonly mailvalue?: string
  readonly rechtmlid?: string
  readonly recvalue?: string
  readonly sendhtmlid?: string
  readonly sendvalue?: string
  readonly subhtmlid?: string
  readonly subvalue?: string
  readonly latinode?: string
  readonly latielement?: string
  readonly longnode?: string
  readonly longelement?: string
  readonly locnode?: string
  readonly locelement?: string
  readonly locdescnode?: string
  readonly locdescelement?: string
}

/** An interface of the bank, where there is more to say than its name. */
export interface InterfaceSource {
  readonly servicetype?: 'DATABASE' | 'ISO8583' | 'SOAP' | 'REST'
  readonly sessionrequired?: Flag
  readonly offlinesupport?: Flag
  readonly encryptionrequired?: Flag
  readonly ignorenamespaces?: Flag
  readonly dateformat?: string
  readonly nodes?: readonly InterfaceNode[]
}
/** Beside `fields` stands one list a property, in the same order. */
export interface InterfaceNode {
  readonly name: string
  readonly interfaceid?: string
  readonly extname?: string
  readonly namespacealias?: string
  readonly fields?: readonly string[]
  readonly [property: string]: string | readonly unknown[] | undefined
}
