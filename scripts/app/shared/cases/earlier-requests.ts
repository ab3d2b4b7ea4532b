import { daysBetween, type Paise, readList, readPaise, type ServiceRequest } from '#core'
import type { Case } from './case'

/** The customer's earlier requests, as the bank's profile tells them. */
export interface EarlierRequests {
  readonly open: readonly ServiceRequest[]
  readonly closed: readonly ServiceRequest[]
  readonly customer: string
  /** The bank's day, where it has been asked for. */
  readonly today: string
}
type OfAccount = EarlierRequests & { readonly account: string }

export function earlierRequests(today: string): EarlierRequests {
  const { srPendingList, srCompletedList } = customerorvixResp.customerDetailsRes ?? {}
  const customer = gCustomerContext.customerno
  return { open: readList(srPendingList), closed: readList(srCompletedList), customer, today }
}

const isOfKind = (kind: Case['kind'], request: ServiceRequest): boolean =>
  [request.srCategoryID, request.srSubCategoryID, request.srSubSubCategoryID].join() === kind.join()

const concerns = {
  account: (request, { account }) => request.associatedAccount === account,
  customer: (request, { customer }) => request.associatedCustomer === customer,
  kind: () => true,
} satisfies Record<string, (request: ServiceRequest, look: OfAccount) => boolean>

/** An open request of the same kind refuses a second: one for the same account, the same customer, or any. */
export const countOpen =
  (kind: Case['kind'], by: keyof typeof concerns, key: 'Count' | 'COUNT' = 'Count') =>
  (look: OfAccount): { refusal: string | undefined; kept: Partial<ContentKeys> } => {
    const count = look.open.filter((request) => isOfKind(kind, request) && concerns[by](request, look)).length
    return { refusal: count ? 'POPMSG_ID_462' : undefined, kept: { [key]: count } }
  }

/** What was asked for the account on the bank's own day, whether the bank has done it or not. */
export const madeToday = (kind: Case['kind'], { open, closed, account, today }: OfAccount): ServiceRequest[] =>
  [...open, ...closed].filter(
    (request) =>
      isOfKind(kind, request) &&
      request.associatedAccount === account &&
      daysBetween(request.reportedOn ?? '', today) === 0,
  )

/** The description of a draft begins "DD Amount:2,50,000.00|", with or without the commas. */
export const draftAmount = ({ description = '' }: Pick<ServiceRequest, 'description'>): Paise =>
  readPaise(/^\s*[\d.]+/.exec(description.slice(10).replaceAll(',', ''))?.[0].trim()) ?? 0

export const emailRequest = { own: ['2', '304', '902'], assisted: ['50', '309', '917'] } as const

const pause = 5

/** Why the customer cannot make the same request again now: the code of a message, or nothing. */
export function repeatRefusal(
  kind: Case['kind'],
  { open, closed, customer, today }: EarlierRequests,
  counted: 'in days' | 'to the hour' = 'in days',
): string | undefined {
  const same = (request: ServiceRequest): boolean => request.associatedCustomer === customer && isOfKind(kind, request)
  // To the hour, a day that has begun counts as a whole one.
  const begun = counted === 'to the hour' && /\s.*[1-9]/.test(today) ? 1 : 0
  const isRecent = ({ reportedOn = '' }: ServiceRequest): boolean =>
    Math.abs(daysBetween(reportedOn, today) + begun) <= pause
  const pending = open.filter(same)
  if ([...pending, ...closed.filter(same)].some(isRecent)) return 'MSG_SR5DAYS'
  return pending.length ? 'POPMSG_ID_462' : undefined
}
