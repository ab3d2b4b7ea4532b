/*
 * Shows the recharge terms in a panel: each opening loads the text into `gRechargeTC` first and
 * then fills the panel from it.
 */
import './contract'
import { closePanel, openPanel, provide } from '#morvane'

provide(morvane.app, {
  loadRechargeTCData: () => {
    // Without a stored `termsConLang` the name is plain `rechargesTC`.
    gRechargeTC = (morvane.app.getJSONfileData(`rechargesTC${morvane.app.retrieveContent('termsConLang') ?? ''}`) ||
      '') as string
  },
  rechargeTC: () => {
    morvane.app.loadRechargeTCData()
    morvane.data.setElemValue('rechargeTC_modal', gRechargeTC)
    openPanel('rechargeTC_main_div')
  },
  rechargeOK: () => closePanel('rechargeTC_main_div'),
})
