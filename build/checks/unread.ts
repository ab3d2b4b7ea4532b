import { readdirSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { filesBelow } from '../files'

/** What scripts name: elements, whole or by a beginning to which they add the rest. */
interface Named {
  readonly words: Set<string>
  readonly beginnings: Set<string>
}
const wordsIn = (text: string): readonly string[] => text.match(/\w+/g) ?? []

/** A feature is a folder; the framework, the core and shared code serve every page. */
const featureOf = (file: string): string => /^scripts\/app\/(?!core|shared)([^/]+)\//.exec(file)?.[1] ?? ''

const field = /<(?:input|textarea|select)\b[^>]*>/g
/** Whoever pages or searches through a list fills nothing in, and a `Period` finds its two days by itself. */
const isFilledIn = (tag: string): boolean =>
  !/\stype="?(?:hidden|button|submit|radio|checkbox|range|file|search)|\s(?:readonly|disabled)\b/i.test(tag) &&
  !/\sid="?(?:fgp_|\w+(?:_filter|_startdate|_enddate)\b)/.test(tag)

/** Fields that no script of their page reads: the customer fills them in, and the bank never gets it. */
export function unreadFields(root: string, app: string): string[] {
  const named = new Map<string, Named>()
  const features = new Map<string, string>()
  for (const file of filesBelow(root, 'scripts', /(?<!\.test)\.ts$/)) {
    const feature = featureOf(file)
    features.set(basename(file, '.ts'), feature)
    const { words, beginnings } = named.get(feature) ?? { words: new Set(), beginnings: new Set() }
    named.set(feature, { words, beginnings })
    const script = readFileSync(join(root, file), 'utf8')
    for (const word of wordsIn(script)) words.add(word)
    for (const [, quoted, filled] of script.matchAll(/'(\w{2,})'|(\w+)\$\{/g)) beginnings.add(quoted ?? filled!)
  }
  const pages = join(app, 'screens')
  return readdirSync(pages)
    .filter((file) => file.endsWith('_en.html'))
    .flatMap((file) => {
      const page = readFileSync(join(pages, file), 'utf8')
      const units = [...page.matchAll(/\/scripts\/app\/(\w+)\.js"/g)].map(([, unit]) => features.get(unit!) ?? '')
      if (units.includes('bench')) return []
      const known = [...new Set(['', ...units])].map((feature) => named.get(feature)!)
      return [...page.matchAll(field)]
        .filter(([tag]) => isFilledIn(tag))
        .map(([tag]) => /\bid="?([^"\s>]+)/.exec(tag)?.[1] ?? '')
        .filter((id) => !isNamed(id, known))
        .map((id) => `screens/${file} has the field ${id}, which no script of its feature reads`)
    })
}

/** Whole, or put together of a beginning, numbers and a rest. A field of a record is also known by its own name. */
export function isNamed(id: string, known: readonly Named[]): boolean {
  const name = id.replace(/^\d+|_0$/g, '')
  if (!name || known.some(({ words }) => words.has(name))) return true
  return Array.from(name, (_sign, at) => [name.slice(0, at), name.slice(at)] as const).some(
    ([beginning, rest]) =>
      (beginning.endsWith('__') || known.some(({ beginnings }) => beginnings.has(beginning))) && isNamed(rest, known),
  )
}

const entry = /interface (\w*Entry)\b[^{]*\{([^]*?)\n\}/g

/** Parts of an entry that a form reads, and that no script which knows the entry takes from there. */
export function unusedParts(root: string): string[] {
  const scripts = filesBelow(root, 'scripts/app', /^scripts\/app\/(?!core|shared|bench).*(?<!\.test)\.ts$/).map(
    (file) => ({
      file,
      script: readFileSync(join(root, file), 'utf8').replace(/\/\*[^]*?\*\//g, ''),
    }),
  )
  return scripts.flatMap(({ file, script }) =>
    [...script.matchAll(entry)].flatMap(([, name, parts]) => {
      const concerned = scripts.filter(
        (other) => featureOf(other.file) === featureOf(file) && wordsIn(other.script).includes(name!),
      )
      return [...parts!.matchAll(/^ {2}(?:readonly )?(\w+)\??:/gm)]
        .filter(([, part]) => !concerned.some((other) => takes(other.script, part!)))
        .map(([, part]) => `${file} has ${part} in ${name}, and nobody uses it`)
    }),
  )
}

/** By its name, or out of the record. Who only makes the record does not use it. */
export const takes = (script: string, part: string): boolean =>
  new RegExp(`\\.${part}\\b|'${part}'|\\{[^{}]*\\b${part}\\b[^{}]*\\}(?:: | = |\\)(?:: [^=]+)? =>)`).test(script)
