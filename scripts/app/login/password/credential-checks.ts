/** What is wrong with a change of password or MPIN, before it is sent. */
export interface Change {
  readonly current: string
  readonly wanted: string
  readonly again: string
}
export type Part = keyof Change
interface ChangeFault {
  readonly message: string
  /** What the customer has to type again. */
  readonly empties: readonly Part[]
  /** Emptied once the message was read, not before. */
  readonly later?: boolean
}

const all: readonly Part[] = ['current', 'wanted', 'again']
const shortest = 4
const isMissing = (change: Change): boolean => all.some((part) => change[part].length < shortest)

/** `isWeak` is the rule for MPINs; the bank itself judges passwords. */
export function changeFault(
  change: Change,
  prefix: string,
  isWeak: (pin: string) => boolean = () => false,
): ChangeFault | undefined {
  const { current, wanted, again } = change
  if (isMissing(change)) return { message: `${prefix}_CURPWD_NEWPWD_RETYP_NEWPWD`, empties: all }
  if (current === wanted) return { message: `${prefix}_CURPWD_NEWPWD_SAME_PLZCHANG`, empties: all }
  if (wanted !== again) return { message: `${prefix}_NEWPWD_RETYPPWD_NOTMATCH`, empties: ['wanted', 'again'] }
  if (isWeak(wanted)) return { message: 'ERR_PIN_NOT_CONS_SEQ', empties: all, later: true }
  return undefined
}
