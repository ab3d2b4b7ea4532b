import type { ReplyMessage, ReplyText } from '#core'

/** What somebody needs to pay into an account. They belong together: none is ever shown beside another account's. */
export type Details = Readonly<
  Record<'name' | 'account' | 'ifsc' | 'mmid' | 'branchCode' | 'branchName' | 'mobile', string>
>

declare global {
  interface PublishedKeys {
    brnchCd: string
  }
  interface BankInterfaces {
    GenerateMMID_Req: {
      request: { getDigiMMIDRequest: object }
      reply: { readonly getDigiMMIDResponse?: ReplyMessage<{ readonly mmid?: ReplyText }> }
    }
  }
  interface ContentKeys {
    brnchNm: string
    ifscCode: string
  }
}
