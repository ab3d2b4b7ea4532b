import { addMinutes, format } from 'date-fns'
import { readBankTime } from '../../bank/days/kit'
import { keepOnPhone, keptOnPhone } from '../../page/device'
import { bankTime } from '../../page/formats/bank-time'

/** When this phone was last signed in itself, and on which days another device was. */
interface SignIns {
  readonly last: string
  readonly elsewhere: readonly string[]
}
const place = (): string => `SIGN_INS_${gCustomerContext.customerno}`
const dayForm = 'yyyy-MM-dd'

/** The day of the sign-in before this one, unless it was this phone's. */
function dayElsewhere({ last }: Partial<SignIns> = {}): string[] {
  const before = readBankTime(morvane.user.lastLogin)
  const own = readBankTime(last)
  return before && !(own && before <= addMinutes(own, 1)) ? [format(before, dayForm)] : []
}

export function noteSignIn(): void {
  const kept = keptOnPhone<SignIns>(place())
  const elsewhere = [...new Set([...dayElsewhere(kept), ...(kept?.elsewhere ?? [])])].slice(0, 7)
  keepOnPhone(place(), { last: format(bankTime(), `${dayForm} HH:mm:ss`), elsewhere })
}

/** What the customer has ordered there that day, this device does not know. A browser forgets what it did itself. */
export const wasElsewhere = (day: string): boolean =>
  (keptOnPhone<SignIns>(place())?.elsewhere ?? dayElsewhere()).includes(day)
