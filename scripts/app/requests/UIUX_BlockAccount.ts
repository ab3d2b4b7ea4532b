import { screenOps } from '#morvane'
import { type OfAccount, requestOps, RequestRoad } from '../shared/requests/kit'
import { blockRules } from './block-rules'

let road: RequestRoad<object, OfAccount>
const shared = requestOps(() => road)

const app = screenOps(
  {
    ...shared,
    load_UIUX_BlockAccount: (): void => void (road = new RequestRoad(blockRules)).open(),
    termspopBlock: (): void => void road.terms?.open(),
    termsOKBlock: (): void => road.terms?.agree(),
    termsCancelBlock: (): void => road.terms?.decline(),
    submitBlockAccount: (): void => void road.proceed({}),
    closeUnblockAccount: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type BlockOps = typeof app
