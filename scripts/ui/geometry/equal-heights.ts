/**
 * Panels that stand side by side in a row get the height of the tallest. A row that ends with a panel of its full width
 * has panels below each other, which keep their own.
 * All rows are measured before any is changed.
 */
export function equalize(rows: Iterable<HTMLElement>, mark: string): void {
  const sets = [...rows].map((row) => ({ row, panels: [...row.querySelectorAll<HTMLElement>('.cbox-body')] }))
  for (const panel of sets.flatMap(({ panels }) => panels)) panel.style.minHeight = ''
  const measured = sets.map(({ row, panels }) => {
    const width = row.offsetWidth
    return panels.map((panel) => ({ panel, height: panel.offsetHeight, isStacked: panel.offsetWidth === width }))
  })
  for (const panels of measured) {
    const beside = panels.filter(({ isStacked }) => !isStacked)
    for (const { panel } of beside) panel.classList.add(mark)
    if (panels.at(-1)?.isStacked) continue
    const tallest = Math.max(...beside.map(({ height }) => height))
    for (const { panel } of panels) panel.style.minHeight = `${tallest}px`
  }
}
