interface LaunchOps {
  /** Opens a screen as a page, with the transition of that code. */
  launchScreen: (screen: ScreenId, animation?: number | string) => void
  /** Opens a screen inside an element of the current page. */
  launchSubScreen: (screen: ScreenId, element: string, animation?: number | string) => void
  /** Opens a screen inside the current one, whose data it shares. */
  launchCallForm: (screen: ScreenId, element: string) => void
  launch: (screen: ScreenId) => void
  actualAnimationVal: (animation: number | string | undefined) => number
  /** Notes in the audit log how long a screen took to start. */
  callScreenAudit: (type: 'PAGE' | 'DIV', screen: string) => void
  /** The device was turned: the screen opens again where it has another layout, with what was typed. */
  onOrientationChange: (orientation: string) => void
}
interface LayoutOps {
  getLayoutMapping: () => void
  getLayout: (screen: string) => string | null
  getHTMLFileName: (screen: string, layout: string) => string
  /** The text of the screen's page, or false after a message that it cannot be opened. */
  checkScreen: (screen: ScreenId) => string | false
  getScreenWidth: () => number
  getScreenHeight: () => number
  show: (element: string) => void
  hide: (element: string) => void
}
declare global {
  interface MorvaneUtil extends LaunchOps, LayoutOps {}
}
export {}
