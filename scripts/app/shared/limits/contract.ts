import type { Paise, ReplyList, ReplyRecord, ReplyText } from '#core'

export type Mode = 'RTGS' | 'NEFT' | 'IMPS' | 'WITHIN_BANK'

/** The least and the most of one transfer, and the most of a day. */
export type Limits = Readonly<Record<'least' | 'most' | 'daily', Paise>>
export interface ModeLimits {
  readonly mode: Mode
  readonly bank: Limits
  /** The bank's, where the customer has set none. */
  readonly own: Limits
}
export interface LimitChange {
  readonly account: string
  readonly mode: Mode
  readonly limits: Limits
}

type BankField = 'txnType' | 'txnMinLimit' | 'txnMaxLimit' | 'txnMaxLimitPerDay'
type OwnField = 'userTxnMinLimit' | 'userTxnMaxLimit' | 'userTxnMaxLimitPerDay'
export type LimitRow = { readonly [Field in BankField | OwnField]?: ReplyText }

declare global {
  interface BankInterfaces {
    ctlimitAccountList: {
      request: { customerId: string }
      reply: { readonly accountList?: ReplyRecord<{ readonly accounts?: ReplyList<string> }> }
    }
    CtlimitAccount: {
      request: { accNumber: string }
      reply: {
        readonly CtlLimitAccountDto?: ReplyRecord<{
          readonly accountNo?: ReplyText
          readonly transactionTypeLimits?: ReplyList<LimitRow>
        }>
      }
    }
  }
}
