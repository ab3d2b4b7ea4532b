/*
 * Supplies the rules for moving an account to another product. An account is first tested for its
 * state and then against the bank's list of changeable products; the entry that passes `check`
 * becomes the order, from which the signed and the filed case are both written.
 */
import { type AccountRecord, askList, productCode } from '#core'
import { isRegular } from '../shared/accounts/own'
import { caseBySubject, caseCall, judgeCase } from '../shared/cases/case'
import { countOpen } from '../shared/cases/earlier-requests'
import {
  eligibility,
  missingOf,
  type OfAccount,
  offeredBy,
  type Refusal,
  type RequestRules,
  signedByLogin,
  untilItGoesOut,
  unfitAccount,
} from '../shared/requests/kit'
import { variantPlaces } from './places'

/** Each product as its code, "-" and its name. */
export interface VariantEntry {
  readonly current: string
  readonly future: string
}
export type VariantOrder = VariantEntry & OfAccount

const kind = ['2', '304', '898'] as const
const subject = 'Change Account Variant'
const notHere = unfitAccount('ERR_AccountConvertion_Validation')

/**
 * Resolves to undefined when the account may change. A list that could not be fetched gets a
 * message of its own, since it says nothing about the account.
 */
async function checkprdCode(account: AccountRecord): Promise<Refusal | undefined> {
  const { status, rows } = await askList('accountVariant')
  if (status !== 'success') return { text: 'POPMSG_ID_140' }
  // A row can hold several codes: "A1,B2" and "C3" become A1, B2 and C3. Nothing is trimmed, so a
  // code must match to the letter.
  const changeable = rows.flatMap(({ VAR_DESCRIPTION = '' }) => VAR_DESCRIPTION.split(','))
  return changeable.includes(productCode(account)) ? undefined : notHere
}

/**
 * The state comes with the account, so an irregular one is refused at once and the list is asked
 * for regular ones only. Callers must cope with a plain refusal as well as a promise.
 */
const checkcrntStsDesc = (account: AccountRecord): Refusal | Promise<Refusal | undefined> =>
  isRegular(account) ? checkprdCode(account) : notHere

/** Moving a savings account to another product. */
export const variantRules: RequestRules<VariantEntry, VariantOrder> = {
  module: 'ChangeAccountVariant',
  places: variantPlaces,
  accounts: { ...offeredBy(eligibility.residentSavers), field: 'CAVaccno', refusal: checkcrntStsDesc },
  pending: { tally: countOpen(kind, 'account', 'COUNT'), at: untilItGoesOut },
  // The present product is not checked, as it follows from the account and is not entered.
  check: ({ account, future }) => missingOf({ CAVaccno_opener: account, futureProductDetails_opener: future }),
  terms: 'ChangeAccountVariantTC',
  // The entry already consists of read-only text and the account, so it serves as the order
  // unchanged.
  freeze: (entry) => entry,
  facts: ({ current, future }) => ({ current, future }),
  signOff: ({ account, current, future }) =>
    signedByLogin('CreateMbSr', () =>
      caseBySubject({
        UCIC: gCustomerContext.customerno,
        acctId: account,
        currentProd: current,
        futureProd: future,
        sbjct: subject,
      }),
    ),
  file: ({ account, current, future }) =>
    caseCall({
      kind,
      subject,
      fields: {
        UCIC: gCustomerContext.customerno,
        'Account Number': account,
        'Additional Information': `Current Product: ${current} | Future Product: ${future}`,
      },
    }),
  judge: judgeCase(),
}
