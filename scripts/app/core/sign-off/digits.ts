import { afterKey } from './typed-code'

/** The customer's digits on the page on display: one field on the phone, or one box a digit. */
export interface Entry {
  readonly read: () => string
  readonly write: (digits: string) => void
  readonly empty: () => void
  /** Leads to the first that is empty. */
  readonly focus: () => void
}

export const screenRoot = (): HTMLElement | null => document.getElementById(`scr_${morvane.data.scrid}_main`)

const field = (id: string): HTMLInputElement | null =>
  screenRoot()?.querySelector<HTMLInputElement>(`input[id="${id}"]`) ??
  document.querySelector<HTMLInputElement>(`input[id="${id}"]`)

const boxIds = (boxes: string, count: number): string[] => Array.from({ length: count }, (_, at) => `${boxes}${at + 1}`)
const present = (ids: readonly string[]): HTMLInputElement[] => ids.map(field).filter((found) => found !== null)

export function digitEntry(boxes: string, count: number, single?: string): Entry {
  const fields = (): HTMLInputElement[] => {
    const found = present(boxIds(boxes, count))
    return found.length ? found : present(single ? [single] : [])
  }
  const write = (digits: string): void => {
    const places = fields()
    for (const [at, input] of places.entries()) input.value = places.length > 1 ? (digits[at] ?? '') : digits
  }
  return {
    read: () =>
      fields()
        .map(({ value }) => value.trim())
        .join(''),
    write,
    empty: () => write(''),
    focus: () =>
      fields()
        .find(({ value }) => !value)
        ?.focus(),
  }
}

export const otpEntry = digitEntry('otp', 6, 'otpbox')

/** On an iPhone a field of this type opens the keypad with digits. */
export function openDigitKeys(ids: readonly string[]): void {
  if (morvane.plugin.deviceType() === 'IOS') for (const input of present(ids)) input.type = 'tel'
}
export const otpBoxIds = boxIds('otp', 6)
export const mpinBoxIds = boxIds('mpin', 4)

const columns = '.otp_field_col, .mpin_field_col, .digits'
const isIn = (places: string, target: EventTarget | null): target is HTMLInputElement =>
  target instanceof HTMLInputElement && target.closest(places) !== null
const digitsOf = (text: string): string => text.replace(/\D/g, '')

/**
 * The boxes of every page. With nothing before the cursor a deletion changes nothing: its key shows it, or, on phones
 * whose keyboards name none, that nothing came before the key went up.
 */
export function listenToBoxes(): void {
  let untouched: EventTarget | null = null
  /** The last box, once its digit has been typed: whoever types straight on does not mean another one. */
  let whole: EventTarget | null = null
  const hear = (event: Event): void => {
    const { type, target: box, key, data } = event as InputEvent & KeyboardEvent
    // In the phone's one field a blank would take the place of a digit.
    if (type === 'input' && isIn('.code-field', box)) box.value = digitsOf(box.value)
    if (!isIn(columns, box)) return
    const isDeletion =
      type === 'keydown' ? key === 'Backspace' && !box.selectionEnd : type === 'keyup' && box === untouched
    untouched = type === 'keydown' && key === 'Unidentified' && !box.selectionEnd ? box : null
    if (type === 'keydown' && key.length > 1 && key !== 'Unidentified') whole = null
    if (isDeletion) enter(box, '')
    if (type !== 'input') return
    if (data?.length === 1 && box === whole && box.value.length > 1) return void (box.value = box.value.charAt(0))
    take(box, data)
    whole = data && box === [...box.closest(columns)!.querySelectorAll('input')].at(-1) ? box : null
  }
  document.addEventListener('pointerdown', () => (whole = null), { capture: true })
  for (const type of ['keydown', 'input', 'keyup']) document.addEventListener(type, hear)
}

/** What was typed stands before the cursor, beside the digit that it replaces. */
function take(box: HTMLInputElement, data: string | null): void {
  const { value, selectionEnd } = box
  const end = selectionEnd ?? value.length
  const typed = digitsOf(value.slice(data ? end - data.length : 0, end))
  if (typed && (data || value.length > 1)) enter(box, typed)
  else box.value = digitsOf(value).charAt(0)
}

/**
 * The page has heard of what was typed, and hears of every other change as if it had been typed there. It may lead on
 * from the last box.
 */
function enter(box: HTMLInputElement, typed: string): void {
  const boxes = [...(box.closest(columns)?.querySelectorAll('input') ?? [])]
  const { digits, at } = afterKey({ digits: boxes.map(({ value }) => value), at: boxes.indexOf(box) }, typed)
  const changed = boxes.filter((other, place) => !(typed && other === box) && other.value !== digits[place])
  for (const [place, digit] of digits.entries()) boxes[place]!.value = digit
  if (boxes[at] !== box) boxes[at]!.focus()
  for (const other of changed) other.dispatchEvent(new InputEvent('input', { bubbles: true }))
}
