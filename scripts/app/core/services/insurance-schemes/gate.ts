import { ask } from '#morvane'
import { readText } from '../../bank/replies'
import { holdsMinorProduct } from '../../customer/context/kit'
import { whileBusy } from '../../page/busy/kit'
import { setText } from '../../page/elements/kit'
import { completedYears } from '../../bank/days/days'
import { literal, messageText, reasonOf, say } from '../../page/messages/kit'
import { openScreen } from '../../page/open-screen'
import { landingSlot } from '../../session/launch/kit'
import type { Scheme } from './contract'
import { type Refusal, refusalOf } from './eligibility'

/** The scheme whose gate has just let the customer through. Its screen takes the pass, once. */
let pass: Scheme | undefined

/** The customer has been told of any answer but "yes"; "receipt": they want the certificate of their policy. */
type Admission = 'yes' | 'no' | 'receipt'

export async function enterScheme(scheme: Scheme): Promise<void> {
  const menu = document.querySelector(`#${landingSlot} .rolepage`) ?? document.querySelector('.rolepage')
  const admission = await askGate(scheme, () => menu?.isConnected !== false)
  if (admission === 'receipt') morvane.app.pmsbyDownload()
  if (admission !== 'yes') return
  pass = scheme
  openScreen(`UIUX_${scheme}Insurance`)
}

/** For a scheme's own screen: the search leads there past the menu, and nobody enrols past the gate. */
export async function admissionTo(scheme: Scheme, isOnShow: () => boolean): Promise<Admission> {
  const hasPass = pass === scheme
  pass = undefined
  return hasPass ? 'yes' : askGate(scheme, isOnShow)
}

/** Without the bank's answer the gate stays shut: the customer may be covered already. */
async function askGate(scheme: Scheme, isWanted: () => boolean): Promise<Admission> {
  ApplicationId = ''
  pass = undefined
  const request = { FetchDataReq: { customerId: gCustomerContext.customerno } }
  const { status, errors, body } = await whileBusy(() =>
    ask(`${scheme}InsuranceInsert`, request, { callId: 'InsuranceData' }),
  )
  if (!isWanted()) return 'no'
  const isAnswer = status === 'success' && body && (readText(body.status) !== '' || body.ApplicationId !== undefined)
  if (!isAnswer) return say('BA-COM-ERROR', reasonOf(errors)).then(() => 'no')
  ApplicationId = readText(body.ApplicationId)
  const applicant = { age: completedYears(gCustomerContext.dob), hasMinorProduct: holdsMinorProduct() }
  const refusal = refusalOf(scheme, body, applicant)
  return refusal ? tell(scheme, refusal) : 'yes'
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
  const answer = say('BA-COM-PLIMSY-NOTIFI', messageText('PMSBYERR_ENROLPLAN'))
  setText('popup_ok', literal('LIT_DOWNLOADRECPT'))
  setText('popup_cancel', literal('LIT_CANCEL'))
  return (await answer) === true ? 'receipt' : 'no'
}
