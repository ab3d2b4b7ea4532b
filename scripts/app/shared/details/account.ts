import { type ReplyMessage, type ReplyText, withHeader } from '#core'
import { ask } from '#morvane'

/** Of the account's first holder: the minor, where the customer is a guardian. */
export interface AccountDetail {
  readonly custId: string
  readonly custFlNm: string
  readonly accTtl: string
}
declare global {
  interface BankInterfaces {
    getDigiAccountDetail: {
      request: object
      reply: { getDigiAccountDetailResponse?: ReplyMessage<Partial<Record<keyof AccountDetail, ReplyText>>[]> }
    }
  }
}

/** The bank's record of an account: its title and its holder. */
export function askAccountDetail(accountNo: string, acctTp: string): ReturnType<typeof ask<'getDigiAccountDetail'>> {
  const request = { getDigiAccountDetailRequest: withHeader({ msgBdy: { accountNo, acctTp, txnTp: 'I' } }) }
  return ask('getDigiAccountDetail', request, { async: true, paint: true })
}
