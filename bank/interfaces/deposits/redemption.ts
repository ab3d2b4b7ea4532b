/*
 * Ends deposits early and pays them out to another account of the customer. Fixed deposits go
 * through redeem, which checks the amount, deducts tax from the interest and can also just quote
 * the figures; recurring deposits are closed whole. Both end in payOut, which moves the money and
 * updates what is left of the deposit.
 */
import type { Context, Interface } from '../../bank'
import { ownAccount, unrestricted } from '../../model/asking'
import { checkFields, checkHeaders } from '../../model/form'
import { justSignedOff } from '../../model/held-orders'
import { earlyInterest, type HeldDeposit, ownDeposit, payoutFault } from '../../model/held-deposits'
import { move, paise, plain } from '../../model/money'
import { ok, refused } from '../../wire'

/** Deposits that end before their time. */
interface Redemption {
  readonly acctId: string
  readonly dpstNb: string
  readonly rdmptnAmt: string
  /** "I" only asks what would be paid. */
  readonly txnTp: 'I' | 'R'
  readonly rdmptnToAcct: string
}
interface RedemptionRequest {
  readonly redeemDigiDepositRequest: { readonly msgBdy: { readonly RedeemDigiDepositReq: Redemption } }
}
const orderIn = (request: RedemptionRequest): Redemption => request.redeemDigiDepositRequest.msgBdy.RedeemDigiDepositReq
interface Closure {
  readonly acctNb: string
  readonly trnsfrAcctNb: string
}
const taxRate = 0.1
/**
 * Product codes: these may be redeemed in part, those in lockedIn not at all, and the rest only as
 * a whole.
 */
const redeemableInPart = ['3001']
const lockedIn = ['3003']

/** Hands back why it was not paid. */
function payOut(
  held: HeldDeposit,
  principal: number,
  interest: number,
  to: string,
  context: Context,
): string | undefined {
  const account = unrestricted(ownAccount(to, context))
  const fault = payoutFault(held, account)
  if (fault) return fault
  // Must be taken before the balance changes. Redeeming 400000 of 1000000 leaves 0.6, so a
  // maturity amount of 1100000 becomes 660000 below.
  const left = 1 - principal / held.balance
  // The interest is credited first so that the transfer takes away no more than the principal from
  // what was there: 1000000 plus 5000 less 405000 leaves 600000.
  held.balance += interest
  move(held, account, principal + interest, `DEPOSIT REDEEMED/${held.id}-${held.deposit.number}`)
  held.deposit.principal = held.balance
  held.deposit.maturityAmount = Math.round(held.deposit.maturityAmount * left)
  // Only a deposit that is emptied is closed; after a partial redemption it keeps its status.
  if (!held.balance) Object.assign(held, { status: '1', statusText: 'ACCOUNT CLOSED' })
  return undefined
}

function redeem(order: Redemption, context: Context): object {
  checkFields('the redemption', order, ['acctId', 'dpstNb', 'rdmptnAmt', 'txnTp', 'rdmptnToAcct', 'userId'])
  const held = ownDeposit('TD', order.acctId, order.dpstNb, context)
  // An empty amount means the whole deposit, but only in an inquiry; a real redemption has to
  // state its amount.
  const principal = order.rdmptnAmt === '' && order.txnTp === 'I' ? held.balance : paise(order.rdmptnAmt)
  if (lockedIn.includes(held.product.code)) {
    const error = [
      { cd: '118', rsn: 'Not permitted.' },
      { cd: '118', rsn: 'A tax saver deposit cannot be redeemed before it matures.' },
    ]
    return { msgHdr: { rslt: 'ERROR', error } }
  }
  if (principal > held.balance) return { msgHdr: refused('HB-301', 'The amount is more than the deposit holds.') }
  if (principal < held.balance && !redeemableInPart.includes(held.product.code))
    return { msgHdr: refused('HB-302', 'This deposit can only be redeemed as a whole.') }
  const interest = earlyInterest(principal, held)
  // Rounded to whole paise: interest of 1234 gives 123 in tax and 1111 to pay out.
  const tax = Math.round(interest * taxRate)
  // An inquiry makes this false, skips the payout and falls through to the same figures that a
  // redemption returns.
  const fault = order.txnTp === 'R' && payOut(held, principal, interest - tax, order.rdmptnToAcct, context)
  if (fault) return { msgHdr: refused('HB-303', fault) }
  return {
    msgHdr: ok,
    msgBdy: { rdmptnAmt: plain(principal), netRdmptnAmt: plain(principal + interest - tax), prmryTxAmt: plain(tax) },
  }
}

export const redemptions: Record<string, Interface> = {
  RedeemDigiDeposit: justSignedOff(
    (request: RedemptionRequest, context) => {
      checkHeaders(request)
      return { redeemDigiDepositResponse: redeem(orderIn(request), context) }
    },
    { unless: (request) => orderIn(request).txnTp === 'I' },
  ),
  closeDigiRDAccount: justSignedOff((request: { closeRDAccountReq: { msgBdy: Closure } }, context) => {
    checkHeaders(request)
    const closure = request.closeRDAccountReq.msgBdy
    checkFields('the closure', closure, ['acctNb', 'rsn', 'trnsfrAcctNb', 'userId', 'custRltnshp'])
    // A recurring deposit has the single number 1, the one it gets when it is opened.
    const held = ownDeposit('RD', closure.acctNb, '1', context)
    // The principal is the whole balance, so the share left is 0 and payOut closes the account.
    const fault = payOut(held, held.balance, earlyInterest(held.balance, held), closure.trnsfrAcctNb, context)
    return { closeRDAccountRep: { msgHdr: fault ? refused('HB-303', fault) : ok } }
  }),
}
