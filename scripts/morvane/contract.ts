/**
 * The public names of the framework. Pages, the container, server data and other screens call them by name.
 * Each family of operations joins its namespace from the contract beside its code:
 *
 *     declare global { interface MorvaneUtil extends LaunchOps {} }
 */
declare global {
  /** A screen, as its pages and its unit are named. */
  type ScreenId = `UIUX_${string}`
  type LayoutCode = 'IB' | 'MB'

  interface Morvane {
    readonly ver: string
    readonly data: MorvaneData
    readonly user: MorvaneUser
    readonly server: MorvaneServer
    readonly plugin: MorvanePlugin
    readonly util: MorvaneUtil
    readonly val: MorvaneVal
    /** Hooks and operations of the bank app. */
    readonly app: MorvaneApp
    readonly lov: MorvaneLov
    readonly animation: MorvaneAnimation
    readonly chart: MorvaneChart
    readonly guage: MorvaneGuage
    readonly offline: MorvaneOffline
    readonly wf: MorvaneWorkflow
    readonly iso: MorvaneIso
    readonly template: MorvaneTemplate
    readonly def: object
    readonly ext: object
    readonly keyValuePair: object
  }
  interface MorvaneData {}
  interface MorvaneUser {}
  interface MorvaneServer {}
  interface MorvanePlugin {}
  interface MorvaneUtil {}
  interface MorvaneVal {}
  interface MorvaneApp {}
  interface MorvaneLov {}
  interface MorvaneAnimation {}
  interface MorvaneChart {}
  interface MorvaneGuage {}
  interface MorvaneOffline {}
  interface MorvaneWorkflow {}
  interface MorvaneIso {}
  interface MorvaneTemplate {}
  /** Set-up of a page's widgets, and the helpers that screens call on them. */
  interface GuiUtils {}
  interface UiBase {}
  /** The loader of pages, sub-screens and call forms. */
  interface MorvaneLoader {}
  /** Operations that are called by their bare name. */
  interface PageGlobals {
    morvane: Morvane
    loader: MorvaneLoader
    guiutils: GuiUtils
    uibase: UiBase
  }

  var morvane: Morvane
  var loader: MorvaneLoader
  var guiutils: GuiUtils
  var uibase: UiBase
}
export {}
