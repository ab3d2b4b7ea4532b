interface LaunchOps {
  /** Opens a screen as a page, with the transition of that code. */
  launchScreen: (screen: ScreenId, animation?: number | string, unused?: string) => void
  /** Opens a screen inside an element of the current page. */
  launchSubScreen: (screen: ScreenId, element: string, animation?: number | string) => void
  /** Opens a screen inside the current one, whose data it shares. */
  launchCallForm: (screen: ScreenId, element: string) => void
  launch: (screen: ScreenId) => void
  actualAnimationVal: (animation: number | string | undefined) => number
  getLayoutMapping: () => void
  getLayout: (screen: string) => string | null
  getHTMLFileName: (screen: string, layout: string) => string
  getScreenWidth: () => number
  getScreenHeight: () => number
  show: (element: string) => void
  hide: (element: string) => void
}
declare global {
  interface MorvaneUtil extends LaunchOps {}
}
export {}
