/*
 * Binds the screen for changing a PIN to a CardService that works by changeRules. It has no
 * operations for an OTP, since the present PIN is part of the form itself.
 */
import { screenOps } from '#morvane'
import { CardService, serviceOps } from '../shared/cards/kit'
import { backKey } from '../shared/controls/back-key'
import { emptyForm, formOps, type PinEntry, readForm } from './form'
import { changePlaces as places } from './places'
import { changeRules, type PinOrder } from './rules'

let service: CardService<PinEntry, PinOrder>

const app = screenOps(
  {
    ...serviceOps(() => service),
    ...formOps(places),
    load_UIUX_ModifyPin: (): void => {
      morvane.app.getPreloginAppContext()
      // Each load starts with a new service, so no order from an earlier visit remains.
      service = new CardService(changeRules, () => emptyForm(places))
      service.open()
    },
    validatePin: (): void => void service.proceed(readForm(places)),
  },
  { window: { backPressed: backKey(() => service.back()) } },
)
export type ModifyPinOps = typeof app
