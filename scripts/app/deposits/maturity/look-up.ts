/*
 * Finds out what holds for a deposit at maturity and what may be chosen instead. The product's
 * options and type are asked for together, then the present instruction, and each stage can end
 * the look-up early. The outcome is either full terms, a reason to show the customer, or "untold"
 * when the bank gave no usable answer.
 */
import {
  type AccountRecord,
  askList,
  messageText,
  productCode,
  quietly,
  readList,
  readText,
  readVerdict,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import { askProductType, lacksAccountFor, type ProductType } from '../../shared/deposits/product-match'
import { wordsOf } from '../../shared/orders/kit'
import '../contract'
import { type Instruction, readInstruction, type Renewal, renewalsOf } from './instruction'

export interface Terms {
  readonly current: Instruction
  readonly renewals: readonly Renewal[]
  /** Of the deposit. */
  readonly type: ProductType
}
/** Why the instruction cannot be changed. */
type Hindrance = { readonly reason: string } | 'untold'

/**
 * The order of the checks matters: a restricted account first, then a reason given by the bank,
 * then a missing body, and only then the general failure.
 */
async function askInstruction({ acctId, depCdNb }: AccountRecord): Promise<Instruction | Hindrance> {
  const request = { getDigiTDMaturityDetailsRequest: withHeader({ msgBdy: { tdAcctNb: acctId, dpstNb: depCdNb } }) }
  const options = { reply: 'getDigiTDMaturityDetails_Res', async: true }
  const { status, errors, body: reply } = await ask('getDigiTDMaturityDetails_Req', request, options)
  if (errors[0]?.errorCode === 'AccRestrictionFailure') return { reason: messageText('POPMSG_ID_295') }
  // A body that arrives with a failed status is disregarded.
  const message = status === 'success' ? reply?.getDigiTDMaturityDetailsResponse : undefined
  const { result, reason, body } = readVerdict(message)
  if (result === 'error' && reason) return { reason }
  // The text "null" is a deposit without an instruction; a true null is one that the bank cannot tell about.
  if (typeof message === 'object' && message?.msgBdy === null) return { reason: messageText('POPMSG_ID_314') }
  // An error for which the bank gave no reason ends here as well.
  if (result !== 'ok') return 'untold'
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
  // Neither question depends on the other, so they run side by side.
  const [{ status, rows }, type] = await Promise.all([
    askList('getFDMatInstructions', [product]),
    askProductType(product),
  ])
  if (!type || status !== 'success') return 'untold'
  // Checked before the instruction is asked for, so a customer without a fitting account gets the
  // notice without that further call.
  const notice = lacksAccountFor('maturity', type)
  if (notice) return { reason: wordsOf(notice) }
  const current = await quietly(() => askInstruction(deposit))
  // The text must be ruled out first, since "in" throws on a string. An instruction has no reason
  // field, which is what tells it from a refusal.
  if (current === 'untold' || 'reason' in current) return current
  // If the product has no row, rows[0] is undefined and both renewals are allowed.
  return { current, renewals: renewalsOf(rows[0]), type }
}
