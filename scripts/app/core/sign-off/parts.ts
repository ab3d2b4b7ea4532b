import { closePanel, openPanel } from '#morvane'

const isPanel = (id: string): boolean => document.getElementById(id)?.classList.contains('modalscreen') === true

/** On the phone the step is a panel above the page, on the web a part of it. */
export function showPart(id: string): void {
  if (isPanel(id)) return openPanel(id)
  document.getElementById(id)?.classList.remove('dispnone', 'viewhidden')
}
export function hidePart(id: string): void {
  if (isPanel(id)) return closePanel(id)
  document.getElementById(id)?.classList.add('dispnone')
}
