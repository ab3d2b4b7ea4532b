/*
 * Writes the first row of the instalment answer that `viewLOV` asks for into the loan's detail
 * elements. When `fromcustInfo` is set, two other elements are emptied instead and the row is not
 * read. The overlay is released on every path, also when the answer has no rows.
 */
import type { ServerCallback } from '#morvane'
import { releaseBusy } from '../../page/busy/kit'
import { appDay } from '../../bank/days/days'
import { rowsOf } from '../../bank/lov/kit'
import { literal } from '../../page/messages/kit'

/**
 * Instalments and dates of the loan on display. The account dashboard asks too, but shows no more than that it is done.
 */
export const showLoanDetails: ServerCallback = (_callId, _interface, _status, _errors, body) => {
  releaseBusy()
  // Taken before the flag is cleared, so it counts for this one answer only.
  const isForPanel = fromcustInfo
  fromcustInfo = false
  const show = (id: string, value: string): void => morvane.data.setElemValue(id, value)
  if (isForPanel) {
    show('LoansAC__nominName', '')
    show('LoansAC__nominRel', '')
    return
  }
  const row = rowsOf(body)?.[0]
  if (!row) return
  const { EMIYETTOSERVICE = '', EMISERVICED = '', DPD = '', LASTPAYDATE = '', FIRSTDISBDATE = '' } = row
  const none = literal('LIT_notapplicable')
  // A count of "-1" reads as not applicable, and so does any count of a closed loan; "12" on an
  // open loan stays "12".
  show(
    'asset_loan_details__osNoOfEMIs',
    EMIYETTOSERVICE === '-1' || LoanAccStat === 'ACCOUNT CLOSED' ? none : EMIYETTOSERVICE,
  )
  show('asset_loan_details__odDays', DPD)
  show('asset_loan_details__lastPaidDate', LASTPAYDATE ? appDay(LASTPAYDATE) : none)
  show('asset_loan_details__disbDate', appDay(FIRSTDISBDATE))
  show('asset_loan_details__installPaid', EMISERVICED === '-1' ? none : EMISERVICED)
}
