import { setShown } from '#core'

/** Shows one of a page's steps, from its top, in place of the others. Both are given by their ids. */
export function showOnly(steps: readonly string[], shown: string | undefined): void {
  for (const step of steps) setShown(step, step === shown)
  guiutils.readjustHeight()
  window.scrollTo(0, 0)
}
