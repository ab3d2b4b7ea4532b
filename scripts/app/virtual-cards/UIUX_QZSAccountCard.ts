/*
 * Shows the co-branded card in the place its brand names, loading through `carddetails`.
 */
import { screenOps } from '#morvane'
import { coBranded } from './brands'
import { backPressed, cardViewOps } from './card-view'

const ops = cardViewOps(coBranded, coBranded.places.card)

screenOps({ ...ops, load_UIUX_QZSAccountCard: ops.carddetails }, { window: { backPressed } })
