import {
  askList,
  namedDay,
  readList,
  readText,
  readVerdict,
  reasonOf,
  type ReplyMessage,
  type ReplyRecord,
  type ReplyText,
} from '#core'
import { ask } from '#morvane'
import { needsGuardian } from './checks'
import { type Address, type Choice, type Country, nobody, type Nomination, type Party } from './party'

type Recorded = Readonly<Record<string, ReplyText>>
declare global {
  interface BankInterfaces {
    GetDigiNomineeDetails: {
      request: object
      reply: {
        getDigiNomineeDetailsRep?: ReplyMessage<Recorded>
        /** Asked for several accounts at once: the names alone. */
        nomineeList?: ReplyRecord<Record<string, ReplyText>>
      }
    }
  }
}

/** A list with nothing to choose from is no answer: the form could never be filled in. */
function choosable<Entry extends Choice>(entries: readonly Entry[]): Entry[] | undefined {
  const named = entries.filter(({ id, name }) => id && name)
  return named.length ? named : undefined
}

/** Each look-up gives nothing when the bank did not answer. */
export async function askRelations(): Promise<Choice[] | undefined> {
  const { rows } = await askList('getRelationship')
  return choosable(rows.map(({ VALUE = '', LABEL = '' }) => ({ id: VALUE, name: LABEL })))
}

export const isNonResident = (): boolean => ['NRE', 'NRO', 'NRI'].includes(custType)

/** A resident's nominee lives in India. */
export async function askCountries(): Promise<Country[] | undefined> {
  if (!isNonResident()) return [{ id: '6', name: 'INDIA', code: 'IND' }]
  const { rows } = await askList('getCountryList')
  return choosable(
    rows.map(({ COUNTRYID = '', COUNTRYNAME = '', COUNTRYCODE = '' }) => ({
      id: COUNTRYID,
      name: COUNTRYNAME,
      code: COUNTRYCODE,
    })),
  )
}

/** The country of the customer's present address, by its code in the profile. Empty where that has none. */
async function askHomeCountry(): Promise<string | undefined> {
  const profile = customerorvixResp.customerDetailsRes
  const types = profile?.isCurrentAddressSameAsPermanent ? ['6', '1'] : ['8', '2']
  const address = readList(profile?.addressDetails).findLast(({ addressType }) => types.includes(addressType))
  const code = readText(address?.country)
  if (!code) return ''
  const { status, rows } = await askList('getCountryValue', [code])
  return status === 'success' ? readText(rows[0]?.COUNTRYNAME) : undefined
}

/** The customer's own address, if the address master knows it and it lies in one of these countries. */
export async function askHome(countries: readonly Choice[]): Promise<Address | 'unknown' | undefined> {
  const { addrLn1, addrLn2, addrLn3, city, state, pnCd: pincode } = gCustomerContext
  const [{ status, body }, countryName] = await Promise.all([
    ask('GeoMaster', { input: 'verifyMatch', city, state, pincode }, { async: true }),
    askHomeCountry(),
  ])
  if (status !== 'success' || countryName === undefined) return undefined
  const country = countries.find(({ name }) => name.toUpperCase() === countryName.toUpperCase())
  const lines = { line1: readText(addrLn1), line2: readText(addrLn2), line3: readText(addrLn3) }
  if (body?.verifyMatch !== true || !country || !lines.line1) return 'unknown'
  return { ...lines, pincode, country, state: { id: state, name: state }, city: { id: city, name: city } }
}

export async function askDistrict(city: Choice): Promise<string | undefined> {
  if (!city.id) return ''
  const { status, rows } = await askList('getDistByCity', [city.id])
  return status === 'success' ? readText(rows[0]?.DISTRICTID) : undefined
}

const recordedAs = {
  nominee: {
    name: 'nomineeName',
    relation: 'relAcctHolder',
    email: 'nomMailId',
    phoneCode: 'nomPhoneCountry',
    mobile: 'nomPhoneMobile',
    areaCode: 'nomPhoneArea',
    landline: 'nomPhoneExtn',
    line1: 'nomLine1',
    line2: 'nomLine2',
    line3: 'nomLine3',
    pincode: 'zip',
    city: 'city',
    state: 'state',
    country: 'country',
  },
  guardian: {
    name: 'guardianName',
    relation: 'relationGuardian',
    email: 'guardEmailId',
    phoneCode: 'refGuardPhnCountry',
    mobile: 'guardPhoneMobile',
    areaCode: 'guardianPhoneArea',
    landline: 'refGuardPhnExtn',
    line1: 'guardianAddressLine1',
    line2: 'guardianAddressLine2',
    line3: 'guardianAddressLine3',
    pincode: 'guardianZip',
    city: 'guardianCity',
    state: 'guardianState',
    country: 'guardianCountry',
  },
}

/** The record names its places; their ids are looked up. */
async function recordedParty(record: Recorded, names: typeof recordedAs.nominee): Promise<Party> {
  const told = Object.fromEntries(Object.entries(names).map(([field, name]) => [field, readText(record[name])]))
  const { relation, phoneCode, pincode, city, state, country, areaCode, landline, ...typed } = told as typeof names
  const [ids = {}] = (await askList('getGeoIDs', [pincode, city, country, state])).rows
  const given = (part: string): string => (part === '000' ? '' : part)
  return {
    ...nobody,
    ...typed,
    pincode,
    areaCode: given(areaCode),
    landline: given(landline),
    relation: { id: relation, name: relation },
    phoneCode: { id: phoneCode, name: phoneCode },
    country: { id: readText(ids.COUNTRYID), name: ids.COUNTRYNAME || country },
    state: { id: readText(ids.STATEID), name: state },
    city: { id: readText(ids.CITYID), name: city },
  }
}

type OnRecord<Found> = Found | 'none' | { readonly failure: string; readonly isRefusal: boolean }

/** The nominee that the bank holds for an account, in its own fields. */
export async function askNomineeRecord(accountId: string, depositId: string): Promise<OnRecord<{ record: Recorded }>> {
  const request = { getDigiNomineeDetailsReq: { accountId, depositId } }
  const { errors, body } = await ask('GetDigiNomineeDetails', request, { paint: true, async: true })
  const { result, reason, body: record } = readVerdict(body?.getDigiNomineeDetailsRep)
  if (reason === 'Nominee Not maintained for the Account') return 'none'
  if (result !== 'ok' || !record) return { failure: reason || reasonOf(errors), isRefusal: result === 'error' }
  return { record }
}

/** The same as the form takes it. The bank keeps no date of birth of a guardian. */
export async function askRecordedNominee(accountId: string, depositId: string): Promise<OnRecord<Nomination>> {
  const found = await askNomineeRecord(accountId, depositId)
  if (found === 'none' || 'failure' in found) return found
  const { record } = found
  const born = namedDay(record.dateOfBirth, '')
  const nominee = { ...(await recordedParty(record, recordedAs.nominee)), born }
  const nomination = { nominee, isNamePrinted: readText(record.flagNomineeDisplay) === 'true' }
  return needsGuardian(born)
    ? { ...nomination, guardian: await recordedParty(record, recordedAs.guardian) }
    : nomination
}
