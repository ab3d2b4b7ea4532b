import {
  type Call,
  type Factor,
  mailAddress,
  messageText,
  payeeRecord,
  publish,
  replaceContent,
  say,
  screenRoot,
  signOff,
  type SignOffAnswer,
  type SignOffRules,
  tellBesideStep,
  usualFactor,
  whileBusy,
} from '#core'
import { ask } from '#morvane'
import { openPayeeList } from './gates'
import type { Payee } from './payee'
import { buildPayeeFraudBlock, buildPayeeRecord, readRegistration, type Source } from './records'

/** How adding a payee and making one active again differ. */
export interface RegistrationRules extends Pick<SignOffRules, 'otp' | 'resend' | 'opened' | 'say' | 'ids'> {
  readonly source: Source
  /** What the customer reads when the request before an MPIN fails. Without it the MPIN goes out all the same. */
  readonly notAnnounced?: string
}

declare global {
  interface PublishedKeys {
    FRSMPINREQ: string
    benType: string
  }
  interface ContentKeys {
    /** The text of the last registration, by its kind. */
    addBenReq: string
    addIntraBenReq: string
  }
}

const services = { same: 'addIntraBenfDetails', other: 'addBenfDetails' }

/** Has a payee signed off and registered. Whatever the answer, the customer has been told what they must know. */
export async function register(payee: Payee, rules: RegistrationRules): Promise<SignOffAnswer> {
  if (gOffline) return demonstrate()
  const page = screenRoot()
  const answer = await signOff(signOffOf(payee, rules, usualFactor()))
  if (answer.outcome === 'unknown') await tellBesideStep(page, answer.reason)
  if (answer.outcome !== 'done') return answer
  replaceContent('isTransactionCompleted', true)
  if (readRegistration(answer.body) === 'done') return answer
  await tellBesideStep(page)
  return { outcome: 'unknown' }
}

async function demonstrate(): Promise<SignOffAnswer> {
  await say('FT-AddBenf-Success')
  openPayeeList()
  return { outcome: 'given up' }
}

function signOffOf(payee: Payee, { source, notAnnounced, ...own }: RegistrationRules, factor: Factor): SignOffRules {
  let call: Call
  /** The bank hears of the payee before an MPIN or a face comes, and once more with it. */
  const announce = async (): Promise<boolean> => {
    const { name, body, ...how } = call
    const { status } = await whileBusy(() => ask(name, body, { ...how, async: true }))
    if (status === 'success' || factor !== 'mpin' || !notAnnounced) return true
    await say('BA_COM_ERROR', messageText(notAnnounced))
    return false
  }
  return {
    ...own,
    factor: () => factor,
    request: async () => {
      call = registrationCall(payee, factor, source)
      if (factor === 'face') await announce()
      return call
    },
    carried: true,
    // The bank keeps one payee for an account, however often it is sent.
    repeatable: true,
    proof: {
      replyId: `${services[payee.kind]}_Res`,
      service: `${services[payee.kind]}_New`,
      ...(factor === 'mpin' && { before: announce }),
    },
    say: { ...own.say, wrong: { code: 'FT-BenfAdd-EnterCorrectOtp', entry: 'empty' } },
  }
}

function registrationCall(payee: Payee, factor: Factor, source: Source): Call {
  const road = factor === 'otp' ? 'otp' : 'proof'
  const { customerno, mobile } = gCustomerContext
  const RequestJson = {
    ...buildPayeeRecord(payee, road, source, { userId: customerno, holdsNre: isNREAccountAvailable }),
    FRMJson: payeeRecord(buildPayeeFraudBlock(payee, road, source), source === 'list'),
  }
  const withOtp = { GenOTP: { mobile, emailid: mailAddress() }, RequestJson }
  const body = road === 'otp' ? withOtp : { RequestJson: { ...RequestJson, action: 'Insert' } }
  if (source === 'form') keep(payee, JSON.stringify(withOtp))
  if (source === 'form' && road === 'proof') publish({ FRSMPINREQ: JSON.stringify(body) })
  const service = services[payee.kind]
  return { name: `${service}_New`, reply: `${service}_Res`, paint: true, body }
}

function keep({ kind }: Payee, request: string): void {
  replaceContent(kind === 'same' ? 'addIntraBenReq' : 'addBenReq', request)
  if (kind === 'same') publish({ benType: 'Intra' })
}
