import { callHook } from '#morvane'
import { backKey } from '../shared/controls/back-key'

/** The device's back key: what stands above the home goes first, then the customer signs out. */
export const goBack = backKey(() => void callHook(gCustomerContext.customer_type === 'MFI' ? 'exit' : 'logOut_fn'))
