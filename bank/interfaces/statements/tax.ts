import { differenceInCalendarDays, max, min } from 'date-fns'
import type { Interface } from '../../bank'
import { signedInCustomer } from '../../model/asking'
import type { Account } from '../../model/customer'
import { checkHeaders } from '../../model/form'
import { plain } from '../../model/money'
import { ok, refused } from '../../wire'

/** The tax that the bank deducts from the interest on deposits, by financial year. */
interface TaxRequest {
  readonly getDigiTDSDetailsRequest: {
    readonly msgBdy: { readonly getDigiTDSDetailsReq: readonly [{ readonly finYear: string }] }
  }
}
const taxRate = 0.1

function interest({ deposit, opened }: Account, from: Date, until: Date): number {
  if (!deposit) return 0
  const days = differenceInCalendarDays(min([until, deposit.matures]), max([from, opened]))
  return Math.round((deposit.principal * deposit.rate * Math.max(0, days)) / 100 / 365)
}

export const taxDeducted: Record<string, Interface> = {
  getDigiTDSDetails: (request: TaxRequest, context) => {
    const { accounts } = signedInCustomer(context)
    checkHeaders(request)
    const year = Number(request.getDigiTDSDetailsRequest.msgBdy.getDigiTDSDetailsReq[0].finYear)
    const [start, end] = [new Date(year, 3, 1), new Date(year + 1, 3, 1)]
    const earnedUntil = (day: Date): number => accounts.reduce((sum, one) => sum + interest(one, start, day), 0)
    const earned = earnedUntil(min([end, new Date()]))
    if (!earned) return { getDigiTDSDetailsResponse: { msgHdr: refused('HB-204', 'No data for this year.') } }
    const msgBdy = {
      ttlTxDductd: plain(Math.round(earned * taxRate)),
      brchCd: accounts[0]!.branch.id,
      ttlIntrstErnd: plain(earned),
      prjcIncme: plain(earnedUntil(end)),
      txRefnd: plain(0),
      wvdIntrst: plain(0),
    }
    return { getDigiTDSDetailsResponse: { msgHdr: ok, msgBdy } }
  },
}
