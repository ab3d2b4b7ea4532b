import { setShown } from '#core'

/** Shows one of a page's steps, by the ids of them all. */
export function showOnly<Name extends string>(steps: Readonly<Record<Name, string>>, shown: Name): void {
  for (const [name, id] of Object.entries<string>(steps)) setShown(id, name === shown)
  guiutils.readjustHeight()
  window.scrollTo(0, 0)
}
