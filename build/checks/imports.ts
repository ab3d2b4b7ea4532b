/*
 * Finds imports by patterns over the text, without a parser, and returns breaches first, then
 * circles. Each import is held against the first rule whose place fits its file. Value imports
 * between files, and imports of whatever kind between shared topics, then become links that are
 * walked for circles. Paths are relative to the project with forward slashes, because rules and
 * topics are matched by how a path begins.
 */
import { posix } from 'node:path'
import { rules, sharedTopic, unitTestsKnow } from './import-rules'
import type { Problem, Sources } from './problem'

interface Import {
  readonly file: string
  /** A file of the project, or a name such as `#core`. */
  readonly target: string
  /**
   * Only `value` can close a circle among files; `later` is an `import()` call, which the rules
   * treat like a value.
   */
  readonly kind: 'value' | 'type' | 'later'
}

/** Imports against the rules, and circles of them. */
export function importProblems(sources: Sources): Problem[] {
  const scripts = [...sources.keys()].filter((file) => /\.tsx?$/.test(file))
  const imports = scripts.flatMap((file) => importsOf(file, sources))
  const topicOf = (file: string): string => sharedTopic.exec(file)?.[0] ?? ''
  const amongFiles = imports.filter(({ kind }) => kind === 'value').map(({ file, target }): Link => [file, target])
  // Topics are compared by their last folder, so `scripts/app/shared/orders/` and
  // `screens/shared/orders/` count as one and make no link.
  const amongTopics = imports
    .map(({ file, target }): Link => [topicOf(file), topicOf(target)])
    .filter(([from, to]) => from && to && posix.basename(from) !== posix.basename(to))
  return [
    ...imports.flatMap(breach),
    ...[...circles(amongFiles), ...circles(amongTopics)].map((circle) => ({
      files: circle,
      text: `a circle of imports: ${[...circle, circle[0]].join(' → ')}`,
    })),
  ]
}

// `import { type A }` still loads its file, so only `import type` counts as a type's import.
const statement = /^(?:import|export) (type )?(?:(?:[\w$]+,? )?(?:\* (?:as [\w$]+ )?|\{[^}]*\} )?from )?['"](.+?)['"]/gm
const call = /(typeof )?\bimport\(\s*['"](.+?)['"]/g
const comment = /^\s*(?:\/\/|\/?\*).*$/gm

function importsOf(file: string, sources: Sources): Import[] {
  // Lines that begin as comments are emptied first, or an import quoted in one would be counted.
  const code = sources.get(file)!.replace(comment, '')
  const found = (pattern: RegExp, kind: Import['kind']): Import[] =>
    [...code.matchAll(pattern)]
      .filter(([, , name]) => /^[.#]/.test(name!))
      .map(([, type, name]) => ({ file, target: resolve(name!, file, sources), kind: type ? 'type' : kind }))
  return [...found(statement, 'value'), ...found(call, 'later')]
}

function resolve(name: string, from: string, sources: Sources): string {
  if (name.startsWith('#')) return name
  const path = posix.join(posix.dirname(from), name)
  // A name that fits no source stays a bare path, which the rules can still judge.
  return ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((end) => path + end).find((file) => sources.has(file)) ?? path
}

const places = rules.map((rule) => ({ rule, pattern: new RegExp(`^${rule.files.replace('<feature>', '([^/.]+)')}`) }))

function breach({ file, target, kind }: Import): Problem[] {
  const place = places.find(({ pattern }) => pattern.test(file))
  if (!place) return [{ files: [file], text: `${file} stands in no folder that build/checks/import-rules.ts knows` }]
  const { knows, typesOf = [], says } = place.rule
  const [, feature = ''] = place.pattern.exec(file)!
  // Type imports and unit tests only widen what is open: `cards/a.test.ts` may import `bank/keys`,
  // `cards/a.ts` may not.
  const open = [...knows, ...(kind === 'type' ? typesOf : []), ...(/\.test\.tsx?$/.test(file) ? unitTestsKnow : [])]
  if (open.some((known) => target.startsWith(known.replace('<feature>', feature)))) return []
  return [{ files: [file], text: `${file} imports ${target}, but ${says}` }]
}

type Link = readonly [from: string, to: string]

/** One circle for each link that leads back to where the walk came from. */
function circles(links: readonly Link[]): string[][] {
  const onward = new Map<string, Set<string>>()
  for (const [from, to] of links) onward.set(from, (onward.get(from) ?? new Set<string>()).add(to))
  const found: string[][] = []
  const done = new Set<string>()
  const walk = (place: string, way: readonly string[]): void => {
    // The way is cut where the circle starts: reaching b again after a, b, c gives b, c.
    if (way.includes(place)) return void found.push(way.slice(way.indexOf(place)))
    if (done.has(place)) return
    for (const next of onward.get(place) ?? []) walk(next, [...way, place])
    // Marked only once all its links are walked; later walks then stop here instead of telling the
    // same circle again.
    done.add(place)
  }
  for (const start of onward.keys()) walk(start, [])
  return found
}
