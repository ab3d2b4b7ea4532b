import { ask } from '#morvane'
import { takeContent } from '../../page/content-store/kit'
import { refuse } from '../../page/messages/kit'
import { allowanceRequest, type AllowanceReply, mayAdd, tellLimits } from './allowance'

/** Tells the limits of a new payee to those who have not come through the gate. It only informs. */
export async function allowanceNotice(isStillWanted: () => boolean): Promise<void> {
  if (takeContent('payeeLimitsTold')) return
  const { status, body } = await ask('BeneDailyLimit', allowanceRequest(), { callId: 'TM', async: true })
  if (status !== 'success' || !isStillWanted()) return
  if (mayAdd(body as AllowanceReply)) tellLimits()
  else void refuse('POPMSG_ID_328')
}
