/*
 * Shows and sets how much may leave an account by each kind of transfer. The enquiry puts the
 * customer's own limits, where there are some, beside those of the bank. Setting them sits behind
 * justSignedOff, compares the wish with the bank's limits and then adds it to the customer's
 * ownLimits. Amounts are read with paise on the way in and written with plain on the way out.
 */
import type { Context, Interface } from '../bank'
import { checkFields } from '../model/form'
import { justSignedOff } from '../model/held-orders'
import { bankLimits, type LimitedRoad, ownLimitsOf } from '../model/limits'
import type { Row } from '../model/lists'
import { paise, plain } from '../model/money'
import { payingAccount } from '../model/transfers'
import { Refusal } from '../wire'

/**
 * Outside names on the left, roads on the right; the order here is also the order of the answer. A
 * type that is not a key, such as OWN, cannot be given limits.
 */
const roads = new Map<string, LimitedRoad>([
  ['NEFT', 'NEFT'],
  ['RTGS', 'RTGS'],
  ['IMPS', 'IMPS'],
  ['WITHIN_BANK', 'INTRA'],
])

function limitsOf({ accNumber }: { accNumber: string }, { customer }: Context): object {
  const { id } = payingAccount(customer, accNumber)
  const transactionTypeLimits = [...roads].map(([txnType, road]) => {
    // Without limits of the customer's own, the spread below adds nothing and the three user
    // fields are absent, not zero.
    const [bank, own] = [bankLimits(road, customer), ownLimitsOf(id, road, customer)]
    return {
      txnType,
      txnMinLimit: plain(bank.least),
      txnMaxLimit: plain(bank.most),
      txnMaxLimitPerDay: plain(bank.daily),
      ...(own && {
        userTxnMinLimit: plain(own.least),
        userTxnMaxLimit: plain(own.most),
        userTxnMaxLimitPerDay: plain(own.daily),
      }),
    }
  })
  return { CtlLimitAccountDto: { accountNo: id, transactionTypeLimits } }
}

const fields = ['accountNo', 'txnType', 'txnMinLimit', 'txnMaxLimit', 'txnMaxLimitPerDay', 'modifiedBy']

function setLimits({ ctlTxnTypeUserLimit: wish }: { ctlTxnTypeUserLimit: Row }, { customer }: Context): object {
  checkFields('the limits', wish, fields)
  if (wish.modifiedBy !== customer.number) throw new Refusal('INVALIDCUSTOMER', 'These are not your limits')
  const { id: account } = payingAccount(customer, wish.accountNo ?? '')
  const road = roads.get(wish.txnType ?? '')
  if (!road) throw new Refusal('BANK-LIMITS', 'There is no such transfer type')
  const [least, most, daily] = [paise(wish.txnMinLimit), paise(wish.txnMaxLimit), paise(wish.txnMaxLimitPerDay)]
  const bank = bankLimits(road, customer)
  // Keeps bank.least <= least <= most <= daily <= bank.daily, and most <= bank.most; equal values
  // pass. A most of 500 with a daily of 400 is refused, since one allowed transfer would already
  // break the day's limit.
  if (least < bank.least || most < least || most > bank.most || daily < most || daily > bank.daily)
    throw new Refusal('BANK-LIMITS', 'The limits must lie within those of the bank')
  // Earlier limits for the same account and road stay in the list before this one.
  customer.ownLimits.push({ account, road, least, most, daily })
  return { status: 'success' }
}

export const transferLimits: Record<string, Interface> = {
  CtlimitAccount: limitsOf,
  CtlimitCreate: justSignedOff(setLimits),
}
