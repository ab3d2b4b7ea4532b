/*
 * Takes, lists and cancels requests for cash without a card. A request comes in through update,
 * which checks its fields and hands it to cancel or add, and both work on customer.cashRequests,
 * the list that getCardlessReqStatus reads. The limits that add applies and the hours that cancel
 * applies are also published as system parameters, so client and bank work from the same numbers.
 */
import type { Context, Interface } from '../bank'
import { ownAccount, unrestricted } from '../model/asking'
import { day, timestamp } from '../model/day'
import { checkFields } from '../model/form'
import { besideOtp, justSignedOff } from '../model/held-orders'
import { answerLists, systemHas } from '../model/lists'
import { rupees } from '../model/money'
import { customersHave } from '../model/records'
import { ok, refused } from '../wire'

/** Cash without a card. The sandbox has no ATM: a request is kept, and no money moves. */
const fields = [
  'ucic',
  'accountNo',
  'amount',
  'infunction',
  'mobileNoAuth',
  'inMobNumberSelf',
  'mode',
  'reqId',
] as const
type Withdrawal = Readonly<Record<(typeof fields)[number], string>>
interface CashRequest {
  readonly id: string
  readonly order: Withdrawal
  readonly made: Date
  isCancelled: boolean
}
/**
 * Declaration merging adds the list to the type of the customer's records; customersHave supplies
 * its starting value and must use the same name.
 */
declare global {
  interface CustomerRecords {
    /** The newest first. */
    readonly cashRequests: CashRequest[]
  }
}
// A function rather than an array, so that each call makes a new list and customers do not share
// one.
customersHave('cashRequests', () => [])

/**
 * The order of the keys matters: the values are joined as they stand here, giving
 * '10000|100|5000|100'. These are rupees.
 */
const limits = { day: 10_000, least: 100, most: 5_000, multiple: 100 }
const hours = 24
systemHas({ CARDLESS_CASH_WITHDRAWAL: Object.values(limits).join('|'), CARDLESS_CASH_TIME: String(hours) })

answerLists({
  getCardlessReqStatus: (_binds, { customer }) =>
    customer.cashRequests.map(({ id, order, made, isCancelled }) => ({
      REQUESTID: id,
      ACCOUNTNUMBER: order.accountNo,
      AMOUNT: order.amount,
      ACTION: isCancelled ? 'C' : 'A',
      EFFECTIVE_DATE: `${timestamp(made)}.0`,
      WITHDRAWALMODE: order.mode,
      MOBILE_SELF: order.inMobNumberSelf,
      MOBILE_AUTHORISED: order.mobileNoAuth,
    })),
})

/**
 * The checks run from the amount itself to the day's total to the balance, and the first that
 * fails decides the code. Nothing is stored until they have passed.
 */
function add(order: Withdrawal, context: Context): object {
  const { cashRequests } = context.customer
  const { balance, hold } = unrestricted(ownAccount(order.accountNo, context))
  const amount = Number(order.amount)
  const made = new Date()
  const today = cashRequests
    .filter((one) => day(one.made) === day(made))
    .reduce((total, one) => total + Number(one.order.amount), 0)
  // The range is tested in the positive and then negated so that NaN, which fails each comparison,
  // is refused too. 250 is within the range but fails the multiple of 100.
  if (!(amount >= limits.least && amount <= limits.most) || amount % limits.multiple)
    return refused('CW01', 'This amount cannot be paid out')
  // Reaching the limit exactly is allowed: after 7000 today, 3000 more passes and 3100 does not.
  if (today + amount > limits.day) return refused('CW02', 'The limit for today is used up')
  // The balance is kept in the smaller unit, so the amount is converted first; money on hold does
  // not count as available.
  if (rupees(amount) > balance - hold) return refused('CW03', 'Insufficient balance in the account')
  // The id comes from the length of the list. That works because cancel sets a flag and removes
  // nothing: the first request is 70001, the second 70002.
  cashRequests.unshift({ id: String(70_001 + cashRequests.length), order, made, isCancelled: false })
  return ok
}

function cancel({ reqId }: Withdrawal, { customer }: Context): object {
  const request = customer.cashRequests.find(({ id }) => id === reqId)
  // An unknown id, a request already cancelled and one older than 24 hours get the same refusal.
  if (!request || request.isCancelled || Date.now() - request.made.getTime() > hours * 3_600_000)
    return refused('CW04', 'This request cannot be cancelled')
  request.isCancelled = true
  return ok
}

function update({ updateWithdrawal: order }: { updateWithdrawal: Withdrawal }, context: Context): object {
  checkFields('updateWithdrawal', order, fields)
  // 'C' cancels; any other infunction is taken as a new request.
  return { updateCMSCardLessWithdrawlRep: { msgHdr: (order.infunction === 'C' ? cancel : add)(order, context) } }
}

besideOtp('UpdateCardlessWithdrawal', { updateWithdrawal: update })

export const cardless: Record<string, Interface> = {
  // Whoever only holds a mandate over an account draws no cash from it.
  MOPValidation: (_body, { customer }) => ({
    MOPValidation: {
      MOPValues: customer.accounts.map(({ id, relation }) => ({
        [id]: relation === 'AUS' ? 'N' : 'Y',
      })),
    },
  }),
  UpdateCardlessWithdrawal: justSignedOff(update),
}
