import { screenOps } from '#morvane'
import { microfinanceRequest } from './ops'
import { addressChange } from './requests'

const { load, ops } = microfinanceRequest(addressChange)

screenOps({ ...ops, load_UIUX_MFIAddressChange: load }, { window: { backPressed: ops.backPresssed_DIY } })
