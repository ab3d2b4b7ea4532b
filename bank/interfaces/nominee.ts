/*
 * Keeps the nominees of accounts and answers look-ups in a small address master. Two records per
 * customer work together: `nomineeNames` decides whether an account has a nominee, and
 * `nominations` holds the details that the customer entered. Reading falls back to made-up details
 * when there is a name but no entry. Changes pass through `manage`, which checks the holder, the
 * mode and the fields before it writes. The address look-ups and the lists all read the same
 * constant `places`.
 */
import { format, subYears } from 'date-fns'
import type { Context, Interface } from '../bank'
import { ownAccount } from '../model/asking'
import { checkFields } from '../model/form'
import { justSignedOff } from '../model/held-orders'
import { answerLists } from '../model/lists'
import { customersHave } from '../model/records'
import { ok, Refusal, refused } from '../wire'

/** The bank's address master, and the nominees that it holds for accounts. */
const countries = [
  { COUNTRYID: '6', COUNTRYNAME: 'INDIA', COUNTRYCODE: 'IND' },
  { COUNTRYID: '21', COUNTRYNAME: 'UNITED ARAB EMIRATES', COUNTRYCODE: 'ARE' },
]
const karnataka = { country: '6', state: 'Karnataka', stateId: 'KA' }
/**
 * `country` holds a COUNTRYID and not a COUNTRYCODE. A pincode can belong to more than one place:
 * 560066 is in both Bengaluru and Whitefield, so look-ups by pincode have to cope with several
 * cities.
 */
const places = [
  {
    ...karnataka,
    city: 'Bengaluru',
    cityId: 'BLR',
    district: 'Bengaluru Urban',
    pincodes: ['560001', '560038', '560066'],
  },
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

type Nomination = Readonly<Record<string, string>>
declare global {
  interface CustomerRecords {
    /** What customers have entered themselves, by account. */
    readonly nominations: Record<string, Nomination>
  }
}
// Given as a function, so that each call makes a new object and customers need not share one.
customersHave('nominations', () => ({}))

interface NomineeRequest {
  readonly getDigiNomineeDetailsReq: {
    readonly accountId?: string
    readonly accountIdList?: readonly { readonly acctId: string }[]
  }
}

/** The nominee of an account's second product is a child, with a guardian. */
function nomineeOf(accountId: string | undefined, context: Context): object {
  const { id, product } = ownAccount(accountId, context)
  const { nomineeNames, nominations, address } = context.customer
  const nomineeName = nomineeNames[id]
  // The name is tested first, so details without a name are never shown.
  if (!nomineeName) return { msgHdr: refused('HB-404', 'Nominee Not maintained for the Account') }
  // What the customer entered is answered as it was stored; the details below are only for
  // accounts without such an entry.
  if (nominations[id]) return { msgHdr: ok, msgBdy: nominations[id] }
  // The product code alone makes the nominee a child. On 15 March 2025 a child's date of birth
  // comes out as 20160315, nine years back, and an adult's as 19940315.
  const isChild = product.code === '1005'
  const nominee = {
    nomineeName,
    dateOfBirth: format(subYears(new Date(), isChild ? 9 : 31), 'yyyyMMdd'),
    relAcctHolder: isChild ? '3' : '1',
    nomPhoneCountry: '91',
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
  // For an adult the spread of `false` adds nothing, so the guardian's fields are absent rather
  // than empty.
  return { msgHdr: ok, msgBdy: { ...nominee, ...(isChild && guardian) } }
}

/** Why the bank does not take this nominee. */
function faultOf(nomination: Nomination): string | false {
  checkFields('a nomination', nomination, ['nomineeName', 'dateOfBirth', 'relAcctHolder', 'guardianName', 'zip'])
  // A nomination names its country by the three-letter code, such as "IND", unlike the address
  // look-ups, which use the id "6".
  if (!countries.some(({ COUNTRYCODE }) => COUNTRYCODE === nomination.country)) return 'The country is not known.'
  // Dates written as yyyyMMdd sort as text in the order of time, so a string comparison is enough.
  // If the day 18 years ago is 20070315, then 20070316 is still a minor and 20070315 is not.
  // Another date format would break this.
  const isMinor = nomination.dateOfBirth! > format(subYears(new Date(), 18), 'yyyyMMdd')
  // Gives `false` when there is no fault, which is what `manage` tests for.
  return isMinor && !nomination.guardianName && 'A nominee under 18 needs a guardian.'
}

/**
 * The mode and the account are split off so that they are not stored with the nominee. "A" adds
 * and needs an account without a nominee, "D" deletes, and any other mode replaces a nominee who
 * is there already.
 */
function manage({ mntMode, accountId, ...nomination }: Nomination, context: Context): object {
  const { id, relation } = ownAccount(accountId, context)
  const { nomineeNames, nominations } = context.customer
  if (relation !== 'SOW') return refused('HB-403', 'All holders have to sign for the nominee of this account.')
  if (mntMode === 'A' && nomineeNames[id]) return refused('HB-409', 'This account has a nominee already.')
  if (mntMode !== 'A' && !nomineeNames[id]) return refused('HB-404', 'Nominee Not maintained for the Account')
  if (mntMode === 'D') {
    // Both records go together, so that no details outlive the name they belong to.
    delete nomineeNames[id]
    delete nominations[id]
    return ok
  }
  const fault = faultOf(nomination)
  if (fault) return refused('HB-422', fault)
  nomineeNames[id] = nomination.nomineeName!
  // The stored entry is replaced and not merged, so a field that a change leaves out is gone
  // afterwards. The flag is turned from "Y" into "true" and from anything else into "false".
  nominations[id] = { ...nomination, flagNomineeDisplay: String(nomination.flagNomineeDisplay === 'Y') }
  return ok
}

export const nominees: Record<string, Interface> = {
  // `pincode` falls back to `city`, and the two being equal later marks a request that sent only a
  // city. With input "pincode" and city "Mysuru" the answer is the list of that city's pincodes;
  // with pincode "560066" and no city it is the place data.
  GeoMaster: ({ input = '', city = '', pincode = city, country = '6', ...own }: Readonly<Record<string, string>>) => {
    if (input === 'verifyMatch')
      return {
        verifyMatch: places.some(
          (place) => place.city === city && place.state === own.state && place.pincodes.includes(pincode),
        ),
      }
    const inIndia = places.filter((place) => place.country === '6')
    // Several places share a state, so the set drops repeated names before they are sorted.
    const named = (names: readonly string[]): string[] => [...new Set(names)].sort()
    if (input === 'state') return { state: named(inIndia.map(({ state }) => state)) }
    if (input === 'city')
      return { city: named(inIndia.filter(({ state }) => state === own.state).map((place) => place.city)) }
    if (input === 'pincode' && pincode === city)
      return { pincode: named(inIndia.filter((place) => place.city === city).flatMap(({ pincodes }) => pincodes)) }
    if (!['pincode', 'pincode,country'].includes(input))
      throw new Refusal('BANK-UNKNOWN', `The address master has no look-up "${input}"`)
    // 560066 gives two cities, with their ids in the same order, and the state of the first. A
    // pincode that is not known gives empty strings and empty lists.
    const found = places.filter((place) => place.country === country && place.pincodes.includes(pincode))
    const { state = '', stateId = '' } = found[0] ?? {}
    return { data: { state, stateId, city: found.map(({ city }) => city), cityID: found.map(({ cityId }) => cityId) } }
  },
  ManageDigiNomineeDetails: justSignedOff((request: { manageDigiNomineeDetailsReq: Nomination }, context) => ({
    manageDigiNomineeDetailsRep: { msgHdr: manage(request.manageDigiNomineeDetailsReq, context) },
  })),
  GetDigiNomineeDetails: ({ getDigiNomineeDetailsReq: { accountId, accountIdList } }: NomineeRequest, context) => {
    if (!accountIdList) return { getDigiNomineeDetailsRep: nomineeOf(accountId, context) }
    const { nomineeNames } = context.customer
    // The answer is keyed by the account ids as they were sent, while the names are looked up by
    // the id of the account found. An account without a nominee has no name under its key.
    const names = accountIdList.map(({ acctId }) => [acctId, nomineeNames[ownAccount(acctId, context).id]])
    return { nomineeList: Object.fromEntries(names) as object }
  },
}

answerLists({
  getCountryList: () => countries,
  // Both pincode and city have to match, which tells Whitefield from Bengaluru. The country's
  // columns are joined in by id.
  getGeoIDs: ([pincode = '', city]) =>
    places
      .filter((place) => place.city === city && place.pincodes.includes(pincode))
      .map(({ cityId, stateId, country }) => ({
        CITYID: cityId,
        STATEID: stateId,
        ...countries.find(({ COUNTRYID }) => COUNTRYID === country),
      })),
  // The district's id is put together from the state and the name, such as "KA-Mysuru".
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
