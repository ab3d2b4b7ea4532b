import { screenOps } from '#morvane'
import { microfinanceRequest } from './ops'
import { newProduct } from './requests'

const { load, ops } = microfinanceRequest(newProduct)

screenOps({ ...ops, load_UIUX_MFINewProductRequest: load }, { window: { backPressed: ops.backPresssed_DIY } })
