/*
 * Checks, freezes and signs an order that pays several GST challans at once. The entered rows are
 * checked first, those that pass become one order, and signing sends a block for each challan
 * under a single OTP. As challans of one order can end differently, their separate results decide
 * whether the order counts as done and which lines to look for in the report. Field names are
 * built from a row's position, so that a problem points at the inputs of the rows concerned.
 */
import { isEmail, isMobileNumber, messageText, outdateBalances, type Whereabouts } from '#core'
import { spendable } from '../../shared/accounts/own'
import type { OrderRules, Problem } from '../../shared/orders/kit'
import { showSigning } from '../../shared/payments/kit'
import { areRemarks } from '../../shared/transfers/checks'
import { isInHoursOrAgreed } from '../../shared/transfers/working-hours'
import { gapsOf, paiseOf } from '../challan'
import { anyWentThrough, judgeChallans, resultsOf, wentThrough } from './challan-results'
import type { Challan, ChallanEntry, GstOrder } from '../contract'
import { orderBlock, type OrderEntry, orderOf, signOffOf, taxOffice } from '../gst-order'
import { firstOf, missing, notAgreed, oddRemarks, wrong } from '../problems'

export interface ChallansEntry extends OrderEntry {
  readonly rows: readonly ChallanEntry[]
  /** The field that says so where the total is above the balance. */
  readonly tooMuchAt: string
}

const fieldNames = { cpin: 'CPIN', amount: 'Amount', mobile: 'MobileNumber', email: 'EmailID' }
/**
 * Rows count from 0: the CPIN of the first row is GSTUploadChallan__CPIN_0.
 */
export const fieldOf = (name: keyof ChallanEntry, row: number): string => `GSTUploadChallan__${fieldNames[name]}_${row}`
/** A challan as the fields of its row have it. */
export const recordOf = ({ cpin, amount, mobile, email }: ChallanEntry): object => ({
  [fieldNames.cpin]: cpin,
  [fieldNames.amount]: amount,
  [fieldNames.mobile]: mobile,
  [fieldNames.email]: email,
})

/** The fields that are still to be filled. */
const validateFields = ({ rows, remarks }: ChallansEntry): string[] => [
  ...rows.flatMap((row, at) => gapsOf(row).map((name) => fieldOf(name, at))),
  ...(remarks ? [] : ['rmrks']),
]

/**
 * Gives at most one problem from the ordered checks, and adds the missing agreement to the terms
 * as a second one. An empty list means that the order may go on.
 */
function NEFTContinue(entry: ChallansEntry): Problem[] {
  const { from, rows, remarks, tooMuchAt, isAgreed } = entry
  // Pairs one message with the fields of all rows that fail the test. A CPIN fails if an earlier
  // row has the same: with equal CPINs in rows 0 and 2, findIndex gives 0 for both, so only row 2
  // is marked.
  const where = (
    text: string,
    name: keyof ChallanEntry,
    isWrong: (row: ChallanEntry, at: number) => boolean,
  ): [boolean, Problem] => {
    const fields = rows.flatMap((row, at) => (isWrong(row, at) ? [fieldOf(name, at)] : []))
    return [fields.length > 0, wrong(text, ...fields)]
  }
  const gaps = validateFields(entry)
  // The rows are held against the balance together, since each alone might fit. A total equal to
  // the balance passes.
  const total = rows.reduce((sum, row) => sum + paiseOf(row), 0)
  const problem = firstOf(
    [gaps.length > 0, missing(gaps)],
    where('POPMSG_ID_154', 'email', ({ email }) => !isEmail(email)),
    where('POPMSG_ID_177', 'mobile', ({ mobile }) => !isMobileNumber(mobile)),
    where('GST_CPIN_TWICE', 'cpin', ({ cpin }, at) => rows.findIndex((row) => row.cpin === cpin) < at),
    [!areRemarks(remarks), oddRemarks('rmrks')],
    [total > spendable(from.foracid), wrong('POPMSG_ID_150', tooMuchAt)],
  )
  return isAgreed ? problem : [...problem, notAgreed]
}

/**
 * The total is turned from paise into rupees: 40000009 goes out as 400000.09.
 */
function NEFTTransferRequest(order: GstOrder): Record<string, object> {
  const { mobile, customerno } = gCustomerContext
  // The two blank fields are added only where no FTBenId-Ts is stored. Otherwise noPayee is false,
  // and spreading false adds nothing.
  const noPayee = !morvane.app.retrieveContent('FTBenId-Ts') && { benId: '', benCrtdTS: '' }
  return {
    GenOTP: { mobile, ucic: customerno, custucic: customerno, ...noPayee },
    RequestJson: {
      RequestArray: order.challans.map((challan) => orderBlock(order, challan)),
      totalTxnAmount: order.amount / 100,
      bnfcryNm: taxOffice.name,
      transactionType: `Multi-${order.mode}`,
    },
  }
}

/** Where the bank lists these challans of an order. */
export const listedAs = ({ from, to }: GstOrder, challans: readonly Challan[]): Whereabouts => ({
  screen: 'UIUX_GSTReport',
  account: from.foracid,
  lines: challans.map(({ amount, cpin }) => ({ amount, payees: [cpin] })),
  to: `${to.name} ${challans.map(({ cpin }) => cpin).join(', ')}`,
})

/** Several challans in one order. Each has a result and a reference of its own. */
export const challansRules: OrderRules<ChallansEntry, GstOrder> = {
  check: NEFTContinue,
  freeze: (entry) => orderOf(entry, entry.rows),
  signOff: (order) => ({
    ...signOffOf(order, {
      name: 'MultineftRtgsScheduler',
      // A function, so that each request, a resend too, reads the customer and the stored content
      // anew.
      body: () => NEFTTransferRequest(order),
      confirmed: `${order.mode}_res`,
      sent: 'DCRP_OTP_SENT',
      mayGo: () => isInHoursOrAgreed(['POPMSG_ID_396', 'POPMSG_ID_397'].map(messageText).join(' ')),
      leavesRestricted: true,
    }),
    saysDone: anyWentThrough,
    opened: () => showSigning('LIT_CONFIRM_PIN'),
  }),
  judge: judgeChallans,
  unreferenced: true,
  // Without a reply no challan can be ruled out, so all are looked for; with one, only those that
  // went through.
  whereabouts: (order, _isInDoubt, reply) =>
    listedAs(order, reply ? resultsOf(order.challans, reply).filter(wentThrough) : order.challans),
  refresh: ({ from }) => outdateBalances('order', from.foracid),
}
