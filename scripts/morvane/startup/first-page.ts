import { guard } from '../names/guard'
import { listenForPageEvents } from '../names/page-events'
import { allowGlobals } from '../names/call-reader'
import { sealCoreNames } from '../names/registry'

/** What the first page does once its document is there. */
export function start(): void {
  allowGlobals(['toggleModal', 'toggleLov', 'backPressed', 'fnCloseWebView'])
  listenForPageEvents()
  window.addEventListener('load', () => loader.scrSize())
  window.addEventListener('resize', () => loader.scrSize())
  document.addEventListener('DOMContentLoaded', () => {
    guard('Page transitions', () => globalThis.initAnimations?.())
    if (!guard('Start-up', () => (loader.loaded(), true))) showStartUpFailure()
  })
}

export function loaded(): void {
  morvane.data.scrdefpath = '../screens/definitions'
  morvane.data.projdefpath = '../screens/appconfig'
  morvane.plugin.initializeStorage()
}

/** Start-up ends here: the names that stand now are the core's. The container chooses the first screen. */
export function launch(): void {
  const { morvane, loader, guiutils, uibase } = globalThis
  sealCoreNames([...Object.values(morvane).filter((space) => typeof space === 'object'), loader, guiutils, uibase, globalThis])
  Android.loadFirstPage()
}

/** No catalogue may be there yet, so these words are fixed. */
function showStartUpFailure(): void {
  const notice = document.createElement('div')
  notice.className = 'start-failure'
  notice.setAttribute('role', 'alert')
  const words = document.createElement('p')
  words.textContent = 'The app could not be started. Check your connection and try again.'
  const retry = document.createElement('button')
  retry.type = 'button'
  retry.textContent = 'Try again'
  retry.addEventListener('click', () => location.reload())
  notice.append(words, retry)
  document.body.append(notice)
}
