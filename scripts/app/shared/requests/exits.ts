import { backToServices } from '../service-menu/kit'
import type { OfAccount, RequestRules } from './contract'

type Exits = Pick<RequestRules<never, OfAccount>, 'module' | 'phoneMenu'>

/** Done, Cancel and every message that ends a request. */
export const leaveRequest = ({ module, phoneMenu }: Exits): void =>
  backToServices(module!, { onPhone: phoneMenu?.(), toSearch: false })

/** The phone's back key takes a microfinance customer to their own hub. */
export const menuOfBackKey = (): ScreenId | undefined =>
  gCustomerContext.is_mfi_customer ? 'UIUX_MFIServiceRequestMenu' : undefined
