import { isFree } from '#core'
import { callHook } from '#morvane'
import { closePicker } from './picker'

/** The device's back key closes what stands above the page as its own control does, else it leaves. */
export const backKey = (leave: () => void) => (): void => {
  if (!isFree() || closePicker()) return
  const close = [...document.querySelectorAll<HTMLElement>('.modalscreen.open .modaltoggle')].at(-1)
  if (close) close.click()
  else leave()
}

/** The same for a menu, above which the landing's side menu or search may stand. */
export const menuBackKey = (leave: () => void): { window: Partial<PageGlobals> } => ({
  window: {
    backPressed: () => {
      if (isFree() && !callHook('closeAboveLanding')) backKey(leave)()
    },
  },
})
