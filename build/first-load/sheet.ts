import type { Mentions } from './mentions'

/** A rule of a style sheet: what stands before its braces, and what inside. */
interface Rule {
  readonly head: string
  readonly body: string
}

export interface Sheets {
  readonly fonts: string
  /** The rules that can apply before the rest has come, in their order. */
  readonly first: string
  /** Takes the place of the first. */
  readonly whole: string
}

/** Takes a minified sheet. Fonts stand apart: a browser would set them up anew with the sheet that names them. */
export function splitSheet(sheet: string, mentions: Mentions): Sheets {
  const all = rulesOf(sheet)
  const rules = all.filter(({ head }) => head !== '@font-face')
  const needed = neededOf(rules, mentions)
  const words = new Set(textOf(needed).match(/[\w-]+/g))
  const movements = rules.filter(({ head }) => words.has(/^@keyframes (.+)/.exec(head)?.[1] ?? ''))
  return {
    fonts: textOf(all.filter(({ head }) => head === '@font-face')),
    first: textOf([...needed, ...movements]),
    whole: textOf(rules),
  }
}

function neededOf(rules: readonly Rule[], mentions: Mentions): Rule[] {
  return rules.flatMap((rule) => {
    if (rule.head.startsWith('@keyframes')) return []
    if (!/^@(media|supports|container)/.test(rule.head)) return canApply(rule.head, mentions) ? [rule] : []
    const body = textOf(neededOf(rulesOf(rule.body), mentions))
    return body ? [{ head: rule.head, body }] : []
  })
}

/** One of the selectors asks only for classes and ids that are mentioned. What stands in brackets may be a choice. */
function canApply(selectors: string, { words, stems }: Mentions): boolean {
  const bare = selectors.replace(/\([^()]*\)|\[[^\]]*\]/g, '')
  if (bare !== selectors) return canApply(bare, { words, stems })
  const isMentioned = (name: string): boolean => words.has(name) || stems.some((stem) => name.startsWith(stem))
  return bare.split(',').some((selector) => (selector.match(/(?<=[.#])[\w-]+/g) ?? []).every(isMentioned))
}

function rulesOf(sheet: string): Rule[] {
  const rules: Rule[] = []
  let [start, opening, depth] = [0, 0, 0]
  // Texts in quotes are stepped over: they may hold braces.
  for (const { 0: mark, index } of sheet.matchAll(/"(?:\\.|[^"\\])*"|'(?:\\.|[^'\\])*'|\\.|[{}]/g)) {
    if (mark === '{' && depth++ === 0) opening = index
    if (mark !== '}' || --depth > 0) continue
    rules.push({ head: sheet.slice(start, opening).trim(), body: sheet.slice(opening + 1, index) })
    start = index + 1
  }
  return rules
}

const textOf = (rules: readonly Rule[]): string => rules.map(({ head, body }) => `${head}{${body}}\n`).join('')
