/** The widgets' own words in the customer's language. */
const english = {
  LIT_UI_CLOSE: 'Close',
} as const

export const caption = (code: keyof typeof english): string => morvane.data.lits?.[code]?.Description || english[code]
