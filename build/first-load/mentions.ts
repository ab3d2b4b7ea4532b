import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { scriptsOf } from '../page-scripts'
import { coreScript, firstScreens, frameworkScript } from './plan'

/**
 * The words in the scripts and pages that come first. A message, list or style whose name is not among them cannot be
 * asked for before the rest has come.
 */
export interface Mentions {
  readonly words: ReadonlySet<string>
  /** Beginnings of class names that a script completes, as in `message-${type}`. */
  readonly stems: readonly string[]
}

export function mentionsOfFirstLoad(app: string): Mentions {
  const place = (path: string): string => join(app, 'screens', path)
  const isThere = (path: string): boolean => existsSync(place(path))
  const ofScreens = firstScreens.flatMap((screen) =>
    (['IB', 'MB'] as const).flatMap((layout) => [
      `${screen}_${layout}_en.html`,
      `definitions/${screen}_${layout}.json`,
      ...scriptsOf(screen, layout, isThere),
    ]),
  )
  const files = new Set(['morvanefirstpage.html', frameworkScript, coreScript, ...ofScreens].filter(isThere))
  const text = [...files].map((file) => readFileSync(place(file), 'utf8').split('\n//# sourceMappingURL')[0]).join('\n')
  return {
    words: new Set(text.match(/[\w-]+/g)),
    stems: [...new Set(text.match(/(?<![\w-])[a-z][\w-]*-(?=\$)/g))],
  }
}
