import { replaceContent, soughtOrder, takeContent } from '#core'
import { leaveForHub } from '../shared/payees/kit'
import { backToSearch } from '../shared/service-menu/kit'
import type { TransferType } from './contract'

interface Place {
  readonly account: string
  readonly type: TransferType
}

/** The list opens where the customer finds the instruction that they come from. */
export function openInstructions(from?: Place): void {
  replaceContent('SI_LISTED', from ? JSON.stringify(from) : '')
  if (lmobile) morvane.util.launchScreen('UIUX_ViewSI')
  else morvane.app.customScreenLaunch('Transfers', 'Front', 'UIUX_ViewSI')
}

export function comingFrom(): Place | undefined {
  const from = takeContent('SI_LISTED')
  const { account, list } = soughtOrder('UIUX_ViewSI') ?? {}
  if (account && list) return { account, type: list as TransferType }
  return from ? (JSON.parse(from) as Place) : undefined
}

/** The web has no menu of standing instructions: its hub marks the entry that the customer comes back from. */
export function leaveForMenu(module: 'CreateSI' | 'ViewSI'): void {
  if (lmobile) return morvane.util.launchScreen('UIUX_SIMenu')
  if (module === 'CreateSI' && gmenu === 'search') backToSearch()
  else leaveForHub(module)
}
