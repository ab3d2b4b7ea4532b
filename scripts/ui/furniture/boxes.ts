import { isHidden, onClick, show } from '../page'
import { makeButton } from '../press'
import { caption } from '../texts'
import { cover, uncover } from './cover'

/** Boxes with tools in their title: remove, reload, and one that folds the body away. */
const bodyOf = (box: Element): HTMLElement | null => box.querySelector(':scope > .cbox-body')
const isBox = (element: Element | null): boolean => element?.classList.contains('cbox') ?? false

export function listenForBoxes(): void {
  onClick('.cbox .tools > a.remove', (link) => {
    const box = link.closest('.cbox')!
    const hasNeighbour = isBox(box.previousElementSibling) || isBox(box.nextElementSibling)
    ;(hasNeighbour ? box : box.parentElement!).remove()
  })
  onClick('.cbox .tools > a.reload', (link) => {
    const body = bodyOf(link.closest('.cbox')!)
    if (!body) return
    cover(body)
    setTimeout(() => uncover(body), 1000)
  })
  onClick('.cbox .tools > a:is(.collapse, .expand)', (link) => {
    setFolded(link.closest('.cbox')!, link.classList.contains('collapse'))
    guiutils.readjustHeight()
  })
}

function setFolded(box: Element, folded: boolean): void {
  const body = bodyOf(box)
  if (body) show(body, !folded)
  tell(box)
}

/** The folding link says what the next press does, and assistive technology what is the case. */
function tell(box: Element): void {
  const body = bodyOf(box)
  const link = box.querySelector(':scope > * > .tools > a:is(.collapse, .expand)')
  if (!link || !body) return
  const folded = isHidden(body)
  link.classList.toggle('expand', folded)
  link.classList.toggle('collapse', !folded)
  link.setAttribute('aria-expanded', String(!folded))
}

const nameOf = (tool: Element): string =>
  caption(tool.matches('.remove') ? 'LIT_UI_REMOVE' : tool.matches('.reload') ? 'LIT_UI_RELOAD' : 'LIT_UI_DETAILS')

export function prepareBoxes(root: ParentNode): void {
  for (const box of root.querySelectorAll('.cbox')) {
    for (const link of box.querySelectorAll<HTMLElement>('.tools > a')) makeButton(link, nameOf(link))
    const body = bodyOf(box)
    if (body && isNew(body) && box.querySelector(':scope > * > .tools > a.expand')) show(body, false)
    tell(box)
  }
}

/** What the customer has opened or folded stays so when a part of the page is loaded later. */
const seen = new WeakSet<Element>()
const isNew = (body: Element): boolean => !seen.has(body) && Boolean(seen.add(body))

/** In an accordion every body starts closed, except those marked to start open. */
const started = new WeakSet<Element>()
export function prepareAccordions(root: ParentNode): void {
  const bodies = [...root.querySelectorAll('.accordion')].flatMap((accordion) => [
    ...accordion.querySelectorAll('.cbox-body, .expandview'),
  ])
  for (const body of bodies) {
    if (started.has(body)) continue
    started.add(body)
    show(body, body.classList.contains('expandview'))
    const box = body.closest('.cbox')
    if (box) tell(box)
  }
}
