/*
 * Binds the handlers of the screen to one Upkeep, made when the screen loads. Amending and closing
 * take the same road, a summary first and then a confirmation, and the word 'amend' or 'close'
 * tells the two apart.
 */
import { signing } from '#core'
import { provide, screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { leaveForHub } from '../shared/payees/kit'
import { Upkeep } from './upkeep'

let form: Upkeep
const back = (): void => form.back()

provide(halvern.app, {
  ACSIConfirmupdate: () => void form.summarise('amend'),
  ACSIcancel: () => void form.summarise('close'),
  ACSIinfoCB: () => form.leave(),
})

const app = screenOps(
  {
    // Loading has to come first: the other handlers that use `form` find nothing in it until this
    // has run.
    load_UIUX_AmendCloseSI: (): void => void (form = new Upkeep()),
    UIUX_AmendCloseSI_Shown: (): void => form.shown(),
    openPayList: (): void => form.frequency.open(),
    dropPayChoose: (row: HTMLElement): void => void form.frequency.take(row),
    editpriorityvalue: (field: HTMLInputElement): void => void form.checkPriority(field),
    editSI: (): void => form.edit(),
    OtpScreen: (): void => void form.confirm('amend'),
    validateOTP: signing.confirm,
    regenerateOTP: signing.resend,
    otpcancel: signing.giveUp,
    confirmCloseSI: (): void => void form.confirm('close'),
    stepBack: back,
    backClickEvent: (): void => leaveForHub('ViewSI'),
  },
  { window: { backPressed: backKey(back) } },
)
export type AmendCloseSIOps = typeof app
