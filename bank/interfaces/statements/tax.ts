/*
 * Works out the interest that a customer's deposits earn in a financial year and the tax deducted
 * from it. `interest` gives the share of one account, and the handler adds these up twice: until
 * today for what is earned, and until the year's end for the projection. Sums stay in paise until
 * `shown` writes them.
 */
import { differenceInCalendarDays, max, min } from 'date-fns'
import type { Interface } from '../../bank'
import type { Account } from '../../model/customer'
import { checkHeaders } from '../../model/form'
import { printedAmount } from '../../model/statement'
import { ok, refused } from '../../wire'

/** The tax that the bank deducts from the interest on deposits, by financial year. */
interface TaxRequest {
  readonly getDigiTDSDetailsRequest: {
    readonly msgBdy: { readonly getDigiTDSDetailsReq: readonly [{ readonly finYear: string }] }
  }
}
const taxRate = 0.1
/** The app shows these figures as they come. */
const shown = (paise: number): string => printedAmount(paise / 100)

/**
 * Simple interest for the days that the period and the life of the deposit have in common. Rs.
 * 1,00,000 at 7 for 365 days is 1,00,00,000 paise × 7 × 365 / 100 / 365 = 7,00,000 paise, or Rs.
 * 7,000. Accounts that are no deposits count as 0.
 */
function interest({ deposit, opened }: Account, from: Date, until: Date): number {
  if (!deposit) return 0
  const days = differenceInCalendarDays(min([until, deposit.matures]), max([from, opened]))
  // Without the lower bound of 0, a deposit that was opened after the period or matured before it
  // would count as negative interest.
  return Math.round((deposit.principal * deposit.rate * Math.max(0, days)) / 100 / 365)
}

export const taxDeducted: Record<string, Interface> = {
  getDigiTDSDetails: (request: TaxRequest, { customer }) => {
    const { accounts } = customer
    checkHeaders(request)
    const year = Number(request.getDigiTDSDetailsRequest.msgBdy.getDigiTDSDetailsReq[0].finYear)
    // Months count from 0, so 3 is April: finYear 2024 runs from 1 April 2024 up to 1 April 2025.
    const [start, end] = [new Date(year, 3, 1), new Date(year + 1, 3, 1)]
    const earnedUntil = (day: Date): number => accounts.reduce((sum, one) => sum + interest(one, start, day), 0)
    // For a past year this stops at the year's end, for the current one at today. In a future year
    // no days have passed, so the sum is 0 and the request is refused.
    const earned = earnedUntil(min([end, new Date()]))
    if (!earned) return { getDigiTDSDetailsResponse: { msgHdr: refused('HB-204', 'No data for this year.') } }
    const msgBdy = {
      ttlTxDductd: shown(Math.round(earned * taxRate)),
      brchCd: accounts[0]!.branch.id,
      ttlIntrstErnd: shown(earned),
      prjcIncme: shown(earnedUntil(end)),
      txRefnd: shown(0),
      wvdIntrst: shown(0),
    }
    return { getDigiTDSDetailsResponse: { msgHdr: ok, msgBdy } }
  },
}
