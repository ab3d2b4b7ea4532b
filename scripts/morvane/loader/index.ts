/*
 * Gives the loader its state and the steps that turn a requested screen into the one on display. A
 * load runs initForScreen and adjustPrevPage, then loadCompleted, which goes through screenLoaded
 * and on to showScreen. That hands over to the animation, and pagesAnimated or subScreenAnimated
 * does the closing work. Pages alternate between two slots, loaddiv and currdiv, so flipDivs has
 * to run once for each page shown.
 */
import './contract'
import { screenArrives } from '../../ui/arrival/arrival'
import { askHook, callHook, guard } from '../names/guard'
import { provide } from '../names/provide'
import { build, whenBuilt } from './building'
import { fetchAhead, load, loadCompleted, pageFitted } from './load'
import { adjustPrevPage } from './old-page'
import { downloadOps } from './over-the-air'
import { chartRendered } from './reveal'

const { data, util, animation, chart } = morvane
// showWhenDrawn holds a complete screen back while this count is above 0, until a 10 ms timer ends
// the wait; chartRendered lowers it by one.
provide(chart, { renderingcnount: 0 })
provide(util, downloadOps)
globalThis.lmobile = false
globalThis.FC_Rendered = chartRendered

/** Empties what was replaced and tells the new screen that it can be seen. */
function shown(screen: string, hidden: string): void {
  build(() => {
    document.getElementById(hidden)?.replaceChildren()
    callHook(`${screen}_Shown`)
    loader.scrSize()
  })
}

/** What is fitted again whenever the page was shown, resized or changed. */
const fitting: readonly [what: string, step: () => unknown][] = [
  ['Page height', () => guiutils.readjustHeight()],
  ['Equal slides', () => guiutils.carouselSize()],
  ['Styled fields', () => guiutils.uniformLaf()],
  ['Equal columns', () => guiutils.equalizeColumns()],
  ['Table widths', () => util.resizeTables()],
  ['Carousels', () => guiutils.initCarousels()],
  ['Draggable boxes', () => guiutils.initDraggables()],
]
function fit(): void {
  // Skipped, not put off, while an animation runs; shown asks for it again through scrSize.
  if (!animation.isanimating) for (const [what, step] of fitting) guard(what, step)
}

provide(loader, {
  type: 'PAGE',
  launchid: 0,
  forloading: false,
  forcelaunch: false,
  normallaunch: false,
  loaddiv: 'page_1',
  currdiv: 'page_2',
  scrid: null,
  scrloid: null,
  div: null,
  animation: 0,
  jsfiles: [],

  load,
  fetchAhead,
  loadScreen: (screen, layout, code) => loader.load('PAGE', screen, layout, loader.loaddiv, code),
  loadSubScreen: (screen, layout, element, code) => loader.load('SUBSCREEN', screen, layout, element, code),
  loadCallForm: (screen, layout, element, code) => loader.load('CALLFORM', screen, layout, element, code),

  initForScreen: (type, screen, layout) => {
    Object.assign(data, { scrid: screen, scrloid: layout, scrdiv: `scr_${screen}_main` })
    // A call form keeps these three as they stand; any other type starts with them empty.
    if (type !== 'CALLFORM') Object.assign(data, { scrdata: {}, scrresp: {}, scrdatabackup: {} })
    chart.renderingcnount = 0
    Object.assign(loader, { forloading: false, forcelaunch: false, normallaunch: false, launchid: loader.launchid + 1 })
  },
  adjustPrevPage,
  loadCompleted,
  screenLoaded: (type, screen, layout) => {
    // A hook called here may launch another page; loadCompleted notices it by comparing newestPage
    // before and after, and holds this one back.
    callHook(`preLoad_${screen}`)
    guard(`Definition of ${screen}`, () => data.loadScreenDetails(screen, layout, type))
    callHook(`load_${screen}`)
    if (data.defaultauth === 'Y') util.applyPreviliges()
    guard('Kept data', () => util.loadOfflineData())
    guard('Widgets', () => uibase.init())
  },
  showScreen: (type, screen, _layout, show, hide, code) => {
    loader.stopLoader()
    // The slots change places in this call: the one to hide goes first.
    if (type === 'PAGE') animation.animateTwoPages(screen, hide, show, code)
    else animation.animateSubScreenLoading(screen, show, code, type)
  },
  pagesAnimated: (screen, _shownSlot, hidden) => {
    window.scrollTo(0, 0)
    // After page_1 has been shown, currdiv becomes page_1 and loaddiv page_2. Without this the
    // next page would be put into the slot on display.
    loader.flipDivs()
    shown(screen, hidden)
    whenBuilt(pageFitted)
    screenArrives(screen)
  },
  subScreenAnimated: (type, screen, _shownElement, hidden) => {
    // The new screen's heading would lie above the window, where the old one was scrolled.
    if (type === 'SUBSCREEN') window.scrollTo(0, 0)
    shown(screen, hidden)
    if (type === 'SUBSCREEN') screenArrives(screen)
  },
  flipDivs: () => {
    ;[loader.loaddiv, loader.currdiv] = [loader.currdiv, loader.loaddiv]
  },

  startLoader: () => {
    if (askHook('preStartLoader'))
      document.getElementById('mrvloader')?.classList.remove('dispnone', 'viewhidden', 'loaderdisplay')
  },
  stopLoader: () => {
    if (askHook('preStopLoader')) document.getElementById('mrvloader')?.classList.add('dispnone', 'loaderdisplay')
  },
  scrSize: () => whenBuilt(fit),
  closeCalendar: () => {},
})
