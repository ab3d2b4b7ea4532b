import { askHook, callHook } from '../../names/guard'
import type { Privileges } from './contract'

export function allows(privileges: Privileges, id: string, kind: string): boolean {
  if (kind !== 'screens' && kind !== 'controls') return true
  const mode = String(privileges[`${kind}alwdordisalowd`])
  const isListed = privileges[kind].includes('*') || privileges[kind].includes(id)
  return mode === '0' ? !isListed : mode === '1' ? isListed : true
}

export function applyPreviliges(): void {
  const { data, util } = morvane
  if (askHook('preapplyPreviliges') && data.previliges.controls.length) {
    for (const element of document.querySelectorAll<HTMLElement>('[mrvcontrolid]:not([mrvcontrolid=""])')) {
      if (!util.accessControl(element.getAttribute('mrvcontrolid')!)) util.blockControl(element)
    }
  }
  callHook('postapplyPreviliges')
}

const hide = (element: Element): void => element.classList.add('dispnone')
const isHidden = (element: Element | null): boolean => !element || element.classList.contains('dispnone')
const isLocked = (element: Element): boolean => element.matches(':disabled, [readonly], div, li, span')

export function blockControl(element: HTMLElement): void {
  if (element.parentElement?.classList.contains('tabs')) {
    hide(element)
    if (isHidden(element.previousElementSibling)) element.nextElementSibling?.classList.add('current')
  } else if (element.classList.contains('tabcontent')) {
    hide(element)
    element.classList.remove('visible')
    element.nextElementSibling?.classList.add('visible')
  } else if (isLocked(element)) {
    hide(element)
  } else {
    element.setAttribute('disabled', 'disabled')
    element.style.pointerEvents = 'none'
    // A link knows no "disabled": the keyboard must not reach it either.
    if (!(element instanceof HTMLAnchorElement)) return
    element.tabIndex = -1
    element.setAttribute('aria-disabled', 'true')
  }
}
