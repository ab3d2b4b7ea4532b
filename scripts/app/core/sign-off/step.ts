import { closePanel, isWayOut, openPanel } from '#morvane'

/**
 * The step in which the customer types: on the phone a panel above the page, which says itself how it can be left; on
 * the web a part of the page. Hands back what hides it.
 */
export function showStep(id: string, closed: () => void): () => void {
  const step = document.getElementById(id)
  if (!step?.classList.contains('modalscreen')) {
    step?.classList.remove('dispnone', 'viewhidden')
    step?.querySelector('input')?.focus()
    return () => step?.classList.add('dispnone')
  }
  const listening = new AbortController()
  step.addEventListener('click', (event) => isWayOut(event) && closed(), { capture: true, signal: listening.signal })
  openPanel(id)
  return () => {
    listening.abort()
    closePanel(id)
  }
}
