/*
 * Puts the launching of screens on `morvane.util` and starts listening for use of the page as it
 * loads. The page, sub screen and call form launches pass through `open`, which looks up the
 * layout and then calls the loader's matching load. Pages and parts of pages keep their start
 * times under separate keys, which the audit reads after the load.
 */
import './contract'
import { guard } from '../names/guard'
import { provide } from '../names/provide'
import { tellNotOpened } from '../startup/failure'
import { checkScreen, getHTMLFileName, getLayout, getLayoutMapping } from './layout'
import { listenForUse, onOrientationChange, opensTurned, takeWaitingTurn } from './turned'

/** The way back is the way forward, turned round. */
const back = 2

/**
 * 'Back' gives 2 and '3' gives 3; undefined or a text that is no number gives 0.
 */
function actualAnimationVal(animation: number | string | undefined): number {
  return animation === 'Back' ? back : Number(animation) || 0
}

/** Finds the screen's layout and hands it to the loader; a screen without one stays closed. */
function open(screen: ScreenId, type: 'PAGE' | 'DIV', load: (layout: string) => void): void {
  const { data, util } = morvane
  // Comes before `getLayout`, which reads the orientation that this sets.
  if (type === 'PAGE') takeWaitingTurn()
  const layout = util.getLayout(screen)
  // On the first launch there is no current screen, so the screen counts as its own predecessor.
  data.prevscrid = data.scrid || screen
  if (!layout) return tellNotOpened('E-001')
  // A load that throws skips the audit entry, as both are in one step.
  guard(`Launch of ${screen}`, () => {
    load(layout)
    util.callScreenAudit(type, screen)
  })
}

function callScreenAudit(type: 'PAGE' | 'DIV', screen: string): void {
  const { plugin, server } = morvane
  const key = type === 'DIV' ? 'SCREEN' : 'MAINSCREEN'
  const start = plugin.retrieve(key)
  if (!start) return
  server.auditLog(key, start, plugin.sysDateTime(), screen, '', '', '', '')
  // Emptied so that one start is not logged twice.
  plugin.store(key, '')
}

listenForUse()

provide(morvane.util, {
  launchScreen: (screen, animation) =>
    open(screen, 'PAGE', (layout) => loader.loadScreen(screen, layout, morvane.util.actualAnimationVal(animation))),
  launchSubScreen: (screen, element, animation) => {
    // Opens as a whole page here, so `element` and `animation` are not used.
    if (opensTurned(screen)) return morvane.util.launch(screen)
    open(screen, 'DIV', (layout) =>
      loader.loadSubScreen(screen, layout, element, morvane.util.actualAnimationVal(animation)),
    )
  },
  launchCallForm: (screen, element) => open(screen, 'DIV', (layout) => loader.loadCallForm(screen, layout, element, 0)),
  launch: (screen) => morvane.util.launchScreen(screen),
  actualAnimationVal,
  callScreenAudit,
  onOrientationChange,
  getLayoutMapping,
  getLayout,
  getHTMLFileName,
  checkScreen,
  // `screen` is the browser's own object here, not a screen of the app.
  getScreenWidth: () => screen.width,
  getScreenHeight: () => screen.height,
  show: (element) => document.getElementById(element)?.classList.remove('dispnone'),
  hide: (element) => document.getElementById(element)?.classList.add('dispnone'),
})
