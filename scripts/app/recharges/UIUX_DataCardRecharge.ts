import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { RechargeForm, rechargeOps } from './form'
import { dataCard } from './kinds'

let form: RechargeForm
const back = (): void => form.back()
const proceed = (): void => void form.proceed()
const confirm = (): void => void form.payment.confirm()

const app = screenOps(
  {
    ...rechargeOps(() => form),
    load_UIUX_DataCardRecharge: (): void => {
      form = new RechargeForm(dataCard)
    },
    keepDigits: (field: HTMLInputElement): void => {
      if (/\D/.test(field.value)) field.value = field.value.replace(/\D/g, '')
    },
    callPlan: (): void => form.browsePlans(),
    fnClickPay: proceed,
    fnClickConfirm: confirm,
    validatereq: confirm,
    sendfrs: confirm,
    DCCancelMain: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type DataCardRechargeOps = typeof app
