import { stackPages } from '../animation/pages'

/**
 * While old and new content stand side by side, the ids of the old end in "_Dummy", so that every id means the new
 * page. A sub-screen gives up the classes by which a page's own areas are found.
 *
 * Without a transition the old page steps aside before anything is painted: marking and styling it once more would cost
 * as much as showing the new one. It comes back if the new page has to be waited for.
 */
let aside: { readonly slot: HTMLElement; readonly content: DocumentFragment } | undefined

export function bringBackOldPage(): void {
  if (!aside) return
  markOld(aside.content)
  aside.slot.append(aside.content)
  stackPages(aside.slot.id, loader.loaddiv)
  aside = undefined
}
export function dropOldPage(): void {
  aside = undefined
}
function stepAside(slot: HTMLElement): void {
  const content = document.createDocumentFragment()
  content.append(...slot.childNodes)
  aside = { slot, content }
}

/**
 * The browser styles the page when the element with the focus goes: that is free while nothing has changed yet. A
 * field keeps the focus until the new page is there, since the old one may have to stay.
 */
export function releaseFocus(leaving: Element | null): void {
  const focused = document.activeElement
  if (focused instanceof HTMLElement && leaving?.contains(focused) && !focused.matches('input, select, textarea'))
    focused.blur()
}

/** A field checks its entry when it loses the focus. Once its page has been left, that concerns nobody any more. */
export function leaveUnchecked(leaving: Element | null): void {
  const field = document.activeElement
  if (!(field instanceof HTMLElement) || !leaving?.contains(field)) return
  const unheard = new AbortController()
  const options = { capture: true, signal: unheard.signal }
  for (const type of ['change', 'blur'])
    window.addEventListener(type, (event) => event.stopImmediatePropagation(), options)
  field.blur()
  unheard.abort()
}

const tail = '_Dummy'
const areas = ['page-body', 'header', 'footer']

export const adjustPrevPage: MorvaneLoader['adjustPrevPage'] = (type, screen, _layout, target, animation) => {
  const transitions = morvane.animation
  transitions.newsidebarhidden = false
  if (type === 'PAGE') {
    const old = document.getElementById(loader.currdiv)!
    if (animation > 0) markOld(old)
    else stepAside(old)
    for (const root of document.getElementById(target)!.querySelectorAll('.rolepage.open-sidebar')) {
      root.classList.remove('open-sidebar')
      transitions.newsidebarhidden = true
    }
    return
  }
  if (animation > 0) {
    const host = target.slice(0, -'_mrv_1'.length)
    markOld(document.getElementById(target === `${host}_mrv_1` ? `${host}_mrv_2` : `${host}_mrv_1`))
  }
  const root = document.getElementById(`scr_${screen}_main`)
  const bodies = root?.querySelectorAll('.page-body') ?? []
  if (!root || !bodies.length) return
  for (const body of bodies) body.id = 'page-body_undefined'
  for (const area of areas) for (const element of root.querySelectorAll(`.${area}`)) element.classList.remove(area)
  root.classList.remove('rolepage')
}

function markOld(content: HTMLElement | DocumentFragment | null): void {
  if (!content) return
  for (const element of content.querySelectorAll('[id]')) if (!element.id.endsWith(tail)) element.id += tail
  const sidebar = content.querySelector<HTMLElement>(`#sidebar${tail}`)
  if (sidebar && morvane.animation.hidesidebar) sidebar.style.display = 'none'
}
