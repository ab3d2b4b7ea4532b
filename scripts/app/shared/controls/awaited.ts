import { byId, partOf } from './parts'

export type AwaitedState = 'waiting' | 'ready' | 'empty' | 'failed' | 'refused'

/** Shows one state of an `Awaited`. */
export function showAwaited(id: string, state: AwaitedState): void {
  const place = byId(id)
  const hadFocus = place.contains(document.activeElement)
  for (const part of place.querySelectorAll<HTMLElement>(
    ':scope > [data-when], :scope > [role="status"] > [data-when]',
  )) {
    part.classList.toggle('dispnone', part.dataset.when !== state)
  }
  // "Try again" goes when it is pressed, and would take the keyboard's place in the page with it.
  if (!hadFocus || (!document.activeElement?.closest('.dispnone') && place.contains(document.activeElement))) return
  place.tabIndex = -1
  place.focus({ preventScroll: true })
}

/** Says in its place why there is nothing to show. */
export function showRefused(id: string, reason: string): void {
  partOf(byId(id), '[data-when="refused"] p').textContent = reason
  showAwaited(id, 'refused')
}
