/*
 * Offers the options of a select element in a modal window and writes the choice back to that
 * element. Each usable option gets one list item when the window opens; `filter` then only decides
 * which of these items are shown. The focus stays in the text field throughout, while `active`
 * holds the item that the arrow keys move and Enter clicks. `choose` closes the window and tells
 * the page of the change by events on the select element.
 */
import { caption } from '../texts'
import { matches } from '../elements/filter'

/**
 * Such a first entry asks for a choice rather than being one, so it disappears as soon as
 * something is typed.
 */
const isPlaceholder = ({ index, value }: HTMLOptionElement): boolean =>
  index === 0 && ['select', '0', ''].includes(value)

/** The options of a drop-down in a window of their own, with a field that filters them as the customer types. */
export function openFilteredList(list: HTMLSelectElement): void {
  // From here on `window` is the dialog, not the browser's global.
  const window = document.createElement('dialog')
  window.className = 'selectoptions'
  window.innerHTML = `<h2 id="selectoptions_title"></h2>
    <input type="text" class="md-filter-input input" role="combobox" autocomplete="off"
      aria-expanded="true" aria-controls="selectoptions_list" aria-autocomplete="list">
    <ul id="selectoptions_list" role="listbox" aria-labelledby="selectoptions_title"></ul>
    <p class="selectoptions-none" role="status"></p>
    <div class="window-foot"><button type="button" class="button secondary"></button></div>`
  const part = <Element extends HTMLElement>(selector: string): Element => window.querySelector<Element>(selector)!
  const field = part<HTMLInputElement>('input')
  const items = part('ul')
  field.id = `${list.id}_filter`
  part('h2').textContent = list.labels?.[0]?.textContent ?? list.getAttribute('aria-label') ?? ''
  window.setAttribute('aria-labelledby', 'selectoptions_title')
  field.placeholder = caption('LIT_UI_FILTER')
  field.setAttribute('aria-label', caption('LIT_UI_FILTER'))
  part('button').textContent = caption('LIT_DISP_CANCEL')
  part('button').addEventListener('click', () => window.close())

  const choices = [...list.options]
    .filter(({ disabled, hidden }) => !disabled && !hidden)
    .map((option, at) => {
      const item = document.createElement('li')
      item.id = `selectoption_${at}`
      item.className = 'selectoption'
      item.dataset.code = option.value
      item.setAttribute('role', 'option')
      const name = document.createElement('div')
      name.className = 'selectoption-name'
      name.textContent = option.text
      item.append(name)
      item.addEventListener('click', () => choose(option))
      return { option, item }
    })
  let active: HTMLElement | undefined
  const setActive = (item: HTMLElement | undefined): void => {
    active?.setAttribute('aria-selected', 'false')
    active = item
    active?.setAttribute('aria-selected', 'true')
    active?.scrollIntoView({ block: 'nearest' })
    // The focus never reaches the items, so this is how a screen reader learns which one is
    // active.
    field.setAttribute('aria-activedescendant', active?.id ?? '')
  }
  const filter = (): void => {
    const kept = choices.filter(
      ({ option }) => !field.value || (!isPlaceholder(option) && matches(field.value, option.text, option.value)),
    )
    items.replaceChildren(...kept.map(({ item }) => item))
    part('.selectoptions-none').textContent = kept.length ? '' : caption('LIT_UI_NO_RESULTS')
    // With an empty field the selected option is active, otherwise the first one left. If none is
    // left there is no active item, and Enter does nothing.
    setActive((kept.find(({ option }) => option.selected && !field.value) ?? kept[0])?.item)
  }
  const choose = (option: HTMLOptionElement): void => {
    window.close()
    // Picking the selected option of a single list again changes nothing, so no events follow. In
    // a multiple list it is taken out.
    if (option.selected && !list.multiple) return
    option.selected = list.multiple ? !option.selected : true
    // Setting `selected` from a script raises no events by itself.
    for (const type of ['input', 'change']) list.dispatchEvent(new Event(type, { bubbles: true }))
  }
  field.addEventListener('input', filter)
  field.addEventListener('keydown', (event) => {
    const steps: Record<string, Element | null | undefined> = {
      ArrowDown: active?.nextElementSibling,
      ArrowUp: active?.previousElementSibling,
    }
    // At either end there is no sibling, and the active item stays.
    if (event.key in steps) setActive((steps[event.key] as HTMLElement | null) ?? active)
    else if (event.key === 'Enter') active?.click()
    else return
    event.preventDefault()
  })
  window.addEventListener('close', () => window.remove())
  window.addEventListener('click', ({ target }) => target === window && window.close())
  document.body.append(window)
  window.showModal()
  // Only after opening, as an item cannot be scrolled into view before it is laid out.
  filter()
  field.focus()
}
