import { backToServices } from '../service-menu/kit'
import type { OfAccount, RequestRules } from './contract'

type Exits = Pick<RequestRules<never, OfAccount>, 'module' | 'phoneMenu'>

/** Done, Cancel and every message that ends a request. */
export const leaveRequest = ({ module, phoneMenu }: Exits): void =>
  backToServices(module!, { onPhone: phoneMenu?.(), toSearch: false })
