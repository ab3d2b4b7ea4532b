/*
 * Keeps packages from reaching the page twice. One half gathers the date-fns names that the
 * sources import, and gives the code that lends them and the plugin that borrows them; the other
 * reads esbuild's metafiles and reports packages found in more than one script.
 */
import type { Metafile, Plugin } from 'esbuild'
import { readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { filesBelow } from '../files'

/** Everybody works with dates: the framework's script carries what any script imports of date-fns, and lends it. */
export function sharedDates(root: string): { readonly lend: string; readonly borrow: Plugin } {
  // Only this form of import, in single quotes, is seen. From 'addDays, format as show, type
  // Locale' the first words are addDays, format and type, and the last is dropped below.
  const imported = filesBelow(root, 'scripts', /(?<!\.test)\.ts$/)
    .flatMap((file) => [...readFileSync(join(root, file), 'utf8').matchAll(/\bimport \{([^}]+)\} from 'date-fns'/g)])
    .flatMap(([, list = '']) => list.split(',').map((entry) => entry.trim().split(' ')[0]!))
  // The same text serves as import list, object and destructuring pattern, so it must hold plain
  // names without aliases.
  const names = `{ ${[...new Set(imported)]
    .filter((name) => name && name !== 'type')
    .sort()
    .join(', ')} }`
  return {
    lend: `import ${names} from 'date-fns'\nglobalThis.morvaneDates = ${names}`,
    borrow: {
      name: 'shared dates',
      setup(builder) {
        builder.onResolve({ filter: /^date-fns$/ }, ({ path }) => ({ path, namespace: 'dates', sideEffects: false }))
        builder.onLoad({ filter: /.*/, namespace: 'dates' }, () => ({
          contents: `export const ${names} = morvaneDates`,
        }))
      },
    },
  }
}

/** A package that two scripts of the page carry would be fetched, and kept, twice. */
export function secondCopies(builds: readonly Metafile[]): string[] {
  const carriers = new Map<string, Set<string>>()
  for (const [script, { inputs }] of builds.flatMap(({ outputs }) => Object.entries(outputs))) {
    for (const [file, { bytesInOutput }] of Object.entries(inputs)) {
      // The greedy start finds the last node_modules, so a nested package counts under its own
      // name.
      const [, name] = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(file) ?? []
      // An input with no bytes in the output was shaken out and is not carried.
      if (name && bytesInOutput) carriers.set(name, (carriers.get(name) ?? new Set<string>()).add(basename(script)))
    }
  }
  return [...carriers]
    .filter(([, scripts]) => scripts.size > 1)
    .map(
      ([name, scripts]) =>
        `The package ${name} is in ${[...scripts].join(' and ')}. ` +
        'Import it in one place, a part of the core or a file of scripts/ui/later, and let the others call that.',
    )
}
