/*
 * Puts a scheme's requests to the bank: the price of the cover, the record of the application and
 * the count of retries. `askPremium` answers with a `Premium` or with a string that gives the
 * reason, so callers tell the two apart by type. Recording and counting both go through
 * `askScheme`, and `wentWell` tells the customer of a failure, so callers need no message of their
 * own for it.
 */
import { format } from 'date-fns'
import {
  atStake,
  type AccountRecord,
  bankTime,
  mailAddress,
  ofAge,
  readPaise,
  readRecord,
  readText,
  reasonOf,
  say,
  whileBusy,
} from '#core'
import { type Answer, ask } from '#morvane'
import type { Application, Premium, SchemeRules } from './contract'

/** The same customer gets the same id all day. */
export const newApplicationId = (): string => `${gCustomerContext.customerno}${format(bankTime(), 'yyMMdd')}000000`

/** Savings accounts that an adult holds alone. */
export const eligibleAccounts = (): AccountRecord[] =>
  gCustomerContext.age >= ofAge ? gCustomerContext.SavingsAccount.filter(({ custRltnsp }) => custRltnsp === 'SOW') : []

/** The premium, or why there is none. Every amount that the order carries must be one. */
export async function askPremium({ scheme, collectionSetting }: SchemeRules): Promise<Premium | string> {
  const request = { [`get${scheme}PremiumDetailsReq`]: {} }
  const answer = await ask(`${scheme}PremiumAmount`, request, { callId: 'InsuranceInsert' })
  // The commission is demanded only where no collection account is set, because only then does the
  // order carry it.
  return getPremiumDetailsCB(answer, !collectionSetting)
}

type PremiumAnswer = Answer<BankInterfaces['PMJJBYPremiumAmount']['reply']>
function getPremiumDetailsCB({ status, errors, body }: PremiumAnswer, sendsCommission: boolean): Premium | string {
  const details = (status === 'success' && readRecord(body?.Details)) || {}
  const premium: Premium = {
    premium: readText(details.premium),
    premiumTransfer: readText(details.premiumTransfer),
    commissionTransfer: readText(details.commissionTransfer),
    featureLink: readText(details.FeatureLink),
  }
  // The premium and its transfer part must be above zero, and an unreadable amount counts as 0.
  // The commission may be zero, but it must be readable where it is sent. A reply that fails this
  // gives a reason even if its status was 'success'.
  const hasAmounts = [premium.premium, premium.premiumTransfer].every((amount) => (readPaise(amount) ?? 0) > 0)
  const hasCommission = !sendsCommission || readPaise(premium.commissionTransfer) !== undefined
  return hasAmounts && hasCommission ? premium : reasonOf(errors)
}

/**
 * `nomineeMinor` is read off the appointee, so an appointee must be present exactly when the
 * nominee is a minor. Without one the appointee's fields are sent empty, whereas `gender` is left
 * out altogether for a scheme that does not record it.
 */
function applicationRecord({ recordsGender }: SchemeRules, { id, account, premium, nominee }: Application): object {
  const customer = gCustomerContext
  return {
    applicationId: id,
    customerId: customer.customerno,
    customerName: customer.name,
    accountNumber: account.acctId,
    amount: premium.premium,
    dob: customer.dob,
    mobileNumber: customer.mobile,
    email: mailAddress(),
    panNumber: readText(customer.panNumber),
    state: customer.state,
    city: customer.city,
    country: customer.cntry,
    pincode: customer.pnCd,
    addressLine1: customer.addrLn1,
    addressLine2: readText(customer.addrLn2),
    addressLine3: readText(customer.addrLn3),
    ...(recordsGender && { gender: readText(customer.cust360resp.custDtlsRp?.[0]?.gndr) }),
    nomineeName: nominee.name,
    nomineeRelation: nominee.relation,
    nomineeDob: nominee.born,
    nomineeMinor: nominee.appointee ? 'Yes' : 'No',
    appointeeName: nominee.appointee?.name ?? '',
    appointeeRelation: nominee.appointee?.relation ?? '',
    nomineeAddress: nominee.address,
    debitAccount: account.acctId,
    creditAccount: account.acctId,
  }
}

type SchemeAnswer = Answer<BankInterfaces['PMJJBYInsuranceInsert']['reply']>
export const askScheme = ({ scheme }: SchemeRules, request: object): Promise<SchemeAnswer> =>
  whileBusy(() => {
    const name = `${scheme}InsuranceInsert` as const
    const answer = ask(name, request, { callId: 'InsuranceInsert' })
    // Reading the retry count changes nothing at the bank. Recording an application and storing a
    // new count do, so those two are wrapped in `atStake`.
    return 'FetchDataReq' in request ? answer : atStake(name, answer)
  })

/** The customer is told of a request that failed. */
async function wentWell({ status, errors }: SchemeAnswer): Promise<boolean> {
  if (status !== 'success') await say('BA_COM_ERROR', reasonOf(errors))
  return status === 'success'
}

export const recordApplication = async (rules: SchemeRules, application: Application): Promise<boolean> =>
  wentWell(await askScheme(rules, applicationRecord(rules, application)))

const maxRetryCount = 3

/** The bank counts the tries after a declined premium, for each application. */
export async function countRetry(rules: SchemeRules, applicationId: string): Promise<'counted' | 'spent' | 'failed'> {
  const names = { customerId: gCustomerContext.customerno, applicationId }
  const counted = await askScheme(rules, { FetchDataReq: names })
  // On 'failed' the customer has already been told. On 'spent' they have not, and the caller must
  // do it.
  if (!(await wentWell(counted))) return 'failed'
  // A missing or unreadable count is taken as 0. With 2 stored this is try 3, which may go ahead;
  // with 3 stored it would be try 4, which is 'spent' and is not written back.
  const count = (Number(counted.body?.RetryCount) || 0) + 1
  if (count > maxRetryCount) return 'spent'
  // The new count is stored before the caller debits, so a try that could not be counted does not
  // take place.
  return (await wentWell(await askScheme(rules, { updateCount: { ...names, count } }))) ? 'counted' : 'failed'
}
