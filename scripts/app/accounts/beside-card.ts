import { openPanel } from '#morvane'

/** Opens a panel above the card that it belongs to. */
export function openBeside(panel: string, list: string, row: number): void {
  const card = document.getElementById(`fgp_${list}_row_${row}`)
  document
    .getElementById(panel)
    ?.style.setProperty('--card', `${Math.round(card?.getBoundingClientRect().left ?? 0)}px`)
  openPanel(panel)
}
