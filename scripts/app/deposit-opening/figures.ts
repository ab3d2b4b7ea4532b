/*
 * Asks the bank what a deposit earns, before opening from a plan and afterwards from the account
 * number. Both ways give the same shape, with the rate as text and the maturity in paise; only the
 * second fills in the maturity date. They fail differently: the first returns a notice that can be
 * shown, the second just undefined.
 */
import {
  type Paise,
  readList,
  readPaise,
  readRecord,
  readText,
  readVerdict,
  reasonOf,
  type ReplyMessage,
  type ReplyText,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import type { Notice } from '../shared/orders/kit'
import type { Plan } from './plan'
import { type DepositType, freqCalculation } from './product'

/** What a deposit earns. */
export interface Figures {
  readonly rate: string
  readonly maturity: Paise
  /** "yyyy-MM-dd", once it is open. */
  readonly matures?: string
}
declare global {
  interface BankInterfaces {
    DepositNomineeCalculator: {
      request: object
      reply: { getDepositCalculatorRep?: ReplyMessage<{ netIntrstRt?: ReplyText; mtrtyAmt?: ReplyText }> }
    }
  }
}

export async function calcMaturity({ product, months, days, paise }: Plan): Promise<Figures | Notice> {
  const [payout, compounding] = freqCalculation(product)
  // The amount goes out in whole rupees, cut off and not rounded: 1050075 paise becomes 10500.
  // Empty months are sent as '0', while the days go as the plan has them.
  const msgBdy = {
    effDt: '',
    prdTp: product.PROD_CODE,
    subPrdTp: '',
    trmDrtn: days,
    trmDrtn1: months || '0',
    dpstAmt: Math.trunc(paise / 100),
    vrnceRt: '0',
    prmryTxCd: '999',
    scndryTxCd: '999',
    pyoutFreq: payout,
    acctPyoutFreq: payout,
    cmpndFreq: compounding,
  }
  const request = { getDepositCalculatorReq: withHeader({ msgBdy }) }
  const { errors, body } = await ask('DepositNomineeCalculator', request, { reply: '', async: true })
  const { reason, body: told } = readVerdict(body?.getDepositCalculatorRep)
  // This service writes its "OK" in either case.
  const isOk = /^ok$/i.test(readText(readRecord(readRecord(body?.getDepositCalculatorRep)?.msgHdr)?.rslt))
  const [rate, maturity] = [readText(told?.netIntrstRt), readPaise(readText(told?.mtrtyAmt))]
  // Rate and maturity must both be there: an "ok" without them ends as a notice too. A maturity of
  // 0 counts as an answer, hence the test for undefined.
  if (isOk && rate && maturity !== undefined) return { rate, maturity }
  return { code: 'BA_COM_ERROR', detail: reason || reasonOf(errors) }
}

/** Of a deposit that has just been opened; nothing when the bank does not tell. */
export async function fetchDepAccDtls(accountNo: string, acctTp: DepositType): Promise<Figures | undefined> {
  const request = { getDigiAccountDetailRequest: withHeader({ msgBdy: { accountNo, acctTp, depositNo: '1' } }) }
  const { body } = await ask('getDigiDepositAccountDetail', request, { async: true, paint: true })
  const [told] = readList(readVerdict(body?.getDigiAccountDetailResponse).body)
  const maturity = readPaise(readText(told?.maturityAmount))
  if (maturity === undefined) return undefined
  return { rate: readText(told?.interestRate), maturity, matures: readText(told?.maturityDate) }
}
