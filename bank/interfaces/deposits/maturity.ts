/*
 * Shows and changes what happens to a fixed deposit at maturity. Both services first find the
 * deposit through ownDeposit. The update then checks the payout account and replaces the deposit's
 * atMaturity, which the details service reads back when it lists the payout options.
 */
import type { Interface } from '../../bank'
import { ownAccount } from '../../model/asking'
import { checkFields, checkHeaders } from '../../model/form'
import { ownDeposit, payoutFault, payoutOptions } from '../../model/held-deposits'
import { ok, refused } from '../../wire'

/** What becomes of a fixed deposit when it matures. */
interface Named {
  readonly tdAcctNb: string
  readonly dpstNb: string
}
interface Update extends Named {
  readonly pytOpt: string
  readonly pytAcctNb: string
  readonly crntTDMtrtyDtls: readonly object[]
}

/** A renewal that replaces the principal's entry alone leaves the interest to be paid out. */
function renewsOf({ pytOpt, crntTDMtrtyDtls }: Update): 'nothing' | 'principal' | 'all' {
  // Option 1 wins whatever the entries say. For other options but 0 the number of entries decides:
  // one means principal, two mean all.
  if (pytOpt === '1') return 'nothing'
  return pytOpt === '0' || crntTDMtrtyDtls.length === 1 ? 'principal' : 'all'
}

export const maturityInstructions: Record<string, Interface> = {
  getDigiTDMaturityDetails: (request: { getDigiTDMaturityDetailsRequest: { msgBdy: Named } }, context) => {
    checkHeaders(request)
    const { tdAcctNb, dpstNb } = request.getDigiTDMaturityDetailsRequest.msgBdy
    const held = ownDeposit('TD', tdAcctNb, dpstNb, context)
    // Only option 1 shows the chosen payout account; the others, or a deposit without one, show
    // the deposit's own account.
    const tdPytInstr = payoutOptions(held).map(({ type, option }) => ({
      prtryNb: '1',
      pytOpt: option,
      pytAcctNb: (option === '1' && held.deposit.atMaturity?.payTo) || held.id,
      pytTp: type,
    }))
    return { getDigiTDMaturityDetailsResponse: { msgHdr: ok, msgBdy: { tdPytInstr } } }
  },
  UpdateDigiTDMaturityDetails: (request: { updateDigiTDMaturityDetailsRequest: { msgBdy: Update } }, context) => {
    checkHeaders(request)
    const update = request.updateDigiTDMaturityDetailsRequest.msgBdy
    checkFields('the instruction', update, [
      'tdAcctNb',
      'dpstNb',
      'pytTp',
      'pytFrq',
      'pytOpt',
      'pytAcctNb',
      'crntTDMtrtyDtls',
    ])
    const held = ownDeposit('TD', update.tdAcctNb, update.dpstNb, context)
    // Option 3 names no account, so the check is skipped and the earlier payTo is kept.
    const namesAccount = update.pytOpt !== '3'
    const fault = namesAccount && payoutFault(held, ownAccount(update.pytAcctNb, context))
    const payTo = namesAccount ? update.pytAcctNb : held.deposit.atMaturity?.payTo
    // With a fault the old instruction stays as it was.
    if (!fault) held.deposit.atMaturity = { renews: renewsOf(update), payTo }
    return { updateDigiTDMaturityDetailsResponse: { msgHdr: fault ? refused('HB-303', fault) : ok } }
  },
}
