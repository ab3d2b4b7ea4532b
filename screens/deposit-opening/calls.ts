/*
 * Shares one typed `on` between the parts of the deposit screen.
 */
import { calls } from '#page'
import type { OpeningOps } from '../../scripts/app/deposit-opening/UIUX_OpenNewDeposit'

export const on = calls<OpeningOps>()
