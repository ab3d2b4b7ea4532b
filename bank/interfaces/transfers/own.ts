/*
 * Carries out transfers between a customer's own accounts and tells which accounts can take part.
 * The order waits behind signedOff; transferOwn then checks it step by step, and book is reached
 * only when nothing has objected. Its result becomes the reference in the answer.
 */
import type { Context, Interface } from '../../bank'
import { checkFields } from '../../model/form'
import { signedOff } from '../../model/held-orders'
import { paise } from '../../model/money'
import { isRestricted, unrestricted } from '../../model/asking'
import { book, isExternal, payingAccount, pays } from '../../model/transfers'
import { declined, done, type PaymentOrder, sameBankFields } from '../../model/payment-order'

function transferOwn({ initiateDigiOrderRequest }: PaymentOrder, { customer }: Context): object {
  const order = initiateDigiOrderRequest.msgBdy.initiateOrderReq
  checkFields('the order', order, sameBankFields)
  const { dbtrAcctId = '', cdtrAcctId = '', amt, pmtDesc: remarks = '' } = order
  const [from, credit] = [payingAccount(customer, dbtrAcctId), payingAccount(customer, cdtrAcctId)]
  const amount = paise(amt)
  unrestricted(from)
  // This relies on payingAccount giving the same object for the same number.
  if (from === credit) return declined('HB-114', 'Debit and Credit accounts cannot be same')
  if (isExternal(credit) && !isExternal(from))
    return declined('HB-147', 'An NRE account takes money from an NRE account only')
  // With a balance of 900 and a hold of 250, at most 650 can go; exactly 650 passes.
  if (amount > from.balance - from.hold) return declined('HB-051', 'Insufficient funds in the debit account.')
  // The customer is also the payee, hence the customer's own name in the booking.
  return done(book({ road: 'OWN', from, credit, to: credit.id, name: customer.name, amount, remarks }, customer))
}

export const ownTransfers: Record<string, Interface> = {
  ...signedOff({ TransferOwn: transferOwn }),
  RestrictionCheckIface: ({ RestrictionCheck }: { RestrictionCheck: { AccNum: string } }, { customer }) => ({
    RestCheckVal: isRestricted(payingAccount(customer, RestrictionCheck.AccNum)) ? 'Restricted' : 'Allowed',
  }),
  ctlimitAccountList: (_body, { customer }) => ({
    accountList: { accounts: customer.accounts.filter(pays).map(({ id }) => id) },
  }),
}
