import type { ElementDefinition } from '../screen-data/definition'

/** "LAKH" groups 2,50,000; "MILLION" groups 250,000; any other text groups nothing. */
type NumberMask = 'LAKH' | 'MILLION' | (string & {})
type Epoch = 'sssssssssssss'
type Converted<Pattern> = Pattern extends Epoch ? string | number : string

interface NumberFormats {
  /**
   * Shows a number. The value must be ungrouped, with a full stop as its decimal point: of "1,25,000" only the 1 is a
   * number. Decimals beyond the wanted count are cut, never rounded.
   */
  formatNumber: (
    value: unknown,
    decimalSeparator: string,
    thousandSeparator: string,
    decimals: number,
    mask: NumberMask,
  ) => string
  million: (text: string, decimalSeparator: string, thousandSeparator: string, decimals: number) => string
  lakh: (text: string, decimalSeparator: string, thousandSeparator: string, decimals: number) => string
  /** The text without its grouping, with a full stop as decimal point; "" for nothing, 0 and false. */
  unFormatNumber: (text: unknown, thousandSeparator: string) => string
  getCcyDecFmtValue: (amount: unknown, decimalSeparator: string, decimals: number) => string
  /** 250000 as 2.5L or 250k. */
  formatNumberToLiteral: (
    text: string,
    decimalSeparator: string,
    thousandSeparator: string,
    decimals: number,
    mask: NumberMask,
  ) => string
  /** "2.5L" as 250000; a text that is no such literal comes back unchanged. */
  formatLiteralToNumber: (text: string) => string | number
  convertNumber: (number: number, places: number) => string | number
}

interface DateFormats {
  /** Rewrites a date from one pattern to another; what does not parse, or lacks a pattern, comes back unchanged. */
  formatDate: <Target extends string>(
    value: unknown,
    source: string | undefined,
    target: Target | undefined,
  ) => Converted<Target>
  formatDateTime: <Target extends string>(value: unknown, source: string, target: Target) => Converted<Target>
  formatTime: <Target extends string>(value: unknown, source: string, target: Target) => Converted<Target>
  /** The same from a pattern that ends in a zone, such as "yyyy-MM-dd HH:mm:ss GMT+0530", to the device's time. */
  getFormattedDateValue: (value: unknown, source: string, target: string) => string | number
  getServerDateFormat: (node: string) => string
  getServerDateTimeFormat: (node: string) => string
  getServerTimeFormat: (node: string) => string
  userDateFormat: () => string
  userDateTimeFormat: () => string
}

interface FieldFormats {
  getDecimalPoints: (element: ElementDefinition | undefined, row: number) => number
  /** Puts a number field into display form when it is left; a value that is no number is taken out. */
  formatNumberObj: (field: HTMLInputElement) => void
  /** Groups an amount while it is typed. */
  formatAmount: (field: HTMLInputElement) => void
  changeTypeToText: (field: HTMLInputElement) => void
  getMaskedValue: (mask: string, value: string) => string
  /** The interface behind a request's or reply's name. */
  getIfaceId: (name: string) => string
}

declare global {
  interface MorvaneUtil extends NumberFormats, DateFormats, FieldFormats {}
}
