/*
 * Checks and changes what ties a customer to a phone: MPIN, face and SIM card. Most handlers find
 * the customer by an id in the request, while the OTP and face orders use the customer of the
 * context. Noting a SIM card takes two calls: the held OTP order puts the customer in a
 * module-wide set, and the insertion after it uses that entry up.
 */
import type { Interface } from '../../bank'
import { bindPhone, hasSecret, ownerOf } from '../../model/credentials'
import { hold, otpSent, signedOff } from '../../model/held-orders'
import type { Customer } from '../../model/customer'
import { readPass } from '../../pass'
import { Refusal } from '../../wire'

/** Finger, face and SIM card of a customer's phone. The app asks for most of it before anybody has signed in. */
interface Binding {
  readonly custId: string
  readonly deviceId: string
  readonly SimId?: string
  /** "Initial" after a sign-up. */
  readonly level: string
}

/** A SIM card is taken note of only right after its OTP. */
const confirmed = new WeakSet<Customer>()

export const phoneFactors: Record<string, Interface> = {
  FingerprintMPIN: ({ lUserId, mPin }: { lUserId: string; mPin: string }, context) => {
    if (!hasSecret(ownerOf(lUserId, context), 'mpin', readPass(mPin)))
      throw new Refusal('VAL-FAIL-MPIN', 'Incorrect MPIN')
    return { status: 'success' }
  },
  FetchFrsUser: ({ userId }: { userId: string }, context) => {
    // The comparison with `true` turns a trait that was never set into `false`, so both flags are
    // always booleans.
    const isRegistered = ownerOf(userId, context).traits.face === true
    return { fetchFRSUserDetailresp: { custY: isRegistered, custImeiY: isRegistered } }
  },

  SimOTPGenVal: (body: { GenOTP: object }, context) =>
    otpSent(
      hold(body, context, () => {
        // The mark is set inside the held order, not when the OTP is asked for, so asking alone
        // confirms nothing.
        confirmed.add(context.customer)
        return {}
      }),
      context.customer,
    ),
  SimInfoInsertion: ({ custId, deviceId, SimId, level }: Binding, context) => {
    // This level returns early: it needs no confirmed SIM card and leaves `owner.sim` untouched
    // here.
    if (level === 'Initial') return bindPhone(custId, deviceId, context)
    const owner = ownerOf(deviceId, context)
    // `delete` is true only if the mark was there, so one OTP serves one insertion. `SimId` is
    // tested first, so a request without a card does not use the mark up. The set compares
    // objects, so both handlers must see the same customer object.
    if (!SimId || !confirmed.delete(owner))
      throw new Refusal('BANK-SIM', 'This SIM card has to be confirmed by an OTP first')
    owner.sim = SimId
    return { status: 'success' }
  },
}

interface Registration {
  readonly registerFRSreq: { readonly custID: string; readonly faceBase64?: string }
}
const done = { status: 'success', result: 'true' }
export const faces = signedOff({
  FrsUserRegister: ({ registerFRSreq }: Registration, { customer }) => {
    if (customer.traits.face) throw new Refusal('FRS-REG-PRESENT', 'Your face is registered already')
    // A missing or empty picture is answered as a failure inside a normal response, and the trait
    // stays as it was.
    if (!registerFRSreq.faceBase64)
      return { registerFRSresp: { status: 'failure', error: { message: 'There is no face in the picture' } } }
    customer.traits.face = true
    return { registerFRSresp: done }
  },
  FrsUserDeRegister: (_order, { customer }) => {
    customer.traits.face = false
    return { deRegFRSresp: done }
  },
})
