import { isNoMobile, refuse, setText } from '#core'
import { screenOps } from '#morvane'
import { typedIn } from '../shared/controls/parts'
import { shownMobile } from '../shared/details/mobile'
import { markProblems } from '../shared/orders/notice'
import { type MobileEntry, numberProblems, mobileRules } from './rules/mobile-rules'
import { assistedOps } from './ops'
import { AssistedRequest } from './request'

let request: AssistedRequest<MobileEntry>
const shared = assistedOps(() => request)

const typed = (): string => typedIn('new_mobileNo')

const app = screenOps(
  {
    ...shared,
    load_UIUX_AssistedUpdateMobileNUm: (): void => {
      setText('gucic', gCustomerContext.customerno)
      setText('gmobile', shownMobile(gCustomerContext.mobile))
      void (request = new AssistedRequest(mobileRules)).open()
    },
    termspopMobile: (): void => void request.road.terms?.open(),
    termsOKMobile: (): void => request.road.terms?.agree(),
    termsCancelMobile: (): void => request.road.terms?.decline(),
    validateMobile: (): void => {
      if (!isNoMobile(typed())) void markProblems(numberProblems(typed()))
    },
    countryNumberVal: ({ value }: HTMLInputElement): void => {
      if (!/^[\d+|[]{0,5}[7-9]\d{9}$/.test(value)) void refuse('POPMSG_ID_177')
    },
    submitconfirmation: (): void => void request.road.proceed({ number: typed(), registered: gCustomerContext.mobile }),
    exit: (): void => request.road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type MobileOps = typeof app
