import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { filesBelow } from '../files'

const calls =
  'byId|chosenOption|closePanel|getElemValue|getElementById|inputOf|openPanel|Period|Picker|Questions|setElemValue|setShown|setText|showAwaited|Terms|typedIn'
const spelt = [
  new RegExp(`\\b(?:${calls})(?:<\\w+>)?\\(\\s*'([\\w-]+)'`, 'g'),
  /\b(?:code|text): '[^']*', fields: \['([\w-]+)'/g,
  /\bmissingOf\(\{ ([\w-]+)/g,
  /(?<=\bmissingOf\(\{[^}]*), ([\w-]+)/g,
]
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
  ...new Set(spelt.flatMap((place) => [...script.matchAll(place)].map(([, id]) => id!))),
]
