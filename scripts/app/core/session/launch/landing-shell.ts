import { opensTurned, whenLeft } from '#morvane'
import { gated } from './minor-gate'

/** The landing gives a sub-screen its place: on the web its own parts step back while the screen is open. */
export const slot = 'subLaunchDiv_col_col_div'
const row = 'subLaunchDiv_row_main_div'
/** The landing's row holds the slot, and must keep it: whoever names the row means the slot. */
export const placeFor = (place: string): string => (place === row ? slot : place)
const parts = ['header', 'grid_row_5_main_div', 'fgp_container_form_2_main', 'footer']

/** The landing's own parts: a screen in the slot may have a header and a footer of the same ids. */
function shellParts(): Element[] {
  const place = document.getElementById(slot)
  return parts.flatMap((id) => [...document.querySelectorAll(`#${id}`)]).filter((part) => !place?.contains(part))
}

function stepBack(isBack: boolean): void {
  for (const part of shellParts()) part.classList.toggle('dispnonecustom', isBack)
  document.getElementById(row)?.classList.toggle('subscreen', isBack)
}

export const customScreenLaunch: MorvaneApp['customScreenLaunch'] = (module, direction, screen) => {
  if (lmobile) return openOnPhone(screen)
  if (direction === 'Front') return gated(screen, () => morvane.util.launchScreen(screen)) ? undefined : false
  if (direction !== 'Back') return
  // Whoever is refused stays where they are, with the title and the way back of the service that is open.
  if (module !== 'DebitSub' && !morvane.app.access_restriction_minoraccnt(screen)) return false
  whenLeft(document.getElementById(slot) ?? document.body, () => goBack(module, screen))
}

function openOnPhone(screen: ScreenId): void {
  const opened = gated(screen, () => morvane.util.launchSubScreen(screen, slot))
  if (opened) for (const body of document.querySelectorAll('.db-pagebody')) body.classList.add('pagebodysub')
}

/** Whether the site's landing is on display and can hold the screen: on a turned device that has another layout. */
export const isLandingAround = (screen: ScreenId): boolean =>
  !lmobile && document.getElementById(slot) !== null && morvane.util.getLayout(screen) === 'IB' && !opensTurned(screen)

/** The landing makes room when the screen has arrived: one that cannot be read leaves it as it was. */
let arrival: MutationObserver | undefined
export function stepBackFor(screen: ScreenId): void {
  arrival?.disconnect()
  const place = document.getElementById(slot)
  if (!place) return
  arrival = new MutationObserver(() => {
    if (!place.querySelector(`#scr_${screen}_main`)) return
    arrival?.disconnect()
    stepBack(true)
    loader.scrSize()
  })
  arrival.observe(place, { childList: true })
}

function goBack(module: string, screen: ScreenId): void {
  arrival?.disconnect()
  stepBack(false)
  document.body.classList.remove('pri')
  if (module === 'DebitSub') return
  if (module === 'ProfileSettings') return morvane.app.common_launchscreen(screen)
  if (module === 'NPS') gBack = 'SearchNPS'
  morvane.app.common_launchsubscreen(screen, slot)
}
