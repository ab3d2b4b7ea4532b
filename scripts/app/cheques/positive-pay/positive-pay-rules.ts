/*
 * Gives the request road its rules for announcing a cheque or changing an announcement. The check
 * works on the typed text, freezing settles which account counts, and the message is then built
 * from that frozen order. Both cases share the same path, and "before" in the entry makes the
 * difference: it brings the test for real changes, spares the cheque number its format check and
 * sets the action sent to the bank.
 */
import { plainPaise, type UnsignedCall, withHeader } from '#core'
import { ownAccountsFirst } from '../../shared/accounts/own'
import { readAmount } from '../../shared/orders/kit'
import type { OfAccount, RequestRules } from '../../shared/requests/kit'
import { rupees } from '../../shared/money/rupees'
import { mandatory } from '../fields'
import { chequeFields, positivePayPlaces } from '../places'
import { backToPositivePay } from './positive-pay-exit'
import {
  chequeParts,
  faultIn,
  type IssuedCheque,
  PositivePayRequestCB,
  validateValueChange,
} from './positive-pay-records'

export type Registration = IssuedCheque & OfAccount
export interface RegistrationEntry extends IssuedCheque {
  /** The registration that is being changed. */
  readonly before: Registration | undefined
}
export type RegistrationOrder = RegistrationEntry & OfAccount

/**
 * During a change the account of the registration wins over the chosen one. The check and the
 * freezing both use this, so the account tested for presence is the one that is sent.
 */
const accountOf = ({ before, account }: RegistrationOrder): string => before?.account ?? account

function registrationCall(order: RegistrationOrder): UnsignedCall {
  // The amount is typed text up to here and is read once more for the message. The check has
  // already turned away an empty or unreadable one, which is what the non-null mark rests on.
  const msgBdy = {
    accountNumber: order.account,
    chequeNumber: order.number,
    chequeDate: order.date,
    chequeAmount: plainPaise(readAmount(order.amount)!),
    payeeName: order.payee,
    payeePhoneNumber: order.phone,
    action: order.before ? 'EDIT' : 'NEW',
    chequeIssuePurpose: order.purpose,
  }
  // Refusals are told by the bank's error code. ERR_UPD_CHEQUE_DETAILS stands for several causes,
  // so it has a second table keyed by the reason's exact wording, dots included.
  return {
    name: 'addPositivePay',
    reply: 'addPositivePay',
    callId: 'APP',
    paint: true,
    body: { getCCChequeBookDetailsReq: withHeader({ msgBdy }) },
    refusals: {
      INVALIDCUSTOMER: { code: 'ERR_ACCOUNTNOTVALID' },
      ERR_INVALID_REQUEST: { code: 'BA_COM_ERROR' },
      CHEQUENUMBERNOTFOUND: { code: 'ERR_CHEQUENUMNOTFOUND' },
      CHEQUEALREADYPAID: { code: 'ERR_CHEQUEALREADYPAID' },
      CHEQUESTATUSFAILURE: { code: 'ERR_EXTSYSTFAILURE' },
      CHEQUEALREADYCONFIRMED: { code: 'ERR_CHEQUEALREADYCONFIRMED' },
      ERR_UPD_CHEQUE_DETAILS: {
        code: 'BA_COM_ERROR',
        byReason: new Map([
          ['Stopped Cheque..', 'ERR_CHEQUESTOPPED'],
          ['Authorized Record Exists for the given Key', 'ERR_AUTHORISEDRECORDEXISTS'],
        ]),
      },
    },
    // The bank registers a cheque only once.
    otherwise: { code: 'ERR_POSPAYFAILURE' },
  }
}

/** Telling the bank what stands on a cheque, before it is presented. */
export const positivePayRules: RequestRules<RegistrationEntry, RegistrationOrder> = {
  module: 'ADDPOSPAY',
  listedIn: 'UIUX_ViewPositivePay',
  exit: () => backToPositivePay('ADDPOSPAY'),
  places: positivePayPlaces,
  withoutProfile: true,
  accounts: { offered: async () => ownAccountsFirst(), field: 'APP_AccountNo' },
  // An empty required field gives one problem, not two, because faultIn lets empty text pass.
  // Phone and purpose may stay empty, but what is typed in them is still checked.
  check: (entry) => {
    // Returns alone, before the other checks. An amount retyped from 1,000.00 to 1000 counts as
    // unchanged.
    if (entry.before && !validateValueChange(entry.before, entry)) return [{ code: 'ERR_NOVALUESCHANGED' }]
    const needed = (['number', 'date', 'amount', 'payee'] as const).map(
      (part) => [chequeFields[part], entry[part]] as const,
    )
    return [
      ...mandatory({ APP_AccountNo_opener: accountOf(entry), ...Object.fromEntries(needed) }),
      // The number of a registered cheque stands as the bank has it.
      ...chequeParts.flatMap((part) => (entry.before && part === 'number' ? [] : faultIn(part, entry[part]))),
    ]
  },
  terms: 'PositivePayTC',
  termsRefusal: 'POPMSG_ID_223',
  // The account comes after the spread so that it replaces the one in the entry.
  freeze: (entry) => ({ ...entry, account: accountOf(entry) }),
  question: () => undefined,
  facts: ({ number, date, amount, payee }) => ({
    cheque: number,
    date,
    amount: rupees(readAmount(amount)!),
    payee,
  }),
  signOff: registrationCall,
  judge: PositivePayRequestCB,
}
