/*
 * Takes IPO applications, changes them, and answers what may be bid for. An application is vetted
 * by check and booked by place, which are handed over as a pair; place does not repeat the tests
 * on bids and amounts, so it relies on check having run. Booking touches two things that must
 * agree: the hold on the account and the customer's list of orders. Amounts are reckoned in paise,
 * while limits, bands and discounts are kept in rupees.
 */
import type { Context, Interface } from '../../bank'
import { ownAccount, unrestricted } from '../../model/asking'
import type { Customer } from '../../model/customer'
import { checkFields } from '../../model/form'
import { checkedAndSignedOff } from '../../model/held-orders'
import { type Bid, categories, type IpoOrder, type Issue, issues, openIssue, particularsOf } from '../../model/ipo'
import { answerLists } from '../../model/lists'
import { paise, rupees } from '../../model/money'
import { Refusal } from '../../wire'

/**
 * This list gives both the names that checkFields accepts and the keys of Application, so a new
 * text field is added here once. BitDetails is separate because it holds a list.
 */
const fields = [
  'AccNumber',
  'ApplicationId',
  'ifscCode',
  'isEntryModified',
  'DpId',
  'ClientId',
  'DpName',
  'InvestorCategory',
  'InvestorPan',
  'IssueName',
  'DiscountValue',
  'AccType',
  'HoldAmount',
  'MaxShares',
] as const
type Application = Readonly<Record<(typeof fields)[number], string>> & { readonly BitDetails: readonly Bid[] }

const refusal = (reason: string): Refusal => new Refusal('IPO-APPLICATION', reason)

function issueNamed(name: string): Issue {
  const issue = openIssue(name)
  if (!issue) throw refusal('This issue is not open')
  return issue
}

/**
 * One application per issue, though a rejected one does not stand in the way of another.
 */
function checkFirst(issue: string, { ipoOrders }: Customer): void {
  if (ipoOrders.some((order) => order.issue === issue && order.status !== 'Rejected'))
    throw new Refusal('5_ALREADY_APPLIED', 'You have already applied for this issue')
}

/** The value of a bid that the issue takes from an investor of this category. */
function valueOf(bid: Bid, { lot, band, discounts }: Issue, label: string): number {
  // "HNI" stands for the second category in the list. Other labels are cut at the first "~", and
  // what is left must be a category's name.
  const name = label === 'HNI' ? categories[1].name : label.split('~')[0]
  const category = categories.find((one) => one.name === name)
  const [shares, price] = [Number(bid.NoOfShares), paise(bid.BidPrice)]
  if (!category) throw refusal('This issue has no such category')
  // Written as a negation so that a number of shares that is not a number is refused too. With a
  // lot of 15, 45 shares pass and 50 do not.
  if (!(shares > 0) || shares % lot) throw refusal('Shares are bid for in whole lots')
  if (price < rupees(band[0]) || price > rupees(band[1])) throw refusal('The price lies outside the band')
  // The discount is taken off each share: 30 shares at Rs. 100 with Rs. 5 off give 30 × (10000 -
  // 500) = 285000 paise, and the bid must state exactly that.
  const value = shares * (price - rupees(discounts[category.code] ?? 0))
  if (value !== paise(bid.BidValue)) throw refusal('The value of a bid is wrong')
  // For category 12 the limit is the least a bid may be worth, for the others the most. A value
  // equal to the limit fits either way.
  if (category.code === '12' ? value < rupees(category.limit) : value > rupees(category.limit))
    throw refusal('The value of a bid does not fit the category')
  return value
}

/**
 * Gives undefined unless the entry is marked as modified, so place treats an unmarked application
 * as new even if its id is known.
 */
const changedBy = ({ isEntryModified, ApplicationId }: Application, { ipoOrders }: Customer): IpoOrder | undefined =>
  ipoOrders.find(({ id }) => isEntryModified === 'Y' && id === ApplicationId)

function check(application: Application, context: Context): void {
  checkFields('the application', application, [...fields, 'BitDetails'])
  const { AccNumber, BitDetails, IssueName, InvestorCategory } = application
  const { customer } = context
  const { branch } = unrestricted(ownAccount(AccNumber, context))
  const issue = issueNamed(IssueName)
  // A new application must be the first for its issue and name a registered demat account. A
  // changed one skips both tests, but the old order must exist with the status Success; an unknown
  // id fails here as well.
  if (application.isEntryModified !== 'Y') {
    checkFirst(IssueName, customer)
    if (!customer.demats.some(({ ClientId }) => ClientId === application.ClientId))
      throw refusal('This demat account is not registered')
  } else if (changedBy(application, customer)?.status !== 'Success') throw refusal('This order cannot be changed')
  if (application.ifscCode !== branch.ifsc) throw refusal('The IFSC is not that of the account')
  if (application.InvestorPan !== customer.pan) throw refusal('The PAN does not belong to this customer')
  const values = BitDetails.map((bid) => valueOf(bid, issue, InvestorCategory))
  // The hold covers the dearest bid and not the sum: bids of 285000 and 300000 need 300000.
  // Without bids the maximum is -Infinity, which no amount equals, so an empty list is refused
  // too.
  if (values.length > 3 || paise(application.HoldAmount) !== Math.max(...values))
    throw refusal('The amount to block is not that of the highest bid')
}

/** A changed order takes the place of the old one, and of its hold. */
function place(application: Application, context: Context): object {
  const { customer } = context
  const { DpName, DpId, ClientId } = application
  const account = ownAccount(application.AccNumber, context)
  const old = changedBy(application, customer)
  const held = paise(application.HoldAmount)
  // Only the difference to the old hold is needed: from 300000 to 345000 that is 45000. A lower
  // amount makes it negative, and the hold shrinks.
  const more = held - (old?.held ?? 0)
  // What is already held cannot be used again. The test comes before the first change, so a
  // refusal leaves hold and orders untouched.
  if (more > account.balance - account.hold)
    throw new Refusal('HOLD_FAILED', 'The amount could not be blocked: the balance is too low')
  account.hold += more
  // A changed order keeps the day it was first made but goes back to Ordered, so it cannot be
  // changed again until its status is Success.
  const order: IpoOrder = {
    id: application.ApplicationId,
    made: old?.made ?? new Date(),
    issue: application.IssueName,
    category: application.InvestorCategory,
    discount: application.DiscountValue,
    account: account.id,
    accountType: application.AccType,
    demat: { DpName, DpId, ClientId },
    bids: application.BitDetails,
    held,
    status: 'Ordered',
  }
  // The newest order stands first. For a new application old is undefined, and the filter keeps
  // all the others.
  customer.ipoOrders = [order, ...customer.ipoOrders.filter((one) => one !== old)]
  return {}
}

answerLists({
  getCategoryBidAmount: () =>
    categories.map(({ name, limit }) => ({ INVESTOR_CATEGORY: name, INVESTOR_CATEGORY_BIDAMOUNT: `${limit}.00` })),
  getInvestorCategory: ([name = '']) => {
    // An issue that is not open yields no categories, and the answer is then an empty list.
    const offered = Object.entries(openIssue(name)?.discounts ?? {})
    // Types and values are joined from the same filtered list, so they match by position.
    // Discounts of 0 for 12 and 5 for 21 give the categories "12,21", the type "21" and the value
    // "5".
    const reduced = offered.filter(([, discount]) => discount)
    const row = {
      INVESTOR_CATEGORY: offered.map(([code]) => code).join(),
      ...(reduced.length > 0 && {
        DISCOUNT_TYPE: reduced.map(([code]) => code).join(),
        DISCOUNT_VALUE: reduced.map(([, discount]) => discount).join(),
      }),
    }
    return offered.length ? [row] : []
  },
})

export const applications: Record<string, Interface> = {
  // The test is for the key 21 and not for its value, so an issue with a discount of 0 there still
  // shows the first category.
  ipoapplydtls: (_body, { customer }) => ({
    BenefDetails: customer.demats,
    IssueDetails: issues
      .filter(({ name }) => openIssue(name))
      .map(({ name, discounts }) => ({ IssueCategory: 21 in discounts ? categories[0].name : 'HNI', IssueName: name })),
  }),
  // The account and an earlier application are checked before the issue, so someone who has
  // applied already is told so even after bidding has closed.
  ipoIssueDetails: ({ IssueName, AccNo }: { IssueName: string; AccNo: string }, context) => {
    ownAccount(AccNo, context)
    checkFirst(IssueName, context.customer)
    return particularsOf(issueNamed(IssueName))
  },
  IPODiscountDtls: ({ IssueName }: { IssueName: string }) => ({ discounts: issueNamed(IssueName).discounts }),
  ...checkedAndSignedOff('ipoApplyOTPGeneration', check, place),
}
