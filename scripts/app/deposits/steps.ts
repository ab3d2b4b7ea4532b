import { setShown } from '#core'
import { byId } from '../shared/controls/parts'

/** Shows one of a page's steps, by the ids of them all. */
export function showOnly<Name extends string>(steps: Readonly<Record<Name, string>>, shown: Name): void {
  for (const [name, id] of Object.entries<string>(steps)) setShown(id, name === shown)
  guiutils.readjustHeight()
  window.scrollTo(0, 0)
}

/** Writes each fact wherever the page has a place for it; a line without a value goes. */
export function showFacts(screen: string, facts: Readonly<Record<string, string>>): void {
  for (const place of byId(`scr_${screen}_main`).querySelectorAll<HTMLElement>('[data-fact]')) {
    place.textContent = facts[place.dataset.fact!] ?? ''
    place.closest('.summary > div')?.classList.toggle('dispnone', !place.textContent)
  }
}
