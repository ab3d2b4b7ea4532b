import { build } from 'esbuild'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { filesBelow } from './files'
import type { FeatureSource } from './page/feature'
import type { PageSource } from './page/page'
import type * as Writer from './page/jsx-runtime'
import type { SiteOptions } from './site'

/** Everything that the build reads as data: the pages, and what each feature adds to the project files. */
export interface Sources {
  readonly pages: readonly (PageSource & { readonly file: string })[]
  readonly features: readonly FeatureSource[]
  readonly write: typeof Writer.write
}

let loads = 0
/** Compiles the page and feature files into one module and loads it, freshly at every build. */
export async function loadSources({ root, out }: SiteOptions): Promise<Sources> {
  const pages = filesBelow(root, 'screens', /^screens\/(?!fragments|appconfig).+\/UIUX_\w+\.tsx$/)
  const features = filesBelow(root, 'screens/appconfig', /\.ts$/).filter((file) => !file.endsWith('.test.ts'))
  const list = (files: readonly string[], name: string): string =>
    `${files.map((file, at) => `import ${name}${at} from './${file}'`).join('\n')}
     export const ${name} = [${files.map((file, at) => `{ ...${name}${at}, file: '${file}' }`).join(',')}]`
  const contents = `${list(pages, 'pages')}\n${list(features, 'features')}\nexport { write } from './build/page/jsx-runtime'`
  const outfile = join(out, '..', `sources-${process.pid}-${++loads}.mjs`)
  await build({
    stdin: { contents, resolveDir: root, loader: 'ts' },
    outfile, bundle: true, platform: 'node', format: 'esm', packages: 'external', logLevel: 'warning',
    loader: { '.svg': 'text' }, alias: { '#page': './build/page/index.ts', '#page/jsx-runtime': './build/page/jsx-runtime.ts' },
  })
  return (await import(pathToFileURL(outfile).href)) as Sources
}
