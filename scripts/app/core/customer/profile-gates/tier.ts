import { alwaysAnswered } from '#morvane'
import { callBank } from '../../bank/call-bank'

export function askForTier(): Promise<void> {
  const request = { dynamicChequeLeaveRequest: { msgBdy: { UCIC: gCustomerContext.customerno } } }
  return new Promise((resolve) => {
    const answered = alwaysAnswered((...reply) => resolve(morvane.app.checkingVelmarCustomerCB(...reply)))
    callBank('DynamicChequeLeaves_Req', request, answered, { reply: 'DynamicChequeLeaves_Res' })
  })
}

/** "VLM" for the premium tier; empty for a customer without one. Undefined when the bank has not said it. */
export async function customerTier(): Promise<string | undefined> {
  const known = (): string | undefined => morvane.app.retrieveContent('CUSTOMERTYPE_FOR_VARIANT') ?? undefined
  if (known() === undefined) await askForTier()
  return known()
}
