/*
 * Builds the rules of quick transfers by spreading those for registered payees and replacing what
 * differs, such as screens, checks and order bodies. Later entries win, so the order inside each
 * object matters. The three modes to other banks pass through toOtherBank and then add their own
 * parts; transfers within the bank start from withinRules instead.
 */
import {
  allOf,
  amountGiven,
  atMost,
  clearingOrder,
  described,
  firstOf,
  impsAppId,
  impsFailed,
  impsToAccount,
  impsToMobile,
  judgeImps,
  oneRupee,
  otherAccount,
  payeeIds,
  type PayeeSide,
  type QuickMode,
  reachableByMobile,
  remarksFit,
  type TransferRules,
  withinBalance,
  withSenderIfsc,
} from '../../shared/transfers/kit'
import { idsAndType, otherRules } from '../registered/other-rules'
import { NEFTWorkingHours } from './quick-service'
import { refusedRequest, withinRules } from '../registered/within-rules'

/** How a quick transfer differs from the one to a registered payee. */
type Rules = TransferRules<PayeeSide>

const quick = { isItQuickFundTransfer: 'True' }
const numbered = (): boolean => false
const everyQuick = {
  debit: { toOtherBank: true, quick: true },
  restriction: 'NEFT',
  before: 'UIUX_QFTMenu',
} satisfies Partial<Rules>

const mpinTooShort = { code: 'BA_COM_ERROR', text: 'POPMSG_ID_346', entry: 'empty' } as const
/** The form has looked the IFSC up already. What it found is shown, but kept nowhere. */
const toOtherBank = ({ signOff, favourite, ...rules }: Rules): Rules => ({
  ...rules,
  ...everyQuick,
  screen: 'UIUX_TransferOtherQFT',
  module: 'QFTOthers',
  // Takes the place of the branch lookup in the registered rules. NEFT overrides it once more,
  // with withSenderIfsc.
  enquire: (transfer) => Promise.resolve(transfer),
  signOff: { ...signOff, say: { ...signOff.say, mpinTooShort } },
  backup: ({ to }) => ({ BankAdd: '', Name: to.name }),
  favourite: {
    ...favourite,
    // The blanks go into a copy, so the transfer itself keeps its bank and branch.
    display: (transfer) => favourite.display({ ...transfer, to: { ...transfer.to, bank: '', branch: '' } }),
  },
})

/**
 * The checks are replaced as a whole, so mayPay, keepsResidence and debitChosen of the registered
 * rules drop out. QuickTransfer looks for a missing debit account itself before it proceeds.
 */
const neft: Rules = {
  ...toOtherBank(otherRules.NEFT),
  checks: [allOf(firstOf(amountGiven, oneRupee), described), withinBalance],
  enquire: withSenderIfsc,
  mayGo: NEFTWorkingHours,
  order: {
    ...otherRules.NEFT.order,
    body: (transfer, more) => ({ ...clearingOrder('NEFT', transfer, more), ...quick }),
    road: 'quick NEFT',
    numbered,
    afterAddresses: quick,
  },
}

const imps = {
  name: 'initiateDigiIMPSOrderRequest',
  numbered,
  // The quick mark goes into GenOTP alone; the order bodies below get theirs as the third
  // argument.
  payee: ({ to }) => ({ GenOTP: { ...quick, ...idsAndType(to) }, RequestJson: idsAndType(to) }),
} satisfies Partial<Rules['order']>

const { signOff: byImps } = otherRules.IMPSP2A
/**
 * refusedCheck is emptied before toOtherBank sees the rules, so the registered wordings, such as
 * that for REX_0, do not carry over. The ceiling is in paise: 50_000_00 is 50,000 rupees.
 */
const toAccount: Rules = {
  ...toOtherBank({ ...otherRules.IMPSP2A, signOff: { ...byImps, say: { ...byImps.say, refusedCheck: {} } } }),
  checks: [
    allOf(firstOf(amountGiven, oneRupee, atMost(50_000_00, 'POPMSG_ID_175')), described, remarksFit('IMPSP2A')),
    withinBalance,
  ],
  order: {
    ...imps,
    body: (transfer, more) => impsToAccount(transfer, more, quick),
    road: 'quick IMPS',
    appId: impsAppId,
  },
  judge: judgeImps({ 'Authorised record not found': { ...impsFailed, text: 'POPMSG_ID_399', leave: false } }),
}

const toMobile: Rules = {
  ...toOtherBank(otherRules.IMPSMMID),
  checks: [
    allOf(reachableByMobile, firstOf(amountGiven, oneRupee), described),
    (entry) => withinBalance(entry).map((problem) => ({ ...problem, text: 'POPMSG_ID_92', detail: '' })),
  ],
  // The registered summary puts the account number in toacc_num; here the payee's name overrides
  // it.
  summary: (transfer) => ({ ...otherRules.IMPSMMID.summary(transfer), toacc_num: transfer.to.name }),
  order: { ...imps, body: (transfer, more) => impsToMobile(transfer, more, quick) },
}

export const quickOtherRules: Readonly<Record<QuickMode, Rules>> = {
  NEFT: neft,
  IMPSP2A: toAccount,
  IMPSMMID: toMobile,
}

/**
 * A problem from otherAccount is pointed at QVMAccNo, because the payee's account is typed on this
 * form.
 */
export const quickWithinRules: Rules = {
  ...withinRules,
  ...everyQuick,
  screen: 'UIUX_TransferWithinQFT',
  module: 'QFTSame',
  checks: [
    oneRupee,
    described,
    (entry) => otherAccount(entry).map((problem) => ({ ...problem, fields: ['QVMAccNo'] })),
    withinBalance,
  ],
  order: {
    ...withinRules.order,
    body: (transfer, more) => ({ ...withinRules.order.body(transfer, more), ...quick }),
    numbered,
    payee: ({ to }) => ({ GenOTP: { ...payeeIds(to), ...quick } }),
  },
  signOff: {
    ...withinRules.signOff,
    say: {
      ...withinRules.signOff.say,
      refusedRequest: { ...refusedRequest, '': { code: 'FT-IMPS-OTPERR-001', text: 'FT-GEN-OTP-FAIL' } },
    },
  },
  favourite: { ...withinRules.favourite, beside: () => ({}) },
}
