import type { ListRow } from '#core'

const soon = 3

/** Keeps when the password expires, and tells it where the page on display has a place for it. */
export function showExpiry({ EXPIRY_DATE = '', DAYS_LEFT }: ListRow<'EXPIRY_DATE' | 'DAYS_LEFT'>): void {
  Object.assign(globalThis, { pwdChangedTs: EXPIRY_DATE, days_left: Number(DAYS_LEFT) })
  for (const id of ['id_expirydate', 'id_expirydate1']) {
    const place = document.getElementById(id)
    if (!place) continue
    place.textContent = EXPIRY_DATE
    place.classList.toggle('soon', days_left <= soon)
    place.parentElement?.classList.remove('dispnone')
  }
}
