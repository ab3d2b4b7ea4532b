/*
 * Answers enquiries about requests and parcels: a customer's own requests, one request found by
 * its number, and the parcels of one account. Parcels come from two sources of the same shape.
 * Some are worked out from the customer's cases at each enquiry, the others are kept in the
 * customer's record, which is filled here with samples for one user and left empty for the rest.
 * The tracker joins the two and keeps those of the account asked for. The first two interfaces
 * begin with the headers, the tracker with its token.
 */
import { format, subDays } from 'date-fns'
import type { Interface } from '../bank'
import { sharedKeys } from '../keys'
import { ownAccount } from '../model/asking'
import { casesOf, isOpen } from '../model/cases'
import type { Customer } from '../model/customer'
import { timestamp } from '../model/day'
import { checkHeaders } from '../model/form'
import { customersHave } from '../model/records'
import { ok, refused } from '../wire'

/** Something that the bank has sent, or is about to send, to a holder of an account. */
interface Parcel {
  readonly account: string
  readonly ucic: string
  readonly deliverableType: 'CB' | 'DC' | 'DC+CB'
  readonly deliveryStatus: string
  readonly courierName: string
  readonly podNumber: string
  readonly lastUpdateOn: string
  readonly remarks?: string
}
declare global {
  interface CustomerRecords {
    readonly parcels: Parcel[]
  }
}

const courierName = 'Kestrel Post'
const shown = (day: Date): string => format(day, 'dd-MMM-yyyy')

/** The requests that end in a parcel. It leaves the bank when its case is closed. */
const sentFor = { CB: '72:73:74', DC: '5:19:102' } as const
/**
 * Nothing here is stored, so a parcel follows its case: it reads 'Request in progress' while the
 * case is open and 'Dispatched' afterwards. Its date stays the day the case was opened, even then.
 * The number is what remains of the case id without its non-digits, so an id like 'A-1042' would
 * give '1042'.
 */
const ordered = (customer: Customer): Parcel[] =>
  (['CB', 'DC'] as const).flatMap((deliverableType) =>
    casesOf(customer, sentFor[deliverableType]).map((order) => ({
      account: order.details.associatedAccount,
      ucic: customer.number,
      deliverableType,
      deliveryStatus: isOpen(order) ? 'Request in progress' : 'Dispatched',
      courierName,
      podNumber: order.id.replace(/\D/g, ''),
      lastUpdateOn: shown(order.opened),
    })),
  )

/**
 * The customer must hold an account with the relation SOW and one with JOF, or reading the id of
 * the missing one throws. Days count back from the moment of the call, and the age also makes the
 * number: 40 days give '77410040'. Two samples of the same age would therefore share a number.
 */
function samples({ number, accounts }: Customer): Parcel[] {
  const parcel = (
    relation: string,
    deliverableType: Parcel['deliverableType'],
    deliveryStatus: string,
    daysAgo: number,
  ): Parcel => ({
    account: accounts.find((account) => account.relation === relation)!.id,
    ucic: number,
    deliverableType,
    deliveryStatus,
    courierName,
    podNumber: String(77_410_000 + daysAgo),
    lastUpdateOn: shown(subDays(new Date(), daysAgo)),
  })
  // In the last two the spread comes first, so that what follows it wins. The last parcel belongs
  // to the same account as the two before it but to another ucic, and the tracker still lists it,
  // because it filters by account alone.
  return [
    parcel('SOW', 'DC+CB', 'Delivered', 40),
    parcel('JOF', 'DC', 'Dispatched', 2),
    { ...parcel('JOF', 'CB', 'Returned', 5), remarks: 'Door locked' },
    { ...parcel('JOF', 'DC', 'Request in progress', 1), ucic: '90000417' },
  ]
}
customersHave('parcels', (customer) => (customer.userId === 'joint' ? samples(customer) : []))

interface TrackerRequest {
  readonly getDigiDeliverableTrackerReq: {
    readonly msgHdr: { readonly authInfo?: { readonly token?: string } }
    readonly msgBody: { readonly deliverableTrackerReq: { readonly accountNumber: string } }
  }
}

export const tracking: Record<string, Interface> = {
  getDigiCaseList: (request: object, { customer }) => {
    checkHeaders(request)
    // A missing category becomes null because JSON leaves out a property that is undefined, and
    // the key would vanish from the answer.
    const cs = customer.cases.map(({ id, kind, status, opened, details }) => ({
      id,
      ctgry: kind,
      subCtgry: details.srSubCategory ?? null,
      subSubCtgry: details.srSubSubCategory ?? null,
      sts: status,
      opnDt: timestamp(opened),
      description: details.description,
    }))
    return { getDigiCaseListResponse: { msgHdr: ok, msgBdy: { cs } } }
  },

  // Anybody may ask, so the answer names neither the customer nor an account.
  TrackSRInt1: (request: { getDigiCaseRequest: { msgBdy: { csId: string } } }, { bank }) => {
    checkHeaders(request)
    const found = bank.customers
      .flatMap(({ cases }) => cases)
      .find(({ id }) => id === request.getDigiCaseRequest.msgBdy.csId)
    if (!found) return { getDigiCaseResponse: { msgHdr: refused('NO-CASE', 'No request has this number.') } }
    const { kind, status, opened, details } = found
    // The kind of the case goes into sbjct here, while the list above gives it as ctgry. Both
    // dates are the day of opening.
    const row = {
      ctgry: details.srCategory,
      sbCtgry: details.srSubCategory ?? null,
      sbSbCtgry: details.srSubSubCategory ?? null,
      sbjct: kind,
      sts: status,
      rprtdDt: timestamp(opened),
      lstMdfdDt: timestamp(opened),
    }
    return { getDigiCaseResponse: { msgHdr: ok, msgBdy: { csRp: [row] } } }
  },

  getDigiDeliverableTracker: ({ getDigiDeliverableTrackerReq: { msgHdr, msgBody } }: TrackerRequest, context) => {
    // This refusal is returned before the account is looked up, so a wrong token learns nothing
    // about the account number.
    if (msgHdr.authInfo?.token !== sharedKeys.HALVERNAUTHTOKEN)
      return { getDigiDeliverableTrackerRep: { msgHdr: refused('NO-TOKEN', 'The service token is not known.') } }
    const { id } = ownAccount(msgBody.deliverableTrackerReq.accountNumber, context)
    const { customer } = context
    // Parcels from cases come first, then the recorded ones, without sorting by date. An account
    // without parcels gets an empty list under an ok header.
    const cdtDetails = [...ordered(customer), ...customer.parcels].filter(({ account }) => account === id)
    return { getDigiDeliverableTrackerRep: { msgHdr: ok, msgBody: { deliverableTrackerRep: { cdtDetails } } } }
  },
}
