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
 * The boxes of every page: a digit moves on to the next box, a deletion back to the one before, anything else is taken
 * out again. It goes by what is in the box, since the keyboards of phones do not tell which key was pressed.
 */
export function listenToBoxes(): void {
  document.addEventListener('input', (event) => {
    const box = event.target
    if (!isBox(box)) return
    box.value = /\d/.exec(box.value)?.[0] ?? ''
    if (box.value) step(box, 1)
    else if (event.inputType?.startsWith('delete')) step(box, -1)
  })
  document.addEventListener('keydown', (event) => {
    const box = event.target
    if (event.key !== 'Backspace' || !isBox(box) || box.value) return
    event.preventDefault()
    step(box, -1)
  })
  document.addEventListener('focusin', ({ target }) => {
    if (isBox(target)) target.select()
  })
}

function step(box: HTMLInputElement, by: 1 | -1): void {
  const boxes = neighbours(box)
  boxes[boxes.indexOf(box) + by]?.focus()
}
