import { showPasswordExpiry, showPortrait } from '#core'
import { readLastLogin } from './last-login'
import { greet } from './photo'

/** Who is signed in, since when, and how long the password is good. The wide page shows some of it in two places. */
const set = (ids: readonly string[], text: string): void => ids.forEach((id) => morvane.data.setElemValue(id, text))

export function fillHeader(): void {
  set(['userName'], gCustomerContext.name ?? '')
  greet()
  showPortrait()
  showLastLogin()
  showPasswordExpiry()
}

function showLastLogin(): void {
  const { app } = morvane
  const login = readLastLogin(app.retrieveContent('LastLogin') ?? '')
  for (const place of document.querySelectorAll('#loginTimeStap_column_sec_col_div, #id_datetimeres'))
    place.classList.toggle('viewhiddencustom', !login)
  if (!login) return
  set(['id_dateshow', 'id_dateshow1'], login.date)
  set(['id_timeShow', 'id_timeShow1'], login.time)
  app.storeContent('menuDate', login.date)
  app.storeContent('menutime', login.time)
  lastLogin = login.time
}
