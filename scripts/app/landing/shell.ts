import { closePanel, isPanelOpen } from '#morvane'
import { literal } from '#core'

/** The landing's own parts: its side menu, its marks and its title. */
const landings = ['UIUX_DashboardLanding', 'UIUX_MFIDashboardLanding']
const landingRoot = (): HTMLElement | null => document.querySelector<HTMLElement>(landings.map((screen) => `#scr_${screen}_main`).join())

export const hideSideBar = (): void => landingRoot()?.classList.remove('open-sidebar')

/** The back key takes away what stands above the landing; false when nothing does. */
export function closeAboveLanding(): boolean {
  const root = landingRoot()
  const panel = [...(root?.querySelectorAll('.modalscreen') ?? [])].find(({ id }) => isPanelOpen(id))
  const isMenuOpen = root?.classList.contains('open-sidebar') ?? false
  if (panel) closePanel(panel.id)
  else hideSideBar()
  return panel !== undefined || isMenuOpen
}

/** Marks where the customer is, in one of the landing's menus. */
function markIn(items: string, chosen: string): void {
  for (const item of document.querySelectorAll(items)) {
    const isChosen = item.matches(chosen)
    item.classList.toggle('current', isChosen)
    if (isChosen) item.setAttribute('aria-current', 'page')
    else item.removeAttribute('aria-current')
  }
}
export const markTopMenu = (id: string): void => markIn('.menuActive', `#${id}`)

export type BottomPlace = 'homeBtn' | 'menuBtn' | 'transferbtn' | 'paymentBtn'
export const markBottomBar = (place?: BottomPlace): void => {
  for (const item of document.querySelectorAll('.bottombar > li')) item.classList.toggle('active', place !== undefined && item.classList.contains(place))
}

export const setTitle = (code: string): void => morvane.app.setElemValueUndefinedChecked('id_headerTitle', literal(code))

/** Search and notifications give way to what opens. */
export function closeOverlays(): void {
  for (const panel of ['searchRow_main_div', 'notications_row_main_div']) closePanel(panel)
}
