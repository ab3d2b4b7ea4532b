/*
 * Joins the cheque pickup page to a Doorstep visit on the chequePickup record, and adds a check of
 * the number of cheques while it is typed.
 */
import { correct, refuseEntry } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { takeDigits } from '../shared/controls/parts'
import { Doorstep } from './doorstep/doorstep'
import { doorstepOps, limitLength, tellNote } from './doorstep/doorstep-ops'
import { chequePickup } from './doorstep/doorstep-records'

let visit: Doorstep

const app = screenOps(
  {
    ...doorstepOps(() => visit),
    load_UIUX_DSBChequePickUp: (): void => void (visit = new Doorstep(chequePickup)).open(),
    UIUX_DSBChequePickUp_Shown: tellNote,
    NoofChequeValidation: (field: HTMLInputElement): void => {
      takeDigits(field)
      // Leading zeros go, but a last digit stays: "007" becomes "7" and "000" becomes "0". Without
      // this step "000" would slip past the comparison with "0" below.
      correct(field, (text) => text.replace(/^0+(?=\d)/, ''))
      if (field.value === '0') void refuseEntry(field, 'POPMSG_ID_191')
      limitLength(field, { most: 3, text: 'POPMSG_ID_191' })
    },
    submitPickUp: (): void => void visit.submit(),
  },
  { window: { backPressed: backKey(() => visit.road.back()) } },
)
export type ChequePickupOps = typeof app
