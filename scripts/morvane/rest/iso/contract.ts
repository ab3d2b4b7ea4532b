export type Fields = Record<string, unknown>
/** No date, "", "null" and "undefined" all mean now. */
type DateOut = (date?: Date | string | null) => string
type DateIn = (text: string, format: string) => string

interface ConversionOps {
  /** Packs a node into its block, and the nodes below it into theirs. */
  convertNode: (requestName: string, value: unknown, node: string) => void
  padField: (node: string, element: string, value: unknown) => string
  ripField: (node: string, element: string, text: string) => string | number
}

interface ValueOps {
  lpad: (text: string, length: number, character: string) => string
  rpad: (text: string, length: number, character: string) => string
  ltrim: (text: string, character: string) => string
  rtrim: (text: string, character: string) => string
  getCents: (amount: unknown) => number
  convertNumber: (text: unknown) => number
  getISO8583Date10: DateOut
  getISO8583Time6: DateOut
  getISO8583Date4: DateOut
  convertISO8583Date10: DateIn
  convertISO8583Time6: DateIn
  convertISO8583Date4: DateIn
}

/** Each may be absent; a pre-hook's false leaves the message as it is. */
export interface ConversionHooks {
  preConvertRequest?: () => unknown
  postConvertRequest?: () => unknown
  preConvertResponse?: () => unknown
  postConvertResponse?: () => unknown
}

declare global {
  interface MorvaneIso extends ConversionOps, ValueOps, ConversionHooks {}
}
