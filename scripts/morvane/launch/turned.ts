/**
 * Opened anew in the other layout, a page would lose what the customer has typed, and put a first entry in place of
 * what they have chosen. One that they have begun to use stays as it is when the device is turned; the next page opens
 * the way the device is held.
 */
let keptPage: HTMLElement | null = null
let filledPage: HTMLElement | null = null
let waitingTurn: string | undefined

const pageOnDisplay = (): HTMLElement | null => document.getElementById(`scr_${morvane.data.scrid}_main`)

export function keepLayout(): void {
  keptPage = pageOnDisplay()
}
/** Whoever leaves this page loses what they have typed, ticked or chosen on it. */
export const isFilledIn = (): boolean => filledPage !== null && filledPage === pageOnDisplay()

export function takeWaitingTurn(): void {
  if (waitingTurn) morvane.data.orientation = waitingTurn
  waitingTurn = undefined
}

/** A part of the page before cannot hold a screen of the other layout: that opens as a page of its own. */
export function opensTurned(screen: ScreenId): boolean {
  const { data, util } = morvane
  if (!waitingTurn) return false
  const { orientation } = data
  data.orientation = waitingTurn
  const layout = util.getLayout(screen)
  data.orientation = orientation
  return Boolean(layout) && layout !== data.scrloid
}

export function onOrientationChange(orientation: string): void {
  const { data, util, server } = morvane
  const screen = data.scrid as ScreenId
  waitingTurn = orientation
  if (keptPage?.isConnected && keptPage === pageOnDisplay()) return
  takeWaitingTurn()
  if (!screen || server.serverCallCounter !== 0) return
  const layout = util.getLayout(screen)
  if (layout && layout !== data.scrloid) util.launch(screen)
}

/** What is typed, ticked or pressed on the page counts, and so does a deck of cards that is pushed to another one. */
const uses: Readonly<Record<string, string>> = {
  input: '*',
  change: '*',
  click: 'button, a, label, li, [role], [data-on-click]',
  touchmove: '.carousel',
  wheel: '.carousel',
  keydown: '.carousel',
}
/** A list to choose from and a calendar are opened by the button in their field. */
const entries: Readonly<Record<string, string>> = { input: '*', change: '*', click: '.field button' }
export function listenForUse(): void {
  for (const [type, place] of Object.entries(uses))
    window.addEventListener(
      type,
      ({ target, isTrusted }) => {
        if (!isTrusted || !(target instanceof Element) || !target.closest(place)) return
        if (!pageOnDisplay()?.contains(target)) return
        keepLayout()
        if (target.closest(entries[type] ?? 'none')) filledPage = pageOnDisplay()
      },
      { capture: true, passive: true },
    )
}
