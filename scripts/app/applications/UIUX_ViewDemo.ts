import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { backToStart } from '../shared/menus/way-back'

const app = screenOps({ backclickfunc: backToStart }, { window: { backPressed: backKey(backToStart) } })
export type ViewDemoOps = typeof app
