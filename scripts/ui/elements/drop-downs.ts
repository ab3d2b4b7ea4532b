import { tellNotFetched } from '../../morvane/startup/failure'
import type { ScreenElement } from '../../morvane/screen-data/contract'

/**
 * Drop-downs stay the browser's own: every phone has a good one, and it shows by itself what scripts choose. Where a
 * list is long, its definition asks for a filter; then a window with a search field opens in place of the list.
 */
const filtered = new WeakSet<Element>()

export function initDropdown(definitionId: string, elementId: string): void {
  const list = document.getElementById(elementId) as HTMLSelectElement
  const definition = morvane.data.scrmetadata.elmsmap[definitionId]
  if (definition?.multiselect === 'Y') list.multiple = true
  if (definition?.autocomplete === 'Y') guiutils.autocomplete(definition, elementId)
}

export function addFilter({ options = [] }: ScreenElement, elementId: string): void {
  const list = document.getElementById(elementId) as HTMLSelectElement
  const known = new Set([...list.options].map(({ value }) => value))
  for (const { value, description } of options) if (!known.has(value)) list.add(new Option(description, value))
  if (filtered.has(list)) return
  filtered.add(list)
  list.setAttribute('aria-haspopup', 'dialog')
  list.addEventListener('mousedown', open)
  list.addEventListener('keydown', (event) => {
    if (['Enter', ' ', 'ArrowDown', 'ArrowUp'].includes(event.key)) open(event)
  })
}

function open(event: Event): void {
  const list = event.currentTarget as HTMLSelectElement
  event.preventDefault()
  if (list.disabled) return
  list.focus()
  import('../later/filtered-list').then(({ openFilteredList }) => openFilteredList(list), tellNotFetched)
}
