/*
 * Sets out how an order to create, change or close a standing instruction is checked, frozen,
 * signed off and judged. Each function returns rules for one transfer type, and the order flow
 * that receives them calls their parts. Creation and change ask for an OTP first and send their
 * request after it, whereas a closure is itself the sign-off request. Every request is built from
 * the frozen order, so later typing in the form cannot alter it.
 */
import { type Call, mailAddress, plainPaise, readPaise, say, type SignOffRules } from '#core'
import { type OrderRules, readAmount } from '../shared/orders/kit'
import { openPayeeList } from '../shared/payees/kit'
import { checkNew, type NewEntry } from './checks'
import type { TransferType } from './contract'
import { judge } from './replies'
import { amendment, type Change, closure, creation, type NewInstruction } from './requests'
import { stagesAt } from './steps'

const beyondLimit = { code: 'FT_INTRA_ERR1-ERROR-GENERIC' }

/** The OTP carries nothing: it opens the gate for the request that follows. */
const byOtp = ({ name: opens }: Call, reference: string, notSent: string, passes: readonly string[]): SignOffRules => ({
  // Built when it is called, so the mobile number and the mail address are those of that moment.
  request: () => ({
    name: 'GenOTP',
    reply: 'GenOTP',
    callId: 'GenOTP',
    body: { GenOTP: { mobile: gCustomerContext.mobile, emailid: mailAddress(), ucic: gCustomerContext.customerno } },
  }),
  carried: false,
  opens,
  factor: () => 'otp',
  otp: { replyId: 'OthPayee', passes, before: goesToBank },
  // No places are given, because only the signing stage is shown and it needs none.
  opened: () => stagesAt({}).show('signing'),
  ids: { otpPanel: 'otpmain_main_div', reference },
  say: {
    refusedRequest: {
      OTPTIME: { code: 'QPLD-ERROR-001', entry: 'empty', wait: true },
      other: { code: 'BA-COM-ERROR', text: notSent },
    },
    refusedCheck: {
      'OTP-LOCKSERVICE-FAILED': { code: 'QPLD-ERROR-001', entry: 'empty', spent: true },
      'LIMIT-EXD': beyondLimit,
      'SMS-FAILED': beyondLimit,
      other: { code: 'BA_COM_ERROR' },
    },
  },
})

/** The demo ends at the OTP. */
function goesToBank(): boolean {
  // Offline, the message and the move to the payee list run on their own, and the false is
  // returned without waiting for them.
  if (gOffline) void say('FT-AddBenf-Success').then(openPayeeList)
  return !gOffline
}

/** No money moves today, and the bank names no reference. */
const instruction = { whereabouts: 'own list', unreferenced: true, refresh: (): void => {} } as const

export const creationRules = (type: TransferType): OrderRules<NewEntry, NewInstruction> => ({
  ...instruction,
  check: checkNew,
  freeze: (entry) => entry,
  // The OTP opens the gate for the name of this call, and afterSignOff builds the call from the
  // same order, so the two names agree.
  signOff: (order) => byOtp(creation(order), 'refno', 'POPMSG_ID_345', ['True', 'P']),
  afterSignOff: (order) => ({
    ...creation(order),
    refusals: { NRECNDLCHECK: { code: 'BA-COM-ERROR' } },
  }),
  judge: (reply) => judge(reply, type, 'SI_REQUEST_ERROR'),
  // Comes after the spread, and so replaces the plain 'own list' of the shared part.
  whereabouts: ({ account, payee, amount }) => ({
    screen: 'UIUX_ViewSI',
    account,
    list: type,
    lines: [{ amount: readPaise(amount)!, payees: [payee.account] }],
    to: `${payee.name} ${payee.account}`,
  }),
})

/** The same change twice, or a second closure, costs nothing. */
const otherwise = { code: 'SI_AC_GENERIC_ERROR' }

/** The form has checked the change, and marks its fields without a message. */
export const amendmentRules = (type: TransferType): OrderRules<Change, Change> => ({
  ...instruction,
  // Empty because checkChange has run in the form beforehand. freeze depends on that: it takes for
  // granted that readAmount can read the amount.
  check: () => [],
  freeze: (change) => ({ ...change, amount: plainPaise(readAmount(change.amount)!) }),
  signOff: (change) => byOtp(amendment(change), 'refNo', 'POPMSG_ID_232', ['True']),
  afterSignOff: (change) => ({ ...amendment(change), otherwise }),
  judge: (reply) => judge(reply, type, 'SI_AC_REQUEST_ERROR'),
})

export const closureRules = (type: TransferType): OrderRules<Change, Change> => ({
  ...instruction,
  // A closure must go through even when the fields hold something unfit, so nothing is checked and
  // freeze only strips commas instead of parsing: '200,000.46' becomes '200000.46'.
  check: () => [],
  whateverIsTyped: true,
  freeze: (change) => ({ ...change, amount: change.amount.replaceAll(',', '') }),
  signOff: (change) => ({ ...closure(change), otherwise }),
  // The last argument turns off the preference for the second reason, so the first one that is not
  // empty is shown for other banks too.
  judge: (reply) => judge(reply, type, 'SI_AC_REQUEST_ERROR', false),
})
