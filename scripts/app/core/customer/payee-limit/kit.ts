import { ask } from '#morvane'
import { signOutUnknown } from '../../bank/unknown-user'
import { whileBusy } from '../../page/busy/kit'
import { takeContent } from '../../page/content-store/kit'
import { refuse, say } from '../../page/messages/kit'
import { allowanceRequest, type AllowanceReply, mayAdd } from './allowance'

/** Whether the bank lets the customer add a payee now. If not, they have been told why. */
export async function mayAddPayee(): Promise<boolean> {
  if (takeContent('payeeAllowed')) return true
  const { status, errors, body } = await whileBusy(() => ask('BeneDailyLimit', allowanceRequest(), { callId: 'TM' }))
  const isAllowed = status === 'success' && mayAdd(body as AllowanceReply)
  if (!isAllowed && status === 'success') void refuse('POPMSG_ID_328')
  else if (!isAllowed && !signOutUnknown(errors)) void say('BA_GENERIC_ERROR')
  return isAllowed
}
