/*
 * Lists a customer's IPO orders, shows one in detail and withdraws it. Orders are found by
 * ownOrder among those of the customer alone, and stillOpen decides whether one may still be
 * altered. Dates arrive and leave with the day first, but are turned to start with the year for
 * comparing.
 */
import { format } from 'date-fns'
import type { Context, Interface } from '../../bank'
import { ownAccount } from '../../model/asking'
import { day } from '../../model/day'
import { checkDays } from '../../model/form'
import { type IpoOrder, issues, openIssue, particularsOf } from '../../model/ipo'
import { plain } from '../../model/money'
import { Refusal } from '../../wire'

/**
 * Searches all issues and not just the open ones, so that orders for closed issues can still be
 * shown. It relies on the issue of an order staying in that list.
 */
const particulars = ({ issue }: IpoOrder): Record<string, string> =>
  particularsOf(issues.find(({ name }) => name === issue)!)
/** From "dd-MM-yyyy" to "yyyy-MM-dd", and back. */
const turned = (date = ''): string => date.split('-').reverse().join('-')

function ownOrder(id: string, { customer }: Context): IpoOrder {
  const order = customer.ipoOrders.find((one) => one.id === id)
  if (!order) throw new Refusal('IPO-ORDER', 'There is no such order')
  return order
}

/**
 * The rule for changing or withdrawing: bidding is still open and the order has the status
 * Success. It hands the order back so that calls can be chained.
 */
function stillOpen(order: IpoOrder): IpoOrder {
  if (!openIssue(order.issue)) throw new Refusal('IPO-CLOSED', 'Bidding for this issue has closed')
  if (order.status !== 'Success') throw new Refusal('IPO-ORDER', 'The exchange has not accepted this order')
  return order
}

function list({ SartDate, EndDate }: { SartDate: string; EndDate: string }, { customer }: Context): object {
  // With the year first, comparing texts is the same as comparing days; both ends of the period
  // are included.
  const [from, to] = [turned(SartDate), turned(EndDate)]
  checkDays(from, to)
  const OrderDtls = customer.ipoOrders
    .filter(({ made }) => from <= day(made) && day(made) <= to)
    .map((order) => ({
      ApplicationId: order.id,
      ApplicationDate: format(order.made, 'dd-MM-yyyy'),
      IPOName: order.issue,
      Status: order.status,
      CutOffTime: particulars(order).CutOffTime,
      DpId: order.demat.DpId,
    }))
  return { OrderDtls }
}

function details(
  { ApplicationId, viewaccess }: { ApplicationId: string; viewaccess: string },
  context: Context,
): object {
  const order = ownOrder(ApplicationId, context)
  // Mere viewing, marked by "Y", works for any order of the customer. Any other value asks for an
  // order that can still be altered.
  if (viewaccess !== 'Y') stillOpen(order)
  // These three are taken out because they go back under another name or with the date turned; the
  // rest is passed on unchanged.
  const { ScripCode, IssueStartDate, IssueEndDate, ...issue } = particulars(order)
  const { demat, outcome } = order
  const whole = {
    ...issue,
    IssueStartDate: turned(IssueStartDate),
    IssueEndDate: turned(IssueEndDate),
    Scripcode: ScripCode,
    IssueName: order.issue,
    InvestorCategory: order.category,
    InvestoryName: context.customer.name,
    InvestoryPan: context.customer.pan,
    AccNumber: order.account,
    AccType: order.accountType,
    DpName: demat.DpName,
    DpId: demat.DpId,
    ClientId: demat.ClientId,
    DiscountValue: order.discount,
    DiscountType: order.category,
    Status: order.status,
    ...(outcome && {
      AllocatedShares: outcome.shares.toFixed(2),
      AmountPaid: plain(outcome.paid),
      AmountRefund: plain(outcome.refund),
      RejectReason: outcome.reason ?? null,
    }),
  }
  // One row per bid, each repeating the data of the order, with BidPrice renamed to Price. An
  // order with three bids gives three rows.
  return { OrderDetails: order.bids.map(({ BidPrice, ...bid }) => ({ ...whole, ...bid, Price: BidPrice })) }
}

function withdraw({ applicationId }: { applicationId: string }, context: Context): object {
  const { customer } = context
  // Both checks throw before anything changes, so a refused withdrawal keeps its hold.
  const order = stillOpen(ownOrder(applicationId, context))
  // Gives back exactly what the order holds. It belongs together with the removal below: an order
  // left in the list could be withdrawn again and lower the hold twice.
  ownAccount(order.account, context).hold -= order.held
  // Once the order is gone, the customer may apply for the same issue anew.
  customer.ipoOrders = customer.ipoOrders.filter((one) => one !== order)
  return {}
}

export const orders: Record<string, Interface> = {
  IPOOrderHistorylist: list,
  OrderHistoryDetails: details,
  IPOOrderDelete: withdraw,
}
