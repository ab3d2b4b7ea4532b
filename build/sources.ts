/*
 * Turns the page and feature sources into data for the build. It writes an entry module that
 * imports them all, compiles that with esbuild into a temporary file, imports the file and deletes
 * it. A plugin supplies the list of sections for the developers' page in the same run.
 */
import { rmSync } from 'node:fs'
import { build, type Plugin } from 'esbuild'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { filesBelow } from './files'
import { forNode, pageBuilder } from './for-node'
import type { FeatureSource } from './page/feature'
import type { PageSource } from './page/page'
import type * as Writer from './page/jsx-runtime'
import type { SiteOptions } from './site'

/** Everything that the build reads as data: the pages, and what each feature adds to the project files. */
export interface Sources {
  readonly pages: readonly (PageSource & { readonly file: string })[]
  readonly features: readonly (FeatureSource & { readonly file: string })[]
  /**
   * Comes out of the compiled bundle; here the writer is imported as a type only.
   */
  readonly write: typeof Writer.write
}

/**
 * Node keeps a module by its address, so a repeated file name would give the sources of the
 * earlier build. The process id keeps builds that run at once apart.
 */
let loads = 0
/** Compiles the page and feature files into one module and loads it, freshly at every build. */
export async function loadSources({ root }: SiteOptions): Promise<Sources> {
  const pages = filesBelow(root, 'screens', /^screens\/(?!fragments|appconfig).+\/UIUX_\w+\.tsx$/)
  const features = filesBelow(root, 'screens/appconfig', /(?<!\.test)\.ts$/)
  // For one file 'screens/a.ts' and the name 'pages' this gives an import of pages0 and a list
  // with { ...pages0, file: 'screens/a.ts' }. As file comes last, it wins over a field of that
  // name in the source.
  const list = (files: readonly string[], name: string): string =>
    `${files.map((file, at) => `import ${name}${at} from './${file}'`).join('\n')}
     export const ${name} = [${files.map((file, at) => `{ ...${name}${at}, file: '${file}' }`).join(',')}]`
  const contents = `${list(pages, 'pages')}
    ${list(features, 'features')}
    export { write } from './build/page/jsx-runtime'`
  const outfile = join(root, '.build', `sources-${process.pid}-${++loads}.mjs`)
  await build({
    stdin: { contents, resolveDir: root, loader: 'ts' },
    outfile,
    ...forNode,
    plugins: [bench(root)],
    loader: { '.svg': 'text' },
    alias: pageBuilder,
  })
  try {
    return (await import(pathToFileURL(outfile).href)) as Sources
  } finally {
    // Removed even if the import fails, so that no temporary modules pile up.
    rmSync(outfile)
  }
}

/** The developers' page shows what each file of its folder gives. */
const bench = (root: string): Plugin => ({
  name: 'the bench',
  setup(builder) {
    const files = filesBelow(root, 'screens/bench', /\.bench\.tsx$/)
    builder.onResolve({ filter: /^\.\/sections$/ }, () => ({ path: 'sections', namespace: 'bench' }))
    // The made-up module has no folder of its own, so resolveDir is what lets its './' imports be
    // found from the root.
    builder.onLoad({ filter: /.*/, namespace: 'bench' }, () => ({
      contents: `${files.map((file, at) => `import part${at} from './${file}'`).join('\n')}
        export const sections = [${files.map((_file, at) => `part${at}`).join(', ')}]`,
      resolveDir: root,
      loader: 'ts',
    }))
  },
})
