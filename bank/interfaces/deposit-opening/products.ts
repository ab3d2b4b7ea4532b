/*
 * Works out what a deposit would yield and lists the products on offer. The lists share one filter
 * by deposit type and customer group, and return the raw rows of the products.
 */
import type { Interface } from '../../bank'
import {
  type DepositProduct,
  depositProduct,
  depositProducts,
  maturityValue,
  rateOf,
  specialTenures,
} from '../../model/deposit-products'
import { answerLists, type List } from '../../model/lists'
import { paise, plain } from '../../model/money'
import { ok, refused } from '../../wire'

interface Calculation {
  readonly getDepositCalculatorReq: {
    readonly msgBdy: { prdTp: string; trmDrtn: string; trmDrtn1: string; dpstAmt: number }
  }
}

export const depositCalculator: Record<string, Interface> = {
  DepositNomineeCalculator: ({ getDepositCalculatorReq: { msgBdy } }: Calculation) => {
    const product = depositProduct(msgBdy.prdTp)
    // Despite their likeness, trmDrtn1 holds the months and trmDrtn the days.
    const term = { months: Number(msgBdy.trmDrtn1), days: Number(msgBdy.trmDrtn) }
    // Written as a negated comparison so that NaN is refused too; a test for <= 0 would let it
    // through.
    if (!product || !(term.months + term.days > 0))
      return { getDepositCalculatorRep: { msgHdr: refused('HB-310', 'There is no rate for this product and tenure.') } }
    const figures = {
      netIntrstRt: rateOf(product.code, term).toFixed(2),
      mtrtyAmt: plain(maturityValue(product, paise(msgBdy.dpstAmt), term)),
    }
    return { getDepositCalculatorRep: { msgHdr: ok, msgBdy: figures } }
  },
}

/** Seniors and staff get their own products beside the usual ones. */
const offers =
  (type: DepositProduct['type']): List =>
  ([senior, residence, staff]) => {
    // Any residence but "Others" is itself the only group. The false entries match no product.
    const groups =
      residence === 'Others' ? ['residents', senior === 'Y' && 'seniors', staff === 'Y' && 'staff'] : [residence]
    return depositProducts.filter((one) => one.type === type && groups.includes(one.offeredTo)).map(({ row }) => row)
  }

answerLists({
  FdProdListSrCz: offers('TD'),
  // Takes just the staff flag, so it fills in the other two places itself.
  FdProdListGen: ([staff = 'N'], context) => offers('TD')(['N', 'Others', staff], context),
  depTypeChangeDP: offers('RD'),
  funTenureDays: () => specialTenures.map((days) => ({ DISPLAYVALUE: `${days} days` })),
})
