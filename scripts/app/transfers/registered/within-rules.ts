/*
 * Describes a transfer within the bank as data and small functions, which `WithinTransfer` hands
 * to the shared flow. The checks, the summary, the order body, the sign-off texts and the
 * favourite all draw on the same transfer record. Which payee ids travel, and whether the order is
 * numbered, depends on the factor used to sign.
 */
import { formatPaise, plainPaise, outdateBalances, type Refusals, unknownCustomer } from '#core'
import {
  allOf,
  debitChosen,
  described,
  judgeOrder,
  keepsResidence,
  mayPay,
  otherAccount,
  ownBankCode,
  payeeIds,
  type PayeeSide,
  sameBankOrder,
  shareText,
  someAmount,
  type Transfer,
  type TransferRules,
  withinBalance,
} from '../../shared/transfers/kit'

const inItsWords = { code: 'BA-COM-ERROR' } as const
const beyondLimit = { code: 'FT_INTRA_ERR1-ERROR-GENERIC' } as const
/**
 * Entries after the spread win over those of the same code in `unknownCustomer`.
 */
export const refusedRequest: Refusals = {
  ...unknownCustomer,
  'LIMIT-EXD': beyondLimit,
  OTPTIME: { ...inItsWords, wait: true },
  '': { code: 'FT-GEN-OTP-FAIL' },
  other: inItsWords,
}
const refusedCheck: Refusals = { 'LIMIT-EXD': beyondLimit, 'SMS-FAILED': beyondLimit }

export const ownBankName = 'HALVERN BANK LIMITED'
/** The phone's order names the branch that pays, the web's the bank. */
const branchOf = ({ from }: Transfer): string => (lmobile ? from.bankAddress : ownBankName)
/**
 * Signing by OTP leaves the ids out here; any other factor puts them in. The order's `RequestJson`
 * and the stored favourite share this rule.
 */
const idsUnlessOtp: NonNullable<TransferRules<PayeeSide>['favourite']['beside']> = ({ to }, factor) =>
  factor === 'otp' ? {} : payeeIds(to)

/** A transfer to a registered payee of this bank. */
export const withinRules: TransferRules<PayeeSide> = {
  screen: 'UIUX_TransferWithin',
  debit: { toOtherBank: false, quick: false },
  restriction: 'IntraTransfer',
  limitedAs: 'WITHIN_BANK',
  restrictionAsync: false,
  checks: [mayPay, keepsResidence, allOf(debitChosen, someAmount, described), otherAccount, withinBalance],
  summary: ({ to, amount }) => ({
    accbal_verify: plainPaise(amount),
    toacc_name: to.name,
    toacc_num: to.account,
    to_nicknames: to.nick,
    to_BankAdd: ownBankName,
  }),

  order: {
    name: 'initiateDigiOrderRequest',
    body: (transfer, more) => {
      const branch = branchOf(transfer)
      // An empty nick name gives way to the name: nick '' with name 'Asha' sends 'Asha'. Branch
      // name and address carry one and the same text.
      const fields = {
        acctNm: transfer.to.nick || transfer.to.name,
        finInstnId: ownBankCode,
        brnchNm: branch,
        brnchAddr: branch,
      }
      return sameBankOrder(transfer, fields, more)
    },
    road: 'same bank',
    watched: () => ({ crIfscCode: ownBankCode }),
    numbered: (factor) => factor === 'otp',
    // `GenOTP` carries the ids whatever the factor, unlike `RequestJson` beside it.
    payee: (transfer, factor) => ({ GenOTP: payeeIds(transfer.to), RequestJson: idsUnlessOtp(transfer, factor) }),
  },
  signOff: {
    request: 'IntraTransfer_Req',
    reply: 'IntraTransfer_Res',
    confirmed: 'IntraTransfer_Res',
    service: 'IntraTransfer',
    resend: 'same',
    say: { refusedRequest, refusedCheck },
  },
  // It may have been carried out all the same: it is not offered again.
  judge: judgeOrder(({ txnId }) => txnId, { other: { code: 'FT_INTRA_ERR1', leave: true } }),
  // Only the paying account is named here, since the payee's account is not among the customer's
  // own.
  refresh: ({ from }) => outdateBalances('order', from.foracid),
  backup: ({ to }) => ({ Name: to.name }),
  shareText: (transfer, reference) => shareText(transfer, formatPaise(transfer.amount), reference),

  favourite: {
    txntype: () => 'INTRA',
    scrid: 'FT_Intrabank',
    display: (transfer) => ({ fromAccAddress: transfer.from.foracid, bankAddressIpt: branchOf(transfer) }),
    beside: idsUnlessOtp,
    returns: true,
    keys: { order: 'intraFavReq', record: 'IntraAccount' },
  },
  module: 'TransfersWithin',
  before: 'UIUX_OtherAccMenu',
}
