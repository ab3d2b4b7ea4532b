import { screenOps } from '#morvane'
import { type OfAccount, requestOps, RequestRoad } from '../shared/requests/kit'
import { blockRules } from './block-rules'

let road: RequestRoad<object, OfAccount>
const shared = requestOps(() => road)

/** Whoever does not know whether an account is blocked sees the state of each in their list. */
async function load(): Promise<void> {
  road = new RequestRoad(blockRules)
  if ((await road.open()) && road.comesToLook) road.accounts?.open()
}

const app = screenOps(
  {
    ...shared,
    load_UIUX_BlockAccount: (): void => void load(),
    termspopBlock: (): void => void road.terms?.open(),
    termsOKBlock: (): void => road.terms?.agree(),
    termsCancelBlock: (): void => road.terms?.decline(),
    submitBlockAccount: (): void => void road.proceed({}),
    closeUnblockAccount: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type BlockOps = typeof app
