import { screenOps } from '#morvane'
import { overdraftRules } from './rules/account-rules'
import { assistedOps } from './ops'
import { AssistedRequest } from './request'

let request: AssistedRequest<object>
const shared = assistedOps(() => request)

const app = screenOps(
  {
    ...shared,
    load_UIUX_Assisted_ODagainstFD: (): void => void (request = new AssistedRequest(overdraftRules)).open(),
    termspopODAgainstFD: (): void => void request.road.terms?.open(),
    termsOKODAgainstFD: (): void => request.road.terms?.agree(),
    termsCancelODAgainstFD: (): void => request.road.terms?.decline(),
    uploadDocument: (): void => void request.road.proceed({}),
    exit: (): void => request.road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type OverdraftOps = typeof app
