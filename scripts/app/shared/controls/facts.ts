type Texts = Readonly<Record<string, string>>

/** Fills every place that names its `data-fact`. */
export const showFacts = (page: Element, facts: Texts): void =>
  fill([...page.querySelectorAll<HTMLElement>('[data-fact]')].map((place) => [place, facts[place.dataset.fact!] ?? '']))

/** Fills places by their ids; what the page does not have is passed over. */
export const writeLines = (lines: Texts): void =>
  fill(Object.entries(lines).map(([id, text]) => [document.getElementById(id), text]))

/** A fact of which every value is empty is left out, with its name. */
function fill(places: readonly (readonly [Element | null, string])[]): void {
  const lineOf = (place: Element | null): Element | null | undefined => place?.closest('dd')?.parentElement
  for (const [place, text] of places) {
    if (place) place.textContent = text
    lineOf(place)?.classList.add('dispnone')
  }
  for (const [place, text] of places) if (text) lineOf(place)?.classList.remove('dispnone')
}
