import { type Paise, typedPaise } from '#core'
import { showFieldError } from '#morvane'
import { shortAmount } from '../money/rupees'
import { byId, partOf, saying } from './parts'
import { possibleAmount, type Scale, stopBelow, stopsOf } from './scale'

const written = (amount: Paise | undefined): string => (amount === undefined ? '' : shortAmount(amount))

/** The press that ended the typing was meant for what was typed: it leads to what stands there now. */
function holdPress(changed: HTMLElement): void {
  const press = new AbortController()
  const during = { capture: true, signal: press.signal }
  for (const next of ['pointerdown', 'keydown']) window.addEventListener(next, () => press.abort(), during)
  const hold = (event: MouseEvent): void => {
    press.abort()
    if (!(event.target as Element).closest('.actions .button:not(.secondary)')) return
    event.stopImmediatePropagation()
    changed.scrollIntoView({ block: 'nearest' })
  }
  window.addEventListener('click', hold, during)
}

/** A slider and its field, which always mean one `amount`. The slider's own value only counts its stops. */
export class Slider {
  private readonly root: HTMLElement
  private readonly handle: HTMLInputElement
  private readonly field: HTMLInputElement
  private scale: Scale = { allowed: [] }
  private stops: readonly Paise[] = []
  private current: Paise | undefined

  constructor(id: string) {
    this.root = byId(`${id}_ctrl_grp_div`)
    this.handle = byId(id)
    this.field = partOf(this.root, '.control input')
    this.handle.addEventListener('input', () => this.show(this.stops[this.handle.valueAsNumber]))
    this.field.addEventListener('input', () => {
      // Not when the field is left: what stands below it would move away from the press that leaves it.
      this.remark('')
      this.point(typedPaise(this.field.value) ?? this.current)
    })
    this.field.addEventListener('change', () => this.typed())
    this.field.addEventListener('pointerdown', () => this.comeTo())
  }

  get amount(): Paise | undefined {
    return this.current
  }

  /** The amount stands as the bank gave it until the customer changes it, even beside the scale. */
  set(scale: Scale, amount: Paise | undefined): void {
    this.scale = scale
    this.stops = stopsOf(scale)
    this.handle.max = String(Math.max(1, this.stops.length - 1))
    const [low, high] = this.root.querySelectorAll('.slider-ends [id]')
    low!.textContent = written(this.stops[0])
    high!.textContent = written(this.stops.at(-1))
    this.setEnabled(true)
    this.show(amount)
  }

  /** Without a scale, as at the start. */
  clear(): void {
    this.set({ allowed: [] }, undefined)
  }

  setEnabled(isEnabled: boolean): void {
    this.handle.disabled = !isEnabled || this.stops.length < 2
    this.field.disabled = this.handle.disabled
  }

  /** Whoever comes to the field types over the old amount, as with the tab key. Another press places the cursor. */
  private comeTo(): void {
    if (this.field === document.activeElement) return
    this.field.addEventListener('click', () => this.field.select(), { once: true })
  }

  /** What is no amount says so; one beside the scale is moved onto it, and the customer is told. */
  private typed(): void {
    if (!this.field.value) return this.show(this.current)
    const wanted = typedPaise(this.field.value)
    if (wanted === undefined) return
    const possible = possibleAmount(this.scale, wanted)
    if (wanted === possible || wanted === this.current) return this.show(wanted)
    this.show(possible, saying(this.root, 'moved', `₹${written(possible)}`))
    holdPress(this.root)
  }

  private show(amount: Paise | undefined, remark = ''): void {
    this.current = amount
    this.field.value = written(amount)
    this.point(amount)
    this.remark(remark)
    showFieldError(this.field.id, '')
  }

  private remark(text: string): void {
    partOf(this.root, '.slider-moved').textContent = text
  }

  private point(amount: Paise | undefined): void {
    const stop = stopBelow(this.stops, amount ?? 0)
    this.handle.value = String(stop)
    this.handle.setAttribute('aria-valuetext', `₹${written(amount ?? 0)}`)
    this.handle.style.setProperty('--filled', `${(stop / Number(this.handle.max)) * 100}%`)
  }
}
