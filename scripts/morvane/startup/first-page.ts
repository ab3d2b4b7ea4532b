import { fetchFile } from '../general/files'
import { settingsPath } from '../general/paths'
import { guard } from '../names/guard'
import { listenForPageEvents } from '../names/page-events'
import { allowGlobals } from '../names/call-reader'
import { sealCoreNames } from '../names/registry'
import { probeAhead } from '../server/probe'
import { startUpStep } from './failure'

/** What the first page does once its document is there. */
export function start(): void {
  allowGlobals(['toggleModal', 'toggleLov', 'backPressed', 'fnCloseWebView'])
  listenForPageEvents()
  window.addEventListener('load', () => loader.scrSize())
  window.addEventListener('resize', () => loader.scrSize())
  // Read ahead: start-up would stand still until the settings are here.
  const settings = fetchFile(settingsPath)
  document.addEventListener('DOMContentLoaded', () => {
    guard('Page transitions', () => globalThis.initAnimations?.())
    void settings.then(() => startUpStep(() => loader.loaded()))
  })
}

export function loaded(): void {
  morvane.data.scrdefpath = '../screens/definitions'
  morvane.data.projdefpath = '../screens/appconfig'
  morvane.plugin.initializeStorage()
  probeAhead()
}

/** Start-up ends here: the names that stand now are the core's. The container chooses the first screen. */
export function launch(): void {
  const { morvane, loader, guiutils, uibase } = globalThis
  sealCoreNames([
    ...Object.values(morvane).filter((space) => typeof space === 'object'),
    loader,
    guiutils,
    uibase,
    globalThis,
  ])
  Android.loadFirstPage()
}
