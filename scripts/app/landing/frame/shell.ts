import { closePanel } from '#morvane'
import type { BottomPlace } from '../../shared/menus/contract'

/** What the landing shares with the phone's other menus: the side menu, the marks. */
export const hideSideBar = (): void =>
  document.querySelector('.rolepage.open-sidebar')?.classList.remove('open-sidebar')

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

export const markBottomBar = (place?: BottomPlace): void => {
  for (const item of document.querySelectorAll('.bottombar > li')) {
    const isChosen = place !== undefined && item.classList.contains(place)
    item.classList.toggle('active', isChosen)
    if (isChosen) item.firstElementChild?.setAttribute('aria-current', 'page')
    else item.firstElementChild?.removeAttribute('aria-current')
  }
}

/** Search and notifications give way to what opens. */
export function closeOverlays(): void {
  for (const panel of ['searchRow_main_div', 'notications_row_main_div']) closePanel(panel)
}
