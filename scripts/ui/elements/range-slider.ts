import { caption } from '../texts'

/** Two handles on one line, for the lowest and the highest value that counts. */
interface RangeSliderOptions {
  readonly min: number
  readonly max: number
  readonly step?: number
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
  { min, max, step = 1, write = String, released }: RangeSliderOptions,
): RangeSlider {
  const handle = (name: string, value: number): HTMLInputElement => {
    const input = document.createElement('input')
    Object.assign(input, { type: 'range', min: String(min), max: String(max), step: String(step) })
    input.value = String(value)
    input.setAttribute('aria-label', name)
    return input
  }
  const [low, high] = [handle(caption('LIT_UI_START'), min), handle(caption('LIT_UI_END'), max)]
  const shown = document.createElement('output')
  const track = document.createElement('div')
  track.className = 'range-slider'
  track.append(low, high)
  const share = (input: HTMLInputElement): string => `${((input.valueAsNumber - min) / (max - min)) * 100}%`
  const draw = (): void => {
    track.style.setProperty('--low', share(low))
    track.style.setProperty('--high', share(high))
    // With both handles at the upper end only the lower one can still move.
    low.style.zIndex = low.valueAsNumber > (min + max) / 2 ? '2' : '1'
    for (const input of [low, high]) input.setAttribute('aria-valuetext', write(input.valueAsNumber))
    shown.textContent = `${write(low.valueAsNumber)} – ${write(high.valueAsNumber)}`
  }
  low.addEventListener('input', () => {
    low.value = String(Math.min(low.valueAsNumber, high.valueAsNumber))
    draw()
  })
  high.addEventListener('input', () => {
    high.value = String(Math.max(low.valueAsNumber, high.valueAsNumber))
    draw()
  })
  for (const input of [low, high])
    input.addEventListener('change', () => released(low.valueAsNumber, high.valueAsNumber))
  place.replaceChildren(shown, track)
  draw()
  return {
    set: (from, to) => {
      low.value = String(from)
      high.value = String(to)
      draw()
    },
  }
}
