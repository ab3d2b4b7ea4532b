import { ask } from '#morvane'
import { messageText, profileReady, readText, type ReplyText, say, summaryRequest, whileBusy } from '#core'
import { depositRefusal } from '../shared/admission/refusals'
import { tell } from '../shared/orders/kit'

/** The PAN that the bank has confirmed: nobody asks for it again. */
let confirmed: string | undefined

const isNonResident = (): boolean => ['NRE', 'NRO', 'NRI'].includes(custType)

async function isPanConfirmed(): Promise<boolean> {
  const { panNumber } = gCustomerContext
  if (confirmed !== undefined && confirmed === panNumber) return true
  const options = { reply: 'PanValidation', paint: true, callId: '123' }
  const { status, body } = await ask('PanValidation_Req', summaryRequest(), options)
  if (status !== 'success') void say('FT-IMPS-ERR', messageText('BA_GENERIC_ERROR'))
  else if (readText(body?.responseMsg) !== 'True') void say('DEPOSIT_OPEN_VAL_MSG')
  else confirmed = panNumber
  return confirmed === panNumber
}

/** In its place, the holder of a non-resident account declares Form 60. */
function hasPanOrForm60(): boolean {
  const has = isNRCustomer || readText(gCustomerContext.panNumber) !== ''
  if (!has) void say('DEPOSIT_OPEN_VAL_MSG')
  return has
}

/** A deposit is opened only with a PAN that the bank has confirmed, or by a non-resident. */
export async function mayOpenDeposit(): Promise<boolean> {
  const refusal = depositRefusal()
  if (refusal) void tell(refusal)
  return (
    !refusal &&
    whileBusy(async () => (await profileReady()) && hasPanOrForm60() && (isNonResident() || (await isPanConfirmed())))
  )
}

declare global {
  interface BankInterfaces {
    PanValidation_Req: { request: object; reply: { readonly responseMsg?: ReplyText } }
  }
}
