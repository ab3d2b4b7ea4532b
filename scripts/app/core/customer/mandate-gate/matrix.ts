/*
 * Fetches the permissions of mandate holders and merges them into the global `NreScreenStatus`,
 * from which the service gate is answered.
 */
import { ask } from '#morvane'
import { readList, type ReplyList } from '../../bank/replies'

interface Permissions {
  readonly tesk_result?: boolean | null
  readonly all_status?: ReplyList<{ readonly serviceID: string; readonly status: 'Allowed' | 'Disallowed' }>
}

/** Asks what mandate holders may do, and answers whether the bank has said it. */
export async function fetchServiceMatrix(): Promise<boolean> {
  const options = { reply: 'NreNroCheckingAccounts_Res', async: true, paint: true }
  const { status, body } = await ask('NreNroCheckingAccounts', { Casa: '', Fd: '', Rd: '' }, options)
  if (status !== 'success') return false
  const { tesk_result, all_status } = (body ?? {}) as Permissions
  const services = readList(all_status).map(({ serviceID, status }) => [serviceID, { status }] as const)
  // Only null or a missing value keeps the former alert; false replaces it.
  gProfileAlert = tesk_result ?? gProfileAlert
  // Services named in the answer replace their old entries, and the others stay.
  NreScreenStatus = { ...NreScreenStatus, ...Object.fromEntries(services) }
  return true
}
