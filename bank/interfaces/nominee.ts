import { format, subYears } from 'date-fns'
import type { Context, Interface } from '../bank'
import { ownAccount } from '../model/asking'
import { answerLists } from '../model/lists'
import { ok, Refusal, refused } from '../wire'

/** The bank's address master, and the nominees that it holds for accounts. */
const countries = [
  { COUNTRYID: '6', COUNTRYNAME: 'INDIA' },
  { COUNTRYID: '21', COUNTRYNAME: 'UNITED ARAB EMIRATES' },
]
const karnataka = { country: '6', state: 'Karnataka', stateId: 'KA' }
const places = [
  { ...karnataka, city: 'Bengaluru', cityId: 'BLR', district: 'Bengaluru Urban', pincodes: ['560038', '560066'] },
  { ...karnataka, city: 'Whitefield', cityId: 'WFD', district: 'Bengaluru Urban', pincodes: ['560066'] },
  { ...karnataka, city: 'Mysuru', cityId: 'MYS', district: 'Mysuru', pincodes: ['570001'] },
  {
    country: '6',
    state: 'Tamil Nadu',
    stateId: 'TN',
    city: 'Chennai',
    cityId: 'CHE',
    district: 'Chennai',
    pincodes: ['600017'],
  },
  {
    country: '21',
    state: 'Dubai',
    stateId: 'DU',
    city: 'Dubai',
    cityId: 'DXB',
    district: 'Dubai',
    pincodes: ['11111'],
  },
]

interface NomineeRequest {
  readonly getDigiNomineeDetailsReq: {
    readonly accountId?: string
    readonly accountIdList?: readonly { readonly acctId: string }[]
  }
}

/** The nominee of an account's second product is a child, with a guardian. */
function nomineeOf(accountId: string | undefined, context: Context): object {
  const { id, product } = ownAccount(accountId, context)
  const { nomineeNames, address } = context.customer
  const nomineeName = nomineeNames[id]
  if (!nomineeName) return { msgHdr: refused('HB-404', 'Nominee Not maintained for the Account') }
  const isChild = product.code === '1005'
  const nominee = {
    nomineeName,
    dateOfBirth: format(subYears(new Date(), isChild ? 9 : 31), 'yyyyMMdd'),
    relAcctHolder: isChild ? '3' : '1',
    nomPhoneMobile: '9845012345',
    nomPhoneArea: '000',
    nomPhoneExtn: '000',
    nomLine1: address.lines[0],
    nomLine2: address.lines[1],
    nomLine3: address.lines[2],
    zip: address.pin,
    city: address.city,
    state: address.state,
    country: 'IND',
  }
  const guardian = {
    guardianName: 'Lata Rao',
    relationGuardian: '5',
    guardianAddressLine1: '7, Palace Road',
    guardianZip: '570001',
    guardianCity: 'Mysuru',
    guardianState: 'Karnataka',
    guardianCountry: 'IND',
  }
  return { msgHdr: ok, msgBdy: { ...nominee, ...(isChild && guardian) } }
}

export const nominees: Record<string, Interface> = {
  GeoMaster: ({ input = '', city = '', pincode = city, country = '6' }: Readonly<Record<string, string>>) => {
    if (!['pincode', 'pincode,country'].includes(input))
      throw new Refusal('BANK-UNKNOWN', `The address master has no look-up "${input}"`)
    const found = places.filter((place) => place.country === country && place.pincodes.includes(pincode))
    const { state = '', stateId = '' } = found[0] ?? {}
    return { data: { state, stateId, city: found.map(({ city }) => city), cityID: found.map(({ cityId }) => cityId) } }
  },
  GetDigiNomineeDetails: ({ getDigiNomineeDetailsReq: { accountId, accountIdList } }: NomineeRequest, context) => {
    if (!accountIdList) return { getDigiNomineeDetailsRep: nomineeOf(accountId, context) }
    const { nomineeNames } = context.customer
    const names = accountIdList.map(({ acctId }) => [acctId, nomineeNames[ownAccount(acctId, context).id]])
    return { nomineeList: Object.fromEntries(names) as object }
  },
}

answerLists({
  getCountryList: () => countries,
  getGeoIDs: ([pincode = '', city]) =>
    places
      .filter((place) => place.city === city && place.pincodes.includes(pincode))
      .map(({ cityId, stateId, country }) => ({
        CITYID: cityId,
        STATEID: stateId,
        ...countries.find(({ COUNTRYID }) => COUNTRYID === country),
      })),
  getDistByCity: ([id]) =>
    places
      .filter(({ cityId }) => cityId === id)
      .map(({ stateId, district }) => ({ DISTRICTID: `${stateId}-${district}` })),
  /** The sandbox's profiles name their city where the bank has its code. */
  getDistByCode: ([code = '']) =>
    places
      .filter(({ city, cityId }) => [city, cityId].includes(code))
      .map(({ city, district, state }) => ({ CITYNAME: city, DISTRICTNAME: district, STATENAME: state })),
})
