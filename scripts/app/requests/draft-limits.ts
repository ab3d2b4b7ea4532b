import type { Paise } from '#core'
import { draftAmount, madeToday } from '../shared/cases/earlier-requests'
import { type Look, type Tally } from '../shared/requests/kit'

declare global {
  interface ContentKeys {
    /** Rupees in the drafts that were ordered from the chosen account today. */
    Sramount: number
  }
}

export const draftKind = ['6', '303', '895'] as const
export const mostInADay: Paise = 5_00_000_00
const draftsInADay = 2

export function draftsOfTheDay(look: Look<{ readonly amount: Paise }>): Tally {
  const drafts = madeToday(draftKind, look)
  const total = drafts.reduce((sum, draft) => sum + draftAmount(draft), 0)
  const kept = { Count: drafts.length, Sramount: total / 100 }
  if (total + (look.order?.amount ?? 0) > mostInADay) return { kept, refusal: 'DD_Day_Limit' }
  return { kept, refusal: drafts.length >= draftsInADay ? 'DD_SR_Day_Limit' : undefined }
}
