/** Fills every place that names its `data-fact`. A line of a summary without a value is not shown. */
export function showFacts(page: Element, facts: Readonly<Record<string, string>>): void {
  for (const place of page.querySelectorAll<HTMLElement>('[data-fact]')) {
    place.textContent = facts[place.dataset.fact!] ?? ''
    place.closest('.summary > div')?.classList.toggle('dispnone', !place.textContent)
  }
}
