import { setShown } from '#core'
import { markStep } from '#morvane'

export const marks = 'depositSteps'

/** Shows one of a page's steps, by the ids of them all: the details, their summary, then the unmarked results. */
export function showOnly<Name extends string>(steps: Readonly<Record<Name, string>>, shown: Name): void {
  for (const [name, id] of Object.entries<string>(steps)) setShown(id, name === shown)
  const at = Object.keys(steps).indexOf(shown)
  setShown(marks, at < 2)
  markStep(marks, at)
  guiutils.readjustHeight()
  window.scrollTo(0, 0)
}
