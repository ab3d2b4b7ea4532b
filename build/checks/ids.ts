import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { filesBelow } from '../files'

const calls =
  'byId|chosenOption|closePanel|getElemValue|getElementById|inputOf|openPanel|Period|Picker|Questions|setElemValue|setShown|setText|showAwaited|Terms|typedIn'
const spelt = [
  new RegExp(`\\b(?:${calls})(?:<\\w+>)?\\(\\s*'([\\w-]+)'`, 'g'),
  /\b(?:code|text): '[^']*', fields: \['([\w-]+)'/g,
]
/** Where a record begins that has a field for each id: entries that may be missing, lines of a summary or a receipt. */
const records = /\b(?:(?:missingOf|writeLines)\(|(?:summary|receipt|lines)(?::| =) \(.*\).*=> \()(?=\{)/g
/** The page's own messages are made when they open. */
const madeLater = /^popup_/

/** Ids that a screen's script names and no page has: nothing would be shown, read or refused there, without a word. */
export function unknownIds(root: string, app: string): string[] {
  const pages = join(app, 'screens')
  const known = new Set(
    readdirSync(pages)
      .filter((file) => file.endsWith('_en.html'))
      .flatMap((file) =>
        [...readFileSync(join(pages, file), 'utf8').matchAll(/\bid="?([^"\s>]+)/g)].map(([, id]) => id!),
      ),
  )
  return filesBelow(root, 'scripts/app', /^scripts\/app\/(?!core|bench).*(?<!\.test)\.ts$/).flatMap((file) =>
    idsIn(readFileSync(join(root, file), 'utf8'))
      .filter((id) => !known.has(id) && !madeLater.test(id))
      .map((id) => `${file} names the element ${id}, which no page has`),
  )
}

export const idsIn = (script: string): readonly string[] => [
  ...new Set([
    ...spelt.flatMap((place) => [...script.matchAll(place)].map(([, id]) => id!)),
    ...[...script.matchAll(records)].flatMap(({ 0: start, index }) => fieldsOf(script.slice(index + start.length))),
  ]),
]

/** The record's own fields: the names that stand deeper belong to something else. */
function fieldsOf(record: string): string[] {
  const fields: string[] = []
  let depth = 0
  for (const [sign, field] of record.matchAll(/'[^'\n]*'|`[^`]*`|[([{]|[)\]}]|(?<=[{,]\s*)(\w+)(?=\s*[:,}])/g)) {
    if ('([{'.includes(sign)) depth += 1
    else if (')]}'.includes(sign)) depth -= 1
    else if (field && depth === 1) fields.push(field)
    if (depth === 0) break
  }
  return fields
}
