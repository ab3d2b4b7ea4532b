import { guard } from '../names/guard'
import { runUnit } from '../names/registry'

/** Page scripts are fetched once and run at every visit of a page that lists them. */
const scripts = new Map<string, () => void>()
const arriving = new Map<string, Promise<boolean>>()

globalThis.morvaneUnit = (script) => {
  const path = (document.currentScript as HTMLScriptElement).getAttribute('src')!
  scripts.set(path, script)
}

/** Answers whether all are there: a page without its script would stand there dead. */
export const fetchScripts = async (paths: readonly string[]): Promise<boolean> =>
  (await Promise.all(paths.map(fetchScript))).every(Boolean)

function fetchScript(path: string): Promise<boolean> {
  const known = arriving.get(path)
  if (known) return known
  const arrival = new Promise<boolean>((resolve) => {
    const element = document.createElement('script')
    element.src = path
    element.addEventListener('load', () => resolve(true))
    element.addEventListener('error', () => {
      arriving.delete(path)
      element.remove()
      resolve(false)
    })
    document.head.append(element)
  })
  arriving.set(path, arrival)
  return arrival
}

export function runScripts(paths: readonly string[]): void {
  for (const path of paths) {
    const script = scripts.get(path)
    if (script) guard(path, () => runUnit(path, script))
  }
}
