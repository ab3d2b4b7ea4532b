import './contract'
import { guard } from '../names/guard'
import { provide } from '../names/provide'
import { getHTMLFileName, getLayout, getLayoutMapping } from './layout'

const actualAnimationVal = (animation: number | string | undefined): number => Number(animation) || 0

/** Finds the screen's layout and hands it to the loader; a screen without one stays closed. */
function open(screen: ScreenId, load: (layout: string) => void): void {
  const { data, util } = morvane
  const layout = util.getLayout(screen)
  data.prevscrid = data.scrid || screen
  if (layout) guard(`Launch of ${screen}`, () => load(layout))
  else util.displayMessage('E-001')
}

provide(morvane.util, {
  launchScreen: (screen, animation) => open(screen, (layout) => loader.loadScreen(screen, layout, actualAnimationVal(animation))),
  launchSubScreen: (screen, element, animation) =>
    open(screen, (layout) => loader.loadSubScreen(screen, layout, element, actualAnimationVal(animation))),
  launchCallForm: (screen, element) => open(screen, (layout) => loader.loadCallForm(screen, layout, element, 0)),
  launch: (screen) => morvane.util.launchScreen(screen),
  actualAnimationVal,
  getLayoutMapping,
  getLayout,
  getHTMLFileName,
  getScreenWidth: () => screen.width,
  getScreenHeight: () => screen.height,
  show: (element) => document.getElementById(element)?.classList.remove('dispnone'),
  hide: (element) => document.getElementById(element)?.classList.add('dispnone'),
})
