import type { ServerStatus } from '#morvane'
import { places, storedRows, storeWithBalances, type Family } from '../context/account-lists'
import type { AccountRow } from '../context/contract'
import { groupedAsGiven } from '../../page/formats/money'
import { readFields, readList, readText, readVerdict, type ReplyList, type ReplyMessage } from '../../bank/replies'
import { withHeader } from '../../bank/headers/kit'

type HoldFundsReply = ReplyMessage & { readonly updatedArray?: ReplyList<AccountRow> }

const families = (): Family[] => Object.keys(places()) as Family[]
export const allRows = (): AccountRow[] => families().flatMap((family) => storedRows(family) ?? [])

export function holdFundsRequest(accDet: readonly AccountRow[], accDetInfo: Family | ''): object {
  const request = withHeader({ msgBdy: { accDet, accDetInfo } })
  request.msgHdr!.appId = 'FOS'
  return { GetDigiHoldFundRequest: request }
}

/** The bank may send an amount that is already grouped. */
const grouped = (amount: string | number = ''): string =>
  typeof amount === 'string' && amount.includes(',') ? amount : groupedAsGiven(amount)

/** Stores the rows that came back, each family for itself; answers whether there were any to take. */
export function takeHoldFunds(status: ServerStatus, body: object | null, only?: Family): boolean {
  const reply: HoldFundsReply = body ?? {}
  // The row of the totals has no number, and comes back without one.
  const rows = readList(reply.updatedArray).map((row) => ({
    ...readFields(row),
    accNum: readText(row.accNum),
    holdFunds: grouped(row.holdFunds),
  }))
  if (status !== 'success' || readVerdict(reply).result !== 'ok' || !reply.updatedArray) return false
  for (const family of only ? [only] : families()) {
    const own = rows.filter(({ category }) => category === family)
    if (own.length) storeWithBalances(family, own)
  }
  return true
}
