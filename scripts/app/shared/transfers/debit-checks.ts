import { answeredSoon, ask } from '#morvane'
import type { Notice } from '../orders/contract'
import { reasonOr } from '../orders/refusal'

interface Restriction extends Notice {
  /** The bank could not say. */
  readonly isFailure?: boolean
}
/** Whether the account may not be debited for this operation. The bank refuses the order itself, too. */
export async function restrictionOf(
  interfaceid: string,
  AccNum: string,
  async: boolean,
): Promise<Restriction | undefined> {
  if (gOffline) return undefined
  const answer = await answeredSoon(
    ask('RestrictionCheckIface', { RestrictionCheck: { interfaceid, AccNum } }, { async }),
  )
  if (!answer) return undefined
  const { status, errors, body } = answer
  if (status === 'success') return body?.RestCheckVal === 'Restricted' ? { code: 'ERR_TRANSREJ' } : undefined
  return { code: 'BA_COM_ERROR', isFailure: true, ...reasonOr(errors[0]?.errorMessage ?? '', 'POPMSG_ID_323') }
}
