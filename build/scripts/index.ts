/*
 * Bundles the browser scripts of the site with esbuild, as many builds side by side over one set
 * of common options. The framework's script lends its kit and its date functions through globals,
 * which the core and the units borrow, so it has to run before them in a page. The metafiles of
 * the page's builds are gathered and searched for packages carried twice, and those complaints are
 * the result.
 */
import { build, type BuildOptions, type Metafile, type Plugin } from 'esbuild'
import { cpSync } from 'node:fs'
import { join } from 'node:path'
import { filesBelow } from '../files'
import type { SiteOptions } from '../site'
import { buildMap } from '../map-page'
import { oldestBrowsers } from '../oldest-browsers'
import { buildCore } from './core'
import { secondCopies, sharedDates } from './packages'
import { shared } from './shared-code'

/** What few pages need is a file of its own, fetched when a page asks for it: `import('../later/calendar')`. */
const later = (scripts: string): Plugin => ({
  name: 'fetched later',
  setup(builder) {
    // Only a dynamic import is turned into an address to fetch; a plain import of the same file
    // gets undefined here and is bundled as usual. With '..' for scripts, '../later/calendar'
    // becomes '../ui/calendar.js', which suits a script that lies in scripts/app.
    builder.onResolve({ filter: /\/later\/[\w-]+$/ }, ({ path, kind }) =>
      kind === 'dynamic-import' ? { path: `${scripts}/ui/${path.split('/').at(-1)}.js`, external: true } : undefined,
    )
  },
})

/** Writes every script, and answers what is wrong with them as a whole. */
export async function buildScripts(options: SiteOptions): Promise<readonly string[]> {
  const { root, out, development, sourceMaps, phone } = options
  const common: BuildOptions = {
    absWorkingDir: root,
    bundle: true,
    format: 'iife',
    target: oldestBrowsers,
    platform: 'browser',
    minify: !development,
    sourcemap: sourceMaps ? 'inline' : false,
    logLevel: 'warning',
    legalComments: 'none',
  }
  // Matches units one folder below scripts/app, or in the kits folder of such a folder. They are
  // written by bare name into one folder, so two units must not share a file name.
  const units = filesBelow(
    root,
    'scripts/app',
    /^scripts\/app\/(?!core\/|common\/)[^/]+\/(UIUX_\w+|OfflineDataSummary|kits\/\w+)\.ts$/,
  ).filter((unit) => development || !unit.includes('/bench/'))
  const hosts = filesBelow(root, 'host', /^host\/(web|phone|shell)\.ts$/)

  const dates = sharedDates(root)
  // The metafile is asked for last, so that no caller can leave it out: the search for second
  // copies reads it.
  const script = async (options: BuildOptions): Promise<Metafile> =>
    (await build({ ...common, ...options, metafile: true })).metafile

  const ofThePage = Promise.all([
    script({
      stdin: { contents: `import './scripts/morvane/index'\n${dates.lend}`, resolveDir: root },
      outfile: join(out, 'scripts/morvane.js'),
      plugins: [later('.')],
    }),
    script({
      format: 'esm',
      entryPoints: [...filesBelow(root, 'scripts/ui/later', /(?<!\.test)\.ts$/)],
      outdir: join(out, 'scripts/ui'),
      plugins: [shared('#morvane'), dates.borrow],
    }),
    buildCore(root, join(out, 'scripts/app'), { ...common, plugins: [shared('#morvane'), dates.borrow, later('..')] }),
    script({
      entryPoints: [...units],
      outdir: join(out, 'scripts/app'),
      entryNames: '[name]',
      plugins: [shared('#morvane', '#core'), dates.borrow],
      banner: { js: 'morvaneUnit(()=>{' },
      footer: { js: '});' },
    }),
    // Fetched by the core with the first error report.
    script({
      format: 'esm',
      entryPoints: ['scripts/app/core/page/messages/picture.ts'],
      outdir: join(out, 'scripts/app'),
    }),
    script({
      entryPoints: phone ? [...hosts, 'host/shell.css'] : ['host/web.ts'],
      outdir: join(out, 'host'),
      entryNames: '[name]',
    }),
  ])
  // Built without a metafile, so a package that this worker shares with a page's script is not
  // reported.
  const pdfWorker = build({
    ...common,
    format: 'esm',
    sourcemap: false,
    entryPoints: ['scripts/ui/workers/pdf.ts'],
    outdir: join(out, 'scripts/ui/workers'),
  })
  // Without a phone the last entry is merely false, which Promise.all lets through.
  const [builds] = await Promise.all([ofThePage, pdfWorker, buildMap(common, out), phone && phoneDatabase(common, out)])
  return secondCopies(builds)
}

/** The phone's database: files of its own, fetched when a phone needs them. */
function phoneDatabase(common: BuildOptions, out: string): Promise<unknown> {
  const kit: BuildOptions = {
    ...common,
    minify: false,
    sourcemap: false,
    external: ['fs', 'path', 'crypto'],
    loader: { '.wasm': 'file' },
  }
  // The exclamation mark holds because buildScripts always sets absWorkingDir in the common
  // options.
  cpSync(join(common.absWorkingDir!, 'node_modules/sql.js/dist/sql-wasm.wasm'), join(out, 'host/workers/sql-wasm.wasm'))
  return build({ ...kit, entryPoints: ['host/workers/database.ts'], outdir: join(out, 'host/workers') })
}
