import { guard } from '../names/guard'

/**
 * A screen is laid out once. Asking for a size, scrolling or focusing makes the browser lay out all that has changed;
 * so while a screen is built such steps wait, and follow together at its end: each once, before anything is painted.
 */
const waiting = new Set<() => unknown>()
let builders = 0

/**
 * A load hook that awaits what is at hand goes on a few turns of the promise queue later, and so does a screen that it
 * launches. Whatever takes more turns than these costs a second layout, and nothing else.
 */
const turnsAtHand = 32

export function build(steps: () => void): void {
  builders += 1
  try {
    steps()
  } finally {
    void finish()
  }
}

async function finish(): Promise<void> {
  for (let turn = 0; turn < turnsAtHand; turn += 1) await Promise.resolve()
  builders -= 1
  if (builders > 0) return
  const steps = [...waiting]
  waiting.clear()
  for (const step of steps) guard('Measuring the screen', step)
}

/** Runs a step that needs the page laid out: at once, or when the screen that is being built stands. */
export function whenBuilt<Result>(step: () => Result): Result | undefined {
  if (builders === 0) return step()
  waiting.add(step)
  return undefined
}
