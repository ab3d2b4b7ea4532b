import { setShown } from '#core'
import { markStep } from '#morvane'
import { showOnly } from '../shared/controls/kit'

export const marks = 'depositSteps'

/** Shows one of a page's steps, by the ids of them all: the details, their summary, then the unmarked results. */
export function showStep<Name extends string>(steps: Readonly<Record<Name, string>>, shown: Name): void {
  const at = Object.keys(steps).indexOf(shown)
  setShown(marks, at < 2)
  markStep(marks, at)
  showOnly(Object.values(steps), steps[shown])
}
