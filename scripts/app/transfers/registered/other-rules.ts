/*
 * Holds the rules for paying a registered payee at another bank, one set for each mode. NEFT and
 * RTGS both come from clearing(), while the two IMPS modes share helpers for checks and sign-off
 * but have their own orders and summaries. The shared parts are spread first and each mode then
 * adds or replaces. Quick transfers build on three of these sets, so a change here reaches them
 * wherever they do not override it.
 */
import { askList, formatPaise, literal, plainPaise, outdateBalances, type Refusals, say, unknownCustomer } from '#core'
import { ifscOfBranch } from '../../shared/accounts/branch'
import {
  allOf,
  amountGiven,
  atLeast,
  type ClearingMode,
  clearingOrder,
  debitChosen,
  described,
  firstOf,
  impsAppId,
  impsFailed,
  impsToAccount,
  impsToMobile,
  judgeClearing,
  judgeImps,
  keepsResidence,
  mayPay,
  type Mode,
  oneRupee,
  payeeIds,
  type PayeeSide,
  reachableByMobile,
  remarksFit,
  residenceKept,
  sharedToAccount,
  sharedToMobile,
  tenDigits,
  type Transfer,
  type TransferRules,
  withinBalance,
  withSenderIfsc,
} from '../../shared/transfers/kit'

type Rules = TransferRules<PayeeSide>
type ToPayee = Transfer<PayeeSide>

const beyondLimit = { code: 'FT_INTRA_ERR1-ERROR-GENERIC' } as const
/**
 * unknownCustomer is spread first, so the entries after it win. beyondLimit is shared with
 * refusedCheck, which keeps the wording of LIMIT-EXD the same in both.
 */
const refusedRequest: Refusals = {
  ...unknownCustomer,
  'LIMIT-EXD': beyondLimit,
  OTPTIME: { code: 'BA-COM-ERROR', wait: true },
  '': { code: 'FT-GEN-OTP-FAIL' },
  other: { code: 'Halv-NEFT-Error-001' },
}
const refusedCheck: Refusals = {
  'LIMIT-EXD': beyondLimit,
  'SMS-FAILED': { code: 'Halv-NEFT-Error-001' },
}

/** Both branches are looked up together; where the line is down, one message says so. */
async function betweenBranches(transfer: ToPayee): Promise<ToPayee | undefined> {
  if (gOffline) return transfer
  // Started without await, so it runs while the payee's branch is being checked. If that check
  // fails, the && yields undefined and this answer is not used.
  const paying = ifscOfBranch(transfer.from.solId)
  return (await toKnownBranch(transfer)) && withSenderIfsc(transfer, paying)
}

/** A branch may have closed since the payee was registered. */
async function toKnownBranch(transfer: ToPayee): Promise<ToPayee | undefined> {
  if (gOffline) return transfer
  const { ifsc } = transfer.to
  const answer = ifsc ? await askList('checkIFSC', [ifsc]) : undefined
  if (answer?.rows.length) return transfer
  // No IFSC, or a successful answer without rows, means that the branch is unknown. A request that
  // failed is told as a technical error instead, since it says nothing about the IFSC.
  const isUnknown = !answer || answer.status === 'success'
  await say(isUnknown ? 'ERR_IBT_IFSC_INVALID' : 'ERR_IBT_IFSC_TECH')
  return undefined
}

export const idsAndType = (to: PayeeSide): object => ({ ...payeeIds(to), benAcctype: to.accountType })
/**
 * What is given as beside goes into RequestJson alone: clearing passes FRMTxn, and GenOTP does not
 * get it.
 */
const inBothBlocks = (fields: object, beside: object = {}): { GenOTP: object; RequestJson: object } => ({
  GenOTP: fields,
  RequestJson: { ...fields, ...beside },
})

/**
 * accbal_verify carries the amount of the transfer, not a balance.
 */
const summary = (mode: string, { to, amount }: ToPayee): ReturnType<Rules['summary']> => ({
  accbal_verify: formatPaise(amount),
  toacc_name: to.name,
  toacc_num: to.account,
  mode,
  to_nicknames: to.nick,
  to_ifsccode: to.ifsc,
  to_BankAdd: to.bank,
  to_PayeeAddress: to.branch,
})
const receipt = (mode: string, { to }: ToPayee): ReturnType<NonNullable<Rules['receipt']>> => ({
  Acno_Succ: to.account,
  succ_bankadd: to.bank,
  succ_mode: mode,
})
/**
 * Callers vary the mode and what display adds. The keys stay the same, so IMPS favourites use the
 * neft names too.
 */
const favourite = (mode: Mode, display: Rules['favourite']['display']): Rules['favourite'] => ({
  txntype: () => mode,
  scrid: 'FT_INTERBANKTRANSFER',
  display,
  returns: true,
  keys: { order: 'neftFavReq', record: 'neftFavReqFav' },
})

const everyMode = {
  screen: 'UIUX_TransferOther',
  debit: { toOtherBank: true, quick: false },
  restriction: 'NEFT',
  refresh: ({ from }) => outdateBalances('order', from.foracid),
  backup: ({ to }) => ({ BankAdd: to.bank, Name: to.name }),
  // Each entry becomes its caption with a colon and then the value on the next line, in the order
  // written here.
  letter: ({ amount, remarks }, reference) => ({
    subject: 'Transaction Confirmation',
    body: Object.entries({ LIT_REF_NO: reference, LIT_TransferAmount: plainPaise(amount), LIT_REMARKS: remarks })
      .map(([caption, value]) => `${literal(caption)}:\n${value}`)
      .join('\n'),
  }),
  module: 'TransfersOther',
  before: 'UIUX_OtherAccMenu',
} satisfies Partial<Rules>

/**
 * The floor joins the checks of the amount, behind oneRupee. NEFT passes none; RTGS passes
 * atLeast(2_00_000_00), which is in paise and so means 200,000 rupees.
 */
const clearing = (mode: ClearingMode, ...floor: Rules['checks']): Rules => ({
  ...everyMode,
  limitedAs: mode,
  checks: [
    mayPay,
    keepsResidence,
    allOf(debitChosen, firstOf(amountGiven, oneRupee, ...floor), described),
    withinBalance,
  ],
  enquire: betweenBranches,
  summary: (transfer) => summary(mode, transfer),
  order: {
    name: 'initiateDigiOrderRequest',
    body: (transfer, more) => clearingOrder(mode, transfer, more),
    road: mode,
    numbered: () => true,
    payee: ({ to }) => inBothBlocks(idsAndType(to), { FRMTxn: 'y' }),
  },
  signOff: {
    request: 'neftRtgsScheduler',
    reply: 'neftRtgsScheduler',
    confirmed: `${mode}_Res`,
    service: 'neftRtgsScheduler',
    resend: 'same',
    say: { refusedRequest, refusedCheck },
  },
  judge: judgeClearing,
  receipt: (transfer) => receipt(mode, transfer),
  favourite: favourite(mode, ({ to }) => ({
    bnkNm: to.bank,
    brnchAddr: to.branch,
    fromAccAddress: 'Halvern Bank Ltd',
  })),
})

/**
 * Used by the residence check and also handed out in both IMPS rules, so the two give one message.
 */
const brokenResidence = { code: 'BA_COM_INFO', text: 'POPMSG_ID_149' }
/**
 * A mode's own checks stand before those of the amount: remarksFit for a transfer to an account,
 * reachableByMobile for one to a mobile number.
 */
const impsChecks = (...own: Rules['checks']): Rules['checks'] => [
  mayPay,
  residenceKept(brokenResidence),
  allOf(debitChosen, ...own, firstOf(amountGiven, oneRupee), described),
  withinBalance,
]
/**
 * The names are derived from the service: 'IMPS' gives IMPS_Req and IMPS_Res. A mode that passes
 * no refusals, as IMPSMMID does, has an empty refusedCheck.
 */
const impsSignOff = (service: string, refusals: Refusals = {}): Rules['signOff'] => ({
  request: `${service}_Req`,
  reply: `${service}_Res`,
  confirmed: `${service}_Res`,
  service,
  resend: 'same',
  say: { refusedRequest, refusedCheck: refusals },
})

/**
 * Shared by three refusals of the sign-off, and its clause goes to judgeImps as well, so these
 * must change together.
 */
const withClause = { code: 'BA_COM_ERROR', clause: 'ERR_IMPSCLAUSE', entry: 'empty' } as const
/**
 * Looks up the payee's branch alone. Unlike the clearing modes, it does not fetch the sender's
 * IFSC.
 */
const toAccount: Rules = {
  ...everyMode,
  limitedAs: 'IMPS',
  checks: impsChecks(remarksFit('IMPSP2A')),
  brokenResidence,
  enquire: toKnownBranch,
  summary: (transfer) => summary('IMPS', transfer),
  order: {
    name: 'initiateDigiIMPSOrderRequest',
    body: impsToAccount,
    road: 'IMPS to account',
    appId: impsAppId,
    numbered: () => true,
    payee: ({ to }) => inBothBlocks(idsAndType(to)),
  },
  signOff: impsSignOff('IMPS', {
    'VAL-FAIL-MPIN': withClause,
    REX_0: withClause,
    'OTP-LOCKSERVICE-FAILED': { ...withClause, spent: true },
  }),
  judge: judgeImps(
    { 'Authorised record not found': { ...impsFailed, text: 'POPMSG_ID_399', leave: false } },
    withClause.clause,
  ),
  receipt: (transfer) => receipt('IMPS', transfer),
  shareText: sharedToAccount,
  favourite: favourite('IMPSP2A', ({ from, to }) => ({
    bnkNm: to.bank,
    brnchAddr: to.branch,
    fromAccAddress: from.foracid,
  })),
}

/** The number and its MMID decide where the money goes: the payee's account and bank are not shown as if they did. */
const nothingOfAccount = { to_nicknames: '', to_BankAdd: '', to_PayeeAddress: '', to_ifsccode: '' }
/**
 * Has no enquire, because the mobile number and MMID address the money and no branch has to be
 * found.
 */
const toMobile: Rules = {
  ...everyMode,
  limitedAs: 'IMPS',
  checks: impsChecks(reachableByMobile),
  brokenResidence,
  // Later entries win: summary fills the common fields, nothingOfAccount blanks four of them, and
  // toacc_name changes from the payee's name to the MMID. The name moves to to_payee.
  summary: (transfer) => ({
    ...summary('IMPS', transfer),
    accbal_verify: plainPaise(transfer.amount),
    ...nothingOfAccount,
    toacc_name: transfer.to.phone?.mmid ?? '',
    to_payee: transfer.to.name,
    to_mobile: `+91 ${tenDigits(transfer.to)}`,
  }),
  order: {
    name: 'initiateDigiIMPSOrderRequest',
    body: impsToMobile,
    road: 'IMPS to mobile',
    watched: ({ to }) => ({ cdtrAcctId: tenDigits(to) }),
    numbered: () => true,
    payee: ({ to }) => inBothBlocks(payeeIds(to)),
  },
  signOff: impsSignOff('IMPSMMID'),
  judge: judgeImps(),
  // Built without receipt(), which would name the payee's account and bank; the number and MMID
  // stand in those places.
  receipt: ({ to }) => ({
    Acno_Succ: `+91 ${tenDigits(to)}`,
    succ_bankadd: `MMID ${to.phone?.mmid}`,
    succ_mode: 'IMPS',
  }),
  shareText: sharedToMobile,
  favourite: favourite('IMPSMMID', ({ from }) => ({ fromAccAddress: from.foracid })),
}

/** Transfers to a registered payee of another bank, by their mode. */
export const otherRules: Readonly<Record<Mode, Rules>> = {
  NEFT: clearing('NEFT'),
  RTGS: clearing('RTGS', atLeast(2_00_000_00, 'POPMSG_ID_245')),
  IMPSP2A: toAccount,
  IMPSMMID: toMobile,
}
