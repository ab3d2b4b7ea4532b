/*
 * Moves money between two accounts of the same customer, says which accounts may be debited, and
 * keeps the customer's favourites. An order passes through signedOff to transferOwn, which checks
 * the fields, the accounts and the funds before move changes anything. Failure takes two forms:
 * some checks throw a Refusal, the later ones return a complete answer with the status RJCT.
 * Favourites live in the customer's record, where one interface adds to them and a list counts
 * them.
 */
import type { Context, Interface } from '../bank'
import type { Account, Customer } from '../model/customer'
import { signedInCustomer } from '../model/asking'
import { checkFields } from '../model/form'
import { signedOff } from '../model/held-orders'
import { answerLists } from '../model/lists'
import { move, paise } from '../model/money'
import { customersHave } from '../model/records'
import { ok, Refusal, refused } from '../wire'

/** A transfer that the customer keeps to repeat it; the app reads the order in it. */
interface Favourite {
  readonly txntype: string
  readonly nickname: string
  readonly scrid: string
  readonly userid: string
  readonly scrjson: string
}
declare global {
  interface CustomerRecords {
    readonly favourites: Favourite[]
  }
}

customersHave('favourites', () => [])

interface PaymentOrder {
  readonly initiateDigiOrderRequest: {
    readonly msgBdy: {
      readonly initiateOrderReq: {
        readonly dbtrAcctId: string
        readonly cdtrAcctId: string
        readonly amt: string
        readonly pmtDesc: string
      }
    }
  }
}

/**
 * The one reference fills both transaction fields of the answer.
 */
const done = (txnId: string): object => ({
  initiateDigiOrderResponse: { msgHdr: ok, msgBdy: { sts: 'ACPT', txnId, chnlTxnId: txnId } },
})
const declined = (cd: string, rsn: string): object => ({
  initiateDigiOrderResponse: { msgHdr: refused(cd, rsn), msgBdy: { sts: 'RJCT' } },
})

const pays = ({ type }: Account): boolean => type === 'SA' || type === 'CA'
/**
 * An unknown number and an account of another type get the same refusal, so whoever calls this can
 * rely on a savings or current account. It gives back the very object in the customer's list, not
 * a copy.
 */
function ownAccount({ accounts }: Customer, id: string): Account {
  const account = accounts.find((one) => one.id === id && pays(one))
  if (!account) throw new Refusal('INVALIDCUSTOMER', 'This is not a savings or current account of yours')
  return account
}
/** Only a regular account may be debited. */
const isRestricted = ({ status }: Account): boolean => status !== '8'

const isExternal = ({ product }: Account): boolean => product.name.startsWith('NRE')

/**
 * Splitting on any white space lets the list run over two lines without a stray name in it.
 */
const orderFields = `txnId dbtrAcctId cdtrAcctId dbtrNm acctNm amt ccy txnTp pmtMd pmtDesc pmtTyp cstId onDt
  finInstnId lmt acctTp brnchNm brnchAddr bnkNm preventiveFRMReq`.split(/\s+/)

function transferOwn({ initiateDigiOrderRequest }: PaymentOrder, context: Context): object {
  const customer = signedInCustomer(context)
  const order = initiateDigiOrderRequest.msgBdy.initiateOrderReq
  checkFields('the order', order, orderFields)
  const { dbtrAcctId, cdtrAcctId, amt, pmtDesc } = order
  // Both sides are looked up among the customer's own accounts, so this order cannot reach anybody
  // else's.
  const [from, to] = [ownAccount(customer, dbtrAcctId), ownAccount(customer, cdtrAcctId)]
  const amount = paise(amt)
  if (isRestricted(from)) throw new Refusal('AccRestrictionFailure', 'The account is restricted for this transfer')
  // Comparing objects is enough, because both come from the same list.
  if (from === to) return declined('HB-114', 'Debit and Credit accounts cannot be same')
  // Only the step from an ordinary account to an NRE one is stopped; NRE to NRE and NRE to
  // ordinary go on.
  if (isExternal(to) && !isExternal(from))
    return declined('HB-147', 'An NRE account takes money from an NRE account only')
  // Money on hold cannot be spent: with a balance of 5000 and a hold of 1200, an amount of 3800
  // passes and 3801 is declined.
  if (amount > from.balance - from.hold) return declined('HB-051', 'Insufficient funds in the debit account.')
  return done(move(from, to, amount, `TRANSFER/${pmtDesc}`))
}

const orders = signedOff({ TransferOwn: transferOwn })

export const transfers: Record<string, Interface> = {
  ...orders,
  // Uses the same two tests as the transfer, so an account that reads 'Restricted' here is refused
  // there too.
  RestrictionCheckIface: ({ RestrictionCheck }: { RestrictionCheck: { AccNum: string } }, { customer }) => ({
    RestCheckVal: isRestricted(ownAccount(customer, RestrictionCheck.AccNum)) ? 'Restricted' : 'Allowed',
  }),
  Favorites_New: ({ tbKorbFavourites }: { tbKorbFavourites: Favourite }, { customer }) => {
    customer.favourites.push(tbKorbFavourites)
    return { status: 'success' }
  },
  ctlimitAccountList: (_body, { customer }) => ({
    accountList: { accounts: customer.accounts.filter(pays).map(({ id }) => id) },
  }),
}

// The count is sent as text, and an empty list gives '0'.
answerLists({
  getFavouriteCount: (_binds, { customer }) => [{ FAVORITES_COUNT: String(customer.favourites.length) }],
})
