import { screenOps } from '#morvane'
import { microfinanceRequest } from './ops'
import { grievance } from './requests'

const { load, ops } = microfinanceRequest(grievance)

screenOps({ ...ops, load_UIUX_MFIRaiseGrievance: load }, { window: { backPressed: ops.backPresssed_DIY } })
