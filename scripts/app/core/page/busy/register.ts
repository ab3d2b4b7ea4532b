/*
 * Ties the busy overlay to the app's request hooks and to the watch over long waits. App
 * operations set the two flags first and then call the loader, whose wrapped methods restart or
 * end the watch.
 */
import './contract'
import { callHook, provide } from '#morvane'
import { watchWait } from './slow'

/**
 * Taken before the wrappers replace them; looked up later, each wrapper would call itself.
 */
const { startLoader, stopLoader } = loader
provide(loader, {
  startLoader: () => {
    startLoader()
    watchWait()
  },
  stopLoader: () => {
    stopLoader()
    watchWait()
  },
})

provide(morvane.app, {
  startLoader: () => {
    pAsyncLoader = true
    ploader = false
    loader.startLoader()
  },
  stopLoader: () => {
    ploader = true
    pAsyncLoader = false
    loader.stopLoader()
  },
  preStartLoader: () => pAsyncLoader,
  preStopLoader: () => ploader,
  preRequestCall: () => morvane.app.qxstartLoader(),
  qxstartLoader: () => loader.startLoader(),
  qxstopLoader: () => loader.stopLoader(),
  postRequestCallSuccess: () => morvane.app.qxstopLoader(),
  postRequestCallFailure: () => morvane.app.qxstopLoader(),
  handlerFailed: () => {
    // Without a hold nobody is waiting; nor is anybody on a page that is going away.
    if (ploader || glogoutRefresh) return
    morvane.util.displayMessage('STEP_BROKE_OFF')
    callHook('waitBrokeOff')
  },
})
// A rejected promise that nobody handles counts as a failed handler, too.
window.addEventListener('unhandledrejection', () => morvane.app.handlerFailed())
