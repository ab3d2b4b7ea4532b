/*
 * Takes product applications from people who need not be customers. `CreateLead` checks the form
 * and puts the application on hold, `NewApplyNow` releases it with the reference and the OTP, and
 * `GetDigiLeadSummary` looks up what has been stored. The leads lie in the bank's records, and
 * only `create` adds to them. It is handed to `hold` as a function, so `CreateLead` itself replies
 * with nothing but the reference.
 */
import { subDays } from 'date-fns'
import type { Context, Interface } from '../bank'
import type { Customer } from '../model/customer'
import { day } from '../model/day'
import { checkDays, checkHeaders } from '../model/form'
import { hold, release } from '../model/held-orders'
import { bankHas } from '../model/records'
import { referenceLists } from '../model/reference'
import { ok, refused } from '../wire'

/** Applications of people who are no customers yet: the bank calls them leads. */
interface Lead {
  readonly id: string
  /** The number that the applicant was given; several leads may share one. */
  readonly parent: string
  readonly name: string
  readonly mobile: string
  readonly product: string
  readonly stage: keyof typeof stages
  readonly made: Date
}
const stages = { '100002': 'New', '100010': 'Documents collected' }
/**
 * Gives `bank.records.leads` its type; the call of `bankHas` below supplies the entries.
 */
declare global {
  interface BankRecords {
    readonly leads: Lead[]
  }
}
const earlier = { parent: '5100100', name: 'Deepa Nambiar', mobile: '919845012345' }
// Both share the parent 5100100, so a query for that number finds two leads and one for 5100101
// finds a single one.
bankHas('leads', () => [
  { ...earlier, id: '5100101', product: 'SAVINGS REGULAR', stage: '100010', made: subDays(new Date(), 6) },
  { ...earlier, id: '5100102', product: 'FIXED DEPOSIT REGULAR', stage: '100002', made: subDays(new Date(), 2) },
])

interface Wish {
  readonly frstNm: string
  readonly mdlNm: string
  readonly lstNm: string
  readonly phnNb: string
  readonly prdctId: string
  readonly cstmFlds: { readonly cstmFld: { readonly dob: string } }
}
interface Application {
  readonly GenOTP: { readonly mobile: string }
  readonly RequestJson: { readonly createDigiLeadRequest: { readonly msgBdy: { readonly createLeadReq: [Wish] } } }
}

function create({ frstNm, mdlNm, lstNm, phnNb: mobile, prdctId }: Wish, context: Context): object {
  const { leads } = context.bank.records
  // The code of the product is looked up in both lists. Its description is what a lead keeps, and
  // what a later application is compared by.
  const products = ['productDeposit', 'getprodlov'].flatMap((list) => referenceLists[list]!([], context))
  const product = products.find(({ PRODUCT_CODE }) => PRODUCT_CODE === prdctId)?.PRODUCT_DESCRIPTION
  if (!product) return { msgHdr: refused('LD04', 'This product is not offered') }
  // The same mobile with the same product adds no second lead: the reply carries the former number
  // and another status code.
  const former = leads.find((lead) => lead.mobile === mobile && lead.product === product)
  if (former) return { msgHdr: ok, msgBdy: { createLeadRes: [{ ldStsCd: '100020', prntldId: former.parent }] } }
  // Numbers follow the length of the list. With the two earlier leads in it, the first new one
  // gets 5100103. This holds as long as leads are only added, never removed.
  const id = String(5_100_101 + leads.length)
  const name = [frstNm, mdlNm, lstNm].filter(Boolean).join(' ')
  leads.push({ id, parent: id, name, mobile, product, stage: '100002', made: new Date() })
  return { msgHdr: ok, msgBdy: { createLeadRes: [{ ldStsCd: '100002', prntldId: id }] } }
}

/** Whoever counts the numbers up learns nobody's name. */
const initials = (name: string): string => name.replace(/(\S)\S*/g, '$1.')

/**
 * The name goes out as initials, "Deepa Nambiar" as "D. N.". A lead still at stage 100002 was last
 * modified on the day it was made, one further on counts as modified today.
 */
const summaryOf = ({ id, name, product, stage, made }: Lead): object => ({
  ldId: id,
  ldNm: initials(name),
  ldStsCd: stages[stage],
  ldStsCdId: stage,
  ldCrtdOnDt: day(made),
  ldLstMdfdOnDt: day(stage === '100002' ? made : new Date()),
  ldOwnrNm: 'Indiranagar branch',
  ldPrdctNm: product,
})

/** The OTP waits under the name of the phone that asked, or of nobody. */
const visitor = { userId: 'visitor', email: '' } as Customer
/**
 * Holding and releasing both go through here, so that the order is sought under the same customer
 * as it was put. A visitor has just a user id and an empty address; other fields of a customer are
 * undefined.
 */
const ofVisitor = (context: Context): Context => ({
  ...context,
  customer: context.bank.ownerOf(context.header.deviceId) ?? visitor,
})

export const applications: Record<string, Interface> = {
  CreateLead: ({ GenOTP, RequestJson }: Application, context) => {
    checkHeaders(RequestJson)
    const [wish] = RequestJson.createDigiLeadRequest.msgBdy.createLeadReq
    checkDays(wish.cstmFlds.cstmFld.dob || undefined)
    const apply = (): object => ({ createDigiLeadResponse: create(wish, context) })
    // The number in the form is passed along as the contact, since a visitor has none of their
    // own.
    const RefNo = hold({ GenOTP, RequestJson }, ofVisitor(context), apply, { mobile: GenOTP.mobile })
    return { generateOTPResponse: { RefNo } }
  },
  NewApplyNow: async ({ validateNProcessRequest: check }: Record<string, { RefNo: string; otp: string }>, context) => {
    // Without a result the status is "False" and the spread adds nothing to the reply.
    const result = await release(check!.RefNo, check!.otp, ofVisitor(context))
    return { OTPValServiceResponse: { status: result ? 'True' : 'False' }, ...result }
  },
  GetDigiLeadSummary: (
    query: { getDigiLeadSummaryReq: { msgBdy: { leadSummaryReq: { ldId: string } } } },
    { bank },
  ) => {
    const { ldId } = query.getDigiLeadSummaryReq.msgBdy.leadSummaryReq
    // Either number will do, the lead's own or the one that the applicant was given.
    const found = bank.records.leads.filter(({ id, parent }) => [id, parent].includes(ldId))
    return {
      getDigiLeadSummaryRep: found.length
        ? { msgHdr: ok, msgBdy: { leadSummaryRp: found.map(summaryOf) } }
        : { msgHdr: refused('LD01', 'No application has this number.') },
    }
  },
}
