/*
 * Supplies the handlers that the recovery screens share and passes them on to the current
 * recovery, its terms or the common field helpers.
 */
import { correct, signing } from '#core'
import { provide } from '#morvane'
import { backKey, type Terms } from '../shared/controls/kit'
import { takeDigits } from '../shared/controls/parts'
import { askForCaptcha } from '../shared/credentials/captcha'
import { refuseNonDigits } from '../shared/credentials/kit'
import type { Recovery } from './recovery'

type Step = () => void
type Typing = (field: HTMLInputElement) => void
export type RecoveryOps = Record<'termsconditions' | 'generateCaptcha' | 'refreshCredentials', Step> &
  Record<'backclickfunc' | 'done', Step> &
  Record<'validateno' | 'mpinvalidate' | 'digitsTyped' | 'userIdTyped', Typing>

/** The names that all three recovery screens have. Two of them stand in the group `ba`. */
export function recoveryOps(recovery: () => Recovery, terms: () => Terms): RecoveryOps {
  provide(morvane.app.ba, { confirm: signing.confirm, setPassword: () => void recovery().setPassword() })
  return {
    validateno: refuseNonDigits,
    mpinvalidate: refuseNonDigits,
    digitsTyped: takeDigits,
    // Takes out blanks wherever they stand: "ab c" becomes "abc".
    userIdTyped: (field) => correct(field, (text) => text.replace(/\s/g, '')),
    termsconditions: () => void terms().open(),
    generateCaptcha: () => askForCaptcha(),
    refreshCredentials: () => recovery().secret.startAnew(),
    backclickfunc: () => void recovery().back(),
    done: () => void recovery().done(),
  }
}

/**
 * The back key takes the same step as `backclickfunc`, and looks up the recovery when pressed.
 */
export const backKeyOf = (recovery: () => Recovery): { window: Partial<PageGlobals> } => ({
  window: { backPressed: backKey(() => void recovery().back()) },
})
