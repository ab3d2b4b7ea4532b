import { type AccountRecord, askList, productCode, readList, readText, readVerdict, withHeader } from '#core'
import { ask } from '#morvane'
import { askProductType, lacksAccountFor } from '../../shared/deposits/product-match'
import type { Stop } from '../../shared/orders/contract'
import '../contract'
import { type Instruction, readInstruction, type Renewal, renewalsOf } from './instruction'

export interface Terms {
  readonly current: Instruction
  readonly renewals: readonly Renewal[]
}
/** `isFailure`: the phone offers to report it to the bank. */
export type Hindrance = Stop & { readonly isFailure?: true }
const untold: Hindrance = { notice: { code: 'SI_VIEW_GENERIC_ERROR' }, leave: false, isFailure: true }

async function askInstruction({ acctId, depCdNb }: AccountRecord): Promise<Instruction | Hindrance> {
  const request = { getDigiTDMaturityDetailsRequest: withHeader({ msgBdy: { tdAcctNb: acctId, dpstNb: depCdNb } }) }
  const options = { reply: 'getDigiTDMaturityDetails_Res', async: true }
  const { status, errors, body: reply } = await ask('getDigiTDMaturityDetails_Req', request, options)
  if (errors[0]?.errorCode === 'AccRestrictionFailure')
    return { notice: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_295' }, leave: false }
  const message = status === 'success' ? reply?.getDigiTDMaturityDetailsResponse : undefined
  const { result, reason, body } = readVerdict(message)
  if (result === 'error' && reason)
    return { notice: { code: 'BA_COM_ERROR', detail: reason }, leave: false, isFailure: true }
  // The text "null" is a deposit without an instruction; a true null is one that the bank cannot tell about.
  if (typeof message === 'object' && message?.msgBdy === null)
    return { notice: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_314' }, leave: true, isFailure: true }
  if (result !== 'ok') return untold
  return readInstruction(
    readList(body?.tdPytInstr).map((entry) => ({
      prtryNb: readText(entry.prtryNb),
      pytOpt: readText(entry.pytOpt),
      pytAcctNb: readText(entry.pytAcctNb),
      pytTp: readText(entry.pytTp),
    })),
  )
}

/** What holds for the deposit now and what its product allows, or why it cannot be changed. */
export async function askTerms(deposit: AccountRecord): Promise<Terms | Hindrance> {
  const product = productCode(deposit)
  const [{ status, rows }, type] = await Promise.all([
    askList('getFDMatInstructions', [product]),
    askProductType(product),
  ])
  if (!type || status !== 'success') return untold
  const notice = lacksAccountFor('maturity', type)
  if (notice) return { notice, leave: true }
  const current = await askInstruction(deposit)
  return 'notice' in current ? current : { current, renewals: renewalsOf(rows[0]) }
}
