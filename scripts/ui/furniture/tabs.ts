import { onClick, show } from '../page'

/** Tab strips: `ul.tabs` with one `current` item, and the panes in the same order below the enclosing `tabsection`. */
const controlOf = (item: Element): HTMLElement => item.querySelector('a, button') ?? (item as HTMLElement)
const itemsOf = (strip: Element): Element[] =>
  [...strip.children].filter((item) => !item.matches('.dispnone, .dispnonecustom, .viewhidden'))
const panesOf = (strip: Element): Element[] => [
  ...(strip.closest('.tabsection')?.querySelectorAll(':scope > .tabcontent') ?? []),
]

export function listenForTabs(): void {
  onClick('ul.tabs > li', (item) => {
    if (item.classList.contains('current')) return
    for (const other of item.parentElement!.children) other.classList.toggle('current', other === item)
    tell(item.parentElement!)
    const at = [...item.parentElement!.children].indexOf(item)
    panesOf(item.parentElement!).forEach((pane, index) => show(pane, index === at))
    loader.scrSize()
  })
  document.addEventListener('keydown', (event) => {
    const item = event.target instanceof Element && event.target.closest('ul.tabs > li')
    const next = item && neighbour(item, event.key)
    if (!next) return
    event.preventDefault()
    controlOf(next).click()
    controlOf(next).focus()
  })
}

function neighbour(item: Element, key: string): Element | undefined {
  const items = itemsOf(item.parentElement!)
  const at = items.indexOf(item)
  const places: Record<string, number> = { ArrowRight: at + 1, ArrowLeft: at - 1, Home: 0, End: items.length - 1 }
  return key in places ? items.at(places[key]! % items.length) : undefined
}

export function prepareTabs(root: ParentNode): void {
  for (const strip of root.querySelectorAll('ul.tabs')) {
    strip.setAttribute('role', 'tablist')
    const panes = panesOf(strip)
    const hasCurrent = strip.querySelector(':scope > .current') !== null
    ;[...strip.children].forEach((item, at) => {
      const control = controlOf(item)
      if (control !== item) item.setAttribute('role', 'presentation')
      control.setAttribute('role', 'tab')
      const pane = panes[at]
      if (!pane) return
      pane.setAttribute('role', 'tabpanel')
      if (hasCurrent) show(pane, item.classList.contains('current'))
      if (control.id) pane.setAttribute('aria-labelledby', control.id)
    })
    tell(strip)
  }
}

/** One tab is in the order of the Tab key; arrows reach the others. */
function tell(strip: Element): void {
  for (const item of strip.children) {
    const isCurrent = item.classList.contains('current')
    controlOf(item).setAttribute('aria-selected', String(isCurrent))
    controlOf(item).tabIndex = isCurrent ? 0 : -1
  }
}
