import { type CustomerProfile, daysBetween, readList, type ServiceRequest } from '#core'
import { type Case, isOfKind } from '../cases/case'

export const emailRequest = { own: ['2', '304', '902'], assisted: ['50', '309', '917'] } as const

const pause = 5

/** Why the same request cannot be made again now: the code of a message, or nothing. */
export function refusalOf(
  kind: Case['kind'],
  profile: CustomerProfile['customerDetailsRes'],
  customer: string,
  today: string,
  counted: 'in days' | 'to the hour' = 'in days',
): string | undefined {
  const same = (request: ServiceRequest): boolean => request.associatedCustomer === customer && isOfKind(kind, request)
  const pending = readList(profile?.srPendingList).filter(same)
  const completed = readList(profile?.srCompletedList).filter(same)
  // To the hour, a day that has begun counts as a whole one.
  const begun = counted === 'to the hour' && /\s.*[1-9]/.test(today) ? 1 : 0
  const isRecent = ({ reportedOn }: ServiceRequest): boolean =>
    reportedOn !== undefined && Math.abs(daysBetween(reportedOn, today) + begun) <= pause
  if ([...pending, ...completed].some(isRecent)) return 'MSG_SR5DAYS'
  return pending.length ? 'POPMSG_ID_462' : undefined
}
