import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'

const backclickfunc = (): void => morvane.util.launchScreen('UIUX_LOGIN')

const app = screenOps({ backclickfunc }, { window: { backPressed: backKey(backclickfunc) } })
export type ViewDemoOps = typeof app
