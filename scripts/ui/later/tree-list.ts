/** Lists in lists: branches open and close, a leaf is chosen. The labels name the levels for a screen reader. */
const itemsOf = (tree: Element): HTMLElement[] => [...tree.querySelectorAll<HTMLElement>('li')]
const branchOf = (item: Element): HTMLElement | null => item.querySelector(':scope > ul')
/**
 * Starts at the parent, because `closest` would match the item itself. It may find an item outside
 * the tree, so callers check with `tree.contains`.
 */
const parentOf = (item: Element): HTMLElement | null => item.parentElement!.closest('li')

export function startTreeList(tree: HTMLElement, labels: readonly string[]): void {
  // The role doubles as the sign that the tree was started, which keeps listeners from being added
  // twice.
  if (tree.getAttribute('role') === 'tree') return
  tree.setAttribute('role', 'tree')
  tree.classList.add('treelist')
  for (const item of itemsOf(tree)) {
    item.setAttribute('role', 'treeitem')
    // Only one item at a time can be reached by Tab: the first at the start, then whichever
    // `focusItem` chose last.
    item.tabIndex = -1
    const branch = branchOf(item)
    if (!branch) continue
    branch.setAttribute('role', 'group')
    // `labels[0]` names the tree itself, so the branch below a top item, at level 0, takes
    // `labels[1]`.
    const level = labels[levelOf(item, tree) + 1]
    if (level) branch.setAttribute('aria-label', level)
    item.setAttribute('aria-expanded', 'false')
  }
  if (labels[0]) tree.setAttribute('aria-label', labels[0])
  itemsOf(tree)[0]?.setAttribute('tabindex', '0')
  tree.addEventListener('click', ({ target }) => {
    // The innermost item counts, so pressing a leaf does not close the branches around it.
    const item = (target as Element).closest<HTMLElement>('li')
    if (item) press(tree, item)
  })
  tree.addEventListener('keydown', (event) => {
    const item = (event.target as Element).closest<HTMLElement>('li')
    if (item && answerKey(tree, item, event.key)) event.preventDefault()
  })
}

const levelOf = (item: Element, tree: Element): number => {
  let level = 0
  for (let parent = parentOf(item); parent && tree.contains(parent); parent = parentOf(parent)) level += 1
  return level
}

function press(tree: HTMLElement, item: HTMLElement): void {
  focusItem(tree, item)
  // A branch only opens or closes; the value changes, and `change` fires, for leaves alone.
  if (branchOf(item)) {
    item.setAttribute('aria-expanded', String(item.getAttribute('aria-expanded') !== 'true'))
    return
  }
  for (const other of itemsOf(tree)) other.classList.toggle('selected', other === item)
  for (const other of itemsOf(tree)) if (!branchOf(other)) other.setAttribute('aria-selected', String(other === item))
  tree.setAttribute('value', item.getAttribute('value') ?? item.textContent?.trim() ?? '')
  tree.dispatchEvent(new Event('change', { bubbles: true }))
}

function answerKey(tree: HTMLElement, item: HTMLElement, key: string): boolean {
  // Items that are not displayed have no rectangles, so the keys pass over them.
  const seen = itemsOf(tree).filter((other) => other.getClientRects().length)
  const at = seen.indexOf(item)
  const isOpen = item.getAttribute('aria-expanded') === 'true'
  const keys: Record<string, () => void> = {
    ArrowDown: () => focusItem(tree, seen[at + 1]),
    ArrowUp: () => focusItem(tree, seen[at - 1]),
    Home: () => focusItem(tree, seen[0]),
    End: () => focusItem(tree, seen.at(-1)),
    // In an open branch the next item shown is its first child, so a second press steps inside.
    ArrowRight: () => (branchOf(item) && !isOpen ? press(tree, item) : focusItem(tree, seen[at + 1])),
    ArrowLeft: () => (isOpen ? press(tree, item) : focusItem(tree, parentOf(item))),
    Enter: () => press(tree, item),
    ' ': () => press(tree, item),
  }
  keys[key]?.()
  return key in keys
}

function focusItem(tree: HTMLElement, item: HTMLElement | null | undefined): void {
  // Covers the steps past either end, where `seen` gives undefined, and a top item that has no
  // parent in the tree.
  if (!item || !tree.contains(item)) return
  for (const other of itemsOf(tree)) other.tabIndex = other === item ? 0 : -1
  item.focus()
}
