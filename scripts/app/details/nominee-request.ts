/*
 * Builds the flat record of strings that adds or changes a nominee, out of the account, the
 * checked nomination and the list of countries. The same keys are present with or without a
 * guardian, since an empty party fills the guardian's places.
 */
import { format } from 'date-fns'
import { readTypedDay } from '#core'
import { type Country, nobody, type Nomination, type Party } from '../shared/nominee/kit'

/** Add, modify, delete. */
export type Mode = 'A' | 'M' | 'D'
export interface Holding {
  readonly accountId: string
  /** "0" for an account that is no deposit. */
  readonly depositId: string
}

/**
 * Only an empty part is replaced: '' becomes '000', while '22' stays '22'.
 */
const orNoughts = (part: string): string => part || '000'

/** The record of an added or changed nominee, in the bank's order. */
export function nomineeRecord(
  mntMode: Mode,
  { accountId, depositId }: Holding,
  { nominee, guardian, isNamePrinted }: Nomination,
  countries: readonly Country[],
): Readonly<Record<string, string>> {
  // A country that is not in the list gives '' instead of an error. NomineeUpkeep tests for that
  // before it sends the record.
  const codeOf = ({ country }: Party): string => countries.find(({ id }) => id === country.id)?.code ?? ''
  const adult = guardian ?? nobody
  // Tells two kinds of empty apart: without a guardian the part stays '', but a guardian who left
  // it blank gets '000'.
  const ofGuardian = (part: string): string => (guardian ? orNoughts(part) : '')
  // The date of birth must be readable by now, since it is formatted without a test: 5 March 2015
  // becomes '20150305'.
  return {
    mntMode,
    accountId,
    depositId,
    flagNomineeDisplay: isNamePrinted ? 'Y' : 'N',
    flgNomineeBankCustomer: 'N',
    dateOfBirth: format(readTypedDay(nominee.born)!, 'yyyyMMdd'),
    city: nominee.city.name,
    country: codeOf(nominee),
    state: nominee.state.name,
    zip: nominee.pincode,
    nomLine1: nominee.line1,
    nomLine2: nominee.line2,
    nomLine3: nominee.line3,
    nomMailId: nominee.email,
    nomPhoneArea: orNoughts(nominee.areaCode),
    nomPhoneCountry: nominee.phoneCode.id,
    nomPhoneExtn: orNoughts(nominee.landline),
    nomPhoneMobile: nominee.mobile,
    nomineeName: nominee.name,
    guardEmailId: adult.email,
    guardianAddressLine1: adult.line1,
    guardianAddressLine2: adult.line2,
    guardianAddressLine3: adult.line3,
    guardianCity: adult.city.name,
    guardianCountry: codeOf(adult),
    guardianName: adult.name,
    guardPhoneMobile: adult.mobile,
    refGuardPhnCountry: ofGuardian(adult.phoneCode.id),
    guardianPhoneArea: ofGuardian(adult.areaCode),
    refGuardPhnExtn: ofGuardian(adult.landline),
    guardianState: adult.state.name,
    guardianZip: adult.pincode,
    relAcctHolder: nominee.relation.id,
    nomRelValue: nominee.relation.name,
    relationGuardian: adult.relation.id,
    guardRelVal: adult.relation.name,
    sharePercentage: '100',
    shareAmount: '100',
    customerId: '0',
    guardCountryFullVal: adult.country.name,
    nomcountryFullVal: nominee.country.name,
  }
}
