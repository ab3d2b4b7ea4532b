/** Fills a list of texts below an element: its last row is the pattern, the place of the text is marked in it. */
export function fillRows(place: Element | null, texts: readonly string[]): void {
  const list = place?.querySelector('ul')
  const pattern = list?.lastElementChild
  if (!list || !pattern) return
  list.replaceChildren(
    ...texts.map((text) => {
      const row = pattern.cloneNode(true) as HTMLElement
      row.removeAttribute('id')
      row.classList.remove('dispnone')
      row.querySelector('[data-text]')!.textContent = text
      return row
    }),
    pattern,
  )
  pattern.classList.add('dispnone')
}

/** The texts that stand in such a list. */
export const textsIn = (place: Element | null): string[] =>
  [...(place?.querySelectorAll('li:not(.dispnone) [data-text]') ?? [])].map(({ textContent }) => textContent)
