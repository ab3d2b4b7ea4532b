/*
 * Connects the menu of positive pay, which can be used in two ways: by row, where `MenuRows` looks
 * up the id, or by number through `openService`. Both draw on the same group, so they offer the
 * same entries.
 */
import { releaseBusy } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToServices, openService, serviceGroups } from '../shared/service-menu/kit'
import { MenuRows } from './rows'

const { positivePay } = serviceGroups
const rows = new MenuRows(positivePay)
const back = (): void => backToServices('Cheque')

const app = screenOps(
  {
    load_UIUX_PositivePayMenu: releaseBusy,
    selectPositivePayMenu: (row: HTMLElement): void => void rows.choose(row),
    clickPositivePayMenu: (number: string): void => openService(positivePay, number),
    backPresssed: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type PositivePayMenuOps = typeof app
