import { editedAmount, formatPaise, type Paise } from '#core'
import { holderName, spendable } from '../shared/accounts/own'
import { caseBySubject, caseCall, judgeCase } from '../shared/cases/case'
import { rupees } from '../shared/money/rupees'
import { type Problem, readAmount } from '../shared/orders/kit'
import {
  eligibility,
  missingOf,
  type OfAccount,
  offeredBy,
  type RequestRules,
  signedByLogin,
  untilItGoesOut,
} from '../shared/requests/kit'
import { draftKind, draftsOfTheDay, mostInADay } from './draft-limits'

interface Draft {
  readonly branch: string
  readonly payee: string
  readonly address: string
}
export interface DraftEntry extends Draft {
  readonly typed: string
}
export interface DraftOrder extends Draft, OfAccount {
  readonly amount: Paise
}

const subject = 'Demand Draft'
const least: Paise = 1_00

const lacking = ({ account, typed, branch, payee, address }: DraftEntry & OfAccount): Problem[] =>
  missingOf({
    AccountNo_opener: account,
    DDAmount: typed,
    DDPayableLocation_opener: branch,
    FavBenefiName: payee.trim(),
    DispatchFlag: address,
  })

/** The bank takes its charges from the same account: a draft for all that is there leaves nothing for them. */
export const neededFor = ({ typed }: DraftEntry): Paise => (readAmount(typed) ?? 0) + 1

function checkAmount(entry: DraftEntry & OfAccount): Problem[] {
  const amount = readAmount(entry.typed) ?? 0
  const refused = (text: string): Problem[] => [{ code: 'BA-COM-ERROR', text, fields: ['DDAmount'] }]
  if (amount < least || amount > mostInADay) return refused('POPMSG_ID_465')
  return neededFor(entry) > spendable(entry.account) ? refused('POPMSG_Bal_Insuff') : []
}

/** Ordering a demand draft, which is sent to the address on record. */
export const draftRules: RequestRules<DraftEntry, DraftOrder> = {
  module: 'DemandDraft',
  accounts: {
    ...offeredBy(eligibility.ownersAndMandates),
    field: 'AccountNo',
    mandate: 'Cheque_Book_request_Cheque_Status_Inquiry',
  },
  pending: { tally: draftsOfTheDay, at: untilItGoesOut, dated: true },
  check: (entry) => {
    const missing = lacking(entry)
    return missing.length ? missing : checkAmount(entry)
  },
  terms: 'DemandDraftTC',
  freeze: ({ typed, ...draft }) => ({ ...draft, amount: readAmount(typed)! }),
  facts: ({ account, amount, branch, payee }) => ({
    name: holderName(account),
    amount: rupees(amount),
    payee,
    branch,
  }),
  signOff: ({ account, amount, branch, payee, address }) =>
    signedByLogin('CreateMbSr', () =>
      caseBySubject({
        UCIC: gCustomerContext.customerno,
        acctId: account,
        DDAmount: editedAmount(formatPaise(amount)),
        DDPayableLocation: branch,
        FavBenefiName: payee,
        DispatchFlag: address,
        sbjct: subject,
      }),
    ),
  pays: ({ amount, payee }) => ({ lines: [{ amount, payees: [payee] }], to: payee }),
  file: ({ account, amount, branch, payee, address }) =>
    caseCall({
      kind: draftKind,
      subject,
      fields: {
        UCIC: gCustomerContext.customerno,
        'Account Number': account,
        'Additional Information': [
          `DD Amount:${formatPaise(amount)}`,
          `DD Payable Location:${branch}`,
          `Favoring (Beneficiary Name):${payee}`,
          `Despatch Address:${address}`,
        ].join('|'),
      },
    }),
  judge: judgeCase(),
}
