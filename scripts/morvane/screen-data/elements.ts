/*
 * Gives elements of different tags one way to read and write their value as text. The tag name
 * picks an entry of `kinds`, which may look further at `type`, `mrvtype` or a class, and the kind
 * found does the work. The two functions that take an id go through `morvane.data`, so they use
 * whatever `getObjValue` and `setObjValue` stand there at the time. An element that is missing, or
 * whose tag has no kind, reads as an empty string and ignores writes.
 */
import { appPath } from '../general/paths'

/**
 * Every kind of page element has one value: here it is read and written, as the customer sees it. Conditions test the
 * `type` as the page wrote it, since the browser turns "CHECKBOX" into "checkbox".
 */
interface Kind {
  /**
   * `never` lets kinds for different element types share one interface; the lookup by tag has to
   * keep kind and element matched, as the compiler cannot.
   */
  readonly read: (element: never) => string
  readonly write: (element: never, value: string) => void
}
type Field = HTMLInputElement | HTMLTextAreaElement | HTMLProgressElement

/**
 * A progress bar's value is a number, hence the `String`; text written to one must be numeric.
 */
const field: Kind = {
  read: (element: Field) => String(element.value),
  write: (element: Field, value: string) => void ((element as HTMLInputElement).value = value),
}
const words: Kind = {
  read: (element: Element) => element.textContent ?? '',
  write: (element: Element, value: string) => void (element.textContent = value),
}
const nothing: Kind = { read: () => '', write: () => {} }

const textInput: Kind = {
  read: field.read,
  write: (element: HTMLInputElement, value: string) => {
    morvane.util.changeTypeToText(element)
    element.value = value
  },
}
/**
 * Browsers let no script put a file name into a file input, so writes are dropped.
 */
const fileInput: Kind = { read: field.read, write: nothing.write }
const checkBox: Kind = {
  read: (box: HTMLInputElement) => box.getAttribute(box.checked ? 'checkedval' : 'uncheckedval') ?? '',
  write: (box: HTMLInputElement, value: string) => {
    // With "Y" as `checkedval` and "N" as `uncheckedval`, "Y" ticks the box, while "N" and any
    // unknown value clear it.
    const state = ['checkedval', 'indeterminateval'].find((name) => box.getAttribute(name) === value) ?? 'uncheckedval'
    box.value = box.getAttribute(state) ?? ''
    box.indeterminate = state === 'indeterminateval'
    // The indeterminate state leaves the tick as it was.
    if (!box.indeterminate) box.checked = state === 'checkedval'
  },
}
/** A hidden input that stands for the date written behind it. */
const shownDate: Kind = {
  read: (input: Element) => input.nextElementSibling?.firstChild?.textContent ?? '',
  write: (input: Element, value: string) => {
    if (input.nextElementSibling) input.nextElementSibling.textContent = value
  },
}

const radio = (id: string): HTMLInputElement | null => document.getElementById(id) as HTMLInputElement | null
const toggleSwitch: Kind = {
  // The two radios carry the switch's id plus "0" or "1". The second one's value is the answer
  // whenever the first is not checked, even if neither is.
  read: ({ id }: Element) => (radio(`${id}0`)?.checked ? radio(`${id}0`) : radio(`${id}1`))?.value ?? '',
  write: ({ id }: Element, value: string) => {
    const chosen = radio(radio(`${id}0`)?.value === value ? `${id}0` : `${id}1`)
    const other = radio(chosen?.id === `${id}0` ? `${id}1` : `${id}0`)
    if (other) other.checked = false
    if (chosen) chosen.checked = true
  },
}
const writeChoice = (group: Element, value: string): void => {
  group.setAttribute('value', value)
  // For a group `pay` and the value "Y" this looks for `pay_option_Y`; without such an option the
  // present tick stays, though the attribute has changed.
  const option = radio(`${group.id}_option_${value}`)
  if (option) option.checked = true
}
const radioGroup: Kind = {
  read: (group: Element) =>
    [...group.querySelectorAll<HTMLInputElement>('input[type="radio"]')].findLast((option) => option.checked)?.value ??
    '',
  write: writeChoice,
}
/** Older groups name their options by the captions that share an id with them. */
const captionedGroup: Kind = {
  // `getElementById` gives the first element with an id, so an option must stand before its
  // caption to be found.
  read: (group: Element) =>
    [...group.querySelectorAll('span[id]')].map(({ id }) => radio(id)).findLast((option) => option?.checked)?.value ??
    '',
  write: writeChoice,
}

const select: Kind = {
  read: (list: HTMLSelectElement) => list.selectedOptions[0]?.value ?? '',
  write: (list: HTMLSelectElement, value: string) => {
    const before = list.value
    const option = [...list.options].findLast((option) => option.value === value)
    // An unknown value leaves the selection alone.
    if (!option) return
    option.selected = true
    // Selecting from code raises no change event, so marked lists get one here: "A" to "B" raises
    // it, "B" to "B" or to an empty value does not.
    if (value && value !== before && list.hasAttribute('data-on-change'))
      list.dispatchEvent(new Event('change', { bubbles: true }))
  },
}
const choiceList: Kind = {
  read: (list: Element) => list.querySelector('dd:not(.dispnone)')?.getAttribute('value') ?? '',
  write: (list: Element, value: string) => {
    const items = [...list.querySelectorAll('dd')]
    const chosen = items.find((item) => item.getAttribute('value') === value)
    // When nothing matches, every item is hidden and the list reads as empty.
    for (const item of items) item.classList.toggle('dispnone', item !== chosen)
  },
}

const image: Kind = {
  read: (picture: Element) => {
    const source = picture.getAttribute('src') ?? ''
    return source.startsWith('data:') ? source.slice(source.indexOf(',') + 1) : source
  },
  write: (picture: Element, value: string) => picture.setAttribute('src', sourceOf(value)),
}
function sourceOf(value: string): string {
  if (!value || value.startsWith('data:')) return value
  // Base64 has no dot, so a dot marks a file name: "logo.png" gets the theme's image folder in
  // front, unless the folder is already in it.
  if (!value.includes('.')) return `data:image/png;base64,${value}`
  const folder = `${morvane.data.styleResourcePath}${morvane.user.theme}/img`
  return appPath(value.includes(folder) ? value : `${folder}/${value}`)
}

const inputs: Readonly<Record<string, Kind>> = { CHECKBOX: checkBox, file: fileInput }
const groups: Readonly<Record<string, Kind>> = { toggleswitch: toggleSwitch, radiogroup: radioGroup }
const inputKind = (element: Element): Kind => {
  const type = element.getAttribute('type') ?? ''
  // Other hidden inputs read as empty and are never written.
  if (type === 'hidden') return element.classList.contains('morvane_date') ? shownDate : nothing
  return inputs[type] ?? textInput
}
const groupKind = (element: Element): Kind => groups[element.getAttribute('mrvtype') ?? ''] ?? captionedGroup

const kinds: Readonly<Record<string, (element: Element) => Kind>> = {
  INPUT: inputKind,
  LI: groupKind,
  DIV: groupKind,
  SELECT: () => select,
  TEXTAREA: () => field,
  PROGRESS: () => field,
  DD: () => words,
  P: () => words,
  SPAN: () => words,
  A: () => words,
  DL: () => choiceList,
  IMG: () => image,
}
const kindOf = (element: Element): Kind => kinds[element.tagName]?.(element) ?? nothing

export const getObjValue = (element: Element): string => kindOf(element).read(element as never)
export const setObjValue = (element: Element, value: unknown): void =>
  kindOf(element).write(element as never, morvane.util.isNull(value) ? '' : String(value))

export function getElemValue(id: string): string {
  const element = document.getElementById(id)
  return element ? morvane.data.getObjValue(element) : ''
}
export function setElemValue(id: string, value: unknown): void {
  const element = document.getElementById(id)
  if (element) morvane.data.setObjValue(element, value)
}
