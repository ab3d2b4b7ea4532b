/*
 * Connects the menu of cheque services: the load removes rows that lead nowhere, and a tapped row
 * is found by its id in the cheque group. The page's back button and the phone's share one way
 * out.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToServices, serviceGroups, serviceMenu } from '../shared/service-menu/kit'
import { dropEmptyMenus, MenuRows } from './rows'

const rows = new MenuRows(serviceGroups.cheque)
const back = (): void => backToServices('Cheque', { onPhone: serviceMenu() })

const app = screenOps(
  {
    load_UIUX_ChequeServicesMenu: dropEmptyMenus,
    selectChequeReqMenu: (row: HTMLElement): void => void rows.choose(row),
    ...rows.launchers(),
    backPresssed: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type ChequeMenuOps = typeof app
