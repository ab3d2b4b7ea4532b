/*
 * Provides app operations that connect screens, panels and loan requests, mostly through global
 * variables. One operation leaves a value or flag in a global, and another operation or the
 * launched screen picks it up. Callbacks that a screen may lack are called optionally, so their
 * absence is passed over.
 */
import './contract'
import { closePanel, openPanel, provide } from '#morvane'
import { messageText } from '../messages/kit'

globalThis.fromdashLanding = false
globalThis.ApplicationId = ''

provide(morvane.app, {
  loadOfflineData: () => {
    const { app } = morvane
    gOfflineContent = app.getJSONfileData('DEMO_DATA') || {}
    const customer = app.getJSONfileData('CONTEXT_DATA') as typeof gCustomerContext | false
    // Without a stored customer the present context stays as it is.
    if (customer) gCustomerContext = { ...customer, available: true }
  },
  getLastLoginTsCBDemo: (_callId, _interface, status, _errors, body) => {
    const { tbWexaLastLogin: logins = [] }: { tbWexaLastLogin?: readonly LastLogin[] } = body ?? {}
    // An empty list means a successful answer without logins; a failure leaves an empty record
    // instead.
    lastLoginDetails = status === 'success' ? logins : {}
  },

  loadRechargeTCData: () => {
    // The word "Hindi" asks for `rechargesTCHindi`, no word for `rechargesTC`; a missing text
    // becomes ''.
    gRechargeTC = (morvane.app.getJSONfileData(`rechargesTC${morvane.app.retrieveContent('termsConLang') ?? ''}`) || '') as string
  },
  rechargeTC: () => {
    morvane.app.loadRechargeTCData()
    morvane.data.setElemValue('rechargeTC_modal', gRechargeTC)
    openPanel('rechargeTC_main_div')
  },
  rechargeOK: () => closePanel('rechargeTC_main_div'),

  pmsbyDownload: () => {
    PMSBYDOWNFLAG = true
    // The number moves over before it is cleared, and both happen before the launch.
    PMSBYObj.ApplicationId = ApplicationId
    ApplicationId = ''
    if (lmobile) morvane.util.launchScreen('UIUX_PMSBYInsurance')
    else morvane.util.launchSubScreen('UIUX_PMSBYInsurance', 'subLaunchDiv_col_col_div')
  },
  pmsbyAlertOkay: () => closePanel('pmsbyAlert_main_div'),

  viewLOV: (loanAccount) => {
    morvane.app.startLoader()
    // `viewLOVCB` is looked up when the answer arrives, so the handler of that moment gets it.
    morvane.lov.prepareLOVrequestC('AssetTableView', (...answer) => morvane.app.viewLOVCB?.(...answer), loanAccount)
  },
  assetCC360Axtivities: () => {
    // The first flag that is set wins: with `forDashboardhome` and `fromdashLanding` both true,
    // only `subloadloan` runs.
    if (forDashboardhome) morvane.app.subloadloan?.()
    else if (fromSRmenu) morvane.app.showhideAssetService?.()
    else if (fromdashLanding) morvane.app.showhideAssetServiceHmenu?.()
  },

  closeDemographic: () => {
    morvane.app.updateDemographicStatus?.()
    morvane.util.displayMessage('BA_COM_INFO', messageText('MRV-Demo-Confirm'), () => morvane.app.closeDemographicPopup())
    document.getElementById('popup_content')?.classList.add('info')
  },
  closeDemographicPopup: () => {
    document.getElementById('generateMMID_main_div')?.remove()
    document.getElementById('body_wrapper_div')?.classList.remove('mmidshow')
  },

  getIdValue: (field) => {
    forgotPasswordID = field.id
  },
  populateDropDown: (value, text, selectId) => {
    const select = document.getElementById(selectId)
    // `Option` takes the caption first, then the value.
    if (select instanceof HTMLSelectElement) select.add(new Option(text, value))
  },
})
