import type { LoadType } from '../screen-data/contract'
import { bringBackOldPage, dropOldPage } from './old-page'

/** A screen that stands complete in its place and is yet to be shown. */
interface Complete {
  readonly type: LoadType
  readonly screen: string
  readonly layout: string
  readonly target: string
  readonly animation: number
}

/** Names no element: only a page has something to hide. */
const nothing = 'mrv_nothing'
let awaited: Complete | undefined

/** Charts get a moment to draw; then the screen is shown with or without them, once. */
export function showWhenDrawn(complete: Complete): void {
  if (morvane.chart.renderingcnount <= 0) {
    loader.normallaunch = true
    return reveal(complete)
  }
  awaited = complete
  loader.forloading = true
  bringBackOldPage()
  setTimeout(() => {
    if (awaited !== complete) return
    loader.forcelaunch = true
    reveal(complete)
  }, 10)
}

export function chartRendered(): void {
  morvane.chart.renderingcnount -= 1
  if (!awaited || morvane.chart.renderingcnount > 0) return
  loader.normallaunch = true
  reveal(awaited)
}

function reveal({ type, screen, layout, target, animation }: Complete): void {
  awaited = undefined
  loader.forloading = false
  dropOldPage()
  loader.showScreen(type, screen, layout, target, type === 'PAGE' ? loader.currdiv : nothing, animation)
}
