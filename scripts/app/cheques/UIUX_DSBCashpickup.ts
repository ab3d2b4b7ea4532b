/*
 * Joins the cash pickup page to a Doorstep visit on the cashPickup record. Apart from loading, the
 * note and submitting, its handlers come from doorstepOps and reach the visit through a function.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { Doorstep } from './doorstep/doorstep'
import { doorstepOps, tellNote } from './doorstep/doorstep-ops'
import { cashPickup } from './doorstep/doorstep-records'

let visit: Doorstep

const app = screenOps(
  {
    ...doorstepOps(() => visit),
    load_UIUX_DSBCashpickup: (): void => void (visit = new Doorstep(cashPickup)).open(),
    UIUX_DSBCashpickup_Shown: tellNote,
    submitPickUp: (): void => void visit.submit(),
  },
  { window: { backPressed: backKey(() => visit.road.back()) } },
)
export type CashPickupOps = typeof app
