/** What no page may show. All run in the page. */

/** Words that were meant for the program, not for the customer. */
export function rawWords(words: string): string[] {
  const raw = /<#>|\[object |\b(undefined|null|NaN)\b|\b[A-Z]{2,}[A-Z\d]*_\w+|\b(MRV|BA|FT)-[A-Z]\S*|No lit code/g
  const typed = [...document.querySelectorAll<HTMLInputElement>('input, textarea')]
    .filter((field) => field.checkVisibility())
    .map(({ value, placeholder }) => `${value} ${placeholder}`)
  return [document.title, words, ...typed].join('\n').match(raw) ?? []
}

/** Whoever has signed in to the site has its menu and the way out beside every page, or the button that shows them. */
export function frameLacks(): string[] {
  // Where the phone has no page of its own it shows the site's, without that frame.
  if (morvane.plugin.deviceType() !== 'WEBCONTAINER' || !gCustomerContext.customerno) return []
  const isInReach = (place: string): boolean =>
    [...document.querySelectorAll(place)].some((part) => part.checkVisibility({ visibilityProperty: true }))
  const isOpen = isInReach('#LIT_LOGOUT_li button')
  const lacks = isOpen || (document.getElementById('LIT_LOGOUT_li') && isInReach('.menu-toggle')) ? [] : ['"Sign out"']
  return isInReach('.services.open') ? [...lacks, 'its menu closed'] : lacks
}

/** Words that are cut, that leave their box or the window, or that lie on other words. */
export function misfits(): string[] {
  const scope =
    [...document.querySelectorAll('dialog[open], .modalscreen')].findLast((panel) => panel.checkVisibility()) ??
    document.body
  const found = new Set<string>()
  const lines: { readonly words: string; readonly box: DOMRect; readonly node: Node; readonly layer: Element }[] = []
  const texts = document.createTreeWalker(scope, NodeFilter.SHOW_TEXT)
  while (texts.nextNode()) {
    const node = texts.currentNode
    const words = node.textContent!.trim().slice(0, 40)
    const parent = node.parentElement!
    const isSeen = parent.checkVisibility({ visibilityProperty: true, opacityProperty: true })
    if (!words || !isSeen || parent.closest('.for-readers, select')) continue
    const range = document.createRange()
    range.selectNode(node)
    for (const box of range.getClientRects()) {
      if (box.width < 1 || isOnHiddenSlide(box, parent)) continue
      if (isCut(box, parent)) found.add(`cut: ${words}`)
      lines.push({ words, box, node, layer: layerOf(parent) })
    }
  }
  for (const [at, one] of lines.entries()) {
    for (const other of lines.slice(at + 1)) {
      if (one.node !== other.node && one.layer === other.layer && overlap(one.box, other.box))
        found.add(`overlap: ${one.words} / ${other.words}`)
    }
  }
  return [...found]

  /** The slides of a deck that wait beside the one on show. */
  function isOnHiddenSlide({ left, right }: DOMRect, inner: Element): boolean {
    const deck = inner.closest('.carousel')?.getBoundingClientRect()
    return deck !== undefined && (left >= deck.right || right <= deck.left)
  }

  /** What scrolls sideways, such as a deck of cards, may lie beside the window. */
  function isCut(line: DOMRect, inner: Element): boolean {
    const leaves = (left: number, right: number): boolean => line.left < left - 1 || line.right > right + 1
    for (let outer: Element | null = inner; outer && outer !== document.body; outer = outer.parentElement) {
      const { overflowX } = getComputedStyle(outer)
      if (outer.matches('.carousel, .payee-strip, .tabs, .table-scroll')) return false
      const { left, right, top, bottom } = outer.getBoundingClientRect()
      if ((overflowX !== 'visible' || outer.matches('button, .card')) && leaves(left, right)) return true
      if (/hidden|clip/.test(overflowX) && (line.top + line.height / 2 > bottom || line.bottom < top)) return true
    }
    return leaves(0, innerWidth)
  }

  /** The page scrolls beneath what is fixed to the window. */
  function layerOf(inner: Element): Element {
    const isFixed = /fixed|sticky/.test(getComputedStyle(inner).position)
    return isFixed || !inner.parentElement ? inner : layerOf(inner.parentElement)
  }

  /** The lines of the Indian fonts are taller than their letters, and reach a little into each other. */
  function overlap(one: DOMRect, other: DOMRect): boolean {
    const across = Math.min(one.right, other.right) - Math.max(one.left, other.left)
    const down = Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top)
    return across > 2 && down > Math.min(one.height, other.height) / 2
  }
}
