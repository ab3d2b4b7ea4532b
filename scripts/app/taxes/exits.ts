import { neededSetting, openInBrowser } from '#core'
import { backToHub, type HubModule, openPayments } from '../shared/payments/kit'

/** The phone has a menu for GST; the web's hub opens its group of it. */
export function backToGst(module: HubModule): void {
  if (lmobile) openPayments('UIUX_GSTMenu')
  else backToHub(module)
}

export const needHelp = (): void => void openInBrowser(neededSetting('GSTHELPSITE'))
