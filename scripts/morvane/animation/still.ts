/** Steps that must not run while something moves wait here for the end of the transition. */
let waiting: (() => void)[] = []

export function whenStill(step: () => void): void {
  if (morvane.animation.isanimating) waiting.push(step)
  else step()
}

export function comeToRest(): void {
  morvane.animation.isanimating = false
  const steps = waiting
  waiting = []
  for (const step of steps) whenStill(step)
}
