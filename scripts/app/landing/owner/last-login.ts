import { format } from 'date-fns'
import { readBankTime } from '#core'

/** "2021-03-05 07:04:10" as the customer reads it: 05-Mar-2021 and 7:04 AM. */
export function readLastLogin(stamp: string): { readonly date: string; readonly time: string } | undefined {
  const login = readBankTime(stamp)
  return login && { date: format(login, 'dd-MMM-yyyy'), time: format(login, 'h:mm a') }
}
