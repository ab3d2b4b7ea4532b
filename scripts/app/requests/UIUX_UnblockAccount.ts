import { screenOps } from '#morvane'
import { type OfAccount, requestOps, RequestRoad } from '../shared/requests/kit'
import { unblockRules } from './unblock-rules'

let road: RequestRoad<object, OfAccount>
const shared = requestOps(() => road)

const app = screenOps(
  {
    ...shared,
    load_UIUX_UnblockAccount: (): void => void (road = new RequestRoad(unblockRules)).open(),
    termspopUnblock: (): void => void road.terms?.open(),
    termsOKUnblock: (): void => road.terms?.agree(),
    termsCancelUnblock: (): void => road.terms?.decline(),
    proceedforOTP: (): void => void road.proceed({}),
    UnblockAccCancel: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type UnblockOps = typeof app
