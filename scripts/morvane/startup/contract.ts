type CatalogueMessage = { readonly Message: string; readonly type: string }

interface Catalogues {
  contents: Record<string, unknown>
  nooffiles: number
  interfaces: InterfaceEntry[]
  interfacesmap: Record<string, InterfaceEntry>
  internalInterfaces: Record<string, { session: string }>
  messages: Record<string, CatalogueMessage> | undefined
  lits: Record<string, { readonly Description: string }> | undefined
  lovs: Record<string, ListDefinition>
  ccys: Record<string, { readonly decimals: number }>
}

/** A list of values as the project file describes it: position i of every array belongs to column i. */
export interface ListDefinition {
  readonly columns: readonly string[]
  readonly dtypes: readonly string[]
  readonly titles?: readonly string[]
  readonly filters?: readonly string[]
  readonly querybydefault?: string
  readonly sessionRequired?: string
}
export interface InterfaceField {
  readonly name: string
  dtyp?: string
  cents?: string
  pad?: string
  padchar?: string
  mand?: string
  pattern?: string
  casesensitive?: string
  splchr?: string
  lentyp?: string
  isarray?: string
  maxdec?: number | null
  maxlen?: number | null
  minlen?: number | null
  maxval?: number | null
  minval?: number | null
  namespace?: string
  namespacealias?: string
}
export interface InterfaceNodeEntry {
  readonly name: string
  readonly fields?: readonly string[]
  elms?: InterfaceField[]
  elmsmap?: Record<string, InterfaceField>
  readonly [property: string]: unknown
}
export interface InterfaceEntry {
  readonly name?: string
  readonly servicetype?: string
  readonly sessionrequired?: string
  readonly offlinesupport?: string
  readonly encryptionrequired?: string
  readonly ignorenamespaces?: string
  readonly dateformat?: string
  readonly nodes?: InterfaceNodeEntry[]
  readonly internalInterfaces?: Record<string, { session: string }>
  nodesmap?: Record<string, InterfaceNodeEntry>
}

interface StartUpState extends Catalogues {
  scrdefpath: string
  projdefpath: string
  dataJsonFilePath: string
  styleResourcePath: string
  orientation: string
  auditLogKey: string
  logSeperator: string
  idSeperator: string
  recSeperator: string
  dfltserverDateFormat: string
  dfltserverDateTimeFormat: string
  dfltserverTimeFormat: string
  widgetdateformat: string
  devicetype: string
  dfltdecimals: number
  logmessages: string
  displayasliteral: string
  defaultauth: string | null
  animationsupport: boolean
}

interface StartUpOps {
  loadProjectDetails: () => void
  loadFileSuccess: (id: string, text: string) => void
  loadFileFail: () => void
  setProjectDetails: () => void
  setEnvironment: () => void
  loadUserSettings: () => void
  loadInterfaces: () => void
  loadMessages: () => void
  loadLITCodes: () => void
  loadLOVDetails: () => void
  loadCurrencyDetails: () => void
}

interface UserSettings {
  dateformat: string
  timeformat: string
  datetimeformat: string
  decimalseperator: string
  thousandseperator: string
  numbermask: string
  theme: string
  language: string
  enableanimations: string | boolean
  logLevel: string
  getLogLines: string
  trackLocation: string | null
  id: string
  name: string
  extIdentifier: string
  profilePic: string
  lastLogin: string
  origination: string
}

declare global {
  interface MorvaneData extends StartUpState, StartUpOps {}
  interface MorvaneUser extends UserSettings {}
  interface MorvaneLoader {
    loaded: () => void
    launch: () => void
  }
  interface MorvaneWorkflow {
    buildWFArray?: () => void
  }
}
