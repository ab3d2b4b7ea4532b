/*
 * Shows the instant brand's card, with `carddetails` doubling as the screen's load handler.
 */
import { screenOps } from '#morvane'
import { instant } from './brands'
import { backPressed, cardViewOps } from './card-view'

const ops = cardViewOps(instant, 'grid_row_12_main_div')

screenOps({ ...ops, load_UIUX_PlimsyAccountCard: ops.carddetails }, { window: { backPressed } })
