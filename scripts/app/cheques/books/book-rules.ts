/*
 * Holds the rules by which the shared request road handles an order of cheque books. The road gets
 * the accounts to offer, the checks, the question before going on and the facts to show; bookCall
 * then turns the order into the call that files a case. ChequeBookRequestCB judges the reply for
 * the outcome, and again to find the reference to publish.
 */
import { publish, type UnsignedCall, withHeader } from '#core'
import { namedAccount, ownAccountsFirst } from '../../shared/accounts/own'
import { customFields, reportedOn } from '../../shared/cases/case'
import type { OfAccount, RequestRules } from '../../shared/requests/kit'
import { shownAddress } from '../../shared/details/address'
import { backToServices } from '../../shared/service-menu/kit'
import { bookAndStatus } from '../../shared/admission/mandates'
import { ChequeBookRequestCB } from './book-records'
import { mandatory, notDigits } from '../fields'
import { bookPlaces } from '../places'

declare global {
  interface PublishedKeys {
    CBRREQNUM: string
  }
}

/**
 * All four are text as the form read it, so counts are compared only after a check or a
 * conversion. The account is not among them; OfAccount adds it to the order.
 */
export interface BookEntry {
  readonly branch: string
  readonly dispatch: string
  readonly books: string
  readonly leaves: string
}
export type BookOrder = BookEntry & OfAccount

/**
 * The customer's number and name are taken from the global context when the call is built, not
 * from the order. The number goes out twice, as Customer ID and as UCIC.
 */
function bookCall({ account, branch, dispatch, books, leaves }: BookOrder): UnsignedCall {
  const { customerno, name } = gCustomerContext
  // The case system knows its fields by these very names, slips included.
  const fields = {
    'Customer ID': customerno,
    UCIC: customerno,
    'Account Number': account,
    Channel: 'Self Service',
    'Customer Band': 'Silver',
    'Service Type': 'Request',
    'Complainant Name': name,
    'Logging Branch Name': branch,
    'Reported On ': reportedOn(),
    'Dispatch Flag Cs': dispatch,
    'No of Cheque book Cs': books,
    'No of Chequ Leave Cs': leaves,
    'Additional Information': '',
  }
  const cstmFlds = customFields(fields)
  const book = { ctgry: '72', sbCtgry: '73', sbSbCtgry: '74', prrty: 'High', sbjct: 'Cheque Book Request', cstmFlds }
  return {
    name: 'createDigiCase_Req',
    reply: 'createDigiCase_Req',
    callId: 'CBR',
    paint: true,
    body: { createDigiCaseRequest: { ...withHeader({}), msgBdy: { createcaseReq: [book] } } },
  }
}

/** Ordering cheque books. */
export const bookRules: RequestRules<BookEntry, BookOrder> = {
  module: 'Chequereq',
  exit: () => backToServices('Chequereq'),
  places: bookPlaces,
  withoutProfile: true,
  accounts: {
    offered: async () => ownAccountsFirst(),
    field: 'CBR_AccountNo',
    mandate: bookAndStatus,
  },
  // Zeros alone, such as "0" or "00", are digits too, so a pattern of their own catches them. "05"
  // does not match it and counts as 5 in the question below.
  check: ({ account, books, leaves }) => [
    ...mandatory({
      CBR_AccountNo_opener: account,
      CBR_noOfChequeBook: books,
      // They come with the account.
      ...(account && { CBR_noOfChequeLeaves: leaves }),
    }),
    ...notDigits({ CBR_noOfChequeBook: books }),
    ...(/^0+$/.test(books) ? [{ code: 'NO_CHEQUE_BOOK', fields: ['CBR_noOfChequeBook'] }] : []),
  ],
  // Nothing is converted here: the order carries the same texts that were checked, and bookCall
  // sends them as they are.
  freeze: (entry) => entry,
  // One slip of the finger makes eleven of one.
  question: ({ account, books }) =>
    Number(books) > 1 ? ['MSG_ORDER_BOOKS', Number(books).toLocaleString('en-IN'), namedAccount(account)] : undefined,
  pays: ({ account }) => ({ to: account }),
  facts: ({ books, leaves }) => ({ books, leaves, address: shownAddress() }),
  signOff: bookCall,
  judge: ChequeBookRequestCB,
  // This gets the raw reply, so the verdict is worked out again. Without a reference in it nothing
  // is published.
  done: (reply) => {
    const verdict = ChequeBookRequestCB(reply)
    if ('reference' in verdict) publish({ CBRREQNUM: verdict.reference })
  },
}
