import { format } from 'date-fns'
import { formatPaise, readText, readTypedDay, shownDay, typedPaise } from '#core'
import type { AccountDetail } from '../shared/details/account'
import { ageOf, namesakeRecord, nobody, type Nomination, type Party } from '../shared/nominee/kit'
import { type Declaration, undeclared } from './declaration'
import type { Plan } from './plan'
import { freqCalculation } from './product'

/** What the summary shows. */
export interface Application {
  readonly plan: Plan
  readonly nomination: Nomination | undefined
  readonly declaration: Declaration | undefined
}
/** The application with all that the bank has added to it. */
export interface Opening extends Application {
  readonly leadId: string
  readonly ifsc: string
  readonly isMinor: boolean
  readonly detail: AccountDetail | undefined
  readonly districts: readonly [nominee: string, guardian: string]
  readonly isNamedLikeHolder: boolean
}

function dayAs(typed: string, pattern: string): string {
  // `format` runs only on a day that could be read; a blank or unreadable one is sent as an empty
  // string.
  const day = readTypedDay(typed)
  return day ? format(day, pattern) : ''
}

function depositFields({ plan, leadId, ifsc, isMinor, detail }: Opening): object {
  // The order matters: payout comes first, compounding second. A frequency that the product table
  // does not know arrives as '0'.
  const [payout, compounding] = freqCalculation(plan.product)
  return {
    accNum: plan.account.acctId,
    payout_freq: payout,
    cmpndFreq: compounding,
    ucic: gCustomerContext.customerno,
    depType: plan.type,
    pdtType: plan.product.PROD_CODE,
    depAmt: plan.paise / 100,
    // A recurring deposit has no choice: it is paid out.
    matIns: plan.instruction?.code ?? '1',
    tnrMnt: plan.months || 0,
    tnrDays: plan.days || 0,
    Ifsc: ifsc,
    accountLeadID: leadId,
    prodCode: plan.product.PROD_CODE,
    branchId: plan.account.brnchId,
    isMinor,
    accTtl: detail?.accTtl ?? '',
    amtTrns: formatPaise(plan.paise),
  }
}

/**
 * For a minor the two identities part: `primaryUcic` is the customer number from the account
 * detail, while the `sec` fields name the customer who is logged in. For others the spread of
 * false adds none of these keys. The masked number changes its stars here, so ********1234 is sent
 * as XXXXXXXX1234.
 */
function customerFields({ declaration, isMinor, detail }: Opening): object {
  const { panNumber, dob, name, mobile, mail } = gCustomerContext
  const person = customerorvixResp.customerDetailsRes?.individualCustomerDetails
  return {
    pan: readText(panNumber),
    NRIflag: declaration !== undefined,
    firstname: readText(person?.firstName),
    middlename: readText(person?.middleName),
    lastname: readText(person?.lastName),
    dob: shownDay(dob),
    aadhaarNum: declaration?.aadhar.replaceAll('*', 'X') ?? '',
    ...(isMinor && { primaryUcic: detail?.custId, secUserName: name, secMobNb: mobile, secUserEmail: readText(mail) }),
  }
}

/** The bank knows no income by an empty field. */
const incomeIn = (typed: string): string => (typedPaise(typed) ? typed : '')

/**
 * `doa` depends on the acknowledgement number: without one it is that same empty string, and the
 * typed date is ignored. With one, 05-Mar-2022 is sent as "2022-03-05 and ".
 */
const form60Fields = (form: Declaration): object => ({
  prmisesName: form.premisesName,
  agriInc: incomeIn(form.agricultureIncome),
  otherInc: incomeIn(form.otherIncome),
  blockNo: form.blockName,
  road: form.road,
  panAck: form.panAck,
  place: form.place,
  // The bank reads it with this tail.
  doa: form.panAck && `${dayAs(form.dateOfApplication, 'yyyy-MM-dd')} and `,
  fatherName: form.fathername,
  addressLine1: form.flatNo,
  addressLine2: form.floorNo,
  addressLine3: form.area,
  district: form.district,
  city: form.city,
  state: form.state,
  pincode: form.pincode,
  telephone: form.telephone,
  dateTrans: form.dateOfTrans,
})

/**
 * The prefix becomes part of each key, so 'nom' yields `nomAddrl1` and 'guardian' yields
 * `guardianAddrl1`. Country, state and city go as ids, but the district is passed in, since the
 * party does not supply it here.
 */
const addressFields = (prefix: string, party: Party, district: string): object => ({
  [`${prefix}Addrl1`]: party.line1,
  [`${prefix}Addrl2`]: party.line2,
  [`${prefix}Addrl3`]: party.line3,
  [`${prefix}Cnty`]: party.country.id,
  [`${prefix}Zip`]: party.pincode,
  [`${prefix}State`]: party.state.id,
  [`${prefix}Cty`]: party.city.id,
  [`${prefix}Dist`]: district,
})

function getNomineeData({ nomination, districts }: Opening): object {
  // `nobody` keeps the keys present when there is no nominee or no guardian. The relations and the
  // nominee's age are the exception: they are left out altogether without a nomination. A
  // nomination without a guardian still sends `guardianRel`, taken from `nobody`.
  const { nominee = nobody, guardian = nobody, isNamePrinted = false } = nomination ?? {}
  return {
    isSameAsNominee: nominee.livesWithHolder,
    isSameAsGuardian: guardian.livesWithHolder,
    displayNominee: String(isNamePrinted),
    nomName: nominee.name,
    nomDob: dayAs(nominee.born, 'dd/MM/yyyy'),
    ...(nomination && { nomRel: nominee.relation.id, nomAge: ageOf(nominee.born) ?? '' }),
    nomEmail: nominee.email,
    nomMob: nominee.mobile,
    nomStdcd: nominee.areaCode,
    nomTel: nominee.landline,
    ...addressFields('nom', nominee, districts[0]),
    guardianName: guardian.name,
    guardianDob: dayAs(guardian.born, 'dd/MM/yyyy'),
    ...(nomination && { guardianRel: guardian.relation.id }),
    guardianEmail: guardian.email,
    guardianMob: guardian.mobile,
    ...addressFields('guardian', guardian, districts[1]),
  }
}

const referralOf = ({ plan, nomination }: Opening): object => ({
  RefEmpCode: plan.referral,
  // The referral desk has a table of its own, in which a recurring deposit's code reads so.
  maturityIns: plan.instruction?.forReferral ?? 'Auto Renewal',
  prodName: plan.product.PROD_NAME,
  nomineeRel: nomination?.nominee.relation.name ?? '',
})

/**
 * An empty referral or a false namesake flag spreads to nothing, so `empRef` and `nomineeNameIns`
 * are then absent rather than empty.
 */
export const openingRequest = (opening: Opening): Record<string, object> => ({
  depAcc: {
    ...depositFields(opening),
    ...customerFields(opening),
    ...form60Fields(opening.declaration ?? undeclared),
    ...getNomineeData(opening),
  },
  ...(opening.plan.referral && { empRef: referralOf(opening) }),
  ...(opening.isNamedLikeHolder && {
    nomineeNameIns: {
      prodCode: opening.plan.product.PROD_CODE,
      ...namesakeRecord(opening.nomination?.nominee.name),
    },
  }),
})
