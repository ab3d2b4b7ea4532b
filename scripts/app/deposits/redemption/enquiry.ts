import {
  type AccountRecord,
  type Paise,
  plainPaise,
  readList,
  readPaise,
  readText,
  readVerdict,
  type ReplyMessage,
  type ReplyText,
  withHeader,
} from '#core'
import { ask } from '#morvane'
import { reasonsOf } from '../../shared/orders/kit'
import type { RedemptionFigures } from '../contract'
import { isFixed } from '../../shared/deposits/held'

/** What the bank would pay today. Of a recurring deposit it tells the whole alone. */
export interface Quote {
  readonly principal: Paise
  /** What arrives in the account. */
  readonly net: Paise
  /** It has been taken off already. */
  readonly tax: Paise
}
export interface Denial {
  readonly reason: string
}

/** With these codes the bank gives its reason in a second error. */
const errMsgs = ['118', '129', '130', '131', '132']
export function denialOf(reply: ReplyMessage): Denial {
  const [first = '', second = first] = reasonsOf(reply)
  return { reason: errMsgs.includes(readVerdict(reply).code) ? second : first }
}

/** An enquiry, or with the account that is paid, the redemption itself. */
export const redemptionRecord = (deposit: AccountRecord, amount?: Paise, paidTo?: string): Record<string, unknown> => ({
  redeemDigiDepositRequest: withHeader({
    msgBdy: {
      RedeemDigiDepositReq: {
        acctId: deposit.acctId.trim(),
        dpstNb: deposit.depCdNb?.trim(),
        rdmptnAmt: amount === undefined ? '' : plainPaise(amount),
        txnTp: paidTo ? 'R' : 'I',
        rdmptnToAcct: paidTo ?? '',
        userId: gCustomerContext.customerno,
        ...(paidTo && { custRltnshp: deposit.custRltnsp }),
      },
    },
  }),
})

const paiseIn = (text: ReplyText): Paise | undefined => readPaise(readText(text))

export function quoteIn(figures: RedemptionFigures | undefined): Quote | undefined {
  const [principal, net] = [paiseIn(figures?.rdmptnAmt), paiseIn(figures?.netRdmptnAmt)]
  if (principal === undefined || net === undefined) return undefined
  return { principal, net, tax: paiseIn(figures?.prmryTxAmt) ?? 0 }
}

async function askFixed(deposit: AccountRecord, amount?: Paise): Promise<Quote | Denial | undefined> {
  const options = { reply: 'RedeemDigiDeposit_Res', async: true }
  const { status, body } = await ask('RedeemDigiDeposit_Req', redemptionRecord(deposit, amount), options)
  const reply = status === 'success' ? body?.redeemDigiDepositResponse : undefined
  const { result, body: figures } = readVerdict(reply)
  if (result === 'error') return denialOf(reply)
  return result === 'ok' ? quoteIn(figures) : undefined
}

async function askRecurring({ acctId }: AccountRecord): Promise<Quote | Denial | undefined> {
  const request = {
    getDigiAccountDetailRequest: withHeader({ msgBdy: { accountNo: acctId.trim(), txnTp: 'I', acctTp: 'RD' } }),
  }
  const { status, body } = await ask('getDigiAccountDetail_Req', request, {
    reply: 'getDigiAccountDetail_Res',
    async: true,
  })
  const {
    result,
    reason,
    body: rows,
  } = readVerdict(status === 'success' ? body?.getDigiAccountDetailResponse : undefined)
  if (result === 'error') return { reason }
  const whole = result === 'ok' ? paiseIn(readList<{ intAvailable?: ReplyText }>(rows)[0]?.intAvailable) : undefined
  return whole === undefined ? undefined : { principal: whole, net: whole, tax: 0 }
}

/** For a part of a fixed deposit, or for all of a deposit. Nothing comes back when the bank did not tell. */
export const askQuote = (deposit: AccountRecord, amount?: Paise): Promise<Quote | Denial | undefined> =>
  isFixed(deposit) ? askFixed(deposit, amount) : askRecurring(deposit)
