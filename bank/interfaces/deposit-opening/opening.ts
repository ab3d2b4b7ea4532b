/*
 * Opens fixed and recurring deposits in two steps. CreateDigiAccountLead records a product, an
 * amount and a holder in the customer's depositLeads, and openDigiDepositAccount later needs an
 * unused lead that agrees with the order on all three. The order then goes through objection,
 * which holds the product's rules, and on to open, which builds the account and moves the money
 * into it. Amounts are turned into paise on arrival, so that leads, orders and balances can be
 * compared directly.
 */
import { addDays, addMonths } from 'date-fns'
import type { Context, Interface } from '../../bank'
import { ownAccount, unrestricted } from '../../model/asking'
import type { Account, Customer } from '../../model/customer'
import {
  type DepositProduct,
  depositProduct,
  maturityValue,
  rateOf,
  residenceOf,
  type Term,
} from '../../model/deposit-products'
import { checkFields, checkHeaders } from '../../model/form'
import { answerLists } from '../../model/lists'
import { move, paise } from '../../model/money'
import { customersHave } from '../../model/records'
import { ok, Refusal, refused } from '../../wire'

interface Lead {
  readonly id: string
  readonly product: string
  readonly amount: number
  /** The customer number of the first holder. */
  readonly holder: string
  isUsed: boolean
}
declare global {
  interface CustomerRecords {
    readonly depositLeads: Lead[]
  }
}
// The initial value is a function, so that customers do not share one array.
customersHave('depositLeads', () => [])

interface LeadRequest {
  readonly createDigiAccountLeadReq: {
    readonly msgBdy: {
      readonly customerAccountLeadRelation: readonly { readonly UCIC: string }[]
      readonly accountLead: { readonly productCode: string; readonly initialDepositAmount: number }
      readonly authenticationToken?: string
    }
  }
}
type Order = Readonly<Record<'accNum' | 'prodCode' | 'accountLeadID' | 'matIns' | 'place' | 'nomName', string>> &
  Readonly<Record<'depAmt' | 'tnrMnt' | 'tnrDays', string | number>> & {
    readonly NRIflag: boolean
    readonly primaryUcic?: string
  }

const isStaffAccount = ({ product }: Account): boolean => product.name.includes('STAFF')
/**
 * An empty text becomes 0, so a tenure in whole months may leave tnrDays empty.
 */
const termOf = ({ tnrMnt, tnrDays }: Order): Term => ({ months: Number(tnrMnt), days: Number(tnrDays) })

/** Why the bank does not open this deposit. */
function objection(order: Order, product: DepositProduct, from: Account, customer: Customer): string | undefined {
  const [amount, { months, days }] = [paise(order.depAmt), termOf(order)]
  // A missing or empty minimum counts as 0 and a missing or empty maximum as no limit. Both ends
  // are included. A value that is not a number fails both comparisons and so is refused.
  const isWithin = (value: number, bound: string): boolean =>
    value >= Number(product.row[`MIN_${bound}`] || 0) && value <= Number(product.row[`MAX_${bound}`] || Infinity)
  if (residenceOf(product) !== residenceOf(from.product)) return 'This product cannot be paid from this account.'
  if (product.offeredTo === 'staff' && !isStaffAccount(from)) return 'This product is for staff.'
  // Without a PAN, NRIflag and a filled-in place are needed together; one of them is not enough.
  if (!customer.pan && !(order.NRIflag && order.place)) return 'A PAN or Form 60 is needed.'
  // The limits in the row are compared in rupees: 2500000 paise is tested as 25000.
  if (!isWithin(amount / 100, 'AMT')) return 'The amount is outside the limits of this product.'
  // Months and days are each held to their own limits and not added up: for 12 months and 10 days,
  // 12 must fit TENOR_MONTHS and 10 must fit TENOR_DAYS.
  if (!isWithin(months, 'TENOR_MONTHS') || !isWithin(days, 'TENOR_DAYS')) return 'The product has no such tenure.'
  // Money on hold cannot be spent: with a balance of 100000 and a hold of 20000, an amount of
  // 80000 passes and 80001 does not.
  return amount > from.balance - from.hold ? 'Insufficient funds in the debit account.' : undefined
}

/**
 * Keyed by the order's matIns. These codes are not those of pytOpt in the maturity instructions,
 * so the two must not be mixed.
 */
const renewals = { 1: 'nothing', 2: 'all', 3: 'principal' } as const

function open(order: Order, product: DepositProduct, from: Account, { bank, customer }: Context): string {
  const [amount, term, { code, name, type }] = [paise(order.depAmt), termOf(order), product]
  // Counts the accounts of all customers, so the number is new across the bank as long as accounts
  // stay listed after closing. With 37 accounts, a fixed deposit gets 303003 followed by 90000037.
  const serial = bank.customers.flatMap(({ accounts }) => accounts).length
  // The balance starts at 0 because the transfer below brings the money in. The months field is
  // rounded, the maturity date is not: 12 months and 45 days are stored as 13 months, but mature
  // 45 days after the twelfth month.
  const account: Account = {
    id: `${type === 'TD' ? '303003' : '404004'}${90_000_000 + serial}`,
    type,
    status: '8',
    statusText: 'ACCOUNT OPEN REGULAR',
    relation: from.relation === 'GUR' ? 'GUR' : 'SOW',
    product: { code, name },
    branch: from.branch,
    opened: new Date(),
    balance: 0,
    unclear: 0,
    hold: 0,
    entries: [],
    deposit: {
      number: '1',
      principal: amount,
      rate: rateOf(code, term),
      months: term.months + Math.floor(term.days / 30),
      matures: addDays(addMonths(new Date(), term.months), term.days),
      maturityAmount: maturityValue(product, amount, term),
      ...(type === 'RD'
        ? { instalment: amount }
        : { atMaturity: { renews: renewals[order.matIns as '1' | '2' | '3'], payTo: from.id } }),
    },
  }
  // The suffix is the deposit number set above; only fixed deposits carry it in the text of the
  // entry.
  move(from, account, amount, `DEPOSIT/${account.id}${type === 'TD' ? '-1' : ''}`)
  customer.accounts.push(account)
  if (order.nomName) customer.nomineeNames[account.id] = order.nomName
  return account.id
}

/** The first error names the service, the second the cause. */
const declined = (rsn: string): object => ({
  createDigiAccountByLeadRep: {
    msgHdr: {
      rslt: 'ERROR',
      error: [
        { cd: 'HB-300', rsn: 'Account creation failed' },
        { cd: 'HB-301', rsn },
      ],
    },
  },
})

export const depositOpening: Record<string, Interface> = {
  PanValidation: (_body, { customer }) => ({ responseMsg: customer.pan ? 'True' : 'False' }),
  // The uid does not depend on the reference. It is built from the customer number and put after
  // the copied body, so it replaces a uid that the request may contain.
  getAadharnumByRef: (
    { retrieveAadhaarDataReq }: { retrieveAadhaarDataReq: { msgBdy: { reference: string } } },
    context,
  ) => ({
    msgBdy: { ...retrieveAadhaarDataReq.msgBdy, uid: `9999${context.customer.number}` },
  }),
  CreateDigiAccountLead: (request: LeadRequest, { customer }) => {
    checkHeaders(request)
    const { depositLeads } = customer
    const { accountLead, customerAccountLeadRelation, authenticationToken } = request.createDigiAccountLeadReq.msgBdy
    if (!authenticationToken) throw new Refusal('BANK-TOKEN', 'This service wants the app’s token')
    const { productCode: product, initialDepositAmount } = accountLead
    // An unknown product is answered with an error header, while a missing token ends the request
    // with a Refusal.
    if (!depositProduct(product)) return { createDigiAccountLeadRep: { msgHdr: refused('HB-302', 'No such product.') } }
    // Leads are never taken off the list, so its length gives the next number: LD5001, then
    // LD5002. Numbers repeat between customers, which is why a lead is looked up among the
    // customer's own. At least one relation must be given, as the first one supplies the holder.
    const [id, holder] = [`LD${5001 + depositLeads.length}`, customerAccountLeadRelation[0]!.UCIC]
    depositLeads.push({ id, product, amount: paise(initialDepositAmount), holder, isUsed: false })
    return { createDigiAccountLeadRep: { msgHdr: ok, msgBdy: { accountLeadID: id } } }
  },
  openDigiDepositAccount: ({ depAcc: order }: { depAcc: Order }, context) => {
    checkFields('the order', order, ['accNum', 'prodCode', 'depAmt', 'tnrMnt', 'tnrDays', 'matIns', 'Ifsc', 'nomName'])
    const from = unrestricted(ownAccount(order.accNum, context))
    const { customer } = context
    const lead = customer.depositLeads.find(({ id, isUsed }) => id === order.accountLeadID && !isUsed)
    const product = depositProduct(order.prodCode)
    // Without a lead the amount is undefined and equals no number, so this is false for an unknown
    // or used lead too. An order without primaryUcic is taken to be for the customer who sends it.
    const isAsLed = lead?.amount === paise(order.depAmt) && lead.holder === (order.primaryUcic ?? customer.number)
    if (!product || !isAsLed || lead.product !== product.code) return declined('The order does not match its lead.')
    const reason = objection(order, product, from, customer)
    if (reason) return declined(reason)
    // Set only after every check has passed, so a declined order can be sent again with the same
    // lead. Once set, a repeated order finds no lead and opens no second deposit.
    lead.isUsed = true
    return { createDigiAccountByLeadRep: { msgHdr: ok, msgBdy: { accountID: open(order, product, from, context) } } }
  },
}

answerLists({
  // An account that is not the customer's own gives an empty list, not FALSE.
  getStaffAccount: ([id], { customer }) =>
    customer.accounts
      .filter((one) => one.id === id)
      .map((one) => ({ IS_STAFF: isStaffAccount(one) ? 'TRUE' : 'FALSE' })),
})
