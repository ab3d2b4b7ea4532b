import { type ListRow, showPasswordExpiry } from '#core'

/** Keeps when the password expires, as the customer reads dates, for every page that tells it. */
export function showExpiry({ EXPIRY_DATE = '', DAYS_LEFT }: ListRow<'EXPIRY_DATE' | 'DAYS_LEFT'>): void {
  globalThis.pwdChangedTs = EXPIRY_DATE.replace(/^(\d{4})-(\d\d)-(\d\d).*/, '$3-$2-$1')
  globalThis.days_left = Number(DAYS_LEFT)
  showPasswordExpiry()
}
