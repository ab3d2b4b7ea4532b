import { screenOps } from '#morvane'
import { requestOps, RequestRoad } from '../shared/requests/kit'
import { InterestForm } from './interest-form'
import { type InterestEntry, type InterestOrder, interestRules } from './interest-rules'

let road: RequestRoad<InterestEntry, InterestOrder>
let form: InterestForm
const shared = requestOps(() => road)

const app = screenOps(
  {
    ...shared,
    load_UIUX_InterestCertificate: (): void => {
      form = new InterestForm()
      road = new RequestRoad(interestRules)
      void road.open()
    },
    populateYearList: (): void => form.years.open(),
    clickYearList: (row: HTMLElement): void => form.takeYear(row),
    termspopIC: (): void => void road.terms?.open(),
    termsOKIC: (): void => road.terms?.agree(),
    termsCancelIC: (): void => road.terms?.decline(),
    submitForm: (): void => void road.proceed(form.read()),
    closeForm15G15HSubmission: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type InterestOps = typeof app
