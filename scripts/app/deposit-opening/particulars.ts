/*
 * Gathers what Form 60 can be filled with beforehand. `askParticulars` runs two lookups side by
 * side, the masked Aadhaar number and the current address with its place names, and joins them
 * with the father's name from the profile. It reads the global customer records, so those must be
 * loaded first.
 */
import { askList, readList, readRecord, readText, type ReplyRecord, type ReplyText, withHeader } from '#core'
import { ask } from '#morvane'
import type { Known } from './declaration'

declare global {
  interface BankInterfaces {
    getAadharnumByRef: { request: object; reply: { msgBdy?: ReplyRecord<{ uid?: ReplyText }> } }
  }
}

/** Only its last four digits are kept. */
async function getAadharnumByRef(reference: string): Promise<string> {
  // A blank reference is answered without a request.
  if (!reference.trim()) return ''
  const { msgHdr, msgBdy } = withHeader({ msgBdy: { reference } })
  const retrieveAadhaarDataReq = { msgHdr: { ...msgHdr, appId: 'AVK04', appName: 'AVK04' }, msgBdy }
  const { body } = await ask('getAadharnumByRef', { retrieveAadhaarDataReq }, { callId: 'getAadharnumByRef' })
  const uid = readText(readRecord(body?.msgBdy)?.uid)
  // An empty uid stays empty instead of becoming bare stars; 111122223333 becomes ********3333.
  return uid && `********${uid.slice(8, 12)}`
}

type Residence = Pick<Known, 'flatNo' | 'floorNo' | 'area' | 'city' | 'district' | 'state' | 'pincode' | 'telephone'>
/** Where the customer lives now. */
async function getDistCode(): Promise<Residence> {
  const profile = customerorvixResp.customerDetailsRes
  const wanted = profile?.isCurrentAddressSameAsPermanent ? '6' : '8'
  // If several addresses have the wanted type, the last one counts. If none has, no place is asked
  // for and the fields all end up empty.
  const address = readList(profile?.addressDetails).findLast(({ addressType }) => addressType === wanted)
  const places = address && (await askList('getDistByCode', [readText(address.city)]))
  const { CITYNAME = '', DISTRICTNAME = '', STATENAME = '' } = places?.rows[0] ?? {}
  return {
    flatNo: readText(address?.addressLine1),
    floorNo: readText(address?.addressLine2),
    area: readText(address?.addressLine3),
    city: CITYNAME,
    district: DISTRICTNAME,
    state: STATENAME,
    pincode: readText(address?.pobox) || readText(address?.pincode),
    telephone: readText(address?.landline),
  }
}

/** What the bank knows of the customer for Form 60. What it does not tell stays empty. */
export async function askParticulars(): Promise<Omit<Known, 'dateOfTrans'>> {
  // A rejection of either lookup rejects the whole, so the form gets both or neither.
  const [aadhar, residence] = await Promise.all([
    getAadharnumByRef(readText(gCustomerContext.cust360resp.custDtlsRp?.[0]?.aadharNb)),
    getDistCode(),
  ])
  const person = customerorvixResp.customerDetailsRes?.individualCustomerDetails
  return { fathername: readText(person?.fatherName), ...residence, aadhar }
}
