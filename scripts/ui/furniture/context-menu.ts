import { makeButton } from '../press'
import { placeAt } from './placing'

/**
 * Context menus: an element opens the panel that its definition names, by click, right click or key. Any other click,
 * and Escape, closes it.
 */
interface Menu {
  readonly panel: string
  readonly rightOnly: boolean
}
const menus = new WeakMap<Element, Menu>()
let open: { panel: HTMLElement; opener: HTMLElement } | undefined

export function bindContextMenu(
  element: HTMLElement,
  panel: string,
  { rightOnly = false }: { rightOnly?: boolean } = {},
): void {
  const menu = document.getElementById(panel)
  if (!menu) throw new Error(`There is no context menu ${panel} for #${element.id}`)
  menu.classList.add('contextmenu')
  if (!rightOnly && !element.matches('input, textarea')) makeButton(element)
  element.setAttribute('aria-haspopup', 'true')
  if (!menus.has(element)) for (const type of ['click', 'contextmenu']) element.addEventListener(type, answer)
  menus.set(element, { panel, rightOnly })
}

function answer(event: Event): void {
  const opener = event.currentTarget as HTMLElement
  const { panel, rightOnly } = menus.get(opener)!
  if (rightOnly && event.type === 'click') return
  event.preventDefault()
  const menu = document.getElementById(panel)
  if (!menu) return
  close()
  open = { panel: menu, opener }
  menu.classList.add('open')
  guiutils.handleContextMenu(panel, event as MouseEvent)
  menu.tabIndex = -1
  menu.focus({ preventScroll: true })
}

export const placeContextMenu = (panel: string, event: MouseEvent): void => {
  const menu = document.getElementById(panel)
  if (menu) placeAt(menu, pointOf(event))
}

/** A key press has no place of its own: the menu then opens below its element. */
function pointOf(event: MouseEvent): { pageX: number; pageY: number } {
  if (event.detail || event.type === 'contextmenu' || !(event.currentTarget instanceof Element)) return event
  const { left, bottom } = event.currentTarget.getBoundingClientRect()
  return { pageX: left + window.scrollX, pageY: bottom + window.scrollY }
}

function close(): void {
  open?.panel.classList.remove('open')
  open = undefined
}

export function listenForContextMenus(): void {
  document.addEventListener('click', close, { capture: true })
  document.addEventListener(
    'keydown',
    (event) => {
      if (event.key !== 'Escape' || !open) return
      event.preventDefault()
      const { opener } = open
      close()
      opener.focus()
    },
    { capture: true },
  )
}
