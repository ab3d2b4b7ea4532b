import { messageText } from '../../page/messages/kit'
import { isMinorWithoutProduct, payingAccounts } from './signed-in'

const holds = (flag: string, account: string): boolean => flag === 'YES' && account !== ''

/** Why the customer cannot open a deposit, as `say` takes it; nothing when they can. */
export function newDepositRefusal(): readonly [code: string, ...texts: string[]] | undefined {
  if (!payingAccounts().length) return ['NO_CASA_ALERT']
  if (holds(gPlimsyAccHolder, gPlimsyAccNum) || holds(gOchrelAccHolder, gOchrelAccNum)) return ['PLIMSY_INFO_ALERT']
  if (isMinorWithoutProduct()) return ['BA-COM-ERROR', messageText('POPMSG_ID_295')]
  return undefined
}
