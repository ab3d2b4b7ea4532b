export const isRendered = (element: Element): boolean => element.getClientRects().length > 0

const firstShown = (within: ParentNode | null, headings: string): HTMLElement | undefined =>
  [...(within?.querySelectorAll<HTMLElement>(headings) ?? [])].find(isRendered)

/** What has no title of its own is named by what stands around it: its panel, its screen, the page. */
const headingOf = (part: Element): HTMLElement | undefined =>
  firstShown(part, part.matches('[data-page-title]') ? 'h1' : '.card-head > h2, .receipt-head > h2') ??
  firstShown(part.closest('.modalwindow'), 'h2') ??
  firstShown(part.closest('[data-page-title]'), 'h1') ??
  firstShown(document, 'h1')

/** A screen reader says where the customer now is, and the Tab key goes on from there. */
export function focusHeading(part: Element): void {
  if (isFocusTaken(part)) return
  const heading = headingOf(part)
  if (!heading) return
  heading.tabIndex = -1
  heading.focus({ preventScroll: true })
}

/** The part has placed the focus itself, the customer is typing, or something above the part has it. */
function isFocusTaken(part: Element): boolean {
  const focused = document.activeElement
  if (!focused || focused === document.body || !isRendered(focused)) return false
  const above = focused.closest('dialog, [role=dialog]')
  return part.contains(focused) || focused.matches('input, textarea') || (above !== null && !above.contains(part))
}
