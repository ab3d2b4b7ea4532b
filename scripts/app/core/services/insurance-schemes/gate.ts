import { ask } from '#morvane'
import { readText } from '../../bank/replies'
import { holdsMinorProduct } from '../../customer/context/kit'
import { whileBusy } from '../../page/busy/kit'
import { completedYears } from '../../bank/days/days'
import { literal, messageText, reasonOf, say } from '../../page/messages/kit'
import type { Scheme } from './contract'
import { type Refusal, refusalOf } from './eligibility'
import { awaitsActivation } from './kept-premium'

/** The customer has been told of any answer but "yes"; "receipt": they want the certificate of their policy. */
type Admission = 'yes' | 'no' | 'receipt'

/** The screen of the accident cover also opens for the receipt of a policy, which needs no gate. */
export async function mayEnrol(scheme: Scheme): Promise<boolean> {
  if (scheme === 'PMSBY' && PMSBYDOWNFLAG) return true
  const admission = await askGate(scheme)
  if (admission === 'receipt') morvane.app.pmsbyDownload()
  return admission === 'yes'
}

/** Without the bank's answer the gate stays shut: the customer may be covered already. */
async function askGate(scheme: Scheme): Promise<Admission> {
  ApplicationId = ''
  const request = { FetchDataReq: { customerId: gCustomerContext.customerno } }
  const { status, errors, body } = await whileBusy(() =>
    ask(`${scheme}InsuranceInsert`, request, { callId: 'InsuranceData' }),
  )
  const isAnswer = status === 'success' && body && (readText(body.status) !== '' || body.ApplicationId !== undefined)
  if (!isAnswer) return say('BA-COM-ERROR', reasonOf(errors)).then(() => 'no')
  ApplicationId = readText(body.ApplicationId)
  const applicant = { age: completedYears(gCustomerContext.dob), hasMinorProduct: holdsMinorProduct() }
  const refusal = refusalOf(scheme, body, applicant)
  // Who has paid comes for the activation alone, which knows neither month nor age.
  if (refusal === 'covered' || (refusal && !awaitsActivation(scheme))) return tell(scheme, refusal)
  return 'yes'
}

async function tell(scheme: Scheme, refusal: Refusal): Promise<Admission> {
  if (refusal === 'covered' && scheme === 'PMSBY') return offerReceipt()
  if (refusal === 'covered') await say('BA_COM_INFO', messageText('PMJJBYERR_ENROLPLAN'))
  else
    await say(
      'BA_COM_INFO',
      'text' in refusal ? messageText(refusal.text) : refusal.words || messageText('BA_GENERIC_ERROR'),
    )
  return 'no'
}

async function offerReceipt(): Promise<Admission> {
  const buttons = { yes: literal('LIT_DOWNLOADRECPT'), no: literal('LIT_CANCEL') }
  return (await say('BA-COM-PLIMSY-NOTIFI', buttons, messageText('PMSBYERR_ENROLPLAN'))) === true ? 'receipt' : 'no'
}
