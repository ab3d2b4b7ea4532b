import { screenOps } from '#morvane'
import { showDeposit } from './menu'

/** Its page also lists the script of the usual deposit menu, whose entries it has. */
screenOps({ load_UIUX_MFIDepositMenu: (): void => showDeposit('acctOpngDt') })
