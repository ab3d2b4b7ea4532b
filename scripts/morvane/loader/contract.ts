import type { LoadType } from '../screen-data/contract'

/** The load that is being shown, as other code knows it. */
interface LoaderState {
  type: LoadType
  launchid: number
  forloading: boolean
  forcelaunch: boolean
  normallaunch: boolean
  /** The page slot that takes the next page, and the one that shows the current page. */
  loaddiv: string
  currdiv: string
  scrid: string | null
  scrloid: string | null
  div: string | null
  animation: number
  jsfiles: readonly string[]
}

interface LoadOps {
  loadScreen: (screen: string, layout: string, animation: number) => void
  loadSubScreen: (screen: string, layout: string, element: string, animation: number) => void
  loadCallForm: (screen: string, layout: string, element: string, animation: number) => void
  load: (type: LoadType, screen: string, layout: string, element: string, animation: number) => void
  /** Fetches in the background what these screens need, so that they open at once. */
  fetchAhead: (...screens: readonly ScreenId[]) => Promise<unknown>
}

/** The steps of a load, in their order. The bank's core replaces some of them. */
interface LoadSteps {
  initForScreen: (type: LoadType, screen: string, layout: string) => void
  /** Once for each page file: does to the kept markup what is the same for all of its visits. */
  preparePage: (markup: ParentNode) => void
  adjustPrevPage: (type: LoadType, screen: string, layout: string, target: string, animation: number) => void
  loadCompleted: () => void
  screenLoaded: (type: LoadType, screen: string, layout: string) => void
  showScreen: (type: LoadType, screen: string, layout: string, show: string, hide: string, animation: number) => void
  pagesAnimated: (screen: string, shown: string, hidden: string) => void
  subScreenAnimated: (type: LoadType, screen: string, shown: string, hidden: string) => void
  flipDivs: () => void
}

interface PageOps {
  startLoader: () => void
  stopLoader: () => void
  /** Fits the page after it was shown, resized or changed. */
  scrSize: () => void
  closeCalendar: () => void
}

declare global {
  interface MorvaneLoader extends LoaderState, LoadOps, LoadSteps, PageOps {}
  interface MorvaneApp {
    preStartLoader?: () => unknown
    preStopLoader?: () => unknown
    /** The page that was to come cannot be read: the one on display goes on. */
    pageNotOpened?: () => unknown
  }
  interface MorvaneChart {
    renderingcnount: number
  }
  interface PageGlobals {
    FC_Rendered: (chart: string) => void
  }
  /** True while the phone layout is on display. */
  var lmobile: boolean
  var FC_Rendered: PageGlobals['FC_Rendered']
  /** Page scripts are built as a call of this: the loader keeps the script and runs it at every visit. */
  var morvaneUnit: (script: () => void) => void
}
