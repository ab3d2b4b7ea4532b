/*
 * Fetches the rows for the status lists from two sources, the case list and the customer profile,
 * and brings both to the same Heard answer. Failures are sorted out first by failureOf; after
 * that, an empty source is told apart from one whose requests were merely filtered out.
 */
import { type MessageVerdict, readList, readVerdict, withHeader } from '#core'
import { ask } from '#morvane'
import { earlierRequests } from '../shared/cases/earlier-requests'
import { type CaseRow, generalRows, profileRows } from './cases'

/** What a status list hears. "none": the customer has no request at all, of whatever kind. */
export type Heard =
  | { readonly kind: 'lost' }
  | { readonly kind: 'refused'; readonly reason: string }
  | { readonly kind: 'none' }
  | { readonly kind: 'rows'; readonly rows: readonly CaseRow[] }

/**
 * A call that did not succeed counts as lost whatever the verdict says. Undefined means that
 * nothing failed, which lets the callers go on with ??.
 */
function failureOf(status: string, { result, reason }: MessageVerdict<object>): Heard | undefined {
  if (status !== 'success') return { kind: 'lost' }
  return result === 'ok' ? undefined : { kind: 'refused', reason }
}

export async function askCases(): Promise<Heard> {
  // Offline gives empty rows rather than none, since nothing is known about whether the customer
  // has requests.
  if (gOffline) return { kind: 'rows', rows: [] }
  const getDigiCaseListRequest = withHeader({ msgBdy: { ucic: gCustomerContext.customerno } })
  const options = { reply: 'getDigiCaseList_Res', callId: 'caselist', async: true }
  const { status, body } = await ask('getDigiCaseList_Req', { getDigiCaseListRequest }, options)
  const verdict = readVerdict(body?.getDigiCaseListResponse)
  const cases = readList(verdict.body?.cs)
  const { open, closed } = earlierRequests('')
  const rows = generalRows(cases, [...open, ...closed])
  // Counts the cases before filtering: two cases that generalRows both leaves out give rows with
  // an empty list, not none.
  return failureOf(status, verdict) ?? (cases.length ? { kind: 'rows', rows } : { kind: 'none' })
}

/** The profile that other screens hold stays as it is. */
export async function askProfile(codes: readonly string[]): Promise<Heard> {
  const name = 'CovidGetOrvixDetails'
  const getDigiOrvCustomerDetailsRequest = withHeader({
    msgBdy: { customerDetailsReq: { ucic: gCustomerContext.customerno } },
  })
  const { status, body } = await ask(name, { getDigiOrvCustomerDetailsRequest }, { callId: name, async: true })
  const verdict = readVerdict(body?.getDigiOrvCustomerDetailsResponse)
  const profile = verdict.body?.customerDetailsRes
  // Pending requests stand before completed ones, and both count when deciding on none, before the
  // codes filter them.
  const requests = [...readList(profile?.srPendingList), ...readList(profile?.srCompletedList)]
  return (
    failureOf(status, verdict) ??
    (requests.length ? { kind: 'rows', rows: profileRows(requests, codes) } : { kind: 'none' })
  )
}
