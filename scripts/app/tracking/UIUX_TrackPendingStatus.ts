import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { OneCase } from './one-case'

let oneCase: OneCase
const back = (): void => morvane.util.launchScreen('UIUX_LOGIN')

const app = screenOps(
  {
    load_UIUX_TrackPendingStatus: (): void => void (oneCase = new OneCase()),
    launchListOfSR: (): void => void oneCase.find(),
    backclickfunc: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type TrackCaseOps = typeof app
