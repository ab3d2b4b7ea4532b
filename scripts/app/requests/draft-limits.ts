import { daysBetween, type Paise, readPaise, type ServiceRequest } from '#core'
import { isOfKind } from '../shared/cases/case'
import type { Look, Tally } from '../shared/requests/kit'

declare global {
  interface ContentKeys {
    /** Rupees in the drafts that were ordered from the chosen account today. */
    Sramount: number
  }
}

export const draftKind = ['6', '303', '895'] as const
export const mostInADay: Paise = 5_00_000_00
const draftsInADay = 2

/** A description begins "DD Amount:2,50,000.00|", with or without the commas. */
const amountOf = ({ description }: ServiceRequest): Paise =>
  readPaise(/^\s*[\d.]+/.exec((description ?? '').slice(10).replaceAll(',', ''))?.[0].trim()) ?? 0

/** What was ordered from the account today counts, whether the bank has issued it or not. */
export function draftsOfTheDay({ open, closed, account, today, order }: Look<{ readonly amount: Paise }>): Tally {
  const drafts = [...open, ...closed].filter(
    (request) =>
      isOfKind(draftKind, request) &&
      request.associatedAccount === account &&
      daysBetween(request.reportedOn ?? '', today) === 0,
  )
  const total = drafts.reduce((sum, draft) => sum + amountOf(draft), 0)
  const kept = { Count: drafts.length, Sramount: total / 100 }
  if (total + (order?.amount ?? 0) > mostInADay) return { kept, refusal: 'DD_Day_Limit' }
  return { kept, refusal: drafts.length >= draftsInADay ? 'DD_SR_Day_Limit' : undefined }
}
