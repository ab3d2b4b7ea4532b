import { format } from 'date-fns'

/** The number of a payment order: the bank tells two orders apart by it. */
export const eventNumber = (now = new Date()): string =>
  `DIG${format(now, 'yyHHmmss')}${now.getMonth() + 1}${format(now, 'dd')}${now.getMilliseconds()}`

export const eventTime = (now = new Date()): string => format(now, 'dd-MM-yyyy HH:mm:ss.SSS')
