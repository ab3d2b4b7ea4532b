import { mailAddress, setText } from '#core'
import { screenOps } from '#morvane'
import { typedIn } from '../shared/controls/parts'
import type { EmailEntry } from '../shared/details/email'
import { keepRoute } from '../shared/details/route'
import { emailRules } from './rules/email-rules'
import { assistedOps } from './ops'
import { AssistedRequest } from './request'

let request: AssistedRequest<EmailEntry>
const shared = assistedOps(() => request)

const app = screenOps(
  {
    ...shared,
    load_UIUX_AssistedUpdateEmailID: (): void => {
      setText('gucic', gCustomerContext.customerno)
      setText('gemail', mailAddress())
      void (request = new AssistedRequest(emailRules)).open()
    },
    termspopEmail: (): void => void request.road.terms?.open(),
    termsOKEmail: (): void => request.road.terms?.agree(),
    termsCancelEmail: (): void => request.road.terms?.decline(),
    chooseRoute: (): void => void keepRoute('Two', 'BA-COM-INFO', 'LIT_Assisted_Diy_msg'),
    validateScreen: (): void => void request.road.proceed({ address: typedIn('nemail'), registered: mailAddress() }),
    uploadDocument: (): void => void request.handIn(),
    closeUpdateEmail: (): void => request.road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type EmailOps = typeof app
