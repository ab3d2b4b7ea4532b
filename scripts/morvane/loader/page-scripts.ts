import { type Attempt, attemptsAt } from '../general/attempts'
import { guard } from '../names/guard'
import { runUnit } from '../names/registry'

/** Page scripts are fetched once and run at every visit of a page that lists them. */
const scripts = new Map<string, () => void>()
const attempts = new Map<string, Attempt>()

globalThis.morvaneUnit = (script) => {
  const [path] = (document.currentScript as HTMLScriptElement).getAttribute('src')!.split('?')
  scripts.set(path!, script)
}

/** Answers whether all are there: a page without its script would stand there dead. */
export const fetchScripts = async (paths: readonly string[]): Promise<boolean> =>
  (await Promise.all(paths.map(fetchScript))).every(Boolean)

function fetchScript(path: string): Promise<boolean> {
  const attempt =
    attempts.get(path) ?? attemptsAt(path, (src) => Object.assign(document.createElement('script'), { src }))
  attempts.set(path, attempt)
  return attempt()
}

export function runScripts(paths: readonly string[]): void {
  for (const path of paths) {
    const script = scripts.get(path)
    if (script) guard(path, () => runUnit(path, script))
  }
}
