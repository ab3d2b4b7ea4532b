import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { PaymentHistory } from './payment-history'

let history: PaymentHistory
const back = (): void => history.back()
const search = (): void => void history.search()

const app = screenOps(
  {
    load_UIUX_PaymentHistory: (): void => {
      history = new PaymentHistory()
    },
    UIUX_PaymentHistory_Shown: (): void => history.settle(),
    paymentHistory: search,
    viewpaymenthistoryMb: search,
    paymentHistoryBack: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type PaymentHistoryOps = typeof app
