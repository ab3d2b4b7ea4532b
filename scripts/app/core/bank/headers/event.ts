import { format } from 'date-fns'
import { bankTime } from '../../page/formats/bank-time'

/** The number of a payment order: the bank tells two orders apart by it. */
export const eventNumber = (now = bankTime()): string =>
  `DIG${format(now, 'yyHHmmss')}${now.getMonth() + 1}${format(now, 'dd')}${now.getMilliseconds()}`

export const eventTime = (now = bankTime()): string => format(now, 'dd-MM-yyyy HH:mm:ss.SSS')
