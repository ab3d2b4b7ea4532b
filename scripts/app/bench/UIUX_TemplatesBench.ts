import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'

/** The developers' bench of saved templates. Its buttons call the framework themselves. */
screenOps({}, { window: { backPressed: backKey(() => morvane.util.launchScreen('UIUX_Fragments')) } })
