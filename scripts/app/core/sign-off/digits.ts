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
const neighbours = (box: HTMLInputElement): HTMLInputElement[] => [
  ...(box.closest(columns)?.querySelectorAll('input') ?? []),
]
const isBox = (target: EventTarget | null): target is HTMLInputElement =>
  target instanceof HTMLInputElement && target.closest(columns) !== null

/**
 * The boxes of every page: a digit moves on to the next box, a deletion takes out the digit before the cursor and leads
 * back. There the cursor stands behind a digit, and the next one goes on into the box that was emptied. It goes by what
 * is in the box, since the keyboards of phones do not tell which key was pressed.
 */
export function listenToBoxes(): void {
  /** The empty box in which such a key went down. */
  let waiting: EventTarget | null = null
  document.addEventListener('input', ({ target: box, inputType }: InputEvent) => {
    if (!isBox(box)) return
    waiting = null
    const boxes = neighbours(box)
    const before = boxes[boxes.indexOf(box) - 1]
    if (!box.value && inputType && before) return moveTo(before, before.value.length)
    // A digit takes the place of the one behind the cursor.
    const digits = box.value
      .slice(0, box.selectionEnd ?? undefined)
      .replace(/\D/g, '')
      .slice(-boxes.length)
    // A whole code was pasted or filled in.
    if (before && digits.length === boxes.length) return fill(boxes[0]!, digits)
    box.value = digits.charAt(0)
    const next = boxes[boxes.indexOf(box) + 1]
    if (!digits || !next) return
    moveTo(next)
    if (digits.length > 1) fill(next, digits.slice(1))
  })
  document.addEventListener('keydown', (event) => {
    const { target: box, key } = event
    if (!isBox(box) || box.value) return
    if (key === 'Unidentified') waiting = box
    if (key !== 'Backspace') return
    event.preventDefault()
    deleteBefore(box)
  })
  document.addEventListener('keyup', ({ target: box }) => {
    if (isBox(box) && box === waiting && !box.value) deleteBefore(box)
    waiting = null
  })
  // A press on what is selected would take the selection away after its click.
  document.addEventListener('mousedown', ({ target }) => isBox(target) && target.setSelectionRange(0, 0), {
    capture: true,
  })
  // The press that brings the focus places the cursor after it. Panels keep their clicks to themselves.
  for (const arrival of ['focusin', 'click'])
    document.addEventListener(arrival, ({ target }) => isBox(target) && target.select(), { capture: true })
}

/** Its digit is selected, so that the next one takes its place, unless the cursor is to stand elsewhere. */
function moveTo(box: HTMLInputElement, cursor = 0): void {
  box.focus()
  box.setSelectionRange(cursor, box.value.length)
}

/** The page hears of it as if it had been typed there. */
function fill(box: HTMLInputElement, digits: string): void {
  box.value = digits
  box.dispatchEvent(new InputEvent('input', { bubbles: true }))
}

function deleteBefore(box: HTMLInputElement): void {
  const boxes = neighbours(box)
  const before = boxes[boxes.indexOf(box) - 1]
  if (!before) return
  moveTo(before)
  fill(before, '')
}
