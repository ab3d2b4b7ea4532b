import { closeAbove, mayGoBack } from '#core'
import { closePicker } from './picker'

/** The device's back key closes what stands above the page as its own control does, else it leaves. */
export const backKey = (leave: () => void) => (): void => {
  if (!mayGoBack() || closePicker() || closeAbove()) return
  if (document.querySelector('.rolepage.open-sidebar')) globalThis.hideSideBar?.()
  else leave()
}
