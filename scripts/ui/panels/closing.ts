import { makeButton } from '../press'
import { caption } from '../texts'
import { closePanel, topPanel } from './panels'

/**
 * Escape does what the panel's close link does, so that the steps which the page ties to the link run too. A panel
 * without a link can only be left by its own buttons. Without a panel Escape closes a menu that lies over the page.
 */
export function listenForEscape(): void {
  document.addEventListener('keydown', (event) => {
    if (event.key !== 'Escape' || event.defaultPrevented || document.querySelector('dialog[open]')) return
    const panel = topPanel()
    const link = panel
      ? closeLinks(panel).find((link) => link.getClientRects().length)
      : document.querySelector<HTMLElement>('.open-sidebar [data-toggle]')
    if (!link) return
    event.preventDefault()
    link.click()
    if (!panel) link.focus()
  })
}

const prepared = new WeakSet<Element>()

/** Sets up the close links of the panels below an element. */
export function preparePanels(root: ParentNode): void {
  for (const overlay of root.querySelectorAll<HTMLElement>('.modalscreen')) {
    if (prepared.has(overlay)) continue
    prepared.add(overlay)
    overlay.addEventListener('click', closeByLink)
    if (overlay.matches('.of-entries')) overlay.addEventListener('click', closeByChoice, { capture: true })
    nameCloseLinks(overlay)
    for (const content of overlay.querySelectorAll('.dialogqelt'))
      content.addEventListener('click', (event) => event.stopPropagation())
  }
}

export function nameCloseLinks(overlay: Element): void {
  for (const link of closeLinks(overlay)) makeButton(link, caption('LIT_UI_CLOSE'))
}

/** Whether a press leaves a sign-off: at the panel's cross, or beside its window, unless the panel stays open. */
export function isWayOut({ target }: Event): boolean {
  const pressed = target as Element
  if (pressed.closest('.modaltoggle, .closeClass')) return true
  return !pressed.closest('.modalwindow, .stays-open')
}

const closeLinks = (overlay: Element): HTMLElement[] =>
  [...overlay.querySelectorAll<HTMLElement>('.modaltoggle')].filter((link) => link.closest('.modalscreen') === overlay)

/** A menu makes room before its entry opens anything: a screen behind it would be out of reach. */
function closeByChoice(this: HTMLElement, event: Event): void {
  if ((event.target as Element).closest('button')) closePanel(this.id)
}

/** Listens at the overlay, after whatever the page does at the link itself. */
function closeByLink(this: HTMLElement, event: Event): void {
  const link = (event.target as Element).closest('.modaltoggle')
  if (!link || link.closest('.modalscreen') !== this) return
  event.preventDefault()
  closePanel(this.id)
}
