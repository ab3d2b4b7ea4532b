import { alwaysAnswered } from '#morvane'
import { callBank } from '../../bank/call-bank'
import { readText } from '../../bank/replies'

export function askForTier(): Promise<void> {
  const request = { dynamicChequeLeaveRequest: { msgBdy: { UCIC: gCustomerContext.customerno } } }
  return new Promise((resolve) => {
    const answered = alwaysAnswered((...reply) => resolve(morvane.app.checkingVelmarCustomerCB(...reply)))
    callBank('DynamicChequeLeaves_Req', request, answered, { reply: 'DynamicChequeLeaves_Res' })
  })
}

/** "VLM" for the premium tier; empty when the bank has not said it. */
export async function customerTier(): Promise<string> {
  const known = (): string => readText(morvane.app.retrieveContent('CUSTOMERTYPE_FOR_VARIANT'))
  if (!known()) await askForTier()
  return known()
}
