import type { ReplyList, ReplyRecord, ReplyText } from '#core'
import type { Answer } from '#morvane'

/** The bill desk's records are flat, and every field of them may be missing. */
export type Fields = Readonly<Record<string, ReplyText>>
/** Its mark of success: `valid` is "Y", or "N" with the reason. */
export interface Marked {
  readonly valid?: ReplyText
  readonly errorMessage?: ReplyText
}
export type MasterRecord = Readonly<Partial<Record<`auth${number}${string}` | `biller${string}`, ReplyText>>> & {
  readonly tbUbpBillerMasterEntityPK?: ReplyRecord<{ readonly billerId?: ReplyText }>
  readonly noOfAuth?: ReplyText
  readonly keyParam?: ReplyText
}
export interface MasterReply {
  readonly fetchubpBillerResp?: ReplyRecord<{ readonly ubpBillerResp?: ReplyList<MasterRecord> }>
}

export type Answered<Name extends keyof BankInterfaces> = Answer<BankInterfaces[Name]['reply']>

interface Exchange<Name extends string, Block extends object> {
  request: object
  reply: Readonly<Partial<Record<Name, ReplyRecord<Marked & Block>>>>
}
declare global {
  interface PublishedKeys {
    AvailableBalance: string | number
    BillerListValues: readonly object[]
    FETCH_BILL_NICKNAME: string
    SelectedCategory: string
    ViewPayBillBalance: string | number
    deleteContent: string
  }
  interface BankInterfaces {
    UbpBillPay: { request: object; reply: MasterReply }
    ViewBiller: Exchange<'BillerResp', { readonly BillerList?: ReplyList<Fields> }>
    InstaBillFetch: Exchange<'BillResp', Fields>
    ViewBillPay: Exchange<'BillResp', { readonly BillList?: ReplyList<Fields> }>
    PayHistory: Exchange<'PaymentResp', { readonly HistoryList?: ReplyList<Fields> }>
    getBBPSToken_Req: { request: object; reply: { readonly TokenResponse?: ReplyRecord<Fields> } }
  }
  interface ContentKeys {
    /** JSON text of the bank's list of billers, fetched once a session. */
    BILLERLIST: string
    /** JSON text of the customer's registered billers. */
    VIEW_BILLER_BILLER_LIST: string
    VIEW_PAY_LIST: string
    /** The registration that was chosen in the phone's menu. */
    VIEW_PAY_LIST_MB: Fields | ''
    /** The row of the one that was chosen on the web. */
    pBill: number | ''
    /** JSON text of the payment of a registered biller, until it is made. */
    PAYBILLADOC: string
  }
}
