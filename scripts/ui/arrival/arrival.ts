import { whenBuilt } from '../../morvane/loader/building'
import { freeFields, holdBack, settle } from './finger'
import { focusHeading, isRendered } from './heading'

/** What a page shows in the place of something else. Whoever shows it has nothing more to do. */
const wholeSteps = '.step[id], .receipt[id]'
const lesserSteps = '.card[id], .actions[id]'

export function screenArrives(screen: string): void {
  holdBack()
  whenBuilt(() => screenArrived(screen))
}

/** The last thing in a screen's opening, since it needs the page laid out. */
function screenArrived(screen: string): void {
  const root = document.getElementById(`scr_${screen}_main`)
  if (!root) return
  const watch = new MutationObserver(stepsChanged)
  for (const step of root.querySelectorAll(`${wholeSteps}, ${lesserSteps}`))
    watch.observe(step, { attributeFilter: ['class'], attributeOldValue: true })
  watchOverlays(root)
  freeFields(root)
  focusHeading(root)
}

/** The side menu and the lists to choose from come over the page, and go again, without a change of step. */
function watchOverlays(root: HTMLElement): void {
  const hasMenu = (): boolean => root.classList.contains('open-sidebar')
  let hadMenu = hasMenu()
  const watch = new MutationObserver((changes) => {
    if (hadMenu !== hasMenu() || changes.some(({ target }) => target !== root)) settle(root)
    hadMenu = hasMenu()
  })
  watch.observe(root, { attributeFilter: ['class'] })
  for (const list of root.querySelectorAll('dialog')) watch.observe(list, { attributeFilter: ['open'] })
}

function stepsChanged(changes: readonly MutationRecord[]): void {
  for (const step of appeared(changes)) {
    const focused = document.activeElement
    if (step.matches(wholeSteps) || (focused && !isRendered(focused))) focusHeading(step)
    // A window that has shrunk leaves the finger beside it, where a tap would close it.
    settle(step.closest('.modalscreen') ?? step)
  }
}

/** Hidden before the first of these changes, and to be seen after the last. */
const appeared = (changes: readonly MutationRecord[]): Element[] =>
  changes
    .filter(({ target }, at) => changes.findIndex((change) => change.target === target) === at)
    .filter(({ oldValue }) => /\b(dispnone|viewhidden)/.test(oldValue ?? ''))
    .map(({ target }) => target as Element)
    .filter(isRendered)
