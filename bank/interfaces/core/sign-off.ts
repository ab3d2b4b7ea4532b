import type { Context, Interface } from '../../bank'
import type { Captcha } from '../../model/captcha'
import { hasSecret } from '../../model/credentials'
import { malformed } from '../../model/form'
import {
  besideOtp,
  closeWay,
  holdWay,
  notePassed,
  opensWay,
  orderBeside,
  orderOf,
  otpSent,
  release,
  signedOff,
} from '../../model/held-orders'
import { bankHas } from '../../model/records'
import { checkRecoveryOtp, recoveryOf, sendRecoveryOtp, unproven } from '../../model/recoveries'
import { readPass } from '../../pass'
import { ok, Refusal } from '../../wire'

interface Check {
  readonly validateNProcessRequest: { readonly RefNo: string; readonly otp: string | number }
  /** What the operation still needs travels beside the digits, each under its own name. */
  readonly [order: string]: unknown
}
interface Proof {
  readonly authMode: 'MPIN' | 'FRS' | 'FACEID'
  readonly mPin?: string
  readonly base64String?: string
  readonly valInterface: string
  readonly RequestJson: Gate & { readonly RequestJson?: object }
}
/** A request for a sign-off that carries no order. */
interface Gate {
  readonly GenOTP?: Readonly<Partial<Record<'opens' | 'ucic' | 'newMobileNo' | 'newEmailID', string>>>
}

const verdict = (status: 'True' | 'False'): object => ({ OTPValServiceResponse: { status } })

async function check({ validateNProcessRequest: { RefNo, otp }, ...beside }: Check, context: Context): Promise<object> {
  const recovery = context.bank.records.recoveryOtps.get(RefNo)
  if (recovery) {
    const captcha = beside.RequestJson as Captcha | undefined
    return { OTPValServiceResponse: await checkRecoveryOtp(recovery, RefNo, String(otp), captcha, context) }
  }
  const [order, another] = Object.keys(beside).flatMap((name) => orderBeside(name) ?? [])
  if (another || (order && !opensWay(RefNo, context))) throw malformed('an OTP carries out one order at most')
  const result = await release(RefNo, String(otp), context)
  if (!result) return verdict('False')
  if (!order && opensWay(RefNo, context)) closeWay(RefNo, context)
  return Object.assign(verdict('True'), order ? await order(beside as never, context) : result)
}

/** The proof passes or is refused; then the named order runs, and its answer is the whole reply. */
const proven =
  (passes: (proof: Proof, context: Context) => void): Interface =>
  (proof: Proof, context) => {
    passes(proof, context)
    const order = orderOf(proof.valInterface)
    if (order) return order((proof.RequestJson.RequestJson ?? proof.RequestJson) as never, context)
    notePassed(context, proof.RequestJson.GenOTP?.opens)
    return verdict('True')
  }

function checkMpinOrFace(proof: Proof, context: Context): void {
  checkPhone(proof, context)
  const { authMode, mPin = '', base64String } = proof
  const { customer } = context
  if (authMode === 'MPIN' && !hasSecret(customer, 'mpin', readPass(mPin)))
    throw new Refusal('VAL-FAIL-MPIN', 'Incorrect MPIN')
  if (authMode !== 'MPIN' && !(base64String && customer.traits.face))
    throw new Refusal('VAL-FAIL-FRS-Score', 'The face was not recognised')
}

/** The site signs off by OTP alone: whoever has only a password could guess an MPIN, and send any picture. */
function checkPhone(_proof: Proof, { session }: Context): void {
  if (!session?.isOfPhone) throw new Refusal('VAL-FAIL-FRS-Score', 'Only your phone can confirm this')
}

/** An OTP that carries no order: it says that it is the customer, or that a new number or address is theirs. */
function openGate(body: Gate, context: Context): object {
  const { customer, session } = context
  const { newMobileNo: mobile, newEmailID: email, opens } = body.GenOTP ?? {}
  const contact = mobile ?? email
  const to = mobile === undefined ? { email } : { mobile }
  const passed = (): object => {
    if (contact === undefined) notePassed(context, opens)
    else session?.provenContacts.push(contact)
    return {}
  }
  return otpSent(holdWay(body, context, passed, contact === undefined ? customer : to), customer)
}

export const signOff: Record<string, Interface> = {
  GenOTP: (body: Gate, context) => {
    const recovery = recoveryOf(body.GenOTP?.ucic, context)
    if (recovery) return sendRecoveryOtp(recovery, context)
    if (!context.signedIn) throw unproven()
    return openGate(body, context)
  },
  ConsumerValNProcess: check,
  validateMpinFRS: proven(checkMpinOrFace),
  validateMpinFaceId: proven(checkPhone),
}

declare global {
  interface BankRecords {
    trialOrders: number
  }
}
bankHas('trialOrders', () => 0)

/** An order that moves nothing: it only tells how often it was carried out. */
function trialOrder({ note }: { note: string }, { bank }: Context): object {
  const carriedOut = (bank.records.trialOrders += 1)
  return { trialOrderResponse: { msgHdr: ok, msgBdy: { reference: `T${carriedOut}` }, note, carriedOut } }
}
besideOtp('TrialUnsigned', { trialBeside: trialOrder })
export const trial: Record<string, Interface> = { ...signedOff({ TrialOrder: trialOrder }), TrialUnsigned: trialOrder }
