import { setText } from '#core'
import { screenOps } from '#morvane'
import { takeOnly } from '../shared/controls/parts'
import { requestOps, RequestRoad } from '../shared/requests/kit'
import { type PanEntry, type PanOrder, panRules } from './pan-rules'

let road: RequestRoad<PanEntry, PanOrder>
const shared = requestOps(() => road)

const app = screenOps(
  {
    ...shared,
    load_UIUX_UpdatePAN: (): void => {
      setText('UCIC', gCustomerContext.customerno)
      road = new RequestRoad(panRules)
      void road.open()
    },
    numericpan: (field: HTMLInputElement): void => takeOnly(field, 'A-Za-z0-9'),
    termspopPAN: (): void => void road.terms?.open(),
    termsOKPAN: (): void => road.terms?.agree(),
    termsCancelPAN: (): void => road.terms?.decline(),
    proceedPan: (): void => void road.proceed({ pan: morvane.data.getElemValue('panno') }),
    closeUpdatePan: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type PanOps = typeof app
