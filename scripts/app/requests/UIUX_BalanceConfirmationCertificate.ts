import { bankTime, setText } from '#core'
import { screenOps, writeDay } from '#morvane'
import { type OfAccount, requestOps, RequestRoad } from '../shared/requests/kit'
import { balanceRules } from './balance-rules'

let road: RequestRoad<object, OfAccount>
const shared = requestOps(() => road)

const app = screenOps(
  {
    ...shared,
    load_UIUX_BalanceConfirmationCertificate: (): void => {
      setText('BalCerDate', writeDay(bankTime()))
      road = new RequestRoad(balanceRules)
      void road.open()
    },
    downloadPdfBCC: (): void => void road.proceed({}),
    cancelBCC: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type BalanceOps = typeof app
