/**
 * Reads call texts such as `morvane.app.sameaccfunc('SA', 3, this, event)`, which pages, settings and server data
 * hold. A call is a registered name with literal arguments and nothing else; nothing is evaluated.
 */
interface CallContext {
  readonly self?: unknown
  readonly event?: Event
}
type Operation = (...args: unknown[]) => unknown

const roots = ['morvane', 'halvern', 'loader', 'guiutils', 'uibase']
const globalNames = new Set<string>()
/** Bare names that call texts may use, besides the namespaces. */
export const allowGlobals = (names: readonly string[]): void => names.forEach((name) => globalNames.add(name))

const callText = /^([A-Za-z_$][\w$]*(?:\.[A-Za-z_$][\w$]*)*)\s*(?:\((.*)\))?$/s
const argumentText =
  /\s*(?:'((?:[^'\\]|\\.)*)'|"((?:[^"\\]|\\.)*)"|(-?\d+(?:\.\d+)?)|(this|event|true|false|null|undefined))\s*(,|$)/gsy

/** Runs the call and hands back its result; a text that is no such call is refused with an error. */
export function runCall(text: string, context: CallContext = {}): unknown {
  const [, path, inside = ''] = callText.exec(text.trim().replace(/;$/, '').trimEnd()) ?? []
  if (!path) throw new Error(`Not a call: ${text}`)
  const { owner, value } = lookUp(path)
  if (typeof value !== 'function') throw new Error(`No operation is named ${path}`)
  return (value as Operation).apply(context.self ?? owner, readArguments(inside, context))
}

/** The value behind a dotted name of the app, such as a flag that a screen waits for. */
export const readName = (path: string): unknown => lookUp(path).value

function lookUp(path: string): { owner: unknown; value: unknown } {
  const names = path.split('.')
  const root = names[0]!
  if (!roots.includes(root) && !globalNames.has(root)) return { owner: undefined, value: undefined }
  let owner: unknown = globalThis
  let value: unknown = globalThis
  for (const name of names) {
    owner = value
    value =
      owner !== null && owner !== undefined && Object.hasOwn(owner, name)
        ? (owner as Record<string, unknown>)[name]
        : undefined
  }
  return { owner, value }
}

function readArguments(text: string, context: CallContext): unknown[] {
  if (!text.trim()) return []
  const values: unknown[] = []
  argumentText.lastIndex = 0
  for (;;) {
    const found = argumentText.exec(text)
    if (!found) throw new Error(`Not literal arguments: ${text}`)
    const [, single, double, number, word, separator] = found
    values.push(
      word ? wordValue(word, context) : number ? Number(number) : (single ?? double ?? '').replace(/\\(.)/gs, '$1'),
    )
    if (!separator) return values
  }
}

const words: Record<string, unknown> = { true: true, false: false, null: null }
const wordValue = (word: string, { self, event }: CallContext): unknown =>
  word === 'this' ? self : word === 'event' ? event : words[word]
