import { parts, type Phone, type PhonePart } from './phone/state'

/**
 * The phone's frame on a wide window, with a panel for what a person can do to the phone;
 * on a small one the app takes the whole.
 */
const frame = document.getElementById('screen') as HTMLIFrameElement
const panel = document.getElementById('panel')!
const asked = new URLSearchParams(location.search)
const phone = (): Phone | undefined => (frame.contentWindow as typeof globalThis | null)?.halvernPhone

const sizes: Readonly<Record<string, readonly [width: number, height: number]>> = {
  small: [600, 960],
  tablet: [820, 1180],
}
let [width, height] = sizes[asked.get('device') ?? ''] ?? [390, 844]

/** A device larger than the window is drawn smaller; its app does not notice. */
function fit(): void {
  const room = Math.min(1, (window.innerHeight - 56) / height, (window.innerWidth - 360) / width)
  // Its edge falls between two pixels otherwise.
  const scale = Math.floor(width * room) / width
  for (const [property, value] of Object.entries({
    width: `${width}px`,
    height: `${height}px`,
    scale: String(scale),
  })) {
    document.body.style.setProperty(`--${property}`, value)
  }
}

function turn(): void {
  if (phone()?.isRotationLocked()) return
  ;[width, height] = [height, width]
  fit()
}

const send = (text: string): Promise<unknown> =>
  fetch('/sandbox/push', {
    method: 'POST',
    body: JSON.stringify({ user: asked.get('user') ?? 'resident', message: text }),
  })

const actions: readonly (readonly [text: string, act: () => unknown])[] = [
  ['Back key', () => phone()?.pressBack()],
  ['Turn the device', turn],
  ['Send a push message', () => send('Your monthly statement is ready.')],
]

function setting(part: PhonePart): HTMLElement {
  const { name, states } = parts[part]
  const choice = document.createElement('select')
  choice.append(...Object.entries(states).map(([state, text]) => new Option(text, state)))
  choice.addEventListener('change', () => phone()?.change({ [part]: choice.value }))
  frame.addEventListener('load', () => {
    choice.value = phone()?.state[part] ?? ''
  })
  const label = document.createElement('label')
  label.append(name, choice)
  return label
}

panel.append(
  ...actions.map(([text, act]) => {
    const button = Object.assign(document.createElement('button'), { type: 'button', textContent: text })
    button.addEventListener('click', () => void act())
    return button
  }),
  ...(Object.keys(parts) as PhonePart[]).map(setting),
)
window.addEventListener('resize', fit)
fit()
frame.src = `/phone/app.html${location.search}`
