interface AmountOps {
  /** Grouped text that keeps the decimals of its number; whatever is no plain number gives 0.00. */
  numbToAmntConv_func: (value: string | number | null | undefined) => string
  /** For leaving an amount field. */
  formatNumberamount: (field: HTMLInputElement) => void
  /** For entering an amount field. */
  onFocusUnformatNo: (field: HTMLInputElement) => void
}

interface DateOps {
  getCurrentDate: () => string
  formatAMPM: (date: Date) => string
  generateDateTime: () => string
  getDateTime: () => string
  getCurrentDateTimeString: () => string
}

declare global {
  interface MorvaneApp extends AmountOps, DateOps {
    randomString: (length: number, characters: string) => string
  }
  interface PageGlobals {
    getPaddedArray: (text: string, length: number) => string[]
  }
  var getPaddedArray: PageGlobals['getPaddedArray']
}
export {}
