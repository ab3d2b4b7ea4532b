import { settle } from '../arrival/finger'

/**
 * Modal panels: an overlay (`modalscreen`) around a window (`modalwindow`). While one is open, nothing behind it can be
 * reached by pointer, key or screen reader; when it closes, or leaves the page in any other way, that is undone.
 */
interface OpenPanel {
  readonly overlay: HTMLElement
  readonly opener: Element | null
  readonly closed: (() => void)[]
}

/** In the order in which they were opened: the last one stands on top. */
let open: OpenPanel[] = []
let behind: HTMLElement[] = []

const windowOf = (overlay: Element): HTMLElement | null => overlay.querySelector('[class="modalwindow"], #lovwindow')
const isShown = (overlay: Element): boolean => overlay.isConnected && getComputedStyle(overlay).display !== 'none'

export function isPanelOpen(id: string): boolean {
  const overlay = document.getElementById(id)
  return overlay !== null && windowOf(overlay) !== null && isShown(overlay)
}

/** Opens the panel; an open one stays as it is. An id without a panel does nothing. */
export function openPanel(id: string): void {
  const overlay = document.getElementById(id)
  const frame = overlay && windowOf(overlay)
  if (!overlay || !frame || isPanelOpen(id)) return
  const opener = document.activeElement
  overlay.classList.remove('dispnone', 'viewhidden')
  overlay.style.removeProperty('display')
  overlay.classList.add('open')
  describe(frame)
  open = [...open.filter((panel) => panel.overlay !== overlay), { overlay, opener, closed: [] }]
  watchFor(overlay)
  shield(overlay)
  document.addEventListener('focusin', comeBack)
  const first = frame.querySelector<HTMLElement>('[autofocus]') ?? frame
  first.focus({ preventScroll: true })
  settle(overlay)
}

/** Closes the panel and gives the focus back; a closed one stays as it is. */
export function closePanel(id: string): void {
  const overlay = document.getElementById(id)
  if (!overlay || !isPanelOpen(id)) return
  overlay.classList.remove('open')
  overlay.style.removeProperty('display')
  tidy()
  settle(document.body)
}

export function togglePanel(id: string): void {
  if (isPanelOpen(id)) closePanel(id)
  else openPanel(id)
}

/** The panel on top, while one is open. */
export function topPanel(): HTMLElement | undefined {
  return open.findLast(({ overlay }) => isShown(overlay))?.overlay
}

/** A panel that was hidden or taken out of the page by other means leaves nothing locked behind. */
let watch: ResizeObserver | undefined
const watchFor = (overlay: Element): void => {
  watch ??= new ResizeObserver(() => {
    if (open.some((panel) => !isShown(panel.overlay))) tidy()
  })
  watch.observe(overlay)
}

function tidy(): void {
  const gone = open.filter(({ overlay }) => !isShown(overlay))
  open = open.filter((panel) => !gone.includes(panel))
  shield()
  for (const { overlay, opener } of gone.reverse()) {
    watch?.unobserve(overlay)
    const lost = document.activeElement === document.body || overlay.contains(document.activeElement)
    if (lost && opener instanceof HTMLElement && opener.isConnected) opener.focus({ preventScroll: true })
  }
  for (const { closed } of gone) for (const tell of closed) tell()
}

/** Settles once the panel is closed, in whatever way. */
export const panelClosed = (id: string): Promise<void> =>
  new Promise((resolve) => {
    const panel = open.find(({ overlay }) => overlay.id === id)
    if (panel) panel.closed.push(resolve)
    else resolve()
  })

/** Shuts off everything of the page beside the panel on top. Looking for that one has the page styled. */
function shield(top = topPanel()): void {
  for (const aside of document.querySelectorAll('.aside'))
    aside.classList.toggle('around-panel', top !== undefined && aside.contains(top))
  for (const element of behind) element.inert = false
  behind = []
  for (let inner = top; inner && !inner.matches('#page_1, #page_2, body'); inner = inner.parentElement ?? undefined) {
    for (const beside of inner.parentElement?.children ?? []) {
      if (beside === inner || !(beside instanceof HTMLElement) || beside.inert) continue
      beside.inert = true
      behind.push(beside)
    }
  }
}

/** Browsers that do not know `inert` let the focus leave the panel on top: it comes back at once. */
function comeBack({ target }: FocusEvent): void {
  if (!behind.some((element) => element.contains(target as Node))) return
  const top = topPanel()
  if (top) windowOf(top)?.focus({ preventScroll: true })
}

function describe(frame: HTMLElement): void {
  frame.tabIndex = -1
  frame.setAttribute('role', 'dialog')
  frame.setAttribute('aria-modal', 'true')
  if (frame.hasAttribute('aria-label') || frame.hasAttribute('aria-labelledby')) return
  const heading = frame.querySelector('h1, h2, h3')
  if (!heading) return
  heading.id ||= `${frame.id}_heading`
  frame.setAttribute('aria-labelledby', heading.id)
}
