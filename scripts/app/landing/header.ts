import { readLastLogin } from './last-login'
import { greet, showPhoto } from './photo'

/** Who is signed in, since when, and how long the password is good. The wide page shows some of it in two places. */
const set = (ids: readonly string[], text: string): void => ids.forEach((id) => morvane.app.setElemValueUndefinedChecked(id, text))

export function fillHeader(): void {
  set(['userName'], gCustomerContext.name ?? '')
  greet()
  showPhoto()
  showLastLogin()
  showExpiry()
}

function showLastLogin(): void {
  const { app } = morvane
  const login = readLastLogin(app.retrieveContent('LastLogin') ?? '')
  for (const place of document.querySelectorAll('#loginTimeStap_column_sec_col_div, #id_datetimeres')) place.classList.toggle('viewhiddencustom', !login)
  if (!login) return
  set(['id_dateshow', 'id_dateshow1'], login.date)
  set(['id_timeShow', 'id_timeShow1'], login.time)
  app.storeContent('menuDate', login.date)
  app.storeContent('menutime', login.time)
  lastLogin = login.time
}

const soon = 3
/** Unknown until the bank has answered: then there is nothing to tell. */
function showExpiry(): void {
  const isKnown = Boolean(globalThis.pwdChangedTs)
  for (const id of ['id_expirydate', 'id_expirydate1']) {
    const place = document.getElementById(id)
    place?.parentElement?.classList.toggle('dispnone', !isKnown)
    place?.classList.toggle('soon', globalThis.days_left <= soon)
  }
  if (isKnown) set(['id_expirydate', 'id_expirydate1'], morvane.util.formatDate(pwdChangedTs, 'yyyy-MM-dd', 'dd-MM-yyyy'))
}
