import { screenOps } from '#morvane'
import { signatureRules } from './rules/account-rules'
import { assistedOps } from './ops'
import { AssistedRequest } from './request'

let request: AssistedRequest<object>
const shared = assistedOps(() => request)

const app = screenOps(
  {
    ...shared,
    load_UIUX_Assisted_SignatureChangeRequest: (): void => void (request = new AssistedRequest(signatureRules)).open(),
    termspopSigReq: (): void => void request.road.terms?.open(),
    termsOKSigReq: (): void => request.road.terms?.agree(),
    termsCancelSigReq: (): void => request.road.terms?.decline(),
    uploadDocument: (): void => void request.road.proceed({}),
    exit: (): void => request.road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type SignatureOps = typeof app
