/*
 * Makes the table of interfaces that ends a documentation page, and tells when the page on disk
 * differs from it. Writing and checking both go through `pageAsDue`, which bundles the
 * definitions, imports the bundle and sets fresh rows behind the page's own words. The page is
 * therefore input as well as output, and must exist beforehand.
 */
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { build } from 'esbuild'
import { interfaceFiles } from './bank-module'
import type { Problem } from './checks/problem'
import { forNode } from './for-node'

/** The page for whoever connects a middleware ends in a table of all interfaces, made from their definitions. */
const page = 'docs/middleware.md'
/**
 * Also the mark at which the old page is cut. If it changes here alone, the old table stays and a
 * second one follows it.
 */
const head = '| defined in | interfaces |\n|---|---|\n'
/** What only the developers' own pages ask for. */
const forBenches = /^(Bench|Trial)/

interface Definitions {
  /**
   * One module for each file, in the files' order: export name, then interface name, then
   * definition.
   */
  readonly parts: readonly Readonly<Record<string, Readonly<Record<string, object>>>>[]
  readonly orderOf: (name: string) => unknown
  readonly followsSignOff: (work: object) => boolean
  readonly beforeSignIn: readonly string[]
}

export const writeMiddlewarePage = async (root: string, workplace: string): Promise<void> =>
  writeFileSync(join(root, page), await pageAsDue(root, workplace))

export async function middlewarePageProblems(root: string, workplace: string): Promise<Problem[]> {
  const isTrue = readFileSync(join(root, page), 'utf8') === (await pageAsDue(root, workplace))
  return isTrue ? [] : [{ files: [page], text: `${page}: the interfaces have changed; run \`npm run build\`` }]
}

async function pageAsDue(root: string, workplace: string): Promise<string> {
  const files = interfaceFiles(root)
  const definitions = await loadDefinitions(root, workplace, files)
  const rows = files.flatMap((file, at) => {
    // Every export of an interface file is taken for a table of interfaces.
    const names = Object.values(definitions.parts[at]!)
      .flatMap((table) => Object.entries(table))
      .filter(([name]) => !forBenches.test(name))
      .map(([name, work]) => `\`${name}\`${marksOf(name, work, definitions)}`)
    // A file whose names are all for benches gets no row.
    return names.length ? `| [${file.replace('bank/interfaces/', '')}](../${file}) | ${names.join(', ')} |\n` : []
  })
  const [words] = readFileSync(join(root, page), 'utf8').split(head)
  return words + head + rows.join('')
}

/**
 * An interface with an order that is also asked for before sign-in ends in `\*°`; the backslash
 * keeps Markdown from reading the star as emphasis.
 */
const marksOf = (name: string, work: object, { orderOf, followsSignOff, beforeSignIn }: Definitions): string =>
  (orderOf(name) ? '\\*' : '') + (followsSignOff(work) ? '†' : '') + (beforeSignIn.includes(name) ? '°' : '')

async function loadDefinitions(root: string, workplace: string, files: readonly string[]): Promise<Definitions> {
  const outfile = join(workplace, 'definitions.mjs')
  // Two files become `part0` and `part1`, listed as `[part0, part1]`, so a module is found by its
  // file's position.
  const contents = `${files.map((file, at) => `import * as part${at} from './${file}'`).join('\n')}
    export const parts = [${files.map((_file, at) => `part${at}`).join(', ')}]
    export { followsSignOff, orderOf } from './bank/model/held-orders'
    export { beforeSignIn } from './bank/admission'`
  await build({
    stdin: { contents, resolveDir: root, loader: 'ts' },
    outfile,
    ...forNode,
  })
  return (await import(pathToFileURL(outfile).href)) as Definitions
}
