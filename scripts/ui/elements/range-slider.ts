import { caption } from '../texts'

/** Two handles on one line, for the lowest and the highest value that counts. */
interface RangeSliderOptions {
  readonly min: number
  readonly max: number
  readonly step?: number
  /** At its end the upper handle sets no limit: its value is Infinity. */
  readonly isOpen?: boolean
  /** How a value is shown above the line. */
  readonly write?: (value: number) => string
  /** Called when the customer lets go of a handle. */
  readonly released: (low: number, high: number) => void
}
interface RangeSlider {
  readonly set: (low: number, high: number) => void
}

/** Puts the slider into an element. Each handle is a slider of the browser's own; they cannot pass each other. */
export function startRangeSlider(
  place: HTMLElement,
  { min, max, step = 1, isOpen = false, write = String, released }: RangeSliderOptions,
): RangeSlider {
  /** What counts. A handle cannot stand beyond the line, and a bound can. */
  let from = min
  let to = isOpen ? Infinity : max
  const handle = (name: string): HTMLInputElement => {
    const input = document.createElement('input')
    Object.assign(input, { type: 'range', min: String(min), max: String(max), step: String(step) })
    input.setAttribute('aria-label', name)
    return input
  }
  const [low, high] = [handle(caption('LIT_UI_START')), handle(caption('LIT_UI_END'))]
  const shown = document.createElement('output')
  const track = document.createElement('div')
  track.className = 'range-slider'
  track.append(low, high)
  const share = (input: HTMLInputElement): string => `${((input.valueAsNumber - min) / (max - min)) * 100}%`
  const draw = (): void => {
    low.value = String(from)
    high.value = String(Math.min(to, max))
    track.style.setProperty('--low', share(low))
    track.style.setProperty('--high', share(high))
    // With both handles at the upper end only the lower one can still move.
    low.style.zIndex = low.valueAsNumber > (min + max) / 2 ? '2' : '1'
    low.setAttribute('aria-valuetext', write(from))
    high.setAttribute('aria-valuetext', write(to))
    shown.textContent = `${write(from)} – ${write(to)}`
  }
  low.addEventListener('input', () => {
    from = Math.min(low.valueAsNumber, high.valueAsNumber)
    draw()
  })
  high.addEventListener('input', () => {
    to = Math.max(low.valueAsNumber, high.valueAsNumber)
    if (isOpen && to === max) to = Infinity
    draw()
  })
  for (const input of [low, high]) input.addEventListener('change', () => released(from, to))
  place.replaceChildren(shown, track)
  draw()
  return {
    set: (least, most) => {
      from = least
      to = most
      draw()
    },
  }
}
