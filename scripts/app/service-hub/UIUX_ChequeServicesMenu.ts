import { screenOps } from '#morvane'
import { backToServices, serviceGroups, serviceMenu } from '../shared/service-menu/kit'
import { backKeyOf, dropEmptyMenus, MenuRows } from './rows'

const rows = new MenuRows(serviceGroups.cheque)
const back = (): void => backToServices('Cheque', { onPhone: serviceMenu() })

const app = screenOps(
  {
    load_UIUX_ChequeServicesMenu: dropEmptyMenus,
    selectChequeReqMenu: (row: HTMLElement): void => void rows.choose(row),
    ...rows.launchers(),
    backPresssed: back,
  },
  backKeyOf(back),
)
export type ChequeMenuOps = typeof app
