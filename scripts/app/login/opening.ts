import { browserLanguage, keepTermsLanguage, showLanguage, switchLanguage } from './language'
import { isWeb } from './entry'

const { app, user, util } = morvane

/** What happens when the page is put in. */
export function opened(): void {
  if (isWeb() && canUpdateLang) return comeInBrowserLanguage()
  if (isWeb()) app.generateCaptcha?.()
}

/** Once a page life, before anybody sees the page: it comes again in the language of the browser. */
function comeInBrowserLanguage(): void {
  canUpdateLang = false
  const language = browserLanguage()
  if (language === user.language) util.launchScreen('UIUX_LOGIN')
  else switchLanguage(language)
}

/** What happens when the customer sees it. */
export function shown(): void {
  keepTermsLanguage(user.language)
  showLanguage(user.language)
}
