import { isWeb, publish, replaceContent, untoldLanguage } from '#core'
import { fetchLanguage } from '#morvane'
import { typed } from '../attempt/entry'

/** The customer's language, chosen before anybody has signed in. */
const termsFiles: Readonly<Record<string, string>> = { hi: 'Hindi', ta: 'Tamil', ka: 'Kannada' }
const cookie = 'Selected_Language'

/** What the bank's site or an earlier visit has chosen. */
export const browserLanguage = (): string => new RegExp(`(?:^|; )${cookie}=(\\w\\w)`).exec(document.cookie)?.[1] ?? 'en'

export const chooser = (): HTMLSelectElement | null => document.querySelector('select[id="select_language"]')
/** Without a change event: nothing is switched. */
export function showLanguage(language: string): void {
  const select = chooser()
  if (select) select.value = language
}
export const keepTermsLanguage = (language: string): void =>
  morvane.app.storeContent('termsConLang', termsFiles[language] ?? '')

/** The bank hears of it when the customer has signed in. */
export async function chooseLanguage(language: string): Promise<void> {
  if (await switchLanguage(language)) morvane.plugin.store(untoldLanguage, 'Y')
}

/** The page comes back in the chosen language, with every text that scripts show. */
export async function switchLanguage(language: string): Promise<boolean> {
  const { app, user, plugin, data } = morvane
  app.startLoader()
  if (!(await fetchLanguage(language))) {
    showLanguage(user.language)
    return false
  }
  publish({ isExecuteCaptchaOnce: true })
  replaceContent('TYPEDUSERID', typed('username'))
  user.language = language
  keepTermsLanguage(language)
  plugin.setSetting('LANGUAGE', language)
  plugin.store('LANGUAGE', language)
  if (isWeb()) document.cookie = `${cookie}=${language}; path=/; max-age=31536000; SameSite=Lax`
  reopenWhenRead()
  data.loadProjectDetails()
  return true
}

/**
 * Reading the texts ends like a start of the app, with its first page: here that is the page on which they were chosen.
 */
function reopenWhenRead(): void {
  const { launch } = loader
  loader.launch = () => {
    loader.launch = launch
    ploader = true
    morvane.util.launchScreen('UIUX_LOGIN')
  }
}
