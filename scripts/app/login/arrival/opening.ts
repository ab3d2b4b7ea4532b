import { answeredBy, callBank, comesFromSignOut, isWeb, publish, releaseBusy, setShown, takeContent } from '#core'
import { type AskOptions, callHook, fetchFile, startCarousel, whenBuilt } from '#morvane'
import { browserLanguage, keepTermsLanguage, showLanguage, switchLanguage } from './language'

/** What happens when the page is put in. */
export function opened(): void {
  if (isWeb() && comesAgainInBrowserLanguage()) return
  if (isWeb()) openOnWeb()
  else openOnPhone()
  tellSignOut()
  playNotes()
}

/** Whoever has signed out reads so on the page that follows. */
export function tellSignOut(): void {
  if (comesFromSignOut()) setShown('signedOut', true)
}

/** Once a page life, where the app has started in another language than that of the browser. */
function comesAgainInBrowserLanguage(): boolean {
  const language = browserLanguage()
  const comesAgain = canUpdateLang && language !== morvane.user.language
  canUpdateLang = false
  if (comesAgain) void switchLanguage(language)
  return comesAgain
}

function openOnWeb(): void {
  const { app } = morvane
  fromFAQ = false
  publish({ isExecuteCaptchaOnce: false })
  app.checkingDeviceMode()
  void behindTheEntry(() => {
    app.getPreloginAppContext()
    app.generateCaptcha?.()
    return [send('ReportBanner', { place: 'LOGIN' }, 'BannerCB')]
  })
}

function openOnPhone(): void {
  const { app, plugin, data } = morvane
  app.startEvent?.()
  data.setElemValue('txtAppVersion', `v ${plugin.getAppversion() || '1.7'}`)
  for (const setting of [isIOS ? 'otpRequired' : 'OTPFLAG', 'AUTHENTICATIONTYPE'])
    plugin.setSetting(setting, 'PlainText')
  void behindTheEntry(() => {
    app.getPreloginAppContext()
    return [
      askForVersion(),
      send('CheckDeviceReg', { validateUser: { userId: plugin.deviceId() } }, 'userChecked', { callId: 'checkuser' }),
      send('ReportBanner', { place: 'LOGIN' }, 'BannerCB'),
    ]
  })
  if (isIOS) callHook('checkIsFaceIdSupport')
  else checkAndroid()
  callHook('loginPageCheckFPTtable')
}
function checkAndroid(): void {
  const { app } = morvane
  app.checkAppSetToken?.()
  callHook('fetchFRSdetails')
  app.isVerifyAppEnabled?.()
  app.simbinding()
  app.getCamera()
}

const send = (name: string, body: object, answer: string, options: AskOptions = { async: true }): Promise<void> =>
  new Promise((resolve) => {
    callBank(
      name,
      body,
      (...reply) => {
        callHook(answer, ...reply)
        resolve()
      },
      options,
    )
  })

/** The file is fetched first: reading it at once would hold the page up. */
async function askForVersion(): Promise<void> {
  await fetchFile(`${morvane.data.dataJsonFilePath}AppVersion.json`)
  await send('AppVersion', morvane.app.getJSONfileData('AppVersion') || {}, 'getAppVersion', { callId: 'getVersion' })
}

/** Nobody waits for these answers: the customer can type meanwhile. */
async function behindTheEntry(requests: () => readonly Promise<void>[]): Promise<void> {
  pAsyncLoader = false
  await Promise.all(requests())
  pAsyncLoader = true
}

/** The notes pass by themselves, and rest while somebody points at them or wants less motion. */
const turn = 7000
function playNotes(): void {
  const place = document.getElementById('fgp_login_slider_ul')
  if (!place) return
  const notes = startCarousel(place)
  const timer = setInterval(() => {
    if (!place.isConnected) return clearInterval(timer)
    const rests = place.matches(':hover, :focus-within') || matchMedia('(prefers-reduced-motion: reduce)').matches
    if (!rests) notes.show((notes.index + 1) % notes.slides.length)
  }, turn)
}

/** What happens when the customer sees it. */
export function shown(): void {
  const { user, plugin } = morvane
  keepTermsLanguage(user.language)
  showLanguage(user.language)
  releaseBusy()
  if (isWeb()) focusEntry()
  else plugin.device(answeredBy('successCallBackDevice', 'failureCallBackDevice'))
}

/** Who has chosen another language goes on where they were. */
function focusEntry(): void {
  const userId = takeContent('TYPEDUSERID')
  if (userId) morvane.data.setElemValue('username', userId)
  whenBuilt(() => document.getElementById(userId ? 'password' : 'username')?.focus())
}
