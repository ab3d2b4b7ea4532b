/*
 * Joins the cash delivery page to a Doorstep visit that runs on the cashDelivery record. The
 * handlers shared with the other doorstep pages are spread in first, and the ones for the cheque
 * are added here.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { takeOnly } from '../shared/controls/parts'
import { Doorstep } from './doorstep/doorstep'
import { doorstepOps, limitLength, tellNote } from './doorstep/doorstep-ops'
import { cashDelivery } from './doorstep/doorstep-records'

let visit: Doorstep

const app = screenOps(
  {
    ...doorstepOps(() => visit),
    load_UIUX_DSBCashdelivery: (): void => void (visit = new Doorstep(cashDelivery)).open(),
    UIUX_DSBCashdelivery_Shown: tellNote,
    DSB_chequenolidation: (field: HTMLInputElement): void => {
      takeOnly(field, '0-9.')
      // The length is measured after takeOnly has dealt with the field, against the limit for
      // typed amounts.
      limitLength(field, cashDelivery.typing)
    },
    validatefield: (field: HTMLInputElement): void => visit.checkCheque(field),
    submitCashDelivery: (): void => void visit.submit(),
  },
  { window: { backPressed: backKey(() => visit.road.back()) } },
)
export type CashDeliveryOps = typeof app
