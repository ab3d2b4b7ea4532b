/*
 * Tells the bank which language the customer reads, and settles which theme the page gets. Success
 * empties the `untoldLanguage` mark in the device's store; any other status leaves it there and
 * hands the errors to `signOutUnknown`.
 */
import './contract'
import { provide } from '#morvane'
import { callBank } from '../../bank/call-bank'
import { untoldLanguage } from './kit'
import { signOutUnknown } from '../../bank/unknown-user'

const { plugin } = morvane
const channels: Readonly<Record<string, string>> = { WEBCONTAINER: 'WEB', ANDROID: 'MBPAK', IOS: 'MBIOS' }

provide(morvane.app, {
  updateLanguagePref: () => {
    const type = plugin.deviceType()
    const request = {
      ucic: gCustomerContext.customerno,
      langpref: morvane.user.language,
      ApplicationSource: channels[type] ?? type,
    }
    callBank('LanguagePref', { updateLangPref: request }, morvane.app.LanguagePrefCB, { async: true })
  },
  LanguagePrefCB: (_callId, _interface, status, errors) => {
    if (status === 'success') plugin.store(untoldLanguage, '')
    else void signOutUnknown(errors)
  },
})

/**
 * Taken before `provide` puts the new `getCurrentTheme` in place; looked up later, the last
 * fallback would call itself.
 */
const containersTheme = plugin.getCurrentTheme
provide(plugin, {
  getCurrentTheme: () => {
    const type = plugin.deviceType()
    // On Android a stored `CustTheme` skips the device's setting, and the stored theme comes next.
    const chosen =
      type === 'IOS'
        ? 'HalvernUIUX_Mobile'
        : type === 'ANDROID' && !morvane.app.retrieveContent('CustTheme')
          ? Android.getSettingsValue('THEME')
          : ''
    return chosen || plugin.retrieve('THEME') || containersTheme()
  },
})
