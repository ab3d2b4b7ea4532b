import { readText, type ReplyText } from '#core'
import { clearingModes, type Mode, remarksLead } from '../../shared/transfers/kit'

/** What a favourite says, whichever kind of order it keeps. What it does not say is an empty text. */
export interface StoredOrder {
  /** Of a transfer to another bank. */
  readonly mode: Mode
  readonly from: string
  readonly account: string
  readonly ifsc: string
  readonly name: string
  readonly nick: string
  readonly amount: string
  readonly remarks: string
  readonly mmid: string
  /** Ten digits. */
  readonly mobile: string
}

type Fields = Readonly<Record<string, ReplyText>>
interface Stored {
  readonly initiateDigiOrderRequest?: { readonly msgBdy?: { readonly initiateOrderReq?: Fields } }
  readonly initiateDigiIMPSOrderRequest?: { readonly msgBdy?: Fields }
}

function parsed(text: string): Stored {
  try {
    return (JSON.parse(text) as Stored | null) ?? {}
  } catch {
    return {}
  }
}

/** Undefined for a text that holds no order. */
export function readStoredOrder(scrjson: string): StoredOrder | undefined {
  const stored = parsed(scrjson)
  const imps = stored.initiateDigiIMPSOrderRequest?.msgBdy
  const order = stored.initiateDigiOrderRequest?.msgBdy?.initiateOrderReq ?? imps
  if (!order) return undefined
  const text = (...fields: string[]): string => fields.map((field) => readText(order[field])).find(Boolean) ?? ''
  const impsMode = ['P2P', 'P2M'].includes(text('svcTyp')) ? 'IMPSMMID' : 'IMPSP2A'
  const mode = order === imps ? impsMode : (clearingModes.find((mode) => mode === text('txnTp')) ?? 'NEFT')
  const name = text('acctNm', 'bnfcyName')
  const remarks = text('pmtDesc', 'rmrks')
  // The next order puts the name in front again.
  const lead = mode === 'IMPSP2A' && remarks.startsWith(remarksLead(name)) ? remarksLead(name) : ''
  return {
    mode,
    from: text('dbtrAcctId', 'rmtrAcctNb'),
    account: text('cdtrAcctId', 'bnfcyAcctNb'),
    ifsc: text('finInstnId', 'bnfcyIFSCCd'),
    name,
    nick: text('nckNm', 'cdbtrNmAcctId'),
    amount: text('amt', 'amtTxn'),
    remarks: remarks.slice(lead.length),
    mmid: text('cdAcctMMIDBnf'),
    mobile: text('cstMbNbBnf'),
  }
}
