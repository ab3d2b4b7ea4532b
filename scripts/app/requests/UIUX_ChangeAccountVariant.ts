import { screenOps } from '#morvane'
import { requestOps, RequestRoad } from '../shared/requests/kit'
import { VariantForm } from './variant-form'
import { type VariantEntry, type VariantOrder, variantRules } from './variant-rules'

let road: RequestRoad<VariantEntry, VariantOrder>
let form: VariantForm
const shared = requestOps(() => road)

const app = screenOps(
  {
    ...shared,
    load_UIUX_ChangeAccountVariant: (): void => {
      form = new VariantForm()
      road = new RequestRoad(variantRules, (account) => form.follow(account))
      void road.open()
    },
    populateFutureProdList: (): void => form.openProducts(),
    onClickFutureProdList: (row: HTMLElement): void => void form.products.take(row),
    askForProducts: (): void => form.askAgain(),
    SocForMB: (): void => form.openCharges(),
    termspopCAV: (): void => void road.terms?.open(),
    termsOKCAV: (): void => road.terms?.agree(),
    termsCancelCAV: (): void => road.terms?.decline(),
    proceedforOTP: (): void => void road.proceed(form.entry),
    cancelCAV: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type VariantOps = typeof app
