import { literal } from '#core'
import type { ServerError } from '#morvane'

/** The bank's own words for a refusal, or ours when there are none. */
export const reasonOf = ([error]: readonly ServerError[]): string =>
  error?.errorMessage || error?.errorDescription || literal('LIT_SERVER_ERROR')
