/*
 * Supplies what makes the common transfer flow a transfer between own accounts. The flow takes
 * from this one object the checks, the body of the order, the sign-off, the judgement of a refusal
 * and the form of a favourite. The tables above it turn the bank's refusals into messages and say
 * which of them end the attempt.
 */
import { plainPaise, type Refusals, outdateBalances, unknownCustomer } from '#core'
import {
  allOf,
  atLeast,
  complete,
  debitChosen,
  judgeOrder,
  keepsResidence,
  mayPay,
  type OrderRefusals,
  otherAccount,
  sameBankOrder,
  type TransferRules,
  withinBalance,
} from '../../shared/transfers/kit'

const inItsWords = { code: 'BA-COM-ERROR' } as const
/** An order that may have been carried out all the same is not offered again. */
const last = { ...inItsWords, leave: true } as const
const beyondLimit = { code: 'FT_INTRA_ERR1-ERROR-GENERIC' } as const

const refusedRequest: Refusals = {
  ...unknownCustomer,
  'LIMIT-EXD': beyondLimit,
  AccRestrictionFailure: inItsWords,
  OTPTIME: { ...inItsWords, wait: true },
  '': { code: 'FT-GEN-OTP-FAIL' },
  other: inItsWords,
}
const refusedCheck: Refusals = {
  ...unknownCustomer,
  'LIMIT-EXD': beyondLimit,
  'SMS-FAILED': { code: 'FT_OAT_ERR1-ERROR-001' },
}
/**
 * Keys are matched against what the bank sends, so their wording must stay letter for letter. Only
 * the two refusals about the accounts leave the order open; an unlisted one falls to `other` and
 * ends it.
 */
const refusedOrder: OrderRefusals = {
  'ESB-FRM-001': last,
  'Account has Credit Override status.': { ...inItsWords, text: 'POPMSG_ID_402' },
  'Debit and Credit accounts cannot be same': { ...inItsWords, text: 'POPMSG_ID_54' },
  other: last,
}

/** A transfer between two accounts of the customer. */
export const ownRules: TransferRules = {
  screen: 'UIUX_TransferOwn',
  debit: { toOtherBank: false, quick: false },
  restriction: 'TransferOwn',
  checks: [
    mayPay,
    keepsResidence,
    allOf(debitChosen, complete),
    atLeast(100, 'POPMSG_ID_252'),
    otherAccount,
    withinBalance,
  ],
  summary: ({ to, amount }) => ({ accbal_verify: plainPaise(amount), toacc_name: to.name, toacc_num: to.account }),

  order: {
    name: 'initiateDigiOrderRequest',
    // The customer is also the one credited, hence the name from the customer's own data. The "1"
    // is what `lineOf` in the favourites list hides, so no bank code appears there.
    body: (transfer, more) =>
      sameBankOrder(
        transfer,
        { acctNm: gCustomerContext.name, finInstnId: '1', brnchNm: '', brnchAddr: transfer.from.bankAddress },
        more,
      ),
    road: 'own accounts',
    numbered: (factor) => factor === 'otp',
    // No registered payee is involved, so its id and time stamp go out empty.
    payee: () => ({ GenOTP: { benId: '', benCrtdTS: '' } }),
  },
  signOff: {
    request: 'TransferOwn_Req',
    reply: 'TransferOwn_Res',
    confirmed: 'IntraTransfer_Res',
    service: 'TransferOwn',
    async: false,
    resend: 'rebuilt',
    say: {
      mpinTooShort: { code: 'BA_COM_ERROR', text: 'POPMSG_ID_346', entry: 'empty' },
      refusedRequest,
      refusedCheck,
    },
  },
  judge: judgeOrder(({ txnId }) => txnId, refusedOrder),
  // Both accounts are the customer's, so an order changes two of the balances on show.
  refresh: () => outdateBalances('order'),

  favourite: {
    // Must agree with the favourites list: `lineOf` tests for `OWN`, and `FT_TransferOwn` is the
    // key in `screens` that opens this page again.
    txntype: () => 'OWN',
    scrid: 'FT_TransferOwn',
    // The credit side made by `OwnTransfer` has only account and name, so both addresses come from
    // the debit side.
    display: ({ from }) => ({ fromAccAddress: from.bankAddress, toAccAddress: from.bankAddress }),
    keys: { order: 'OATFavReq', record: 'withinAccount' },
  },
  module: 'TransfersOwn',
  before: 'UIUX_TransferMenu',
}
