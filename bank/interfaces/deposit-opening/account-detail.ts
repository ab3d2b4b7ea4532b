import type { Interface } from '../../bank'
import { ownAccount } from '../../model/asking'
import { day } from '../../model/day'
import { earlyInterest } from '../../model/held-deposits'
import { holdersOf } from '../../model/holders'
import { plain } from '../../model/money'
import { ok } from '../../wire'

interface DetailRequest {
  readonly getDigiAccountDetailRequest: { readonly msgBdy: { readonly accountNo: string } }
}

/** An account's first holder and, for a deposit, what it earns. */
const detail: Interface = ({ getDigiAccountDetailRequest: { msgBdy } }: DetailRequest, context) => {
  const account = ownAccount(msgBdy.accountNo, context)
  const { customerId, customerName } = holdersOf(account, context.customer)[0]!
  const { deposit } = account
  const record = {
    custId: customerId,
    custFlNm: customerName,
    accTtl: customerName.toUpperCase(),
    ...(deposit && {
      interestRate: deposit.rate.toFixed(2),
      maturityAmount: plain(deposit.maturityAmount),
      maturityDate: day(deposit.matures),
      intAvailable: plain(account.balance + earlyInterest(account.balance, { ...account, deposit })),
    }),
  }
  return { getDigiAccountDetailResponse: { msgHdr: ok, msgBdy: [record] } }
}

export const accountDetail: Record<string, Interface> = {
  getDigiAccountDetail: detail,
  getDigiDepositAccountDetail: detail,
}
