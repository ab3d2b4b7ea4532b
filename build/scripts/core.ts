import { build, type BuildOptions, type Metafile, type Plugin } from 'esbuild'
import { readFileSync, rmSync } from 'node:fs'
import { basename, join } from 'node:path'
import { filesBelow } from '../files'
import { comesFirst, coreScript, lateFamilies, restScript } from '../first-load/plan'

/**
 * The core becomes two modules. The rest imports what comes first, so that the bundler puts all of that, once, into a
 * file of its own: that file is the core's script. The rest also carries the families of the framework that come late.
 */
export async function buildCore(root: string, outdir: string, common: BuildOptions): Promise<Metafile> {
  const { metafile } = await build({
    ...common,
    metafile: true,
    format: 'esm',
    splitting: true,
    entryPoints: { first: 'core:first', [basename(restScript, '.js')]: 'core:rest' },
    chunkNames: basename(coreScript, '.js'),
    outdir,
    plugins: [halves(join(root, 'scripts/app/core')), ...(common.plugins ?? [])],
  })
  rmSync(join(outdir, 'first.js'))
  return metafile
}

function halves(core: string): Plugin {
  const parts = filesBelow(core, '.', /\/register\.ts$/)
  const families = lateFamilies.flatMap((folder) => filesBelow(core, `../../../${folder}`, /\/register\.ts$/))
  const kits = readFileSync(join(core, 'kit.ts'), 'utf8').match(/^export [^']+ from '.+'$/gm) ?? []
  const imports = (paths: readonly string[]): string => paths.map((path) => `import './${path}'`).join('\n')
  const modules: Readonly<Record<string, string>> = {
    'core:first-kit': kits.filter((line) => comesFirst(line.split("'./")[1]!)).join('\n'),
    'core:first': `import * as kit from 'core:first-kit'
      ${imports(['UIUX_HalvernConsumerAppCommon', ...parts.filter(comesFirst)])}
      globalThis.halvernKit = kit`,
    // A fetch that was given up may still arrive, after the one that took its place.
    'core:once': `if (globalThis.halvernIsWhole) throw new Error('The rest of the core is here already')`,
    'core:rest': `import 'core:first'
      import 'core:once'
      ${imports(families)}
      import * as kit from './kit'
      ${imports([...parts.filter((part) => !comesFirst(part)), '../common/UIUX_Common'])}
      globalThis.halvernKit = kit
      globalThis.halvernIsWhole = true`,
  }
  return {
    name: 'the halves of the core',
    setup(builder) {
      builder.onResolve({ filter: /^core:/ }, ({ path }) => ({ path, namespace: 'core' }))
      builder.onLoad({ filter: /.*/, namespace: 'core' }, ({ path }) => ({
        contents: modules[path]!,
        resolveDir: core,
      }))
    },
  }
}
