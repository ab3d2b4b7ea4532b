/*
 * Hides a text field behind a box of tags, while the field goes on holding the value as words
 * joined by commas. It is the only store: each change passes through `write`, which fills the
 * field, fires `change` and draws the tags from it again.
 */
import { caption } from '../texts'

/** A field that holds several words, separated by commas, each shown as a tag that can be taken away. */
export function startTags(field: HTMLInputElement, hint: string): void {
  // Starting again on the same field replaces the old box.
  if (field.nextElementSibling?.classList.contains('tagsinput')) field.nextElementSibling.remove()
  const box = document.createElement('div')
  box.className = 'tagsinput'
  const entry = document.createElement('input')
  entry.type = 'text'
  entry.placeholder = hint
  entry.setAttribute('aria-label', document.getElementById(`${field.id}_lbl`)?.textContent ?? hint)
  const tags = (): string[] =>
    field.value
      .split(',')
      .map((tag) => tag.trim())
      .filter(Boolean)

  // The same `entry` element is put back each time, so its listeners last.
  const draw = (): void => box.replaceChildren(...tags().map(tagOf), entry)
  const tagOf = (text: string): HTMLElement => {
    const tag = document.createElement('span')
    tag.className = 'tag'
    const remove = document.createElement('button')
    remove.type = 'button'
    remove.textContent = '×'
    remove.setAttribute('aria-label', `${caption('LIT_UI_REMOVE')}: ${text}`)
    remove.addEventListener('click', () => write(tags().filter((other) => other !== text)))
    tag.append(text, remove)
    return tag
  }
  const write = (words: readonly string[]): void => {
    // A word entered twice keeps its first place: `a,b` plus `a` stays `a,b`.
    field.value = [...new Set(words)].join(',')
    // Setting a value by script fires no event by itself.
    field.dispatchEvent(new Event('change', { bubbles: true }))
    draw()
    entry.focus()
  }
  const add = (): void => {
    const text = entry.value.replace(/,/g, ' ').trim()
    // Emptied before `write`, so a blur during the redraw finds nothing to add again.
    entry.value = ''
    if (text) write([...tags(), text])
  }
  entry.addEventListener('keydown', (event) => {
    if (event.key === 'Enter' || event.key === ',') {
      event.preventDefault()
      add()
    } else if (event.key === 'Backspace' && !entry.value) {
      write(tags().slice(0, -1))
    }
  })
  entry.addEventListener('blur', () => entry.value.trim() && add())
  field.classList.add('dispnone')
  field.after(box)
  draw()
}
