import { screenOps } from '#morvane'
import { overdraftClosureRules } from './rules/account-rules'
import { assistedOps } from './ops'
import { AssistedRequest } from './request'

let request: AssistedRequest<object>
const shared = assistedOps(() => request)

const app = screenOps(
  {
    ...shared,
    load_UIUX_AssistedODAgainstFDClosure: (): void =>
      void (request = new AssistedRequest(overdraftClosureRules)).open(),
    termspopODAgainstFDC: (): void => void request.road.terms?.open(),
    termsOKODAgainstFDC: (): void => request.road.terms?.agree(),
    termsCancelODAgainstFDC: (): void => request.road.terms?.decline(),
    uploadDocument: (): void => void request.road.proceed({}),
    exit: (): void => request.road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type OverdraftClosureOps = typeof app
