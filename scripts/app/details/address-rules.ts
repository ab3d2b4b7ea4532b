/*
 * Carries a change of the postal address from the checks through confirmation and sending to the
 * verdict on the bank's reply. One entry travels through unchanged: the Aadhaar address, a second
 * address if one was typed, and the state of the terms. Whether `typed` is set decides the checks,
 * the question, the facts and the record: letters go to the typed address if there is one,
 * otherwise to the Aadhaar address.
 */
import { type CaseReply, readRecord, type ReplyRecord } from '#core'
import { judgeCase } from '../shared/cases/case'
import { missing, type Problem } from '../shared/orders/kit'
import { countOpen } from '../shared/cases/earlier-requests'
import { eligibility, type OfAccount, offeredBy, type RequestRules } from '../shared/requests/kit'
import type { AadhaarRecord } from './aadhaar-proof'

export type Address = Pick<AadhaarRecord, 'lines' | 'city' | 'state' | 'pincode'>
export interface AddressEntry {
  readonly aadhaar: AadhaarRecord
  /** Letters are to go here; the address of the Aadhaar record is then the permanent one. */
  readonly typed: Address | undefined
  readonly terms: { readonly box: string; readonly isAccepted: boolean }
}

/**
 * Blanks are collapsed before empty parts are dropped, so a part of blanks alone leaves no stray
 * comma: 'A  B', ' ' and 'C' give 'A B, C'.
 */
export const written = (...parts: readonly string[]): string =>
  parts
    .map((part) => part.replace(/\s+/g, ' ').trim())
    .filter(Boolean)
    .join(', ')
export const inOneLine = ({ lines, city, state, pincode }: Address, joint = ', '): string =>
  written(lines.filter(Boolean).join(joint), city, `${state} ${pincode}`)

function check({ typed, terms }: AddressEntry): Problem[] {
  const needed = typed && {
    usrEntAdLn1: typed.lines[0],
    usrSelPincd: typed.pincode,
    usrSelState1: typed.state,
    usrSelCity1: typed.city,
  }
  // Without a typed address there is nothing to look through. The value '91' counts as missing
  // just as an empty one does: an empty pincode and the state '91' report usrSelPincd and
  // usrSelState1.
  const gaps = missing(Object.entries(needed ?? {}).flatMap(([id, value]) => (['', '91'].includes(value) ? [id] : [])))
  const unread: Problem = { code: 'BA-COM-ERROR', text: 'POPMSG_ID_40', fields: [terms.box] }
  return terms.isAccepted ? gaps : [...gaps, unread]
}

/**
 * The prefix lets two addresses lie in one flat object without overwriting each other: 'PERM'
 * turns ADDRESS1 into PERMADDRESS1.
 */
const addressRecord = ({ lines, city, state, pincode }: Address, prefix = ''): object => ({
  [`${prefix}ADDRESS1`]: lines[0],
  [`${prefix}ADDRESS2`]: lines[1],
  [`${prefix}ADDRESS3`]: lines[2],
  [`${prefix}CUST_CITY`]: city,
  [`${prefix}STATE`]: state,
  [`${prefix}PIN_CODE`]: pincode,
  [`${prefix}COUNTRY`]: 'INDIA',
})

function changeRecord({ aadhaar, typed }: AddressEntry): object {
  const [branchId = '', BRANCH = ''] = gBranch.split('-')
  return {
    NAME: gCustomerContext.name,
    branchId,
    BRANCH,
    ucic: gCustomerContext.customerno,
    addDocRq: [{ aadhaarPDF: aadhaar.document }],
    permAddrPresent: typed !== undefined,
    ...(typed && addressRecord(aadhaar, 'PERM')),
    ...addressRecord(typed ?? aadhaar),
  }
}

/** The OTP of the Aadhaar service has come before the form: the bank wants no other. */
export const addressRules: RequestRules<AddressEntry, AddressEntry & OfAccount> = {
  module: 'ChangeCommAddr',
  accounts: { ...offeredBy(eligibility.residents) },
  pending: { tally: countOpen(['2', '304', '899'], 'customer'), at: { load: 'held', filing: 'fresh' }, leaves: true },
  check,
  freeze: (entry) => entry,
  // The Aadhaar lines are joined with nothing between them: 'AB' and 'CD' read 'ABCD'.
  question: ({ aadhaar, typed }) => typed && ['SEND_TO_ADDRESS', inOneLine(typed), inOneLine(aadhaar, '')],
  facts: ({ aadhaar, typed }) => ({
    letters: typed ? inOneLine(typed) : inOneLine(aadhaar, ''),
    permanent: typed ? inOneLine(aadhaar, '') : '',
  }),
  signOff: (order) => ({
    name: 'fetchNetBalance',
    reply: 'fetchNetBalance',
    paint: true,
    body: { commAddressChangeReq: changeRecord(order) },
  }),
  judge: ({ srResp }) => judgeCase()(readRecord(srResp as ReplyRecord<CaseReply>) ?? {}),
}
