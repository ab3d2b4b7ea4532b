/*
 * Sells recharges for mobiles, dishes and data cards, and lists the operators, plans, coupons and
 * past recharges that go with them. The table of operators is shared: it feeds the list, sets the
 * least amount for a recharge and decides whether plans are shown. A recharge is checked, then
 * paid, then recorded in `recharges`. The history shown to the customer comes from `rechargeLog`
 * instead, which the app fills with a call of its own.
 */
import { addDays, format, subDays } from 'date-fns'
import type { Context, Interface } from '../bank'
import { checkFields } from '../model/form'
import { signedOff } from '../model/held-orders'
import { answerLists } from '../model/lists'
import { payPartner } from '../model/payments'
import { customersHave } from '../model/records'
import { found, ok, refused } from '../wire'

type Fields = Readonly<Record<string, string>>
/**
 * One envelope key, named by the type parameter, around a `msgBdy` of plain strings.
 */
type Asking<Name extends string> = Readonly<Record<Name, { readonly msgBdy: Fields }>>
type LogRow = Readonly<Record<string, string | number>>

declare global {
  interface CustomerRecords {
    /** What the operators were paid, and what the app wrote of it. */
    readonly recharges: Fields[]
    /**
     * Oldest first: new rows are pushed at the end, and `history` reverses them.
     */
    readonly rechargeLog: LogRow[]
  }
}
customersHave('recharges', () => [])
// Only `resident` starts with rows. Their age comes from the position: row 0 is 9 days old and row
// 1 is 9 - 7 = 2 days old, which keeps the log oldest first. A third row would lie 5 days in the
// future, so the formula has to change with the list.
customersHave('rechargeLog', ({ userId }) =>
  (userId === 'resident'
    ? [
        ['R', '7012345678', 'Vayu Data', '349', 'SUCCESS'],
        ['D', '3001204455', 'Akash Dish', '450', 'PENDING'],
      ]
    : []
  ).map(([type = '', number = '', operator = '', amount = '', status = ''], at) => ({
    rechargeServiceType: type,
    rechargeEntityReference: number,
    providerName: operator,
    rechargeAmount: amount,
    rechargeStatus: status,
    rechargeExternalRef: `OP70010${at}`,
    rchrgtimestamp: subDays(new Date(), 9 - 7 * at).getTime(),
  })),
)

/** By the kind of recharge, each with its least amount in rupees. */
const operators: Readonly<Record<string, Readonly<Record<string, number>>>> = {
  M: { 'Jyoti Mobile': 10, 'Vayu Telecom': 10, 'Tara Cellular': 20, Telvane: 10 },
  D: { 'Akash Dish': 100, 'Megha TV': 200 },
  R: { 'Vayu Data': 50, 'Jyoti Net': 100, 'Telvane Datacard': 50 },
}
const areas = ['Karnataka', 'Tamil Nadu', 'Maharashtra', 'Delhi NCR']
answerLists({
  // An unknown kind gives an empty list instead of an error.
  RechargeOperators: ([type = '']) =>
    Object.entries(operators[type] ?? {}).map(([name, least]) => ({ SRV_PRV_NAME: name, MIN_AMOUNT: String(least) })),
  RechargeAreas: () => areas.map((LOCATION_NAME) => ({ LOCATION_NAME })),
})

/** The operator does not know a number that ends in 0000, and takes its time over one that ends in 9999. */
function recharge(
  { rechargeDigiCorporateRequest: { msgBdy } }: Asking<'rechargeDigiCorporateRequest'>,
  context: Context,
): object {
  checkFields('The recharge', msgBdy, ['mbl', 'amt', 'svcTp', 'dbtrAcct', 'txnDesc'])
  // `prvdr` falls back on `operatorType` only when it is absent. An empty string stays as it is,
  // matches no operator and is refused below.
  const {
    mbl = '',
    operatorType = '',
    prvdr = operatorType,
    amt = '',
    svcTp = '',
    isPstpd = '',
    dbtrAcct = '',
  } = msgBdy
  const no = (reason: string): object => ({ rechargeDigiCorporateResponse: { msgHdr: refused('RECHARGE', reason) } })
  const least = operators[svcTp]?.[prvdr]
  // Only whole rupees in digits pass: `349` does, `349.50`, `-10` and an empty amount do not. An
  // unknown kind or operator has no least amount and gets the same refusal. It needs its own test,
  // since a comparison with `undefined` is false and would let it through.
  if (least === undefined || !/^\d+$/.test(amt) || Number(amt) < least)
    return no('The operator does not take this amount.')
  if (mbl.endsWith('0000')) return no('The operator does not know this number.')
  // The refusals that cost nothing come before this line, because from here on the customer has
  // paid. A payment that fails comes back with a `reason`, and then nothing is recorded.
  const paid = payPartner({ account: dbtrAcct, amount: amt, description: `${msgBdy.txnDesc} ${mbl}` }, context)
  if ('reason' in paid) return no(paid.reason)
  // The header of the answer stays `ok` whatever the ending, so the outcome has to be read from
  // `sts`: a number ending in 8888 is paid for and recorded as `FAILED | Not carried out`.
  // `states` is declared further down, which works because this line runs only after the module
  // has loaded.
  const sts = states.find(([ending]) => mbl.endsWith(ending))?.[1] ?? 'SUCCESS | Recharged'
  const done = {
    txnRef: paid.reference,
    svcTp,
    isPstpd,
    mblNb: mbl,
    prvdr,
    amt,
    sts,
    sysRef: `OP${paid.reference.slice(-6)}`,
  }
  context.customer.recharges.push(done)
  return { rechargeDigiCorporateResponse: { msgHdr: ok, msgBdy: done } }
}

/** What an operator says later of a number with this ending. The customer has paid by then. */
const states = [
  ['9999', 'PENDING | Sent to the operator'],
  ['8888', 'FAILED | Not carried out'],
] as const

/**
 * The columns have no names here. `listPlans` takes them by position as name, amount, talk time,
 * validity and description, so their order must not change.
 */
const plans: Readonly<Record<string, readonly (readonly string[])[]>> = {
  M: [
    ['Unlimited', '198.60', 'Unlimited', '28 days', 'Calls and 1 GB a day'],
    ['Unlimited', '549', 'Unlimited', '84 days', 'Calls and 1.5 GB a day'],
    ['Top-up', '100', '81.75', 'As your plan', 'Talk time'],
  ],
  D: [
    ['Monthly', '301.47', '', '30 days', 'Family pack, 210 channels'],
    ['Yearly', '3199', '', '365 days', 'Family pack, 210 channels'],
  ],
  R: [['Data', '349', '', '28 days', '50 GB']],
}
function listPlans({ getDigiPopularPlansRequest: { msgBdy } }: Asking<'getDigiPopularPlansRequest'>): object {
  const { svcNm = '', svcPrvdrNm = '' } = msgBdy
  const getPopularPlansResp = plans[svcNm]?.map(([plnNm, amt, tlkTm, vldty, desc]) => ({
    plnNm,
    amt,
    tlkTm,
    vldty,
    desc,
  }))
  // Plans depend on the kind alone, so all operators of `M` show the same three. The operator only
  // has to exist for that kind, and the test is for a truthy least amount: an operator entered
  // with 0 would count as unknown.
  return {
    getDigiPopularPlansResponse: operators[svcNm]?.[svcPrvdrNm]
      ? { msgHdr: ok, msgBdy: { getPopularPlansResp } }
      : { msgHdr: refused('PLANS', 'This operator is not known.') },
  }
}

const shops = { Food: 'Annapurna Kitchen', Travel: 'Saral Cabs', Books: 'Pustak Corner', Films: 'Chitra Screens' }
/**
 * Three percentages for four shops make 12 coupons. The code joins category and percentage, and
 * the least purchase is 50 times the percentage: `FOOD10` gives 10% off from ₹500. The end date is
 * counted from the moment of asking, so it moves on every day.
 */
const coupons = (): object[] =>
  [10, 15, 20].flatMap((percent) =>
    Object.entries(shops).map(([ctgNm, brndNm]) => ({
      brndNm,
      ctgNm,
      cpnCd: `${ctgNm.toUpperCase()}${percent}`,
      cpnDsc: `${percent}% off from ₹${percent * 50}`,
      endDt: format(addDays(new Date(), 30), 'yyyyMMdd'),
      trms: '&lt;ol&gt;&lt;li&gt;Once for each customer.&lt;/li&gt;&lt;li&gt;Not with other offers.&lt;/li&gt;&lt;/ol&gt;',
    })),
  )

function history(_body: object, { customer }: Context): object {
  // `toReversed` makes a copy, so the stored log keeps its order.
  const resultset = customer.rechargeLog.toReversed().map((row) => ({
    RECHARGE_ENTITY_REFERENCE: row.rechargeEntityReference,
    PROVIDER_NAME: row.providerName,
    RECHARGE_AMOUNT: Number(row.rechargeAmount),
    RECHARGE_EXTERNAL_REF: row.rechargeExternalRef,
    RCHRGTIMESTAMP: row.rchrgtimestamp,
    RECHARGE_SERVICE_TYPE: row.rechargeServiceType,
    RECHARGE_STATUS: row.rechargeStatus,
  }))
  return { morvaneLOVReqResponse: { result: { resultset: found(resultset, 'MRV-FM-EX-006') } } }
}

export const recharges: Record<string, Interface> = {
  ...signedOff({ RechargeDigiCorporate: recharge }),
  RechargePlans: listPlans,
  // The row is stored as the app sent it, and the two queries read their fields straight from it.
  RechargeTransactionLogs_New: ({ tbRulvRechargeDetails }: { tbRulvRechargeDetails: LogRow }, { customer }) => {
    customer.rechargeLog.push(tbRulvRechargeDetails)
    return {}
  },
  RechargeTransactionLogs_Query: (
    { tbRulvRechargeDetails: asked }: { tbRulvRechargeDetails: LogRow },
    { customer },
  ) => ({
    tbRulvRechargeDetails: found(
      customer.rechargeLog.filter(({ rechargeServiceType }) => rechargeServiceType === asked.rechargeServiceType),
    ),
  }),
  rechargeList: history,
  // The circle only decides whether there is an answer; the coupons are the same for each one.
  ShowGiftCoupons: ({ getDigiCouponsForClientsRequest: { msgBdy } }: Asking<'getDigiCouponsForClientsRequest'>) => ({
    getDigiCouponsForClientsResponse: msgBdy.lctn
      ? { msgHdr: ok, msgBdy: { getCouponsForClientsResp: coupons() } }
      : { msgHdr: refused('COUPONS', 'Coupons cannot be found without a circle.') },
  }),
}
