import { format } from 'date-fns'
import { bankTime } from './bank-time'

/** The stamp of receipts: 05-Mar-2024, 9:07:04 PM */
export const receiptForm = 'dd-MMM-yyyy, h:mm:ss a'
export const receiptStamp = (date = bankTime()): string => format(date, receiptForm)
/** The bank's notation of an instant. Its milliseconds are a number with one leading zero only below 10. */
export const instantStamp = (date = bankTime()): string =>
  `${format(date, 'yyyy-MM-dd HH:mm:ss')}.${String(date.getMilliseconds()).padStart(2, '0')}`
