import {
  bankTime,
  readList,
  readRecord,
  readText,
  readVerdict,
  type ReplyList,
  type ReplyMessage,
  type ReplyRecord,
  type ReplyText,
} from '#core'

/** What somebody who is no customer yet applies with. */
export interface Applicant {
  readonly first: string
  readonly middle: string
  readonly last: string
  readonly mobile: string
  readonly pan: string
  /** As the bank writes days, or empty. */
  readonly dob: string
  readonly product: string
  readonly withAnother: boolean
}
type CustomField = 'custTp' | 'custCtgry' | 'acctTp' | 'dob' | 'panNb' | 'entyTp' | 'srcOfLd' | 'othrSrcOfLd'

/** How the application for a savings account and the one for a deposit differ. */
export interface LeadKind {
  /** The literal that names it. */
  readonly title: string
  readonly products: 'productDeposit' | 'getprodlov'
  readonly order: readonly CustomField[]
}
/** The names of the two lists are the bank's, misleading as they are. */
export const savings: LeadKind = {
  title: 'LIT_SAVINGS',
  products: 'productDeposit',
  order: ['custTp', 'custCtgry', 'acctTp', 'dob', 'panNb', 'entyTp', 'srcOfLd', 'othrSrcOfLd'],
}
export const deposit: LeadKind = {
  title: 'LIT_DEPOSITS',
  products: 'getprodlov',
  order: ['custTp', 'custCtgry', 'srcOfLd', 'othrSrcOfLd', 'acctTp', 'dob', 'panNb', 'entyTp'],
}

/** By calendar years: who turns 18 this year still needs a guardian. */
export const isMinor = (dob: string): boolean =>
  dob !== '' && bankTime().getFullYear() - Number(dob.slice(0, 4)) <= Number(AGE_MINOR)

export function leadRecord({ order }: LeadKind, applicant: Applicant): object {
  const fields: Record<CustomField, string> = {
    custTp: '2',
    custCtgry: 'Individual',
    acctTp: applicant.withAnother || isMinor(applicant.dob) ? '2' : '1',
    dob: applicant.dob,
    panNb: applicant.pan,
    entyTp: 'Individual',
    srcOfLd: '11',
    othrSrcOfLd: 'Website',
  }
  return {
    cmpgnId: '39',
    frstNm: applicant.first,
    mdlNm: applicant.middle,
    lstNm: applicant.last,
    rqstIdentifier: applicant.first,
    lyOutId: CRM_STATUS_LEADS_NEW_LEADFDRD,
    phnNb: applicant.mobile,
    prdctId: applicant.product,
    rtngId: '3',
    stsCdId: CRM_STATUS_NEW_LEAD,
    cstmFlds: { cstmFld: Object.fromEntries(order.map((name) => [name, fields[name]])) },
    actnIntdTp: 'Flow',
  }
}

export interface LeadReply {
  readonly OTPValServiceResponse?: ReplyRecord<{ readonly status?: ReplyText }>
  readonly createDigiLeadResponse?: ReplyMessage<{
    readonly createLeadRes?: ReplyList<{ readonly ldStsCd?: ReplyText; readonly prntldId?: ReplyText }>
  }>
}
type LeadVerdict = { readonly id: string } | { readonly code: string; readonly words?: string }

export const refusesOtp = (reply: LeadReply): boolean => readRecord(reply.OTPValServiceResponse)?.status === 'False'

/** The number of the new lead, or the message that says why there is none. Nothing, where the reply does not tell. */
export function leadVerdict({ createDigiLeadResponse: reply }: LeadReply): LeadVerdict | undefined {
  const { result, reason, body } = readVerdict(reply)
  const [lead] = readList(body?.createLeadRes)
  if (result === 'error') return { code: 'BA-COM-ERROR', words: reason }
  if (readText(lead?.ldStsCd) === DUPLICATE_LEAD) return { code: 'LOANS_LC_LEAD_ALREADY_EXISTS' }
  if (readRecord(readRecord(reply)?.msgHdr)?.rslt === LEAD_FULFILLER) return { code: 'LOANS_LC_LEAD_FULLFILLED' }
  const id = readText(lead?.prntldId)
  return result === 'ok' && id ? { id } : undefined
}
