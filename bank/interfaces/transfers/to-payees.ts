/*
 * Takes orders that pay somebody else: within the bank, by clearing, or by IMPS to an account or a
 * mobile number. Each kind has a reader that turns its request into the common form Asked. From
 * there admitted checks it and makes a Wish, and a Results object carries it out and words the
 * answer. The function taking ties the three together and runs reader and checks twice, before the
 * OTP and again after the sign-off, because funds or limits may have changed in between.
 */
import type { Context, Interface } from '../../bank'
import { checkFields, malformedCode } from '../../model/form'
import { holdOneChallan, isForGst } from '../../model/gst'
import { signedOff } from '../../model/held-orders'
import { checkLimits, checkNewPayee } from '../../model/limits'
import type { Row } from '../../model/lists'
import { paise } from '../../model/money'
import { activePayees, type Payee, productTypeOf } from '../../model/payees'
import { declined, done, type PaymentOrder, sameBankFields } from '../../model/payment-order'
import { checkQuick, isQuick, type QuickService } from '../../model/quick-transfers'
import { referenceLists } from '../../model/reference'
import { unrestricted } from '../../model/asking'
import { book, isExternal, payingAccount, schedule, type Wish } from '../../model/transfers'
import { ok, Refusal, refused } from '../../wire'

interface Beside {
  readonly benAcctype?: string
}
interface ImpsOrder extends Beside {
  readonly initiateDigiIMPSOrderRequest: { readonly msgBdy: Row }
}
/** What an order asks for. `toExternal`: the money is for an NRE account. */
type Asked = Omit<Wish, 'from' | 'amount'> & {
  /**
   * Still the number from the request; admitted exchanges it for the account.
   */
  readonly from: string
  /**
   * Passed on as it came, since paise reads it only in admitted.
   */
  readonly amount: unknown
  readonly toExternal?: boolean
  /** When the customer registered the payee. */
  readonly added?: Date
  readonly quick: boolean
}

type Named = Pick<Payee, 'kind' | 'account' | 'ifsc' | 'name' | 'accountType'> & Partial<Pick<Payee, 'added'>>
/** Who gets the money: a registered payee, or whoever the order of a quick transfer names. */
function recipient(
  named: Named,
  quick: boolean,
  context: Context,
): Pick<Asked, 'to' | 'name' | 'toExternal' | 'added' | 'quick'> {
  const { kind, account, ifsc } = named
  // A registered payee must match in account and IFSC both, so the right number at the wrong
  // branch is not found.
  const payee = quick
    ? stranger(named, context)
    : activePayees(context.customer, kind).find((one) => one.account === account && one.ifsc === ifsc)
  if (!payee) throw new Refusal('HB-025', 'This account is not among your payees.')
  const { name, added, accountType } = payee
  // For a registered payee the name is the one on record, not the one in the order. A stranger has
  // no added date, and the check for new payees is then skipped.
  return { to: account, name, toExternal: accountType === 'NRE', ...(added && { added }), quick }
}
function stranger(named: Named, context: Context): Named {
  // Looks through payees itself, not through activePayees, so a payee that cannot be paid yet is
  // no stranger either.
  if (context.customer.payees.some(({ kind, account }) => kind === named.kind && account === named.account))
    throw new Refusal('HB-026', 'A quick transfer is not for an account that is among your payees.')
  // Without an IFSC the lookup is not made, and an unknown code yields no bank name. Either way a
  // payee of the kind Other_Bank is refused below, while one within the bank passes.
  const bank = named.ifsc && referenceLists.checkIFSC!([named.ifsc], context)[0]?.bank_name
  if (named.kind === 'Other_Bank' && (!bank || bank === 'Halvern Bank'))
    throw new Refusal('HB-027', 'This IFSC is not that of a branch of another bank.')
  return named
}
const atOtherBank = (account = '', ifsc = '', name = '', accountType = ''): Named => ({
  kind: 'Other_Bank',
  account,
  ifsc,
  name,
  accountType,
})

function withinBank({ initiateDigiOrderRequest: { msgBdy } }: PaymentOrder, context: Context): Asked {
  const order = msgBdy.initiateOrderReq
  checkFields('the order', order, sameBankFields)
  const { dbtrAcctId: from = '', cdtrAcctId: to = '', acctNm: name = '', amt: amount, pmtDesc: remarks = '' } = order
  const payee = recipient(
    { kind: 'Within_Bank', account: to, ifsc: '', name, accountType: '' },
    isQuick(msgBdy),
    context,
  )
  if (to === from) throw new Refusal('HB-028', 'An account cannot send money to itself.')
  const type = productTypeOf(to, context.bank)
  if (!type) throw new Refusal('HB-020', 'The payee’s account is closed.')
  // Searches the accounts of all customers. It is undefined when none of them holds the account,
  // even though productTypeOf knows the number.
  const credit = context.bank.customers.flatMap(({ accounts }) => accounts).find(({ id }) => id === to)
  // toExternal has to follow the spread: the recipient's value rests on the order or the payee's
  // record, and the type of the account itself must win.
  return { road: 'INTRA', from, credit, amount, remarks, ...payee, toExternal: type === 'NRE' }
}

const clearingFields = `txnId dbtrAcctId cdtrAcctId acctNm amt sndrIfsc ccy txnTp pmtMd pmtDesc pmtTyp cstId onDt
  finInstnId nckNm lmt acctTp cdbtrNmAcctId sndrNty emailAdr mobNb preventiveFRMReq`.split(/\s+/)

function byClearing(
  { initiateDigiOrderRequest: { msgBdy }, benAcctype }: PaymentOrder & Beside,
  context: Context,
): Asked {
  const order = msgBdy.initiateOrderReq
  checkFields('the order', order, clearingFields)
  const { txnTp: road, dbtrAcctId: from = '', cdtrAcctId, finInstnId, amt: amount, pmtDesc: remarks = '' } = order
  // Besides refusing other types, this narrows road to the two values that a Wish can take here.
  if (road !== 'NEFT' && road !== 'RTGS') throw new Refusal('HB-030', 'The clearing takes NEFT and RTGS only.')
  // The IFSC sent along must agree with the branch of the account that pays.
  if (order.sndrIfsc !== payingAccount(context.customer, from).branch.ifsc)
    throw new Refusal('HB-031', 'The sender’s IFSC is not that of the account’s branch.')
  const named = atOtherBank(cdtrAcctId, finInstnId, order.acctNm, benAcctype)
  return { road, from, amount, remarks, ...recipient(named, isQuick(msgBdy), context) }
}

const impsFields = ['rmtrAcctNb', 'amtTxn', 'rmrks', 'cdMsgTyp', 'svcTyp', 'bnfcyName', 'rmtrMbNb', 'rmtrNm']
/**
 * Reads what both kinds of IMPS order share; the caller names the fields that only its own kind
 * has.
 */
function byImps(order: Row, fields: readonly string[]): Pick<Asked, 'road' | 'from' | 'amount' | 'remarks'> {
  checkFields('the order', order, [...impsFields, ...fields])
  return { road: 'IMPS', from: order.rmtrAcctNb ?? '', amount: order.amtTxn, remarks: order.rmrks ?? '' }
}
const impsToAccount = (
  { initiateDigiIMPSOrderRequest: { msgBdy: order }, benAcctype }: ImpsOrder,
  context: Context,
): Asked => ({
  ...byImps(order, ['bnfcyIFSCCd', 'bnfcyAcctNb', 'preventiveFRMReq']),
  ...recipient(atOtherBank(order.bnfcyAcctNb, order.bnfcyIFSCCd, order.bnfcyName, benAcctype), isQuick(order), context),
})
/**
 * The money goes to a mobile number, so no payee is looked up. Neither toExternal nor added is
 * set, and admitted therefore skips the NRE check and the one for new payees.
 */
function impsToMobile({ initiateDigiIMPSOrderRequest: { msgBdy: order } }: ImpsOrder): Asked {
  const asked = byImps(order, ['cdAcctMMIDBnf', 'cstMbNbBnf'])
  const { cdAcctMMIDBnf: mmid = '', cstMbNbBnf: to = '', bnfcyName: name = '' } = order
  // An MMID has seven digits and begins with 9, a mobile number has ten and begins with 6 to 9. So
  // '9123456' fits and '8123456' does not; a missing field is empty and fails as well.
  if (!/^9\d{6}$/.test(mmid) || !/^[6-9]\d{9}$/.test(to))
    throw new Refusal('HB-M1', 'No account is known by this mobile number and MMID.')
  return { ...asked, to, name, quick: isQuick(order) }
}

/**
 * The first check that fails throws, so their order decides which reason the customer sees. Taking
 * toExternal, added and quick out of the rest leaves just the fields of a Wish.
 */
function admitted(service: QuickService, { toExternal, added, quick, ...asked }: Asked, context: Context): Wish {
  const { customer } = context
  const wish = { ...asked, from: payingAccount(customer, asked.from), amount: paise(asked.amount) }
  unrestricted(wish.from)
  if (toExternal && !isExternal(wish.from))
    throw new Refusal('HB-147', 'An NRE account takes money from an NRE account only.')
  if (quick) checkQuick(service, wish.amount, context)
  if (added) checkNewPayee(added, wish.amount, customer)
  checkLimits(wish, customer)
  // Held money is left out of what can be spent, and an amount equal to the remainder still
  // passes.
  if (wish.amount > wish.from.balance - wish.from.hold)
    throw new Refusal('HB-051', 'Insufficient funds in the debit account.')
  return wish
}

/**
 * The ending of an order: carry acts on it and words the success, decline words a refusal in the
 * same kind of envelope.
 */
interface Results {
  readonly carry: (wish: Wish, context: Context) => object
  readonly decline: (code: string, reason: string) => object
}
const atOnce: Results = { carry: (wish, { customer }) => done(book(wish, customer)), decline: declined }
/**
 * Whether the clearing is open is read when the order is carried out, not when it was given. If it
 * is closed, the order is scheduled and the answer holds no reference.
 */
const whenOpen: Results = {
  carry: (wish, context) => {
    if (context.bank.records.clearingOpen) return atOnce.carry(wish, context)
    schedule(wish, context.customer)
    return { respSchedulerObj: { scheduledStatus: true } }
  },
  decline: declined,
}
/**
 * IMPS answers have an envelope of their own, with the reference in rtrvlRfNb and no body after a
 * refusal.
 */
const asImps: Results = {
  carry: (wish, { customer }) => ({
    initiateDigiIMPSOrderResponse: { msgHdr: ok, msgBdy: { rtrvlRfNb: book(wish, customer) } },
  }),
  decline: (code, reason) => ({ initiateDigiIMPSOrderResponse: { msgHdr: refused(code, reason) } }),
}

/** An order that cannot be carried out gets no OTP. Once it is signed off, a refusal is the order's own result. */
function taking<Order>(
  name: QuickService,
  read: (order: Order, context: Context) => Asked,
  { carry, decline }: Results,
): Record<string, Interface> {
  const carryOut = (order: Order, context: Context): object => {
    try {
      return carry(admitted(name, read(order, context), context), context)
    } catch (refusal) {
      // A refusal with malformedCode, like any other error, is thrown on; the rest become the
      // declined answer of this kind of order.
      if (refusal instanceof Refusal && refusal.code !== malformedCode) return decline(refusal.code, refusal.message)
      throw refusal
    }
  }
  const waitForOtp = signedOff({ [name]: carryOut })[name]!
  return {
    [name]: (body: { RequestJson: Order }, context) => {
      // Run only for what it throws: a refusal here leaves before waitForOtp is reached, and the
      // Wish is dropped, as carryOut makes a new one.
      admitted(name, read(body.RequestJson, context), context)
      return waitForOtp(body as never, context)
    },
  }
}

/**
 * Taken out of its record because the interface of this name must first choose between two
 * handlers.
 */
const toOtherBank = taking('neftRtgsScheduler', byClearing, whenOpen).neftRtgsScheduler!

export const transfersToPayees: Record<string, Interface> = {
  ...taking('IntraTransfer', withinBank, atOnce),
  // An order for GST goes to holdOneChallan and does not pass through byClearing or admitted here;
  // the others take the usual way.
  neftRtgsScheduler: (body: { RequestJson: PaymentOrder }, context) =>
    (isForGst(body.RequestJson) ? holdOneChallan : toOtherBank)(body as never, context),
  ...taking('IMPS', impsToAccount, asImps),
  ...taking('IMPSMMID', impsToMobile, asImps),
}
