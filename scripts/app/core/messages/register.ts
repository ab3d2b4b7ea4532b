import './contract'
import { provide } from '#morvane'

provide(globalThis as unknown as PageGlobals, { MRVdisplayMessageCallBack: () => morvane.app.logoutDisplay() })
