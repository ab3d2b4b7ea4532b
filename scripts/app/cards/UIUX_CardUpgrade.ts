/*
 * Connects the card upgrade page to an UpgradeForm made afresh at each load. The handlers read the
 * form at the time of the press, so they must not run before load.
 */
import { signing } from '#core'
import { screenOps } from '#morvane'
import { serviceOps } from '../shared/cards/kit'
import { backKey } from '../shared/controls/back-key'
import { UpgradeForm } from './upgrade-form'

let form: UpgradeForm
/**
 * One way forward for three handler names; the form's result is not waited for.
 */
const proceed = (): void => void form.proceed()

const app = screenOps(
  {
    ...serviceOps(() => form.service),
    load_UIUX_CardUpgrade: (): void => {
      form = new UpgradeForm()
      form.service.open()
    },
    fetchGFSProduct: (): void => void form.load(),
    openVariants: (): void => form.variants.open(),
    setVariant: (row: HTMLElement): void => void form.variants.take(row),
    showDynamicChequeLeaves: (): void => form.showCharges(),
    CardupgradelistVal: proceed,
    sendmpin: proceed,
    sendfrs: proceed,
    validateOtp: signing.confirm,
    confirmMpin1: signing.confirm,
    resendotp: signing.resend,
  },
  { window: { backPressed: backKey(() => form.service.back()) } },
)
export type UpgradeOps = typeof app
