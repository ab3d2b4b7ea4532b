interface FormatOps {
  userDateFormat: () => string
  userDateTimeFormat: () => string
}
declare global {
  interface MorvaneUtil extends FormatOps {}
}
export {}
