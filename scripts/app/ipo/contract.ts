import type { ReplyList, ReplyText } from '#core'
import type { DematReply } from '../shared/demat/kit'

export type Fields = Readonly<Record<string, ReplyText>>
/** One row for each bid, and the order's own fields in every row. */
export interface OrderReply {
  readonly OrderDetails?: ReplyList<Fields>
}

declare global {
  interface BankInterfaces {
    ipoBeneficiarydetails_Req: { request: { custid: string }; reply: DematReply }
    ipoapplydtls: { request: { custid: string }; reply: DematReply & { readonly IssueDetails?: ReplyList<Fields> } }
    ipoIssueDetails_Req: {
      request: { IssueName: string; InvestorCategory: string; custid: string; AccNo: string }
      reply: Fields
    }
    IPOOrderHistorylist: {
      request: { custid: string; SartDate: string; EndDate: string }
      reply: { readonly OrderDtls?: ReplyList<Fields> }
    }
    OrderHistoryDetails: {
      request: { custid: string; ApplicationId: string; viewaccess: 'Y' | 'N' }
      reply: OrderReply
    }
  }
  /** Both hold the customer's PAN: the screen that they are meant for takes them out. */
  interface ContentKeys {
    /** The order that the application opens for a change. */
    ORDERDATA: { readonly presp: OrderReply }
    /** The order that the phone's statement shows. */
    orderHisData: { readonly status: 'success'; readonly presp: OrderReply }
  }
  /** The numbers of the order that is looked at, and of the one that is being changed. */
  var AppNo: string | undefined, modifyappno: string | undefined
  /** The period of the last search, and the one that the list begins with after the statement's way back. */
  var orderstartdate: string | undefined, orderenddate: string | undefined
  var lmobhistoryback: boolean | undefined, backstartdate: string | undefined, backenddate: string | undefined
}
