import { formatPaise, isWeb, messageText, plainPaise, type ReplyBody } from '#core'
import type { Verdict } from '../orders/contract'
import { masked } from '../sharing/kit'
import type { PayeeSide, Transfer } from './contract'
import { judgeOrder, type Refusals } from './reply'
import { shareText } from './share'

/** IMPS: money that is there at once, sent to an account or to a mobile number with its MMID. */
type Imps = Transfer<PayeeSide>

/** The other bank's statement shows the payee's name before the remarks. */
export const remarksLead = (name: string): string => `${name.slice(0, 10)} `
/** Without the country's prefix. */
export const tenDigits = ({ phone }: PayeeSide): string => phone?.mobile.slice(2) ?? ''

function withRemitter(body: { readonly rmtrAcctNb: string }, more: object): object {
  morvane.app.impsReEngRequest(body)
  return { ...body, ...more }
}

/** `marks` say what kind of transfer it is. */
export function impsToAccount({ from, to, amount, remarks }: Imps, more: object, marks: object = {}): object {
  const body = {
    rmtrAcctNb: from.foracid,
    amtTxn: plainPaise(amount),
    rmrks: remarksLead(to.name) + remarks,
    cdMsgTyp: '200',
    bnfcyIFSCCd: to.ifsc,
    bnfcyAcctNb: to.account,
    svcTyp: 'P2A',
    ...marks,
    bnfcyName: to.name,
  }
  return withRemitter(body, more)
}

export function impsToMobile({ from, to, amount, remarks }: Imps, more: object, marks: object = {}): object {
  const body = {
    rmtrAcctNb: from.foracid,
    cdAcctMMIDBnf: to.phone?.mmid ?? '',
    cstMbNbBnf: tenDigits(to),
    amtTxn: plainPaise(amount),
    rmrks: remarks,
    cdMsgTyp: '200',
    svcTyp: 'P2P',
    ...marks,
    bnfcyName: to.name,
  }
  return withRemitter(body, more)
}

export const impsAppId = (): string => (isWeb() ? 'FOS' : 'MOB')

/** An order that may have been carried out all the same is not offered again. */
export const impsFailed = { code: 'Halv-NEFT-Trans-Failed', leave: true } as const

/** A refusal ends with the words of `clause`, where one is named. */
export function judgeImps(refusals: Refusals = {}, clause?: string): (reply: ReplyBody) => Verdict {
  const judge = judgeOrder(
    ({ rtrvlRfNb }) => rtrvlRfNb,
    { other: impsFailed, ...refusals },
    'initiateDigiIMPSOrderResponse',
  )
  return (reply) => {
    const verdict = judge(reply)
    if (verdict.outcome !== 'refused' || !clause) return verdict
    const { notice } = verdict
    return { ...verdict, notice: { ...notice, detail: `${notice.detail ?? ''}\n\n${messageText(clause)}` } }
  }
}

export const sharedToAccount = (transfer: Imps, reference: string): string =>
  shareText(transfer, formatPaise(transfer.amount), reference, 'You have')

export function sharedToMobile(transfer: Imps, reference: string): string {
  const { to, amount } = transfer
  const where = `MMID ${masked(to.phone?.mmid ?? '', 3)} and mobile number ${masked(tenDigits(to), 3)}.`
  return shareText(transfer, formatPaise(amount), reference, 'You have', where)
}
