/**
 * Types the general helpers that are reached through `morvane.util`. The interfaces are merged
 * into the global `MorvaneUtil`, so callers use them without an import. In a `LoadRequest`,
 * `async` decides whether `loadFile` blocks and returns the content, or answers through its
 * callbacks alone.
 */
export type LoadRequest = { readonly id: string; readonly path: string; readonly async: boolean }

interface FileOps {
  /** The text of a file of the app, or false when there is none. */
  getFile: (path: string) => string | false
  /**
   * The blocking form also returns the parsed content, or undefined when it cannot be read. On iOS
   * neither callback runs in either form.
   */
  loadFile: (request: LoadRequest, success: (id: string, text: string) => unknown, failure: () => unknown) => unknown
}

interface GeneralOps {
  isNull: (value: unknown) => value is null | undefined | ''
  getNewArray: () => unknown[]
  getNewObject: () => Record<string, unknown>
  copyJSONObject: <Value>(value: Value) => Value
  containsKey: (map: object, key: string) => boolean
  containsArrayElm: (list: readonly unknown[], value: unknown) => boolean
  getDataType: (value: unknown) => string
  getInt: (value: unknown) => number | null
  getFloat: (value: unknown) => number | null
  isObjectEmpty: (record: object) => boolean
  replaceAll: (text: string, find: string, replacement: string) => string
  getObjIdWORowNumber: (element: Element) => string
  getObjRowNumber: (element: Element) => number
  groupFunction: (values: readonly unknown[], name: string) => number | undefined
  isChild: (child: string, parent: string) => boolean
  getHeirarchy: (node: string) => string
  store: (key: string, value: unknown) => void
  retrieve: (key: string) => string | null
  populateDefProps: <Target extends object>(record: Target, property: string, value: unknown) => Target
}

declare global {
  interface MorvaneUtil extends FileOps, GeneralOps {}
  interface PageGlobals {
    json2xml: (record: unknown) => string | null
  }
  // It has to be `var`: a `let` or `const` would not give `globalThis` the property.
  var json2xml: PageGlobals['json2xml']
}
