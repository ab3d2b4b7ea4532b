/*
 * Binds the screen for setting a new PIN to a CardService that works by setRules. Loading the
 * screen makes a new service, and the buttons then read the form and pass the entry to it, or go
 * straight to signing.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { CardService, serviceOps } from '../shared/cards/kit'
import { backKey } from '../shared/controls/back-key'
import { emptyForm, formOps, type PinEntry, readForm } from './form'
import { setPlaces as places } from './places'
import { type PinOrder, setRules } from './rules'

/**
 * Unset until the screen loads, so the operations below get functions that look it up when called.
 */
let service: CardService<PinEntry, PinOrder>

/**
 * Reads the fields at the moment of the press; several buttons share it.
 */
const validatePin = (): void => void service.proceed(readForm(places))

const app = screenOps(
  {
    ...serviceOps(() => service),
    ...formOps(places),
    load_UIUX_InstantPin: (): void => {
      morvane.app.getPreloginAppContext()
      service = new CardService(setRules, () => emptyForm(places))
      service.open()
    },
    sendOtp: validatePin,
    sendmpin: validatePin,
    sendfrs: validatePin,
    validateOtp: signing.confirm,
    confirmMpin1: signing.confirm,
    changePin: signing.resend,
  },
  { window: { backPressed: backKey(() => service.back()) } },
)
export type InstantPinOps = typeof app
