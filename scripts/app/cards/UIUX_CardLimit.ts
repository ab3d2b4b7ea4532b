/*
 * Connects the card limit page to a LimitForm, which holds the page's state and its service. Load
 * must run first, since the other handlers reach through the form that it makes.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { serviceOps } from '../shared/cards/kit'
import { backKey } from '../shared/controls/back-key'
import { leaveHub } from './hub-exits'
import { LimitForm } from './limit-form'

let form: LimitForm

const app = screenOps(
  {
    ...serviceOps(() => form.service),
    load_UIUX_CardLimit: (): void => {
      form = new LimitForm()
      form.service.open()
    },
    // On the web, a page reached from the search goes out the way the hub does; otherwise the
    // service decides.
    cancel: (): void => (!lmobile && gmenu === 'search' ? leaveHub() : form.service.leave()),
    dcnochange: (): void => void form.load(),
    IntVal: (): void => form.chooseAbroad(),
    ChangeSelection: (): void => form.followChannels(),
    updateCardDos: (): void => form.proceed(),
    updateCardDosFRS: (): void => form.proceed(),
    validateCardOTP: signing.confirm,
    confirmMpin: signing.confirm,
    CardOtpRegen: signing.resend,
  },
  { window: { backPressed: backKey(() => form.service.back()) } },
)
export type LimitOps = typeof app
