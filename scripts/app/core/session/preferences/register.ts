import './contract'
import { ask, provide } from '#morvane'
import { quietly } from '../../page/busy/kit'
import { answeredBy, openView } from '../../page/device'
import { literal } from '../../page/messages/kit'
import { callBank } from '../../bank/call-bank'
import { signOutUnknown } from '../../bank/unknown-user'
import { neededSetting } from '../../page/state/kit'
import { readText, type ReplyText } from '../../bank/replies'

const { plugin } = morvane
const channels: Readonly<Record<string, string>> = { WEBCONTAINER: 'WEB', ANDROID: 'MBPAK', IOS: 'MBIOS' }

async function lookUpCountry(): Promise<void> {
  const countryCode = gCustomerContext.cntry ?? ''
  const request = { Casa: '', Fd: '', Rd: '', countryCode }
  const { body } = await ask('NreNroCheckingAccounts', request, { reply: 'NreNroCheckingAccounts_Res', async: true })
  const { countryName }: { countryName?: ReplyText } = body ?? {}
  gProfileCountry = readText(countryName) || countryCode
}

provide(morvane.app, {
  getCountryName: () => void (gOffline || quietly(lookUpCountry)),
  updateLanguagePref: () => {
    const type = plugin.deviceType()
    const request = {
      ucic: gCustomerContext.customerno,
      langpref: morvane.user.language,
      ApplicationSource: channels[type] ?? type,
    }
    callBank('LanguagePref', { updateLangPref: request }, morvane.app.LanguagePrefCB, { async: true })
  },
  LanguagePrefCB: (_callId, _interface, _status, errors) => void signOutUnknown(errors),
  getNickname: () => {
    const request = { fetchUserReq: { userId: plugin.retrieve('USERID') } }
    callBank('UserUpdateService', request, morvane.app.getNicknameCB, { async: true, paint: true })
  },
  getNicknameCB: (_callId, _interface, _status, _errors, body) => {
    const { nickname } = (body ?? {}) as { nickname?: ReplyText }
    if (nickname) gnickname = readText(nickname)
    else morvane.data.setElemValue('nickname', '')
  },
})

Object.defineProperty(globalThis, 'botURL', {
  configurable: true,
  get: () => `${neededSetting('HALVERNSITE')}/assistant`,
})

provide(morvane.app, {
  bot: () => openView(botURL, answeredBy('botSuccess', 'botFailure')),
  botSuccess: () => {},
  botFailure: () => {},

  launchNotifications: () => {
    if (morvane.util.getLayout(morvane.data.scrid) !== 'IB')
      document.getElementById('scr_UIUX_DashboardLanding_main')?.classList.remove('open-sidebar')
    toggleModal('notications_row_main_div')
    if (gOffline) return
    morvane.data.setElemValue('notification_text', literal('LIT_NoNotifications'))
    for (const row of document.querySelectorAll('.quickpayrow')) row.classList.add('dispnone')
  },

  invokeFloatingLabel: () => {
    const plain =
      ':not([type="radio" i], [type="checkbox" i], [type="range" i], [type="file" i], .pagination-input, .nofloat)'
    for (const input of document.querySelectorAll<HTMLInputElement>(
      `#scr_${CSS.escape(morvane.data.scrid)}_main input${plain}`,
    )) {
      if (input.closest('tr.viewhidden')) continue
      input.classList.add('floatinginput', 'noswipe')
      input.placeholder ||=
        input.closest('li')?.previousElementSibling?.querySelector('label')?.textContent?.trim() ?? ''
    }
  },

  initiateDialPad: (element) => {
    const number = element.textContent?.trim() ?? ''
    if (!/^(-|na|null)?$/i.test(number)) plugin.call(number)
  },
  getCoupon: () => {
    if (lmobile) morvane.util.launchScreen('UIUX_RechargeCoupons')
    else morvane.app.customScreenLaunch('', 'Front', 'UIUX_RechargeCoupons')
  },
})

const containersTheme = plugin.getCurrentTheme
provide(plugin, {
  getCurrentTheme: () => {
    const type = plugin.deviceType()
    const chosen =
      type === 'IOS'
        ? 'HalvernUIUX_Mobile'
        : type === 'ANDROID' && !morvane.app.retrieveContent('CustTheme')
          ? Android.getSettingsValue('THEME')
          : ''
    return chosen || plugin.retrieve('THEME') || containersTheme()
  },
})
