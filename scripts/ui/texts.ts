/** The widgets' own words in the customer's language. */
const english = {
  LIT_UI_LOADING: 'Loading',
  LIT_UI_CLOSE: 'Close',
  LIT_UI_REMOVE: 'Remove',
  LIT_UI_RELOAD: 'Reload',
  LIT_UI_DETAILS: 'Details',
  LIT_UI_CHOOSE_DATE: 'Choose a date',
  LIT_UI_DAY_UNREADABLE: 'Write the date like <#>.',
  LIT_UI_DAY_TOO_EARLY: 'Choose <#> or later.',
  LIT_UI_DAY_TOO_LATE: 'Choose <#> or earlier.',
  LIT_UI_SIGNS: 'This cannot be used here: <#>',
  LIT_UI_ENGLISH_LETTERS: 'Please write this in English letters.',
  LIT_UI_PREVIOUS_MONTH: 'Previous month',
  LIT_UI_NEXT_MONTH: 'Next month',
  LIT_UI_MONTH: 'Month',
  LIT_UI_YEAR: 'Year',
  LIT_UI_TIME: 'Time',
  LIT_UI_START: 'From',
  LIT_UI_END: 'To',
  LIT_UI_FILTER: 'Type to filter...',
  LIT_UI_NO_RESULTS: 'No results',
  LIT_UI_ADD_TAG: 'add a tag',
  LIT_UI_DELETE: 'Delete',
  LIT_UI_SPAWN: 'Spawn',
  LIT_UI_UNDO: 'Undo',
  LIT_UI_MOVE: 'Move',
  LIT_UI_COLUMNS_LEFT: 'Columns to the left',
  LIT_UI_COLUMNS_RIGHT: 'Columns to the right',
  LIT_UI_ROWS_ABOVE: 'Rows above',
  LIT_UI_ROWS_BELOW: 'Rows below',
  LIT_FILL_IN: 'Please fill this in.',
  LIT_DISP_OK: 'OK',
  LIT_DISP_CANCEL: 'Cancel',
} as const
/**
 * Taken from the keys of the table, so a code without an English text does not compile and the
 * fallback below finds one for each code.
 */
export type Caption = keyof typeof english

/**
 * The text in morvane.data.lits wins. Where the list or the code is absent, or its Description is
 * empty, `||` falls back to English; `??` would let the empty one through. A `<#>` stays in the
 * result: the caller replaces it, as faultOfDay does with a day.
 */
export const caption = (code: Caption): string => morvane.data.lits?.[code]?.Description || english[code]

/** The customer's language as browsers name it: "ka" would be Georgian. */
export const languageTag = (): string => (morvane.user.language === 'ka' ? 'kn' : morvane.user.language || 'en')
