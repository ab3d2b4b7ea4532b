import { isFree } from '#core'
import { closePicker } from './picker'

/** The device's back key closes what stands above the page as its own control does, else it leaves. */
export const backKey = (leave: () => void) => (): void => {
  if (!isFree() || closePicker()) return
  const closing = '.modalscreen.open .modaltoggle, .driver-popover-close-btn'
  const close = [...document.querySelectorAll<HTMLElement>(closing)].at(-1)
  if (close) close.click()
  else if (document.querySelector('.rolepage.open-sidebar')) globalThis.hideSideBar?.()
  else leave()
}
