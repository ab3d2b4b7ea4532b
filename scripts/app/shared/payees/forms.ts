import type { Notice } from '../orders/contract'
import type { PayeeKind } from './payee'

/** How the forms that take a typed payee differ. Checks, verdicts and the IFSC search ask this record alone. */
export interface PayeeForm {
  readonly kind: PayeeKind
  /** What an account number must match, each with the message that says so. */
  readonly account: readonly (readonly [must: RegExp, text: string])[]
  /** What the customer reads who types an account of their own; without it that is allowed. */
  readonly ownAccount?: string
  /** A mobile number must be an Indian one, and an e-mail address is checked, too. */
  readonly checksContacts: boolean
  readonly fields: { readonly mobile: string; readonly email: string }
  /** A quick transfer is for strangers; a registration looks for an earlier one. */
  readonly purpose: 'quick transfer' | 'registration'
}

export interface IfscRules {
  /** The message for every failure of the look-up but "no such code". */
  readonly failed: string
  /** A code of this bank: what proceeding says to it, and whether the look-up refuses it already. */
  readonly ownBank: Notice
  readonly lookUpRefusesOwnBank: boolean
  readonly foundInCapitals: boolean
  readonly showsBranchAfterLookUp: boolean
  /** The column that tells the branch; usually its address. Where the bank leaves it out, the other one does. */
  readonly branchColumn?: 'branch'
}

const lettersAndDigits = [/^[a-z\d]+$/i, 'POPMSG_ID_300'] as const
const otherFields = { mobile: 'othermobilenumber', email: 'otheremail' }
const quick = {
  purpose: 'quick transfer',
  checksContacts: false,
  fields: otherFields,
} as const
const adding = {
  purpose: 'registration',
  account: [lettersAndDigits],
  checksContacts: true,
} as const

export const payeeForms = {
  quickOther: {
    ...quick,
    kind: 'other',
    account: [lettersAndDigits, [/\d/, 'POPMSG_ID_85']],
  },
  quickWithin: { ...quick, kind: 'same', account: [[/^\d+$/, 'POPMSG_ID_200']] },
  addSame: {
    ...adding,
    kind: 'same',
    ownAccount: 'FT-ADD-OWN-ACCOUNT',
    fields: { mobile: 'mobilenumber', email: 'emailid' },
  },
  addOther: { ...adding, kind: 'other', fields: otherFields },
} as const satisfies Record<string, PayeeForm>

export const ifscRules = {
  quickOther: {
    failed: 'ERR-ViewBenf-001',
    ownBank: { code: 'BA_COM_INFO', text: 'POPMSG_ID_96' },
    lookUpRefusesOwnBank: false,
    foundInCapitals: false,
    showsBranchAfterLookUp: false,
  },
  addOther: {
    failed: 'ERR_FETCHIFSC',
    ownBank: { code: 'ERR_HLVSBEN' },
    lookUpRefusesOwnBank: true,
    foundInCapitals: true,
    showsBranchAfterLookUp: true,
  },
} as const satisfies Record<string, IfscRules>
