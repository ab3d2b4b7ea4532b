import type { ReplyList, ReplyMessage, ReplyText } from '#core'

/** A record of the recharge partner: flat, and every field of it may be missing. */
export type Fields = Readonly<Record<string, ReplyText>>

declare global {
  interface PublishedKeys {
    /** The account that pays a data card, and the one that the last recharge was ordered from. */
    payAccount: string
    locationCode: string
    rFromAcc: string
  }
  interface BankInterfaces {
    MNPDetails: { request: object; reply: { readonly GetCorporateMNPDetailsResponse?: ReplyMessage<Fields> } }
    RechargePlans_Req: {
      request: object
      reply: {
        readonly getDigiPopularPlansResponse?: ReplyMessage<{ readonly getPopularPlansResp?: ReplyList<Fields> }>
      }
    }
    ShowGiftCoupons: {
      request: object
      reply: {
        readonly getDigiCouponsForClientsResponse?: ReplyMessage<{
          readonly getCouponsForClientsResp?: ReplyList<Fields>
        }>
      }
    }
  }
  interface ContentKeys {
    /** Operator, circle and kind of the last recharge: its coupons are asked for by them. */
    getOperator: string
    getLocation: string
    rechargeType: string
    /** The one kind of recharge that the history shows at its next opening. */
    RCTYPE: string
  }
}
