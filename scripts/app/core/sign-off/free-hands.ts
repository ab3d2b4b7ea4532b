import { signing } from './in-progress'

/** A message, a panel, the menu or a wait has the customer to itself. */
export const isPageFree = (): boolean =>
  !document.querySelector('dialog[open], .modalscreen.open, .open-sidebar, #mrvloader:not(.dispnone)')

const pause = 300
/**
 * For what takes the page away without being asked, or lies down over it: it waits until nothing is open and nothing is
 * being signed, and is dropped with its place.
 */
export function onceHandsAreFree(place: Element, go: () => void): void {
  if (!place.isConnected) return
  if (isPageFree() && !signing.isGoingOn()) go()
  else setTimeout(() => onceHandsAreFree(place, go), pause)
}
