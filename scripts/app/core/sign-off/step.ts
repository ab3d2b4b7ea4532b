import { closePanel, openPanel } from '#morvane'

/**
 * The step in which the customer types: on the phone a panel above the page, which can be closed by its link or by a
 * tap beside its window; on the web a part of the page. Hands back what hides it.
 */
export function showStep(id: string, closed: () => void): () => void {
  const step = document.getElementById(id)
  if (!step?.classList.contains('modalscreen')) {
    step?.classList.remove('dispnone', 'viewhidden')
    step?.querySelector('input')?.focus()
    return () => step?.classList.add('dispnone')
  }
  const listening = new AbortController()
  const leaves = (target: Element): boolean =>
    target.closest('.modaltoggle, .closeClass') !== null || target.closest('.modalwindow') === null
  step.addEventListener('click', ({ target }) => leaves(target as Element) && closed(), {
    capture: true,
    signal: listening.signal,
  })
  openPanel(id)
  return () => {
    listening.abort()
    closePanel(id)
  }
}
