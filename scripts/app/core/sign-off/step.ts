import { closePanel, isWayOut, openPanel } from '#morvane'
import { isWeb } from '../page/device'

const isAbove = (step: Element): boolean => step.classList.contains('modalscreen')

/** Leads to the first digit. Above a phone's page the text message brings them, and a keyboard would hide it. */
export function leadToDigits(id: string): void {
  const step = document.getElementById(id)
  if (step && (isWeb() || !isAbove(step))) step.querySelector('input')?.focus()
}

/**
 * The step in which the customer types: on the phone a panel above the page, which says itself how it can be left; on
 * the web a part of the page. Hands back what hides it.
 */
export function showStep(id: string, closed: () => void): () => void {
  const step = document.getElementById(id)
  if (!step || !isAbove(step)) {
    step?.classList.remove('dispnone', 'viewhidden')
    leadToDigits(id)
    return () => step?.classList.add('dispnone')
  }
  const listening = new AbortController()
  step.addEventListener('click', (event) => isWayOut(event) && closed(), { capture: true, signal: listening.signal })
  openPanel(id)
  leadToDigits(id)
  return () => {
    listening.abort()
    closePanel(id)
  }
}
