import { screenOps } from '#morvane'
import { takeOnly, typedIn } from '../shared/controls/parts'
import { type DormantEntry, dormantRules } from './rules/dormant-rules'
import { assistedOps } from './ops'
import { AssistedRequest } from './request'

let request: AssistedRequest<DormantEntry>
const shared = assistedOps(() => request)

const app = screenOps(
  {
    ...shared,
    load_UIUX_DormantAccountActivationRequest: (): void => void (request = new AssistedRequest(dormantRules)).open(),
    termspopDormant: (): void => void request.road.terms?.open(),
    termsOKDormant: (): void => request.road.terms?.agree(),
    termsCancelDormant: (): void => request.road.terms?.decline(),
    validReason: (field: HTMLTextAreaElement): void => takeOnly(field, 'A-Za-z0-9 '),
    submitconfirmation: (): void => void request.road.proceed({ reason: typedIn('accClosureReason') }),
    DromantAccActivationCancel: (): void => request.road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type DormantOps = typeof app
