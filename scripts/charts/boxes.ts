/** The parts of a container's place in the page; any of them may be absent. */
const tableControls = ['cp_grid', 'nav_grid', 'add_del_grid']
export const boxId = (container: string, part: string): string => `fgp_${container}_${part}`

/**
 * An empty value clears the inline style and leaves the display to the style sheets. The class
 * `dispnone` is taken off as well, or it could keep the box hidden.
 */
function display(container: string, parts: readonly string[], value: 'block' | 'none' | ''): void {
  for (const part of parts) {
    const box = document.getElementById(boxId(container, part))
    if (box) box.style.display = value
    if (value !== 'none') box?.classList.remove('dispnone')
  }
}

export function showDrawing(container: string, box: 'chart' | 'guage'): void {
  display(container, [box], 'block')
  display(container, tableControls, 'none')
}

export function flipTblChart(container: string): void {
  // Reads the inline style, so a chart that is hidden or was not yet shown by `showDrawing` counts
  // as off, and the flip brings it up.
  if (document.getElementById(boxId(container, 'chart'))?.style.display === 'block') {
    display(container, ['chart'], 'none')
    display(container, ['tablebox', ...tableControls], '')
  } else {
    showDrawing(container, 'chart')
    display(container, ['tablebox'], 'none')
  }
}
