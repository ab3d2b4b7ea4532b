/*
 * Bundles the sandbox bank's server into a single module with esbuild and imports it into the
 * running process. The interface files are looked up on disk at each build and reach the bundle
 * through a module that exists only in memory.
 */
import { build } from 'esbuild'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import type * as Server from '../bank/server'
import { filesBelow } from './files'
import { forNode } from './for-node'

export const loadBank = async (root: string, workplace: string): Promise<typeof Server> =>
  (await import(pathToFileURL(await compileBank(root, workplace)).href)) as typeof Server

export const interfaceFiles = (root: string): readonly string[] =>
  filesBelow(root, 'bank/interfaces', /(?<!\.test)\.ts$/)

let loads = 0
/** Compiles the sandbox bank, with every file of its interfaces, into one module. */
export async function compileBank(root: string, workplace: string): Promise<string> {
  // Node caches imports by URL, so a repeated name would give back the earlier module with its
  // state. The process id keeps parallel processes apart in one workplace.
  const outfile = join(workplace, `bank-${process.pid}-${++loads}.mjs`)
  const files = interfaceFiles(root)
  const gathered = `${files.map((file, at) => `import * as part${at} from './${file}'`).join('\n')}
    export const tables = [${files.map((_file, at) => `...Object.values(part${at})`).join(', ')}]`
  await build({
    absWorkingDir: root,
    entryPoints: ['bank/server.ts'],
    outfile,
    ...forNode,
    sourcemap: 'inline',
    plugins: [
      {
        name: 'the interfaces of the bank',
        setup(builder) {
          // The namespace confines the catch-all loader below to this one import. `resolveDir` is
          // needed because generated text has no folder from which its relative imports could
          // resolve.
          builder.onResolve({ filter: /^\.\/interfaces$/ }, () => ({ path: 'interfaces', namespace: 'bank' }))
          builder.onLoad({ filter: /.*/, namespace: 'bank' }, () => ({
            contents: gathered,
            resolveDir: root,
            loader: 'ts',
          }))
        },
      },
    ],
  })
  return outfile
}
