import { textAt } from '../general/files'
import { guard } from '../names/guard'

/** What a page file holds: its markup, and the scripts that its last script lists. The list is read, not run. */
export interface PageText {
  readonly markup: DocumentFragment
  readonly scripts: readonly string[]
}
const pages = new Map<string, Promise<PageText | undefined>>()
const entry = /loader\.jsfiles\[\d+\]\s*=\s*"([^"]+)"/g

/** A page is fetched once; one that did not arrive can be asked for again. */
export function fetchPage(path: string): Promise<PageText | undefined> {
  const known = pages.get(path)
  if (known) return known
  const arrival = readPage(path).then((page) => {
    if (!page) pages.delete(path)
    return page
  })
  pages.set(path, arrival)
  return arrival
}

async function readPage(path: string): Promise<PageText | undefined> {
  const text = await textAt(path)
  if (!text) return undefined
  const template = document.createElement('template')
  template.innerHTML = text
  const list = template.content.querySelector('script:last-of-type')?.textContent ?? ''
  for (const element of template.content.querySelectorAll('script, link')) element.remove()
  return { markup: template.content, scripts: [...list.matchAll(entry)].map(([, script]) => script!) }
}

const prepared = new WeakSet<DocumentFragment>()

/** The kept page is prepared before its first copy is made: only then are the catalogues sure to be whole. */
export function copyOf({ markup }: PageText): DocumentFragment {
  if (!prepared.has(markup)) guard('Preparing the page', () => loader.preparePage(markup))
  prepared.add(markup)
  return document.importNode(markup, true)
}

/**
 * A page opens again as it was last fitted to the window. Fitting it then changes nothing, so that it is laid out once.
 */
const fit = ['margin-top', 'margin-bottom', 'min-height', 'top', '--footer']
export function keepFit({ markup }: PageText): void {
  for (const id of ['page-body', 'sidebar']) {
    const [shown, kept] = [document.getElementById(id)?.style, markup.getElementById(id)?.style]
    if (!shown || !kept) continue
    for (const property of fit) {
      const value = shown.getPropertyValue(property)
      if (value !== kept.getPropertyValue(property)) kept.setProperty(property, value)
    }
  }
}
